import { act } from '@testing-library/react-native';
import type { Language } from '@/constants/languages';
import { lang } from '@/lang';
import type { Page } from '@/services/types/core';
import type { Address, Postcode } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { setUser } from '@/store/user';
import { moves, renderScreenHook } from '@/testing/screen';
import { addressLine, placeOf, placeText } from './place';
import { type AddressFormProps, marksToSend, useAddressForm } from './useAddressForm';
import { usePlaces } from './usePlaces';

const postcode = (provinceId: number): Postcode => ({
  id: 5,
  name: '10110',
  tambon: {
    name_th: 'ต',
    name_en: 'T',
    amphoe: { name_th: 'อ', name_en: 'A', province: { id: provinceId, name_th: 'จ', name_en: 'P' } },
  },
});

const saved: Address = {
  id: 7,
  firstname: 'Somsri',
  lastname: 'Srisuwan',
  address: '12/4',
  postcode: postcode(1),
  mobile_no: '0812345678',
  is_default: false,
  is_delivery_address: true,
};

test.each<[Postcode, Language, string, string]>([
  [postcode(1), 'th', '10110 จ เขต อ แขวง ต', '12/4 แขวง ต เขต อ จังหวัด จ 10110'],
  [postcode(2), 'th', '10110 จ อำเภอ อ ตำบล ต', '12/4 ตำบล ต อำเภอ อ จังหวัด จ 10110'],
  [postcode(2), 'en', '10110 P amphoe A tambon T', '12/4 tambon T amphoe A province P 10110'],
  [{ id: 1, name: '10110' }, 'en', '10110', '12/4 10110'],
])('%j reads in "%s" as %s', (where, language, inForm, onLetter) => {
  const words = { language, t: (key?: string | number | null) => lang[language].translation[key as never] as string };
  const plain = (text: string) => text.replaceAll('\u00a0', ' ');
  expect(plain(placeText(placeOf(where), words))).toBe(inForm);
  expect(plain(addressLine({ ...saved, postcode: where }, words))).toBe(onLetter);
});

const marks = (is_default: boolean, is_delivery_address: boolean) => ({ is_default, is_delivery_address });

test.each([
  [marks(true, true), marks(false, true), { is_default: false }],
  [marks(true, true), marks(true, false), { is_delivery_address: false }],
  [marks(true, false), marks(true, true), { is_delivery_address: true }],
  [marks(true, false), marks(false, false), marks(false, false)],
  [marks(false, true), marks(true, true), marks(true, true)],
  [undefined, marks(true, true), marks(true, true)],
])('an address marked %j that becomes %j sends %j', (before, now, body) =>
  expect(marksToSend(before, now)).toEqual(body),
);

describe('the form', () => {
  const post = jest.spyOn(userService, 'POST_MY_ADDRESS');
  const patch = jest.spyOn(userService, 'UPDATE_MY_ADDRESS');
  const profile = { firstname: 'Nattaporn', lastname: 'Srisuwan', mobile_no: '0811111111' };
  const open = (props: AddressFormProps) => renderScreenHook(() => useAddressForm(props)).result;

  beforeEach(() => {
    jest.clearAllMocks();
    store.dispatch(setUser({ uuid: 'u', profile }));
    for (const call of [post, patch]) call.mockResolvedValue({ success: true, data: saved });
  });

  test('changes an address without touching its place, unless another one is chosen', async () => {
    const form = open({ stack: 'profile', data: saved });
    const { id, postcode: place, ...texts } = saved;
    await act(async () => form.current.handleSubmitData());
    expect(patch).toHaveBeenLastCalledWith(id, texts);
    act(() => form.current.pick({ postcode: { id: 99, name: '50180' } }));
    await act(async () => form.current.handleSubmitData());
    expect(patch).toHaveBeenLastCalledWith(id, { ...texts, postcode_id: 99 });
    expect(moves).toHaveLength(2);
  });

  test('adds a receipt address with what the profile knows, and is complete when the rest is there', async () => {
    const form = open({ stack: 'payment', data: { ...profile, lastname: '' }, is_add_address: true });
    expect([form.current.isNew, form.current.isLocked('firstname'), form.current.isLocked('lastname')]).toEqual([
      true,
      true,
      false,
    ]);
    act(() => {
      form.current.field('lastname').onChangeText('Srisuwan');
      form.current.field('address').onChangeText('1');
      form.current.field('mobile_no').onChangeText('081234567');
      form.current.pick({ postcode: { id: 99 } });
    });
    expect(form.current.isComplete).toBe(false);
    act(() => form.current.field('mobile_no').onChangeText('0812345678'));
    expect(form.current.isComplete).toBe(true);
    await act(async () => form.current.handleSubmitData());
    expect(post).toHaveBeenCalledTimes(1);
    expect(patch).not.toHaveBeenCalled();
  });

  test.each([
    [undefined, 'Nattaporn'],
    [saved, 'Somsri'],
  ])('names the patient on a new address for pictures, and nobody anew on a saved one', (data, firstname) =>
    expect(open({ stack: 'myImage', data }).current.entries.firstname).toBe(firstname),
  );

  test('stays open when the address could not be saved', async () => {
    patch.mockResolvedValue({ success: false, status: 500 });
    const form = open({ stack: 'profile', data: saved });
    await act(async () => form.current.handleSubmitData());
    expect(moves).toEqual([]);
    expect(modalError(store.getState()).isOpen).toBe(true);
  });
});

test('places come ten at a time, each level below what is chosen above it', async () => {
  const provinces = jest.spyOn(userService, 'GET_PROVINCES');
  const amphoes = jest.spyOn(userService, 'GET_AMPHOES');
  const answer = (id: number, current_page: number) => ({
    success: true as const,
    data: [{ id }],
    page: { current_page, to: current_page * 10, total: 12 } as Page,
  });
  provinces.mockResolvedValueOnce(answer(1, 1)).mockResolvedValueOnce(answer(2, 2));
  amphoes.mockResolvedValue(answer(3, 1));
  const { result, rerender } = renderScreenHook(usePlaces, {}, {});
  await act(async () => undefined);
  await act(async () => result.current.provinces.loadMore());
  await act(async () => result.current.provinces.loadMore());
  const first = { per_page: 10, sort_by: 'name_th', order_by: 'asc' };
  expect(provinces.mock.calls).toEqual([[first], [{ ...first, offset: 10, append: true }]]);
  expect(result.current.provinces.items).toHaveLength(2);

  expect(amphoes).not.toHaveBeenCalled();
  rerender({ province: { id: 2 } });
  await act(async () => undefined);
  expect(amphoes.mock.calls).toEqual([[2, first]]);
});
