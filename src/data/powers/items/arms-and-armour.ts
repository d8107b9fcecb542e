import { asking, gives } from '../effects';
import { charismaSkills, limited, magic, onDemand, onWeapon } from './item-rows';

/** Weapons, armors and shields that have a name of their own. */

export const armsAndArmour = [
  ...onWeapon('Dist', [
    { id: 1556, nom_EN: 'Sworn Enemy of the Oathbow', nom_FR: 'Ennemi juré de l&apos;arc du serment' },
    { id: 1557, nom_EN: 'Non Sworn Enemy of the Oathbow', nom_FR: 'Autre ennemi que celui de l&apos;arc du serment' },
  ]),
  ...onDemand([
    { id: 1558, nom_EN: 'Oathbow (enemy sworn)', nom_FR: 'Arc du serment (ennemi désigné)', ...asking('base') },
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
      nom_FR: 'Lame porte-bonheur',
      ...limited({
        JS_cha: 1,
        txtComb: [
          'Luck Blade - 1/day, you can reroll a roll that you just made',
          'Lame porte-bonheur - 1/j, vous pouvez relancer un jet que vous venez de faire',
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
          'Brise-lames - avec Destruction supérieure, +4 aux tentatives de destruction contre les armes',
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
      nom_FR: 'Lame solaire',
      ...gives({
        txtComb: [
          'Sun Blade - once a day, it sheds bright light for 10 rounds',
          'Lame solaire - une fois par jour, elle émet une vive lumière pendant 10 rounds',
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
      nom_FR: 'Crevice de chance',
      ...limited(
        {
          txtComb: [
            'Banded Mail of Luck - 1/week, you can make the attacker reroll an attack that hit you',
            'Crevice de chance - 1/semaine, vous pouvez faire relancer une attaque qui vous a touché',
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
      nom_FR: 'Harnois de rapidité en mithral',
      ...limited({
        txtComb: [
          'Mithral Full Plate of Speed - haste, 10 rounds a day, as a free action',
          'Harnois de rapidité en mithral - rapidité, 10 rounds par jour, par une action libre',
        ],
      }),
    },
    { id: 1641, nom_EN: 'Winged Shield', nom_FR: 'Bouclier ailé', ...gives({ pou_mag: '5///1j_2599,' }) },
    {
      id: 1642,
      nom_EN: 'Shield, Lion&apos;s',
      nomV_EN: 'Lion&apos;s Shield',
      nom_FR: 'Bouclier du lion',
      ...gives({
        txtComb: [
          "Lion's Shield - 3/day, the lion bites (2d6) with your base attack, as a free action",
          'Bouclier du lion - 3/j, le lion mord (2d6) avec votre BBA, par une action libre',
        ],
      }),
    },
  ]),
];
