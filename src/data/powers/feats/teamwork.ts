import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { powers } from '../features';

/** Feats that help beside an ally who has them, too. */
export const teamworkFeats: readonly PouvoirRow[] = [
  ...powers({ type: 'don', toujours_actif: true, don_equipe: true, don_de_combat: true }, [
    told('txtComb', {
      id: 4693,
      nom_EN: 'Outflank',
      nom_FR: 'Grande tenaille',
      don_de_combat: true,
      don_equipe: true,
      conditions: 'BBA:4//',
      cond_EN: 'Base attack bonus +4',
      cond_FR: 'BBA +4',
      resume_EN:
        'Flanking with an ally who has this feat gives +4 to attack, and your critical hits give that ally an attack of opportunity.',
      resume_FR:
        "La tenaille avec un allié qui a ce don donne +4 à l'attaque, et vos coups critiques lui offrent une attaque d'opportunité.",
    }),
    told('txtComb', {
      id: 5408,
      nom_EN: 'Swap Places',
      nom_FR: 'Échange de place',
      resume_EN: 'You can change places with an adjacent ally of your size who has this feat as part of a move.',
      resume_FR:
        "Vous pouvez échanger votre place avec un allié adjacent de votre taille qui a ce don au cours d'un déplacement.",
    }),
    {
      id: 5435,
      nom_EN: 'Coordinated Defense',
      nom_FR: 'Défenses coordonnées',
      ...gives({
        txtMan: [
          'CMD - +2 (competence) beside an ally with this feat, +4 against larger foes',
          "DMD - +2 (compétence) à côté d'un allié qui a ce don, +4 contre un ennemi plus grand",
        ],
      }),
      resume_EN: '+2 to CMD beside an ally who has this feat.',
      resume_FR: "+2 au DMD à côté d'un allié qui a ce don.",
    },
    {
      id: 5445,
      nom_EN: 'Precise Strike',
      nom_FR: 'Coup précis',
      conditions: 'carac:dex13//BBA:1//',
      cond_EN: 'Dex 13, base attack bonus +1',
      cond_FR: 'Dex 13, BBA +1',
      ...gives({
        txtComb: [
          'Precise Strike - +1d6 damage in melee against a foe flanked with an ally who has this feat',
          'Coup précis - +1d6 aux dégâts au corps à corps contre un ennemi pris en tenaille avec un allié qui a ce don',
        ],
      }),
      resume_EN: '+1d6 damage against a foe that you flank with an ally who has this feat.',
      resume_FR: '+1d6 aux dégâts contre un ennemi pris en tenaille avec un allié qui a ce don.',
    },
    told('txtComb', {
      id: 5447,
      nom_EN: 'Lookout',
      nom_FR: 'Vigie',
      resume_EN: 'You can act in a surprise round when an adjacent ally with this feat can.',
      resume_FR: 'Vous pouvez agir pendant un round de surprise si un allié adjacent qui a ce don le peut.',
    }),
    {
      id: 5490,
      nom_EN: 'Coordinated Maneuvers',
      nom_FR: 'Manœuvres coordonnées',
      ...gives({
        txtMan: [
          'CMB - +2 (competence) beside an ally with this feat, +4 to break free from a grapple',
          "BMO - +2 (compétence) à côté d'un allié qui a ce don, +4 pour se libérer d'une lutte",
        ],
      }),
      resume_EN: '+2 to CMB beside an ally who has this feat.',
      resume_FR: "+2 au BMO à côté d'un allié qui a ce don.",
    },
    {
      id: 5496,
      nom_EN: 'Shield Wall',
      nom_FR: 'Mur de boucliers',
      conditions: 'bouc:1//',
      cond_EN: 'Shield Proficiency',
      cond_FR: 'Maniement des boucliers',
      ...gives({
        txtCA: [
          'Shield Wall - +1 (shield) beside an ally with this feat and a light shield or buckler, +2 beside a larger shield',
          "Mur de boucliers - +1 (bouclier) à côté d'un allié qui a ce don et une rondache ou une targe, +2 à côté d'un bouclier plus grand",
        ],
      }),
      resume_EN: 'Your shield protects better beside an ally with a shield who has this feat.',
      resume_FR: "Votre bouclier protège mieux à côté d'un allié à bouclier qui a ce don.",
    },
    {
      id: 5500,
      nom_EN: 'Paired Opportunists',
      nom_FR: "Couple d'opportunistes",
      ...gives({
        txtComb: [
          'Paired Opportunists - beside an ally with this feat, +4 on attacks of opportunity against foes that you both threaten',
          "Couple d'opportunistes - à côté d'un allié qui a ce don, +4 aux attaques d'opportunité contre les ennemis que vous menacez tous deux",
        ],
      }),
      resume_EN: 'An opportunity for an adjacent ally who has this feat is one for you.',
      resume_FR: "Une occasion offerte à un allié adjacent qui a ce don l'est aussi à vous.",
    },
  ]),
  ...powers({ type: 'don', toujours_actif: true, don_equipe: true }, [
    {
      id: 5451,
      nom_EN: 'Allied Spellcaster',
      nom_FR: 'Lanceur de sort allié',
      conditions: 'nls:1//',
      cond_EN: 'Caster level 1',
      cond_FR: 'NLS 1',
      ...gives({
        txtSorts: [
          'Spell resistance - +2 (competence) to overcome it beside an ally with this feat',
          "Résistance à la magie - +2 (compétence) pour la franchir à côté d'un allié qui a ce don",
        ],
      }),
      resume_EN: 'You overcome spell resistance better beside an ally who has this feat.',
      resume_FR: "Vous franchissez mieux la résistance à la magie à côté d'un allié qui a ce don.",
    },
    {
      id: 5452,
      nom_EN: 'Shielded Caster',
      nom_FR: 'Lanceur de sort protégé',
      ...gives({
        txtSorts: [
          'Concentration - +4 (competence) beside an ally with this feat',
          "Concentration - +4 (compétence) à côté d'un allié qui a ce don",
        ],
      }),
      resume_EN: '+4 on concentration checks beside an ally who has this feat.',
      resume_FR: "+4 aux tests de concentration à côté d'un allié qui a ce don.",
    },
    told('txtJS', {
      id: 5557,
      nom_EN: 'Duck and Cover',
      nom_FR: "À l'abri",
      resume_EN: 'You can use the Reflex save of an adjacent ally who has this feat, and fall prone.',
      resume_FR:
        "Vous pouvez prendre le résultat du jet de Réflexes d'un allié adjacent qui a ce don, et tombez à terre.",
    }),
  ]),
];
