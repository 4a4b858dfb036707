import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { CopyButton } from '@/components/Buttons/CopyButton';
import { Cards, RenderStatusIcons } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { none, Page } from '@/screens/shared/Page';
import type { ImageRequest } from '@/services/types/health';
import { useAppSelector } from '@/store';
import { getMyImageTracking } from '@/store/myImage';
import { dateTimeText } from '@/utils/date';
import {
  hasGoneWrong,
  ImageRequestStatusSteps,
  type ImageRequestStatusStep,
  renderCancelStatus,
  stepColor,
  stepLabel,
} from './requestSteps';

const { BLUE, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: EDGE,
    paddingVertical: 8,
    backgroundColor: WHITE.ALICE_BLUE,
  },
  code: { flex: 1 },
  connector: { height: 24, alignItems: 'center' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  texts: { flex: 1, gap: 2 },
});

const TrackingBand = ({ code }: { code?: string | null }) => (
  <View style={styles.band}>
    <View style={styles.code}>
      <Typography.Default title="myhealth.myImage.deliveryCard.trackingID" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default size={SIZE.S24} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} selectable>
        {code || '-'}
      </Typography.Default>
    </View>
    {!!code && <CopyButton text={code} label="app.control.copyTrackingNumber" />}
  </View>
);

const RenderStatus = ({ value, type }: Pick<ImageRequestStatusStep, 'value'> & Pick<ImageRequest, 'type'>) => (
  <Typography.Default
    title={stepLabel(value, type)}
    size={SIZE.S22}
    fontFamily={FAMILY.BOLD}
    color={stepColor(value)}
  />
);

const StepCard = ({ step, request }: { step: ImageRequestStatusStep; request: ImageRequest }) => {
  const { language } = useText();
  const { value, index, time } = step;
  const { type, cancel_reason } = request;
  const isEnd = value !== 'created_at' && value !== 'allocate_at';
  const reason = isEnd ? renderCancelStatus(cancel_reason) : undefined;
  return (
    <Cards.Default customStyle={styles.card}>
      <RenderStatusIcons index={index} active cancelled={hasGoneWrong(value)} type={type} />
      <View style={styles.texts}>
        <RenderStatus value={value} type={type} />
        {!!reason && <Typography.Default title={reason} size={SIZE.S20} color={GRAY.DARK_SHADE} />}
        <Typography.Default title={dateTimeText(time, language)} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      </View>
    </Cards.Default>
  );
};

/** How far a request for a copy has come. */
const XrayRequestStatus = () => {
  const request = useAppSelector(getMyImageTracking) as ImageRequest | false;
  const { t } = useText();
  const { type, item_code } = request || {};
  const byPost = type === 'cd';
  const steps = request ? ImageRequestStatusSteps(request) : [];
  const way = `myhealth.myImage.deliveryCard.type.${byPost ? 'cd' : 'email'}`;
  return (
    <Page
      title="myhealth.myImage.deliveryCard.trackingTitle"
      detail={request ? `${t('myhealth.myImage.deliveryCard.deliveredMethod')} ${t(way)}` : undefined}
      top={byPost && <TrackingBand code={item_code} />}
      instead={none(steps)}
      gap={0}
    >
      {request &&
        steps.map((step, at) => (
          <Fragment key={step.value}>
            {at > 0 && (
              <View style={styles.connector}>
                <Dashes vertical color={STYLES.ORANGE.YELLOW} />
              </View>
            )}
            <StepCard step={step} request={request} />
          </Fragment>
        ))}
    </Page>
  );
};

export default XrayRequestStatus;
