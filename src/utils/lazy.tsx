import { type ComponentType, type ReactNode, useLayoutEffect, useState } from 'react';

/** Its code can come before it is drawn. */
export type Lazy<Props> = ComponentType<Props> & { load: () => Promise<void> };

/**
 * A view whose code loads when it is first drawn, so that nobody waits for what they don't open.
 * Until then `waiting` shows: give it the size of the view, or the layout jumps. A failure is thrown where the view
 * stands, and the next one that is drawn tries again.
 *
 * React's own Suspense would hold the view back for 300 ms once `waiting` has shown, however fast the code came.
 */
export const lazyView = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  waiting: ReactNode = null,
): Lazy<Props> => {
  let View: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const fetch = async () => {
    try {
      View = await load();
    } finally {
      loading = undefined;
    }
  };
  const start = async () => {
    if (!View) await (loading ??= fetch());
  };

  const Lazy = (props: Props) => {
    const [, setLoaded] = useState(!!View);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useLayoutEffect(() => {
      if (View) {
        // It may have come between the drawing and now.
        setLoaded(true);
        return undefined;
      }
      let isShown = true;
      start().then(
        () => isShown && setLoaded(true),
        (error) => isShown && setFailure({ error }),
      );
      return () => {
        isShown = false;
      };
    }, []);

    if (failure) throw failure.error;
    return View ? <View {...props} /> : waiting;
  };
  return Object.assign(Lazy, { load: start });
};
