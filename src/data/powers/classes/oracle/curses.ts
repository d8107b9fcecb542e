import type { PouvoirRow } from '../../../../model/pouvoir';
import { powers } from '../../features';

/** The curses that oracles bear, and what they get out of them. */
export const oracleCurses: readonly PouvoirRow[] = [
  ...powers({ type: 'malediction', typ_ExtSurMag: 'Ext', toujours_actif: true }, [
    {
      id: 1189,
      nom_EN: 'Lame',
      nom_FR: 'Boiteux',
      resume_EN: 'You are slower, but armor and fatigue hinder you less.',
      resume_FR: 'Vous êtes plus lent, mais armure et fatigue vous gênent moins.',
    },
    {
      id: 1190,
      nom_EN: 'Wasting',
      nom_FR: 'Consumé',
      resume_EN: 'Your body rots, but diseases and poisons harm you less.',
      resume_FR: 'Votre corps se consume, mais maladies et poisons vous affectent moins.',
    },
    {
      id: 1191,
      nom_EN: 'Haunted',
      nom_FR: 'Hanté',
      resume_EN: 'Spirits meddle with your things, but teach you spells.',
      resume_FR: 'Des esprits dérangent vos affaires, mais vous apprennent des sorts.',
    },
    {
      id: 1192,
      nom_EN: 'Tongues',
      nom_FR: 'Don des langues',
      resume_EN: 'Under stress you speak only strange tongues, and learn more of them.',
      resume_FR: 'Sous tension, vous ne parlez que des langues étranges, dont le nombre augmente.',
    },
    {
      id: 1193,
      nom_EN: 'Deaf',
      nom_FR: 'Sourd',
      resume_EN: 'You hear nothing, but cast silently and perceive more by other senses.',
      resume_FR: "Vous n'entendez rien, mais incantez en silence et percevez mieux par vos autres sens.",
    },
    {
      id: 1194,
      nom_EN: 'Clouded Vision',
      nom_FR: 'Vision voilée',
      resume_EN: 'You see only what is near, but in any darkness.',
      resume_FR: 'Vous ne voyez que de près, mais dans toutes les ténèbres.',
    },
    {
      id: 8107,
      nom_EN: 'Blackened',
      nom_FR: 'Noirci',
      resume_EN: 'Your blackened hands hit badly, but you know fire spells.',
      resume_FR: 'Vos mains noircies frappent mal, mais vous connaissez des sorts de feu.',
    },
    {
      id: 8108,
      nom_EN: 'Wolf-Scarred Face',
      nom_FR: 'Visage balafré par un loup',
      resume_EN: "Your wolf's face hampers your speech, but bites.",
      resume_FR: 'Votre gueule de loup gêne votre parole, mais elle mord.',
    },
  ]),
];
