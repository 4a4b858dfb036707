/*
 * Checks how doOnce, with isThere and isGone, settles a request whose answer was lost, refused or
 * repeated. The mocked send plays the server's reply and the mocked list plays the later look.
 * Unanswered tries are kept per session between calls, so calling make twice in a test stands for
 * a retry.
 */
import { doOnce, isGone, isThere } from './doOnce';
import { forgetSession } from './session';
import type { ApiResult } from './types/core';

const lost = { success: false } as const;
/**
 * What doOnce answers when the look itself fails, whatever status that look had.
 */
const unknown = { success: false, isUnknown: true } as const;
const refused = { success: false, status: 400 } as const;
const gone = { success: false, status: 404, data: { error_code: 'NOT_FOUND' } } as const;
const made = { success: true, data: { id: 1, name: 'it' } } as const;
const there: ApiResult<{ name: string }[]> = { success: true, data: [{ name: 'it' }] };
const other: ApiResult<{ name: string }[]> = { success: true, data: [{ name: 'other' }] };

const list = jest.fn<Promise<ApiResult<{ name: string }[]>>, []>();
const send = jest.fn<Promise<ApiResult>, []>();
const isIt = ({ name }: { name: string }) => name === 'it';
const make = () => doOnce({ of: ['it'], send, look: isThere(list, isIt) });
/**
 * The key differs from that of make, so open tries of one do not count for the other.
 */
const remove = () => doOnce({ of: ['it', 'removed'], send, look: isGone(list, isIt) });

// The tests share the same keys, so a try left open by one would make the next look before it
// sends.
beforeEach(async () => {
  jest.resetAllMocks();
  await forgetSession();
});

it.each<[string, ApiResult, ApiResult<{ name: string }[]>, ApiResult]>([
  ['lost, and it is there', lost, there, { success: true, data: { name: 'it' } }],
  ['lost, and it is not there', lost, other, lost],
  ['lost, and nobody knows', lost, refused, unknown],
  ['a refusal, which needs no look', refused, there, refused],
])('says what has become of a thing at once when the answer is %s', async (_, reply, known, result) => {
  send.mockResolvedValue(reply);
  list.mockResolvedValue(known);
  expect(await make()).toEqual(result);
});

// The first look fails, which leaves the try open. The second call therefore looks before sending:
// found means one send in all, not found means two, and a failed look stops it at one.
it.each<[string, ApiResult<{ name: string }[]>, ApiResult, number]>([
  ['that has arrived late is not sent again', there, { success: true, data: { name: 'it' } }, 1],
  ['that never arrived is sent', other, made, 2],
  ['of which nobody knows is not sent', lost, unknown, 1],
])('on the next try, what is wanted %s', async (_, known, result, times) => {
  send.mockResolvedValueOnce(lost).mockResolvedValue(made);
  list.mockResolvedValueOnce(lost).mockResolvedValue(known);
  await make();
  expect(await make()).toEqual(result);
  expect(send).toHaveBeenCalledTimes(times);
});

// The three looks come after the lost answer, before the resend and after the refusal. Only the
// last finds the thing, and it outweighs the 400.
it('believes no refusal that its own earlier try may have caused', async () => {
  send.mockResolvedValueOnce(lost).mockResolvedValue(refused);
  list.mockResolvedValueOnce(other).mockResolvedValueOnce(other).mockResolvedValue(there);
  await make();
  expect(await make()).toEqual({ success: true, data: { name: 'it' } });
});

// The refusal is returned but the try stays open, so the third call finds the thing without a
// third send.
it('goes on looking for an earlier try that arrives after a refusal', async () => {
  send.mockResolvedValueOnce(lost).mockResolvedValue(refused);
  list.mockResolvedValue(other);
  await make();
  expect(await make()).toEqual(refused);
  list.mockResolvedValue(there);
  expect(await make()).toEqual({ success: true, data: { name: 'it' } });
  expect(send).toHaveBeenCalledTimes(2);
});

// A 404 prompts a look even on a first try. If the item is still listed, the 404 itself is
// returned.
it.each([
  ['is gone', other, { success: true, data: true }],
  ['stands under another number', there, gone],
  ['may be there or not', lost, unknown],
])('a deletion that finds nothing tells what a look tells: it %s', async (_, known, result) => {
  send.mockResolvedValue(gone);
  list.mockResolvedValue(known);
  expect(await remove()).toEqual(result);
});

it('the same again after a success is another one', async () => {
  send.mockResolvedValue(made);
  await make();
  await make();
  expect(send).toHaveBeenCalledTimes(2);
  expect(list).not.toHaveBeenCalled();
});

// Without forgetSession the second call would look first, learn nothing and not send, leaving the
// count at one.
it('leaves nothing behind for the next person', async () => {
  send.mockResolvedValue(lost);
  list.mockResolvedValue(lost);
  await make();
  await forgetSession();
  await make();
  expect(send).toHaveBeenCalledTimes(2);
});
