import { isValidElement, memo, type ReactElement, type RefObject, useLayoutEffect, useRef } from 'react';

type Props = Record<string, unknown>;
type View = ReactElement<Props>;

/** What a view does may change as long as it shows the same. */
const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one === 'function') return typeof other === 'function';
  if (Array.isArray(one)) {
    return Array.isArray(other) && one.length === other.length && one.every((entry, at) => isSame(entry, other[at]));
  }
  return isValidElement<Props>(one) && isValidElement<Props>(other) && showsTheSame(one, other);
};

const showsTheSame = (one: View, other: View): boolean => {
  const names = Object.keys(one.props);
  return (
    one.type === other.type &&
    one.key === other.key &&
    names.length === Object.keys(other.props).length &&
    names.every((name) => name in other.props && isSame(one.props[name], other.props[name]))
  );
};

const actionsOf = (props: Props, latest: RefObject<Props>): Props =>
  Object.fromEntries(
    Object.entries(props)
      .filter(([, value]) => typeof value === 'function')
      .map(([name]) => [
        name,
        (...given: unknown[]) => (latest.current[name] as (...given: unknown[]) => unknown)(...given),
      ]),
  );

const Shown = memo(
  function Shown({ view, latest }: { view: View; latest: RefObject<Props> }) {
    return <view.type {...view.props} {...actionsOf(view.props, latest)} />;
  },
  (before, now) => showsTheSame(before.view, now.view),
);

/**
 * Draws the view in it again only when that shows something else: not for new functions, which every drawing of what is
 * around it makes. What it does when it is pressed is the latest all the same. So its functions are for events, and what
 * it shows comes as entries, texts and numbers: an object made on the spot is another one each time.
 */
export const Steady = ({ children }: { children: ReactElement }) => {
  const view = children as View;
  const latest = useRef(view.props);
  useLayoutEffect(() => {
    latest.current = view.props;
  });
  return <Shown view={view} latest={latest} />;
};
