/** The languages of the app, each under its own name. */
export const languageOptions = [
  { text: 'English', value: 'english' },
  { text: 'Français', value: 'francais' },
];
