import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { statusKey, stepsOf, type Tracked } from './tracking';

const { FAMILY, GRAY, GREEN, ORANGE, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

export const RenderStatus = ({ initialValue, type }: { initialValue?: Tracked; type?: string | null }) => {
  const key = statusKey(initialValue, type);
  const done = key.includes('success_at');
  return (
    <Typography.Default
      title={key}
      size={done ? SIZE.S23 : SIZE.S24}
      fontFamily={done ? FAMILY.MEDIUM : FAMILY.BOLD}
      color={GRAY.DARK_SHADE}
    />
  );
};

export interface StepIconsProps {
  index?: number;
  /** These two may be the time at which the step was reached. */
  active?: unknown;
  cancelled?: unknown;
  type?: string | null;
}

const glyph = ({ index, active, cancelled, type }: StepIconsProps) => {
  const byPost = type === 'cd';
  if (index === 1 && byPost) return <Icons.DeliveryStatus active={active} />;
  if (index === 2 && byPost) return <Icons.DeliveryBoxStatus active={active} cancelled={cancelled} />;
  if (index === 1 || index === 2) return <Icons.EmailStatus active={active} />;
  return <Icons.HospitalStatus active={active} />;
};

/** One step of a request, on a plate whose colour tells its state. */
export const RenderStatusIcons = (props: StepIconsProps) => {
  const color = props.cancelled ? ORANGE.BITTERSWEET2 : props.active ? GREEN.PERSIAN_2 : GRAY.GAINSBORO_PASTEL;
  return (
    <Icons.Round
      roundWidth={WIDTH * 0.08}
      roundHeight={WIDTH * 0.08}
      roundRadius={WIDTH}
      bgRoundColor={color}
      borderRoundColor={color}
    >
      {glyph(props)}
    </Icons.Round>
  );
};

/** The bar between two steps; it gives way when the card is narrow. */
export const LineSvg = ({ width = 228, height = 4, active }: { width?: number; height?: number; active?: boolean }) => (
  <View style={{ width, height, flexShrink: 1, justifyContent: 'center' }}>
    <View style={{ height: 4, borderRadius: 2, backgroundColor: active ? GREEN.PERSIAN : GRAY.IRON }} />
  </View>
);

export const Stepper = ({ request }: { request?: Tracked }) => {
  const { steps, bars } = stepsOf(request);
  const type = request ? request.type : undefined;
  const short = bars.length > 1 ? 28 : undefined;
  return (
    <View style={styles.band}>
      {steps.map((step, position) => (
        <Fragment key={step.index}>
          {position > 0 && <LineSvg width={short} height={short} active={bars[position - 1]} />}
          <View style={styles.step}>
            <RenderStatusIcons {...step} type={type} />
          </View>
        </Fragment>
      ))}
    </View>
  );
};

export const HospitalBadge = () => (
  <Icons.Round
    roundWidth={WIDTH * 0.1}
    roundHeight={WIDTH * 0.1}
    roundRadius={WIDTH}
    bgRoundColor={GREEN.PERSIAN_2}
    borderRoundColor={GREEN.PERSIAN_2}
  >
    <Icons.HospitalStatus active />
  </Icons.Round>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: GRAY.GRAY95,
  },
  step: { flexGrow: 1, alignItems: 'center' },
});
