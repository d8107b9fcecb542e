import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, features, manyADay } from '../features';

/** What the Artifice domain and its subdomains give. */
export const artificePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3691, nom_EN: "Artificer's Touch", nom_FR: "Toucher de l'artisan", ...attack, ...manyADay, domaine: 1 },
    { id: 6261, nom_EN: 'Animate Servant', nom_FR: 'Animation de serviteur', domaine: 167 },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 3692,
      nom_EN: 'Dancing Weapons',
      nom_FR: 'Armes dansantes',
      ...daily,
      domaine: 1,
      resume_EN: 'A weapon that you touch dances for 4 rounds.',
      resume_FR: 'Une arme que vous touchez devient dansante pendant 4 rounds.',
    }),
    told('txtComb', {
      id: 6262,
      nom_EN: 'Aura of Repetition',
      nom_FR: 'Aura de répétition',
      ...aura,
      ...daily,
      domaine: 169,
      resume_EN: 'Foes within 30 feet repeat their action of the last round (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins répètent leur action du round précédent (Volonté annule).',
    }),
    told('txtJS', {
      id: 8155,
      nom_EN: 'Aura of Efficiency',
      nom_FR: "Aura d'efficacité",
      ...aura,
      domaine: 168,
      ...daily,
      resume_EN:
        'Allies within 30 feet gain +4 against fatigue and exhaustion, and their gear gains half your level as hardness.',
      resume_FR:
        "Les alliés à 9 m ou moins gagnent +4 contre la fatigue et l'épuisement, et leur équipement la moitié de votre niveau en solidité.",
    }),
  ]),
];
