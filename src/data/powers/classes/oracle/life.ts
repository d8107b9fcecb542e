import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, effects, features, namesake } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of life. */
export const lifeRevelations: readonly PouvoirRow[] = [
  ...mystery(115, [
    {
      id: 5172,
      nom_EN: 'Channel',
      nom_FR: 'Canalisation',
      ...daily,
      resume_EN: 'You channel positive energy like a cleric.',
      resume_FR: "Vous canalisez l'énergie positive comme un prêtre.",
    },
    {
      id: 5173,
      nom_EN: 'Energy Body',
      nom_FR: "Corps d'énergie",
      ...daily,
      resume_EN: 'You turn into pure energy that heals and harms.',
      resume_FR: 'Vous devenez une énergie pure qui soigne et blesse.',
      activation_utile: true,
      pouvoirs_ajoutes_actifs: '2271,5184,',
    },
    told('txtSorts', {
      id: 5175,
      ...namesake('Combat Healer', 'Guérisseur combattant', 'oracle', 'oracle'),
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You cast a cure spell as a swift action, for two spell slots.',
      resume_FR: 'Vous lancez un sort de soins par une action rapide, contre deux emplacements de sorts.',
    }),
    told('txtComb', {
      id: 5176,
      nom_EN: 'Life Link',
      nom_FR: 'Lien vital',
      resume_EN: 'Each round, a bonded ally who lacks 5 hit points or more heals 5, and you take them.',
      resume_FR: 'À chaque round, un allié lié à qui manquent au moins 5 points de vie en regagne 5, que vous perdez.',
    }),
    told('txtJS', {
      id: 5179,
      nom_EN: 'Delay Affliction',
      nom_FR: "Retardement de l'affliction",
      ...daily,
      resume_EN: 'After a failed save, you hold back a disease or poison for hours.',
      resume_FR: 'Après un jet raté, vous retardez une maladie ou un poison de plusieurs heures.',
    }),
    {
      id: 5180,
      nom_EN: 'Enhanced Cures',
      nom_FR: 'Soins améliorés',
      resume_EN: 'Your level alone limits what your cure spells heal.',
      resume_FR: 'Seul votre niveau limite ce que soignent vos sorts de soins.',
    },
    told('txtSorts', {
      id: 5181,
      nom_EN: 'Spirit Boost',
      nom_FR: 'Stimulant spirituel',
      resume_EN: 'What your spells heal beyond the maximum becomes temporary hit points.',
      resume_FR: 'Ce que vos sorts soignent au-delà du maximum devient des points de vie temporaires.',
    }),
    told('txtComp', {
      id: 8502,
      nom_EN: 'Healing Hands',
      nom_FR: 'Mains guérisseuses',
      typ_ExtSurMag: 'Ext',
      ...gives({ premiers_secours: 4 }),
      resume_EN: 'You gain +4 on Heal, treat twice as many patients, and can treat yourself.',
      resume_FR:
        'Vous gagnez +4 en Premiers secours, soignez deux fois plus de patients et pouvez vous soigner vous-même.',
    }),
    told('txtComb', {
      id: 8503,
      nom_EN: 'Lifesense',
      nom_FR: 'Perception de la vie',
      niv_min_typ: 11,
      resume_EN: 'You notice living creatures within 30 feet, as by blindsight.',
      resume_FR: 'Vous repérez les êtres vivants à 9 m ou moins, comme par vision aveugle.',
    }),
    told('txtSorts', {
      id: 8504,
      nom_EN: 'Safe Curing',
      nom_FR: 'Guérison sécurisée',
      resume_EN: 'Your spells that heal hit points provoke no attack of opportunity.',
      resume_FR: "Vos sorts qui rendent des points de vie ne provoquent pas d'attaque d'opportunité.",
    }),
  ]),
  ...features('Ext', [
    told('txtJS', {
      id: 5182,
      nom_EN: 'Final Revelation [Life]',
      nom_FR: 'Révélation finale [Vie]',
      domaine: 115,
      ...gives({
        imm_saignement: true,
        imm_effets_de_mort: true,
        imm_epuisement: true,
        imm_fatigue: true,
        imm_nausee: true,
        imm_absorption_denergie: true,
        imm_fievreux: true,
      }),
      resume_EN: 'No ability of yours is lowered below 1, and massive damage calls for no save.',
      resume_FR: 'Aucune de vos caractéristiques ne descend sous 1, et les dégâts excessifs ne demandent aucun jet.',
    }),
  ]),
  ...effects(
    'Sur',
    [
      told('txtComb', {
        id: 5184,
        nom_EN: 'Energy Body',
        nom_FR: "Corps d'énergie",
        domaine: 115,
        pouvoirs_ajoutes_actifs: '2271,',
        resume_EN:
          'You are pure life: undead that strike you in melee are hurt, and allies who pass through you are healed.',
        resume_FR:
          'Vous êtes vie pure : les morts-vivants qui vous frappent au corps à corps sont blessés, et les alliés qui vous traversent sont soignés.',
      }),
    ],
    {
      type: 'revelation',
    },
  ),
];
