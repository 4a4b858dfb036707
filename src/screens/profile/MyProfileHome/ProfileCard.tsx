import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppNavigation } from '@/utils/navigation';

const PICTURE = STYLES.IS_NARROW ? 56 : 76;
const TARGET = 48;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  person: { flex: 1, gap: 10 },
  ways: { flexDirection: 'row', alignItems: 'stretch', gap: 10 },
  numbers: { flex: 1 },
  edit: {
    width: TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: STYLES.ORANGE.YELLOW,
    borderRadius: 8,
  },
});

/** Who is signed in, and the way to his or her details. */
export const ProfileCard = ({ name }: { name: string }) => {
  const { navigate } = useAppNavigation();
  const { t } = useText();
  const openDetails = () => navigate(ROUTER_PATH.MYPROFILE_STACK.PROFILE_DETAILS);
  return (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      <Images.UploadProfile width={PICTURE} height={PICTURE} />
      <View style={styles.person}>
        <Typography.Default size={STYLES.SIZE.S25} fontFamily={STYLES.FAMILY.BOLD} color={STYLES.GRAY.DARK_SHADE}>
          {name}
        </Typography.Default>
        <View style={styles.ways}>
          <View style={styles.numbers}>
            <Buttons.DefaultButton title="myProfile.hnMine" height={TARGET} onPress={openDetails} />
          </View>
          <Press onPress={openDetails} aria-label={t('myProfile.myInfomation')} style={styles.edit}>
            <Icons.EditPen width={24} height={24} />
          </Press>
        </View>
      </View>
    </Cards.Default>
  );
};
