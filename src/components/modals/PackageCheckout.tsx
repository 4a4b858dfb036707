import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { Stepper } from '@/components/Stepper';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Package, PackageOption } from '@/services/types/package';
import { dateText } from '@/utils/date';
import { currencyFormat } from '@/utils/format';
import { keepTogether } from '@/utils/keepTogether';
import { lastDayToBuy, totalOf } from '@/utils/packages';
import { textOf } from '@/utils/textOf';
import { BottomSheet } from './BottomSheet';
import { usePlacedSheet } from './usePlacedSheet';

export interface PackageCheckoutProps {
  data: Package & { package_items?: PackageOption[] | null };
  isModalCheckoutPackage: boolean;
  closeModalCheckoutPackage: () => void;
  /** How many are wanted. */
  count: number;
  setCountPlus: () => void;
  setCountMinus: () => void;
  onPress: (options: PackageOption[]) => void;
}

const PICTURE = 110;

const styles = StyleSheet.create({
  whole: { width: '100%', paddingHorizontal: 20, paddingTop: 8, paddingBottom: 24, gap: 16 },
  head: { flexDirection: 'row', gap: 16 },
  picture: { borderRadius: 12 },
  texts: { flex: 1, gap: 6 },
  line: { height: 1, backgroundColor: STYLES.GRAY.GAINSBORO },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  option: {
    minHeight: 44,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: STYLES.GRAY.GAINSBORO_PASTEL,
  },
  checked: { borderColor: STYLES.GREEN.PERSIAN, backgroundColor: STYLES.WHITE.ALICE_BLUE },
  buy: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flex: 1 },
});

const unchecked = (items?: PackageOption[] | null) => (items ?? []).map((item) => ({ ...item, check: false }));

/** Which options of a package the person buys, and how many. */
export const PackageCheckout = (props: PackageCheckoutProps) => {
  const { data, count, isModalCheckoutPackage, closeModalCheckoutPackage } = props;
  const { t, language } = useText();
  // As the package was when the sheet came: a new copy of it must not undo the person's choice.
  const [items] = useState(data.package_items);
  const [options, setOptions] = useState(() => unchecked(items));

  const { sheetRef, onChange } = usePlacedSheet(isModalCheckoutPackage, () => {
    closeModalCheckoutPackage();
    setOptions(unchecked(items));
  });

  const toggle = (option: PackageOption) => {
    const changed = { ...option, check: !option.check };
    setOptions(options.map((one) => (one.id === option.id ? changed : one)));
  };

  const wanted = options.filter(({ check }) => check).map((option) => ({ ...option, qty: count }));

  const buy = () => {
    closeModalCheckoutPackage();
    sheetRef.current?.close();
    props.onPress([...wanted, ...options.filter(({ check }) => !check)]);
  };

  /** Of all that is chosen, as the cart will show it. */
  const price = wanted.length ? currencyFormat(totalOf(wanted), 2) : undefined;

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['50%']} onChange={onChange}>
      <View style={styles.whole}>
        <View style={styles.head}>
          <Images.Default
            src={data.cover_image_thumbnail_uri}
            width={PICTURE}
            height={PICTURE}
            customStyle={styles.picture}
          />
          <View style={styles.texts}>
            <Typography.Heading rank="card" title={textOf(data, 'title', language)} color={STYLES.BLACK} />
            <Typography.Default
              title={t('healthPackage.canBuyUntil', {
                start_date: keepTogether(dateText(data.purchase_start_date, language)),
                end_date: keepTogether(dateText(lastDayToBuy(data), language)),
              })}
              size={STYLES.SIZE.S20}
              color={STYLES.GRAY.DIM_GRAY}
            />
            {!!price && (
              <Typography.Default
                title={t('myPackage.thb', { price })}
                size={STYLES.SIZE.S25}
                fontFamily={STYLES.FAMILY.BOLD}
                color={STYLES.BLUE.CERULEAN}
              />
            )}
          </View>
        </View>
        <View style={styles.line} />
        <Typography.Default title="myPackage.option" size={STYLES.SIZE.S22} fontFamily={STYLES.FAMILY.BOLD} />
        <View style={styles.options}>
          {options.map((option) => (
            <Press
              key={option.id}
              role="checkbox"
              aria-checked={option.check}
              onPress={() => toggle(option)}
              style={[styles.option, option.check && styles.checked]}
            >
              <Typography.Default
                title={textOf(option, 'title', language)}
                size={STYLES.SIZE.S20}
                fontFamily={option.check ? STYLES.FAMILY.BOLD : undefined}
                color={option.check ? STYLES.BLUE.CERULEAN : undefined}
              />
            </Press>
          ))}
        </View>
        <View style={styles.buy}>
          <Stepper count={count} setCountPlus={props.setCountPlus} setCountMinus={props.setCountMinus} />
          <View style={styles.button}>
            <Buttons.DefaultButton title="healthPackage.buyNow" disabled={!wanted.length} onPress={buy} />
          </View>
        </View>
      </View>
    </BottomSheet>
  );
};
