/*
 * Supplies the drow's racial traits as bilingual rows, built once when the module loads. Each
 * literal merges shared fragments, a generated name and game effects with its own English and
 * French summaries, and standardTraits then receives the whole list along with the number 10.
 * Because the fragments are spread into plain objects, the order of keys inside a row decides
 * which value survives when two of them set the same one.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily, defence, namesake, weakness } from '../features';
import { standardTraits } from './trait-rows';

/**
 * Where a fragment is followed by an explicit key, as with daily and then typ_ExtSurMag, the
 * explicit value wins; spreading the fragment last would let its own value replace it. Flat
 * bonuses are numbers or flags, while the save bonus limited to enchantments is a note in txtJS,
 * English first and French second. Distances are stored in feet: vis_noi 120 matches the 120 feet
 * of the English summary, and the French text gives 36 m at 0.3 m per foot.
 */
export const drowTraits: readonly PouvoirRow[] = standardTraits(10, [
  {
    id: 4755,
    ...namesake('Spell Resistance', 'Résistance à la magie', 'drow', 'drow'),
    ...defence,
    resume_EN: 'Spell resistance 6 + your level.',
    resume_FR: 'Résistance à la magie de 6 + votre niveau.',
  },
  {
    id: 4756,
    ...namesake('Spell-Like Abilities', 'Pouvoirs magiques', 'drow', 'drow'),
    ...daily,
    typ_ExtSurMag: 'Mag',
    resume_EN: 'You can use dancing lights, darkness and faerie fire once per day each.',
    resume_FR: 'Vous lancez lumières dansantes, ténèbres et lueur féerique une fois par jour chacun.',
  },
  {
    id: 8221,
    ...namesake('Darkvision', 'Vision dans le noir', 'drow', 'drow'),
    typ_ExtSurMag: 'Ext',
    ...gives({ vis_noi: 120 }),
    resume_EN: 'You see in the dark up to 120 feet.',
    resume_FR: "Vous voyez dans le noir jusqu'à 36 m.",
  },
  {
    id: 8222,
    ...namesake('Light Blindness', 'Aveuglement à la lumière', 'drow', 'drow'),
    ...weakness,
    ...gives({
      txtComb: [
        'Light Blindness - sudden bright light blinds you for 1 round, and dazzles you as long as it lasts',
        "Aveuglement à la lumière - une lumière vive soudaine vous aveugle 1 round, puis vous éblouit tant qu'elle dure",
      ],
    }),
    resume_EN: 'Sudden bright light blinds you.',
    resume_FR: 'Une lumière vive soudaine vous aveugle.',
  },
  {
    id: 8223,
    ...namesake('Keen Senses', 'Sens aiguisés', 'drow', 'drow'),
    ...gives({ perception_rac: 2 }),
    resume_EN: '+2 on Perception checks.',
    resume_FR: '+2 aux tests de Perception.',
  },
  {
    id: 8224,
    ...namesake('Drow Immunities', 'Immunités des drows', 'drow', 'drow'),
    ...defence,
    ...gives({ imm_sommeil: true, txtJS: ['Enchantments - +2 (racial)', 'Enchantements - +2 (racial)'] }),
    resume_EN: 'You are immune to magical sleep, with +2 on saves against enchantments.',
    resume_FR: 'Vous êtes immunisé contre le sommeil magique, avec +2 aux jets de sauvegarde contre les enchantements.',
  },
  told('txtComb', {
    id: 8225,
    ...namesake('Poison Use', 'Utilisation du poison', 'drow', 'drow'),
    resume_EN: 'You never poison yourself by accident.',
    resume_FR: 'Vous ne vous empoisonnez jamais par accident.',
  }),
  {
    id: 8226,
    ...namesake('Weapon Familiarity', 'Armes familières', 'drow', 'drow'),
    ...gives({ exp_armes: '91,47,28,' }),
    resume_EN: 'Proficient with hand crossbows, rapiers and short swords.',
    resume_FR: 'Formé au maniement des arbalètes de poing, des rapières et des épées courtes.',
  },
]);
