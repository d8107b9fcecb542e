/*
 * Builds the attack rows from a few templates, one for each sort of attack, that hold what its
 * variants share. A row spreads its template and then adds or replaces fields, so whatever is
 * written after the spread wins. Names are typed by hand and not derived from the count and dice,
 * so a change to nat_nb or nat_deg must be made in the names too. Where a name shows 1d4, nat_deg
 * is mostly left out; the rows with other dice get them from the template or set them themselves.
 */
import type { ArmeRow } from '../model/arme';

/** Natural attacks of companions, forms and powers. A letter behind the dice says how they grow with size. */
const bite = { nat: true, nat_nom: 'morsure', nat_nb: 1, nat_pri: true, typ_deg: 'C,P,T' };
/**
 * A pair is the default: the abyssal and draconic claws keep it, while rows 171 to 173 replace it
 * with 1, 4 and 6.
 */
const claws = { nat: true, nat_nom: 'griffe', nat_nb: 2, nat_pri: true, typ_deg: 'P,T' };
/**
 * Gives one attack and no dice. Row 176 raises the count to 2, and row 177 replaces nat_nom
 * because its French name is "défense".
 */
const gore = { nat: true, nat_nom: 'corne', nat_nb: 1, nat_pri: true, typ_deg: 'P' };
/**
 * Has no count, so each row must give one. The dice are 1d8 unless replaced: the acid slam has to
 * write out 1d4, which other rows may omit, or it would inherit 1d8.
 */
const slams = { nat: true, nat_nom: 'coup', nat_pri: true, nat_deg: '1d8', typ_deg: 'C,P,T' };
/**
 * Leaves nat_pri unset, as the tentacles, the pincers and the wings of row 170 do; the other
 * templates set it.
 */
const tails = { nat: true, nat_nom: 'coup de queue', nat_deg: '1d6' };
/**
 * Neither count nor dice are set here: rows 217 to 222 give counts from 2 to 7 and leave nat_deg
 * out for their 1d4.
 */
const stings = { nat: true, nat_nom: 'dard', nat_pri: true, typ_deg: 'C,P,T' };
const tentacles = { nat: true, nat_nom: 'tentacule' };
const pincers = { nat: true, nat_nom: 'pinces', nat_deg: '1d6' };
/**
 * Unlike the tongue of the creature attacks, this one does not set contact. Row 201 adds its dice
 * and typeB 1, the "b" in its name; rows 203 and 204 take the template as it is.
 */
const tongue = { nat: true, nat_nom: 'langue', nat_nb: 1, nat_pri: true };
/**
 * The three swarms differ only in their dice, from 2d6 to 4d6, so everything else about them is
 * changed here.
 */
const swarm = { nat: true, nat_nom: 'nuée', nat_nb: 1, nat_pri: true, typ_deg: 'C,P,T', typ_pr: 1 };

/** Touches that have no feats. */
const touch = { nat: true, nat_nom: 'contact', nat_nb: 1, nat_pri: true, contact: true, typ_deg: '-' };
/**
 * Takes the count of 1, contact and typ_deg from touch, which must therefore be declared first. It
 * has no range, so each row gives its own portee, from 10 to 60; dice are added only for the acid
 * spits.
 */
const spit = {
  ...touch,
  nat_nom: 'crachat',
  nat_nomDon_EN: 'Spit',
  nat_nomDon_FR: 'Crachat',
  distance_uniquement: true,
};
/**
 * Complete as it stands, with range and dice: row 214 uses it unchanged, and row 213 only raises
 * the count to 2.
 */
const lightRay = { ...touch, nat_nom: 'rayon lumineux', distance_uniquement: true, portee: 30, nat_deg: '1d6' };

/**
 * Ids have gaps and are written out, so a row can be added or moved without shifting the others.
 * The letter in a name has to agree with typeB: "b" goes with 1, "e" with 4 and "k" with 10.
 * Ranges in portee are in feet, as the rock in the last row shows: 20 there is "20 ft" in English
 * and "6 m" in French.
 */
export const naturalAttacksOfForms: readonly ArmeRow[] = [
  { id: 170, nom_EN: '2 wings (1d4)', nom_FR: '2 ailes (1d4)', nat: true, nat_nom: 'aile', nat_nb: 2 },
  { id: 171, nom_EN: '1 claw (1d4)', nom_FR: '1 griffe (1d4)', ...claws, nat_nb: 1 },
  { id: 172, nom_EN: '4 claws (1d4)', nom_FR: '4 griffes (1d4)', ...claws, nat_nb: 4 },
  { id: 173, nom_EN: '6 claws (1d4)', nom_FR: '6 griffes (1d4)', ...claws, nat_nb: 6 },
  { id: 174, nom_EN: '4 pincers (1d6)', nom_FR: '4 pinces (1d6)', ...pincers, nat_nb: 4 },
  { id: 175, nom_EN: '6 pincers (1d6)', nom_FR: '6 pinces (1d6)', ...pincers, nat_nb: 6 },
  { id: 176, nom_EN: '2 gores (1d6)', nom_FR: '2 cornes (1d6)', ...gore, nat_nb: 2, nat_deg: '1d6' },
  { id: 177, nom_EN: '1 gore (1d6)', nom_FR: '1 défense (1d6)', ...gore, nat_nom: 'défense', nat_deg: '1d6' },
  { id: 178, nom_EN: '3 slams (1d8)', nom_FR: '3 coups (1d8)', ...slams, nat_nb: 3 },
  { id: 179, nom_EN: '4 slams (1d8)', nom_FR: '4 coups (1d8)', ...slams, nat_nb: 4 },
  { id: 180, nom_EN: '5 slams (1d8)', nom_FR: '5 coups (1d8)', ...slams, nat_nb: 5 },
  { id: 181, nom_EN: '6 slams (1d8)', nom_FR: '6 coups (1d8)', ...slams, nat_nb: 6 },
  { id: 182, nom_EN: '7 slams (1d8)', nom_FR: '7 coups (1d8)', ...slams, nat_nb: 7 },
  { id: 183, nom_EN: '2 tail slaps (1d6)', nom_FR: '2 coups de queue (1d6)', ...tails, nat_nb: 2 },
  { id: 184, nom_EN: '3 tail slaps (1d6)', nom_FR: '3 coups de queue (1d6)', ...tails, nat_nb: 3 },
  { id: 185, nom_EN: '4 tail slaps (1d6)', nom_FR: '4 coups de queue (1d6)', ...tails, nat_nb: 4 },
  { id: 186, nom_EN: '5 tail slaps (1d6)', nom_FR: '5 coups de queue (1d6)', ...tails, nat_nb: 5 },
  { id: 187, nom_EN: '6 tail slaps (1d6)', nom_FR: '6 coups de queue (1d6)', ...tails, nat_nb: 6 },
  { id: 188, nom_EN: '7 tail slaps (1d6)', nom_FR: '7 coups de queue (1d6)', ...tails, nat_nb: 7 },
  { id: 193, nom_EN: 'Swarm (2d6)', nom_FR: 'Nuée (2d6)', ...swarm, nat_deg: '2d6' },
  { id: 194, nom_EN: 'Swarm (3d6)', nom_FR: 'Nuée (3d6)', ...swarm, nat_deg: '3d6' },
  { id: 195, nom_EN: 'Swarm (4d6)', nom_FR: 'Nuée (4d6)', ...swarm, nat_deg: '4d6' },
  { id: 200, nom_EN: '1 spit', nom_FR: '1 crachat', ...spit, portee: 10 },
  { id: 201, nom_EN: '1 tongue (1d10b)', nom_FR: '1 langue (1d10b)', ...tongue, nat_deg: '1d10', typeB: 1 },
  { id: 202, nom_EN: '1 acid spit (10d6)', nom_FR: '1 crachat acide (10d6)', ...spit, nat_deg: '10d6', portee: 60 },
  { id: 203, nom_EN: '1 tongue (1d4)', nom_FR: '1 langue (1d4)', ...tongue },
  { id: 204, nom_EN: '1 corrosive tongue (1d4)', nom_FR: '1 langue corrosive (1d4)', ...tongue },
  { id: 205, nom_EN: '1 acid spit (1d6)', nom_FR: '1 crachat acide (1d6)', ...spit, nat_deg: '1d6', portee: 30 },
  { id: 207, nom_EN: '2 abyssal claws (1d4)', nom_FR: '2 griffes abyssales (1d4)', ...claws },
  { id: 209, nom_EN: '2 draconic claws (1d4)', nom_FR: '2 griffes draconiques (1d4)', ...claws },
  { id: 213, nom_EN: '2 light rays (1d6)', nom_FR: '2 rayons lumineux (1d6)', ...lightRay, nat_nb: 2 },
  { id: 214, nom_EN: '1 light ray (1d6)', nom_FR: '1 rayon lumineux (1d6)', ...lightRay },
  { id: 215, nom_EN: '1 draconic bite (1d6)', nom_FR: '1 morsure draconique (1d6)', ...bite, nat_deg: '1d6' },
  {
    id: 216,
    nom_EN: 'Incorporeal touch',
    nom_FR: 'Contact intangible',
    ...touch,
    nat_nom: 'contact intangible',
    nat_nomDon_EN: 'Incorporeal touch',
    nat_nomDon_FR: 'Contact intangible',
  },
  { id: 217, nom_EN: '2 stings (1d4)', nom_FR: '2 dards (1d4)', ...stings, nat_nb: 2 },
  { id: 218, nom_EN: '3 stings (1d4)', nom_FR: '3 dards (1d4)', ...stings, nat_nb: 3 },
  { id: 219, nom_EN: '4 stings (1d4)', nom_FR: '4 dards (1d4)', ...stings, nat_nb: 4 },
  { id: 220, nom_EN: '5 stings (1d4)', nom_FR: '5 dards (1d4)', ...stings, nat_nb: 5 },
  { id: 221, nom_EN: '6 stings (1d4)', nom_FR: '6 dards (1d4)', ...stings, nat_nb: 6 },
  { id: 222, nom_EN: '7 stings (1d4)', nom_FR: '7 dards (1d4)', ...stings, nat_nb: 7 },
  { id: 224, nom_EN: '2 tentacles (1d4)', nom_FR: '2 tentacules (1d4)', ...tentacles, nat_nb: 2 },
  { id: 225, nom_EN: '3 tentacles (1d4)', nom_FR: '3 tentacules (1d4)', ...tentacles, nat_nb: 3 },
  { id: 226, nom_EN: '4 tentacles (1d4)', nom_FR: '4 tentacules (1d4)', ...tentacles, nat_nb: 4 },
  { id: 227, nom_EN: '5 tentacles (1d4)', nom_FR: '5 tentacules (1d4)', ...tentacles, nat_nb: 5 },
  { id: 228, nom_EN: '6 tentacles (1d4)', nom_FR: '6 tentacules (1d4)', ...tentacles, nat_nb: 6 },
  { id: 229, nom_EN: '7 tentacles (1d4)', nom_FR: '7 tentacules (1d4)', ...tentacles, nat_nb: 7 },
  { id: 233, nom_EN: 'Antlers (1d8)', nom_FR: 'Bois de cerf (1d8)', ...gore, nat_deg: '1d8', crit_deb: 19 },
  { id: 239, nom_EN: '1 bite (1d4k)', nom_FR: '1 morsure (1d4k)', ...bite, typeB: 10 },
  {
    id: 240,
    nom_EN: '1 strand',
    nom_FR: '1 filament',
    ...touch,
    nat_nom: 'filament',
    nat_nomDon_EN: 'Strand',
    nat_nomDon_FR: 'Filament',
  },
  { id: 241, nom_EN: '1 gore (1d6k)', nom_FR: '1 corne (1d6k)', ...gore, nat_deg: '1d6', typeB: 10 },
  { id: 243, nom_EN: '1 shock (2d8)', nom_FR: '1 décharge (2d8)', ...touch, nat_deg: '2d8' },
  {
    id: 246,
    nom_EN: '1 acid slam (1d4e)',
    nom_FR: '1 coup acide (1d4e)',
    ...slams,
    nat_nb: 1,
    nat_deg: '1d4',
    typeB: 4,
  },
  { id: 264, nom_EN: '1 venom spit', nom_FR: '1 crachat de venin', ...spit, portee: 30 },
  {
    id: 304,
    nom_EN: '1 antennae',
    nom_FR: '1 antennes',
    ...touch,
    nat_nomDon_EN: 'Antennae',
    nat_nomDon_FR: 'Antennes',
  },
  { id: 309, nom_EN: '1 beak (1d6)', nom_FR: '1 bec (1d6)', ...bite, nat_nom: 'bec', nat_deg: '1d6' },
  {
    id: 318,
    nom_EN: '1 mandibles (1d6)',
    nom_FR: '1 mandibules (1d6)',
    ...bite,
    nat_nom: 'mandibules',
    nat_deg: '1d6',
  },
  { id: 329, nom_EN: '1 scarred bite (1d4)', nom_FR: '1 morsure balafrée (1d4)', ...bite },
  {
    id: 330,
    nom_EN: '1 rock (2d4, 20 ft)',
    nom_FR: '1 rocher (2d4, 6 m)',
    nat: true,
    nat_nom: 'rocher',
    nat_nb: 1,
    nat_deg: '2d4',
    nat_pri: true,
    nb_mains: 2,
    portee: 20,
    distance_uniquement: true,
    tir: true,
    gpe_armesnaturelles: false,
    typeB: 11,
  },
];
