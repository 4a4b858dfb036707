import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { HeartButton } from '@/components/Buttons/HeartButton';
import { Images } from '@/components/Images';
import { RoundLogo } from '@/components/Images/RoundLogo';
import { Gone } from '@/components/LoadFailed';
import { Stepper } from '@/components/Stepper';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import type { Package } from '@/services/types/package';
import { currencyFormat } from '@/utils/format';
import { htmlParagraph } from '@/utils/htmlModels';
import { unitPrice } from '@/utils/packages';
import { textOf } from '@/utils/textOf';
import { buyPeriod, usagePeriod } from './shop';
import { usePackageDetails } from './usePackageDetails';

const { DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;
const COVER = 200;
const HEART = 44;
const styles = StyleSheet.create({
  page: { padding: 0, gap: 0 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  cover: { backgroundColor: GRAY.GRAY95 },
  heart: { position: 'absolute', right: 10, top: COVER - HEART - 10 },
  content: { paddingHorizontal: EDGE, paddingTop: 24, gap: 24 },
  texts: { gap: 6 },
  hospital: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  section: { gap: 4 },
  // Paragraphs bring their own room.
  html: { marginVertical: -16 },
  buy: { flex: 1 },
});

const Title = ({ offer }: { offer: Package }) => {
  const { t, language } = useText();
  const hint = { size: SIZE.S20, color: GRAY.DIM_GRAY };
  return (
    <View style={styles.texts}>
      <Typography.Heading rank="page" title={textOf(offer, 'title', language)} />
      <Typography.Default {...hint} title={t('healthPackage.canBuyUntil', buyPeriod(offer, language))} />
      {!!offer.usage_start_date && !!offer.usage_end_date && (
        <Typography.Default {...hint} title={t('healthPackage.usageUntil', usagePeriod(offer, language))} />
      )}
      {offer.real_price != null && (
        <Typography.Default title={`${offer.real_price}`} size={SIZE.S30} fontFamily={FAMILY.BOLD} />
      )}
    </View>
  );
};

const Hospital = ({ account }: Pick<Package, 'account'>) => {
  const { language } = useText();
  return (
    <View style={styles.section}>
      <Typography.Heading rank="card" title="healthPackage.availableAt" />
      <View style={styles.hospital}>
        <RoundLogo src={textOf(account, 'image_uri', language)} />
        <Typography.Default
          title={textOf(account, 'name', language) || '-'}
          size={SIZE.S21}
          customStyle={styles.name}
        />
      </View>
    </View>
  );
};

/** A paragraph around paragraphs would be an empty one before them. */
const HAS_PARAGRAPHS = /^\s*<(p|h\d|ul|ol)\b/i;

const HtmlSection = ({ title, html }: { title: string; html?: string | null }) =>
  html ? (
    <View style={styles.section}>
      <Typography.Heading rank="card" title={title} />
      <View style={styles.html}>
        <Html html={HAS_PARAGRAPHS.test(html) ? html : htmlParagraph(html)} contentWidth={WIDTH - 2 * EDGE} />
      </View>
    </View>
  ) : null;

const Checklist = ({ items }: { items: NonNullable<Package['package_items']> }) => {
  const { t, language } = useText();
  return (
    <View style={styles.section}>
      <Typography.Heading rank="card" title="myPackage.checklist" />
      {items.map((item, index) => {
        const name =
          textOf(item, 'title', language) ||
          `- ${t('myPackage.thb', { price: currencyFormat(unitPrice(item), 2) ?? '-' })}`;
        return <Typography.Default key={item.id} title={`${index + 1}. ${name}`} size={SIZE.S21} />;
      })}
    </View>
  );
};

const PackageDetails = () => {
  const { language } = useText();
  const { offer, itemCount, ...details } = usePackageDetails();

  return (
    <>
      <Page
        title="healthPackage.packageDetails"
        of={{ hasFailed: !offer && details.hasFailed, reload: details.retry, isWaiting: !offer && !details.isMissing }}
        instead={
          !offer && <Gone text="app.gone.package" button="healthPackage.allPackages" onPress={details.showAll} />
        }
        scroll={{ contentContainerStyle: !!offer && styles.page }}
        footer={
          !!offer &&
          details.canBuy && (
            <View style={styles.bar}>
              <Stepper count={itemCount} setCountPlus={details.add} setCountMinus={details.remove} />
              <View style={styles.buy}>
                <Buttons.DefaultButton title="healthPackage.buyNow" onPress={details.openOptions} />
              </View>
            </View>
          )
        }
      >
        {!!offer && (
          <>
            <Images.Default src={offer.cover_image_large_uri} height={COVER} customStyle={styles.cover} />
            <View style={styles.heart}>
              <HeartButton isLiked={!!offer.me?.like_at} onPress={details.patchLikePackageById} />
            </View>
            <View style={styles.content}>
              <Title offer={offer} />
              <Hospital account={offer.account} />
              <HtmlSection title="myPackage.packageDetails" html={textOf(offer, 'content', language)} />
              <HtmlSection title="myPackage.ConditionsService" html={textOf(offer, 'remark', language)} />
              {!!offer.package_items?.length && <Checklist items={offer.package_items} />}
            </View>
          </>
        )}
      </Page>
      {!!offer && details.canBuy && (
        <Modal.PackageCheckout
          key={offer.id}
          data={offer}
          count={itemCount}
          setCountPlus={details.add}
          setCountMinus={details.remove}
          isModalCheckoutPackage={details.isChoosing}
          closeModalCheckoutPackage={details.closeOptions}
          onPress={details.buy}
        />
      )}
    </>
  );
};

export default PackageDetails;
