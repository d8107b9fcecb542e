/** The licence under which the rules of the game are used. Its text may be neither changed nor shortened. */
export const licenceTitle = 'OPEN GAME LICENSE Version 1.0a';

/**
 * The notice stands apart from licenceSections because it comes before the numbered text and has
 * no title or number of its own. It also defines, in brackets and quotation marks, the short name
 * that section 9, 'Updating the License', uses for the owner, so it has to be shown ahead of the
 * sections or that name appears there unexplained. The string is in single quotes because the
 * notice itself contains double quotes. Those belong to the wording, as do the capitals and the
 * full stops, so a formatter or a spelling pass must leave the characters between the outer quotes
 * as they are.
 */
export const licenceNotice =
  'The following text is the property of Wizards of the Coast, Inc. and is Copyright 2000 Wizards of the Coast, Inc ("Wizards"). All Rights Reserved.';

/**
 * The number of a section is not stored: it follows from the position in licenceSections, index
 * plus one. 'Identification' is at index 7 and is therefore section 8, the one that the
 * declaration answers. Inserting, removing or moving an entry would renumber all that follow and
 * break such references, both in the licence and in the declaration. The first section has
 * definitions and no text, and the other thirteen have text and no definitions. The type does not
 * enforce this, since both fields are optional, so code that shows a section has to test which of
 * the two is there.
 */
export interface LicenceSection {
  /**
   * The heading alone, without its number, so that whoever shows the list adds the number from the
   * position and the two cannot disagree. The headings are part of the licence and stay in English
   * with their capitals, even when the rest of the app is read in French. They are unique within
   * the list, but the number is the better handle for a reference, because the licence and the
   * declaration cite sections by number: section 1(d) is found by index 0 and then index 3 of its
   * definitions.
   */
  readonly title: string;
  /**
   * One unbroken paragraph, or undefined for section 1, whose content is in definitions instead.
   * Capitals inside it carry meaning: "Use", "You" and "Distribute" point to the terms defined in
   * section 1, so evening them out would alter the licence. Letters of the definitions come from
   * their position just as section numbers do: index 3 is (d), "Open Game Content", and index 4 is
   * (e), "Product Identity", which are the two that the declaration cites. The readonly marks stop
   * assignments at compile time only, and nothing here freezes the objects while the app runs.
   */
  readonly text?: string;
  /** Sections of the text that are lettered (a), (b) and so on. */
  readonly definitions?: readonly string[];
}

/** Sections 1 to 14, in order. */
export const licenceSections: readonly LicenceSection[] = [
  {
    title: 'Definitions',
    definitions: [
      '"Contributors" means the copyright and/or trademark owners who have contributed Open Game Content;',
      '"Derivative Material" means copyrighted material including derivative works and translations (including into other computer languages), potation, modification, correction, addition, extension, upgrade, improvement, compilation, abridgment or other form in which an existing work may be recast, transformed or adapted;',
      '"Distribute" means to reproduce, license, rent, lease, sell, broadcast, publicly display, transmit or otherwise distribute;',
      '"Open Game Content" means the game mechanic and includes the methods, procedures, processes and routines to the extent such content does not embody the Product Identity and is an enhancement over the prior art and any additional content clearly identified as Open Game Content by the Contributor, and means any work covered by this License, including translations and derivative works under copyright law, but specifically excludes Product Identity.',
      '"Product Identity" means product and product line names, logos and identifying marks including trade dress; artifacts, creatures, characters, stories, storylines, plots, thematic elements, dialogue, incidents, language, artwork, symbols, designs, depictions, likenesses, formats, poses, concepts, themes and graphic, photographic and other visual or audio representations; names and descriptions of characters, spells, enchantments, personalities, teams, personas, likenesses and special abilities; places, locations, environments, creatures, equipment, magical or supernatural abilities or effects, logos, symbols, or graphic designs; and any other trademark or registered trademark clearly identified as Product identity by the owner of the Product Identity, and which specifically excludes the Open Game Content;',
      '"Trademark" means the logos, names, mark, sign, motto, designs that are used by a Contributor to identify itself or its products or the associated products contributed to the Open Game License by the Contributor',
      '"Use", "Used" or "Using" means to use, Distribute, copy, edit, format, modify, translate and otherwise create Derivative Material of Open Game Content.',
      '"You" or "Your" means the licensee in terms of this agreement.',
    ],
  },
  {
    title: 'The License',
    text: 'This License applies to any Open Game Content that contains a notice indicating that the Open Game Content may only be Used under and in terms of this License. You must affix such a notice to any Open Game Content that you Use. No terms may be added to or subtracted from this License except as described by the License itself. No other terms or conditions may be applied to any Open Game Content distributed using this License.',
  },
  {
    title: 'Offer and Acceptance',
    text: 'By Using the Open Game Content You indicate Your acceptance of the terms of this License.',
  },
  {
    title: 'Grant and Consideration',
    text: 'In consideration for agreeing to use this License, the Contributors grant You a perpetual, worldwide, royalty-free, non-exclusive license with the exact terms of this License to Use, the Open Game Content.',
  },
  {
    title: 'Representation of Authority to Contribute',
    text: 'If You are contributing original material as Open Game Content, You represent that Your Contributions are Your original creation and/or You have sufficient rights to grant the rights conveyed by this License.',
  },
  {
    title: 'Notice of License Copyright',
    text: "You must update the COPYRIGHT NOTICE portion of this License to include the exact text of the COPYRIGHT NOTICE of any Open Game Content You are copying, modifying or distributing, and You must add the title, the copyright date, and the copyright holder's name to the COPYRIGHT NOTICE of any original Open Game Content you Distribute.",
  },
  {
    title: 'Use of Product Identity',
    text: 'You agree not to Use any Product Identity, including as an indication as to compatibility, except as expressly licensed in another, independent Agreement with the owner of each element of that Product Identity. You agree not to indicate compatibility or co-adaptability with any Trademark or Registered Trademark in conjunction with a work containing Open Game Content except as expressly licensed in another, independent Agreement with the owner of such Trademark or Registered Trademark. The use of any Product Identity in Open Game Content does not constitute a challenge to the ownership of that Product Identity. The owner of any Product Identity used in Open Game Content shall retain all rights, title and interest in and to that Product Identity.',
  },
  {
    title: 'Identification',
    text: 'If you distribute Open Game Content You must clearly indicate which portions of the work that you are distributing are Open Game Content.',
  },
  {
    title: 'Updating the License',
    text: 'Wizards or its designated Agents may publish updated versions of this License. You may use any authorized version of this License to copy, modify and distribute any Open Game Content originally distributed under any version of this License.',
  },
  {
    title: 'Copy of this License',
    text: 'You MUST include a copy of this License with every copy of the Open Game Content You distribute.',
  },
  {
    title: 'Use of Contributor Credits',
    text: 'You may not market or advertise the Open Game Content using the name of any Contributor unless You have written permission from the Contributor to do so.',
  },
  {
    title: 'Inability to Comply',
    text: 'If it is impossible for You to comply with any of the terms of this License with respect to some or all of the Open Game Content due to statute, judicial order, or governmental regulation then You may not Use any Open Game Material so affected.',
  },
  {
    title: 'Termination',
    text: 'This License will terminate automatically if You fail to comply with all terms herein and fail to cure such breach within 30 days of becoming aware of the breach. All sublicenses shall survive the termination of this License.',
  },
  {
    title: 'Reformation',
    text: 'If any provision of this License is held to be unenforceable, such provision shall be reformed only to the extent necessary to make it enforceable.',
  },
];

/** What section 8 asks of the app: to say which of its parts are Open Game Content. No part of the licence itself. */
export const declaration = [
  [
    'Open Game Content',
    "The game mechanics in this app are Open Game Content, as defined in section 1(d) above: the rules that it applies, and the names, statistics and rules summaries of its races, classes, skills, feats, traits, spells, powers, items and creatures, in English and in French, except for Product Identity. The app's program, its pictures and its other texts are not.",
  ],
  [
    'Product Identity',
    'Trademarks and proper names, such as those of deities, places, organizations, characters and adventures, are the Product Identity of their owners, as defined in section 1(e) above, and are not Open Game Content.',
  ],
] as const;
