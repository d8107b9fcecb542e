import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake, powers } from '../features';
import { trained } from './trained';

/** Traits from growing up among one people. */
export const racialTraits: readonly PouvoirRow[] = powers(
  { type: 'trait', type_de_trait: 'racial', toujours_actif: true },
  [
    {
      id: 8090,
      nom_EN: 'Lantern Spirit',
      nom_FR: 'Esprit de lanterne',
      trait_race: 9,
      resume_EN: 'You can use continual flame as a move action.',
      resume_FR: 'Vous lancez flamme éternelle par une action de mouvement.',
    },
    {
      id: 8094,
      nom_EN: 'Toxophilite',
      nom_FR: 'Archer céleste',
      trait_race: 9,
      resume_EN: '+2 on rolls to confirm critical hits with bows.',
      resume_FR: "+2 aux jets de confirmation des critiques à l'arc.",
    },
    {
      id: 8096,
      nom_EN: 'Pyromancer',
      nom_FR: 'Pyromancien',
      trait_race: 9,
      resume_EN: 'Your fire spells deal 1 more damage.',
      resume_FR: 'Vos sorts de feu infligent 1 point de dégâts de plus.',
    },
    {
      id: 4286,
      nom_EN: 'Animal Friend',
      nom_FR: 'Ami des animaux',
      trait_race: 4,
      ...gives({
        comp_de_classe: '10,',
        txtJS: [
          'Will - +1 (trait) with an animal within 30 feet that is not hostile',
          'Volonté - +1 (trait) avec un animal non hostile à 9 m ou moins',
        ],
      }),
      resume_EN: '+1 on Will saves near a friendly animal; Handle Animal is a class skill for you.',
      resume_FR: "+1 aux jets de Volonté près d'un animal amical ; Dressage est une compétence de classe pour vous.",
    },
    {
      id: 4287,
      nom_EN: 'Brute',
      nom_FR: 'Brute',
      trait_race: 2,
      ...trained(1, 'intimidation'),
      resume_EN: '+1 on Intimidate checks, a class skill for you.',
      resume_FR: "+1 aux tests d'Intimidation, compétence de classe pour vous.",
    },
    {
      id: 4288,
      nom_EN: 'Elven Reflexes',
      nom_FR: 'Réflexes elfiques',
      trait_race: 1,
      ...gives({ initiative_trait: 2 }),
      resume_EN: '+2 on initiative checks.',
      resume_FR: "+2 aux tests d'initiative.",
    },
    {
      id: 4289,
      nom_EN: 'Failed Apprentice',
      nom_FR: 'Apprenti raté',
      trait_race: 1,
      ...gives({ txtJS: ['Arcane spells - +1 (trait)', 'Sorts profanes - +1 (trait)'] }),
      resume_EN: '+1 on saves against arcane spells.',
      resume_FR: '+1 aux jets de sauvegarde contre les sorts profanes.',
    },
    {
      id: 4290,
      nom_EN: 'Forlorn',
      nom_FR: 'Délaissé',
      trait_race: 3,
      ...gives({ JS_Vig_tra: 1 }),
      resume_EN: '+1 on Fortitude saves.',
      resume_FR: '+1 aux jets de Vigueur.',
    },
    {
      id: 4291,
      nom_EN: 'Freedom Fighter',
      nom_FR: 'Combattant de la liberté',
      trait_race: 5,
      ...gives({
        comp_de_classe: '8,',
        txtComp: [
          'All skills - +1 (trait) while you escape from capture or captivity',
          'Toutes les compétences - +1 (trait) quand vous fuyez une capture ou une captivité',
        ],
        txtComb: [
          'Escaping from captivity - +1 (trait) on attack rolls',
          "Fuite d'une captivité - +1 (trait) aux jets d'attaque",
        ],
      }),
      resume_EN: '+1 on attack rolls and skill checks while you escape; Escape Artist is a class skill for you.',
      resume_FR:
        "+1 aux jets d'attaque et aux tests de compétence lors d'une évasion ; Évasion est une compétence de classe pour vous.",
    },
    {
      id: 4292,
      nom_EN: 'Goldsniffer',
      nom_FR: "Renifleur d'or",
      trait_race: 7,
      ...gives({
        txtComp: [
          'Perception - +2 (trait) to notice metals, jewels and gems',
          'Perception - +2 (trait) pour remarquer métaux, bijoux et gemmes',
        ],
      }),
      resume_EN: '+2 on Perception checks to notice metals and gems.',
      resume_FR: '+2 aux tests de Perception pour remarquer métaux et gemmes.',
    },
    {
      id: 4293,
      nom_EN: 'Outcast',
      nom_FR: 'Paria',
      trait_race: 2,
      ...trained(1, 'survie'),
      resume_EN: '+1 on Survival checks, a class skill for you.',
      resume_FR: '+1 aux tests de Survie, compétence de classe pour vous.',
    },
    {
      id: 4294,
      nom_EN: 'Rapscallion',
      nom_FR: 'Garnement',
      trait_race: 4,
      ...gives({ evasion_tra: 1, initiative_trait: 1 }),
      resume_EN: '+1 on Escape Artist and initiative checks.',
      resume_FR: "+1 aux tests d'Évasion et d'initiative.",
    },
    {
      id: 4295,
      ...namesake(
        'Scholar of Ruins',
        'Érudit des ruines',
        'Knowledge (dungeoneering)',
        'Connaissances (exploration souterraine)',
      ),
      trait_race: 6,
      ...trained(1, 'connaissances_exploration_souterraine', 'connaissances_geographie'),
      resume_EN: '+1 on Knowledge (dungeoneering) and (geography) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (exploration souterraine) et (géographie) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4296,
      ...namesake('Scholar of Ruins', 'Érudit des ruines', 'Knowledge (geography)', 'Connaissances (géographie)'),
      trait_race: 6,
      ...trained(1, 'connaissances_geographie', 'connaissances_exploration_souterraine'),
      resume_EN: '+1 on Knowledge (dungeoneering) and (geography) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (exploration souterraine) et (géographie) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4297,
      nom_EN: 'Tunnel Fighter',
      nom_FR: 'Combattant des tunnels',
      trait_race: 7,
      ...gives({
        txtComb: [
          'Underground - +2 (trait) on initiative checks, +1 (trait) damage on critical hits',
          "Sous terre - +2 (trait) aux tests d'initiative, +1 (trait) aux dégâts des critiques",
        ],
      }),
      resume_EN: 'Underground, +2 on initiative checks and +1 damage on critical hits.',
      resume_FR: "Sous terre, +2 aux tests d'initiative et +1 aux dégâts des critiques.",
    },
    {
      id: 4298,
      nom_EN: 'Warrior of Old',
      nom_FR: "Guerrier d'antan",
      trait_race: 3,
      ...gives({ initiative_trait: 2 }),
      resume_EN: '+2 on initiative checks.',
      resume_FR: "+2 aux tests d'initiative.",
    },
    {
      id: 4299,
      ...namesake('Well-Informed', 'Bien informé', 'Diplomacy', 'Diplomatie'),
      trait_race: 5,
      ...gives({
        comp_de_classe: '5,',
        connaissances_folklore_local_tra: 1,
        txtComp: [
          'Diplomacy - +1 (trait) to gather information',
          'Diplomatie - +1 (trait) pour recueillir des informations',
        ],
      }),
      resume_EN:
        '+1 on Diplomacy checks to gather information and on Knowledge (local) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Diplomatie pour recueillir des informations et de Connaissances (folklore local) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4300,
      ...namesake('Well-Informed', 'Bien informé', 'Knowledge (local)', 'Connaissances (folklore local)'),
      trait_race: 5,
      ...gives({
        comp_de_classe: '25,',
        connaissances_folklore_local_tra: 1,
        txtComp: [
          'Diplomacy - +1 (trait) to gather information',
          'Diplomatie - +1 (trait) pour recueillir des informations',
        ],
      }),
      resume_EN:
        '+1 on Diplomacy checks to gather information and on Knowledge (local) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Diplomatie pour recueillir des informations et de Connaissances (folklore local) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4301,
      ...namesake('World Traveler', 'Globe-trotter', 'Diplomacy', 'Diplomatie'),
      trait_race: 6,
      ...trained(1, 'diplomatie'),
      resume_EN: '+1 on Diplomacy checks, a class skill for you.',
      resume_FR: '+1 aux tests de Diplomatie, compétence de classe pour vous.',
    },
    {
      id: 4302,
      ...namesake('World Traveler', 'Globe-trotter', 'Knowledge (local)', 'Connaissances (folklore local)'),
      trait_race: 6,
      ...trained(1, 'connaissances_folklore_local'),
      resume_EN: '+1 on Knowledge (local) checks, a class skill for you.',
      resume_FR: '+1 aux tests de Connaissances (folklore local), compétence de classe pour vous.',
    },
    {
      id: 4303,
      ...namesake('World Traveler', 'Globe-trotter', 'Sense Motive', 'Psychologie'),
      trait_race: 6,
      ...trained(1, 'psychologie'),
      resume_EN: '+1 on Sense Motive checks, a class skill for you.',
      resume_FR: '+1 aux tests de Psychologie, compétence de classe pour vous.',
    },
  ],
);
