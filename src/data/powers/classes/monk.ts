import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting } from '../effects';
import { attack, choices, daily, defence, effects, features, meleeMode, namesake, rangedMode } from '../features';

/** What monks gain by level, and what their archetypes put in its place. */
export const monkPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [
    { id: 21, nom_EN: 'Bonus Feat [Monk]', nom_FR: 'Don supplémentaire [Moine]' },
    { id: 6555, nom_EN: 'Point Blank Master', nom_FR: 'Maître du tir à bout portant' },
  ]),
  ...features('Ext', [
    { id: 22, nom_EN: 'Flurry of Blows', nom_FR: 'Déluge de coups', ...attack, ...meleeMode },
    { id: 23, nom_EN: 'Stunning Fist', nom_FR: 'Coup étourdissant', ...attack, ...daily },
    { id: 3613, nom_EN: 'AC Bonus', nom_FR: 'Bonus à la CA', ...defence },
    { id: 3614, ...namesake('Fast Movement', 'Déplacement accéléré', 'monk', 'moine') },
    { id: 3615, nom_EN: 'Maneuver Training', nom_FR: 'Entraînement aux manœuvres' },
    {
      id: 3616,
      nom_EN: 'Still Mind',
      nom_FR: 'Sérénité',
      ...defence,
      ...gives({ txtJS: ['Still Mind - +2 against enchantments', 'Sérénité - +2 contre les enchantements'] }),
    },
    { id: 3618, nom_EN: 'Slow Fall', nom_FR: 'Chute ralentie' },
    { id: 3622, nom_EN: 'High Jump', nom_FR: 'Sauts puissants' },
    { id: 3623, nom_EN: 'Purity of Body', nom_FR: 'Pureté physique', ...defence, ...gives({ imm_maladies: true }) },
    { id: 3627, nom_EN: 'Diamond Soul', nom_FR: 'Âme de diamant', ...defence },
    {
      id: 3630,
      nom_EN: 'Tongue of the Sun and Moon',
      nom_FR: 'Langage du soleil et de la lune',
      ...gives({
        txtComp: [
          'Tongue of the Sun and Moon - you can speak with every living creature',
          'Langage du soleil et de la lune - vous pouvez parler avec toute créature vivante',
        ],
      }),
    },
    { id: 3632, nom_EN: 'Perfect Self', nom_FR: "Perfection de l'être", ...defence, ...gives({ RD_chaos: 10 }) },
    { id: 6550, nom_EN: 'Way of the Weapon Master', nom_FR: "Voie de l'adepte des armes" },
    {
      id: 6551,
      nom_EN: 'Uncanny Initiative',
      nom_FR: 'Initiative instinctive',
      ...gives({
        txtComb: [
          'Uncanny Initiative - you can treat your initiative roll as a 20',
          "Initiative instinctive - vous pouvez considérer votre jet d'initiative comme un 20",
        ],
      }),
    },
    {
      id: 6552,
      nom_EN: 'Pure Power',
      nom_FR: 'Pouvoir pur',
      ...gives({ force_inn: 2, dexterite_inn: 2, sagesse_inn: 2 }),
    },
    { id: 6553, nom_EN: 'Way of the Bow', nom_FR: "Voie de l'arc" },
    { id: 6554, nom_EN: 'Zen Archery', nom_FR: "Tir à l'arc zen" },
    {
      id: 6557,
      nom_EN: 'Reflexive Shot',
      nom_FR: 'Tir réflexe',
      ...attack,
      ...gives({
        txtComb: [
          'Reflexive Shot - you can make attacks of opportunity with arrows',
          "Tir réflexe - vous pouvez porter des attaques d'opportunité avec des flèches",
        ],
      }),
    },
    { id: 6563, nom_EN: 'Drunken Resilience', nom_FR: "Résilience de l'ivrogne", ...defence },
    {
      id: 6568,
      nom_EN: 'Weapon and Armor Proficiency [Monk of the Empty Hand]',
      nom_FR: 'Port des armes et des armures [Moine à la main vide]',
      ...attack,
    },
    {
      id: 6569,
      nom_EN: 'Versatile Improvisation',
      nom_FR: 'Improvisation polyvalente',
      ...attack,
      ...gives({
        txtComb: [
          'Versatile Improvisation - an improvised weapon deals bludgeoning, piercing or slashing damage as you choose',
          'Improvisation polyvalente - une arme improvisée inflige des dégâts contondants, perforants ou tranchants, à votre choix',
        ],
      }),
    },
    { id: 6572, nom_EN: 'Iron Monk', nom_FR: 'Moine de fer', ...defence, ...granting('1486,') },
    { id: 6573, nom_EN: 'Bastion Stance', nom_FR: 'Posture du bastion', ...defence },
    { id: 6574, nom_EN: 'Iron Limb Defense', nom_FR: 'Défense des membres de fer', ...defence },
    { id: 6575, nom_EN: 'Adamantine Monk', nom_FR: "Moine d'adamantium", ...defence },
    {
      id: 6576,
      nom_EN: 'Vow of Silence',
      nom_FR: 'Vœu de silence',
      ...gives({
        txtComp: [
          'Vow of Silence - +4 on Stealth, Perception and Sense Motive checks while you keep silent',
          'Vœu de silence - +4 aux tests de Discrétion, de Perception et de Psychologie tant que vous gardez le silence',
        ],
      }),
    },
    { id: 6583, nom_EN: 'Immortality', nom_FR: 'Immortalité' },
    { id: 6598, nom_EN: 'Learned Master', nom_FR: 'Maître érudit' },
    {
      id: 8204,
      nom_EN: 'Pain Points',
      nom_FR: 'Points de douleur',
      ...attack,
      ...gives({
        txtComb: [
          'Pain Points - +1 to confirm critical hits with unarmed strikes, and to the DC of stunning fist',
          'Points de douleur - +1 pour confirmer les critiques à mains nues et au DD du coup étourdissant',
        ],
      }),
    },
    {
      id: 8205,
      ...namesake('Exploit Weakness', 'Exploitation des faiblesses', 'martial artist', 'artiste martial'),
      ...attack,
      ...gives({
        txtComb: [
          'Exploit Weakness - a Wisdom check as a swift action lets you ignore hardness and damage reduction for a turn',
          'Exploitation des faiblesses - un test de Sagesse par une action rapide vous fait ignorer solidité et réduction de dégâts pendant un tour',
        ],
      }),
    },
    { id: 8206, nom_EN: 'Martial Arts Master', nom_FR: 'Maître des arts martiaux' },
    { id: 8207, nom_EN: 'Extreme Endurance', nom_FR: 'Endurance extrême', ...defence, ...gives({ imm_fatigue: true }) },
    { id: 8208, nom_EN: 'Physical Resistance', nom_FR: 'Résistance physique', ...defence },
    { id: 8209, nom_EN: 'Bonded Mind', nom_FR: 'Esprit lié' },
    { id: 8210, nom_EN: 'Greater Defense', nom_FR: 'Défense supérieure', ...defence },
  ]),
  ...features('Sur', [
    { id: 3617, nom_EN: 'Ki Pool', nom_FR: 'Réserve de ki', ...defence, ...daily },
    {
      id: 3619,
      nom_EN: 'Ki Pool (additional attack)',
      nom_FR: 'Réserve de ki (attaque supplémentaire)',
      activation_utile: true,
    },
    { id: 3624, nom_EN: 'Wholeness of Body', nom_FR: 'Plénitude physique' },
    { id: 3625, nom_EN: 'Diamond Body', nom_FR: 'Corps de diamant', ...defence, ...gives({ imm_poison: true }) },
    { id: 3626, nom_EN: 'Abundant Step', nom_FR: 'Pas chassé' },
    { id: 3628, nom_EN: 'Quivering Palm', nom_FR: 'Paume vibratoire', ...attack, ...daily },
    { id: 3631, nom_EN: 'Empty Body', nom_FR: "Désertion de l'âme" },
    { id: 6556, nom_EN: 'Ki Arrows', nom_FR: 'Flèches ki', ...attack, ...rangedMode },
    { id: 6558, ...namesake('Trick Shot', 'Astuce de tir', 'monk', 'moine'), ...attack },
    {
      id: 6559,
      nom_EN: 'Ki Focus Bow',
      nom_FR: 'Arc focalisateur de ki',
      ...attack,
      ...gives({
        txtComb: [
          'Ki Focus Bow - your arrows carry your ki strikes',
          'Arc focalisateur de ki - vos flèches portent vos frappes ki',
        ],
      }),
    },
    { id: 6560, nom_EN: 'Drunken Ki', nom_FR: "Ki de l'ivrogne" },
    { id: 6561, nom_EN: 'Drunken Strength', nom_FR: "Force de l'ivrogne" },
    { id: 6562, nom_EN: 'Drunken Courage', nom_FR: "Courage de l'ivrogne", ...defence },
    { id: 6564, nom_EN: 'Firewater Breath', nom_FR: "Souffle d'eau-de-feu", ...attack },
    { id: 6565, nom_EN: 'Ancient Healing Hand', nom_FR: 'Antique main qui guérit' },
    { id: 6566, nom_EN: 'Ki Sacrifice', nom_FR: 'Sacrifice de ki' },
    { id: 6567, nom_EN: 'True Sacrifice', nom_FR: 'Véritable sacrifice' },
    { id: 6570, nom_EN: 'Ki Pool [Monk of the Empty Hand]', nom_FR: 'Réserve de ki [Moine à la main vide]' },
    { id: 6571, nom_EN: 'Ki Weapons', nom_FR: 'Armes ki' },
    { id: 6580, nom_EN: 'Elemental Fist', nom_FR: 'Poing élémentaire', ...attack },
    { id: 6581, nom_EN: 'Slow Time', nom_FR: 'Ralentissement du temps' },
    { id: 6591, nom_EN: 'Steal Ki', nom_FR: 'Subtilisation de ki' },
    { id: 6592, nom_EN: 'Life Funnel', nom_FR: 'Siphon de vie' },
    { id: 6593, nom_EN: 'Life from a Stone', nom_FR: 'Vie tirée de la pierre' },
    { id: 6594, nom_EN: 'Sipping Demon', nom_FR: 'Démon assoiffé' },
    { id: 6596, nom_EN: 'Touch of Surrender', nom_FR: 'Toucher de la reddition', ...attack },
    { id: 6597, nom_EN: 'Touch of Peace', nom_FR: 'Toucher de la paix', ...attack, ...daily },
    { id: 6599, nom_EN: 'Ki Mystic', nom_FR: 'Mystique du ki' },
    { id: 6600, nom_EN: 'Mystic Insight', nom_FR: 'Intuition du mystique' },
    { id: 6601, nom_EN: 'Mystic Visions', nom_FR: 'Visions du mystique' },
    { id: 6602, nom_EN: 'Mystic Prescience', nom_FR: 'Prescience du mystique', ...defence },
    { id: 6603, nom_EN: 'Mystic Persistence', nom_FR: 'Persévérance du mystique' },
  ]),
  ...choices('Sur', [{ id: 6582, nom_EN: 'Aspect Master', nom_FR: 'Maître des aspects', base_de_deroulement: true }]),
  ...effects('Ext', [
    { id: 6577, nom_EN: 'Iron Limb Defense', nom_FR: 'Défense des membres de fer', variable_a_entrer: 'ki' },
    { id: 6578, nom_EN: 'Adamantine Monk', nom_FR: "Moine d'adamantium" },
  ]),
  ...features(
    'Sur',
    [
      { id: 6584, nom_EN: 'Aspect of the Carp', nom_FR: 'Aspect de la carpe' },
      { id: 6585, nom_EN: 'Aspect of the Owl', nom_FR: 'Aspect du hibou' },
      { id: 6586, nom_EN: 'Aspect of the Ki-Rin', nom_FR: 'Aspect du ki-rin' },
      { id: 6587, nom_EN: 'Aspect of the Oni', nom_FR: "Aspect de l'oni" },
      { id: 6588, nom_EN: 'Aspect of the Monkey', nom_FR: 'Aspect du singe' },
      { id: 6589, nom_EN: 'Aspect of the Tiger', nom_FR: 'Aspect du tigre', ...daily },
    ],
    { deroule_sur_pouId: 6582 },
  ),
];
