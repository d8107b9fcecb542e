/*
 * Builds the rows of abilities that recur among many kinds of creature, in three batches by kind:
 * 'Ext', 'Sur' and 'Mag'. Each row has a summary in English and French, and spreads such as
 * attack, aura or weakness add the columns of its category. Many rows pass through told with the
 * key 'txtComb'; others hand gives a flag or a text worded apart from the summary, as Light
 * Blindness does, and both wordings then need the same change. Jet does both, since told wraps a
 * row that also calls gives. Summaries that say "this damage" name no amount, because it varies by
 * creature.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, aura, daily, defence, features, namesake, weakness } from '../features';

/**
 * Last argument of the three features calls below, which is why no row in the list writes a type.
 * It is private to this module and separate from the constant of the same name and value beside
 * typeTraits, so a change to the text has to be made in both places or the two lists will differ.
 * The same care applies to Incorporeal, row 2208, and Incorporeal Subtype, row 2278 in typeTraits:
 * both set rend_intangible, but the subtype alone adds the immunities to critical hits and
 * precision damage, and editing one leaves the other as it was.
 */
const monster = { type: 'pouvoir de monstre' } as const;

/** What creatures of many kinds can do. A creature's record says which of them it has, and with what numbers. */
export const universalAbilities: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      {
        id: 2194,
        nom_EN: 'Amphibious',
        nom_FR: 'Amphibie',
        ...gives({ pas_besoin_respirer: true }),
        resume_EN: 'You live as well in water as on land.',
        resume_FR: "Vous vivez aussi bien dans l'eau que sur terre.",
      },
      told('txtComb', {
        id: 2195,
        nom_EN: 'Pull',
        nom_FR: 'Attirer',
        ...attack,
        resume_EN: 'After a hit, a free maneuver check drags the foe towards you.',
        resume_FR: "Après un coup réussi, un test de manœuvre gratuit attire l'ennemi vers vous.",
      }),
      {
        id: 2196,
        nom_EN: 'Light Blindness',
        nom_FR: 'Aveuglé par la lumière',
        ...weakness,
        ...gives({
          txtComb: [
            'Light Blindness - blinded for 1 rd by bright light, then dazzled',
            'Aveuglé par la lumière - une lumière vive vous aveugle pendant 1 rd, puis vous éblouit',
          ],
        }),
        resume_EN: 'Bright light blinds you for a round, then dazzles you.',
        resume_FR: 'Une lumière vive vous aveugle un round, puis vous éblouit.',
      },
      told('txtComb', {
        id: 2197,
        nom_EN: 'Pounce',
        nom_FR: 'Bond',
        ...attack,
        resume_EN: 'You make a full attack at the end of a charge, rakes included.',
        resume_FR: "Vous portez une attaque à outrance au terme d'une charge, pattes arrière comprises.",
      }),
      told('txtComb', {
        id: 2199,
        nom_EN: 'Powerful Charge',
        nom_FR: 'Charge puissante',
        ...attack,
        resume_EN: 'On a charge your attack deals this damage instead of its own.',
        resume_FR: "Lors d'une charge, votre attaque inflige ces dégâts au lieu des siens.",
      }),
      told('txtComb', {
        id: 2200,
        nom_EN: 'Burn',
        nom_FR: 'Combustion',
        ...attack,
        resume_EN:
          'Your blows add fire damage and set alight for 1d4 rounds (Reflex negates); whoever strikes you unarmed burns too.',
        resume_FR:
          'Vos coups ajoutent des dégâts de feu et enflamment pendant 1d4 rounds (Réflexes annule) ; qui vous frappe sans arme brûle aussi.',
      }),
      told('txtComb', {
        id: 2201,
        nom_EN: 'Constrict',
        nom_FR: 'Constriction',
        ...attack,
        resume_EN: 'Each successful grapple check also deals this damage.',
        resume_FR: 'Chaque test de lutte réussi inflige aussi ces dégâts.',
      }),
      told('txtComb', {
        id: 2202,
        nom_EN: 'Trip',
        nom_FR: 'Croc-en-jambe',
        ...attack,
        resume_EN: 'After a hit you can trip as a free action, without provoking and without being tripped in return.',
        resume_FR:
          "Après un coup réussi, vous pouvez faire un croc-en-jambe par une action libre, sans provoquer d'attaque ni risquer de tomber.",
      }),
      told('txtComb', {
        id: 2203,
        nom_EN: 'Distraction',
        nom_FR: 'Distraction',
        ...attack,
        resume_EN: 'A creature that you hurt is nauseated for 1 round (Fortitude negates).',
        resume_FR: 'Une créature que vous blessez est nauséeuse pendant 1 round (Vigueur annule).',
      }),
      told('txtComb', {
        id: 2204,
        nom_EN: 'Swallow Whole',
        nom_FR: 'Engloutissement',
        ...attack,
        resume_EN:
          'A grapple check swallows a smaller foe held in your mouth; it is hurt each round and can cut its way out.',
        resume_FR:
          'Par un test de lutte, vous avalez un ennemi plus petit tenu dans votre gueule ; il est blessé chaque round et peut se tailler une sortie.',
      }),
      told('txtComb', {
        id: 2205,
        nom_EN: 'Grab',
        nom_FR: 'Étreinte',
        ...attack,
        resume_EN: 'After a hit you can start a grapple as a free action, without provoking.',
        resume_FR:
          "Après un coup réussi, vous pouvez engager une lutte par une action libre, sans provoquer d'attaque.",
      }),
      told('txtComb', {
        id: 2206,
        nom_EN: 'Rend',
        nom_FR: 'Éventration',
        ...attack,
        resume_EN: 'Once a round, when two of these attacks hit the same foe, you add this damage.',
        resume_FR: 'Une fois par round, quand deux de ces attaques touchent le même ennemi, vous ajoutez ces dégâts.',
      }),
      {
        id: 2207,
        nom_EN: 'Ferocity',
        nom_FR: 'Férocité',
        ...defence,
        ...gives({
          txtCA: [
            'Ferocity - below 0 hit points you fight on, staggered, and lose 1 hit point a round',
            'Férocité - sous 0 point de vie, vous vous battez encore, chancelant, et perdez 1 point de vie par round',
          ],
        }),
        resume_EN: 'You fight on below 0 hit points.',
        resume_FR: 'Vous combattez encore sous 0 point de vie.',
      },
      {
        id: 2208,
        nom_EN: 'Incorporeal',
        nom_FR: 'Intangible',
        ...defence,
        ...gives({ rend_intangible: true }),
        resume_EN: 'You have no body: only magic harms you, and you pass through walls.',
        resume_FR: "Vous n'avez pas de corps : seule la magie vous blesse, et vous traversez les murs.",
      },
      told('txtComb', {
        id: 2209,
        nom_EN: 'Rock Throwing',
        nom_FR: 'Lancer de rochers',
        ...attack,
        resume_EN: 'You hurl rocks up to five range increments, with +1 to hit.',
        resume_FR: "Vous lancez des rochers jusqu'à cinq facteurs de portée, avec +1 pour toucher.",
      }),
      told('txtComb', {
        id: 2210,
        ...namesake('Paralysis', 'Paralysie', 'creature', 'créature'),
        ...attack,
        resume_EN: 'A creature that you hit cannot move or act (Fortitude negates).',
        resume_FR: 'Une créature que vous touchez ne peut ni bouger ni agir (Vigueur annule).',
      }),
      told('txtComb', {
        id: 2220,
        nom_EN: 'Rake',
        nom_FR: 'Pattes arrière',
        ...attack,
        resume_EN: 'Two more claw attacks against a foe that you have held since the start of your turn.',
        resume_FR: 'Deux attaques de griffes de plus contre un ennemi que vous tenez depuis le début de votre tour.',
      }),
      told('txtComb', {
        id: 2221,
        nom_EN: 'Trample',
        nom_FR: 'Piétinement',
        ...attack,
        resume_EN:
          'As a full-round action you run over smaller foes, who either strike at you at -4 or try a Reflex save for half.',
        resume_FR:
          'Par une action complexe, vous passez sur des ennemis plus petits, qui vous frappent à -4 ou tentent un jet de Réflexes pour moitié.',
      }),
      told('txtComb', {
        id: 2224,
        nom_EN: 'Frightful Presence',
        nom_FR: 'Présence terrifiante',
        ...aura,
        resume_EN:
          'When you attack, foes of fewer HD are shaken for 5d6 rounds, or panicked with 4 HD or fewer (Will negates).',
        resume_FR:
          'Quand vous attaquez, les ennemis ayant moins de DV sont secoués pendant 5d6 rounds, ou paniqués à 4 DV ou moins (Volonté annule).',
      }),
      told('txtComb', {
        id: 2225,
        nom_EN: 'Stench',
        nom_FR: 'Puanteur',
        ...aura,
        resume_EN: 'Living creatures within 30 ft are sickened (Fortitude negates).',
        resume_FR: 'Les vivants à 9 m ou moins sont fiévreux (Vigueur annule).',
      }),
      {
        id: 2227,
        nom_EN: 'Rock Catching',
        nom_FR: 'Réception de rochers',
        ...defence,
        ...gives({
          txtCA: [
            'Rocks - once a rd, Reflex DC 15 (20 Medium, 25 Large) to catch one that would hit you',
            'Rochers - une fois par rd, Réflexes DD 15 (20 taille M, 25 taille G) pour en attraper un qui vous toucherait',
          ],
        }),
        resume_EN: 'You can catch rocks thrown at you.',
        resume_FR: "Vous pouvez attraper les rochers qu'on vous lance.",
      },
      told('txtComb', {
        id: 2228,
        nom_EN: 'Bleed',
        nom_FR: 'Saignement',
        ...attack,
        resume_EN: 'The wounds that you deal bleed each round until they are healed or a DC 15 Heal check succeeds.',
        resume_FR:
          "Les blessures que vous infligez saignent chaque round jusqu'à des soins ou un test de Premiers secours DD 15.",
      }),
      {
        id: 2229,
        nom_EN: 'Light Sensitivity',
        nom_FR: 'Sensibilité à la lumière',
        ...weakness,
        ...gives({
          txtComb: [
            'Light Sensitivity - dazzled in bright light',
            'Sensibilité à la lumière - ébloui par une lumière vive',
          ],
        }),
        resume_EN: 'Bright light dazzles you.',
        resume_FR: 'Une lumière vive vous éblouit.',
      },
      told('txtComb', {
        id: 2240,
        nom_EN: 'Web',
        nom_FR: 'Toile',
        ...attack,
        ...daily,
        resume_EN: 'You throw a web up to 50 ft as a net, against foes up to one size larger.',
        resume_FR:
          "Vous lancez une toile jusqu'à 15 m comme un filet, sur des ennemis plus grands d'une catégorie au plus.",
      }),
      {
        id: 2244,
        nom_EN: 'Channel Resistance',
        nom_FR: 'Résistance à la canalisation',
        ...defence,
        resume_EN: 'A bonus on saves against channeled energy.',
        resume_FR: "Un bonus aux sauvegardes contre l'énergie canalisée.",
      },
      {
        id: 2246,
        nom_EN: 'Vulnerability to Fire',
        nom_FR: 'Vulnérabilité au feu',
        ...weakness,
        resume_EN: 'Fire deals half as much damage again.',
        resume_FR: 'Le feu inflige moitié plus de dégâts.',
      },
      {
        id: 2247,
        nom_EN: 'Vulnerability to Cold',
        nom_FR: 'Vulnérabilité au froid',
        ...weakness,
        resume_EN: 'Cold deals half as much damage again.',
        resume_FR: 'Le froid inflige moitié plus de dégâts.',
      },
      {
        id: 2248,
        nom_EN: 'Vulnerability to Sonic',
        nom_FR: 'Vulnérabilité au son',
        ...weakness,
        resume_EN: 'Sound deals half as much damage again.',
        resume_FR: 'Le son inflige moitié plus de dégâts.',
      },
      {
        id: 2249,
        nom_EN: 'Vulnerability to Electricity',
        nom_FR: "Vulnérabilité à l'électricité",
        ...weakness,
        resume_EN: 'Electricity deals half as much damage again.',
        resume_FR: "L'électricité inflige moitié plus de dégâts.",
      },
      {
        id: 2250,
        nom_EN: 'Vulnerability to Acid',
        nom_FR: "Vulnérabilité à l'acide",
        ...weakness,
        resume_EN: 'Acid deals half as much damage again.',
        resume_FR: "L'acide inflige moitié plus de dégâts.",
      },
      told('txtComb', {
        id: 2409,
        nom_EN: 'Hold Breath',
        nom_FR: 'Retenir son souffle',
        resume_EN: 'You hold your breath for many times as long as others before you risk drowning.',
        resume_FR: 'Vous retenez votre souffle bien plus longtemps que les autres avant de risquer la noyade.',
      }),
      told('txtComb', {
        id: 2427,
        nom_EN: 'Jet',
        nom_FR: 'Propulsion',
        resume_EN: 'As a full-round action you shoot backwards in a straight line, without provoking.',
        resume_FR: "Par une action complexe, vous filez en arrière en ligne droite, sans provoquer d'attaque.",
        particularite: false,
        ...gives({ ajout_VD: true }),
      }),
      told('txtComb', {
        id: 2431,
        nom_EN: 'Compression',
        nom_FR: 'Compression',
        resume_EN: 'You pass through a quarter of your space without squeezing, and an eighth by squeezing.',
        resume_FR:
          'Vous passez dans le quart de votre espace sans vous faufiler, et dans le huitième en vous faufilant.',
      }),
      told('txtComb', {
        id: 4804,
        nom_EN: 'Freeze',
        nom_FR: 'Immobilité',
        resume_EN: 'Holding still you pass for an object, and take 20 on Stealth to hide in plain sight.',
        resume_FR: 'Immobile, vous passez pour un objet, et faites 20 en Discrétion pour vous cacher à la vue de tous.',
      }),
      told('txtComb', {
        id: 5267,
        nom_EN: 'Push',
        nom_FR: 'Repousser',
        ...attack,
        resume_EN: 'After a hit, a free maneuver check shoves the foe away.',
        resume_FR: "Après un coup réussi, un test de manœuvre gratuit repousse l'ennemi.",
      }),
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      told('txtComb', {
        id: 2169,
        nom_EN: 'Energy Drain',
        nom_FR: "Absorption d'énergie",
        ...attack,
        resume_EN:
          'A hit bestows negative levels and gives you 5 temporary hit points for each; after a day, a Fortitude save or they stay.',
        resume_FR:
          'Un coup inflige des niveaux négatifs et vous donne 5 points de vie temporaires pour chacun ; après un jour, jet de Vigueur ou ils restent.',
      }),
      {
        id: 2198,
        nom_EN: 'Change Shape',
        nom_FR: 'Changement de forme',
        resume_EN: 'You take other shapes, as with a polymorph spell, and keep your ability scores.',
        resume_FR: "Vous prenez d'autres formes, comme avec un sort de métamorphose, en gardant vos caractéristiques.",
      },
      told('txtComb', {
        id: 2230,
        nom_EN: 'Breath Weapon',
        nom_FR: 'Souffle',
        ...attack,
        resume_EN: 'As a standard action you breathe over an area; a successful save halves the damage.',
        resume_FR:
          'Par une action simple, vous soufflez sur une zone ; une sauvegarde réussie réduit les dégâts de moitié.',
      }),
      told('txtComb', {
        id: 2232,
        nom_EN: 'Fear',
        nom_FR: 'Terreur',
        ...attack,
        resume_EN: 'A creature that you hit is frightened (Will negates).',
        resume_FR: 'Une créature que vous touchez est effrayée (Volonté annule).',
      }),
      told('txtComb', {
        id: 2233,
        ...namesake('Fear', 'Terreur', 'aura', 'aura'),
        ...aura,
        resume_EN: 'Creatures that come near you are struck with fear (Will negates).',
        resume_FR: 'Les créatures qui vous approchent sont frappées de terreur (Volonté annule).',
      }),
      told('txtComb', {
        id: 2234,
        ...namesake('Fear', 'Terreur', 'cone', 'cône'),
        ...attack,
        resume_EN: 'Creatures in the cone are affected as by the fear spell (Will negates).',
        resume_FR: "Les créatures dans le cône subissent l'effet du sort terreur (Volonté annule).",
      }),
      told('txtComb', {
        id: 2235,
        ...namesake('Fear', 'Terreur', 'ray', 'rayon'),
        ...attack,
        resume_EN: 'A creature hit by the ray is affected as by the fear spell (Will negates).',
        resume_FR: "Une créature touchée par le rayon subit l'effet du sort terreur (Volonté annule).",
      }),
      told('txtComb', {
        id: 2242,
        nom_EN: 'Whirlwind',
        nom_FR: 'Tourbillon',
        ...attack,
        resume_EN:
          'For 1 round for every 2 HD you are a whirlwind that hurts and lifts smaller creatures (Reflex negates each).',
        resume_FR:
          'Pendant 1 round par tranche de 2 DV, vous êtes un tourbillon qui blesse et soulève les créatures plus petites (Réflexes annule chaque effet).',
      }),
    ],
    monster,
  ),
  ...features(
    'Mag',
    [
      {
        id: 2473,
        nom_EN: 'Summon',
        nom_FR: 'Convocation',
        sort_info_parant: true,
        ...attack,
        resume_EN: 'You may call others of your kind, who stay for an hour.',
        resume_FR: 'Vous pouvez appeler vos semblables, qui restent une heure.',
      },
    ],
    monster,
  ),
];
