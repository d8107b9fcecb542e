/*
 * Holds the six Maestro powers in a single features call, which receives the kind 'Sur' and the
 * common lignage once for the whole list. Rows of another kind name it themselves in
 * typ_ExtSurMag. Most rows go through told, which takes the name of a text field along with the
 * row and its English and French summaries.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/**
 * Perfect Voice and Grand Maestro name no kind, so they rely on the 'Sur' given to the call;
 * moving them to another list would change what they rely on. Inspire has summaries but no told,
 * so no text field is named for it. Limits that depend on level live in the wording alone: at
 * level 7, Beguiling Voice reaches creatures of up to 7 Hit Dice and Fascinating Music lasts 7
 * rounds.
 */
export const maestroPowers: readonly PouvoirRow[] = features(
  'Sur',
  [
    told('txtSorts', {
      id: 8570,
      nom_EN: 'Bloodline Arcana [Maestro]',
      nom_FR: 'Arcanes de lignage [Maestro]',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'Your spells with a verbal component and no somatic or material one gain +1 caster level.',
      resume_FR: 'Vos sorts à composante verbale, sans composante gestuelle ni matérielle, gagnent +1 au NLS.',
    }),
    told('txtComb', {
      id: 8571,
      nom_EN: 'Beguiling Voice',
      nom_FR: 'Voix enjôleuse',
      typ_ExtSurMag: 'Ext',
      ...attack,
      ...manyADay,
      resume_EN: 'Your voice dazes a living creature of no more Hit Dice than your level for 1 round (Will negates).',
      resume_FR: 'Votre voix hébète 1 round un être vivant dont les DV ne dépassent pas votre niveau (Volonté annule).',
    }),
    told('txtComb', {
      id: 8572,
      nom_EN: 'Fascinating Music',
      nom_FR: 'Musique fascinante',
      typ_ExtSurMag: 'Ext',
      ...attack,
      ...daily,
      resume_EN: 'You fascinate as a bard does, for 1 round a level (Will negates).',
      resume_FR: 'Vous fascinez comme un barde, pendant 1 round par niveau (Volonté annule).',
    }),
    told('txtSorts', {
      id: 8573,
      nom_EN: 'Perfect Voice',
      nom_FR: 'Voix parfaite',
      resume_EN: 'All that have a language understand you, and your language-dependent spells gain +1 DC.',
      resume_FR: "Tout être doté d'un langage vous comprend, et vos sorts de langage gagnent +1 au DD.",
    }),
    {
      id: 8574,
      nom_EN: 'Inspire',
      nom_FR: 'Inspiration',
      typ_ExtSurMag: 'Mag',
      resume_EN: 'You cast greater heroism.',
      resume_FR: 'Vous lancez héroïsme suprême.',
    },
    told('txtSorts', {
      id: 8575,
      nom_EN: 'Grand Maestro',
      nom_FR: 'Grand maestro',
      ...gives({ res_son: 99 }),
      resume_EN:
        'Your spells with a verbal component need no gestures, and language-dependent spells do not affect you.',
      resume_FR: 'Vos sorts à composante verbale se passent de gestes, et les sorts de langage ne vous affectent pas.',
    }),
  ],
  { lignage: '89,' },
);
