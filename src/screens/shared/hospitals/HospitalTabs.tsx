import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import type { OfferedAccount } from '@/services/types/signIn';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: GRAY.GAINSBORO_PASTEL, marginBottom: 20 },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: BLUE.CERULEAN },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { width: '40%', flexGrow: 1 },
  none: { paddingTop: 32 },
});

const BRANDS: { brand: HospitalAccount['group']; title: string }[] = [
  { brand: 'sv', title: 'appointment.step2HospitalTab.sv' },
  { brand: 'bm', title: 'appointment.step2HospitalTab.bm' },
];

interface HospitalTabsProps {
  accounts: OfferedAccount[];
  selected?: OfferedAccount;
  onSelect: (account: OfferedAccount) => void;
}

/** One tab for each brand; the first that has something to choose is open. */
export const HospitalTabs = ({ accounts, selected, onSelect }: HospitalTabsProps) => {
  const { language } = useText();
  const ofBrand = (brand: HospitalAccount['group']) => accounts.filter(({ group }) => group === brand);
  const [open, setOpen] = useState(() => (BRANDS.find(({ brand }) => ofBrand(brand).length) ?? BRANDS[0]).brand);
  const shown = ofBrand(open);
  return (
    <>
      <View style={styles.tabs} role="tablist">
        {BRANDS.map(({ brand, title }) => (
          <Press
            key={brand}
            role="tab"
            aria-selected={brand === open}
            onPress={() => setOpen(brand)}
            style={[styles.tab, brand === open && styles.active]}
          >
            <Typography.Default
              title={title}
              size={SIZE.S22}
              fontFamily={brand === open ? FAMILY.BOLD : undefined}
              color={brand === open ? BLUE.CERULEAN : GRAY.MATTERHORN}
              textAlign="center"
            />
          </Press>
        ))}
      </View>
      {shown.length ? (
        <View style={styles.tiles}>
          {shown.map((account) => (
            <View key={account.key} style={styles.tile}>
              <Cards.Hospital
                isChoose
                active={account.key === selected?.key}
                imageUri={textOf(account, 'image_uri', language)}
                nickname={textOf(account, 'nickname', language)}
                onPress={() => onSelect(account)}
                width="100%"
              />
            </View>
          ))}
          {/* Keeps the last tile as wide as the others. */}
          {shown.length % 2 === 1 && <View style={styles.tile} />}
        </View>
      ) : (
        <View style={styles.none}>
          <Cards.NotFound textLine1="login.hospitalNotFound" />
        </View>
      )}
    </>
  );
};
