import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, features, manyADay } from '../features';

/** What the Knowledge domain and its subdomains give. */
export const knowledgePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComp', {
      id: 3708,
      nom_EN: 'Lore Keeper',
      nom_FR: 'Gardien du savoir',
      domaine: 8,
      resume_EN:
        'Touching a creature tells you of it as a Knowledge check of 15 + your level + your Wisdom modifier would.',
      resume_FR:
        'Toucher une créature vous renseigne comme un test de Connaissances de 15 + votre niveau + votre modificateur de Sagesse.',
    }),
    { id: 3709, nom_EN: 'Remote Viewing', nom_FR: 'Observation à distance', ...daily, domaine: 8 },
  ]),
  ...features('Sur', [
    told('txtComp', {
      id: 6295,
      nom_EN: 'Recall',
      nom_FR: 'Réminiscence',
      ...manyADay,
      domaine: 212,
      resume_EN: 'The creature that you touch retries a Knowledge check of the last minute, with the bonus (insight).',
      resume_FR:
        'La créature touchée refait un test de Connaissances de la dernière minute, avec le bonus (intuition).',
    }),
    told('txtComp', {
      id: 6296,
      nom_EN: 'Read Minds',
      nom_FR: 'Lecture des pensées',
      ...daily,
      domaine: 213,
      resume_EN: 'You read the surface thoughts of those you see within 30 feet (Will negates).',
      resume_FR: 'Vous lisez les pensées superficielles de ceux que vous voyez à 9 m ou moins (Volonté annule).',
    }),
    told('txtComb', {
      id: 8173,
      nom_EN: 'Teaching Moment',
      nom_FR: "Moment d'enseignement",
      domaine: 211,
      ...daily,
      resume_EN:
        'As an immediate action, you let allies within 30 feet learn from a roll: each rolls one like it twice.',
      resume_FR:
        "Par une action immédiate, les alliés à 9 m ou moins tirent la leçon d'un jet : chacun en lance un semblable deux fois.",
    }),
  ]),
];
