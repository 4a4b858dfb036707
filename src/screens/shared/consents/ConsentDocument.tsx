import { StyleSheet, View, type ViewProps } from 'react-native';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import type { ConsentRecord } from '@/services/types/core';
import { HospitalLogos } from '../forms';
import { ConsentDocumentHtml } from './ConsentDocumentHtml';

const styles = StyleSheet.create({ document: { gap: 16 } });

interface ConsentDocumentProps {
  record?: ConsentRecord;
  title?: string | null;
  /** Goes to the view that holds the text alone. */
  textProps?: ViewProps;
}

/** What the person agrees to, under the brands that ask. */
export const ConsentDocument = ({ record, title, textProps }: ConsentDocumentProps) => {
  const { language } = useText();
  return (
    <View style={styles.document}>
      <HospitalLogos />
      {!!title && <Typography.Heading title={title} color={STYLES.GRAY.DARK_SHADE} textAlign="center" />}
      <View {...textProps}>
        <Html html={ConsentDocumentHtml(record, language)} contentWidth={STYLES.DIMENSIONS_WIDTH - 2 * EDGE} />
      </View>
    </View>
  );
};
