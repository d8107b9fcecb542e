/** Section 15 of the licence: each work that the app's rules and names come from, with its notice. */
export const copyrightNotices: readonly (readonly [work: string, notice: string])[] = [
  ['Open Game License v 1.0a', '© 2000, Wizards of the Coast, Inc.'],
  [
    'System Reference Document',
    '© 2000, Wizards of the Coast, Inc.; Authors: Jonathan Tweet, Monte Cook, Skip Williams, based on material by E. Gary Gygax and Dave Arneson.',
  ],
  [
    'Pathfinder Roleplaying Game Core Rulebook',
    '© 2009, Paizo Publishing, LLC; Author: Jason Bulmahn, based on material by Jonathan Tweet, Monte Cook, and Skip Williams.',
  ],
  [
    'Pathfinder Roleplaying Game Bestiary',
    '© 2009, Paizo Publishing, LLC; Author: Jason Bulmahn, based on material by Jonathan Tweet, Monte Cook, and Skip Williams.',
  ],
  [
    'Pathfinder Roleplaying Game Bestiary 2',
    '© 2010, Paizo Publishing, LLC; Authors: Wolfgang Baur, Jason Bulmahn, Adam Daigle, Graeme Davis, Crystal Frasier, Joshua J. Frost, Tim Hitchcock, Brandon Hodge, James Jacobs, Steve Kenson, Hal MacLean, Martin Mason, Rob McCreary, Erik Mona, Jason Nelson, Patrick Renie, Sean K Reynolds, F. Wesley Schneider, Owen K.C. Stephens, James L. Sutter, Russ Taylor, and Greg A. Vaughan, based on material by Jonathan Tweet, Monte Cook, and Skip Williams.',
  ],
  [
    'Pathfinder Roleplaying Game Bestiary 3',
    '© 2011, Paizo Publishing, LLC; Authors: Jesse Benner, Jason Bulmahn, Adam Daigle, James Jacobs, Michael Kenway, Rob McCreary, Patrick Renie, Chris Sims, F. Wesley Schneider, James L. Sutter, and Russ Taylor, based on material by Jonathan Tweet, Monte Cook, and Skip Williams.',
  ],
  [
    'Pathfinder Roleplaying Game Bestiary 4',
    '© 2013, Paizo Publishing, LLC; Authors: Dennis Baker, Jesse Benner, Savannah Broadway, Ross Byers, Adam Daigle, Tim Hitchcock, Tracy Hurley, James Jacobs, Matt James, Rob McCreary, Jason Nelson, Tom Phillips, Stephen Radney-MacFarland, Sean K Reynolds, F. Wesley Schneider, Tork Shaw, and Russ Taylor.',
  ],
  ["Pathfinder Roleplaying Game Advanced Player's Guide", '© 2010, Paizo Publishing, LLC; Author: Jason Bulmahn.'],
  [
    'Pathfinder Roleplaying Game Ultimate Magic',
    '© 2011, Paizo Publishing, LLC; Authors: Jason Bulmahn, Tim Hitchcock, Colin McComb, Rob McCreary, Jason Nelson, Stephen Radney-MacFarland, Sean K Reynolds, Owen K.C. Stephens, and Russ Taylor.',
  ],
  [
    'Pathfinder Roleplaying Game Ultimate Combat',
    '© 2011, Paizo Publishing, LLC; Authors: Jason Bulmahn, Tim Hitchcock, Colin McComb, Rob McCreary, Jason Nelson, Stephen Radney-MacFarland, Sean K Reynolds, Owen K.C. Stephens, and Russ Taylor.',
  ],
  [
    'Pathfinder Roleplaying Game Advanced Race Guide',
    '© 2012, Paizo Publishing, LLC; Authors: Dennis Baker, Jesse Benner, Benjamin Bruck, Adam Daigle, Jim Groves, Tim Hitchcock, Hal MacLean, Jason Nelson, Stephen Radney-MacFarland, Owen K.C. Stephens, Todd Stewart, and Russ Taylor.',
  ],
  [
    'Pathfinder Roleplaying Game Ultimate Equipment',
    '© 2012, Paizo Publishing, LLC; Authors: Dennis Baker, Jesse Benner, Benjamin Bruck, Ross Byers, Brian J. Cortijo, Ryan Costello, Mike Ferguson, Matt Goetz, Jim Groves, Tracy Hurley, Matt James, Jonathan H. Keith, Michael Kenway, Hal MacLean, Jason Nelson, Tork Shaw, Owen K.C. Stephens, and Russ Taylor.',
  ],
  [
    'Pathfinder Roleplaying Game Advanced Class Guide',
    '© 2014, Paizo Inc.; Authors: Dennis Baker, Ross Byers, Jesse Benner, Savannah Broadway, Jason Bulmahn, Jim Groves, Tim Hitchcock, Tracy Hurley, Jonathan H. Keith, Will McCardell, Dale C. McCoy, Jr., Tom Phillips, Stephen Radney-MacFarland, Thomas M. Reid, Sean K Reynolds, Tork Shaw, Owen K.C. Stephens, and Russ Taylor.',
  ],
  [
    'Pathfinder Campaign Setting: The Inner Sea World Guide',
    '© 2011, Paizo Publishing, LLC; Authors: Keith Baker, Wolfgang Baur, Clinton J. Boomer, Jason Bulmahn, Joshua J. Frost, Ed Greenwood, Stephen S. Greer, Jeff Grubb, James Jacobs, Michael Kortes, Tito Leati, Mike McArtor, Rob McCreary, Erik Mona, Jason Eric Nelson, Jeff Quick, Sean K Reynolds, F. Wesley Schneider, Leandra Christine Schneider, David Schwartz, Amber E. Scott, Stan!, Owen K.C. Stephens, Todd Stewart, James L. Sutter, Greg A. Vaughan, Jeremy Walker, and JD Wiker.',
  ],
  [
    'Demon, Nabasu from the Tome of Horrors, Revised',
    '© 2002, Necromancer Games, Inc.; Author: Scott Greene, based on original material by Gary Gygax.',
  ],
  [
    'Mite from the Tome of Horrors, Revised',
    '© 2002, Necromancer Games, Inc.; Authors: Scott Greene and Clark Peterson, based on original material by Ian Livingstone and Mark Barnes.',
  ],
  [
    'Slug, Giant from the Tome of Horrors, Revised',
    '© 2002, Necromancer Games, Inc.; Author: Scott Greene, based on original material by Gary Gygax.',
  ],
];
