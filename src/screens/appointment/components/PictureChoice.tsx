import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Inputs } from '@/components/Inputs';
import { STYLES } from '@/constants/styles';

interface PictureChoiceProps {
  title?: string | null;
  img: ReactNode;
  isMarked: boolean;
  height: number;
  onPress: () => void;
}

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

/** One of a few ways to go on: a card across the screen with its picture in front. */
export const PictureChoice = ({ title, img, isMarked, height, onPress }: PictureChoiceProps) => (
  <View style={{ minHeight: height }}>
    <Inputs.CheckBoxImg
      disabledRadio
      title={title || '-'}
      img={img}
      onPress={onPress}
      fontSize={SIZE.S23}
      fontFamily={isMarked ? FAMILY.BOLD : FAMILY.REGULAR}
      color={isMarked ? BLUE.CERULEAN : GRAY.DARK_SHADE}
      borderColor={isMarked ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
      backgroundTab={isMarked ? WHITE.ALICE_BLUE : WHITE.WHITE}
      customContainerStyle={{ minHeight: height, paddingHorizontal: 16, gap: 8 }}
    />
  </View>
);
