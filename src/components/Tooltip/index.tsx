import { View } from 'react-native';

/** Keeps the place of explanations that are still to come. */
const DefaultTooltip = () => <View style={{ width: 50, height: 50 }} />;

export const Tooltip = { DefaultTooltip } as const;
