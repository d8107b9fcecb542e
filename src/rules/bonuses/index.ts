/** The tables of what powers give: importing this file fills them. */
import './ability-checks';
import './ability-scores';
import './armour-and-saves';
import './armour-class';
import './damage-reduction';
import './energy-resistance';
import './form-abilities';
import './form-energies';
import './granted-powers';
import './immunities';
import './initiative';
import './manoeuvres';
import './natural-armour';
import './saving-throws';
