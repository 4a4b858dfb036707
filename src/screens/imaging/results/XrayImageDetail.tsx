import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Carousel } from '@/components/Carousel';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Footed } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { textOf } from '@/utils/textOf';
import { type ResultSteps, useImageSteps } from '../imageSteps';
import { imageAddress } from './imageAddress';

const { BLACK, FAMILY, GRAY, SIZE } = STYLES;
const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  middle: { flex: 1, justifyContent: 'center' },
  film: { flex: 1, backgroundColor: BLACK },
  waiting: { flex: 1 },
});

interface FilmProps {
  address: string;
  /** Its place among the images. */
  label: string;
}

/** The images are large: on a poor line the person sees that one is on its way, and can ask again. */
const Film = ({ address, label }: FilmProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') {
    return (
      <View style={[styles.ground, styles.middle]}>
        <LoadFailed onRetry={() => setState('loading')} />
      </View>
    );
  }
  return (
    <Images.Default
      src={address}
      isUseHeader
      resizeMode="contain"
      accessibilityLabel={label}
      onLoad={() => setState('shown')}
      onError={() => setState('failed')}
    >
      {state === 'loading' && <ActivityIndicator size="large" color={STYLES.WHITE.WHITE} style={styles.waiting} />}
    </Images.Default>
  );
};

/** The pages at both sides wait ready; those further away would only fill the memory. */
const isNear = (page: number, shown: number) => Math.abs(page - shown) <= 1;

const Viewer = ({ images, memberId }: { images: string[]; memberId?: ResultSteps['memberId'] }) => {
  const [height, setHeight] = useState(0);
  const [shown, setShown] = useState(0);
  return (
    <Footed
      footer={
        <Typography.Default size={SIZE.S24} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} textAlign="center">
          {`${shown + 1}/${images.length}`}
        </Typography.Default>
      }
    >
      <View style={styles.film} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        {height > 0 && (
          <Carousel
            data={images}
            slideWidth={WIDTH}
            height={height}
            onMove={setShown}
            renderItem={(address, page) =>
              isNear(page, shown) && (
                <Film address={imageAddress(address, memberId)} label={`${page + 1}/${images.length}`} />
              )
            }
          />
        )}
      </View>
    </Footed>
  );
};

/** The images of one study, one by one. */
const XrayImageDetail = () => {
  const { language } = useText();
  const { steps } = useImageSteps<ResultSteps>();
  const { step_1: result, step_2: study, step_3: images, memberId } = steps;
  return (
    <Page
      title={`Request No ${study?.request_no || '-'}`}
      detail={textOf(result?.account, 'nickname', language)}
      isList
      instead={!images?.length && <Cards.NotFound />}
    >
      {!!images && <Viewer images={images} memberId={memberId} />}
    </Page>
  );
};

export default XrayImageDetail;
