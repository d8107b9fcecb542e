import { restoreStores } from './shipped-stores';

restoreStores();
