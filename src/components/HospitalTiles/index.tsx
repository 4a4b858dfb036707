import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount, Localised } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const styles = StyleSheet.create({
  section: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  // A row, so that the tile beside a long name grows with it.
  tile: { flexDirection: 'row', width: '40%', flexGrow: 1 },
});

interface HospitalTilesProps<Account> {
  /** Stands above the tiles, if there are any. */
  title?: string;
  accounts: Account[];
  /** Without it the current hospital is marked. */
  isChosen?: (account: Account) => boolean;
  canChoose?: (account: Account) => boolean;
  onPress: (account: Account) => void;
}

type Shown = Pick<HospitalAccount, 'key'> & Localised<'image_uri'> & Localised<'nickname'>;

/** Hospitals to choose from, two in a row. */
export const HospitalTiles = <Account extends Shown>(props: HospitalTilesProps<Account>) => {
  const { title, accounts, isChosen, canChoose, onPress } = props;
  const { language } = useText();
  if (!accounts.length) return null;
  return (
    <View style={styles.section}>
      {!!title && (
        <Typography.Default
          title={title}
          size={STYLES.SIZE.S22}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.GRAY.DARK_SHADE}
        />
      )}
      <View style={styles.tiles}>
        {accounts.map((account, index) => (
          <View key={`${account.key} ${index}`} style={styles.tile}>
            <Cards.Hospital
              accountKey={account.key}
              isChoose={!!isChosen}
              active={isChosen?.(account)}
              disabled={canChoose && !canChoose(account)}
              imageUri={textOf(account, 'image_uri', language)}
              nickname={textOf(account, 'nickname', language)}
              onPress={() => onPress(account)}
              width="100%"
            />
          </View>
        ))}
        {/* Keeps the last tile as wide as the others. */}
        {accounts.length % 2 === 1 && <View style={styles.tile} />}
      </View>
    </View>
  );
};
