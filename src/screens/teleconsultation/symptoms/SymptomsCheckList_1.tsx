/*
 * Leads from a main symptom through a related one to the clinics, all on one screen. `useSymptoms`
 * holds the step, the lists and the handlers; the components here only draw the current step and
 * pass presses back to it. Steps 0 and 1 show symptoms as chips, and from step 2 on the found
 * clinics take over.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Middle } from '@/screens/shared/Content';
import type { PlatformSymptom } from '@/services/types/teleconsultation';
import { textOf } from '@/utils/textOf';
import { QarGround } from '../parts/QarGround';
import { FoundClinics } from './FoundClinics';
import { useSymptoms } from './useSymptoms';

const { GRAY, QAR, SIZE, WHITE } = STYLES;

/**
 * A chip is as wide as its text but never wider than the row, and it grows in height from 44 when
 * a name needs more lines.
 */
const styles = StyleSheet.create({
  found: { gap: 20 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    maxWidth: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 25,
    backgroundColor: WHITE.WHITE,
  },
});

/**
 * Indexed by the step, and its length decides where asking ends. Another entry here would also
 * need chips of its own in the screen below, which draws them for steps 0 and 1.
 */
const ASKING = [
  { title: 'วันนี้คุณมีอาการอะไร ', detail: 'ให้เราช่วยคุณเลือกคลินิกที่ตรงกับอาการของคุณ' },
  { title: 'บอกอาการที่เกี่ยวข้องเพิ่มเติม', detail: 'เพื่อให้เราเลือกคลินิกที่ตรงกับคุณมากที่สุด' },
];
const FOUND = { title: 'เราพบคลินิกที่ตรงกับอาการของคุณแล้ว', detail: 'ระบบจะส่งคุณไปคลินิกหลังจากกดปุ่มยืนยัน' };

const Words = ({ title, detail, isCentred }: { title: string; detail: string; isCentred?: boolean }) => {
  const textAlign = isCentred ? 'center' : 'left';
  return (
    <View>
      <Typography.Heading title={title} color={QAR.STEELBLUE} textAlign={textAlign} />
      <Typography.Default title={detail} size={SIZE.S20} color={GRAY.DARK_SHADE} textAlign={textAlign} />
    </View>
  );
};

/**
 * Used for main symptoms and companions alike; the caller's `onPress` makes the difference. An
 * empty list shows the notice, and a symptom without a name in the current language shows a dash,
 * so its chip can still be seen and pressed.
 */
const Chips = ({ symptoms, onPress }: { symptoms: PlatformSymptom[]; onPress: (symptom: PlatformSymptom) => void }) => {
  const { language } = useText();
  if (!symptoms.length) return <Cards.NotFound />;
  return (
    <View style={styles.chips}>
      {symptoms.map((symptom) => (
        <Press key={symptom.id} onPress={() => onPress(symptom)} style={styles.chip}>
          <Typography.Default
            title={textOf(symptom, 'name', language) || '-'}
            size={SIZE.S20}
            color={GRAY.DARK_SHADE}
          />
        </Press>
      ))}
    </View>
  );
};

/** What the person feels, what comes with it, and the clinics that treat it. */
const SymptomsCheckList_1 = () => {
  const wizard = useSymptoms();
  const { step, list, clinics, goBack } = wizard;
  // With two questions, steps 0 and 1 are still asking and 2 is the result.
  const isFound = step >= ASKING.length;
  // The page gets the `list` query in step 0 alone, where its data is what is shown. The heading
  // about found clinics is left out when there are none, since it would contradict the notice that
  // `FoundClinics` then draws.
  return (
    <QarGround header={isFound ? null : undefined} of={step === 0 ? list : undefined} gap={20}>
      {isFound ? (
        <Middle style={styles.found}>
          {!!clinics.length && <Words {...FOUND} isCentred />}
          <FoundClinics clinics={clinics} onChoose={wizard.chooseClinic} onBack={goBack} />
        </Middle>
      ) : (
        <>
          <Icons.QarIcon image={require('@/assets/images/icons/InitialSymptomsIcon.png')} width={60} height={60} />
          <Words {...ASKING[step]} />
          {step === 0 && <Chips symptoms={list.data ?? []} onPress={wizard.chooseMain} />}
          {step === 1 && <Chips symptoms={wizard.companions} onPress={wizard.chooseCompanion} />}
        </>
      )}
    </QarGround>
  );
};

export default SymptomsCheckList_1;
