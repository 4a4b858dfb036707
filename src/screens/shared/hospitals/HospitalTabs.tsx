import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { HospitalTiles } from '@/components/HospitalTiles';
import { TabBar } from '@/components/Tabs/TabBar';
import type { OfferedAccount } from '@/services/types/signIn';

const styles = StyleSheet.create({
  tiles: { paddingTop: 20 },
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
  const ofBrand = (brand: string) => accounts.filter(({ group }) => group === brand);
  const [open, setOpen] = useState(() => (BRANDS.find(({ key }) => ofBrand(key).length) ?? BRANDS[0]).key);
  const shown = ofBrand(open);
  return (
    <>
      <TabBar tabs={BRANDS} open={BRANDS.findIndex(({ key }) => key === open)} onOpen={setOpen} />
      {shown.length ? (
        <View style={styles.tiles}>
          <HospitalTiles accounts={shown} isChosen={({ key }) => key === selected?.key} onPress={onSelect} />
        </View>
      ) : (
        <View style={styles.none}>
          <Cards.NotFound textLine1="login.hospitalNotFound" />
        </View>
      )}
    </>
  );
};
