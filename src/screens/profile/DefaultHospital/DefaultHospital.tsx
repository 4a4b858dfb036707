import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { FormScreen } from '@/screens/shared/forms';
import { textOf } from '@/utils/textOf';
import { useDefaultHospital } from './useDefaultHospital';

const styles = StyleSheet.create({
  heading: { marginTop: 12, marginBottom: 16 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // A row, so that the tiles beside a long name grow with it.
  tile: { flexDirection: 'row', width: '40%', flexGrow: 1 },
  none: { flexGrow: 1, justifyContent: 'center', paddingBottom: 60 },
});

/** Lets the person say with which hospital the app opens. */
const DefaultHospital = () => {
  const { entries, selected, handleSelectedItem, handleSubmit } = useDefaultHospital();
  const { language } = useText();
  return (
    <FormScreen
      title="myProfile.hospitalSetting"
      footer={<Buttons.DefaultButton title="common.button.confirm" disabled={!selected} onPress={handleSubmit} />}
    >
      <Typography.Default
        title="myProfile.selecthospitalSetting"
        size={STYLES.SIZE.S24}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.GRAY.DARK_SHADE}
        customStyle={styles.heading}
      />
      {entries.length ? (
        <View style={styles.tiles}>
          {entries.map((entry) => (
            <View key={entry.patient_id} style={styles.tile}>
              <Cards.Hospital
                isChoose
                active={entry === selected}
                imageUri={textOf(entry, 'image_uri', language)}
                nickname={textOf(entry, 'nickname', language)}
                onPress={() => handleSelectedItem(entry)}
                width="100%"
              />
            </View>
          ))}
          {/* Keeps the last tile as wide as the others. */}
          {entries.length % 2 === 1 && <View style={styles.tile} />}
        </View>
      ) : (
        <View style={styles.none}>
          <Cards.NotFound />
        </View>
      )}
    </FormScreen>
  );
};

export default DefaultHospital;
