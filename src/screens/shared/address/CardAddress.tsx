import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Checkbox } from '@/components/Checkbox';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Address } from '@/services/types/profile';
import { addressLine } from './place';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, minHeight: 44, justifyContent: 'center' },
  edit: { minHeight: 44, justifyContent: 'center', paddingLeft: 8 },
  underlined: { textDecorationLine: 'underline' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: { borderRadius: 6, paddingHorizontal: 10, paddingVertical: 2 },
});

const Badge = ({ title, color }: { title: string; color: string }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Typography.Default title={title} size={SIZE.S18} color={WHITE.WHITE} />
  </View>
);

interface CardAddressProps {
  address: Address;
  onEdit: () => void;
  /** Offers the address as a choice. */
  onChoose?: () => void;
  isChosen?: boolean;
}

export const CardAddress = ({ address, onEdit, onChoose, isChosen }: CardAddressProps) => {
  const words = useText();
  const name = `${address.firstname ?? ''} ${address.lastname ?? ''}`.trim();
  const card = (
    <Cards.Default borderRadius={16} customStyle={styles.card}>
      <View style={styles.top}>
        <View style={styles.name}>
          {onChoose ? (
            <Checkbox.Default
              type="radio"
              text={name || '-'}
              value={isChosen}
              onPress={onChoose}
              fontSize={SIZE.S22}
              fontFamilyText={FAMILY.BOLD}
              colorText={GRAY.DARK_SHADE}
            />
          ) : (
            <Typography.Default size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE}>
              {name || '-'}
            </Typography.Default>
          )}
        </View>
        <Press role="link" onPress={onEdit} style={styles.edit}>
          <Typography.Default
            title="myProfile.addressForm.edit"
            size={SIZE.S21}
            color={BLUE.CERULEAN}
            customStyle={styles.underlined}
          />
        </Press>
      </View>
      <Typography.Default size={SIZE.S21} color={GRAY.DARK_SHADE}>
        {addressLine(address, words)}
      </Typography.Default>
      {(address.is_default || address.is_delivery_address) && (
        <View style={styles.badges}>
          {address.is_default && <Badge title="myProfile.addressForm.mainAddress" color={GREEN.PERSIAN} />}
          {address.is_delivery_address && (
            <Badge title="myProfile.addressForm.deriverryAddress" color={BLUE.CERULEAN} />
          )}
        </View>
      )}
    </Cards.Default>
  );
  if (!onChoose) return card;
  // The name is the way for a keyboard and a screen reader; a finger may take the whole card.
  return (
    <Press role="none" accessible={false} focusable={false} onPress={onChoose}>
      {card}
    </Press>
  );
};
