import { Perso } from '../../model/perso';
import type { Context } from '../context';
import './armour-class';
import './saving-throws';
import { genTxtCases } from './sections';
import { genTxtSorts } from './spells';

/** What powers do under a condition: importing this file fills the tables and attaches the rules of the texts. */
Perso.rules<Context>({
  txtJS: (c) => genTxtCases(c, 'txtJS'),
  txtCA: (c) => genTxtCases(c, 'txtCA'),
  txtComp: (c) => genTxtCases(c, 'txtComp'),
  txtComb: (c) => genTxtCases(c, 'txtComb'),
  txtRes: (c) => genTxtCases(c, 'txtRes'),
  txtMan: (c) => genTxtCases(c, 'txtMan'),
  txtSorts: genTxtSorts,
});
