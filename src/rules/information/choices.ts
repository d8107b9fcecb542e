/** Powers that name what the player chose for them. */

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
import { languageSuffix } from '../../text/language';
import { intPar } from '../../text/parameters';
import { creatureRecord } from '../creature-records';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { brackets, type Part } from './parts';

interface Named {
  id: number;
  nom_EN: string;
  nom_FR: string;
}
export type Names = Pick<Store<Named>, 'getById'>;

/** Where a choice is kept: in the options of the creature or of its character, or in a field of the character. */
export type Choice = (t: PowerTextContext) => string | number;

export const option =
  (key: string): Choice =>
  (t) =>
    t.c.optionText(key);

export const ofCharacter =
  (key: string): Choice =>
  (t) =>
    getValBazChp(t.c.master.option_baz, key, 'str');

export function nameIn(names: Names, id: string | number, t: PowerTextContext): string {
  return names.getById(Number(id))?.[`nom_${languageSuffix(t.language)}`] ?? '';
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

const skill = (key: string) => brackets(nameOf(Competences, option(key)));
const skillSpecialty = (key: string) => brackets(specialtyOf(Competences, option(key)));
const power = (key: string) => brackets(nameOf(Pouvoirs, option(key)));
const weapon = (key: string) => brackets(nameOf(Armes, option(key)));

/** Traits whose choice is a field of the character. */
const spellOfTrait = (field: 'gifted_adept_sort' | 'magical_lineage_sort' | 'magical_talent_sort') =>
  brackets(nameOf(Pouvoirs, (t) => t.c.master[field]));

information({
  // Traits
  4268: spellOfTrait('gifted_adept_sort'), // Gifted Adept
  4270: brackets(nameOf(Classes, (t) => t.c.master.magical_knack_cla)), // Magical Knack
  4271: spellOfTrait('magical_lineage_sort'), // Magical Lineage
  4272: spellOfTrait('magical_talent_sort'), // Magical Talent
  // Wisdom in the Flesh names its skill without parentheses.
  4342: (t) => {
    const name = nameIn(Competences, t.c.master.sagesse_inc_comp, t);
    return name && ` - ${name}`;
  },
  4427: brackets((t) => creatureRecord(Number(t.c.master.parents_adopt))?.[`nom_${languageSuffix(t.language)}`] ?? ''), // Adoptive Parentage
  6761: skill('loveLost'), // Love Lost
  6770: skillSpecialty('lookWork'), // Looking for Work
  6779: skill('missionnaire'), // Missionary
  6786: skill('conspHunter'), // Conspiracy Hunter
  6789: power('infernalBastard'), // Infernal Bastard
  6808: brackets(nameOf(Afflictions, option('boardedMediogalti'))), // Boarded in Mediogalti
  6814: skill('jenivereCrew'), // Jenivere Crew
  6822: brackets(specialtyOf(Pouvoirs, option('objetEtude'))), // Subject of Study
  6823: power('glorieuxModele'), // Inspired by Greatness
  6826: skillSpecialty('chouchou'), // Teacher's Pet
  6833: skillSpecialty('fosterChild'), // Foster Child
  6850: brackets(nameOf(Armures, option('serpentRunner'))), // Serpent Runner
  6874: brackets(nameOf(Domaines, option('eluDivin'))), // Touched by Divinity
  7298: power('secretRoyaumeImp'), // Secret of the Impossible Kingdom
  7325: power('shadowcasterNidalese'), // Nidalese Shadowcaster
  7331: power('bricoleurTech'), // Technic Tinkerer
  7364: skillSpecialty('varisianWanderer'), // Varisian Wanderer
  7819: skillSpecialty('appDiva'), // Diva in Training

  // Feats
  5450: brackets(nameOf(Races, option('heritage_racial'))), // Racial Heritage
  5504: power('perfection_magique'), // Spell Perfection
  5591: power('talent_magique'), // Arcane Talent
  7841: brackets(nameOf(Domaines, ofCharacter('etrangeHeritage_1'))), // Eldritch Heritage
  7843: brackets(nameOf(Pouvoirs, ofCharacter('etrangeHeritage_3'))), // Eldritch Heritage, Greater
  7865: brackets(nameOf(Pouvoirs, ofCharacter('maleficeMag'))), // Spell Hex

  // Class features
  5992: brackets(wordOf(ofCharacter('mutagene_draconique'))), // Draconic Mutagen
  6467: weapon('maitre_darme'), // Weapon Master
  6550: weapon('voie_adepte_armes'), // Way of the Weapon Master
  6553: weapon('voie_arc'), // Way of the Bow
  7600: brackets(wordOf(option('ordreChevalierInfernal'))), // Order
  7673: brackets(nameOf(Classes, option('etudesDiversifiees'))), // Broad Study
});
