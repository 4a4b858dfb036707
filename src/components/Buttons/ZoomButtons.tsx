/*
 * Offers zooming by two round buttons, out first and then in. The zoom level stays with the
 * caller, who hears the direction and says which way is still open.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { RoundButton } from './RoundButton';

interface ZoomButtonsProps {
  canShrink: boolean;
  canGrow: boolean;
  /**
   * Gets a direction, not a scale: -1 shrinks and 1 grows, and the caller picks the step and the
   * limits.
   */
  onZoom: (direction: -1 | 1) => void;
  style: StyleProp<ViewStyle>;
}

/** For whoever can't spread two fingers. */
export const ZoomButtons = ({ canShrink, canGrow, onZoom, style }: ZoomButtonsProps) => {
  const { t } = useText();
  const sign = { width: 20, height: 20, tintColor: STYLES.BLUE.CERULEAN };
  return (
    <View style={style}>
      <RoundButton size={52} aria-label={t('app.control.zoomOut')} disabled={!canShrink} onPress={() => onZoom(-1)}>
        <Icons.Minus {...sign} />
      </RoundButton>
      <RoundButton size={52} aria-label={t('app.control.zoomIn')} disabled={!canGrow} onPress={() => onZoom(1)}>
        <Icons.Plus {...sign} />
      </RoundButton>
    </View>
  );
};
