import type { Store } from '../../platform/store';
import { Afflictions } from '../../store/afflictions';
import { Armures } from '../../store/armours';
import { Classes } from '../../store/classes';
import { Domaines } from '../../store/domains';
import { Pouvoirs } from '../../store/powers';
import { Races } from '../../store/races';
import { Competences } from '../../store/skills';
import { Armes } from '../../store/weapons';
import { getValBazChp } from '../../text/bazar';
import { safeText } from '../../text/entities';
import { intPar } from '../../text/parameters';
import { creatureRecord } from '../creature-records';
import { information } from '../tables/information';
import type { Telling } from '../tables/telling';
import { ending } from '../texts/names';
import { type Part, tell } from './parts';

/** Powers that name what the player chose for them. */
interface Named {
  id: number;
  nom_EN: string;
  nom_FR: string;
}
export type Names = Pick<Store<Named>, 'getById'>;

/** Where a choice is kept: in the options of the creature or of its character, or in a field of the character. */
export type Choice = (t: Telling) => string | number;

export const option =
  (key: string): Choice =>
  (t) =>
    t.c.optionText(key);

export const ofCharacter =
  (key: string): Choice =>
  (t) =>
    getValBazChp(t.c.master.option_baz, key, 'str');

export function nameIn(names: Names, id: string | number, t: Telling): string {
  return names.getById(Number(id))?.[`nom_${ending(t.language)}`] ?? '';
}

const nameOf =
  (names: Names, choice: Choice): Part =>
  (t) =>
    nameIn(names, choice(t), t);

/** "alchemy" of "Craft (alchemy)"; a name without such a part is shown whole. */
export const specialty = (name: string) => intPar(name) || name;

const specialtyOf =
  (names: Names, choice: Choice): Part =>
  (t) =>
    specialty(nameIn(names, choice(t), t));

/** A word of the app; what it does not know shows as it was entered. */
const wordOf =
  (choice: Choice): Part =>
  (t) =>
    t.said(safeText(String(choice(t))));

const skill = (key: string) => tell(nameOf(Competences, option(key)));
const skillSpecialty = (key: string) => tell(specialtyOf(Competences, option(key)));
const power = (key: string) => tell(nameOf(Pouvoirs, option(key)));
const weapon = (key: string) => tell(nameOf(Armes, option(key)));

/** Traits whose choice is a field of the character. */
const spellOfTrait = (field: 'gifted_adept_sort' | 'magical_lineage_sort' | 'magical_talent_sort') =>
  tell(nameOf(Pouvoirs, (t) => t.c.master[field]));

information({
  // Traits
  4268: spellOfTrait('gifted_adept_sort'),
  4270: tell(nameOf(Classes, (t) => t.c.master.magical_knack_cla)),
  4271: spellOfTrait('magical_lineage_sort'),
  4272: spellOfTrait('magical_talent_sort'),
  // Wisdom in the Flesh names its skill without parentheses.
  4342: (t) => {
    const name = nameIn(Competences, t.c.master.sagesse_inc_comp, t);
    return name && ` - ${name}`;
  },
  4427: tell((t) => creatureRecord(Number(t.c.master.parents_adopt))?.[`nom_${ending(t.language)}`] ?? ''), // Adoptive Parentage
  6761: skill('loveLost'),
  6770: skillSpecialty('lookWork'),
  6779: skill('missionnaire'),
  6786: skill('conspHunter'),
  6789: power('infernalBastard'),
  6808: tell(nameOf(Afflictions, option('boardedMediogalti'))),
  6814: skill('jenivereCrew'),
  6822: tell(specialtyOf(Pouvoirs, option('objetEtude'))),
  6823: power('glorieuxModele'),
  6826: skillSpecialty('chouchou'),
  6833: skillSpecialty('fosterChild'),
  6850: tell(nameOf(Armures, option('serpentRunner'))),
  6874: tell(nameOf(Domaines, option('eluDivin'))),
  7298: power('secretRoyaumeImp'),
  7325: power('shadowcasterNidalese'),
  7331: power('bricoleurTech'),
  7364: skillSpecialty('varisianWanderer'),
  7819: skillSpecialty('appDiva'),

  // Feats
  5450: tell(nameOf(Races, option('heritage_racial'))), // Racial Heritage
  5504: power('perfection_magique'), // Spell Perfection
  5591: power('talent_magique'), // Arcane Talent
  7841: tell(nameOf(Domaines, ofCharacter('etrangeHeritage_1'))), // Eldritch Heritage
  7843: tell(nameOf(Pouvoirs, ofCharacter('etrangeHeritage_3'))), // Eldritch Heritage, Greater
  7865: tell(nameOf(Pouvoirs, ofCharacter('maleficeMag'))), // Spell Hex

  // Class features
  5992: tell(wordOf(ofCharacter('mutagene_draconique'))), // Draconic Mutagen
  6467: weapon('maitre_darme'), // Weapon Training
  6550: weapon('voie_adepte_armes'), // Way of the Weapon Master
  6553: weapon('voie_arc'), // Way of the Bow
  7600: tell(wordOf(option('ordreChevalierInfernal'))), // Order
  7673: tell(nameOf(Classes, option('etudesDiversifiees'))), // Broad Study
});
