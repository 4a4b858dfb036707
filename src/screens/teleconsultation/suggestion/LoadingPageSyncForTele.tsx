/*
 * Shows a waiting page whose words and buttons come from a table of steps. The route may name the
 * step to start with; after that a button either moves to another step through `setStep` or leaves
 * the page through the navigation. The component itself knows nothing about what a button does: it
 * calls the `act` of the choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { type AppNavigation, useAppNavigation, useParams } from '@/utils/navigation';
import { QarGround } from '../parts/QarGround';

const { BLUE, FAMILY, GRAY, QAR, SIZE } = STYLES;

const styles = StyleSheet.create({
  // Both grow into the room that a tall phone has; on a small one nothing is cut off.
  half: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
  phone: { marginTop: -50, marginBottom: 20 },
  texts: { gap: 8 },
  // Always as high as two buttons: with one fewer, the picture stays where it is.
  buttons: { width: '100%', minHeight: 110, justifyContent: 'flex-end', gap: 12 },
});

/**
 * The table is built outside the component, where no hook can be called, so `act` is handed the
 * navigation and the setter when its button is pressed.
 */
interface Choice {
  title: string;
  act: (navigation: AppNavigation, setStep: (step: number) => void) => void;
}

interface Step {
  title: string;
  detail: string;
  /**
   * One choice is required and a second is optional, so the first button can be drawn without a
   * check.
   */
  choices: [Choice, Choice?];
}

/**
 * Shared by the first and the last step, which differ in their choices alone.
 */
const BUSY = {
  title: 'ขณะนี้โรงพยาบาลมีผู้ใช้บริการเป็นจำนวนมาก ',
  detail: 'คุณต้องการให้โรงพยาบาลติดต่อกลับหรือไม่',
};

/**
 * The position in this list is the step's number, used by the route's `step` and by `setStep(1)`.
 * Putting a new step in front of another would change where both lead.
 */
const STEPS: Step[] = [
  {
    ...BUSY,
    choices: [
      { title: 'ให้เจ้าหน้าที่ติดต่อกลับ', act: (_, setStep) => setStep(1) },
      { title: 'รอสายต่อ', act: ({ goBack }) => goBack() },
    ],
  },
  {
    title: 'กรุณารอการติดต่อกลับจากโรงพยาบาล',
    detail: 'เพื่อรับคำปรึกษากับแพทย์',
    choices: [{ title: 'รับทราบ', act: ({ reset }) => reset('QarHome') }],
  },
  {
    ...BUSY,
    choices: [
      { title: 'ทำนัดหมาย', act: ({ navigate }) => navigate('AppointmentSuggestion') },
      { title: 'ติดต่อ Hospital Center', act: ({ goBack }) => goBack() },
    ],
  },
];

/** Many people wait: to be called back, to go on waiting, or to come at another time. */
const LoadingPageSyncForTele = () => {
  const params = useParams<'LoadingPageSyncForTele'>();
  const navigation = useAppNavigation();
  // The route's step only sets the start. Pressing the first button of step 0 goes to 1 without
  // touching the route.
  const [step, setStep] = useState<number>(params.step ?? 0);
  // A number outside the table falls back to the first step: 3 finds nothing in a list of three,
  // so `STEPS[0]` is shown.
  const { title, detail, choices } = STEPS[step] ?? STEPS[0];
  const [first, second] = choices;
  return (
    <QarGround header={null} gap={24}>
      <View style={styles.half}>
        <Icons.QarIcon image={require('@/assets/images/mock/QarMockLoading.png')} width={200} height={200} />
        <Icons.QarIcon
          image={require('@/assets/images/mock/qarPhoneWaiting.png')}
          width={80}
          height={80}
          viewStyle={styles.phone}
        />
        <View style={styles.texts}>
          <Typography.Default title={title} size={SIZE.S21} color={GRAY.DIM_GRAY} textAlign="center" />
          <Typography.Default
            title={detail}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={params.qar ? QAR.STEELBLUE : BLUE.CERULEAN}
            textAlign="center"
          />
        </View>
      </View>
      <View style={styles.half}>
        <View style={styles.buttons}>
          <Buttons.DefaultButton title={first.title} width="100%" onPress={() => first.act(navigation, setStep)} />
          {!!second && (
            <Buttons.OutlineButton title={second.title} width="100%" onPress={() => second.act(navigation, setStep)} />
          )}
        </View>
      </View>
    </QarGround>
  );
};

export default LoadingPageSyncForTele;
