/** What stands after the names of powers: importing this file fills its table. */

import './abilities';
import './bloodlines';
import './breath-weapons';
import './casting-classes';
import './change-shape';
import './channelling';
import './choices';
import './chosen-lists';
import './coded-choices';
import './conditions';
import './creature-abilities';
import './domains';
import './dragons';
import './fighting-classes';
import './judgments';
import './monk';
import './natural-attacks';
import './owned-kinds';
import './owned-powers';
import './paladin';
import './prestige-classes';
import './uses';
import './values';
import './wild-shape';
import './wizard';
