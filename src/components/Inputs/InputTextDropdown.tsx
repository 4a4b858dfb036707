import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Text } from '@/components/base/Text';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ErrorLine } from './ErrorLine';
import { LabelRow, type LabelRowProps } from './LabelRow';
import { type FieldStyleProps, HINT, styles } from './style';

export interface InputTextDropdownProps
  extends
    Pick<LabelRowProps, 'label' | 'mandatory' | 'maxLength' | 'customLabelStyle' | 'customMexLengthStyle'>,
    Pick<FieldStyleProps, 'error' | 'backgroundColor' | 'height' | 'customArea'> {
  /** Shown as it is. */
  value?: string | null;
  /** Whether `value` only invites to choose. */
  placeholder?: boolean;
  /** A long value takes the lines that it needs. */
  isWhole?: boolean;
  disabled?: boolean;
  /** In place of the arrow. */
  icon?: ReactNode;
  onPress?: () => unknown;
  customStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
/** The picture has room around the arrow, which itself takes some 3% of the window's width. */
const ARROW = WIDTH * 0.04;

/** Looks like a text field; the screen opens a picker when it is pressed. */
export const InputTextDropdown = (props: InputTextDropdownProps) => {
  const { value, placeholder, label, error, maxLength, customLabelStyle, customMexLengthStyle } = props;
  const { t } = useText();
  const { area, input, Dropdown } = styles({
    error,
    editable: !props.disabled,
    backgroundColor: props.backgroundColor,
    height: props.height,
    color: placeholder ? HINT : STYLES.GRAY.GRAY20,
    empty: placeholder,
    customArea: [{ paddingRight: WIDTH * 0.02 }, props.customArea],
  });
  const press = () => {
    // The field above may still be typed in.
    Keyboard.dismiss();
    props.onPress?.();
  };
  return (
    <View style={props.customStyle}>
      <LabelRow
        {...{ label, mandatory: props.mandatory, maxLength, customLabelStyle, customMexLengthStyle }}
        length={value?.length ?? 0}
      />
      <Press
        onPress={press}
        disabled={props.disabled}
        dim={1}
        style={area}
        aria-label={[t(label), value].filter(Boolean).join(', ')}
        testID={props.testID}
      >
        <Text numberOfLines={props.isWhole ? undefined : 1} style={[input, { flexGrow: 0, width: '88%' }]}>
          {value}
        </Text>
        <View style={Dropdown}>{props.icon ?? <Icons.Arrow width={ARROW} height={ARROW} rotate={270} />}</View>
      </Press>
      <ErrorLine error={error} />
    </View>
  );
};
