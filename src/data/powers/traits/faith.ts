import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { namesake, powers } from '../features';
import { trained } from './trained';

/** Traits from an upbringing in a faith. */
export const faithTraits: readonly PouvoirRow[] = powers(
  { type: 'trait', type_de_trait: 'foi', toujours_actif: true },
  [
    {
      id: 4252,
      nom_EN: 'Birthmark',
      nom_FR: 'Marque de naissance',
      ...gives({ txtJS: ['Charms and compulsions - +2 (trait)', 'Charmes et coercitions - +2 (trait)'] }),
      resume_EN: 'Your birthmark serves as a holy symbol; +2 on saves against charms and compulsions.',
      resume_FR:
        'Votre marque de naissance sert de symbole sacré ; +2 aux jets de sauvegarde contre les charmes et coercitions.',
    },
    {
      id: 4253,
      nom_EN: 'Caretaker',
      nom_FR: 'Soignant',
      ...trained(1, 'premiers_secours'),
      resume_EN: '+1 on Heal checks, a class skill for you.',
      resume_FR: '+1 aux tests de Premiers secours, compétence de classe pour vous.',
    },
    {
      id: 4254,
      ...namesake('Child of the Temple', 'Enfant du temple', 'Knowledge (nobility)', 'Connaissances (noblesse)'),
      ...trained(1, 'connaissances_noblesse', 'connaissances_religion'),
      resume_EN: '+1 on Knowledge (nobility) and (religion) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (noblesse) et (religion) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4255,
      ...namesake('Child of the Temple', 'Enfant du temple', 'Knowledge (religion)', 'Connaissances (religion)'),
      ...trained(1, 'connaissances_religion', 'connaissances_noblesse'),
      resume_EN: '+1 on Knowledge (nobility) and (religion) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (noblesse) et (religion) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4256,
      ...namesake(
        'Devotee of the Green',
        'Adepte de la voie verte',
        'Knowledge (geography)',
        'Connaissances (géographie)',
      ),
      ...trained(1, 'connaissances_geographie', 'connaissances_nature'),
      resume_EN: '+1 on Knowledge (geography) and (nature) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (géographie) et (nature) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4257,
      ...namesake('Devotee of the Green', 'Adepte de la voie verte', 'Knowledge (nature)', 'Connaissances (nature)'),
      ...trained(1, 'connaissances_nature', 'connaissances_geographie'),
      resume_EN: '+1 on Knowledge (geography) and (nature) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (géographie) et (nature) ; la seconde est une compétence de classe pour vous.',
    },
    {
      id: 4258,
      nom_EN: 'Ease of Faith',
      nom_FR: 'Foi facile',
      ...trained(1, 'diplomatie'),
      resume_EN: '+1 on Diplomacy checks, a class skill for you.',
      resume_FR: '+1 aux tests de Diplomatie, compétence de classe pour vous.',
    },
    {
      id: 4259,
      nom_EN: 'History of Heresy',
      nom_FR: "Passé d'hérétique",
      resume_EN: 'As long as you cast no divine spells, +1 on saves against them.',
      resume_FR: 'Tant que vous ne lancez pas de sorts divins, +1 aux jets de sauvegarde contre eux.',
    },
    {
      id: 4260,
      nom_EN: 'Indomitable Faith',
      nom_FR: 'Foi inébranlable',
      ...gives({ JS_Vol_tra: 1 }),
      resume_EN: '+1 on Will saves.',
      resume_FR: '+1 aux jets de Volonté.',
    },
    {
      id: 4261,
      nom_EN: 'Sacred Conduit',
      nom_FR: 'Conduit sacré',
      resume_EN: 'The energy you channel is harder to resist by 1.',
      resume_FR: "Le DD de votre canalisation d'énergie augmente de 1.",
    },
    {
      id: 4262,
      nom_EN: 'Sacred Touch',
      nom_FR: 'Toucher sacré',
      ...gives({
        txtComb: [
          'Sacred Touch - standard action: your touch stabilizes a dying creature',
          'Toucher sacré - action simple : votre contact stabilise une créature mourante',
        ],
      }),
      resume_EN: 'Your touch stabilizes a dying creature.',
      resume_FR: 'Votre contact stabilise une créature mourante.',
    },
    {
      id: 4263,
      ...namesake(
        'Scholar of the Great Beyond',
        'Érudit du Grand Au-Delà',
        'Knowledge (history)',
        'Connaissances (histoire)',
      ),
      ...trained(1, 'connaissances_histoire', 'connaissances_plans'),
      resume_EN: '+1 on Knowledge (history) and (planes) checks; the former is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (histoire) et (plans) ; la première est une compétence de classe pour vous.',
    },
    {
      id: 4264,
      ...namesake(
        'Scholar of the Great Beyond',
        'Érudit du Grand Au-Delà',
        'Knowledge (planes)',
        'Connaissances (plans)',
      ),
      ...trained(1, 'connaissances_plans', 'connaissances_histoire'),
      resume_EN: '+1 on Knowledge (history) and (planes) checks; the latter is a class skill for you.',
      resume_FR:
        '+1 aux tests de Connaissances (histoire) et (plans) ; la seconde est une compétence de classe pour vous.',
    },
  ],
);
