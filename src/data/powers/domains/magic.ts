import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, features, manyADay, meleeMode, namesake } from '../features';

/** What the Magic domain and its subdomains give. */
export const magicPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3743, nom_EN: 'Dispelling Touch', nom_FR: 'Toucher de dissipation', ...attack, ...daily, domaine: 22 },
  ]),
  ...features('Sur', [
    {
      id: 3742,
      nom_EN: 'Hand of the Acolyte',
      nom_FR: "Main de l'acolyte",
      ...attack,
      ...manyADay,
      ...meleeMode,
      domaine: 22,
      resume_EN: 'Your melee weapon flies 30 feet to strike, and returns.',
      resume_FR: 'Votre arme de corps à corps vole frapper à 9 m, puis revient.',
    },
    told('txtSorts', {
      id: 6307,
      nom_EN: 'Arcane Beacon',
      nom_FR: 'Phare profane',
      ...aura,
      ...manyADay,
      domaine: 227,
      resume_EN: 'For 1 round, arcane spells cast within 15 feet gain +1 caster level or +1 DC.',
      resume_FR: 'Pendant 1 round, les sorts profanes lancés à 4,5 m ou moins gagnent +1 au NLS ou +1 au DD.',
    }),
    told('txtComb', {
      id: 6308,
      ...namesake('Divine Vessel', 'Réceptacle divin', 'Divine', 'Divin'),
      ...daily,
      domaine: 228,
      resume_EN:
        'When a divine spell targets you, allies within 15 feet gain +2 on their next attack roll, skill check or ability check.',
      resume_FR:
        "Quand un sort divin vous cible, les alliés à 4,5 m ou moins gagnent +2 à leur prochain jet d'attaque, de compétence ou de caractéristique.",
    }),
    told('txtSorts', {
      id: 8180,
      nom_EN: 'Enduring Ritual',
      nom_FR: 'Rituel durable',
      domaine: 229,
      ...manyADay,
      resume_EN: 'As a swift action, you raise the caster level of a spell for its duration and against dispelling.',
      resume_FR: "Par une action rapide, vous augmentez le NLS d'un sort pour sa durée et contre la dissipation.",
    }),
  ]),
];
