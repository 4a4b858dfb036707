import { act, renderHook } from '@testing-library/react-native';
import { articleService } from '@/services/articleService';
import { bannerService } from '@/services/bannerService';
import { packageService } from '@/services/packageService';
import type { ApiResult } from '@/services/types/core';
import { useContent, VIDEOS } from './useContent';

jest.mock('@/services/articleService', () => ({ articleService: { GET_ARTICLE: jest.fn() } }));
jest.mock('@/services/bannerService', () => ({ bannerService: { GET_BANNER: jest.fn() } }));
jest.mock('@/services/packageService', () => ({ packageService: { GET_LIST_PACKAGES: jest.fn() } }));

const packages = jest.mocked(packageService.GET_LIST_PACKAGES);
const articles = jest.mocked(articleService.GET_ARTICLE);
const banners = jest.mocked(bannerService.GET_BANNER);

const list = (...ids: number[]) => ({ success: true as const, data: ids.map((id) => ({ id })) });
const refused = { success: false as const, status: 500 };

const open = (key?: string) => renderHook(useContent, { initialProps: key });
type Opened = ReturnType<typeof open>['result'];
const load = (result: Opened) => act(async () => void (await result.current.load()));

beforeEach(() => {
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  packages.mockResolvedValue(list(1));
  articles.mockResolvedValue(list(2));
  banners.mockResolvedValue(list(3));
});

test('asks for the highlights of the hospital, and for nothing twice', async () => {
  const { result } = open('sv1');
  await load(result);
  expect(packages.mock.calls).toEqual([[{ is_highlight: true, account_key: 'sv1' }]]);
  expect(articles.mock.calls).toEqual([[{ is_highlight: true, account_key: 'sv1' }]]);
  expect(banners.mock.calls).toEqual([['sv1']]);
  expect(result.current.banners.items).toEqual([VIDEOS, { id: 3 }]);
});

test.each([[[4]], [[]]])('without highlights asks once for everything, which may be %j', async (ids) => {
  packages.mockResolvedValueOnce(list()).mockResolvedValue(list(...ids));
  const { result } = open('sv1');
  await load(result);
  expect(packages.mock.calls).toEqual([[{ is_highlight: true, account_key: 'sv1' }], [{ account_key: 'sv1' }]]);
  expect(result.current.packages).toMatchObject({ items: list(...ids).data, isLoading: false });
});

test('the newest hospital wins, whichever reply comes last', async () => {
  const answers: ((reply: ApiResult<never[]>) => void)[] = [];
  packages.mockImplementation(() => new Promise((resolve) => answers.push(resolve as never)));
  const { result, rerender } = open('sv1');
  const first = result.current.load();
  rerender('bm1');
  const second = result.current.load();
  await act(async () => {
    answers[1](list(20) as never);
    await second;
    answers[0](list(10) as never);
    await first;
  });
  expect(result.current.packages.items).toEqual([{ id: 20 }]);
});

test('after a failure the lists stay, the videos remain, and only what is missing is asked for again', async () => {
  const { result } = open();
  await load(result);
  packages.mockResolvedValue(refused);
  banners.mockRejectedValue(new Error('no network'));
  await load(result);
  expect(result.current.packages).toMatchObject({ items: [{ id: 1 }], isLoading: false });
  expect(result.current.banners.items).toEqual([VIDEOS]);

  banners.mockResolvedValue(list(3));
  await act(async () => void (await result.current.loadMissing()));
  expect([packages, banners, articles].map(({ mock }) => mock.calls.length)).toEqual([3, 3, 2]);
  expect(result.current.banners.items).toHaveLength(2);
});
