import { makeOnce } from './makeOnce';
import { forgetSession } from './session';
import type { ApiResult } from './types/core';

const lost = { success: false } as const;
const refused = { success: false, status: 400 } as const;
const made = { success: true, data: { id: 1, name: 'it' } } as const;

const list = jest.fn<Promise<ApiResult<{ name: string }[]>>, []>();
const make = jest.fn<Promise<ApiResult>, []>();
const once = () => makeOnce({ of: ['it'], make, list, isIt: ({ name }) => name === 'it' });

beforeEach(async () => {
  jest.clearAllMocks();
  await forgetSession();
});

it.each<[string, ApiResult, ApiResult<{ name: string }[]>, ApiResult, number]>([
  [
    'that is there is not made again',
    lost,
    { success: true, data: [{ name: 'it' }] },
    { ...made, data: { name: 'it' } },
    1,
  ],
  ['that never arrived is made', lost, { success: true, data: [{ name: 'other' }] }, made, 2],
  ['of which nobody knows is not made', lost, lost, lost, 1],
  ['that was refused is made without a look', refused, lost, made, 2],
])('after a failure, what is wanted %s', async (_, first, known, result, times) => {
  make.mockResolvedValueOnce(first).mockResolvedValue(made);
  list.mockResolvedValue(known);
  expect(await once()).toEqual(first);
  expect(await once()).toEqual(result);
  expect(make).toHaveBeenCalledTimes(times);
});

it('the same again after a success is another one', async () => {
  make.mockResolvedValue(made);
  await once();
  await once();
  expect(make).toHaveBeenCalledTimes(2);
  expect(list).not.toHaveBeenCalled();
});
