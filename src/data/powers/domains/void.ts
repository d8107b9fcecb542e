import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features } from '../features';

/** What the Void domain and its subdomains give. */
export const voidPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtSorts', {
      id: 7412,
      nom_EN: 'The Stars Are Right',
      nom_FR: 'Les étoiles sont propices',
      ...daily,
      domaine: 257,
      resume_EN:
        'You cast a spell of this domain in place of a prepared one, and heal as many hit points as its level.',
      resume_FR:
        "Vous lancez un sort de ce domaine à la place d'un sort préparé, et regagnez son niveau en points de vie.",
    }),
    told('txtSorts', {
      id: 8190,
      nom_EN: 'It Came from Beyond',
      nom_FR: "Venu d'ailleurs",
      domaine: 256,
      ...daily,
      resume_EN: 'One creature that you summon is an advanced one.',
      resume_FR: 'Une créature que vous convoquez est évoluée.',
    }),
    told('txtSorts', {
      id: 8196,
      nom_EN: 'Part the Veil',
      nom_FR: 'Écarter le voile',
      ...attack,
      domaine: 124,
      ...daily,
      resume_EN: 'The single target of your spell that allows a Will save is also confused if it fails.',
      resume_FR: 'La cible unique de votre sort à jet de Volonté est aussi confuse si elle le rate.',
    }),
  ]),
  ...features('Ext', [
    {
      id: 8195,
      nom_EN: 'Guarded Mind',
      nom_FR: 'Esprit gardé',
      ...defence,
      ...gives({
        txtJS: [
          'Guarded Mind - +2 (insight) against mind-affecting effects',
          'Esprit gardé - +2 (intuition) contre les effets mentaux',
        ],
      }),
      domaine: 124,
    },
  ]),
];
