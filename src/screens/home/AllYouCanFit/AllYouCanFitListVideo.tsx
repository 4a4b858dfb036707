import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Embedded } from '@/platform/embedded';
import { Page } from '@/screens/shared/Page';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import type { FitVideo } from '@/services/types/home';
import { textOf } from '@/utils/textOf';
import { useAllYouCanFitListVideo } from './useAllYouCanFitListVideo';
import { Thumbnail } from './VideoRow';

const { BLUE, DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;
const PLAYER = WIDTH * 0.815;

const styles = StyleSheet.create({
  player: { height: PLAYER, justifyContent: 'center', backgroundColor: GRAY.GRAY95 },
  frame: { flex: 1 },
  title: { paddingHorizontal: EDGE, paddingVertical: 14 },
  list: { flex: 1, borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
  rows: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: EDGE, paddingVertical: 10 },
  selected: { backgroundColor: STYLES.WHITE.ALICE_BLUE },
  place: { width: 28, alignItems: 'center' },
  name: { flex: 1 },
  line: { height: 1, backgroundColor: GRAY.GAINSBORO },
});

/** The site's player without its cookies. It stays inside the app and starts when the person presses it. */
const playerOf = (videoId: string): string =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`;

interface RowProps {
  video: FitVideo;
  position: number;
  isSelected: boolean;
  onPress: () => void;
}

const Row = ({ video, position, isSelected, onPress }: RowProps) => {
  const { language } = useText();
  return (
    <Press
      onPress={isSelected ? undefined : onPress}
      aria-selected={isSelected}
      style={[styles.row, isSelected && styles.selected]}
    >
      <View style={styles.place}>
        {isSelected ? (
          <Icons.PlayVideo width={26} height={26} />
        ) : (
          <Typography.Default title={`${position}`} size={SIZE.S21} color={GRAY.DIM_GRAY} />
        )}
      </View>
      <Thumbnail video={video} width={96} height={64} />
      <View style={styles.name}>
        <Typography.Default
          title={textOf(video, 'name', language) || '-'}
          size={SIZE.S20}
          fontFamily={isSelected ? FAMILY.BOLD : FAMILY.REGULAR}
          color={isSelected ? BLUE.CERULEAN : GRAY.DARK_SHADE}
        />
      </View>
    </Press>
  );
};

const Line = () => <View style={styles.line} />;

/** Plays the videos of a category, one after the other as the person chooses. */
const AllYouCanFitListVideo = () => {
  const { language } = useText();
  const screen = useAllYouCanFitListVideo();
  const { selected, videoId } = screen;
  const title = textOf(selected, 'name', language);
  return (
    <Page isList title={screen.name}>
      <View style={styles.player}>
        {videoId ? (
          <Embedded key={videoId} address={playerOf(videoId)} title={title ?? undefined} style={styles.frame} />
        ) : (
          !!selected && <Cards.NotFound />
        )}
      </View>
      {!!title && (
        <View style={styles.title}>
          <Typography.Heading rank="card" title={title} numberOfLines={2} color={GRAY.DARK_SHADE} />
        </View>
      )}
      <PagedFlatList
        list={screen.list}
        renderItem={({ item, index }) => (
          <Row
            video={item}
            position={index + 1}
            isSelected={item === selected}
            onPress={() => screen.selectIdPlayVideo(item.id)}
          />
        )}
        ItemSeparatorComponent={Line}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
    </Page>
  );
};

export default AllYouCanFitListVideo;
