import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, features, manyADay, meleeMode } from '../features';

/** What the Destruction domain and its subdomains give. */
export const destructionPowers: readonly PouvoirRow[] = features('Sur', [
  {
    id: 3710,
    nom_EN: 'Destructive Smite',
    nom_FR: 'Coup destructeur',
    ...attack,
    ...manyADay,
    ...meleeMode,
    domaine: 9,
    resume_EN: 'One melee attack deals more damage (morale).',
    resume_FR: 'Une attaque au corps à corps inflige plus de dégâts (moral).',
  },
  told('txtComb', {
    id: 3711,
    nom_EN: 'Destructive Aura',
    nom_FR: 'Aura de destruction',
    ...aura,
    ...daily,
    domaine: 9,
    resume_EN:
      'Within 30 feet, all attacks gain the bonus to damage (morale) and confirm every critical hit, against you too.',
    resume_FR:
      'À 9 m ou moins, toutes les attaques gagnent le bonus aux dégâts (moral) et confirment leurs critiques, même contre vous.',
  }),
  told('txtComb', {
    id: 6280,
    nom_EN: 'Deadly Weather',
    nom_FR: 'Climat meurtrier',
    ...aura,
    ...daily,
    domaine: 188,
    resume_EN: 'Each round, the storm around you brings rain, wind, snow or a bolt of lightning.',
    resume_FR: 'À chaque round, la tempête qui vous entoure apporte pluie, vent, neige ou un éclair.',
  }),
  told('txtComb', {
    id: 8163,
    nom_EN: 'Hateful Aura',
    nom_FR: 'Aura de haine',
    ...aura,
    domaine: 189,
    ...daily,
    resume_EN: 'Foes within 30 feet count nobody as an ally and lose their teamwork feats (Will negates).',
    resume_FR: "Les ennemis à 9 m ou moins n'ont plus d'alliés et perdent leurs dons d'équipe (Volonté annule).",
  }),
  told('txtComb', {
    id: 8164,
    nom_EN: 'Painful Smite',
    nom_FR: 'Châtiment douloureux',
    ...attack,
    ...manyADay,
    domaine: 191,
    resume_EN: 'One melee attack deals nonlethal damage with the bonus, and lets you use Intimidate as a free action.',
    resume_FR:
      'Une attaque au corps à corps inflige des dégâts non létaux avec le bonus, et permet une Intimidation par une action libre.',
  }),
]);
