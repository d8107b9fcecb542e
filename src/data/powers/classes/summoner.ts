import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { choices, daily, defence, effects, features, namesake } from '../features';

/** What summoners gain by level. */
export const summonerPowers: readonly PouvoirRow[] = [
  ...features('Mag', [{ id: 47, nom_EN: 'Summon Monster', nom_FR: 'Convocation de monstres', ...daily }]),
  ...features('Ext', [
    { id: 48, nom_EN: 'Eidolon', nom_FR: 'Eidolon' },
    {
      id: 5230,
      nom_EN: 'Shield Ally',
      nom_FR: "Protection d'allié",
      ...defence,
      activation_utile: true,
      resume_EN: "Within your eidolon's reach, you have +2 to AC and on saves.",
      resume_FR: 'À portée de votre eidolon, vous avez +2 à la CA et aux sauvegardes.',
    },
  ]),
  ...features('Sur', [
    told('txtComp', {
      id: 5228,
      nom_EN: 'Bond Senses',
      nom_FR: 'Sens liés',
      ...daily,
      resume_EN: 'You sense what your eidolon senses, anywhere on the same plane.',
      resume_FR: "Vous percevez ce que perçoit votre eidolon, où qu'il soit sur le même plan.",
    }),
    {
      id: 5231,
      nom_EN: 'Life Link',
      nom_FR: 'Lien vital',
      activation_utile: true,
      variable_a_entrer: 'distEidolon',
      resume_EN: 'For the eidolon: the farther it is from its summoner, the fewer hit points it has.',
      resume_FR: "Pour l'eidolon : plus il est loin de son conjurateur, moins il a de points de vie.",
    },
    { id: 5232, nom_EN: "Maker's Call", nom_FR: 'Appel du créateur' },
    {
      id: 5233,
      ...namesake('Transposition', 'Transposition', 'summoner', 'conjurateur'),
      ...gives({
        txtComb: [
          "Transposition - your maker's call can swap places with your eidolon",
          "Transposition - votre appel du créateur peut vous faire échanger votre place avec celle de l'eidolon",
        ],
      }),
    },
    {
      id: 5236,
      nom_EN: 'Shield Ally, Greater',
      nom_FR: "Protection d'allié supérieure",
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'allyConj',
      evolution_de: '5230,',
      resume_EN: "Within the eidolon's reach, allies have +2 to AC and on saves, and its summoner +4.",
      resume_FR: "À portée de l'eidolon, les alliés ont +2 à la CA et aux sauvegardes, et son conjurateur +4.",
    },
    {
      id: 5237,
      nom_EN: 'Life Bond',
      nom_FR: 'Vies liées',
      ...defence,
      ...gives({
        txtComb: [
          'Life Bond - as long as your eidolon has hit points, it takes the damage that would bring you below 0',
          'Vies liées - tant que votre eidolon a des points de vie, il subit les dégâts qui vous feraient passer en dessous de 0',
        ],
      }),
    },
    told('txtComb', {
      id: 5238,
      nom_EN: 'Merge Forms',
      nom_FR: 'Fusion',
      ...daily,
      resume_EN:
        'As a full-round action, you merge with your eidolon: you are safe within it, and can still cast spells.',
      resume_FR:
        "Par une action complexe, vous fusionnez avec votre eidolon : vous y êtes à l'abri, et pouvez encore lancer des sorts.",
    }),
    { id: 5240, nom_EN: 'Twin Eidolon', nom_FR: 'Eidolon jumelé', ...daily },
  ]),
  ...choices('Sur', [
    { id: 5234, nom_EN: 'Aspect', nom_FR: 'Aspect', particularite: true },
    { id: 5239, nom_EN: 'Aspect, Greater', nom_FR: 'Aspect supérieur', particularite: true, evolution_de: '5234,' },
  ]),
  ...effects('Sur', [
    {
      id: 5241,
      nom_EN: 'Twin Eidolon',
      nom_FR: 'Eidolon jumelé',
      resume_EN: 'You take the shape of your eidolon, with its evolutions and physical abilities.',
      resume_FR: 'Vous prenez la forme de votre eidolon, avec ses évolutions et ses caractéristiques physiques.',
    },
  ]),
];
