import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { closeModalSeeMore, modalSeeMore } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { BottomSheet } from './BottomSheet';
import { useFlagSheet } from './useFlagSheet';

const ROWS = [
  {
    id: 0,
    title: 'home.healthAssessments',
    description: 'home.personalizeHealth',
    picture: require('@/assets/images/icons/GroupDoc.png'),
    route: ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.MAIN,
  },
  {
    id: 1,
    title: 'home.hotmenu.shopping',
    description: 'home.hotmenu.shopping',
    picture: require('@/assets/images/icons/ShopHotMenu.png'),
    route: ROUTER_PATH.HOME_STACK.E_Commerce,
  },
  {
    id: 5,
    title: 'home.contactUs',
    description: 'home.hospitalContactInformation',
    picture: require('@/assets/images/icons/Two_Tone.png'),
    route: ROUTER_PATH.HOME_STACK.CONTRACT_HOSPITAL,
  },
] as const;

const FRAME = 50;

const styles = StyleSheet.create({
  list: { width: '100%', paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 20, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
  texts: { flex: 1 },
});

/** The entries of the home menu that its row has no room for. */
export const SeeMore = () => {
  const { sheetRef, onChange } = useFlagSheet(modalSeeMore, closeModalSeeMore);
  const navigation = useAppNavigation();

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['35%']} onChange={onChange}>
      <View style={styles.list}>
        {ROWS.map(({ id, title, description, picture, route }, index) => (
          <Press
            key={id}
            style={[styles.row, index < ROWS.length - 1 && styles.divided]}
            onPress={() => {
              sheetRef.current?.close();
              navigation.navigate(route);
            }}
          >
            <Ring size={FRAME}>
              <Icons.QarIcon image={picture} width={FRAME * 0.7} height={FRAME * 0.7} />
            </Ring>
            <View style={styles.texts}>
              <Typography.Default title={title} size={STYLES.SIZE.S21} fontFamily={STYLES.FAMILY.BOLD} />
              <Typography.Default title={description} size={STYLES.SIZE.S20} color={STYLES.GRAY.DARK_SHADE} />
            </View>
            <Onward />
          </Press>
        ))}
      </View>
    </BottomSheet>
  );
};
