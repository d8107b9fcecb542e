/*
 * Holds the rows of the master spy, ids 6000 to 6013, grouped by the kind passed to features,
 * 'Ext', 'Mag' or 'Sur', and not by id. Nothing here counts a number: the calls to gives carry
 * notes for txtComp or txtJS, and told names one of the same two fields. The two ways differ in
 * where the words come from. With gives, the note is written out in both languages and opens with
 * the name of the feature; with told, the row has a summary in each language and is passed whole.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, aura, defence, features, namesake } from '../../features';

/**
 * Two features, 6001 and 6009, take their names from namesake with "master spy" and
 * "maître-espion" as the qualifier, spread where nom_EN and nom_FR stand in the other rows.
 * Figures in the notes are for the reader: Master of Disguise says that penalties are 1 smaller,
 * but no field holds that 1. Rows 6000, 6004, 6007, 6008 and 6012 have names and no text of their
 * own. As ids are not in order across the groups, look through all three before adding one; 6013
 * is the highest in use here.
 */
export const masterSpyPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 6000, nom_EN: 'Art of Deception', nom_FR: 'Art de la tromperie' },
    {
      id: 6001,
      ...namesake('Master of Disguise', 'Maître du déguisement', 'master spy', 'maître-espion'),
      ...gives({
        txtComp: [
          'Master of Disguise - you disguise yourself in half the time, and the penalties for another sex, race, age or size are 1 smaller',
          "Maître du déguisement - vous vous déguisez deux fois plus vite, et les malus liés au sexe, à la race, à l'âge ou à la taille diminuent de 1",
        ],
      }),
    },
    told('txtComp', {
      id: 6005,
      nom_EN: 'Superficial Knowledge',
      nom_FR: 'Connaissances superficielles',
      resume_EN: 'You add the bonus to untrained Knowledge and Profession checks that suit your cover.',
      resume_FR:
        'Vous ajoutez le bonus aux tests de Connaissances et de Profession sans formation qui servent votre couverture.',
    }),
    {
      id: 6006,
      nom_EN: 'Concealed Thoughts',
      nom_FR: 'Pensées dissimulées',
      ...defence,
      ...gives({
        txtJS: [
          'Concealed Thoughts - whoever reads your thoughts learns only what you wish',
          "Pensées dissimulées - qui lit vos pensées n'apprend que ce que vous voulez",
        ],
      }),
    },
    { id: 6007, nom_EN: 'Quick Change', nom_FR: 'Changement rapide' },
    {
      id: 6009,
      ...namesake('Slippery Mind', 'Esprit fuyant', 'master spy', 'maître-espion'),
      ...defence,
      ...gives({
        txtJS: [
          'Slippery Mind - one round after a failed save against an enchantment, you can try again once',
          'Esprit fuyant - un round après un échec contre un enchantement, vous pouvez retenter le jet une fois',
        ],
      }),
    },
  ]),
  ...features('Mag', [
    { id: 6004, nom_EN: 'Nonmagical Aura', nom_FR: 'Aura non magique', ...aura },
    { id: 6008, nom_EN: 'Elude Detection', nom_FR: 'Échapper à la détection' },
    { id: 6012, nom_EN: 'Hidden Mind', nom_FR: 'Esprit caché' },
  ]),
  ...features('Sur', [
    told('txtJS', {
      id: 6002,
      nom_EN: 'Glib Lie',
      nom_FR: 'Mensonge désinvolte',
      ...attack,
      resume_EN: 'Magic that detects lies or forces the truth works on you only after a caster level check.',
      resume_FR: "La magie qui détecte le mensonge ou impose la vérité n'agit sur vous qu'après un test de NLS.",
    }),
    told('txtJS', {
      id: 6003,
      nom_EN: 'Mask Alignment',
      nom_FR: 'Alignement masqué',
      ...defence,
      resume_EN: 'Divinations show the alignment that you choose.',
      resume_FR: "Les divinations révèlent l'alignement de votre choix.",
    }),
    told('txtJS', {
      id: 6010,
      nom_EN: 'Shift Alignment',
      nom_FR: 'Alignement changeant',
      ...defence,
      resume_EN: 'All magic treats you as being of the alignment that you feign.',
      resume_FR: "Toute magie vous traite selon l'alignement que vous feignez.",
    }),
    {
      id: 6011,
      nom_EN: 'Fool Casting',
      nom_FR: 'Sort abusé',
      ...defence,
      ...gives({
        txtJS: [
          'Fool Casting - after a save against a spell that controls or charms, you can make its caster believe that it worked',
          "Sort abusé - après avoir résisté à un sort de charme ou de contrôle, vous pouvez faire croire au lanceur qu'il a réussi",
        ],
      }),
    },
    told('txtJS', {
      id: 6013,
      nom_EN: 'Assumption',
      nom_FR: 'Usurpation',
      resume_EN: 'Divinations that seek a helpless creature that you touched find you instead.',
      resume_FR:
        'Les divinations qui cherchent une créature sans défense que vous avez touchée vous trouvent à sa place.',
    }),
  ]),
];
