import { Text as NativeText, TextInput as NativeTextInput, type TextInputProps, type TextProps } from 'react-native';

/**
 * The app's type scale is fixed: the device's font-size setting must not stretch layouts apart.
 * Every text and text field of the app is one of these two.
 */
export const Text = (props: TextProps) => <NativeText allowFontScaling={false} {...props} />;

export const TextInput = (props: TextInputProps & { ref?: React.Ref<NativeTextInput> }) => (
  <NativeTextInput allowFontScaling={false} {...props} />
);
