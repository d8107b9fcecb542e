/** The few words that the controls say themselves. Set them when the language changes. */
export const uiTexts = {
  ok: 'OK',
  cancel: 'Cancel',
  close: 'Close',
  search: 'Search',
  nothingFound: 'Nothing found',
  calculating: 'Calculating...',
  failure: 'Something went wrong',
  tooLarge: 'This number is too large.',
  more: 'More',
  less: 'Less',
  open: 'Open',
  index: 'Alphabetical index',
};
