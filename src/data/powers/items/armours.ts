import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { charismaSkills, limited, magic } from './item-rows';

/** What armours and shields with a name of their own do. */
export const armourPowers: readonly PouvoirRow[] = magic([
  { id: 1634, nom_EN: 'Celestial Armor', nom_FR: 'Armure céleste', ...gives({ pou_mag: '5///1j_2599,' }) },
  {
    id: 1635,
    nom_EN: 'Demon Armor',
    nom_FR: 'Armure démoniaque',
    ...gives({
      txtComb: [
        'Demon Armor - wearers who are not evil gain 1 negative level',
        "Armure démoniaque - un porteur qui n'est pas mauvais subit 1 niveau négatif",
      ],
    }),
  },
  {
    id: 1636,
    nom_EN: 'Rhino Hide',
    nom_FR: 'Armure en peau de rhinocéros',
    ...gives({ txtComb: ['Charge - +2d6 damage', 'Charge - +2d6 points de dégâts'] }),
  },
  {
    id: 1637,
    nom_EN: 'Banded Mail of Luck',
    nom_FR: 'Crevice de la seconde chance',
    ...limited(
      {
        txtComb: [
          'Banded Mail of Luck - 1/week, you can make the attacker reroll an attack that hit you',
          'Crevice de la seconde chance - 1/semaine, vous pouvez faire relancer une attaque qui vous a touché',
        ],
      },
      's',
    ),
  },
  {
    id: 1638,
    nom_EN: 'Breastplate of Command',
    nom_FR: 'Cuirasse de commandement',
    ...gives({
      ...charismaSkills(2),
      txtMan: [
        'Breastplate of Command - +2 (competence) on Charisma checks',
        'Cuirasse de commandement - +2 (compétence) aux tests de Charisme',
      ],
    }),
  },
  {
    id: 1639,
    nom_EN: 'Plate Armor of the Deep',
    nom_FR: 'Harnois des profondeurs',
    ...gives({
      ajout_langues: true,
      txtComb: ['Underwater - you breathe and move freely', "Sous l'eau - vous respirez et bougez librement"],
    }),
  },
  {
    id: 1640,
    nom_EN: 'Mithral Full Plate of Speed',
    nom_FR: 'Harnois en mithral de vitesse',
    ...limited({
      txtComb: [
        'Mithral Full Plate of Speed - haste, 10 rounds a day, as a free action',
        'Harnois en mithral de vitesse - rapidité, 10 rounds par jour, par une action libre',
      ],
    }),
  },
  { id: 1641, nom_EN: 'Winged Shield', nom_FR: 'Bouclier ailé', ...gives({ pou_mag: '5///1j_2599,' }) },
  {
    id: 1642,
    nom_EN: "Shield, Lion's",
    nomV_EN: "Lion's Shield",
    nom_FR: 'Bouclier du lion',
    ...gives({
      txtComb: [
        "Lion's Shield - 3/day, the lion bites (2d6) with your base attack, as a free action",
        'Bouclier du lion - 3/j, le lion mord (2d6) avec votre BBA, par une action libre',
      ],
    }),
  },
  told('txtCA', {
    id: 6907,
    nom_EN: 'Mistmail',
    nom_FR: 'Maillebrume',
    resume_EN: '1/day, the armor turns into a mist that conceals you for 3 minutes (20% miss chance).',
    resume_FR: "1/j, l'armure devient une brume qui vous camoufle pendant 3 minutes (20% d'échec).",
    ...limited({}),
  }),
  told('txtComb', {
    id: 6908,
    nom_EN: "Soothsayer's Raiment",
    nom_FR: 'Habit du devin',
    resume_EN: 'An oracle of its mystery gains the revelation that it holds.',
    resume_FR: "Un oracle de son mystère gagne la révélation que l'objet renferme.",
    ...granting('6909,'),
  }),
  { id: 6909, nom_EN: "Soothsayer's Raiment [Divinations]", nom_FR: 'Habit du devin [Divinations]' },
  { id: 6911, nom_EN: "Murderer's Blackcloth", nom_FR: 'Habits noirs du meurtrier' },
  {
    id: 6916,
    nom_EN: 'Giant-Hide Armor [Ogre to Frost Giant]',
    nom_FR: 'Armure en peau de géant [Ogre à géant du froid]',
    ...gives({ pou_mag: '15///1j_2827,' }),
  },
  {
    id: 6917,
    nom_EN: 'Giant-Hide Armor [Cloud and Storm Giant]',
    nom_FR: 'Armure en peau de géant [Géant des nuages et des tempêtes]',
    ...gives({ pou_mag: '15///1j_2828,' }),
  },
  {
    id: 6918,
    nom_EN: 'Daystar Half-Plate',
    nom_FR: 'Astre du jour',
    ...gives({ pou_mag: '15///v_2637,///1j_3025d22,' }),
  },
  told('txtCA', {
    id: 6919,
    nom_EN: 'Battlement Shield',
    nom_FR: 'Bouclier crénelé',
    resume_EN: '1/day, the shield becomes a low stone wall that gives cover.',
    resume_FR: '1/j, le bouclier devient un muret de pierre qui donne un abri.',
    ...limited({}),
  }),
  told('txtSorts', {
    id: 9009,
    nom_EN: "Caster's Shield",
    nom_FR: 'Bouclier des arcanes',
    resume_EN: 'One spell up to level 3 can be scribed on it like on a scroll, at half the cost.',
    resume_FR: "On peut y écrire un sort jusqu'au niveau 3 comme sur un parchemin, à moitié prix.",
  }),
]);
