import { Fragment, type ReactNode, useSyncExternalStore } from 'react';
import { createWatchers } from '@/utils/watchers';

interface Layer {
  id: string;
  content: ReactNode;
}

/** Views that are drawn elsewhere than where they are placed: `useDrawn` tells what to draw there. */
export const createLayers = () => {
  let layers: Layer[] = [];
  const { watch, tell } = createWatchers();

  const show = (next: Layer[]) => {
    layers = next;
    tell();
  };

  return {
    put: (id: string, content: ReactNode) => {
      const isNew = !layers.some((layer) => layer.id === id);
      show(isNew ? [...layers, { id, content }] : layers.map((layer) => (layer.id === id ? { id, content } : layer)));
    },
    remove: (id: string) => {
      if (layers.some((layer) => layer.id === id)) show(layers.filter((layer) => layer.id !== id));
    },
    useDrawn: () =>
      useSyncExternalStore(watch, () => layers).map(({ id, content }) => <Fragment key={id}>{content}</Fragment>),
  };
};
