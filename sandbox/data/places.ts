/*
 * Turns two compact text tables into four flat lists: provinces, districts, sub-districts and
 * postcodes. One nested loop fills them while the module loads, and each entry holds a reference
 * to its parent, so a postcode leads up to its province. Ids come from the length of a list at the
 * moment of adding, which makes them depend on the order of the text. A line put in the middle
 * shifts the ids after it.
 */
import type { Place, Postcode } from '@/services/types/profile';

/** Every province: how its postcodes begin, and its names. The first is the capital, whose id apps know. */
const PROVINCES = `
10|กรุงเทพมหานคร|Bangkok
10|สมุทรปราการ|Samut Prakan
11|นนทบุรี|Nonthaburi
12|ปทุมธานี|Pathum Thani
13|พระนครศรีอยุธยา|Phra Nakhon Si Ayutthaya
14|อ่างทอง|Ang Thong
15|ลพบุรี|Lop Buri
16|สิงห์บุรี|Sing Buri
17|ชัยนาท|Chai Nat
18|สระบุรี|Saraburi
20|ชลบุรี|Chon Buri
21|ระยอง|Rayong
22|จันทบุรี|Chanthaburi
23|ตราด|Trat
24|ฉะเชิงเทรา|Chachoengsao
25|ปราจีนบุรี|Prachin Buri
26|นครนายก|Nakhon Nayok
27|สระแก้ว|Sa Kaeo
30|นครราชสีมา|Nakhon Ratchasima
31|บุรีรัมย์|Buri Ram
32|สุรินทร์|Surin
33|ศรีสะเกษ|Si Sa Ket
34|อุบลราชธานี|Ubon Ratchathani
35|ยโสธร|Yasothon
36|ชัยภูมิ|Chaiyaphum
37|อำนาจเจริญ|Amnat Charoen
38|บึงกาฬ|Bueng Kan
39|หนองบัวลำภู|Nong Bua Lam Phu
40|ขอนแก่น|Khon Kaen
41|อุดรธานี|Udon Thani
42|เลย|Loei
43|หนองคาย|Nong Khai
44|มหาสารคาม|Maha Sarakham
45|ร้อยเอ็ด|Roi Et
46|กาฬสินธุ์|Kalasin
47|สกลนคร|Sakon Nakhon
48|นครพนม|Nakhon Phanom
49|มุกดาหาร|Mukdahan
50|เชียงใหม่|Chiang Mai
51|ลำพูน|Lamphun
52|ลำปาง|Lampang
53|อุตรดิตถ์|Uttaradit
54|แพร่|Phrae
55|น่าน|Nan
56|พะเยา|Phayao
57|เชียงราย|Chiang Rai
58|แม่ฮ่องสอน|Mae Hong Son
60|นครสวรรค์|Nakhon Sawan
61|อุทัยธานี|Uthai Thani
62|กำแพงเพชร|Kamphaeng Phet
63|ตาก|Tak
64|สุโขทัย|Sukhothai
65|พิษณุโลก|Phitsanulok
66|พิจิตร|Phichit
67|เพชรบูรณ์|Phetchabun
70|ราชบุรี|Ratchaburi
71|กาญจนบุรี|Kanchanaburi
72|สุพรรณบุรี|Suphan Buri
73|นครปฐม|Nakhon Pathom
74|สมุทรสาคร|Samut Sakhon
75|สมุทรสงคราม|Samut Songkhram
76|เพชรบุรี|Phetchaburi
77|ประจวบคีรีขันธ์|Prachuap Khiri Khan
80|นครศรีธรรมราช|Nakhon Si Thammarat
81|กระบี่|Krabi
82|พังงา|Phangnga
83|ภูเก็ต|Phuket
84|สุราษฎร์ธานี|Surat Thani
85|ระนอง|Ranong
86|ชุมพร|Chumphon
90|สงขลา|Songkhla
91|สตูล|Satun
92|ตรัง|Trang
93|พัทลุง|Phatthalung
94|ปัตตานี|Pattani
95|ยะลา|Yala
96|นราธิวาส|Narathiwat
`;

/** Districts of a province with their sub-districts, each with its postcodes. What is missing here has its main town. */
const DISTRICTS: Record<string, string> = {
  Bangkok: `
พระนคร|Phra Nakhon: พระบรมมหาราชวัง|Phra Borom Maha Ratchawang|10200, บวรนิเวศ|Bowon Niwet|10200
ดุสิต|Dusit: ดุสิต|Dusit|10300, ถนนนครไชยศรี|Thanon Nakhon Chai Si|10300
บางรัก|Bang Rak: สีลม|Si Lom|10500, สุริยวงศ์|Suriyawong|10500
บางเขน|Bang Khen: อนุสาวรีย์|Anusawari|10220, ท่าแร้ง|Tha Raeng|10220 10230
บางกะปิ|Bang Kapi: คลองจั่น|Khlong Chan|10240, หัวหมาก|Hua Mak|10240
ปทุมวัน|Pathum Wan: ลุมพินี|Lumphini|10330, ปทุมวัน|Pathum Wan|10330
พระโขนง|Phra Khanong: บางจาก|Bang Chak|10260, พระโขนงใต้|Phra Khanong Tai|10260
มีนบุรี|Min Buri: มีนบุรี|Min Buri|10510, แสนแสบ|Saen Saep|10510
จตุจักร|Chatuchak: ลาดยาว|Lat Yao|10900, เสนานิคม|Sena Nikhom|10900
วัฒนา|Watthana: คลองเตยเหนือ|Khlong Toei Nuea|10110, คลองตันเหนือ|Khlong Tan Nuea|10110, พระโขนงเหนือ|Phra Khanong Nuea|10110
ห้วยขวาง|Huai Khwang: ห้วยขวาง|Huai Khwang|10310, สามเสนนอก|Sam Sen Nok|10310
บางนา|Bang Na: บางนาเหนือ|Bang Na Nuea|10260, บางนาใต้|Bang Na Tai|10260`,
  'Samut Prakan': `
เมืองสมุทรปราการ|Mueang Samut Prakan: ปากน้ำ|Pak Nam|10270, สำโรงเหนือ|Samrong Nuea|10270
บางพลี|Bang Phli: บางพลีใหญ่|Bang Phli Yai|10540, บางแก้ว|Bang Kaeo|10540`,
  Nonthaburi: `
เมืองนนทบุรี|Mueang Nonthaburi: สวนใหญ่|Suan Yai|11000, บางกระสอ|Bang Kraso|11000
ปากเกร็ด|Pak Kret: ปากเกร็ด|Pak Kret|11120, บ้านใหม่|Ban Mai|11120`,
  'Chiang Mai': `
เมืองเชียงใหม่|Mueang Chiang Mai: ศรีภูมิ|Si Phum|50200, สุเทพ|Suthep|50200, ช้างเผือก|Chang Phueak|50300
แม่ริม|Mae Rim: ริมใต้|Rim Tai|50180, แม่แรม|Mae Raem|50180`,
  'Prachuap Khiri Khan': `
หัวหิน|Hua Hin: หัวหิน|Hua Hin|77110, หนองแก|Nong Kae|77110
ปราณบุรี|Pran Buri: ปราณบุรี|Pran Buri|77120, ปากน้ำปราณ|Pak Nam Pran|77120`,
};

/**
 * The trim matters: both tables start with a line break, and without it the first line would be
 * empty and have no names or parts to split.
 */
const linesOf = (text: string) => text.trim().split('\n');

/**
 * Both names are required here because the tables always give a Thai and an English one.
 */
type Level = Place & { name_th: string; name_en: string };

/**
 * Ids count from 1, so Bangkok must stay the first line to keep id 1.
 */
export const provinces: Level[] = [];
/**
 * Ids count from 101, which keeps them apart from those of the 77 provinces.
 */
export const amphoes: (Level & { province: Level })[] = [];
/**
 * Ids count from 1001.
 */
export const tambons: (Level & { amphoe: (typeof amphoes)[number] })[] = [];
/**
 * Ids count from 10001 and are not the postcode itself, which is the text in name.
 */
export const postcodes: (Postcode & { tambon: (typeof tambons)[number] })[] = [];

// Parents are pushed before their children, so that each child can point to a finished object. The
// separators nest: a colon and a space end the district, a comma and a space part the
// sub-districts, bars part the names, and single spaces part the codes.
for (const line of linesOf(PROVINCES)) {
  const [start, name_th, name_en] = line.split('|');
  const province = { id: provinces.length + 1, name_th, name_en };
  provinces.push(province);
  // Written in the same form as a line of DISTRICTS, so the loop below needs no special case.
  // Krabi with 81 gets the district Mueang Krabi with the sub-district Nai Mueang and the postcode
  // 81000.
  const town = `เมือง${name_th}|Mueang ${name_en}: ในเมือง|Nai Mueang|${start}000`;
  // The lookup goes by the exact English name. A key in DISTRICTS that is spelt differently from
  // PROVINCES raises no error; the province just gets its main town.
  for (const district of linesOf(DISTRICTS[name_en] ?? town)) {
    const [names, parts] = district.split(': ');
    const [th, en] = names.split('|');
    const amphoe = { id: amphoes.length + 101, name_th: th, name_en: en, province };
    amphoes.push(amphoe);
    for (const part of parts.split(', ')) {
      const [tambonTh, tambonEn, codes] = part.split('|');
      const tambon = { id: tambons.length + 1001, name_th: tambonTh, name_en: tambonEn, amphoe };
      tambons.push(tambon);
      // Tha Raeng lists 10220 and 10230 and so gets two entries that share one sub-district.
      for (const name of codes.split(' ')) postcodes.push({ id: postcodes.length + 10001, name, tambon });
    }
  }
}

/**
 * Finds by English name and returns the first match, or undefined. Tha Raeng gives 10220, never
 * 10230. Nai Mueang exists in many provinces, and the first in the list is that of Pathum Thani,
 * 12000.
 */
export const postcodeOf = (tambon: string) => postcodes.find((postcode) => postcode.tambon.name_en === tambon);
