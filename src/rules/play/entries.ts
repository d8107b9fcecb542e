/*
 * Turns what a player enters for a power into one short text kept with the power, and back again.
 * `askedBy` looks up the power's `variable_a_entrer` in `kinds` and returns an `EntryFormat`,
 * first calling the table entry with the context where the fields depend on the character. `write`
 * and `read` of one format belong together: a change to the order or number of parts in one makes
 * texts already kept read wrongly.
 */
import { powerIds } from '../../model/ids/powers';
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { integerOrText } from '../../text/numbers';
import type { Context } from '../context';
import { levelIn } from '../levels/level-in';
import type { Entered } from './entered';
import { type HolyPanel, holyItems, holySymbol, readHolyItem, writeHolyItem } from './holy-items';

/**
 * What a power asks for when it is switched on, by its kind: the fields that the form shows, how what is entered there
 * is kept with the power, and how that is read back. A kept entry holds neither "_" nor ",": both divide the list of
 * powers.
 */
export interface EntryFormat {
  fields: readonly string[];
  write: (entered: Entered) => string;
  read: (entry: string) => Entered;
}

/** The caster level: that of one of the character's classes, or another one. */
export const CASTER_LEVEL = 'pougest_NLS';

/**
 * Booleans become 1 or 0, and whatever is empty, undefined or NaN becomes 0, so a part is never
 * blank.
 */
const written = (value: Entered[string]) => String(typeof value === 'boolean' ? Number(value) : value || 0);

/** The fields joined by "/". The last one keeps all that is left, as an option may be a pair by itself. */
function asks(...fields: string[]): EntryFormat {
  return {
    fields,
    // Only a format without fields joins to an empty text; it is kept as "0".
    write: (entered) => fields.map((field) => written(entered[field])).join('/') || '0',
    read: (entry) => {
      const parts = entry.split('/');
      // The splice leaves one part fewer than there are fields, so the last field finds no part of
      // its own and takes `last`. With four fields, "0/12/40/3294/9" gives 0, 12, 40 and "3294/9".
      const last = parts.splice(fields.length - 1).join('/');
      return Object.fromEntries(fields.map((field, place) => [field, integerOrText(parts[place] ?? last)]));
    },
  };
}

const nothing: EntryFormat = { fields: [], write: () => '-1', read: () => ({}) };

/** A feat, or the one of its family that was chosen. */
const feat: EntryFormat = {
  fields: ['pougest_donLis1', 'pougest_donLis2'],
  // The member of the family wins; without one, the feat in the first control is kept.
  write: ({ pougest_donLis1, pougest_donLis2 }) => written(pougest_donLis2 || pougest_donLis1),
  // Only one id is kept, so the first control is worked out from it: the family if the feat has
  // one, otherwise the feat itself.
  read: (entry) => ({
    pougest_donLis1: Pouvoirs.getById(Number(entry))?.deroule_sur_pouId || Number(entry),
    pougest_donLis2: Number(entry),
  }),
};

/**
 * The time is shown because it narrows the creatures on offer, but only the creature is kept, so
 * `read` gives no time back.
 */
const form: EntryFormat = { ...asks('pougest_monMeta'), fields: ['pougest_tpsIncant', 'pougest_monMeta'] };

const lentSpeed = asks('pougest_vd', 'pougest_VDvariable', 'pougest_volMan');

/** Kept in feet, whatever the form shows. */
const inMetres = (format: EntryFormat): EntryFormat => ({
  ...format,
  // 9 m is kept as 5 * 6 = 30 feet. Rounding makes it a multiple of 5: 10 m becomes 35 feet, which
  // reads back as 10.5 m.
  write: ({ pougest_VDvariable, ...entered }) =>
    format.write({ ...entered, pougest_VDvariable: 5 * Math.round(Number(pougest_VDvariable) / 1.5) }),
  read: (entry) => {
    const kept = format.read(entry);
    return { ...kept, pougest_VDvariable: (Number(kept.pougest_VDvariable) / 5) * 1.5 };
  },
});

const holy = (panel: HolyPanel): EntryFormat => ({
  fields: [panel],
  write: (entered) => writeHolyItem(holyItems[panel], entered),
  read: (entry) => readHolyItem(holyItems[panel], entry),
});

/**
 * The order of the arguments of `asks` is the order within the kept text. A field whose value may
 * hold "/", such as `pougest_ligAb`, has to come last.
 */
const kinds: Readonly<Record<string, EntryFormat | ((c: Context) => EntryFormat)>> = {
  no: nothing,
  nls: asks(CASTER_LEVEL),
  var: asks('pougest_variable'),
  var2: asks('pougest_variable', 'pougest_variable2'),
  CompCon2: asks('pougest_compConnaissances1', 'pougest_compConnaissances2'),
  onOffVar2: asks('pougest_onOff', 'pougest_variable', 'pougest_variable2'),
  ada: asks('pougest_adaptation'),
  visMad: asks('pougest_variable', 'pougest_attJSComp'),
  varEtCAJS: asks('pougest_variable', 'pougest_JSOuAC'),
  armIns: asks(CASTER_LEVEL, 'pougest_armureInstantanee'),
  mvoeil: asks(CASTER_LEVEL, 'pougest_mauvaisoeil'),
  ele4nls: asks(CASTER_LEVEL, 'pougest_elem4'),
  ele4: asks('pougest_elem4'),
  elenls: asks(CASTER_LEVEL, 'pougest_element'),
  ele: asks('pougest_element'),
  nlsAlig4: asks(CASTER_LEVEL, 'pougest_ali4'),
  nlsAlig: asks(CASTER_LEVEL, 'pougest_alig4'),
  caracNat: asks(CASTER_LEVEL, 'pougest_caracNat'),
  malOraNLS: asks(CASTER_LEVEL, 'pougest_malOra'),
  malOra: asks('pougest_malOra'),
  armNat2: asks('pougest_armNat2', CASTER_LEVEL),
  stig: asks('pougest_stigmates'),
  faucAnd: asks('pougest_andorenFalconry'),
  alig4: asks('pougest_alig4'),
  skyM: asks('pougest_skyMetal'),
  amMag: asks('pougest_amAstuceMag'),
  diaLune: asks('pougest_diademeLune'),
  ki: asks('pougest_kiUse'),
  convTot: asks('pougest_convTot1'),
  convTot2: asks('pougest_convTot2'),
  convTot3: asks('pougest_convTot3'),
  monTen: asks('pougest_montureTenace'),
  catAge: asks('pougest_catAge'),
  benFer: asks('pougest_benFerveur'),
  temperature: asks('pougest_temperature'),
  jugements: asks('pougest_jugements'),
  strat: asks('pougest_strat'),
  malediction: asks('pougest_malediction'),
  disTou: asks('pougest_disTouch'),
  vd: asks('pougest_vd'),
  vd2: ({ master }) => (master.langue === 'francais' ? inMetres(lentSpeed) : lentSpeed),
  emp: asks('pougest_emplacements'),
  feufroid: asks('pougest_feufroid'),
  armNat: asks('pougest_armNat'),
  ally_enn: asks('pougest_allyEnnemy'),
  allyConj: asks('pougest_allyConjurateur'),
  tar_cas: asks('pougest_targetcaster'),
  tar_casVar: asks('pougest_variable', 'pougest_targetcaster'),
  pan: asks('pougest_panacee'),
  distEidolon: asks('pougest_distanceEidolon'),
  carac: asks('pougest_caracs'),
  phy: asks('pougest_CaracPhy1'),
  // The first three options of both fields have the same numbers, so a choice kept below level 20
  // still reads the same afterwards.
  phy2: (c) => asks(levelIn('wizard', c.record) >= 20 ? 'pougest_CaracPhy2' : 'pougest_CaracPhy1'),
  // The true mutagen is tested first, as it leaves nothing to choose even for an owner of the
  // greater one.
  phyMuta: (c) =>
    c.owns(powerIds.trueMutagen)
      ? asks()
      : asks(c.owns(powerIds.greaterMutagen) ? 'pougest_CaracPhy3' : 'pougest_CaracPhy1'),
  // The numbers change meaning at level 11: 0 is "Claw" below it and "Claw & Bite" from it on.
  natWea: (c) => asks(levelIn('wizard', c.record) >= 11 ? 'pougest_natural2Weapon' : 'pougest_naturalWeapon'),
  sangElix: asks('pougest_targetcaster', CASTER_LEVEL, 'pougest_lignage', 'pougest_ligAb'),
  aliC: asks('pougest_aliChoix'),
  prof: asks('pougest_autelDedie'),
  donComb: feat,
  donEq: feat,
  meta: form,
  crea: form,
  armuSac: holy('pougest_holyArmor'),
  recSacA: holy('pougest_holyVessel'),
  recSacB: holy('pougest_holyVessel'),
  symbSac: { ...asks(...holySymbol.fields), fields: ['pougest_holySymbol'] },
};

const MANTIS = 836;
/** The one shape that is not chosen. */
const mantis: EntryFormat = { ...nothing, write: () => String(MANTIS) };

export function askedBy(c: Context, power: Pouvoir): EntryFormat {
  // Tested before the table, so this power's own `variable_a_entrer` is not consulted.
  if (power.id === powerIds.mantisForm) return mantis;
  const kind = kinds[power.variable_a_entrer];
  if (!kind) throw new Error(`${power.nom_EN} asks for "${power.variable_a_entrer}", which is not known`);
  return typeof kind === 'function' ? kind(c) : kind;
}
