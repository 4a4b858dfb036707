import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import { textOf } from '@/utils/textOf';
import { SelectCurrentHospital } from './SelectCurrentHospital';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  choice: { flex: 10, alignItems: 'stretch', paddingVertical: 8 },
  column: { gap: 4 },
  box: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: GRAY.GRAY95,
  },
});

const MemberHospital = ({ name, hospital }: { name?: string; hospital?: HospitalAccount }) => {
  const { language } = useText();
  return (
    <View style={styles.column}>
      <Typography.Default
        title={name ?? 'common.selectHospital'}
        size={name ? SIZE.S21 : undefined}
        color={GRAY.DARK_SHADE}
      />
      <View style={styles.box}>
        <Typography.Default
          title={textOf(hospital, 'shortname', language) ?? '-'}
          size={SIZE.S20}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
        />
      </View>
    </View>
  );
};

interface HospitalHeaderProps {
  /** Whose records the screen shows: users choose their hospital here, a member's stands fixed. */
  owner?: { isMember: boolean; name?: string; hospital?: HospitalAccount };
  enableText?: boolean;
  onBack?: () => unknown;
}

/** Stands above what one hospital offers or holds. */
export const HospitalHeader = ({ owner, enableText, onBack }: HospitalHeaderProps) => (
  <Header.Default
    isImage
    isBack
    onPress={onBack}
    titleContainerStyle={styles.choice}
    title={
      owner?.isMember ? (
        <MemberHospital name={owner.name} hospital={owner.hospital} />
      ) : (
        <SelectCurrentHospital enableText={enableText} />
      )
    }
  />
);
