/*
 * Lists the feats for fighting from the saddle, all passed through `combatFeats` in one go.
 * Mounted Combat, id 1345, is the root: the other rows ask for it directly, except Spirited
 * Charge, which asks for Ride-By Attack and so reaches it through that feat. Effects that a player
 * has to apply by hand are bilingual lines given to `always`, filed under `txtComb` for attacks
 * and charges or `txtMan` for the overrun. Trick Riding uses `told` instead, which takes the field
 * name and the row, and Mounted Shield has only its summary.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, told } from '../effects';
import { combatFeats } from './feat-rows';

/**
 * Conditions name skills and feats by number. `comp:16_1,//` means one rank in Ride, and Trick
 * Riding raises it to `comp:16_9,//` for nine; `pou:1345,1320,//` in Unseat lists two feats that
 * are both needed, as its text says. Compare the `||` used elsewhere for a choice. Changing the id
 * 1345 or 1347 would mean changing the conditions that refer to it. The penalties of -2 and -4 in
 * Mounted Archery are already the halved ones, so they must not be halved again. Mounted Combat
 * passes an empty object to `always` and only names `txtComp`, so its row holds no effect line.
 */
export const mountedFeats: readonly PouvoirRow[] = combatFeats([
  {
    id: 1345,
    nom_EN: 'Mounted Combat',
    nom_FR: 'Combat monté',
    style_de_combat: 7,
    conditions: 'comp:16_1,//',
    cond_EN: 'Ride 1 rank',
    cond_FR: 'Équitation 1 rang',
    resume_EN: 'Once a round, a Ride check can turn a hit on your mount into a miss.',
    resume_FR: "Une fois par round, un test d'Équitation peut annuler un coup porté à votre monture.",
    ...always({}, 'txtComp'),
  },
  {
    id: 1346,
    nom_EN: 'Mounted Archery',
    nom_FR: 'Tir monté',
    style_de_combat: 7,
    conditions: 'pou:1345,//',
    cond_EN: 'Mounted Combat',
    cond_FR: 'Combat monté',
    resume_EN: 'Shooting from a moving mount costs you half as much.',
    resume_FR: 'Tirer depuis une monture en mouvement vous coûte deux fois moins.',
    ...always({
      txtComb: [
        'Ranged weapons - mounted: -2 while the mount makes a double move, -4 while it runs',
        'Armes à distance - en selle : -2 quand la monture se déplace deux fois, -4 quand elle court',
      ],
    }),
  },
  {
    id: 1347,
    nom_EN: 'Ride-By Attack',
    nom_FR: 'Attaque au galop',
    style_de_combat: 7,
    conditions: 'pou:1345,//',
    cond_EN: 'Mounted Combat',
    cond_FR: 'Combat monté',
    resume_EN: 'On a mounted charge you strike and ride on.',
    resume_FR: "Lors d'une charge montée, vous frappez et poursuivez votre route.",
    ...always({
      txtComb: [
        'Mounted charge - you can move on after the attack; the target gets no AO for this',
        "Charge montée - vous pouvez continuer après l'attaque ; la cible n'a pas d'AO contre vous",
      ],
    }),
  },
  {
    id: 1348,
    nom_EN: 'Spirited Charge',
    nom_FR: 'Charge dévastatrice',
    style_de_combat: 7,
    niv_min_typ: 6,
    conditions: 'pou:1347,//',
    cond_EN: 'Ride-By Attack',
    cond_FR: 'Attaque au galop',
    resume_EN: 'A mounted charge deals double damage, triple with a lance.',
    resume_FR: "Une charge montée inflige le double des dégâts, le triple avec une lance d'arçon.",
    ...always({
      txtComb: [
        'Mounted charge - damage x2 (x3 with a lance)',
        "Charge montée - dégâts x2 (x3 avec une lance d'arçon)",
      ],
    }),
  },
  {
    id: 1349,
    nom_EN: 'Trample',
    nom_FR: 'Piétinement',
    conditions: 'pou:1345,//',
    cond_EN: 'Mounted Combat',
    cond_FR: 'Combat monté',
    resume_EN: 'Foes cannot avoid your mount, which kicks those whom it knocks down.',
    resume_FR: "On ne peut éviter votre monture, qui frappe de ses sabots ceux qu'elle renverse.",
    ...always({
      txtMan: [
        'Overrun - mounted: the target cannot avoid you, and your mount makes a hoof attack on one knocked prone',
        'Renversement - en selle : la cible ne peut pas vous éviter, et votre monture attaque du sabot celle qui tombe',
      ],
    }),
  },
  {
    id: 1350,
    nom_EN: 'Unseat',
    nom_FR: 'Désarçonner',
    style_de_combat: 7,
    niv_min_typ: 10,
    conditions: 'pou:1345,1320,//',
    cond_EN: 'Mounted Combat, Improved Bull Rush',
    cond_FR: 'Combat monté, Science de la bousculade',
    resume_EN: 'A hit with your lance on a charge can throw a rider off the mount.',
    resume_FR: "Lors d'une charge, un coup de lance d'arçon peut jeter un cavalier à bas de sa monture.",
    ...always({
      txtComb: [
        'Mounted charge - a hit with a lance on a mounted foe allows a free bull rush that knocks the foe off the mount',
        "Charge montée - toucher un cavalier avec une lance d'arçon permet une bousculade gratuite qui le jette à bas de sa monture",
      ],
    }),
  },
  told('txtComp', {
    id: 5393,
    nom_EN: 'Trick Riding',
    nom_FR: "Astuce d'équitation",
    toujours_actif: true,
    conditions: 'comp:16_9,//pou:1345,//',
    cond_EN: '9 ranks in Ride, Mounted Combat',
    cond_FR: '9 rangs en Équitation, Combat monté',
    resume_EN:
      'In light or no armor, Ride checks of DC 15 or less succeed by themselves, and you use Mounted Combat twice a round.',
    resume_FR:
      "Sans armure ou en armure légère, vos tests d'Équitation de DD 15 ou moins réussissent d'office, et Combat monté sert deux fois par round.",
  }),
  {
    id: 5404,
    nom_EN: 'Mounted Shield',
    nom_FR: 'Bouclier pour la monture',
    toujours_actif: true,
    style_de_combat: 7,
    niv_min_typ: 6,
    conditions: 'pou:1345,1462,//',
    cond_EN: 'Mounted Combat, Shield Focus',
    cond_FR: 'Combat monté, Art du bouclier',
    resume_EN: 'Your shield also protects your mount.',
    resume_FR: 'Votre bouclier protège aussi votre monture.',
  },
]);
