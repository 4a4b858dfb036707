/*
 * Tests the native page view by calling the props that it hands to a mocked WebView, as the system
 * would. `show` renders the page and returns triggers for a finished load, a navigation request
 * and an HTTP error. The mock keeps the props of the latest render in `mockView`, which all tests
 * share. Links are caught by a spy on `links.open`.
 */
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { links } from '../links';
import { WebPage } from './index.native';
import type { WebPageProps } from './types';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The component reads this one while rendering, when it has long been
 * set.
 */
const mockView = { props: {} as WebViewProps, injectJavaScript: jest.fn() };
jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const WebView = ({ ref, ...props }: WebViewProps & { ref: unknown }): ReactNode => {
    mockView.props = props;
    // Puts the mock behind the ref, so `injectJavaScript` calls of the page view can be counted.
    useImperativeHandle(ref, () => mockView);
    return null;
  };
  return { WebView };
});

const show = async (props?: Partial<WebPageProps>) => {
  mockView.injectJavaScript.mockClear();
  await render(<WebPage address="https://bank.example/pay" {...props} />);
  return {
    arrivesAt: (url: string) => mockView.props.onLoad!({ nativeEvent: { url } } as never),
    loads: (url: string) => mockView.props.onShouldStartLoadWithRequest!({ url } as never),
    answers: (statusCode: number) => mockView.props.onHttpError!({ nativeEvent: { statusCode } } as never),
  };
};

it('loads frames that the page makes itself, also when it is confined', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue('done');
  const { loads } = await show({ isConfined: true });
  expect(['data:text/html,x', 'blob:https://bank.example/1', 'about:srcdoc'].map(loads)).toEqual([true, true, true]);
  expect(open).not.toHaveBeenCalled();
  // The request says nothing of frames, so it counts as the page itself: it is refused here and
  // goes to `links.open`.
  expect(loads('https://elsewhere.example')).toBe(false);
});

it.each([
  ['done', 0],
  ['unavailable', 1],
] as const)('opens an app (%s), or the page that the link names instead', async (outcome, times) => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(outcome);
  const { loads } = await show();
  expect(loads('intent://x#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fget.example;end')).toBe(false);
  // `openApp` waits for `links.open` before it injects the fallback page; these turns let it go
  // on.
  await Promise.resolve();
  await Promise.resolve();
  expect(open).toHaveBeenCalledWith('bank://x');
  expect(mockView.injectJavaScript).toHaveBeenCalledTimes(times);
});

it('opens no app where only the web is wanted', async () => {
  // An earlier test's spy may still be in place with its calls, so they are cleared.
  const open = jest.spyOn(links, 'open').mockClear();
  const { loads } = await show({ isWebOnly: true, opensOutside: (link) => link.endsWith('.pdf') });
  // The file address ends in ".pdf" too, yet `opensOutside` is asked only about web addresses.
  expect(['tel:1669', 'intent://x#Intent;scheme=bank;end', 'file:///secret.pdf'].map(loads)).toEqual([
    false,
    false,
    false,
  ]);
  expect(open).not.toHaveBeenCalled();
  expect(loads('https://bank.example/a.pdf')).toBe(false);
  expect(open).toHaveBeenCalledWith('https://bank.example/a.pdf');
});

it('shows no other site once a page has come that may use the camera', async () => {
  const open = jest.spyOn(links, 'open').mockClear();
  const { arrivesAt, loads } = await show({ recording: 'trusted' });
  const way = ['https://sign-in.example/7', 'https://portal.example/', 'https://bank.example/2'];
  expect(way.map(loads)).toEqual([true, true, true]);
  // Until now no home was set and everything loaded. From here only the portal, as home, and
  // bank.example, as the origin of `address`, may stay.
  arrivesAt('https://portal.example/');
  expect(way.map(loads)).toEqual([false, true, true]);
  expect(open.mock.calls).toEqual([['https://sign-in.example/7']]);
});

it('takes an error of the first page for a failure, and later only one of the server', async () => {
  const onFailure = jest.fn();
  const { answers, arrivesAt } = await show({ onFailure });
  answers(404);
  expect(onFailure).toHaveBeenCalledTimes(1);
  arrivesAt('https://bank.example/pay');
  // 422 is below 500 and a page has already loaded, so it is no failure; 502 is one at any time.
  answers(422);
  expect(onFailure).toHaveBeenCalledTimes(1);
  answers(502);
  expect(onFailure).toHaveBeenCalledTimes(2);
});
