import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, features, manyADay, onAttacks } from '../features';

/** What the Law domain and its subdomains give. */
export const lawPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3739,
      nom_EN: 'Touch of Law',
      nom_FR: 'Toucher de la loi',
      ...manyADay,
      domaine: 21,
      resume_EN: 'For 1 round, the creature that you touch counts every attack roll, save and check as a natural 11.',
      resume_FR: 'Pendant 1 round, la créature touchée obtient un 11 naturel à chaque attaque, sauvegarde et test.',
    }),
    told('txtComb', {
      id: 6297,
      nom_EN: 'Command',
      nom_FR: 'Injonction',
      ...attack,
      ...manyADay,
      domaine: 214,
      resume_EN: 'You give an order as by the spell, once a day to each creature (Will negates).',
      resume_FR: 'Vous donnez un ordre comme avec le sort, une fois par jour et par créature (Volonté annule).',
    }),
  ]),
  ...features('Sur', [
    {
      id: 3740,
      nom_EN: 'Staff of Order',
      nom_FR: 'Bâton de la Loi',
      ...daily,
      ...onAttacks,
      domaine: 21,
      resume_EN: 'A weapon that you touch becomes axiomatic.',
      resume_FR: 'Une arme que vous touchez devient axiomatique.',
    },
    told('txtSorts', {
      id: 8174,
      nom_EN: 'Chastisement',
      nom_FR: 'Réprobation',
      ...attack,
      domaine: 215,
      ...manyADay,
      resume_EN: 'Your spell against a foe that has hurt you gains +1 caster level.',
      resume_FR: 'Votre sort contre un ennemi qui vous a blessé gagne +1 au NLS.',
    }),
    told('txtComb', {
      id: 8175,
      nom_EN: 'Prohibition',
      nom_FR: 'Interdiction',
      ...attack,
      domaine: 216,
      ...manyADay,
      resume_EN: 'You forbid an action to a creature within 30 feet, which takes the damage if it does it.',
      resume_FR: "Vous interdisez une action à une créature à 9 m ou moins, qui subit les dégâts si elle l'accomplit.",
    }),
    told('txtJS', {
      id: 8176,
      nom_EN: 'Touch of Loyalty',
      nom_FR: 'Contact de loyauté',
      ...defence,
      ...manyADay,
      domaine: 217,
      resume_EN: 'The creature that you touch gains +4 (sacred) against charms, compulsions and fear for 1 hour.',
      resume_FR:
        'La créature touchée gagne +4 (sacré) contre les charmes, les coercitions et la terreur pendant 1 heure.',
    }),
    told('txtComb', {
      id: 8177,
      nom_EN: "Master's Yoke",
      nom_FR: 'Joug du maître',
      ...attack,
      domaine: 218,
      ...daily,
      resume_EN: 'You dominate a creature within 30 feet (Will negates).',
      resume_FR: 'Vous dominez une créature à 9 m ou moins (Volonté annule).',
    }),
    told('txtComb', {
      id: 8178,
      nom_EN: 'Tyrannical Strike',
      nom_FR: 'Frappe tyrannique',
      ...attack,
      domaine: 219,
      ...daily,
      resume_EN: 'Your melee hit can work as a greater command instead of dealing damage.',
      resume_FR: 'Votre coup au corps à corps peut agir comme une injonction suprême au lieu de blesser.',
    }),
  ]),
];
