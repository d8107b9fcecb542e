/** The books that can bring records of their own, in the order in which they are added. */
const bookCodes =
  'APG UC UM UE ARG B2 B3 ISWG PoIS ISP AP10 HoG OoG FoP DEP NPC ACG AA PotN DoG APT AP6 Perso HuG CoC CoB CoP KoG ISG WBG B4 TC AP8 USH WwL AP13 ISM FF BoA';

/** By the name of its catalogue, the records of a book as texts: "id: 5***nom_EN: Foo***|||id: 6***...". */
export type ContentPack = Readonly<Record<string, string>>;

/** None is shipped: all records stand in the data files. */
const packs: Readonly<Record<string, ContentPack>> = {};

export const contentPacks: readonly ContentPack[] = bookCodes.split(' ').flatMap((code) => packs[code] ?? []);
