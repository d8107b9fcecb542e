import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, attackMode, aura, choices, daily, defence, effects, features, namesake } from '../../features';

/** What the archetypes and oaths of paladins bring. */
export const paladinArchetypes: readonly PouvoirRow[] = [
  // Shining knight, divine defender, undead scourge, warrior of the holy light, sacred servant
  ...features('Sur', [
    { id: 5510, nom_EN: 'Smite Evil [Undead]', nom_FR: 'Châtiment du mal [Morts-vivants]' },
    told('txtComb', {
      id: 6604,
      nom_EN: 'Aura of Life',
      nom_FR: 'Aura de vie',
      ...aura,
      resume_EN:
        'Undead within 10 feet take -4 on Will saves against positive energy, and negative energy does not heal them.',
      resume_FR:
        "Les morts-vivants à 3 m ou moins subissent -4 en Volonté contre l'énergie positive, et l'énergie négative ne les soigne pas.",
    }),
    told('txtComb', {
      id: 6606,
      nom_EN: "Knight's Charge",
      nom_FR: 'Charge chevaleresque',
      ...attack,
      resume_EN:
        'Your mounted charge provokes no attack of opportunity, and panics the target of your smite (Will negates).',
      resume_FR:
        "Votre charge montée ne provoque pas d'attaque d'opportunité, et panique la cible de votre châtiment (Volonté annule).",
    }),
    { id: 6608, nom_EN: 'Shared Defense', nom_FR: 'Défense commune', ...aura },
    told('txtComb', {
      id: 6611,
      nom_EN: 'Undead Annihilation',
      nom_FR: 'Anéantissement des morts-vivants',
      ...attack,
      resume_EN: 'As a standard action and for one smite, a melee hit destroys an undead creature (Will negates).',
      resume_FR:
        'Par une action simple et pour un châtiment, un coup au corps à corps détruit un mort-vivant (Volonté annule).',
    }),
    { id: 6614, nom_EN: 'Power of Faith', nom_FR: 'Pouvoir de la foi', ...aura },
    told('txtComb', {
      id: 6615,
      nom_EN: 'Shining Light',
      nom_FR: 'Lumière éclatante',
      ...attack,
      ...daily,
      resume_EN: 'A 30-foot burst harms and blinds evil creatures (Reflex halves) and heals good ones.',
      resume_FR: 'Un rayonnement de 9 m blesse et aveugle les créatures mauvaises (Réflexes 1/2) et soigne les bonnes.',
    }),
    {
      id: 8211,
      nom_EN: 'Charitable Hands',
      nom_FR: 'Mains charitables',
      ...gives({
        txtComb: [
          'Charitable Hands - your lay on hands heals others by half as much again, and yourself by half',
          'Mains charitables - votre imposition des mains soigne les autres de moitié en plus, et vous de moitié en moins',
        ],
      }),
    },
    {
      id: 8212,
      nom_EN: 'Channel Wrath',
      nom_FR: 'Canalisation de la colère',
      ...attack,
      ...gives({
        txtComb: [
          'Channel Wrath - you can spend two uses of lay on hands for another smite evil',
          'Canalisation de la colère - vous pouvez dépenser deux impositions des mains pour un châtiment du mal de plus',
        ],
      }),
    },
    {
      id: 8213,
      nom_EN: 'Powerful Justice',
      nom_FR: 'Justice puissante',
      ...attack,
      ...gives({
        txtComb: [
          'Powerful Justice - for a use of smite evil, your allies add its damage bonus for a minute',
          'Justice puissante - pour un châtiment du mal, vos alliés ajoutent son bonus aux dégâts pendant une minute',
        ],
      }),
    },
  ]),
  ...features('Ext', [{ id: 6605, nom_EN: 'Skilled Rider', nom_FR: 'Cavalier émérite' }]),
  ...features('Mag', [
    {
      id: 6609,
      nom_EN: 'Divine Bond (Armor)',
      nom_FR: 'Pacte divin (armure)',
      resume_EN: 'For 1 minute a level, a spirit gives your armor an enhancement bonus or special abilities.',
      resume_FR:
        "Pendant 1 minute par niveau, un esprit donne à votre armure un bonus d'altération ou des propriétés spéciales.",
      ...daily,
    },
    {
      id: 6619,
      nom_EN: 'Divine Bond (Holy Symbol)',
      nom_FR: 'Pacte divin (symbole sacré)',
      resume_EN: 'A spirit in your holy symbol strengthens your spells, your channeling or your lay on hands.',
      resume_FR:
        'Un esprit dans votre symbole sacré renforce vos sorts, votre canalisation ou votre imposition des mains.',
      ...daily,
    },
    { id: 6620, nom_EN: 'Call Celestial Ally', nom_FR: "Appel d'un allié céleste" },
  ]),
  ...choices('Nat', [{ id: 6618, ...namesake('Domain', 'Domaine', 'sacred servant', 'serviteur sacré') }]),
  ...effects('Sur', [
    {
      id: 6607,
      nom_EN: 'Skilled Rider',
      nom_FR: 'Cavalier émérite',
      resume_EN: 'For the mount: it shares the divine grace of its rider.',
      resume_FR: 'Pour la monture : elle partage la grâce divine de son cavalier.',
    },
    {
      id: 6610,
      nom_EN: 'Shared Defense',
      nom_FR: 'Défense commune',
      variable_a_entrer: 'var',
      resume_EN: "A sacred bonus to AC and on saves beside a divine defender. Enter the paladin's level.",
      resume_FR: "Un bonus sacré à la CA et aux sauvegardes près d'un défenseur divin. Indiquez le niveau du paladin.",
    },
    {
      id: 6616,
      nom_EN: 'Power of Faith',
      nom_FR: 'Pouvoir de la foi',
      variable_a_entrer: 'elenls',
      resume_EN:
        "In the light of a holy warrior, you gain bonuses to AC, attack and damage and against fear. Enter the paladin's level.",
      resume_FR:
        "Dans la lumière d'un guerrier sacré, vous gagnez des bonus à la CA, à l'attaque, aux dégâts et contre la terreur. Indiquez le niveau du paladin.",
    },
  ]),
  ...effects('Mag', [
    {
      id: 5508,
      nom_EN: 'Divine Bond (Armor)',
      nom_FR: 'Pacte divin (armure)',
      variable_a_entrer: 'armuSac',
      resume_EN: 'The spirit of your divine bond gives your armor an enhancement bonus or armor abilities.',
      resume_FR: "L'esprit de votre pacte divin donne à votre armure un bonus d'altération ou des propriétés.",
    },
    {
      id: 6622,
      nom_EN: 'Divine Bond (Lay on Hands)',
      nom_FR: 'Pacte divin (imposition des mains)',
      variable_a_entrer: 'var',
      resume_EN: 'Your holy symbol gives more uses of lay on hands today. Enter how many.',
      resume_FR: "Votre symbole sacré donne plus d'impositions des mains aujourd'hui. Indiquez combien.",
    },
    {
      id: 6623,
      nom_EN: 'Divine Bond (Holy Symbol)',
      nom_FR: 'Pacte divin (symbole sacré)',
      variable_a_entrer: 'symbSac',
      resume_EN: 'Your holy symbol raises your caster level, or the DC or the dice of your channeling.',
      resume_FR: 'Votre symbole sacré augmente votre NLS, ou le DD ou les dés de votre canalisation.',
    },
  ]),
  // Oaths
  ...features('Mag', [
    { id: 7718, ...namesake('Detect Chaos', 'Détection du Chaos', 'paladin', 'paladin') },
    { id: 7750, nom_EN: 'Detect Undead', nom_FR: 'Détection des morts-vivants' },
  ]),
  ...features('Sur', [
    {
      id: 7719,
      ...namesake('Smite Chaos', 'Châtiment du Chaos', 'paladin', 'paladin'),
      ...attack,
      ...daily,
      ...attackMode,
      resume_EN:
        'Against a chaotic foe, you add your Charisma bonus to attack rolls and AC and your paladin level to damage.',
      resume_FR:
        "Contre un ennemi chaotique, vous ajoutez votre bonus de Charisme à l'attaque et à la CA, et votre niveau de paladin aux dégâts.",
    },
    told('txtJS', {
      id: 7736,
      nom_EN: 'Pure of Mind',
      nom_FR: "Pureté d'esprit",
      ...defence,
      resume_EN: '+4 against charm effects and figments.',
      resume_FR: '+4 contre les charmes et les chimères.',
    }),
    told('txtJS', {
      id: 7738,
      nom_EN: 'Aura of Purity',
      nom_FR: 'Aura de pureté',
      ...aura,
      resume_EN:
        'You have a +4 sacred bonus against the spells and effects of aberrations, and allies within 10 feet +1.',
      resume_FR:
        'Vous avez un bonus sacré de +4 contre les sorts et effets des aberrations, et vos alliés à 3 m ou moins +1.',
    }),
    told('txtComb', {
      id: 7740,
      nom_EN: 'Cast into the Void',
      nom_FR: 'Bannissement dans le vide',
      ...attack,
      ...gives({ RD_mal: 10 }),
      resume_EN: 'An aberration that your smite hits is banished for a century (Will negates).',
      resume_FR: 'Une aberration touchée par votre châtiment est bannie pour un siècle (Volonté annule).',
    }),
    told('txtComb', {
      id: 7743,
      nom_EN: 'Anchoring Aura',
      nom_FR: "Aura d'ancrage",
      ...aura,
      resume_EN:
        'Evil outsiders within 20 feet cannot travel between planes (Will negates); for one smite, you anchor a target within 30 feet.',
      resume_FR:
        'Les extérieurs mauvais à 6 m ou moins ne peuvent voyager entre les plans (Volonté annule) ; pour un châtiment, vous ancrez une cible à 9 m ou moins.',
    }),
    { id: 7744, nom_EN: 'Holy Vessel', nom_FR: 'Réceptacle sacré' },
    told('txtCA', {
      id: 7747,
      nom_EN: 'Loyal Oath',
      nom_FR: 'Serment loyal',
      ...daily,
      resume_EN: 'For a minute, one ally adds your Charisma bonus to AC and saves while beside you.',
      resume_FR:
        "Pendant une minute, un allié ajoute votre bonus de Charisme à sa CA et à ses sauvegardes tant qu'il vous est adjacent.",
    }),
    {
      id: 7742,
      nom_EN: 'Cleansing Flame',
      nom_FR: 'Flamme purificatrice',
      variable_a_entrer: 'ally_enn',
      activation_utile: true,
      resume_EN:
        'For two smites, your weapon burns for a minute: within 20 feet, aberrations attack at -4 and allies have +2 on saves against them.',
      resume_FR:
        'Pour deux châtiments, votre arme brûle une minute : à 6 m ou moins, les aberrations attaquent à -4 et vos alliés ont +2 aux sauvegardes contre elles.',
    },
    told('txtCA', {
      id: 7751,
      nom_EN: 'Ghost Touch Aura',
      nom_FR: 'Aura spectrale',
      ...aura,
      resume_EN: 'Your armor has ghost touch, and from level 9 your shield too.',
      resume_FR: 'Votre armure est spectrale, et dès le niveau 9 votre bouclier aussi.',
    }),
    {
      id: 7757,
      nom_EN: 'Holy Reach',
      nom_FR: 'Allonge sacrée',
      activation_utile: true,
      resume_EN: 'For one smite, your weapon reaches 5 feet farther for a minute.',
      resume_FR: 'Pour un châtiment, votre arme porte 1,5 m plus loin pendant une minute.',
    },
    told('txtJS', {
      id: 7752,
      nom_EN: 'Aura of Life (Oath)',
      nom_FR: 'Aura de vie (serment)',
      ...aura,
      resume_EN: 'You have a +4 morale bonus against negative levels, and allies within 10 feet +2.',
      resume_FR: 'Vous avez un bonus de moral de +4 contre les niveaux négatifs, et vos alliés à 3 m ou moins +2.',
    }),
    { id: 7753, nom_EN: 'Superior Channeler', nom_FR: 'Canalisateur supérieur', ...attack },
    told('txtComb', {
      id: 7762,
      nom_EN: 'Divine Bond against Dragons',
      nom_FR: 'Pacte divin contre les dragons',
      resume_EN:
        'Your bonded weapon can be the bane of dragons instead of brilliant energy; a bonded mount shares your defenses against them.',
      resume_FR:
        "Votre arme liée peut être tueuse de dragons au lieu d'être de lumière ; un destrier partage vos défenses contre eux.",
    }),
    told('txtComb', {
      id: 7763,
      nom_EN: 'Dragon-Slaying Strike',
      nom_FR: 'Frappe du tueur de dragons',
      ...gives({ RD_mal: 10 }),
      resume_EN: 'A dragon that your smite hits also suffers a holy word, which ends the smite.',
      resume_FR: 'Un dragon touché par votre châtiment subit aussi une parole sacrée, ce qui met fin au châtiment.',
    }),
    told('txtComb', {
      id: 8304,
      nom_EN: 'Order of Good',
      nom_FR: 'Ordre du Bien',
      resume_EN: 'For one use of lay on hands, your smite works against an evil creature instead of a chaotic one.',
      resume_FR:
        "Pour une imposition des mains, votre châtiment vise une créature mauvaise au lieu d'une créature chaotique.",
    }),
    told('txtComb', {
      id: 8305,
      nom_EN: 'Charitable Mercy',
      nom_FR: 'Grâce charitable',
      resume_EN: 'You can choose your mercies anew each day, when you prepare your spells.',
      resume_FR: 'Vous pouvez choisir à nouveau vos grâces chaque jour, en préparant vos sorts.',
    }),
    told('txtCA', {
      id: 8306,
      nom_EN: 'Pure of Body',
      nom_FR: 'Pureté du corps',
      ...defence,
      resume_EN: 'A critical hit or sneak attack against you has a 50% chance to deal only normal damage.',
      resume_FR:
        "Un coup critique ou une attaque sournoise contre vous a 50% de chances de n'infliger que des dégâts normaux.",
    }),
    told('txtComb', {
      id: 8307,
      nom_EN: 'Loyal Guardian',
      nom_FR: 'Gardien loyal',
      resume_EN: 'As an immediate action, you take a hit meant for the adjacent ally under your oath, which then ends.',
      resume_FR:
        "Par une action immédiate, vous recevez un coup destiné à l'allié adjacent sous votre serment, qui prend alors fin.",
    }),
    told('txtJS', {
      id: 8308,
      nom_EN: 'Breath Evasion',
      nom_FR: 'Esquive du souffle',
      ...defence,
      resume_EN: "You take no damage from a dragon's breath when your Reflex save succeeds.",
      resume_FR: "Vous ne subissez aucun dégât du souffle d'un dragon quand vous réussissez votre jet de Réflexes.",
    }),
  ]),
  ...features('Ext', [
    told('txtComb', {
      id: 7756,
      nom_EN: 'Hordebreaker',
      nom_FR: 'Briseur de hordes',
      ...defence,
      resume_EN:
        'Your attacks of opportunity against evil humanoids deal 1d6 more damage, and you make more of them while you use holy reach.',
      resume_FR:
        "Vos attaques d'opportunité contre les humanoïdes mauvais infligent 1d6 dégâts de plus, et vous en portez davantage pendant votre allonge sacrée.",
    }),
  ]),
  ...effects('Sur', [
    {
      id: 7745,
      nom_EN: 'Holy Vessel (Armor)',
      nom_FR: 'Réceptacle sacré (armure)',
      variable_a_entrer: 'recSacA',
      resume_EN: 'A share of your divine bond goes to your armor.',
      resume_FR: 'Une part de votre pacte divin va à votre armure.',
    },
    {
      id: 7746,
      nom_EN: 'Holy Vessel (Shield)',
      nom_FR: 'Réceptacle sacré (bouclier)',
      variable_a_entrer: 'recSacB',
      resume_EN: 'A share of your divine bond goes to your shield.',
      resume_FR: 'Une part de votre pacte divin va à votre bouclier.',
    },
  ]),
];
