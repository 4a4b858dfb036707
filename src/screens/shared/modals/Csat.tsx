import type { ReactNode } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Notice, Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { type CsatProps, type CsatStep, useCsat } from './useCsat';

const ICON = STYLES.DIMENSIONS_WIDTH * 0.2;

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pill: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: STYLES.GRAY.GAINSBORO_PASTEL,
  },
  picked: { borderColor: STYLES.BLUE.CERULEAN, backgroundColor: STYLES.WHITE.ALICE_BLUE },
});

/** Heights on Android, on iOS, and on iOS above a home indicator. */
const HEIGHTS = { end: ['38%', '50%', '40%'], features: ['70%', '75%', '55%'], other: ['27%', '34%', '27%'] };

const isAssessment = (step?: CsatStep) => step === 'stepAssesment1' || step === 'stepAssesment2';

const useHeight = (step?: CsatStep) => {
  const { bottom } = useSafeAreaInsets();
  const device = Platform.OS !== 'ios' ? 0 : bottom ? 2 : 1;
  return HEIGHTS[step === 'stepEnd' ? 'end' : isAssessment(step) ? 'features' : 'other'][device];
};

const ASKED: Partial<Record<CsatStep, number>> = {
  stepAssesment1: 1,
  stepAssesment2: 1,
  step2: 2,
  step3: 3,
};

/** Asks, a question at a time, how the person likes the app. */
export const Csat = (props: CsatProps) => {
  const { sheetRef, step, features, picked, isBusy, question, accept, answer, putOff, pick } = useCsat(props);
  const { t, language } = useText();
  const height = useHeight(step);
  const title = textOf(question, 'question', language) || '-';

  const yesOrNo = (afterNo: CsatStep, afterYes: CsatStep) => (
    <>
      <SheetTitle title={title} />
      <Pair
        left={<Buttons.OutlineButton title="csat.button.no" onPress={() => answer(false, afterNo)} />}
        right={<Buttons.DefaultButton title="csat.button.yes" onPress={() => answer(true, afterYes)} />}
      />
    </>
  );

  const assessment = () => (
    <>
      <SheetTitle title="csat.titleAssessment" />
      <SheetText title={title} />
      <View style={styles.pills}>
        {features.map((feature) => {
          const isPicked = picked.includes(feature.key);
          return (
            <Press
              key={feature.key}
              role="checkbox"
              aria-checked={isPicked}
              style={[styles.pill, isPicked && styles.picked]}
              onPress={() => pick(feature.key)}
            >
              <Typography.Default
                title={textOf(feature, 'name', language)}
                size={STYLES.SIZE.S20}
                fontFamily={isPicked ? STYLES.FAMILY.BOLD : STYLES.FAMILY.REGULAR}
                color={isPicked ? STYLES.BLUE.CERULEAN : STYLES.GRAY.DARK_SHADE}
              />
            </Press>
          );
        })}
      </View>
      <Buttons.DefaultButton title="csat.button.next" disabled={!picked.length} onPress={() => answer(null, 'step2')} />
    </>
  );

  const steps: Record<CsatStep, () => ReactNode> = {
    stepStart: () => (
      <>
        <SheetTitle title="csat.titleStepStart" />
        <Pair
          left={<Buttons.OutlineButton title="csat.button.skip" onPress={putOff} />}
          right={<Buttons.DefaultButton title="csat.button.accept" onPress={accept} />}
        />
      </>
    ),
    step1: () => yesOrNo('stepAssesment1', 'stepAssesment2'),
    stepAssesment1: assessment,
    stepAssesment2: assessment,
    step2: () => yesOrNo('step3', 'step3'),
    step3: () => yesOrNo('stepEnd', 'stepEnd'),
    stepEnd: () => (
      <>
        <Notice
          icon={<Icons.Success width={ICON} height={ICON} />}
          title="csat.titleStepEnd"
          description="csat.bodyStepEnd"
        />
        <Buttons.DefaultButton title="csat.button.confirm" onPress={props.onClose} />
      </>
    ),
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={[height]} disabledTapOutside="none">
      <SheetBody>
        {isBusy || !step ? (
          <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
        ) : (
          <>
            {!!ASKED[step] && <SheetText title={t('csat.allQuestion', { total: ASKED[step] })} />}
            {steps[step]()}
          </>
        )}
      </SheetBody>
    </BottomSheet>
  );
};
