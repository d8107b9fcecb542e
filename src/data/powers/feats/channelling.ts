/*
 * Builds the table of feats that require channel energy, general ones first and the combat feat
 * after them. The sheet effect of a row arises in one of three ways: always with a fixed pair of
 * texts, always with just the name of a section whose line is worked out for each creature, or
 * told, which makes the line from the name and summary. Only always sets toujours_actif, so the
 * rows that go through told must set it themselves. The conditions strings ask for either kind of
 * energy with 'cana:tou', or for one kind with 'cana:neg' or 'cana:pos'.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, told } from '../effects';
import { combatFeats, feats } from './feat-rows';

/**
 * Wording for feats whose sole requirement is channel energy of either kind. It holds no
 * conditions, so each row that spreads it must still write 'cana:tou//' itself. Rows that ask for
 * more, such as Charisma 13, or for one kind of energy, write their own wording instead.
 */
const channel = { cond_EN: 'Channel energy', cond_FR: "Canalisation d'énergie" };

/**
 * Where a row calls always({}, 'txtComb'), affecte and a_recalculer both become
 * 'txtComb_FR,txtComb_EN,' and no opt_bazar is set, so the row itself holds no text for that line.
 * Fixed pairs are given English first, but gives writes French first: Turn Undead starts with
 * '__txtComb_FR:Canalisation - '. Since gives puts '__' between entries and does not escape it,
 * keep that sequence out of the texts. With told, the summary follows the name with its first
 * letter in lower case, as in 'Mur de boucliers canalisé - une canalisation donne', so a summary
 * must not be empty.
 */
export const channellingFeats: readonly PouvoirRow[] = [
  ...feats({}, [
    {
      id: 1330,
      nom_EN: 'Selective Channeling',
      nom_FR: 'Canalisation sélective',
      conditions: 'cana:tou//carac:cha13//',
      cond_EN: 'Cha 13, channel energy',
      cond_FR: "Cha 13, canalisation d'énergie",
      resume_EN: 'You can spare as many creatures as your Charisma modifier.',
      resume_FR: 'Vous pouvez épargner autant de créatures que votre modificateur de Charisme.',
      ...always({}, 'txtComb'),
    },
    {
      id: 1331,
      nom_EN: 'Extra Channel',
      nom_FR: 'Canalisation supplémentaire',
      se_cumule: true,
      conditions: 'cana:tou//',
      ...channel,
      resume_EN: 'You can channel energy two more times per day. Can be taken several times.',
      resume_FR: "Vous canalisez l'énergie deux fois de plus par jour. Peut être pris plusieurs fois.",
      ...always({}, 'txtComb'),
    },
    {
      id: 1353,
      nom_EN: 'Command Undead',
      nom_FR: 'Contrôle des morts-vivants',
      conditions: 'cana:neg//',
      cond_EN: 'Channel negative energy',
      cond_FR: "Canalisation d'énergie négative",
      resume_EN: 'Your negative energy can put undead under your command.',
      resume_FR: 'Votre énergie négative peut soumettre des morts-vivants à vos ordres.',
      ...always({
        txtComb: [
          'Channel Energy - instead of the usual effect, undead within 30 feet who fail a Will save obey you',
          "Canalisation - au lieu de l'effet habituel, les morts-vivants à 9 m ou moins qui ratent un jet de Volonté vous obéissent",
        ],
      }),
    },
    {
      id: 1483,
      nom_EN: 'Turn Undead',
      nom_FR: 'Renvoi des morts-vivants',
      conditions: 'cana:pos//',
      cond_EN: 'Channel positive energy',
      cond_FR: "Canalisation d'énergie positive",
      resume_EN: 'Your positive energy can put undead to flight.',
      resume_FR: 'Votre énergie positive peut mettre des morts-vivants en fuite.',
      ...always({
        txtComb: [
          'Channel Energy - instead of the usual effect, undead within 30 feet who fail a Will save flee for 1 min',
          "Canalisation - au lieu de l'effet habituel, les morts-vivants à 9 m ou moins qui ratent un jet de Volonté fuient pendant 1 min",
        ],
      }),
    },
    {
      id: 1488,
      nom_EN: 'Improved Channel',
      nom_FR: 'Science de la canalisation',
      conditions: 'cana:tou//',
      ...channel,
      resume_EN: '+2 to the save DC of your channeled energy.',
      resume_FR: "+2 au DD de votre canalisation d'énergie.",
      ...always({}),
    },
    told('txtCA', {
      id: 7766,
      nom_EN: 'Channeled Shield Wall',
      nom_FR: 'Mur de boucliers canalisé',
      toujours_actif: true,
      // Three dice: a cleric, paladin, oracle or antipaladin 5, or a holy vindicator 4.
      conditions: 'cana:tou//classe:9_5|8_5|16_5|18_5|40_4//bouc:1//',
      cond_EN: 'Channel energy 3d6, Shield Proficiency',
      cond_FR: "Canalisation d'énergie 3d6, Maniement des boucliers",
      resume_EN:
        'One use of channel energy gives +2 (deflection) to you and to adjacent allies with shields, while you hold yours.',
      resume_FR:
        "Une canalisation donne +2 (parade) à vous et aux alliés adjacents munis d'un bouclier, tant que vous tenez le vôtre.",
    }),
    told('txtComb', {
      id: 7771,
      nom_EN: 'Versatile Channeler',
      nom_FR: 'Canalisateur polyvalent',
      toujours_actif: true,
      conditions: 'cana:tou//',
      cond_EN: 'Channel energy, necromancer or neutral cleric',
      cond_FR: "Canalisation d'énergie, nécromancien ou prêtre neutre",
      resume_EN: 'You can also channel the other kind of energy, as if 2 levels lower.',
      resume_FR: "Vous pouvez aussi canaliser l'autre énergie, comme avec 2 niveaux de moins.",
    }),
  ]),
  ...combatFeats([
    {
      id: 1332,
      nom_EN: 'Channel Smite',
      nom_FR: 'Châtiment canalisé',
      conditions: 'cana:tou//',
      ...channel,
      resume_EN: 'You can channel energy through a weapon into the one that it hits.',
      resume_FR: "Vous pouvez canaliser l'énergie à travers une arme dans celui qu'elle touche.",
      ...always({
        txtComb: [
          'Channel Energy - as a swift action before a melee attack, the energy goes into the target that it hits (Will half)',
          "Canalisation - par une action rapide avant une attaque au corps à corps, l'énergie passe dans la cible touchée (Volonté 1/2 dégâts)",
        ],
      }),
    },
  ]),
];
