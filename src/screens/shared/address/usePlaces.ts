import { usePagedList } from '@/hooks/usePagedList';
import { useText } from '@/lang';
import type { Id } from '@/services/types/core';
import type { Place } from '@/services/types/profile';
import { userService } from '@/services/userService';
import type { QueryValues } from '@/utils/query';

const PER_PAGE = 10;

/** These lists count their places from nought, and are told when theirs follow others. */
const next = ({ per_page, offset, sort_by }: QueryValues): QueryValues => ({
  per_page,
  sort_by,
  order_by: 'asc',
  ...(!!offset && { offset: Number(offset) - 1, append: true }),
});

const getProvinces = (query: QueryValues) => userService.GET_PROVINCES(next(query));
const getAmphoes = (province: Id, query: QueryValues) => userService.GET_AMPHOES(province, next(query));
const getTambons = (amphoe: Id, query: QueryValues) => userService.GET_TAMBONS(amphoe, next(query));
const getPostcodes = (tambon: Id, query: QueryValues) => userService.GET_POSTCODES(tambon, next(query));

interface Chosen {
  province?: Place;
  amphoe?: Place;
  tambon?: Place;
}

/** The places to choose from, each level below what is chosen on the one above. */
export const usePlaces = ({ province, amphoe, tambon }: Chosen) => {
  const { language } = useText();
  const byName = { per_page: PER_PAGE, sort_by: `name_${language}` };
  return {
    provinces: usePagedList(getProvinces, [byName]),
    amphoes: usePagedList(getAmphoes, province && [province.id, byName]),
    tambons: usePagedList(getTambons, amphoe && [amphoe.id, byName]),
    postcodes: usePagedList(getPostcodes, tambon && [tambon.id, { per_page: PER_PAGE }]),
  };
};
