import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { links } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalLineOA, setModalLineOA } from '@/store/modal';
import { SheetText, SheetTitle } from './Notice';
import { ScreenWindow } from './Window';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  picture: {
    height: '70%',
    marginHorizontal: 16,
    marginVertical: 24,
    padding: 16,
    justifyContent: 'flex-end',
    borderRadius: 16,
    overflow: 'hidden',
    // The ground at the foot of the picture goes on below it.
    backgroundColor: '#D5F1EE',
  },
  drawing: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 900 / 1146 },
  card: { backgroundColor: STYLES.WHITE.WHITE, borderRadius: 16, padding: 20, gap: 8, ...STYLES.SHADOW_HEADER },
});

/** Leads to the hospitals' account on the messaging service. */
export const LineOA = () => {
  const { isOpen, lineOALink } = useAppSelector(modalLineOA);
  const dispatch = useAppDispatch();
  const close = () => dispatch(setModalLineOA({ isOpen: false }));

  return (
    <ScreenWindow isOpen={isOpen} onBack={close}>
      <Header.Default isBack onPress={close} title="Line Official Account" />
      <View style={styles.page}>
        <View style={styles.picture}>
          <Image source={require('@/assets/images/mock/lineContact.png')} style={styles.drawing} />
          <View style={styles.card}>
            <SheetTitle title="common.lineOA.title" />
            <SheetText title="common.lineOA.contactLine" />
            <Buttons.DefaultButton
              title="Vitaro"
              mt={8}
              backgroundColor={STYLES.GREEN.ISLAMIC_GREEN}
              borderColor={STYLES.GREEN.ISLAMIC_GREEN}
              customStyleText={{ color: STYLES.WHITE.WHITE, fontFamily: STYLES.FAMILY.BOLD }}
              leftIcon={<Icons.LineOA width={25} height={25} />}
              onPress={() => lineOALink && links.open(lineOALink)}
            />
          </View>
        </View>
      </View>
    </ScreenWindow>
  );
};
