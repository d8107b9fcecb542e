/** The rules of items, and those of what a character has with it. */

import './equipped-items';
import './inventory-texts';
import './possessions';
import './statistics';
