import Svg, { Line } from 'react-native-svg';

const WIDTH = 239;
const HEIGHT = 46;
const STROKE = 3.84244;

const BARS = [
  8, 14, 10, 20, 28, 16, 34, 24, 12, 18, 30, 40, 26, 14, 22, 38, 32, 18, 10, 24, 36, 42, 28, 16, 12, 26, 34, 20, 14, 9,
  6,
];

const STEP = (WIDTH - STROKE) / (BARS.length - 1);

/** A picture of speech; it does not follow the microphone. */
export const VoiceLevel = () => (
  <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
    {BARS.map((height, index) => (
      <Line
        key={index}
        x1={STROKE / 2 + index * STEP}
        x2={STROKE / 2 + index * STEP}
        y1={(HEIGHT - height) / 2 + STROKE / 2}
        y2={(HEIGHT + height) / 2 - STROKE / 2}
        stroke="#0265AA"
        strokeWidth={STROKE}
        strokeLinecap="round"
      />
    ))}
  </Svg>
);
