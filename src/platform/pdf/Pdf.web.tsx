import { getDocument, type PDFDocumentProxy, type PDFPageProxy, PDFWorker } from 'pdfjs-dist/legacy/build/pdf.mjs';
import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type { PdfProps } from './types';
import { Waiting } from './Waiting';

/** Phones refuse larger canvases. */
const MOST_PIXELS = 16_000_000;
const GAP = 10;

const PAGES: CSSProperties = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  display: 'flex',
  flexDirection: 'column',
  gap: GAP,
  backgroundColor: '#EEEEEE',
};

const useDocument = ({ address, password, onFailure, onReady }: PdfProps) => {
  const [pages, setPages] = useState<PDFPageProxy[]>();
  const tell = useRef({ onFailure, onReady });
  const unlock = useRef<(password: string) => void>(undefined);
  useEffect(() => {
    tell.current = { onFailure, onReady };
  });

  useEffect(() => {
    let isOver = false;
    const port = new Worker(new URL('pdfjs-dist/legacy/build/pdf.worker.mjs', window.location.href));
    const loading = getDocument({ url: address, worker: PDFWorker.create({ port }), isEvalSupported: false });
    loading.onPassword = (answer: (password: string) => void) => {
      unlock.current = answer;
      tell.current.onFailure('password');
    };
    const readPages = (file: PDFDocumentProxy) =>
      Promise.all(Array.from({ length: file.numPages }, (_, index) => file.getPage(index + 1)));
    loading.promise.then(readPages).then(
      (all) => {
        if (isOver) return;
        setPages(all);
        tell.current.onReady?.();
      },
      () => !isOver && tell.current.onFailure('unreadable'),
    );
    return () => {
      isOver = true;
      setPages(undefined);
      void loading.destroy().finally(() => port.terminate());
    };
  }, [address]);

  useEffect(() => {
    if (password) unlock.current?.(password);
  }, [password]);

  return pages;
};

/** A page is drawn when it comes near the view, and its words are told to whoever can't see it. */
const Page = ({ page, width }: { page: PDFPageProxy; width: number }) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isNear, setNear] = useState(false);
  const [words, setWords] = useState('');
  const natural = page.getViewport({ scale: 1 });
  const height = (width * natural.height) / natural.width;

  useEffect(() => {
    const watch = new IntersectionObserver(([entry]) => setNear(entry.isIntersecting), { rootMargin: '100%' });
    if (canvas.current) watch.observe(canvas.current);
    return () => watch.disconnect();
  }, []);

  useEffect(() => {
    if (!isNear || !canvas.current) return undefined;
    const sharp = Math.min(window.devicePixelRatio, Math.sqrt(MOST_PIXELS / (width * height)));
    const viewport = page.getViewport({ scale: (width * sharp) / natural.width });
    Object.assign(canvas.current, { width: viewport.width, height: viewport.height });
    const drawing = page.render({ canvas: canvas.current, viewport });
    drawing.promise.catch(() => undefined);
    return () => drawing.cancel();
  }, [page, isNear, width, height, natural.width]);

  useEffect(() => {
    page.getTextContent().then(
      ({ items }) => setWords(items.map((item) => ('str' in item ? item.str : '')).join(' ')),
      () => undefined,
    );
  }, [page]);

  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={words || String(page.pageNumber)}
      style={{ flex: 'none', width, height, backgroundColor: 'white' }}
    />
  );
};

export const Pdf = (props: PdfProps) => {
  const { zoom = 1, style } = props;
  const pages = useDocument(props);
  const frame = useRef<HTMLDivElement>(null);
  const shown = useRef(zoom);
  const [room, setRoom] = useState(0);

  // What the person was reading stays in view.
  useLayoutEffect(() => {
    const grown = zoom / shown.current;
    shown.current = zoom;
    frame.current?.scrollTo(frame.current.scrollLeft * grown, frame.current.scrollTop * grown);
  }, [zoom]);

  return (
    <View style={style} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      {pages && room ? (
        <div ref={frame} style={PAGES} tabIndex={0}>
          {pages.map((page) => (
            <Page key={page.pageNumber} page={page} width={Math.round(room * zoom)} />
          ))}
        </div>
      ) : (
        <Waiting />
      )}
    </View>
  );
};
