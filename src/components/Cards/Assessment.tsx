/*
 * Draws the card of one assessment: a cover above a title, the kind of form, the number of
 * questions and a start button. It holds no state, and the button is the one part that answers a
 * press.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

export interface AssessmentProps {
  title?: string | null;
  /** "evaluation", or a survey. */
  type?: string | null;
  /**
   * Zero is shown as 0; null or undefined as "-".
   */
  questionsCount?: number | null;
  imageUri?: string | null;
  onPress?: () => void;
}

const { FAMILY, GRAY, SIZE } = STYLES;
/**
 * Handed to the image as its error picture, for a cover that is absent or fails.
 */
const NO_COVER = require('@/assets/images/icons/stepDocument.png');

/**
 * Spread before `title` on the two small labels, so each adds its own text to the same look.
 */
const small = { size: SIZE.S18, fontFamily: FAMILY.MEDIUM, color: GRAY.DARK_SHADE, textAlign: 'center' } as const;

/**
 * Any type other than "evaluation", null included, is labelled as a survey. The press is wrapped,
 * so the caller's handler gets no arguments and may be absent.
 */
export const Assessment = ({ title, type, questionsCount, imageUri, onPress }: AssessmentProps) => (
  <View style={styles.card}>
    <Images.Default src={imageUri} srcError={NO_COVER} resizeMode="contain" shape={3 / 2} customStyle={styles.cover} />
    <View style={styles.body}>
      <Typography.Default
        title={title}
        numberOfLines={2}
        size={SIZE.S24}
        fontFamily={FAMILY.BOLD}
        color={STYLES.BLUE.CERULEAN}
        textAlign="left"
      />
      <View style={styles.row}>
        <View style={styles.facts}>
          <View style={styles.form}>
            <Typography.Default
              {...small}
              title={type === 'evaluation' ? 'healthAssessment.evaluationForm' : 'healthAssessment.surveyForm'}
            />
          </View>
          <View>
            <Typography.Default {...small} title="healthAssessment.no" />
            <Typography.Default
              title={`${questionsCount ?? '-'}`}
              size={SIZE.S24}
              fontFamily={FAMILY.BOLD}
              color={STYLES.GREEN.PERSIAN}
              textAlign="center"
            />
          </View>
        </View>
        <View style={styles.start}>
          <Buttons.DefaultButton
            title="healthAssessment.anAssessment"
            height={40}
            onPress={() => onPress?.()}
            customStyleText={{ fontFamily: FAMILY.BOLD, fontSize: SIZE.S20, color: GRAY.MATTERHORN }}
          />
        </View>
      </View>
    </View>
  </View>
);

/**
 * Can stand below the component because its body reads the styles at render, when the module has
 * already run to its end. In `row`, the automatic left margin of `start` keeps the button at the
 * right edge, also after it wraps.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: STYLES.WHITE.WHITE,
    borderRadius: 8,
    boxShadow: '0px 2px 2.62px 0px rgba(0, 0, 0, 0.23)',
  },
  cover: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  body: { padding: 14, gap: 10 },
  // On a narrow phone the button has a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  start: { marginLeft: 'auto' },
  facts: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  form: {
    flexShrink: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingRight: 12,
    borderRightWidth: 1,
    borderColor: GRAY.GRAYE5,
  },
});
