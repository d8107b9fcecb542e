/*
 * Lists the dragon disciple's powers, with one choice that unfolds into ten rows, one for each
 * dragon colour. Row 4065 marks itself as the base with base_de_deroulement, and the last group
 * gives its rows deroule_sur_pouId 4065 through one shared object. The summary about levels adding
 * to sorcerer levels stands on the base row alone.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, lasting } from '../../effects';
import { attack, choices, features, namesake } from '../../features';

/**
 * The number 4065 appears twice, as the id of the base and in the shared object, and both must
 * change together or the colours lose their parent. A new colour needs only an id and two names in
 * the last group. In row 4083 particularite stands after the spreads, so false holds whatever they
 * contain. Its id list '3314,' is text with a closing comma, unlike the plain number in
 * deroule_sur_pouId.
 */
export const dragonDisciplePowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4080, nom_EN: 'Breath Weapon', nom_FR: 'Souffle', particularite: false },
    {
      id: 4083,
      ...namesake('Wings', 'Ailes', 'dragon disciple', 'disciple draconien'),
      ...granting('3314,'),
      particularite: false,
    },
  ]),
  ...features('Mag', [{ id: 4082, nom_EN: 'Dragon Form', nom_FR: 'Forme draconienne' }]),
  ...features('Ext', [
    { id: 4076, nom_EN: 'Natural Armor Increase', nom_FR: "Augmentation de l'armure naturelle" },
    { id: 4077, nom_EN: 'Ability Boost', nom_FR: 'Augmentation de caractéristique', ...gives(lasting) },
    { id: 4079, nom_EN: 'Dragon Bite', nom_FR: 'Morsure de dragon', ...attack },
    { id: 4081, nom_EN: 'Blindsense', nom_FR: 'Perception aveugle' },
  ]),
  ...choices('Ext', [
    {
      id: 4065,
      nom_EN: 'Blood of Dragons',
      nom_FR: 'Sang des dragons',
      resume_EN: 'Your levels in this class add to your sorcerer levels for the powers of a draconic bloodline.',
      resume_FR:
        "Vos niveaux dans cette classe s'ajoutent à ceux d'ensorceleur pour les pouvoirs d'un lignage draconique.",
      base_de_deroulement: true,
    },
    { id: 4078, ...namesake('Bloodline Feat', 'Don de lignage', 'dragon disciple', 'disciple draconien') },
  ]),
  ...features(
    'Ext',
    [
      { id: 4066, nom_EN: 'Blood of Dragons [Black]', nom_FR: 'Sang des dragons [Noir]' },
      { id: 4067, nom_EN: 'Blood of Dragons [Blue]', nom_FR: 'Sang des dragons [Bleu]' },
      { id: 4068, nom_EN: 'Blood of Dragons [Green]', nom_FR: 'Sang des dragons [Vert]' },
      { id: 4069, nom_EN: 'Blood of Dragons [Red]', nom_FR: 'Sang des dragons [Rouge]' },
      { id: 4070, nom_EN: 'Blood of Dragons [White]', nom_FR: 'Sang des dragons [Blanc]' },
      { id: 4071, nom_EN: 'Blood of Dragons [Brass]', nom_FR: 'Sang des dragons [Airain]' },
      { id: 4072, nom_EN: 'Blood of Dragons [Bronze]', nom_FR: 'Sang des dragons [Bronze]' },
      { id: 4073, nom_EN: 'Blood of Dragons [Copper]', nom_FR: 'Sang des dragons [Cuivre]' },
      { id: 4074, nom_EN: 'Blood of Dragons [Gold]', nom_FR: 'Sang des dragons [Or]' },
      { id: 4075, nom_EN: 'Blood of Dragons [Silver]', nom_FR: 'Sang des dragons [Argent]' },
    ],
    { deroule_sur_pouId: 4065 },
  ),
];
