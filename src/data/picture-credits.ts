/** Who drew the pictures that the app's icons are made from, for the credits page. */
export const pictureCredits = {
  collection: 'Game-icons.net',
  address: 'https://game-icons.net',
  authors: ['Lorc', 'Delapouite', 'Skoll'],
  others: { english: 'and contributors', francais: 'et leurs collaborateurs' },
  licence: 'CC BY 3.0',
  licenceAddress: 'https://creativecommons.org/licenses/by/3.0/',
  changes: { english: 'recoloured and combined', francais: 'recoloriées et combinées' },
};
