/*
 * Produces one flat list of ring powers, partly written out and partly generated where rings
 * differ only by a number, an energy or a skill. The local helpers return bare rows with an id,
 * names and effects, and the outer magic call then adds the fields that mark them as permanently
 * active magic items. Plain numeric bonuses go through gives under a field name, while effects
 * that a number cannot express are carried as paired texts, English first and French second. Ids
 * are fixed by hand or counted up from a hand-written start, so the helpers rely on their callers
 * to leave enough room.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import type { BonusField } from '../../../model/pouvoir-baz';
import { gives, granting, told } from '../effects';
import { grades, limited, magic } from './item-rows';

/**
 * The order here is part of the ids, because each energy's position is added to the first id of
 * its grade: Fire is 0, Cold 1, Sonic 2, Acid 3 and Electricity 4. Reordering the entries would
 * give existing ids another energy. The three grades start at 1660, 1665 and 1670, exactly five
 * apart, so a sixth energy would make the Minor grade run into 1665, the Major fire ring. The
 * first column is the bonus field itself, and the French column carries its own preposition and
 * article.
 */
const energies = [
  ['res_feu', 'Fire', 'au feu'],
  ['res_froid', 'Cold', 'au froid'],
  ['res_son', 'Sonic', 'au son'],
  ['res_acide', 'Acid', "à l'acide"],
  ['res_elec', 'Electricity', "à l'électricité"],
] as const;

/**
 * Makes one grade of the ring for all the energies, using five consecutive ids from first. The
 * grade word is needed in both languages, since the names are put together without a guard for a
 * missing one. With 1665, Major, majeur and 20, the entry at place 3 becomes id 1668, named "Ring
 * of Energy Resistance, Major [Acid]" with the variant "Major Ring of Energy Resistance [Acid]",
 * in French "Anneau de résistance à l'acide majeur", and it gives res_acide 20.
 */
function energyResistance(first: number, grade: string, french: string, amount: number): PouvoirRow[] {
  // The computed key is what sends the same amount to a different resistance in each row: the
  // Minor cold ring passes res_froid: 10 to gives, the Greater one res_froid: 30. The spread of
  // gives comes last, so a field that it returns would replace one of the same name set above it.
  // The rows have no type or activation fields yet; they get those from magic once they are spread
  // into the exported list.
  return energies.map(([field, energy, frenchEnergy], place) => ({
    id: first + place,
    nom_EN: `Ring of Energy Resistance, ${grade} [${energy}]`,
    nomV_EN: `${grade} Ring of Energy Resistance [${energy}]`,
    nom_FR: `Anneau de résistance ${frenchEnergy} ${french}`,
    ...gives({ [field]: amount }),
  }));
}

/** A ring that helps with a skill, and its improved form. */
function skill(first: number, field: BonusField, english: string, french: string, improved = 'amélioré'): PouvoirRow[] {
  // The plain ring takes first and gives 5, the improved one takes first + 1 and gives 10 to the
  // same field. Each call thus uses two ids, which is why the calls below start at 1650, 1652 and
  // 1654, with 1656 already taken by the next ring. The French text must bring its own
  // preposition, as in "d'escalade" or "de saut", because nothing here adapts it to the following
  // vowel. The last parameter exists for the French adjective alone: climbing passes "supérieur",
  // the other two keep "amélioré", and the English name says Improved in either case.
  return [
    { id: first, nom_EN: `Ring of ${english}`, nom_FR: `Anneau ${french}`, ...gives({ [field]: 5 }) },
    {
      id: first + 1,
      nom_EN: `Ring of ${english}, Improved`,
      nomV_EN: `Improved Ring of ${english}`,
      nom_FR: `Anneau ${french} ${improved}`,
      ...gives({ [field]: 10 }),
    },
  ];
}

/**
 * The parameter name CA_par in the grades callback doubles as the bonus key through shorthand, so
 * renaming it would change which field is filled; grade 3 yields id 1645, "+3" in both names and
 * CA_par: 3. Because magic spreads each row after its defaults, a row may override them. Rows with
 * names alone, such as the Wizardry rings, still receive those defaults. Only Djinni Calling uses
 * limited here, which marks it as having daily uses. List order is kept as written and the ids
 * have gaps, so look rows up by id and not by position.
 */
export const ringPowers: readonly PouvoirRow[] = magic([
  ...grades(
    [
      [1643, 1],
      [1644, 2],
      [1645, 3],
      [1646, 4],
      [1647, 5],
    ],
    (CA_par) => ({
      nom_EN: `Ring of Protection +${CA_par}`,
      nom_FR: `Anneau de protection +${CA_par}`,
      ...gives({ CA_par }),
    }),
  ),
  {
    id: 1648,
    nom_EN: 'Ring of Feather Falling',
    nom_FR: 'Anneau de feuille morte',
    ...gives({ pou_mag: '1///c_1176,' }),
  },
  { id: 1649, nom_EN: 'Ring of Sustenance', nom_FR: 'Anneau de subsistance', ...gives({ pas_besoin_manger: true }) },
  ...skill(1650, 'escalade_apt', 'Climbing', "d'escalade", 'supérieur'),
  ...skill(1652, 'acrobaties_sauts_apt', 'Jumping', 'de saut'),
  ...skill(1654, 'natation_apt', 'Swimming', 'de nage'),
  {
    id: 1656,
    nom_EN: 'Ring of Mind Shielding',
    nom_FR: 'Anneau de barrière mentale',
    ...gives({
      txtJS: [
        'Ring of Mind Shielding - nobody reads your thoughts, your lies or your alignment',
        'Anneau de barrière mentale - nul ne lit vos pensées, vos mensonges ni votre alignement',
      ],
    }),
  },
  { id: 1657, nom_EN: 'Ring of Force Shield', nom_FR: 'Anneau de bouclier de force', ...gives({ CA_bou_force: 2 }) },
  {
    id: 1658,
    nom_EN: 'Ring of the Ram',
    nom_FR: 'Anneau du bélier',
    ...gives({
      txtComb: [
        'Ring of the Ram - 1 to 3 charges: 1d6 damage each and a bull rush, within 50 ft',
        'Anneau du bélier - 1 à 3 charges : 1d6 points de dégâts chacune et une bousculade, à 15 m',
      ],
    }),
  },
  {
    id: 1659,
    nom_EN: 'Ring of Animal Friendship',
    nom_FR: "Anneau d'amitié avec les animaux",
    ...gives({ pou_mag: '3///v_3152,' }),
  },
  ...energyResistance(1660, 'Minor', 'mineur', 10),
  ...energyResistance(1665, 'Major', 'majeur', 20),
  ...energyResistance(1670, 'Greater', 'suprême', 30),
  {
    id: 1675,
    nom_EN: 'Ring of Chameleon Power',
    nom_FR: 'Anneau du caméléon',
    ...gives({ discretion_apt: 10, pou_mag: '3///v_1143,' }),
  },
  {
    id: 1676,
    nom_EN: 'Ring of Water Walking',
    nom_FR: "Anneau de marche sur l'onde",
    ...gives({ pou_mag: '9///c_3093,' }),
  },
  {
    id: 1677,
    nom_EN: 'Ring of Invisibility',
    nom_FR: "Anneau d'invisibilité",
    ...gives({ pou_mag: '3///v_2608,' }),
  },
  { id: 1678, nom_EN: 'Ring of Wizardry I', nom_FR: 'Anneau des arcanes I' },
  { id: 1679, nom_EN: 'Ring of Wizardry II', nom_FR: 'Anneau des arcanes II' },
  { id: 1680, nom_EN: 'Ring of Wizardry III', nom_FR: 'Anneau des arcanes III' },
  { id: 1681, nom_EN: 'Ring of Wizardry IV', nom_FR: 'Anneau des arcanes IV' },
  { id: 1682, nom_EN: 'Ring of Evasion', nom_FR: "Anneau d'esquive totale", ...granting('3262,') },
  {
    id: 1683,
    nom_EN: 'Ring of X-Ray Vision',
    nom_FR: 'Anneau de rayons X',
    ...gives({
      txtComp: [
        'Perception - you see through 1 ft of stone or 1 inch of metal, within 20 ft',
        'Perception - vous voyez à travers 30 cm de pierre ou 2,5 cm de métal, à 6 m',
      ],
    }),
  },
  { id: 1684, nom_EN: 'Ring of Blinking', nom_FR: 'Anneau de clignotement', ...gives({ pou_mag: '7///v_2892,' }) },
  {
    id: 1686,
    nom_EN: 'Ring of Friend Shield',
    nom_FR: 'Anneau de protection mutuelle',
    ...gives({ pou_mag: '10///v_3081,' }),
  },
  {
    id: 1687,
    nom_EN: 'Ring of Shooting Stars',
    nom_FR: "Anneau de feu d'étoiles",
    ...gives({ pou_mag: '12///1h_1096,///1j_4385,3158,4387,///2j_1095,///3s_4386d13,' }),
  },
  { id: 1688, nom_EN: 'Ring of Telekinesis', nom_FR: 'Anneau de télékinésie', ...gives({ pou_mag: '9///v_1197,' }) },
  {
    id: 1689,
    nom_EN: 'Ring of Regeneration',
    nom_FR: 'Anneau de régénération',
    ...gives({ guerison_acceleree: 1, imm_saignement: true }),
  },
  {
    id: 1690,
    nom_EN: 'Ring of Three Wishes',
    nom_FR: 'Anneau de triple souhait',
    ...gives({
      txtComb: [
        'Ring of Three Wishes - one wish for each ruby left',
        'Anneau de triple souhait - un souhait par rubis restant',
      ],
    }),
  },
  {
    id: 1691,
    nom_EN: 'Ring of Djinni Calling',
    nom_FR: 'Anneau de convocation de djinn',
    ...limited({
      txtComb: [
        'Ring of Djinni Calling - 1/day, a djinni serves you for 1 hour',
        'Anneau de convocation de djinn - 1/j, un djinn vous sert pendant 1 heure',
      ],
    }),
  },
  told('txtComb', {
    id: 1692,
    nom_EN: 'Ring of Elemental Command [Air]',
    nom_FR: 'Anneau de contrôle des éléments [Air]',
    resume_EN:
      'Against creatures of its plane, +4 (morale) on attacks and +2 (resistance) on saves; its elementals cannot attack you.',
    resume_FR:
      'Contre les créatures de son plan, +4 (moral) aux attaques et +2 (résistance) aux JS ; ses élémentaires ne peuvent pas vous attaquer.',
    ...gives({ pou_mag: '15///v_1176,2847,1075,2574d17,///1j_1077,///2j_2475,///1s_1079,' }),
  }),
  told('txtComb', {
    id: 1693,
    nom_EN: 'Ring of Elemental Command [Earth]',
    nom_FR: 'Anneau de contrôle des éléments [Terre]',
    resume_EN:
      'Against creatures of its plane, +4 (morale) on attacks and +2 (resistance) on saves; its elementals cannot attack you.',
    resume_FR:
      'Contre les créatures de son plan, +4 (moral) aux attaques et +2 (résistance) aux JS ; ses élémentaires ne peuvent pas vous attaquer.',
    ...gives({ pou_mag: '15///v_3089,2484,2574d17,///1j_2940,///2j_2919,///1s_2897,///2s_2945,' }),
  }),
  told('txtComb', {
    id: 1694,
    nom_EN: 'Ring of Elemental Command [Fire]',
    nom_FR: 'Anneau de contrôle des éléments [Feu]',
    resume_EN:
      'Against creatures of its plane, +4 (morale) on attacks and +2 (resistance) on saves; its elementals cannot attack you.',
    resume_FR:
      'Contre les créatures de son plan, +4 (moral) aux attaques et +2 (résistance) aux JS ; ses élémentaires ne peuvent pas vous attaquer.',
    ...gives({ res_feu: 20, pou_mag: '15///v_1136,2574d17,///1j_2907,///2j_2853,2480,///2s_2671,' }),
  }),
  told('txtComb', {
    id: 1695,
    nom_EN: 'Ring of Elemental Command [Water]',
    nom_FR: 'Anneau de contrôle des éléments [Eau]',
    resume_EN:
      'Against creatures of its plane, +4 (morale) on attacks and +2 (resistance) on saves; its elementals cannot attack you.',
    resume_FR:
      'Contre les créatures de son plan, +4 (moral) aux attaques et +2 (résistance) aux JS ; ses élémentaires ne peuvent pas vous attaquer.',
    ...gives({ pou_mag: '15///c_3093,2896,///v_3064,2574d17,///1j_2602,///2s_2664,2976,' }),
  }),
  {
    id: 1696,
    nom_EN: 'Ring of Spell Turning',
    nom_FR: 'Anneau de renvoi des sorts',
    ...gives({ pou_mag: '13///3j_2691,' }),
  },
  {
    id: 1697,
    nom_EN: 'Ring of Freedom of Movement',
    nom_FR: 'Anneau de liberté de mouvement',
    ...gives({ pou_mag: '7///c_1685,' }),
  },
  {
    id: 6954,
    nom_EN: 'Ring of Maniacal Devices',
    nom_FR: 'Anneau des objets déments',
    ...gives({ sabotage_apt: 5, artisanat_pieges_apt: 5 }),
  },
  told('txtSorts', {
    id: 6956,
    nom_EN: 'Ring of Forcefangs',
    nom_FR: 'Anneau des crocs de force',
    resume_EN: 'Absorbs force spells cast at you, up to 9 levels; each level stored pays for one magic missile.',
    resume_FR:
      "Absorbe les sorts de force qui vous visent, jusqu'à 9 niveaux ; chaque niveau stocké paie un projectile magique.",
    ...gives({ pou_mag: '9///v_1138,' }),
  }),
  told('txtComb', {
    id: 6957,
    nom_EN: 'Ring of Revelation, Lesser',
    nom_FR: 'Anneau de révélation inférieur',
    resume_EN: 'An oracle of its mystery gains the revelation that it holds.',
    resume_FR: "Un oracle de son mystère gagne la révélation que l'objet renferme.",
  }),
  told('txtComb', {
    id: 6958,
    nom_EN: 'Ring of Revelation, Greater',
    nom_FR: 'Anneau de révélation supérieur',
    resume_EN: 'An oracle of its mystery gains the revelation that it holds.',
    resume_FR: "Un oracle de son mystère gagne la révélation que l'objet renferme.",
  }),
  told('txtComb', {
    id: 6959,
    nom_EN: 'Ring of Revelation, Superior',
    nom_FR: 'Anneau de révélation suprême',
    resume_EN: 'An oracle of its mystery gains the revelation that it holds.',
    resume_FR: "Un oracle de son mystère gagne la révélation que l'objet renferme.",
  }),
  told('txtComb', {
    id: 9004,
    nom_EN: 'Ring of Counterspells',
    nom_FR: 'Anneau de contresort',
    resume_EN: 'Holds one spell up to level 6, and counters it when it is cast at you.',
    resume_FR: "Contient un sort jusqu'au niveau 6 et le contre quand il vous vise.",
  }),
  told('txtComb', {
    id: 9005,
    nom_EN: 'Ring of Spell Storing, Minor',
    nomV_EN: 'Minor Ring of Spell Storing',
    nom_FR: 'Anneau de stockage de sorts mineur',
    resume_EN: 'Holds 3 levels of spells that you can cast.',
    resume_FR: 'Contient 3 niveaux de sorts que vous pouvez lancer.',
  }),
  told('txtComb', {
    id: 9006,
    nom_EN: 'Ring of Spell Storing',
    nom_FR: 'Anneau de stockage de sorts',
    resume_EN: 'Holds 5 levels of spells that you can cast.',
    resume_FR: 'Contient 5 niveaux de sorts que vous pouvez lancer.',
  }),
  told('txtComb', {
    id: 9007,
    nom_EN: 'Ring of Spell Storing, Major',
    nomV_EN: 'Major Ring of Spell Storing',
    nom_FR: 'Anneau de stockage de sorts majeur',
    resume_EN: 'Holds 10 levels of spells that you can cast.',
    resume_FR: 'Contient 10 niveaux de sorts que vous pouvez lancer.',
  }),
]);
