import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { STYLES } from '@/constants/styles';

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
    <Header.Default isBack={isBack} onPress={onBack} transparent title={title} detail={detail} />
    {children}
  </View>
);
