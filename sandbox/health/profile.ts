/*
 * Serves a person's address book, the lists of places that an address form needs, and the member
 * card. Address books are kept per world under the person's name and changed in place by the
 * routes. After each change settle runs, so that the marks for the main and the delivery address
 * stay consistent. The place routes go down from province to postcode, each filtering by the
 * parent id in the path.
 */
import type { Address, AddressBody, MemberCard, Place, Postcode } from '@/services/types/profile';
import { hospitalOf } from '../data/hospitals';
import { amphoes, postcodeOf, postcodes, provinces, tambons } from '../data/places';
import { found, ok, paged, Refusal, type Call, type Routes, type SignedInCall } from '../routes';
import { day } from '../time';
import { kept, type Person, type World } from '../world';

type Book = Record<Person['name'], Address[]>;

const addressBooks = kept((): Book => ({
  adult: [
    {
      id: 701,
      firstname: 'ณัฐพร',
      lastname: 'ศรีสุวรรณ',
      address: '88/14 ซอยสุขุมวิท 39',
      postcode: postcodeOf('Khlong Tan Nuea'),
      mobile_no: '0812345678',
      is_default: true,
      is_delivery_address: false,
    },
    {
      id: 702,
      firstname: 'สมศรี',
      lastname: 'ศรีสุวรรณ',
      address: '12 หมู่ 4 ถนนเชียงใหม่-ฝาง',
      postcode: postcodeOf('Rim Tai'),
      mobile_no: '0890001122',
      is_default: false,
      is_delivery_address: true,
    },
  ],
  longNames: [
    {
      id: 703,
      firstname: 'พิมพ์พิศาพรรณรายณ์',
      lastname: 'วงศ์สุวรรณกิจเจริญทรัพย์ไพศาล',
      address: 'อาคารศุภาลัยพรีเมียร์ ชั้น 27 ห้อง 2708 เลขที่ 1999/127 หมู่บ้านกลางเมืองริมทะเล ซอยหัวหิน 112/4 ถนนเพชรเกษม',
      postcode: postcodeOf('Nong Kae'),
      mobile_no: '0823456789',
      is_default: true,
      is_delivery_address: true,
    },
  ],
}));

/**
 * The empty book is stored as well as returned; otherwise the first address of a new person would
 * be lost after the push.
 */
const bookOf = (world: World, { name }: Person): Address[] => (addressBooks(world)[name] ??= []);

/**
 * Other keys in a request body are dropped, so a client cannot overwrite the id of an address.
 */
const FIELDS = ['firstname', 'lastname', 'address', 'mobile_no', 'is_default', 'is_delivery_address'] as const;

/**
 * Takes over just the fields that were sent, so a PATCH leaves the others as they were. False
 * counts as sent. The postcode_id is replaced by the full postcode, and an unknown one is refused.
 */
const written = (body: Call['body']): Partial<Address> => {
  const { postcode_id } = body as AddressBody;
  const fields = FIELDS.filter((name) => body[name] !== undefined).map((name) => [name, body[name]]);
  if (postcode_id === undefined) return Object.fromEntries(fields);
  const postcode = postcodes.find(({ id }) => id === postcode_id);
  if (!postcode) throw new Refusal(400, 'POSTCODE_INVALID');
  return { ...Object.fromEntries(fields), postcode };
};

/** There is one main address and one for deliveries: what becomes it takes the mark from the others. */
const settle = (book: Address[], latest?: Address): void => {
  for (const mark of ['is_default', 'is_delivery_address'] as const) {
    // Compares objects, not ids, so latest must be the very object in the book. If 702 becomes the
    // main address, 701 loses that mark and keeps its delivery mark as it was.
    if (latest?.[mark]) for (const address of book) address[mark] = address === latest;
  }
  // A book that is not empty has a main address: when 701 is deleted, 702 takes over. Clearing the
  // mark on the first and only main address gives it straight back. Deliveries have no such
  // fallback.
  if (book.length && !book.some(({ is_default }) => is_default)) book[0].is_default = true;
};

export const ownAddress = ({ world, person, params }: SignedInCall): Address =>
  found(
    bookOf(world, person).find(({ id }) => String(id) === params.addressId),
    'ADDRESS_NOT_FOUND',
  );

/**
 * The map makes a new array, so sorting does not disturb the shared lists, and it strips parent
 * links such as province from the reply. Names are in Thai order unless name_en is asked for.
 */
const sorted = (places: Place[], { sort_by, order_by }: Call['query']): Place[] => {
  const language = sort_by === 'name_en' ? 'en' : 'th';
  const name = (place: Place) => place[`name_${language}`] ?? '';
  const direction = order_by === 'desc' ? -1 : 1;
  return places
    .map(({ id, name_th, name_en }) => ({ id, name_th, name_en }))
    .sort((a, b) => direction * name(a).localeCompare(name(b), language));
};

const HOLDERS = ['adult', 'longNames'];

export const profile: Routes = {
  'GET /user-api/users/me/addresses': ({ world, person }) => ok<Address[]>(bookOf(world, person)),

  'POST /user-api/users/me/addresses': ({ world, person, body }) => {
    const book = bookOf(world, person);
    const { firstname, lastname, postcode_id } = body as AddressBody;
    if (!firstname || !lastname || !postcode_id) throw new Refusal(400, 'BAD_REQUEST');
    // The defaults come first so that the body can override them. A bad postcode throws here,
    // before the push.
    const address = { id: Date.now(), is_default: false, is_delivery_address: false, ...written(body) };
    book.push(address);
    // The first address in a book becomes the main one even if the body did not ask for it.
    settle(book, address);
    return ok<Address>(address);
  },

  'PATCH /user-api/users/me/addresses/{addressId}': (call) => {
    // Changes the stored object itself, which settle relies on. Both arguments are worked out
    // before assign runs, so a refused postcode leaves the address untouched.
    const address = Object.assign(ownAddress(call), written(call.body));
    settle(bookOf(call.world, call.person), address);
    return ok<Address>(address);
  },

  'DELETE /user-api/users/me/addresses/{addressId}': (call) => {
    const book = bookOf(call.world, call.person);
    // ownAddress returns an item of this same book, so indexOf finds it and splice cannot get -1,
    // which would remove the last address.
    book.splice(book.indexOf(ownAddress(call)), 1);
    // Without a latest address, this just makes sure that a main one is left.
    settle(book);
    return ok({});
  },

  'GET /user-api/provinces': ({ query }) => paged<Place>(sorted(provinces, query), query),

  'GET /user-api/provinces/{provinceId}/amphoes': ({ params, query }) => {
    const inside = amphoes.filter(({ province }) => String(province.id) === params.provinceId);
    return paged<Place>(sorted(inside, query), query);
  },

  'GET /user-api/amphoes/{amphoeId}/tambons': ({ params, query }) => {
    const inside = tambons.filter(({ amphoe }) => String(amphoe.id) === params.amphoeId);
    return paged<Place>(sorted(inside, query), query);
  },

  'GET /user-api/tambons/{tambonId}/postcodes': ({ params, query }) => {
    const inside = postcodes.filter(({ tambon }) => String(tambon.id) === params.tambonId);
    return paged<Postcode>(
      inside.map(({ id, name }) => ({ id, name })),
      query,
    );
  },

  'GET /user-api/users/me/membercard': ({ world, person }) => {
    const record = world.records.find(({ id }) => id === person.defaultPatient);
    // A card needs both a default patient and a name in HOLDERS.
    if (!record || !HOLDERS.includes(person.name)) throw new Refusal(404, 'MEMBERCARD_NOT_FOUND');
    // The card follows the default patient's hospital and spans 365 days, from 200 days ago to 165
    // ahead, so it is current whenever it is asked for.
    return ok<MemberCard>({
      account: hospitalOf(record.hospital),
      patient: { hn: record.hn },
      start_date: day(-200),
      expire_date: day(165),
    });
  },
};
