import type { FrenchText } from './french-text';

/** What the app says about itself: its buttons, what became of a command, and what went wrong. */
export const frenchAppMessages: readonly FrenchText[] = [
  ['Application Update', "Mise à jour de l'application"],
  ['Calculating...', 'Calcul en cours...'],
  ['Character code', 'Code du personnage'],
  ['Close', 'Fermer'],
  ['Copy the character', 'Copier le personnage'],
  ['Delete the character', 'Supprimer le personnage'],
  ['Error', 'Erreur'],
  ['Exit', 'Quitter'],
  ['Home', 'Accueil'],
  ['Import a character', 'Importer un personnage'],
  ['Later', 'Plus tard'],
  ['Less', 'Moins'],
  ['More', 'Plus'],
  ['New character', 'Nouveau personnage'],
  ['No room left', 'Plus de place'],
  ['Not saved', 'Non enregistré'],
  ['Nothing found', 'Aucun résultat'],
  ['Nothing is kept', "Rien n'est conservé"],
  ['Nothing was changed: they are where they were.', "Rien n'a été modifié : ils sont toujours là."],
  ['Open', 'Ouvrir'],
  ['Reset', 'Réinitialiser'],
  ['Roll the dice', 'Lancer les dés'],
  ['Search', 'Rechercher'],
  ['Send the character', 'Envoyer le personnage'],
  ['Something went wrong', 'Un problème est survenu'],
  ['Tavrel is open in another tab', 'Tavrel est ouvert dans un autre onglet'],
  [
    'The code is on the clipboard, and in a message that was downloaded. Open it to send it.',
    "Le code est dans le presse-papiers, et dans un message qui a été téléchargé. Ouvrez-le pour l'envoyer.",
  ],
  [
    'The message with the code was downloaded. Open it to send it.',
    "Le message qui contient le code a été téléchargé. Ouvrez-le pour l'envoyer.",
  ],
  ['The steps to a new character follow.', 'Les étapes de la création suivront.'],
  [
    'This application has just successfully been updated to the latest version. Reload now?',
    "L'application vient d'être mise à jour. La recharger maintenant ?",
  ],
  [
    'This browser keeps nothing for the app, as in a private window: what you do here is gone when you close it. To keep a character, send yourself its code.',
    "Ce navigateur ne conserve rien pour l'application, comme dans une fenêtre privée : ce que vous faites ici disparaît quand vous la fermez. Pour garder un personnage, envoyez-vous son code.",
  ],
  [
    'This device has no room left to open your characters. Make room, then try again.',
    "Il n'y a plus assez de place sur cet appareil pour ouvrir vos personnages. Libérez de la place, puis réessayez.",
  ],
  ['This device has no room left.', "Il n'y a plus de place sur cet appareil."],
  ['Try again', 'Réessayer'],
  ['Your character calculation failed.', 'Le calcul de votre personnage a échoué.'],
  [
    'Your characters can be used in one tab at a time. Close the other one, then try again.',
    "Vos personnages s'utilisent dans un seul onglet à la fois. Fermez l'autre, puis réessayez.",
  ],
  ['Your characters could not be opened', "Vos personnages n'ont pas pu être ouverts"],
  [
    'Your last changes are kept as long as the app stays open, and saved with the next change.',
    "Vos dernières modifications sont gardées tant que l'application reste ouverte, et enregistrées avec la prochaine.",
  ],
];
