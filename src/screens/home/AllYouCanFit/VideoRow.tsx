import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { HeartButton } from '@/components/Buttons/HeartButton';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { FitVideo } from '@/services/types/home';
import { pictureOf, textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14 },
  picture: { borderRadius: 10, backgroundColor: GRAY.GRAY95 },
  texts: { flex: 1, gap: 4 },
  link: { textDecorationLine: 'underline' },
});

export const Thumbnail = ({ video, width, height }: { video: FitVideo; width: number; height: number }) => {
  const { language } = useText();
  return (
    <Images.Default
      src={pictureOf(video, language)}
      srcError={require('@/assets/images/icons/playVideo.png')}
      width={width}
      height={height}
      customStyle={styles.picture}
    />
  );
};

interface VideoRowProps {
  video: FitVideo;
  onOpen: () => void;
  onLike: () => void;
}

/** A video with the way to it and its heart. */
export const VideoRow = ({ video, onOpen, onLike }: VideoRowProps) => {
  const { language } = useText();
  return (
    <View style={styles.row}>
      <Press onPress={onOpen} style={styles.open}>
        <Thumbnail video={video} width={120} height={84} />
        <View style={styles.texts}>
          <Typography.Default
            title={textOf(video, 'name', language) || '-'}
            numberOfLines={2}
            size={SIZE.S21}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
          />
          <Typography.Default
            title="common.button.seeVideo"
            size={SIZE.S20}
            color={BLUE.CERULEAN}
            customStyle={styles.link}
          />
        </View>
      </Press>
      <HeartButton isLiked={!!video.me?.like_at} onPress={onLike} />
    </View>
  );
};
