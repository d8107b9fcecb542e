import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { powers } from '../../features';

/** The curses that oracles bear, and what they get out of them. */
export const oracleCurses: readonly PouvoirRow[] = [
  ...powers({ type: 'malediction', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('54,') }, [
    {
      id: 1189,
      nom_EN: 'Lame',
      nom_FR: 'Boiteux',
      resume_EN: 'You are slower, but armor and fatigue hinder you less.',
      resume_FR: 'Vous êtes plus lent, mais armure et fatigue vous gênent moins.',
      ...gives({}, 'VD_reduite'),
    },
    {
      id: 1190,
      nom_EN: 'Wasting',
      nom_FR: 'Décomposition',
      resume_EN: 'Your body rots, which repels others, but diseases harm you less.',
      resume_FR: 'Votre corps se consume, ce qui rebute autrui, mais les maladies vous affectent moins.',
    },
    {
      id: 1191,
      nom_EN: 'Haunted',
      nom_FR: 'Hanté',
      resume_EN:
        'Spirits meddle with your things: taking out an item is a standard action, and what you drop lands 10 feet away. They also teach you spells.',
      resume_FR:
        'Des esprits dérangent vos affaires : sortir un objet est une action simple, et ce que vous lâchez tombe à 3 m. Ils vous apprennent aussi des sorts.',
    },
    {
      id: 1192,
      nom_EN: 'Tongues',
      nom_FR: 'Multilingue',
      resume_EN: 'Under stress you speak only strange tongues, and learn more of them.',
      resume_FR: 'Sous tension, vous ne parlez que des langues étranges, dont le nombre augmente.',
    },
    told('txtSorts', {
      id: 1193,
      nom_EN: 'Deaf',
      nom_FR: 'Sourd',
      evolution_de: '1267,', // Deafened
      resume_EN: 'You hear nothing, but cast all spells silently and come to perceive more by other senses.',
      resume_FR:
        "Vous n'entendez rien, mais lancez tous vos sorts en silence et finissez par mieux percevoir autrement.",
    }),
    {
      id: 1194,
      nom_EN: 'Clouded Vision',
      nom_FR: 'Vision obscurcie',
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
    told('txtSorts', {
      id: 8108,
      nom_EN: 'Wolf-Scarred Face',
      nom_FR: 'Visage de loup',
      resume_EN: 'Your muzzle gives you a bite, but spells with a verbal component fail 20% of the time.',
      resume_FR: "Votre museau vous donne une morsure, mais vos sorts à composante verbale ont 20% de risque d'échec.",
    }),
  ]),
];
