import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';

/**
 * A view whose code loads when it is first drawn, so that nobody waits for what they don't open.
 * Until then `waiting` shows: give it the size of the view, or the layout jumps.
 */
export const lazyView = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting: ReactNode = null,
): ComponentType<Props> => {
  const View = lazy(async () => ({ default: await load() })) as unknown as ComponentType<Props>;
  const Lazy = (props: Props) => (
    <Suspense fallback={waiting}>
      <View {...props} />
    </Suspense>
  );
  return Lazy;
};
