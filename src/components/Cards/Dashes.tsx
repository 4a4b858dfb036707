import Svg, { Line } from 'react-native-svg';

/** A dashed line as wide, or as high, as the space that it gets. */
export const Dashes = ({ color, vertical, length }: { color: string; vertical?: boolean; length?: number }) => (
  <Svg width={vertical ? 1 : (length ?? '100%')} height={vertical ? (length ?? '100%') : 1}>
    <Line
      x1={vertical ? 0.5 : 0}
      y1={vertical ? 0 : 0.5}
      x2={vertical ? 0.5 : '100%'}
      y2={vertical ? '100%' : 0.5}
      stroke={color}
      strokeWidth={1}
      strokeDasharray="2 2"
    />
  </Svg>
);
