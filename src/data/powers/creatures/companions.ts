import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, namesake } from '../features';

/** What tamed and conjured creatures, and their masters, gain with level. */
export const companionPowers: readonly PouvoirRow[] = [
  // Animal companions and mounts
  ...features('Ext', [
    { id: 2168, nom_EN: 'War Harness', nom_FR: 'Harnais de guerre' },
    { id: 3258, nom_EN: 'Link', nom_FR: 'Lien' },
    { id: 3259, nom_EN: 'Share Spells', nom_FR: 'Partage des sorts' },
    { id: 3260, nom_EN: 'Devotion', nom_FR: 'Dévotion', ...defence },
    { id: 3261, nom_EN: 'Multiattack [Second Attack]', nom_FR: 'Attaques multiples [Seconde attaque]', ...attack },
    { id: 3262, nom_EN: 'Evasion', nom_FR: 'Esquive totale', ...defence },
    { id: 3263, nom_EN: 'Evasion, Improved', nom_FR: 'Esquive extraordinaire', ...defence, evolution_de: '3262,' },
  ]),
  // Familiars, and their masters
  ...features('Sur', [
    { id: 3594, nom_EN: 'Empathic Link', nom_FR: 'Lien empathique' },
    { id: 3595, nom_EN: 'Deliver Touch Spells', nom_FR: 'Conduit pour sorts de contact' },
  ]),
  ...features('Ext', [
    { id: 3596, nom_EN: 'Speak with Master', nom_FR: 'Communication avec le maître' },
    { id: 3597, nom_EN: 'Speak with Animals of Its Kind', nom_FR: 'Communication avec les animaux semblables' },
    { id: 3598, nom_EN: 'Spell Resistance', nom_FR: 'Résistance à la magie', ...defence },
  ]),
  ...features('Mag', [{ id: 3599, nom_EN: 'Scry on Familiar', nom_FR: 'Scrutation du familier', ...daily }]),
  ...features('Nat', [{ id: 3612, ...namesake('Share Spells', 'Partage des sorts', 'familiar', 'familier') }]),
  // What a familiar of each kind gives its master
  ...features('Nat', [
    { id: 3601, nom_EN: 'Familiar (Weasel)', nom_FR: 'Familier (Belette)', ...gives({ JS_Ref_aut: 2 }) },
    { id: 3602, nom_EN: 'Familiar (Cat)', nom_FR: 'Familier (Chat)', ...gives({ discretion: 3 }) },
    { id: 3603, nom_EN: 'Familiar (Bat)', nom_FR: 'Familier (Chauve-souris)', ...gives({ vol: 3 }) },
    {
      id: 3604,
      nom_EN: 'Familiar (Owl)',
      nom_FR: 'Familier (Chouette)',
      ...gives({
        txtComp: ['Perception - +3 in shadows and darkness', "Perception - +3 dans l'ombre et les ténèbres"],
      }),
    },
    { id: 3605, nom_EN: 'Familiar (Raven)', nom_FR: 'Familier (Corbeau)', ...gives({ estimation: 3 }) },
    { id: 3606, nom_EN: 'Familiar (Toad)', nom_FR: 'Familier (Crapaud)', ...gives({ PV: 3 }) },
    {
      id: 3607,
      nom_EN: 'Familiar (Hawk)',
      nom_FR: 'Familier (Faucon)',
      ...gives({ txtComp: ['Perception - +3 in bright light', 'Perception - +3 en pleine lumière'] }),
    },
    { id: 3608, nom_EN: 'Familiar (Lizard)', nom_FR: 'Familier (Lézard)', ...gives({ escalade: 3 }) },
    { id: 3609, nom_EN: 'Familiar (Rat)', nom_FR: 'Familier (Rat)', ...gives({ JS_Vig_aut: 2 }) },
    { id: 3610, nom_EN: 'Familiar (Monkey)', nom_FR: 'Familier (Singe)', ...gives({ acrobaties: 3 }) },
    { id: 3611, nom_EN: 'Familiar (Viper)', nom_FR: 'Familier (Vipère)', ...gives({ bluff: 3 }) },
  ]),
];
