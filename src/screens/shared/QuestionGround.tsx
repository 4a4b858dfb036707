import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { Page, type PageProps } from './Page';

const PICTURE = (
  <Image source={require('@/assets/images/mock/BgQuestions.png')} contentFit="cover" style={StyleSheet.absoluteFill} />
);

/** The quiet picture behind the questions and their result. */
export const QuestionGround = (page: PageProps) => <Page {...page} picture={PICTURE} />;
