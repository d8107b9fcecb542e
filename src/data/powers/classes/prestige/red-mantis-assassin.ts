/*
 * Holds the powers of this class in one list, grouped as 'Sur', 'Mag' and 'Ext' features followed
 * by 'Sur' effects. Red Shroud and Mantis Form each have a feature row, marked activation_utile,
 * and an effect row of the same name that describes the resulting state. For Red Shroud the
 * feature names its effect by id, and the numeric bonus is kept on the effect.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, daily, defence, effects, features } from '../../features';

/**
 * Red Shroud (7642) points to 7648 through pouvoirs_ajoutes_actifs, and the +1 dodge bonus is the
 * CA_esq value on 7648. Adding CA_esq to 7642 too would state the same bonus twice. Changing the
 * bonus means editing that value and four summaries, since both rows spell out +1 in English and
 * French. The id string '7648,' must follow any change to the numeric id.
 */
export const redMantisAssassinPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    told('txtComb', {
      id: 7641,
      nom_EN: 'Prayer Attack',
      nom_FR: 'Attaque de la prière',
      ...attack,
      resume_EN:
        'Your sabres fascinate a victim within 30 feet (Will negates). After 3 rounds you can deal it a coup de grace.',
      resume_FR:
        'Vos sabres fascinent une victime à 9 m ou moins (Volonté annule). Après 3 rounds, vous pouvez lui porter un coup de grâce.',
    }),
    {
      id: 7642,
      nom_EN: 'Red Shroud',
      nom_FR: 'Linceul rouge',
      ...daily,
      activation_utile: true,
      resume_EN: 'A red mist gives you +1 dodge bonus to AC and fast healing.',
      resume_FR: "Une brume rouge vous donne un bonus d'esquive de +1 à la CA et une guérison accélérée.",
      pouvoirs_ajoutes_actifs: '7648,',
    },
    told('txtComb', {
      id: 7644,
      nom_EN: 'Resurrection Sense',
      nom_FR: 'Perception des résurrections',
      resume_EN: 'You know when someone that you killed within a year returns to life.',
      resume_FR: "Vous savez quand quelqu'un que vous avez tué dans l'année revient à la vie.",
    }),
    {
      id: 7645,
      nom_EN: 'Mantis Form',
      nom_FR: 'Forme de mante',
      ...defence,
      ...daily,
      activation_utile: true,
      reg_meta: true,
      resume_EN: 'You turn into a giant mantis.',
      resume_FR: 'Vous vous changez en mante géante.',
    },
    told('txtCA', {
      id: 7646,
      nom_EN: 'Fading',
      nom_FR: 'Évanescence',
      ...daily,
      resume_EN:
        'As an immediate action, you turn ethereal for an instant: an attack or effect misses you half of the time.',
      resume_FR:
        'Par une action immédiate, vous devenez éthéré un instant : une attaque ou un effet vous rate une fois sur deux.',
    }),
  ]),
  ...features('Mag', [
    { id: 7643, nom_EN: 'Summon Mantis', nom_FR: 'Convocation de mantes' },
    { id: 7647, nom_EN: 'Mantis Doom', nom_FR: 'Fléau des mantes' },
  ]),
  ...features('Ext', [
    { id: 7639, nom_EN: 'Weapon and Armor Proficiency', nom_FR: 'Maniement des armes et port des armures' },
    { id: 7640, nom_EN: 'Sabre Fighting', nom_FR: 'Combat au sabre' },
  ]),
  ...effects('Sur', [
    {
      id: 7648,
      nom_EN: 'Red Shroud',
      nom_FR: 'Linceul rouge',
      resume_EN: 'A red mist gives you +1 dodge bonus to AC and fast healing.',
      resume_FR: "Une brume rouge vous donne un bonus d'esquive de +1 à la CA et une guérison accélérée.",
      ...gives({ CA_esq: 1 }),
    },
    {
      id: 7649,
      nom_EN: 'Mantis Form',
      nom_FR: 'Forme de mante',
      resume_EN: 'You have the senses and attacks of a giant mantis.',
      resume_FR: "Vous avez les sens et les attaques d'une mante géante.",
    },
  ]),
];
