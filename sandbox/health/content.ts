import type { Article, Banner, DozEdave, FitVideo, FitVideoCategory, Shop } from '@/services/types/home';
import type { Package } from '@/services/types/package';
import { articles, highlights as highlightedArticles } from '../data/articles';
import { categories, videos } from '../data/exercises';
import { highlights as highlightedPackages, packages } from '../data/packages';
import { shops } from '../data/shops';
import { found, holds, ok, open, paged, type Call, type Routes } from '../routes';
import { day } from '../time';
import { kept, type Person, type World } from '../world';
import { membersOf } from './family';
import { ownRecord } from './patients';

const banner = (id: number, name: string, link: string) => ({
  id,
  name,
  image_th_uri: `sandbox://files/banner/${name}-th.png`,
  image_en_uri: `sandbox://files/banner/${name}-en.png`,
  link_uri: link,
});

const banners: Record<'everywhere' | 'sv' | 'bm', Banner[]> = {
  everywhere: [banner(501, 'checkup', 'sandbox://pages/offer/checkup')],
  sv: [banner(502, 'heart', 'sandbox://pages/offer/heart')],
  bm: [banner(503, 'vaccine', 'sandbox://pages/offer/vaccine')],
};

const announcement = {
  id: 601,
  type: 'text',
  announcement_title_th: 'เปิดให้บริการวันหยุดยาว',
  announcement_title_en: 'Open over the long weekend',
  announcement_text_th: 'คลินิกอายุรกรรมและคลินิกเด็กเปิดทุกวันในช่วงวันหยุดยาว 08:00–20:00 น.\n\nแผนกฉุกเฉินเปิดตลอด 24 ชั่วโมงทุกสาขา',
  announcement_text_en:
    'The clinics for internal medicine and for children are open every day of the long weekend, 08:00 to 20:00.\n\nThe emergency rooms never close.',
  link_uri: '',
  begin_at: `${day(-1)}T02:00:00.000000Z`,
};

const pictureAnnouncement = {
  id: 602,
  type: 'image',
  image_th_uri: 'sandbox://files/announcement/vaccine-th.png',
  image_en_uri: 'sandbox://files/announcement/vaccine-en.png',
  link_uri: 'sandbox://pages/offer/vaccine',
  begin_at: `${day(-3)}T02:00:00.000000Z`,
};

const likes = kept(() => new Map<string, string>());
const likeKey = (person: Person, kind: string, id: unknown) => `${person.uuid} ${kind} ${id}`;

/** Notes when somebody marked something as a favourite, or that the mark is gone. */
export const mark = (world: World, person: Person, kind: string, id: unknown, likeAt: unknown): string | null => {
  const key = likeKey(person, kind, id);
  if (likeAt) likes(world).set(key, String(likeAt));
  else likes(world).delete(key);
  return likes(world).get(key) ?? null;
};

/** Guests may read; only whoever is signed in has favourites. */
const reader = ({ world, headers }: Call): Person | undefined => {
  const session = world.sessions.get(headers.authorization?.replace('Bearer ', '') ?? '');
  return world.people.find(({ uuid }) => uuid === session?.person);
};

export const withMark = <Item extends { id: unknown }>(call: Call, kind: string, item: Item) => {
  const person = reader(call);
  return { ...item, me: { like_at: (person && likes(call.world).get(likeKey(person, kind, item.id))) ?? null } };
};

const chosen = <Item extends Article | Package>(items: Item[], highlights: Set<unknown>, { query }: Call): Item[] =>
  items.filter(
    (item) =>
      (query.is_highlight !== 'true' || highlights.has(item.id)) &&
      (!query.account_key || item.account?.key === query.account_key) &&
      (query.with_influenza_vaccine !== 'true' || holds('vaccine', item.title_en)) &&
      holds(query.keyword, item.title_th, item.title_en),
  );

export const content: Routes = {
  'GET /user-api/banners': open(({ query }) =>
    ok<Banner[]>([...(banners[query.account_key?.slice(0, 2) as 'sv' | 'bm'] ?? []), ...banners.everywhere]),
  ),

  'GET /user-api/announcements': open(({ query }) => {
    const seen = Number(query.lastseen_ts ?? 0) * 1000;
    return ok([announcement, pictureAnnouncement].filter(({ begin_at }) => Date.parse(begin_at) > seen));
  }),

  'GET /user-api/packages': open((call) =>
    paged<Package>(
      chosen(packages, highlightedPackages, call).map((item) => withMark(call, 'package', item)),
      {
        per_page: '50',
        ...call.query,
      },
    ),
  ),
  'GET /user-api/packages/{packageId}': open((call) =>
    ok<Package>(withMark(call, 'package', found(packages.find(({ id }) => String(id) === call.params.packageId)))),
  ),

  'GET /user-api/articles': open((call) =>
    paged<Article>(
      chosen(articles, highlightedArticles, call).map((item) => withMark(call, 'article', item)),
      call.query,
    ),
  ),
  'GET /user-api/articles/{articleId}': open((call) =>
    ok<Article>(withMark(call, 'article', found(articles.find(({ id }) => String(id) === call.params.articleId)))),
  ),
  'PATCH /user-api/articles/{articleId}': ({ world, person, params, body }) => {
    const article = found(articles.find(({ id }) => String(id) === params.articleId));
    return ok<Article>({ ...article, me: { like_at: mark(world, person, 'article', article.id, body.like_at) } });
  },

  'GET /user-api/fit_video_categories': (call) =>
    ok<FitVideoCategory[]>(
      categories
        .map((category) => ({
          ...category,
          videos: category.videos
            ?.filter(({ name_th, name_en }) =>
              holds(call.query.keyword, name_th, name_en, category.name_th, category.name_en),
            )
            .map((video) => withMark(call, 'video', video)),
        }))
        .filter(({ videos: found }) => found?.length),
    ),
  'GET /user-api/fit_video_categories/{categoryId}/videos': (call) =>
    paged<FitVideo>(
      found(videos.get(call.params.categoryId)).map((video) => withMark(call, 'video', video)),
      call.query,
    ),
  'PATCH /user-api/fit_videos/{videoId}/users/me': ({ world, person, params, query }) =>
    ok({ me: { like_at: mark(world, person, 'video', params.videoId, query.like_at) } }),

  'GET /user-api/ecommerces': () => ok<Shop[]>(shops),

  'GET /user-api/patients/{patientId}/dozedave': ({ world, person, params }) => {
    // A payment for a member of the family asks for that member's.
    const member = membersOf(world, person).find(({ patient }) => String(patient?.id) === params.patientId);
    const { hn } = member?.patient ?? ownRecord(world, person, params.patientId);
    return ok<DozEdave>({ dozedave_member: { point: hn ? 1250 : 0 }, access_uri: 'sandbox://pages/coins' });
  },
};
