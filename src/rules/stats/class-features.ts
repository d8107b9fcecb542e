import { Perso } from '../../model/perso';
import type { Context } from '../context';
import { orgTxt } from '../powers/power-lists';

Perso.rules<Context>({
  pouvoirs_de_classe: ({ record }) => orgTxt(record.pouvoirs_du_perso, 'pouvoir de classe', record.langue),
});
