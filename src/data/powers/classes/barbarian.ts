import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, choices, defence, effects, features } from '../features';

/** What barbarians gain by level beside rage, and what their archetypes put in its place. */
export const barbarianPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 1215, nom_EN: 'Damage Reduction', nom_FR: 'Réduction des dégâts', ...defence },
    { id: 1216, nom_EN: 'Greater Rage', nom_FR: 'Rage supérieure' },
    {
      id: 1217,
      nom_EN: 'Indomitable Will',
      nom_FR: 'Volonté indomptable',
      ...defence,
      ...gives({
        txtJS: [
          'When raging - +4 on Will saves against enchantments',
          'En rage - +4 aux jets de Volonté contre les enchantements',
        ],
      }),
    },
    {
      id: 1218,
      nom_EN: 'Tireless Rage',
      nom_FR: 'Rage infatigable',
      ...gives({
        txtComb: ['Rage - you are not fatigued when it ends', "Rage - vous n'êtes pas fatigué quand elle s'achève"],
      }),
    },
    { id: 1219, nom_EN: 'Mighty Rage', nom_FR: 'Rage dévastatrice' },
    { id: 1248, nom_EN: 'Naked Courage', nom_FR: 'Courage à nu', ...defence },
    { id: 1249, nom_EN: 'Natural Toughness', nom_FR: 'Résistance naturelle', ...defence },
    {
      id: 1250,
      nom_EN: 'Raging Drunk',
      nom_FR: 'Ivresse enragée',
      ...gives({
        txtComb: [
          'When raging - drinking a potion or alcohol is a move action',
          "En rage - boire une potion ou de l'alcool est une action de mouvement",
        ],
      }),
    },
    { id: 1251, nom_EN: 'Destructive', nom_FR: 'Destructeur' },
    { id: 1252, nom_EN: 'Battle Scavenger', nom_FR: 'Récupérateur de guerre' },
    { id: 1253, nom_EN: 'Elemental Fury', nom_FR: 'Fureur élémentaire', ...attack },
    { id: 1254, nom_EN: 'Fast Rider', nom_FR: 'Cavalier rapide' },
    { id: 1255, nom_EN: 'Bestial Mount', nom_FR: 'Monture bestiale' },
    { id: 1259, nom_EN: 'Skilled Thrower', nom_FR: 'Lanceur habile' },
    { id: 1260, nom_EN: 'Savage Grapple', nom_FR: 'Lutte sauvage' },
    { id: 1262, nom_EN: 'Savage Grapple, Improved', nom_FR: 'Lutte sauvage supérieure', evolution_de: '1260,' },
  ]),
  ...choices('Ext', [{ id: 1261, nom_EN: 'Pit Fighter', nom_FR: 'Guerrier de la fosse', toujours_actif: true }]),
  ...effects('Ext', [
    {
      id: 6110,
      nom_EN: 'Mounted Fury',
      nom_FR: 'Furie montée',
      type: 'activeDon',
      activation_utile: false,
      toujours_actif: true,
    },
  ]),
];
