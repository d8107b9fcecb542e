import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { powers } from '../features';

/** Traits from a life of fighting. */
export const combatTraits: readonly PouvoirRow[] = [
  ...powers({ type: 'trait', type_de_trait: 'combat', toujours_actif: true }, [
    {
      id: 4242,
      nom_EN: 'Anatomist',
      nom_FR: 'Anatomiste',
      ...gives({ txtComb: ['Critical hits - +1 (trait) to confirm', 'Coups critiques - +1 (trait) pour confirmer'] }),
      resume_EN: '+1 on rolls to confirm critical hits.',
      resume_FR: '+1 aux jets de confirmation des critiques.',
    },
    {
      id: 4243,
      nom_EN: 'Armor Expert',
      nom_FR: 'Expert en armures',
      resume_EN: 'The check penalty of your armor is reduced by 1.',
      resume_FR: "Le malus d'armure aux tests est réduit de 1.",
    },
    {
      id: 4244,
      nom_EN: 'Bullied',
      nom_FR: 'Brutalisé',
      ...gives({
        txtComb: ['Attacks of opportunity - +1 (trait) unarmed', "Attaques d'opportunité - +1 (trait) à mains nues"],
      }),
      resume_EN: '+1 on unarmed attacks of opportunity.',
      resume_FR: "+1 aux attaques d'opportunité à mains nues.",
    },
    {
      id: 4245,
      nom_EN: 'Courageous',
      nom_FR: 'Courageux',
      ...gives({ txtJS: ['Fear effects - +2 (trait)', 'Effets de terreur - +2 (trait)'] }),
      resume_EN: '+2 on saves against fear.',
      resume_FR: '+2 aux jets de sauvegarde contre la terreur.',
    },
    {
      id: 4246,
      nom_EN: 'Deft Dodger',
      nom_FR: 'Agile pour esquiver',
      ...gives({ JS_Ref_tra: 1 }),
      resume_EN: '+1 on Reflex saves.',
      resume_FR: '+1 aux jets de Réflexes.',
    },
    {
      id: 4247,
      nom_EN: 'Dirty Fighter',
      nom_FR: 'Combattant déloyal',
      ...gives({ txtComb: ['Flanking - +1 (trait) damage', 'Prise en tenaille - +1 (trait) aux dégâts'] }),
      resume_EN: '+1 damage against foes you flank.',
      resume_FR: '+1 aux dégâts contre les adversaires pris en tenaille.',
    },
    {
      id: 4248,
      nom_EN: 'Fencer',
      nom_FR: 'Escrimeur',
      ...gives({
        txtComb: [
          'Attacks of opportunity - +1 (trait) with daggers and swords',
          "Attaques d'opportunité - +1 (trait) avec une dague ou une épée",
        ],
      }),
      resume_EN: '+1 on attacks of opportunity with daggers, swords and similar blades.',
      resume_FR: "+1 aux attaques d'opportunité avec une dague, une épée ou une lame semblable.",
    },
    {
      id: 4249,
      nom_EN: 'Killer',
      nom_FR: 'Tueur',
      ...gives({
        txtComb: [
          "Critical hits - additional damage equal to the weapon's critical multiplier",
          "Coups critiques - dégâts supplémentaires égaux au multiplicateur de critique de l'arme",
        ],
      }),
      resume_EN: "Your critical hits deal more damage, by the weapon's critical multiplier.",
      resume_FR: "Vos critiques infligent des dégâts supplémentaires égaux au multiplicateur de critique de l'arme.",
    },
    {
      id: 4250,
      nom_EN: 'Reactionary',
      nom_FR: 'Réactif',
      ...gives({ initiative_trait: 2 }),
      resume_EN: '+2 on initiative checks.',
      resume_FR: "+2 aux tests d'initiative.",
    },
    {
      id: 4251,
      nom_EN: 'Resilient',
      nom_FR: 'Endurci',
      ...gives({ JS_Vig_tra: 1 }),
      resume_EN: '+1 on Fortitude saves.',
      resume_FR: '+1 aux jets de Vigueur.',
    },
  ]),
];
