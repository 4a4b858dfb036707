import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, borderRadius: 16 },
});

/** The way to what the person's company pays for. */
export const ContractCompanyCard = () => {
  const { navigate } = useAppNavigation();
  return (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      <Image source={require('@/assets/images/mock/smartNavigationBG.png')} contentFit="cover" style={styles.ground} />
      <View>
        <Typography.Heading title="Contracted Company" />
        <Typography.Default
          title="contractCompany.yourMedicineBenefits"
          size={STYLES.SIZE.S21}
          color={STYLES.GRAY.DARK_SHADE}
        />
      </View>
      <Buttons.OutlineButton
        title="myProfile.seeSpecial"
        rightIcon
        onPress={() => navigate(ROUTER_PATH.MYPROFILE_STACK.CONTRACTED_COMPANY)}
      />
    </Cards.Default>
  );
};
