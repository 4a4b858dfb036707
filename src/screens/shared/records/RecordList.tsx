import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { RecordOwner } from './member';

const { RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, padding: 20, gap: 20 },
  empty: { paddingTop: 32 },
  note: { paddingHorizontal: 20, paddingTop: 10 },
});

interface RecordListProps {
  owner: RecordOwner;
  title?: string;
  /** What `useLoad` says of them. */
  records: { isLoading: boolean; hasFailed: boolean; reload: () => unknown };
  /** Without it, a list without children says that nothing was found. */
  emptyText?: string;
  /** Always in sight below the list: how far back it reaches. */
  note?: string;
  /** Stands above the title. */
  above?: ReactNode;
  /** Follows the records, or what stands in their place. */
  below?: ReactNode;
  /** Always in sight below the list, in place of the note. It keeps clear of the window's lower edge itself. */
  footer?: ReactNode;
  children?: ReactNode;
}

const isEmpty = (children: ReactNode) => !children || (Array.isArray(children) && !children.length);

/** A list of records, or why there is none: no access, no hospital, a failure, or nothing recorded. */
export const RecordList = ({ owner, title, records, emptyText, note, children, ...others }: RecordListProps) => {
  const { bottom } = useSafeAreaInsets();
  const content = () => {
    if (!owner.isAllowed) return <Cards.NotFound textLine1="myhealth.noAccessCheckup" />;
    // A member's records are at his or her hospital, even if its name has not come.
    if (!owner.isMember && !owner.hospital) return <Cards.NotFound textLine2="common.please_select_the_hospital" />;
    if (records.isLoading) return null;
    if (records.hasFailed) return <LoadFailed onRetry={records.reload} />;
    return isEmpty(children) ? <Cards.NotFound textLine1={emptyText} /> : undefined;
  };
  const instead = content();
  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.content}>
        {others.above}
        {!!title && <Typography.LineText title={title} size={SIZE.S24} fontFamily={STYLES.FAMILY.BOLD} />}
        {instead === undefined ? children : <View style={styles.empty}>{instead}</View>}
        {!records.isLoading && others.below}
      </ScrollView>
      {others.footer ?? (
        <View style={[styles.note, { paddingBottom: Math.max(bottom, 12) }]}>
          {!!note && <Typography.Default title={note} size={SIZE.S18} color={RED.ORANGE} textAlign="center" />}
        </View>
      )}
    </>
  );
};
