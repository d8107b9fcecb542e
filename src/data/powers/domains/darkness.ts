import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, features, manyADay } from '../features';

/** What the Darkness domain and its subdomains give. */
export const darknessPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3751, nom_EN: 'Touch of Darkness', nom_FR: 'Toucher des ténèbres', ...attack, ...manyADay, domaine: 26 },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 3752,
      nom_EN: 'Eyes of Darkness',
      nom_FR: "Vision dans l'obscurité",
      ...daily,
      domaine: 26,
      resume_EN: 'You see in any darkness, even magical.',
      resume_FR: 'Vous voyez dans toutes les ténèbres, même magiques.',
    }),
    told('txtCA', {
      id: 6274,
      nom_EN: 'Night Hunter',
      nom_FR: 'Chasseur nocturne',
      ...attack,
      ...manyADay,
      domaine: 184,
      resume_EN: 'In dim light or darkness, you are invisible to creatures without darkvision until you attack.',
      resume_FR:
        "Sous une lumière faible ou dans le noir, vous êtes invisible aux créatures sans vision dans le noir tant que vous n'attaquez pas.",
    }),
    told('txtComb', {
      id: 6275,
      nom_EN: 'Aura of Forgetfulness',
      nom_FR: "Aura d'oubli",
      ...aura,
      ...daily,
      domaine: 183,
      resume_EN:
        'Creatures within 30 feet forget what happens there, and lose a prepared spell each round (Will negates).',
      resume_FR:
        "Les créatures à 9 m ou moins oublient ce qui s'y passe et perdent un sort préparé par round (Volonté annule).",
    }),
    told('txtComb', {
      id: 10940,
      nom_EN: 'Moonfire',
      nom_FR: 'Feu lunaire',
      ...attack,
      ...daily,
      domaine: 279,
      resume_EN:
        'A ray of moonlight burns and dazzles one creature within 30 feet (ranged touch), lycanthropes far more than others.',
      resume_FR:
        "Un rayon de lune brûle et éblouit une créature à 9 m ou moins (contact à distance), les lycanthropes bien plus que d'autres.",
    }),
  ]),
];
