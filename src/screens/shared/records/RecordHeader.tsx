import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { SelectCurrentHospital } from '../hospitals/SelectCurrentHospital';
import type { RecordOwner } from './member';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  hospital: { flex: 10, alignItems: 'stretch', paddingVertical: 8 },
  column: { gap: 4 },
  box: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: GRAY.GRAY95,
  },
  title: { flex: 10, alignItems: 'flex-start', paddingTop: 8 },
});

const MemberHospital = ({ hospital }: Pick<RecordOwner, 'hospital'>) => {
  const { language } = useText();
  return (
    <View style={styles.column}>
      <Typography.Default title="common.selectHospital" color={GRAY.DARK_SHADE} />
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

/** Stands above a list of records: the user chooses the hospital here, a member's stands fixed. */
export const HospitalHeader = ({ owner, onBack }: { owner: RecordOwner; onBack?: () => unknown }) => (
  <Header.Default
    isImage
    isBack
    onPress={onBack}
    titleContainerStyle={styles.hospital}
    title={owner.isMember ? <MemberHospital hospital={owner.hospital} /> : <SelectCurrentHospital />}
  />
);

interface TitleHeaderProps {
  title: string;
  /** A smaller line below: a hospital or a clinic. */
  subtitle?: string | null;
  onBack?: () => unknown;
  isImage?: boolean;
}

/** Stands above a single record. */
export const TitleHeader = ({ title, subtitle, onBack, isImage }: TitleHeaderProps) => (
  <Header.Default
    isBack
    isImage={isImage}
    isBorder={!isImage}
    onPress={onBack}
    titleContainerStyle={styles.title}
    title={<Typography.Default title={title} size={SIZE.S25} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />}
    detail={!!subtitle && <Typography.Default title={subtitle} size={SIZE.S20} color={GRAY.DIM_GRAY} />}
  />
);
