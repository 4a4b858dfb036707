import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

const PICTURE = 45;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GRAY95 },
  title: { flex: 1 },
});

const SERVICES: { id: number; title: string; image: ImageSourcePropType }[] = [
  { id: 1, title: 'Apple Health', image: require('@/assets/images/icons/qarAppleHealth.png') },
  { id: 2, title: 'Google Fit', image: require('@/assets/images/icons/qarGoogleFitIcon.png') },
];

/** Shows which health services there will be to connect. The switches connect nothing yet. */
const ConnectIot = () => {
  const { goBack } = useAppNavigation();
  const [on, setOn] = useState<Record<number, boolean>>({});
  return (
    <Page title="การเชื่อมต่ออุปกรณ์" ground={STYLES.WHITE.GHOST} gap={24}>
      <Cards.Default borderRadius={16}>
        {SERVICES.map(({ id, title, image }, index) => (
          <View key={id} style={[styles.row, index > 0 && styles.divided]}>
            <Icons.QarIcon image={image} width={PICTURE} height={PICTURE} />
            <Typography.Default
              title={title}
              size={STYLES.SIZE.S24}
              fontFamily={STYLES.FAMILY.MEDIUM}
              customStyle={styles.title}
            />
            <ToggleSwitch.Circle
              isToggle={!!on[id]}
              setIsToggle={(isOn) => setOn((before) => ({ ...before, [id]: isOn }))}
              accessibilityLabel={title}
            />
          </View>
        ))}
      </Cards.Default>
      <Buttons.DefaultButton title="common.button.save" onPress={goBack} />
    </Page>
  );
};

export default ConnectIot;
