import type { PouvoirRow } from '../../../../model/pouvoir';
import { always, gives, told } from '../../effects';
import { attack, aura, choices, daily, defence, effects, features, namesake, onAttacks, powers } from '../../features';

/** What paladins gain by level. */
export const paladinFeatures: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 25,
      nom_EN: 'Aura of Good',
      nom_FR: 'Aura de bien',
    },
    { id: 3636, nom_EN: 'Divine Health', nom_FR: 'Santé divine', ...defence, ...gives({ imm_maladies: true }) },
  ]),
  ...features('Sur', [
    {
      id: 24,
      nom_EN: 'Divine Grace',
      nom_FR: 'Grâce divine',
      ...always({}, 'JS_aut'),
    },
    {
      id: 27,
      nom_EN: 'Smite Evil',
      nom_FR: 'Châtiment du mal',
      option_de_combat: true,
      odc_tableau_des_armes: true,
      odc_CC: true,
      odc_libre: false,
      attaque_spe: true,
      utilisations_quotidiennes: true,
      ...always({}, 'txtCA', 'txtComb'),
      odc_dist: true,
      resume_EN:
        'Against an evil foe, you add your Charisma bonus to attack rolls and AC and your paladin level to damage.',
      resume_FR:
        "Contre un ennemi mauvais, vous ajoutez votre bonus de Charisme à l'attaque et à la CA, et votre niveau de paladin aux dégâts.",
    },
    { id: 3634, nom_EN: 'Lay on Hands', nom_FR: 'Imposition des mains', ...attack, ...daily },
    {
      id: 3635,
      nom_EN: 'Aura of Courage',
      nom_FR: 'Aura de bravoure',
      ...aura,
      ...gives({
        imm_terreur: true,
        txtJS: [
          'Aura of Courage - allies within 10 feet have +4 (morale) against fear',
          'Aura de bravoure - les alliés à 3 m ou moins ont +4 (moral) contre la terreur',
        ],
      }),
    },
    {
      id: 3654,
      ...namesake('Channel Positive Energy', "Canalisation d'énergie positive", 'paladin', 'paladin'),
      ...attack,
    },
    {
      id: 3678,
      nom_EN: 'Aura of Resolve',
      nom_FR: 'Aura de fermeté',
      ...aura,
      ...gives({
        imm_charmes: true,
        txtJS: [
          'Aura of Resolve - allies within 10 feet have +4 (morale) against charms',
          'Aura de fermeté - les alliés à 3 m ou moins ont +4 (moral) contre les charmes',
        ],
      }),
    },
    {
      id: 3680,
      nom_EN: 'Aura of Justice',
      nom_FR: 'Aura de justice',
      ...aura,
      ...gives({
        txtComb: [
          'Aura of Justice - two uses of Smite Evil give it to all allies within 10 feet for 1 minute',
          'Aura de justice - deux utilisations du châtiment du mal le donnent aux alliés à 3 m ou moins pendant 1 minute',
        ],
      }),
    },
    {
      id: 3682,
      nom_EN: 'Aura of Faith',
      nom_FR: 'Aura de foi',
      ...aura,
      ...gives({
        txtComb: [
          'Aura of Faith - your weapons are good-aligned, as are all that strike enemies within 10 feet',
          "Aura de foi - vos armes sont d'alignement bon, comme toutes celles qui frappent vos ennemis à 3 m ou moins",
        ],
      }),
    },
    {
      id: 3683,
      nom_EN: 'Aura of Righteousness',
      nom_FR: 'Aura de droiture',
      ...aura,
      ...gives({
        RD_mal: 5,
        imm_compulsions: true,
        txtJS: [
          'Aura of Righteousness - allies within 10 feet have +4 (morale) against compulsions',
          'Aura de droiture - les alliés à 3 m ou moins ont +4 (moral) contre les coercitions',
        ],
      }),
    },
    told('txtComb', {
      id: 3685,
      nom_EN: 'Holy Champion',
      nom_FR: 'Champion sacré',
      ...gives({ RD_mal: 10 }),
      resume_EN: 'An evil outsider that your smite hits also suffers a banishment, which ends the smite.',
      resume_FR:
        'Un extérieur mauvais touché par votre châtiment subit aussi un bannissement, ce qui met fin au châtiment.',
    }),
  ]),
  ...features('Nat', [{ id: 3686, nom_EN: 'Code of Conduct', nom_FR: 'Code de conduite' }]),
  ...features('Mag', [
    {
      id: 26,
      nom_EN: 'Detect Evil',
      nom_FR: 'Détection du mal',
      particularite: false,
      ...always(
        {
          txtComb: [
            'Detect Evil - as a move action, you learn whether one creature or object within 60 feet is evil, and how strongly',
            'Détection du mal - par une action de mouvement, vous apprenez si une créature ou un objet situé à 18 m ou moins est mauvais, et la force de son aura',
          ],
        },
        'pou_mag',
      ),
    },
    {
      id: 3656,
      nom_EN: 'Divine Bond (Weapon)',
      nom_FR: 'Pacte divin (arme)',
      resume_EN: 'For 1 minute a level, a spirit gives your weapon an enhancement bonus or special abilities.',
      resume_FR:
        "Pendant 1 minute par niveau, un esprit donne à votre arme un bonus d'altération ou des propriétés spéciales.",
      ...attack,
      ...daily,
    },
    {
      id: 3657,
      nom_EN: 'Divine Bond (Mount)',
      nom_FR: 'Pacte divin (destrier)',
      resume_EN: 'A clever mount serves you, and comes when you call it.',
      resume_FR: 'Un destrier intelligent vous sert, et accourt à votre appel.',
      ...daily,
    },
  ]),
  ...choices('Sur', [{ id: 3637, nom_EN: 'Mercy', nom_FR: 'Grâce', attaque_spe: true }]),
  ...choices('Mag', [
    {
      id: 3655,
      nom_EN: 'Divine Bond',
      nom_FR: 'Pacte divin',
      resume_EN: 'Your deity binds a spirit to your gear, or sends you a mount.',
      resume_FR: 'Votre divinité lie un esprit à votre équipement, ou vous envoie un destrier.',
    },
  ]),
  // For allies
  ...effects('Sur', [
    {
      id: 3638,
      nom_EN: 'Aura of Courage',
      nom_FR: 'Aura de bravoure',
      ...gives({ txtJS: ['Fear effects - +4 (morale)', 'Effets de terreur - +4 (moral)'] }),
      resume_EN: 'Within 10 feet of a paladin, you have a +4 morale bonus against fear.',
      resume_FR: "À 3 m ou moins d'un paladin, vous avez un bonus de moral de +4 contre la terreur.",
    },
    {
      id: 3681,
      nom_EN: 'Aura of Justice',
      nom_FR: 'Aura de justice',
      variable_a_entrer: 'var2',
      resume_EN: 'You smite evil as the paladin does. Enter the bonus on attack rolls, then that on damage.',
      resume_FR: "Vous châtiez le mal comme le paladin. Indiquez le bonus à l'attaque, puis celui aux dégâts.",
    },
  ]),
  // On the bonded weapon
  ...powers({ typ_ExtSurMag: 'Mag' }, [
    {
      id: 3658,
      nom_EN: 'Holy Weapon',
      nom_FR: 'Arme sacrée',
      ...onAttacks,
      resume_EN: 'The spirit of your divine bond gives a weapon an enhancement bonus or weapon abilities.',
      resume_FR: "L'esprit de votre pacte divin donne à une arme un bonus d'altération ou des propriétés.",
    },
  ]),
  // The mount
  ...features('Sur', [{ id: 3676, nom_EN: 'Celestial Mount', nom_FR: 'Monture céleste' }]),
  ...features('Ext', [
    {
      id: 3677,
      ...namesake('Spell Resistance', 'Résistance à la magie', "paladin's mount", 'destrier de paladin'),
      ...defence,
    },
  ]),
  // Hospitaler
  ...features('Sur', [
    told('txtComb', {
      id: 4633,
      nom_EN: 'Aura of Healing',
      nom_FR: 'Aura de guérison',
      ...aura,
      resume_EN:
        'For one use of channel energy, allies within 30 feet stabilize, stop bleeding, heal 1 hit point per Hit Die and save anew against afflictions.',
      resume_FR:
        'Pour une canalisation, les alliés à 9 m ou moins se stabilisent, cessent de saigner, regagnent 1 point de vie par dé de vie et retentent leurs sauvegardes contre les afflictions.',
    }),
    {
      id: 5183,
      ...namesake('Channel Positive Energy', "Canalisation d'énergie positive", 'hospitaler', 'hospitalier'),
      ...attack,
      ...daily,
    },
  ]),
  ...effects('Sur', [
    told('txtCA', {
      id: 4634,
      nom_EN: 'Aura of Healing',
      nom_FR: 'Aura de guérison',
      ...gives({ imm_saignement: true }),
      resume_EN: 'You stabilize at once and do not bleed.',
      resume_FR: 'Vous vous stabilisez aussitôt et ne saignez pas.',
    }),
  ]),
];
