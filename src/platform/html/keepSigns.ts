const ELEMENTS = new Set(
  (
    'a abbr acronym address area article aside audio b base bdi bdo big blockquote body br button canvas caption ' +
    'center cite code col colgroup data dd del details dfn dialog dir div dl dt em embed fieldset figcaption figure ' +
    'font footer form h1 h2 h3 h4 h5 h6 head header hgroup hr html i iframe img input ins kbd label legend li link ' +
    'main map mark math menu meta meter nav noscript object ol option output p param picture pre progress q rp rt ' +
    'ruby s samp script section select small source span strike strong style sub summary sup svg table tbody td ' +
    'textarea tfoot th thead time title tr track tt u ul var video wbr'
  ).split(' '),
);

/** Word processors leave elements such as "o:p" behind. */
const isElement = (name?: string) => !!name && (name.includes(':') || ELEMENTS.has(name.toLowerCase()));

/** Doctors write "HDL <normal": taken for an element, it would swallow the rest of the sentence. */
export const keepSigns = (html: string): string =>
  html.replace(/<(?![!?])(?:\/?([a-z][^\s/<>]*)[^<]*>)?/gi, (found, name) =>
    isElement(name) ? found : found.replace('<', '&lt;'),
  );

/** Web editors leave the protocol to the page around: "//www.youtube.com/embed/…". There is none here. */
export const nameProtocol = (html: string): string =>
  html.replace(/(<[^>]*\s(?:src|href)=["']?)(?=\/\/)/gi, '$1https:');
