/*
 * Lists the powers of the boreal bloodline, its features first and then an effect that can be in
 * force. Features are grouped by kind of ability and carry the bloodline's code in each row. The
 * effect comes from effects instead, with the type 'activeDon' and no lignage.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, effects, features, manyADay } from '../features';

/**
 * Snow Shroud occurs twice under the same names, so tell the rows apart by id: 6344 is the
 * feature, whose summary speaks of sight in falling snow, and 6348 is the effect, with the
 * whirling snow that hides and protects. Icewalker has '[lignage]' in nom_FR, and nomV_FR holds
 * the French name without it.
 */
export const borealPowers: readonly PouvoirRow[] = [
  ...features('Nat', [
    { id: 6347, nom_EN: 'Bloodline Arcana [Boreal]', nom_FR: 'Arcanes de lignage [Boréal]', ...attack, lignage: '68,' },
  ]),
  ...features('Mag', [
    told('txtComb', {
      id: 6342,
      nom_EN: 'Cold Steel',
      nom_FR: 'Acier froid',
      ...manyADay,
      lignage: '68,',
      resume_EN: 'A weapon or 50 pieces of ammunition that you touch deal cold damage.',
      resume_FR: 'Une arme ou 50 munitions que vous touchez infligent des dégâts de froid.',
    }),
  ]),
  ...features('Ext', [
    {
      id: 6343,
      nom_EN: 'Icewalker',
      nom_FR: 'Marche sur la glace [lignage]',
      nomV_FR: 'Marche sur la glace',
      ...defence,
      lignage: '68,',
    },
    {
      id: 6346,
      nom_EN: 'Child of Ancient Winters',
      nom_FR: 'Fils des hivers ancestraux',
      ...defence,
      lignage: '68,',
      ...gives({
        res_froid: 99,
        vul_feu: true,
        imm_fatigue: true,
        imm_epuisement: true,
        imm_attaques_sournoises: true,
        imm_coups_critiques: true,
      }),
    },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 6344,
      nom_EN: 'Snow Shroud',
      nom_FR: 'Linceul de neige',
      ...daily,
      lignage: '68,',
      resume_EN: 'Falling snow does not hinder your sight.',
      resume_FR: 'La neige qui tombe ne gêne pas votre vue.',
    }),
    { id: 6345, nom_EN: 'Blizzard', nom_FR: 'Blizzard', lignage: '68,' },
  ]),
  ...effects(
    'Sur',
    [
      {
        id: 6348,
        nom_EN: 'Snow Shroud',
        nom_FR: 'Linceul de neige',
        resume_EN: 'Whirling snow hides you, halves fire damage and chills whoever strikes you.',
        resume_FR:
          'Un tourbillon de neige vous cache, réduit de moitié les dégâts de feu et glace quiconque vous frappe.',
      },
    ],
    { type: 'activeDon' },
  ),
];
