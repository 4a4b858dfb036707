import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { changeLanguage } from '@/lang';
import { imagePicker } from '@/platform/imagePicker';
import { userService } from '@/services/userService';
import modal, { modalLoading } from '@/store/modal';
import type { RootState } from '@/store/types';
import user, { setUser, userState } from '@/store/user';
import { Images } from '.';

jest.mock('@/platform/imagePicker', () => ({ imagePicker: { fromGallery: jest.fn() } }));
jest.mock('@/services/userService', () => ({ userService: { UPDATE_USER_PROFILE: jest.fn() } }));

const pick = jest.mocked(imagePicker.fromGallery);
const update = jest.mocked(userService.UPDATE_USER_PROFILE);

const OLD = { uuid: 'u1', patients: [{ id: 1 }], profile: { firstname: 'Malee', profile_picture_uri: 'old' } };

const start = async (isUpload = true) => {
  await changeLanguage('en');
  const store = configureStore({
    reducer: {
      rootReducer: (state: unknown = {}, action) => ({
        modal: modal((state as { modal?: never }).modal, action),
        user: user((state as { user?: never }).user, action),
      }),
    },
  });
  store.dispatch(setUser(OLD));
  render(
    <Provider store={store}>
      <Images.UploadProfile isUpload={isUpload} />
    </Provider>,
  );
  const state = () => store.getState() as unknown as RootState;
  return { person: () => userState(state()).user, loading: () => modalLoading(state()) };
};

const press = () => act(async () => void fireEvent.press(screen.getByRole('button')));

beforeEach(() => {
  jest.clearAllMocks();
  pick.mockResolvedValue({ outcome: 'done', picture: { uri: 'file:new', base64: 'QUJD' } });
});

test('a new picture replaces the profile and nothing else of the record', async () => {
  const profile = { firstname: 'Malee', profile_picture_uri: 'new' };
  const { person, loading } = await start();
  update.mockImplementation(async () => {
    expect(loading()).toBe(true);
    return { success: true, data: profile };
  });
  await press();
  expect(pick).toHaveBeenCalledWith({ width: 512, height: 512 });
  expect(update).toHaveBeenCalledWith({ profile_picture_base64: 'data:image/png;base64,QUJD' });
  expect(person()).toEqual({ ...OLD, profile });
  expect(loading()).toBe(false);
});

test.each([
  ['is refused', () => Promise.resolve({ success: false as const })],
  ['breaks', () => Promise.reject(new Error('broken'))],
])('the old picture stays when the upload %s', async (_, answer) => {
  update.mockImplementation(answer);
  const { person, loading } = await start();
  await press();
  expect(update).toHaveBeenCalledTimes(1);
  expect(person()).toEqual(OLD);
  expect(loading()).toBe(false);
});

test('nothing is sent when the person chooses none', async () => {
  pick.mockResolvedValue({ outcome: 'cancelled' });
  await start();
  await press();
  expect(update).not.toHaveBeenCalled();
});

test('the picture can be pressed only where it can be replaced', async () => {
  await start(false);
  expect(screen.queryByRole('button')).toBeNull();
});
