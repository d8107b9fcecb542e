import type { PouvoirRow } from '../../../../model/pouvoir';
import { granting } from '../../effects';
import { attack, choices, daily, features, powers } from '../../features';

export const masterChymistPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 5980, nom_EN: 'Bomb-Thrower', nom_FR: 'Lanceur de bombes', ...attack },
    { id: 5999, nom_EN: 'Brutality', nom_FR: 'Brutalité', ...attack },
  ]),
  ...features('Sur', [{ id: 5982, nom_EN: 'Mutate', nom_FR: 'Mutation', ...daily, activation_utile: true }]),
  ...choices('Sur', [
    { id: 5981, nom_EN: 'Mutagenic Form', nom_FR: 'Forme mutagénique' },
    { id: 5983, nom_EN: 'Advanced Mutagen', nom_FR: 'Mutagène évolué', particularite: true },
  ]),
  ...powers({ type: 'mutagene evolue', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5983,') }, [
    {
      id: 5984,
      nom_EN: 'Nimble',
      nom_FR: 'Agile',
      resume_EN: 'Your mutagenic form is quicker and harder to hit.',
      resume_FR: 'Votre forme mutagénique est plus agile et plus dure à toucher.',
    },
    {
      id: 5986,
      nom_EN: 'Burly',
      nom_FR: 'Costaud',
      resume_EN: 'Your mutagenic form is stronger in maneuvers.',
      resume_FR: 'Votre forme mutagénique est plus forte aux manœuvres.',
    },
    {
      id: 5989,
      nom_EN: 'Evasion',
      nom_FR: 'Esquive totale',
      resume_EN: 'Your mutagenic form gains evasion.',
      resume_FR: "Votre forme mutagénique gagne l'esquive totale.",
    },
    {
      id: 5996,
      nom_EN: 'Scent',
      nom_FR: 'Odorat',
      resume_EN: 'Your mutagenic form gains scent.',
      resume_FR: "Votre forme mutagénique gagne l'odorat.",
    },
    {
      id: 5998,
      nom_EN: 'Night Vision',
      nom_FR: 'Vision nocturne',
      resume_EN: 'Your mutagenic form sees in the dark.',
      resume_FR: 'Votre forme mutagénique voit dans le noir.',
    },
  ]),
  ...powers({ type: 'mutagene evolue', typ_ExtSurMag: 'Sur', toujours_actif: true, ...granting('5983,') }, [
    {
      id: 5985,
      nom_EN: 'Restoring Change',
      nom_FR: 'Changement réparateur',
      resume_EN: 'Changing form heals you.',
      resume_FR: 'Changer de forme vous soigne.',
    },
    {
      id: 5990,
      nom_EN: 'Grand Mutagen',
      nom_FR: 'Grand mutagène',
      resume_EN: 'Your mutagen strengthens all physical abilities.',
      resume_FR: 'Votre mutagène renforce toutes les caractéristiques physiques.',
    },
    {
      id: 5991,
      nom_EN: 'Growth Mutagen',
      nom_FR: 'Mutagène de croissance',
      resume_EN: 'Your mutagenic form is one size larger.',
      resume_FR: 'Votre forme mutagénique fait une taille de plus.',
    },
    {
      id: 5992,
      nom_EN: 'Draconic Mutagen',
      nom_FR: 'Mutagène draconique',
      resume_EN: 'Your mutagenic form has traits of a dragon.',
      resume_FR: 'Votre forme mutagénique tient du dragon.',
    },
    {
      id: 5993,
      nom_EN: 'Furious Mutagen',
      nom_FR: 'Mutagène furieux',
      resume_EN: 'Your mutagenic form bites and claws harder.',
      resume_FR: 'Votre forme mutagénique mord et griffe plus fort.',
    },
    {
      id: 5994,
      nom_EN: 'Feral Mutagen',
      nom_FR: 'Mutagène sauvage',
      resume_EN: 'Your mutagenic form has claws and a bite.',
      resume_FR: 'Votre forme mutagénique a des griffes et une morsure.',
    },
    {
      id: 5995,
      nom_EN: 'Mutagen, Greater',
      nom_FR: 'Mutagène supérieur',
      resume_EN: 'Your mutagen strengthens two physical abilities.',
      resume_FR: 'Votre mutagène renforce deux caractéristiques physiques.',
    },
    {
      id: 5997,
      nom_EN: 'Extended Mutagen',
      nom_FR: 'Prolongation du mutagène',
      resume_EN: 'Your mutagen lasts twice as long.',
      resume_FR: 'Votre mutagène dure deux fois plus longtemps.',
    },
  ]),
];
