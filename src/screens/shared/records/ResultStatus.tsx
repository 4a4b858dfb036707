import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Dashes } from '@/components/Cards/Dashes';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { CheckupResultStep } from './resultSteps';
import type { ResultKey } from './useCheckupReport';

const { BLUE, FAMILY, GRAY, GREEN, RED, SIZE, WHITE } = STYLES;
const CIRCLE = 52;

const styles = StyleSheet.create({
  box: { gap: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: 12,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  // The longest words need a little more than the box is wide.
  steps: { flexDirection: 'row', marginHorizontal: -8 },
  dashes: { position: 'absolute', top: CIRCLE / 2, left: '12.5%', right: '12.5%' },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 1.5,
    borderColor: GREEN.SILVER_TREE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: WHITE.LIGHT_CYAN,
  },
  without: { borderColor: GRAY.GAINSBORO_PASTEL, backgroundColor: WHITE.WHITE },
  unknown: { borderColor: RED.ORANGE, borderStyle: 'dashed' },
  icon: { width: 28, height: 28 },
  note: { paddingHorizontal: 24 },
  failure: { alignItems: 'center', gap: 8 },
});

const Step = ({ step, onPress }: { step: CheckupResultStep; onPress: () => void }) => (
  <Press disabled={!step.status} onPress={onPress} style={styles.step}>
    <View style={[styles.circle, !step.status && styles.without, !!step.retry && styles.unknown]}>
      {step.isLoading ? (
        <ActivityIndicator color={GREEN.SILVER_TREE} />
      ) : (
        <Image source={step.icon} style={[styles.icon, !step.status && { opacity: 0.35 }]} resizeMode="contain" />
      )}
    </View>
    <Typography.Default
      title={step.title}
      size={STYLES.IS_NARROW ? SIZE.S17 : SIZE.S18}
      fontFamily={step.status ? FAMILY.MEDIUM : FAMILY.REGULAR}
      color={step.status ? GRAY.DARK_SHADE : GRAY.DIM_GRAY}
      textAlign="center"
    />
  </Press>
);

/** A kind that could not be loaded must not pass for one that the check-up lacks. */
const Failure = ({ steps }: { steps: CheckupResultStep[] }) => {
  // Two kinds may come with one answer.
  const retries = new Set(steps.flatMap(({ retry }) => retry ?? []));
  if (!retries.size) return null;
  return (
    <View style={styles.failure}>
      <Typography.Default title="common.error.exception_fetch" color={RED.ORANGE} textAlign="center" />
      <Buttons.OutlineButton title="app.retry" onPress={() => retries.forEach((retry) => void retry())} ph={24} />
    </View>
  );
};

interface ResultStatusProps {
  steps: CheckupResultStep[];
  /** Opens the check-up, at one kind of result or at the first. */
  onOpen: (showPage?: ResultKey) => void;
}

/** Which results of a check-up are there, each a way to it. */
export const ResultStatus = ({ steps, onOpen }: ResultStatusProps) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <Typography.Heading title="myhealth.resultStatus" />
      <Press onPress={() => onOpen()} style={styles.link}>
        <Typography.Default title="myhealth.viewDetails" size={SIZE.S20} color={BLUE.CERULEAN} />
        <Icons.Arrow type="thin" width={14} height={14} />
      </Press>
    </View>
    <View style={styles.steps}>
      <View style={styles.dashes}>
        <Dashes color={GREEN.SILVER_TREE} />
      </View>
      {steps.map((step) => (
        <Step key={step.key} step={step} onPress={() => onOpen(step.key)} />
      ))}
    </View>
    <Failure steps={steps} />
    <Typography.Default
      title="myhealth.resultTest15Days"
      size={SIZE.S18}
      color={GRAY.DIM_GRAY}
      textAlign="center"
      customStyle={styles.note}
    />
  </View>
);
