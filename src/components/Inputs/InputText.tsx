import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  type TextInput as NativeTextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { TextInput } from '@/components/base/Text';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { ClearButton } from './ClearButton';
import { ErrorLine } from './ErrorLine';
import { LabelRow, type LabelRowProps } from './LabelRow';
import { digitsOf, fitToMask, type Mask } from './mask';
import './placeholder';
import { type FieldStyleProps, HINT, styles } from './style';
import { useGrowingField } from './useGrowingField';

export interface InputHandle {
  focus(): void;
  blur(): void;
}

export interface InputTextProps
  extends
    LabelRowProps,
    FieldStyleProps,
    Omit<
      TextInputProps,
      'value' | 'pointerEvents' | 'style' | 'placeholder' | keyof FieldStyleProps | keyof LabelRowProps
    > {
  /** The field shows this text and no other. */
  value?: string | number | null;
  placeholder?: string;
  /** Stands at the start of the field. */
  icon?: ReactNode;
  /** Shows the clear button. */
  enableClose?: boolean;
  onClose?: () => unknown;
  /** The field takes no touches: they reach what it lies in. */
  pointerEvents?: boolean;
  refInput?: Ref<InputHandle>;
  maskInput?: boolean;
  mask?: Mask;
  customStyle?: StyleProp<ViewStyle>;
}

const LONGEST = 255;

/** In a browser the whole field shows the keyboard's focus, not only the text inside it. */
const FOCUSED: ViewStyle = { outlineWidth: 2, outlineStyle: 'solid', outlineColor: STYLES.BLUE.CERULEAN };

export const InputText = ({
  value,
  onChangeText,
  placeholder = 'Placeholder',
  placeholderTextColor = HINT,
  label,
  mandatory,
  customlabel,
  maxLength,
  disableLengthLabel,
  error,
  editable = true,
  icon,
  enableClose,
  onClose,
  multiline,
  onFocus,
  onBlur,
  pointerEvents,
  refInput,
  maskInput,
  mask,
  removeShadow,
  color,
  backgroundColor,
  height,
  customStyle,
  customLabelStyle,
  customMexLengthStyle,
  customArea,
  ...others
}: InputTextProps) => {
  const { t } = useText();
  const field = useRef<NativeTextInput>(null);
  const [focused, setFocused] = useState(false);
  const fit = (text: string) => (maskInput && mask ? fitToMask(text, mask) : text);
  const text = fit(String(value ?? ''));
  // Only its digits count for the length of a number. One that is too long isn't cut to another number.
  const isNumber = !maskInput && !!maxLength && /^(number|phone)-pad$/.test(others.keyboardType ?? '');
  const accepted = (typed: string) => {
    if (!isNumber) return fit(typed);
    const digits = digitsOf(typed);
    return digits.length > maxLength ? text : digits;
  };

  useImperativeHandle(refInput, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));
  useGrowingField(field, text, multiline);

  const { area, input } = styles({
    error,
    editable,
    backgroundColor,
    height,
    color,
    empty: !text,
    multiline,
    removeShadow,
    customArea,
  });
  return (
    <View style={customStyle}>
      <LabelRow
        {...{ label, mandatory, customlabel, maxLength, disableLengthLabel, customLabelStyle, customMexLengthStyle }}
        length={text.length}
      />
      <View style={[area, focused && Platform.OS === 'web' && FOCUSED]}>
        {!!icon && <View style={{ marginRight: 5 }}>{icon}</View>}
        <View style={{ flex: 1, alignSelf: 'stretch', pointerEvents: pointerEvents ? 'none' : 'auto' }}>
          <TextInput
            aria-label={t(label) || t(placeholder)}
            tabIndex={pointerEvents ? -1 : undefined}
            {...others}
            ref={field}
            value={text}
            onChangeText={(typed) => onChangeText?.(accepted(typed))}
            placeholder={t(placeholder)}
            placeholderTextColor={placeholderTextColor}
            maxLength={(!isNumber && maxLength) || LONGEST}
            editable={editable}
            multiline={multiline}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            style={[input, { outlineWidth: 0 }]}
          />
        </View>
        {enableClose && <ClearButton onPress={onClose} />}
      </View>
      <ErrorLine error={error} />
    </View>
  );
};
