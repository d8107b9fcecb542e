import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { daily } from '../features';
import { limited, magic, onDemand, onWeapon } from './item-rows';

/** What weapons with a name of their own do. */
export const weaponPowers: readonly PouvoirRow[] = [
  ...onWeapon('Dist', [
    { id: 1556, nom_EN: 'Sworn Enemy of the Oathbow', nom_FR: 'Ennemi juré de l&apos;arc du long serment' },
    {
      id: 1557,
      nom_EN: 'Non Sworn Enemy of the Oathbow',
      nom_FR: 'Autre ennemi que celui de l&apos;arc du long serment',
    },
  ]),
  ...onDemand([
    { id: 1558, nom_EN: 'Oathbow (enemy sworn)', nom_FR: 'Arc du long serment (ennemi désigné)', ...asking('base') },
    {
      id: 1628,
      nom_EN: 'Holy Avenger (SR)',
      nom_FR: 'Épée de justice (RM)',
      variable_a_entrer: 'var',
      ...gives({}, 'RM'),
    },
  ]),
  ...magic([
    {
      id: 1623,
      nom_EN: 'Assassin&apos;s Dagger',
      nom_FR: 'Dague d&apos;assassin',
      ...gives({}, 'txtComb'),
    },
    {
      id: 1624,
      nom_EN: 'Luck Blade',
      nom_FR: 'Épée de bonne fortune',
      ...limited({
        JS_cha: 1,
        txtComb: [
          'Luck Blade - 1/day, you can reroll a roll that you just made',
          'Épée de bonne fortune - 1/j, vous pouvez relancer un jet que vous venez de faire',
        ],
      }),
    },
    { id: 1625, nom_EN: 'Mace of Terror', nom_FR: 'Masse de terreur', ...gives({ pou_mag: '13///3j_2489d16,' }) },
    {
      id: 1626,
      nom_EN: 'Shatterspike',
      nom_FR: 'Brise-lames',
      ...gives({
        txtComb: [
          'Shatterspike - with Improved Sunder, +4 on sunder attempts against weapons',
          "Brise-lames - avec Destruction d'arme supérieure, +4 aux tentatives de destruction contre les armes",
        ],
      }),
    },
    {
      id: 1627,
      nom_EN: 'Holy Avenger',
      nom_FR: 'Épée de justice',
      ...gives({}, 'RM', 'txtComb'),
    },
    {
      id: 1629,
      nom_EN: 'Nine Lives Stealer',
      nom_FR: 'Voleuse des neuf vies',
      ...gives({
        txtComb: [
          'Nine Lives Stealer - good wielders gain 2 negative levels',
          'Voleuse des neuf vies - un porteur bon subit 2 niveaux négatifs',
        ],
      }),
    },
    {
      id: 1630,
      nom_EN: 'Sun Blade',
      nom_FR: 'Épée radieuse',
      ...gives({
        txtComb: [
          'Sun Blade - once a day, it sheds bright light for 10 rounds',
          'Épée radieuse - une fois par jour, elle émet une vive lumière pendant 10 rounds',
        ],
      }),
    },
    {
      id: 1631,
      nom_EN: 'Frost Brand',
      nom_FR: 'Épée de givre',
      ...gives({
        res_feu: 10,
        txtComb: [
          'Frost Brand - puts out fires; a check of 1d20 + 14 dispels lasting fire spells',
          'Épée de givre - éteint les feux ; un test de 1d20 + 14 dissipe les sorts de feu persistants',
        ],
      }),
    },
    {
      id: 1632,
      nom_EN: 'Trident of Fish Command',
      nom_FR: 'Trident de domination aquatique',
      ...gives({
        pou_mag: '7///v_2335,///3j_3152d16,',
        txtComb: [
          'Trident of Fish Command - it charms aquatic animals only',
          'Trident de domination aquatique - il ne charme que les animaux aquatiques',
        ],
      }),
    },
    {
      id: 1633,
      nom_EN: 'Trident of Warning',
      nom_FR: 'Trident d&apos;alarme',
      ...gives({
        txtComb: [
          'Underwater - you sense hostile hunters within 680 ft',
          "Sous l'eau - vous percevez les prédateurs hostiles à 204 m",
        ],
      }),
    },
    { id: 6942, nom_EN: 'Beaststrike Club', nom_FR: 'Gourdin de la frappe bestiale', ...daily },
    { id: 6949, nom_EN: 'Undercutting Axe', nom_FR: 'Hache sapeuse' },
    { id: 6950, nom_EN: 'Spirit Blade', nom_FR: 'Lame spirituelle', ...daily },
  ]),
];
