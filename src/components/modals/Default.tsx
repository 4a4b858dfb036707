import type { ReactNode } from 'react';
import type { FlexStyle, StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModal, selectModal } from '@/store/modal';
import { CardWindow } from './Window';

export interface DefaultProps {
  jc?: FlexStyle['justifyContent'];
  ai?: FlexStyle['alignItems'];
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  customStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A plain window around what the catalogue shows in it. */
export const Default = ({
  jc = 'center',
  ai = 'center',
  width = '100%',
  height = '50%',
  customStyle,
  children,
}: DefaultProps) => {
  const dispatch = useAppDispatch();
  return (
    <CardWindow
      isOpen={useAppSelector(selectModal)}
      onPressOutside={() => dispatch(closeModal())}
      style={[{ justifyContent: jc, alignItems: ai, width, height }, customStyle]}
    >
      {children}
    </CardWindow>
  );
};
