/*
 * Collects what the clinic should know before the visit: the symptoms already chosen, a free text
 * and, where allowed, photos. `useReport` owns all of this and the sending; the screen only binds
 * it to inputs. Adding a photo takes three parts: the row opens the sheet through the shared ref,
 * the sheet calls the camera or gallery handler, and the new photo comes back to the row through
 * the report.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { Question } from '@/components/modals/Question';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { ClinicBlock } from '../parts/ClinicBlock';
import { Photos, PhotoSheet } from './Photos';
import { useReport } from './useReport';
import { clinicName } from './clinicName';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

/**
 * These chips look much like the ones for choosing a symptom, but they are plain views and cannot
 * be pressed.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    maxWidth: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: '#44C6C7',
    borderRadius: 25,
  },
});

/**
 * Heading shared by the symptoms and the photos; the text input brings its own label.
 */
const Label = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={SIZE.S20} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
);

/** What the clinic learns before the visit. */
const SymptomsCheckList_2 = () => {
  const { language } = useText();
  // The clinic may be missing from the params, so `clinicName` has to cope with undefined.
  const { clinic } = useParams<'SymptomsCheckList_2'>();
  // Called once here and shared, so that the row, the sheet and the question all work on the same
  // photos and the same ref.
  const report = useReport();
  // The sheet stands outside the `canAttach` block, at the end of the page, and the `?.` makes a
  // press do nothing while its ref is still empty. `report.missing` is spread first, so the texts
  // written after it win over any of the same name. The input stops at 255 characters, and its
  // height follows the screen: a width of 390 gives 78.
  return (
    <StepScreen
      title="อาการของคุณ"
      footer={
        <Buttons.DefaultButton
          title="แจ้งอาการเบื้องต้น"
          width="100%"
          onPress={report.send}
          customStyleText={{ fontSize: SIZE.S23, fontFamily: FAMILY.BOLD, color: GRAY.DARK_SHADE }}
        />
      }
    >
      <ClinicBlock name={clinicName(clinic, language)} />
      <Label title="อาการเบื้องต้น" />
      <View style={styles.chips}>
        {report.symptoms.map((symptom) => (
          <View key={symptom.id} style={styles.chip}>
            <Typography.Default
              title={textOf(symptom, 'name', language) || '-'}
              size={SIZE.S20}
              fontFamily={FAMILY.BOLD}
              color={BLUE.CERULEAN}
            />
          </View>
        ))}
      </View>
      <Inputs.InputText
        label="appointment.step9.tellAboutSymptoms"
        placeholder="กรอกอาการเพิ่มเติม (ถ้ามี)"
        value={report.text}
        onChangeText={report.setText}
        multiline
        maxLength={255}
        height={STYLES.DIMENSIONS_WIDTH * 0.2}
        removeShadow
      />
      {report.canAttach && (
        <View>
          <Label title="แนบรูป (ถ้ามี)" />
          <Photos
            photos={report.photos}
            onAdd={() => report.sheetRef.current?.present()}
            onRemove={report.removePhoto}
          />
        </View>
      )}
      <Question
        {...report.missing}
        isOfApp
        title="app.photos.notSent"
        description="app.photos.visitGoesOn"
        no="app.photos.goOn"
        yes="app.photos.sendAgain"
      />
      <PhotoSheet sheetRef={report.sheetRef} onCamera={report.takePhoto} onGallery={report.choosePhoto} />
    </StepScreen>
  );
};

export default SymptomsCheckList_2;
