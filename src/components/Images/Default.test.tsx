/*
 * Renders the framed picture and reads back what it hands to the image view: which source, how it
 * is fitted and with which headers. One part follows the fallback as the picture goes missing,
 * fails and is replaced; the other checks which addresses get the token.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { settings } from '@/utils/settings';
import { Images } from '.';

/**
 * The image view holds its source as a list, so the first entry is the picture on show.
 */
const shown = () => {
  const { source, contentFit } = screen.getByTestId('picture').props;
  return { ...source[0], contentFit };
};

const PICTURE = 'https://pictures.example/1.png';
const OWN = 'https://health.example/files/1.png';

// Set again before each test, because the last one changes the token.
beforeEach(() => {
  Object.assign(settings, { api_url: 'https://health.example/v1', api_token: 'secret' });
});

test('a picture that is missing or fails gives way to the fallback, until there is another', () => {
  const fallback = { uri: 'https://pictures.example/fallback.png' };
  const { rerender } = render(<Images.Default testID="picture" srcError={fallback} resizeMode="cover" />);
  expect(shown()).toMatchObject({ ...fallback, contentFit: 'contain' });

  rerender(<Images.Default testID="picture" srcError={fallback} src={PICTURE} />);
  expect(shown()).toMatchObject({ uri: PICTURE, contentFit: 'cover' });

  fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: { error: 'gone' } });
  expect(shown()).toMatchObject({ ...fallback, contentFit: 'contain' });

  // The failure is remembered for the source that failed, so a different address is tried afresh.
  rerender(<Images.Default testID="picture" srcError={fallback} src={OWN} />);
  expect(shown()).toMatchObject({ uri: OWN, contentFit: 'cover' });
});

// Only the scheme and the whole host of the API address earn the token; the path may differ. In
// the fourth address all before the @ is a user name, and the host is evil.example.
test.each([
  ['the back end', OWN, 'Bearer secret'],
  ['another host', PICTURE, undefined],
  ['a host whose name only begins alike', 'https://health.example.evil.example/1.png', undefined],
  ['a host behind a user name', 'https://health.example@evil.example/1.png', undefined],
  ['the back end without encryption', 'http://health.example/files/1.png', undefined],
])('the token for %s', (_, src, expected) => {
  render(<Images.Default testID="picture" src={src} isUseHeader />);
  expect(shown().headers).toEqual({ 'User-Agent': 'VitaroApp', ...(expected && { Authorization: expected }) });
});

test('headers are sent only when asked for, with the token of the moment', () => {
  const { rerender } = render(<Images.Default testID="picture" src={OWN} />);
  expect(shown().headers).toBeUndefined();
  settings.api_token = 'newer';
  rerender(<Images.Default testID="picture" src={OWN} isUseHeader />);
  expect(shown().headers.Authorization).toBe('Bearer newer');
  // Only the token differs from the render before, so this fails if the source is kept without
  // regard to it.
  settings.api_token = 'newest';
  rerender(<Images.Default testID="picture" src={OWN} isUseHeader />);
  expect(shown().headers.Authorization).toBe('Bearer newest');
});
