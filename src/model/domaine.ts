import { any, flag, int, named, text } from '../platform/fields';
import { recordType } from '../platform/record';
import { namedEntry, type Row } from './named-entry';

type Kind = 'domaine' | 'lignage' | 'ecole' | 'inquisition' | 'mystere' | 'ordre_cav' | 'ordre_sam' | 'protecteur';

/** A domain, a bloodline, a school, an order: a choice of a class that gives spells and powers by level. */
export const Domaine = recordType('Domaine', {
  ...namedEntry,
  /** For a school: what its wizards are called. */
  ...named('caster_EN caster_FR', text()),
  livre: text('Core'),
  domaine: text<Kind>('domaine'),
  druide: flag(),
  ecole: text<'' | 'base' | 'element' | 'champs'>(''),
  ecole_liee: text(),
  /** The domains that a subdomain belongs to, and those that count as the same domain. */
  ...named('domaine_lie domaine_egal', text()),
  domaine_de_base: flag(),
  sous_domaines: text(),
  /** One spell for each spell level from 1 to 9. */
  sorts: text(),
  ...named('dons_lignage revelations_mys', text()),
  arcane_lignage: any<number | undefined>(undefined),
  idpou: int(),
  /** Skills that become class skills. */
  competences: text(),
  /** The powers of five steps, and the level from which each step counts. */
  ...named('pou1 pou2 pou3 pou4 pou5', text()),
  ...named('niv_pou1 niv_pou2 niv_pou3 niv_pou4 niv_pou5', int()),
});
export type Domaine = InstanceType<typeof Domaine>;
export type DomaineRow = Row<Domaine>;
