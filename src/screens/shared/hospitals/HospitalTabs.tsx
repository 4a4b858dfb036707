import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { TabBar } from '@/components/Tabs/TabBar';
import { useText } from '@/lang';
import type { OfferedAccount } from '@/services/types/signIn';
import { textOf } from '@/utils/textOf';

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingTop: 20 },
  tile: { width: '40%', flexGrow: 1 },
  none: { paddingTop: 52 },
});

const BRANDS = [
  { key: 'sv', title: 'appointment.step2HospitalTab.sv' },
  { key: 'bm', title: 'appointment.step2HospitalTab.bm' },
];

interface HospitalTabsProps {
  accounts: OfferedAccount[];
  selected?: OfferedAccount;
  onSelect: (account: OfferedAccount) => void;
}

/** One tab for each brand; the first that has something to choose is open. */
export const HospitalTabs = ({ accounts, selected, onSelect }: HospitalTabsProps) => {
  const { language } = useText();
  const ofBrand = (brand: string) => accounts.filter(({ group }) => group === brand);
  const [open, setOpen] = useState(() => (BRANDS.find(({ key }) => ofBrand(key).length) ?? BRANDS[0]).key);
  const shown = ofBrand(open);
  return (
    <>
      <TabBar tabs={BRANDS} open={BRANDS.findIndex(({ key }) => key === open)} onOpen={setOpen} />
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
