import type { Language } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const face = (family: string) => `style="font-family:${family}"`;

/** The document as one paragraph with its line breaks. What the text stresses stays within its sentence. */
export const ConsentDocumentHtml = (record: ConsentRecord | undefined, language: Language): string => {
  const body = textOf(record?.document, 'body', language);
  if (!body) return '-';
  const text = body
    .replace(/\r\n|\n|\r/g, '<br/>')
    .replace(/<(strong|b)>/g, `<span ${face(STYLES.FAMILY.BOLD)}>`)
    .replace(/<\/(strong|b)>/g, '</span>');
  return `<p ${face(STYLES.FAMILY.REGULAR)}>${text}</p>`;
};
