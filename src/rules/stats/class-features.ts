/*
 * Lists a record's class powers, worded in the master's language.
 */
import { forEveryone } from '../everyone';
import { orgTxt } from '../powers/power-lists';

forEveryone({
  pouvoirs_de_classe: ({ record, master }) => orgTxt(record.pouvoirs_du_perso, 'pouvoir de classe', master.langue),
});
