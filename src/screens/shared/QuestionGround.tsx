import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
});

interface QuestionGroundProps {
  title: string;
  detail?: string;
  isBack?: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** The quiet picture behind the questions and their result. */
export const QuestionGround = ({ title, detail, isBack = true, onBack, children }: QuestionGroundProps) => (
  <View style={styles.ground}>
    <Image
      source={require('@/assets/images/mock/BgQuestions.png')}
      contentFit="cover"
      style={StyleSheet.absoluteFill}
    />
    <Header.Default
      isBack={isBack}
      onPress={onBack}
      transparent
      title={
        <Typography.Default
          title={title}
          size={SIZE.S25}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
          textAlign="center"
        />
      }
      detail={
        !!detail && <Typography.Default title={detail} size={SIZE.S20} color={GRAY.DARK_SHADE} textAlign="center" />
      }
    />
    {children}
  </View>
);
