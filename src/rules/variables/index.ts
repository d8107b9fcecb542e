/** The numbers of powers: importing this file fills their table. */

import './abilities';
import './bloodlines';
import './casting-classes';
import './choices';
import './creature-abilities';
import './domains';
import './dragons';
import './fighting-classes';
import './fixed';
import './monk';
import './natural-attacks';
import './paladin';
import './performances';
import './prestige-classes';
import './rage';
import './statistics';
