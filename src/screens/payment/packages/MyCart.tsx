import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Stepper } from '@/components/Stepper';
import { SwipeRow } from '@/components/SwipeRow';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { unitPrice } from '@/utils/packages';
import { textOf } from '@/utils/textOf';
import { TotalBar } from './TotalBar';
import { baht } from './shop';
import { useMyCart } from './useMyCart';

const { BLUE, FAMILY, GRAY, RED, SIZE, WHITE } = STYLES;
const PICTURE = 74;

const styles = StyleSheet.create({
  rows: { padding: 0, paddingTop: 8, gap: 0 },
  row: { gap: 12, paddingHorizontal: EDGE, paddingVertical: 16, backgroundColor: WHITE.WHITE },
  line: { height: 1, marginHorizontal: EDGE, backgroundColor: GRAY.GRAY95 },
  head: { flexDirection: 'row', gap: 14 },
  picture: { borderRadius: 10, backgroundColor: GRAY.GRAY95 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  option: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 6, backgroundColor: GRAY.GRAY95 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  delete: { minHeight: 44, justifyContent: 'center', paddingRight: 12 },
});

type Cart = ReturnType<typeof useMyCart>;

const VisibleItem = ({ row, cart }: { row: Cart['rows'][number]; cart: Cart }) => {
  const { t, language } = useText();
  const { offer, add, remove } = cart;
  const note = textOf(row, 'condition_note', language);
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Images.Default
          src={offer?.cover_image_thumbnail_uri}
          width={PICTURE}
          height={PICTURE}
          customStyle={styles.picture}
        />
        <View style={styles.texts}>
          <Typography.Default
            title={textOf(offer, 'title', language) || '-'}
            size={SIZE.S22}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DARK_SHADE}
          />
          <View style={styles.option}>
            <Typography.Default title={textOf(row, 'title', language) || '-'} size={SIZE.S20} color={GRAY.DARK_SHADE} />
          </View>
          <Typography.Default
            title={baht(unitPrice(row))}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
        </View>
      </View>
      {!!note && <Typography.Default title={note} size={SIZE.S20} color={RED.DELETE} />}
      <View style={styles.foot}>
        <Press
          onPress={() => remove(row)}
          style={styles.delete}
          aria-label={[t('common.button.delete'), textOf(offer, 'title', language), textOf(row, 'title', language)]
            .filter(Boolean)
            .join(' ')}
        >
          <Typography.Default title="common.button.delete" size={SIZE.S20} color={GRAY.DIM_GRAY} />
        </Press>
        <Stepper count={row.qty ?? 1} setCountPlus={() => add(row, 1)} setCountMinus={() => add(row, -1)} />
      </View>
    </View>
  );
};

const MyCart = () => {
  const cart = useMyCart();
  const { rows } = cart;
  return (
    <Page
      isImage
      title="myPackage.checkout"
      scroll={{ contentContainerStyle: styles.rows }}
      footer={<TotalBar total={cart.sumTotal} disabled={!cart.canBuy} onPress={cart.buy} />}
    >
      {rows.map((row, index) => (
        <View key={row.id}>
          {index > 0 && <View style={styles.line} />}
          <SwipeRow action="common.button.delete" onPress={() => cart.remove(row)}>
            <VisibleItem row={row} cart={cart} />
          </SwipeRow>
        </View>
      ))}
      {!rows.length && (
        <Middle style={{ alignItems: 'center', gap: 20 }}>
          <Cards.NotFound />
          <Buttons.OutlineButton title="common.button.back" onPress={cart.goBack} ph={24} />
        </Middle>
      )}
    </Page>
  );
};

export default MyCart;
