import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Content, HasFooter } from '../Content';
import { NoteBelow } from '../NoteBelow';
import type { RecordOwner } from './member';

const styles = StyleSheet.create({
  empty: { paddingTop: 32 },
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
    <HasFooter value>
      <Content gap={20}>
        {others.above}
        {!!title && <Typography.LineText title={title} size={STYLES.SIZE.S24} fontFamily={STYLES.FAMILY.BOLD} />}
        {instead === undefined ? children : <View style={styles.empty}>{instead}</View>}
        {!records.isLoading && others.below}
      </Content>
      {others.footer ?? <NoteBelow text={note} />}
    </HasFooter>
  );
};
