import type { Language } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import type { ConsentRecord } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { BOLD, REGULAR } = STYLES.FAMILY;
const face = (family: string) => `style="font-family:${family}"`;
const paragraph = (family: string) => `<p ${face(family)}>`;

/** The document with its line breaks. What stands between "strong" tags is a paragraph of its own. */
export const ConsentDocumentHtml = (record: ConsentRecord | undefined, language: Language): string => {
  const body = textOf(record?.document, 'body', language);
  if (!body) return '-';
  const text = body
    // The new paragraph breaks the line already.
    .replace(/(\r\n|\n|\r)?<strong>/g, `</p>${paragraph(BOLD)}`)
    .replace(/<\/strong>(\r\n|\n|\r)?/g, `</p>${paragraph(REGULAR)}`)
    .replace(/\r\n|\n|\r/g, '<br/>')
    .replace(/<b>/g, `<span ${face(BOLD)}>`)
    .replace(/<\/b>/g, '</span>');
  return `${paragraph(REGULAR)}${text}</p>`.replace(/<p [^>]*>\s*<\/p>/g, '');
};
