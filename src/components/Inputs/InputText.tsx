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
import { kindOf, type KINDS } from './kinds';
import { fitToMask, type Mask } from './mask';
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
  /** Reads what is typed or pasted, brings the keyboard for it, and says when it can't become right any more. */
  kind?: keyof typeof KINDS;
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
  error: given,
  editable = true,
  icon,
  enableClose,
  onClose,
  multiline,
  onFocus,
  onBlur,
  pointerEvents,
  refInput,
  kind: kindName,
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
  const { read, problem, ...keyboard } = kindOf(kindName) ?? {};
  const fit = (text: string) => (maskInput && mask ? fitToMask(text, mask) : text);
  const known = fit(String(value ?? ''));
  /** Keyboards put a blank after a word that they suggest: it stands here until the next word, and goes no further. */
  const [typed, setTyped] = useState('');
  const isPlain = !read && !maskInput && !others.secureTextEntry;
  const text = isPlain && typed.trim() === known ? typed : known;
  const error = given || (editable && problem?.(text));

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
            {...keyboard}
            {...others}
            ref={field}
            value={text}
            onChangeText={(now) => {
              setTyped(now);
              onChangeText?.(isPlain ? now.trim() : (read ?? fit)(now));
            }}
            placeholder={t(placeholder)}
            placeholderTextColor={placeholderTextColor}
            // Blanks and dashes between its digits must not cost a number its end.
            maxLength={(!read && !maskInput && maxLength) || LONGEST}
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
