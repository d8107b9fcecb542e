/*
 * Lists the harrower's powers, most of which turn on cards drawn while casting. Harrow Casting
 * (7585) supplies the draw, the six towers say what a card of their ability is worth, and Reading
 * the Signs (7594) alters the draw. The rows hold only the wording of these rules; no card is
 * counted here. Blessing of the Harrow appears twice, as the daily power 7584 and as the effect
 * 7595 that a blessed character takes on.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { daily, effects, features } from '../../features';

/**
 * The summaries have to agree with one another, because the towers rely on the counting rule in
 * 7585. With two cards of Strength, one of them of the caster's own alignment, the count is 1 + 2
 * = 3, so 7587 adds 3 to each die of damage. The first argument of told follows the use: txtSorts
 * for what bears on casting or the draw, txtComb for the blessing and Spirit Deck. The effect 7595
 * asks for carac, as its +1 depends on the suit that prevailed. Ids do not follow the order of the
 * list, since 7590 sits apart in the Mag group.
 */
export const harrowerPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtComb', {
      id: 7584,
      nom_EN: 'Blessing of the Harrow',
      nom_FR: 'Bénédiction du Tourment',
      ...daily,
      resume_EN: 'A harrowing of 10 minutes blesses allies within 20 feet for a day, by the suit that shows most.',
      resume_FR: 'Un tirage de 10 minutes bénit pour un jour les alliés à 6 m ou moins, selon la couleur dominante.',
    }),
    told('txtSorts', {
      id: 7585,
      nom_EN: 'Harrow Casting',
      nom_FR: 'Incantation du Tourment',
      ...daily,
      resume_EN:
        'As you cast a spell, you draw three cards for your towers. A card of your own alignment counts twice.',
      resume_FR:
        'En lançant un sort, vous tirez trois cartes pour vos tours. Une carte de votre alignement compte double.',
    }),
    told('txtSorts', {
      id: 7586,
      nom_EN: 'Tower of Intelligence',
      nom_FR: "Tour de l'Intelligence",
      resume_EN: 'Each card of Intelligence gives +1 against spell resistance.',
      resume_FR: "Chaque carte d'Intelligence donne +1 contre la résistance à la magie.",
    }),
    told('txtSorts', {
      id: 7587,
      nom_EN: 'Tower of Strength',
      nom_FR: 'Tour de la Force',
      resume_EN: 'Each card of Strength adds 1 to each die of damage.',
      resume_FR: 'Chaque carte de Force ajoute 1 à chaque dé de dégâts.',
    }),
    told('txtSorts', {
      id: 7588,
      nom_EN: 'Tower of Charisma',
      nom_FR: 'Tour du Charisme',
      resume_EN: 'Each card of Charisma adds 1 to the DC.',
      resume_FR: 'Chaque carte de Charisme ajoute 1 au DD.',
    }),
    told('txtComb', {
      id: 7589,
      nom_EN: 'Spirit Deck',
      nom_FR: 'Jeu spirituel',
      ...daily,
      resume_EN: 'Cards whirl around a foe within 30 feet, and wound it the more the better they match its alignment.',
      resume_FR:
        "Des cartes tourbillonnent autour d'un ennemi à 9 m ou moins, et le blessent d'autant plus qu'elles sont proches de son alignement.",
    }),
    told('txtSorts', {
      id: 7591,
      nom_EN: 'Tower of Constitution',
      nom_FR: 'Tour de la Constitution',
      resume_EN: 'Each card of Constitution heals you 1d6 hit points.',
      resume_FR: 'Chaque carte de Constitution vous rend 1d6 points de vie.',
    }),
    told('txtSorts', {
      id: 7592,
      nom_EN: 'Tower of Dexterity',
      nom_FR: 'Tour de la Dextérité',
      resume_EN: 'Each card of Dexterity gives +1 to AC and Reflex saves until your next turn.',
      resume_FR: "Chaque carte de Dextérité donne +1 à la CA et aux Réflexes jusqu'à votre prochain tour.",
    }),
    told('txtSorts', {
      id: 7593,
      nom_EN: 'Tower of Wisdom',
      nom_FR: 'Tour de la Sagesse',
      resume_EN: 'Each card of Wisdom adds 1 to the caster level.',
      resume_FR: 'Chaque carte de Sagesse ajoute 1 au NLS.',
    }),
    told('txtSorts', {
      id: 7594,
      nom_EN: 'Reading the Signs',
      nom_FR: 'Lecture des signes',
      resume_EN: 'Whenever you draw cards, you may draw one more and discard one.',
      resume_FR: 'Quand vous tirez des cartes, vous pouvez en tirer une de plus et en écarter une.',
    }),
  ]),
  ...features('Mag', [{ id: 7590, nom_EN: 'Divination', nom_FR: 'Divination' }]),
  ...effects('Sur', [
    {
      id: 7595,
      nom_EN: 'Blessing of the Harrow',
      nom_FR: 'Bénédiction du Tourment',
      variable_a_entrer: 'carac',
      resume_EN: 'You gain +1 on the rolls that belong to the suit.',
      resume_FR: 'Vous gagnez +1 aux jets associés à la couleur.',
    },
  ]),
];
