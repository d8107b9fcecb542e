import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { magic, onDemand } from './item-rows';

/** What wondrous items do that are used up. */
export const consumablePowers: readonly PouvoirRow[] = [
  ...onDemand([
    { id: 1761, nom_EN: 'Elixir of Hiding', nom_FR: 'Élixir de furtivité', ...gives({ discretion_apt: 10 }) },
    { id: 1762, nom_EN: 'Elixir of Tumbling', nom_FR: 'Élixir d&apos;acrobaties', ...gives({ acrobaties_apt: 10 }) },
    { id: 1763, nom_EN: 'Elixir of Swimming', nom_FR: 'Élixir de nage', ...gives({ natation_apt: 10 }) },
    { id: 1764, nom_EN: 'Elixir of Vision', nom_FR: "Élixir d'acuité visuelle", ...gives({ perception_apt: 10 }) },
    {
      id: 1790,
      nom_EN: 'Salve of Slipperiness',
      nom_FR: "Onguent d'insaisissabilité",
      ...gives({
        lutte_DMD: 10,
        evasion_apt: 20,
        txtComb: [
          'Salve of Slipperiness - webs, ropes and bonds do not hold you',
          "Onguent d'insaisissabilité - toiles, cordes et liens ne vous retiennent pas",
        ],
      }),
    },
    { id: 1800, nom_EN: 'Dust of Appearance', nom_FR: 'Poudre d&apos;apparition', ...gives({ discretion: -30 }) },
    {
      id: 1984,
      nom_EN: 'Candle of Invocation',
      nom_FR: 'Cierge d&apos;invocation',
      ...gives({ JS_mor: 2, attaque_mor: 2, comp_glob_mor: 2 }),
    },
    { id: 1985, nom_EN: 'Candle of Invocation (cleric)', nom_FR: 'Cierge d&apos;invocation (prêtre)' },
  ]),
  ...magic([
    { id: 1812, nom_EN: 'Candle of Truth', nom_FR: 'Cierge de vérité', ...gives({ pou_mag: '3///v_3085d13,' }) },
    {
      id: 1821,
      nom_EN: 'Dust of Disappearance',
      nom_FR: 'Poudre de disparition',
      ...gives({
        txtComb: [
          'Dust of Disappearance - once, invisible for 2d6 rounds, even while attacking',
          'Poudre de disparition - une fois, invisible pendant 2d6 rounds, même en attaquant',
        ],
      }),
    },
    {
      id: 1956,
      nom_EN: 'Incense of Meditation',
      nom_FR: 'Encens de méditation',
      ...gives({
        txtSorts: [
          'Metamagic - divine spells prepared while it burns are maximized for 24 hours',
          'Métamagie - les sorts divins préparés pendant sa combustion sont au maximum pendant 24 heures',
        ],
      }),
    },
    {
      id: 1983,
      nom_EN: 'Deck of Illusions',
      nom_FR: 'Cartes fantasmagoriques',
      ...gives({
        txtComb: [
          'Illusions - a card thrown down becomes the image of the creature it shows',
          "Illusions - une carte jetée au sol devient l'image de la créature représentée",
        ],
      }),
    },
  ]),
];
