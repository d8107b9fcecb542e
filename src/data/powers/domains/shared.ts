import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, aura, daily, effects, features, manyADay, namesake } from '../features';

/** What the subdomains of several domains give. */
export const sharedDomainPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtJS', {
      id: 6263,
      nom_EN: "Elysium's Call",
      nom_FR: "Appel de l'Élysée",
      ...attack,
      ...manyADay,
      domaine: 170,
      resume_EN:
        'The creature that you touch repeats its saves against charms and compulsions, gains +2 (sacred) on them and ignores 5 feet of difficult terrain.',
      resume_FR:
        'La créature touchée refait ses jets contre les charmes et coercitions, y gagne +2 (sacré) et ignore 1,5 m de terrain difficile.',
    }),
    told('txtComb', {
      id: 6264,
      ...namesake('Fury of the Abyss', 'Fureur des Abysses', 'Demon', 'Démon'),
      ...attack,
      ...manyADay,
      domaine: 172,
      resume_EN:
        'As a swift action, you gain the bonus on melee attacks, damage and maneuvers for 1 round, at -2 to AC.',
      resume_FR:
        'Par une action rapide, vous gagnez le bonus aux attaques et dégâts au corps à corps et aux manœuvres pendant 1 round, avec -2 à la CA.',
    }),
    { id: 6281, nom_EN: "Hell's Corruption", nom_FR: 'Corruption infernale', ...attack, ...manyADay, domaine: 197 },
    told('txtComb', {
      id: 6290,
      ...namesake('Aura of Menace', 'Aura de menace', 'Archon', 'Archon'),
      ...aura,
      ...daily,
      domaine: 206,
      resume_EN: 'Foes within 30 feet take -2 to AC, attack rolls and saves.',
      resume_FR: 'Les ennemis à 9 m ou moins subissent -2 à la CA, aux attaques et aux sauvegardes.',
    }),
    told('txtComb', {
      id: 8156,
      nom_EN: 'Faith-Stealing Strike',
      nom_FR: 'Frappe voleuse de foi',
      ...attack,
      domaine: 171,
      ...manyADay,
      resume_EN: 'The creature that you hit can cast no divine spell for 1 round (Will negates).',
      resume_FR: 'La créature frappée ne peut lancer aucun sort divin pendant 1 round (Volonté annule).',
    }),
    told('txtComb', {
      id: 8162,
      nom_EN: 'Spirit Touch',
      nom_FR: 'Contact spectral',
      ...attack,
      domaine: 186,
      ...daily,
      resume_EN: 'As a swift action, your weapons become ghost touch weapons.',
      resume_FR: 'Par une action rapide, vos armes deviennent spectrales.',
    }),
  ]),
  ...effects('Sur', [
    {
      id: 6267,
      nom_EN: 'Fury of the Abyss',
      nom_FR: 'Fureur des Abysses',
      ...gives({ CA_aut: -2 }),
      resume_EN: 'You strike harder in melee, at -2 to AC.',
      resume_FR: 'Vous frappez plus fort au corps à corps, avec -2 à la CA.',
    },
  ]),
];
