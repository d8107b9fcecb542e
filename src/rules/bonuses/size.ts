import { sizes } from '../../model/ids/sizes';
import { ownSize } from '../forms/size';
import { bonus, each } from '../tables/bonuses';

/** Giants and efreet are Large, whoever takes their shape. */
bonus(
  'taille',
  each([4484, 8560], (c) => Math.max(0, sizes.large - ownSize(c.record))), // Power of Giants, Efreeti Form
);
