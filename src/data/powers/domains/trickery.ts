import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, defence, features, manyADay } from '../features';

/** What the Trickery domain and its subdomains give. */
export const trickeryPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtCA', {
      id: 3712,
      nom_EN: 'Copycat',
      nom_FR: 'Double',
      ...defence,
      ...manyADay,
      domaine: 10,
      resume_EN: 'As a move action, you create one mirror image of yourself.',
      resume_FR: 'Par une action de mouvement, vous créez une image miroir de vous-même.',
    }),
    told('txtComp', {
      id: 3713,
      nom_EN: "Master's Illusion",
      nom_FR: 'Illusion de maître',
      ...daily,
      domaine: 10,
      resume_EN: 'You change the looks of yourself and allies within 30 feet, as by veil.',
      resume_FR: 'Vous changez votre apparence et celle des alliés à 9 m ou moins, comme avec voile.',
    }),
    told('txtCA', {
      id: 6324,
      nom_EN: 'Sudden Shift',
      nom_FR: 'Déplacement soudain',
      ...manyADay,
      domaine: 251,
      resume_EN: "When a melee attack misses you, you teleport up to 10 feet, within the attacker's reach.",
      resume_FR:
        "Quand une attaque au corps à corps vous rate, vous vous téléportez à 3 m ou moins, à portée de l'attaquant.",
    }),
  ]),
  ...features('Sur', [
    told('txtComp', {
      id: 6325,
      nom_EN: 'Thief of the Gods',
      nom_FR: 'Voleur des dieux',
      ...daily,
      domaine: 255,
      resume_EN: 'You roll a Disable Device or Sleight of Hand check twice and keep the better result.',
      resume_FR: "Vous lancez deux fois un test de Sabotage ou d'Escamotage et gardez le meilleur résultat.",
    }),
    told('txtJS', {
      id: 8187,
      nom_EN: 'Deep Cover',
      nom_FR: 'Couverture parfaite',
      domaine: 252,
      ...manyADay,
      resume_EN: 'Divinations tell of your disguise, not of you (Will negates).',
      resume_FR: 'Les divinations renseignent sur votre déguisement, pas sur vous (Volonté annule).',
    }),
    told('txtSorts', {
      id: 8188,
      nom_EN: 'More for Me',
      nom_FR: 'Tout pour moi',
      domaine: 253,
      ...manyADay,
      resume_EN: 'With a caster level check (DC 15 + spell level), you share in a spell cast within 30 feet.',
      resume_FR: "Avec un test de NLS (DD 15 + niveau du sort), vous profitez d'un sort lancé à 9 m ou moins.",
    }),
    told('txtComp', {
      id: 8189,
      nom_EN: "Fool's Privilege",
      nom_FR: 'Privilège du fou',
      domaine: 254,
      ...daily,
      resume_EN: 'As a swift action, you retry a failed Bluff, Diplomacy or Intimidate check.',
      resume_FR: "Par une action rapide, vous refaites un test raté de Bluff, de Diplomatie ou d'Intimidation.",
    }),
  ]),
];
