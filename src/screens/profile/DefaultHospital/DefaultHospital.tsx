import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen } from '@/screens/shared/forms';
import { useDefaultHospital } from './useDefaultHospital';

const styles = StyleSheet.create({
  heading: { marginTop: 12, marginBottom: 16 },
  none: { flexGrow: 1, justifyContent: 'center', paddingBottom: 60 },
});

/** Lets the person say with which hospital the app opens. */
const DefaultHospital = () => {
  const { entries, selected, handleSelectedItem, handleSubmit } = useDefaultHospital();
  return (
    <FormScreen
      title="myProfile.hospitalSetting"
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!selected} onPress={handleSubmit} />}
    >
      <Typography.Heading
        title="myProfile.selecthospitalSetting"
        color={STYLES.GRAY.DARK_SHADE}
        customStyle={styles.heading}
      />
      {entries.length ? (
        <HospitalTiles accounts={entries} isChosen={(entry) => entry === selected} onPress={handleSelectedItem} />
      ) : (
        <View style={styles.none}>
          <Cards.NotFound />
        </View>
      )}
    </FormScreen>
  );
};

export default DefaultHospital;
