import { StyleSheet } from 'react-native';
import { Images } from '@/components/Images';
import { STYLES } from '@/constants/styles';
import type { Profile } from '@/services/types/core';

const MARK = require('@/assets/images/icons/VitaroMark.png');

const styles = StyleSheet.create({
  frame: { borderRadius: 8, borderWidth: 1.5, borderColor: STYLES.ORANGE.YELLOW, backgroundColor: STYLES.WHITE.WHITE },
});

interface PersonPictureProps {
  profile?: Profile | null;
  width: number;
  height: number;
}

export const PersonPicture = ({ profile, width, height }: PersonPictureProps) => (
  <Images.Default
    src={profile?.profile_picture_uri}
    srcError={MARK}
    width={width}
    height={height}
    customStyle={styles.frame}
  />
);
