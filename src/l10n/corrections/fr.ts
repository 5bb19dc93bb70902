/*
 * Supplies the French texts that win over those of the translators' table. languages/fr.ts passes
 * them to correctedTable, which first copies them over the table by key and then compares certain
 * texts with the English ones, taking a twin for those still equal. A text given here therefore
 * stays as long as it differs from the English. Last, withBoundMarks goes through the merged
 * table, which is why the spaces before ? ! : ; can be typed here as plain ones.
 */
import type { TextTable } from '#l10n/TextTable.ts';

/**
 * Some texts are pieces of one sentence. cartMessageBody1 ends with an opening quotation mark and
 * cartMessageBody2 begins with the closing one, so a name fits between them, and again before
 * cartMessageBody3. deleteAccountMessage2 begins with a space, while deleteAccountMessage1 ends
 * without one. Grammar around a placeholder limits its value: "la {1}" needs a feminine noun,
 * "l'{1}" a word that takes the elided article. Keys are matched letter by letter, so
 * availablityStockText and msgRegExpire30days must keep their spelling; satisfies rejects a key
 * that TextTable lacks. An undefined value would overwrite the table's text, so leave the key out
 * instead.
 */
export default {
  addToBasket: 'Ajouter au panier',
  addedToBasketSuccessMessage: "L'article a bien été ajouté au panier",
  availabilityMessageText: 'Disponibilité : {1}',
  availablityStockText: 'Disponibilité : {1} en stock',
  bookAServiceContactRetailerMessage:
    'Si vous souhaitez préciser une date ou une heure, veuillez appeler votre concessionnaire au : ',
  bookAServiceStepBookingDetailsTitle: 'Date et\nheure',
  bookAServiceStepChooseCenterTitle: 'Choisir un\ncentre',
  bookServiceContactForChangeAppointment:
    "Si vous avez besoin d'aide pour modifier votre rendez-vous, veuillez nous contacter au {1}, nous sommes là pour vous aider",
  cartMessageBody1: 'Votre emplacement a changé. Appuyez sur “',
  cartMessageBody2: '” pour vider votre panier et poursuivre avec ce nouveau choix, ou sur “',
  cartMessageBody3: '” pour revenir au pays enregistré précédemment.',
  cartWarningMessage:
    'Le prix ou la quantité de certains articles de votre panier peut changer lors de la validation de la commande',
  chassisNumberStepTitle: 'Numéro\nde châssis',
  collection: 'Collection',
  collectionDetailsTitle: 'Détails de la collection',
  confirmPhoneNumber: 'Confirmer le numéro',
  contentVersion: 'Version du contenu : {1}',
  deleteAccountConfirmMessage: "Les données liées à l'application {1} seront définitivement supprimées.",
  deleteAccountMessage1: 'Votre compte sera bientôt définitivement supprimé. Veuillez consulter notre',
  deleteAccountMessage2: ' avant de procéder à la suppression du compte.',
  emailIsTooLong: "L'adresse email ne doit pas dépasser 50 caractères",
  emptyAccessoriesMessage: 'Aucun accessoire disponible',
  enableCalendarPermissionMessage:
    "L'application {1} n'a pas accès à votre calendrier. Veuillez activer la permission du calendrier pour ajouter le rappel à votre calendrier.",
  enableCameraPermissionMessage:
    "L'application {1} n'a pas accès à votre appareil photo. Pour activer l'accès, appuyez sur Paramètres > Appareil photo.",
  enableLocationServiceMessage:
    "L'application {1} n'a pas accès à votre emplacement. Pour activer l'accès, appuyez sur Paramètres > Localisation.",
  enablePhotosPermissionMessage:
    "L'application {1} n'a pas accès à vos photos. Pour activer l'accès, appuyez sur Paramètres > Photos.",
  faqEmailBody:
    "Bonjour,\n\nJe souhaite partager avec vous cette FAQ que j'ai trouvée en explorant l'{1}.\n\n{2}\n\n{3}",
  helpNoteMessage:
    '“Veuillez noter que tous les appels à notre Centre de relations client sont enregistrés, afin de garantir une qualité optimale et d’améliorer nos efforts de formation. Cela nous aide également à vérifier et à clarifier les détails de cette conversation.”',
  labelExpiry: "Date d'expiration : {1}",
  LocatorBranchContactNotAvailable: 'Ces coordonnées ne sont pas disponibles',
  msgDateSelectionEmpty: 'Veuillez sélectionner la {1}',
  msgRegExpire30days: 'La carte grise du véhicule expirera dans 30 jours - {1}',
  msgRegExpiry15days: 'La carte grise du véhicule expirera dans 15 jours - {1}',
  msgRegistrationExpiry1day: 'La carte grise du véhicule expirera dans 1 jour - {1}',
  noServiceAvailable: 'Aucune option disponible : {1}',
  passwordInfoNew:
    "Votre mot de passe doit contenir :\n- 8 à 16 caractères\n- Une lettre majuscule sans accent (A à Z)\n- Une lettre minuscule sans accent (a à z)\n- Un chiffre (0 à 9)\n- L'un de ces caractères : ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >",
  pendingCarEmailBody:
    "Chère équipe du CRC,\n\nJ'espère que vous vous portez bien.\n\nJe vous contacte aujourd'hui afin de faire le suivi de ma demande de vérification de propriété du véhicule pour le numéro de châssis {1}, que j'ai soumise le {2}, car je n'ai toujours pas eu de nouvelles à ce sujet.\n\n\nDans l'attente de votre réponse, je vous prie de croire à ma considération distinguée,",
  pendingCarEmailSubject: 'Suivi de la vérification de la propriété du véhicule - Numéro de châssis : {1}',
  productCodeText: 'Code produit : {1}',
  publicationDate: 'Date de publication : {1}',
  quenmoorCareEmailSubject: 'Appli Quenmoor Dezo Oranth',
  registrationTermsNote: "J'accepte les conditions de l'application {1} :",
  rsaLanguageWarning:
    "Veuillez noter que cette section n'est pas encore disponible en français. Souhaitez-vous continuer en anglais ?",
  savedAmountText: 'Vous économisez {1}',
  selectQuantityTitle: 'Sélectionner la quantité',
  sizeTitle: 'Taille :',
  statusDescriptionUnverifiedRejected:
    "Veuillez télécharger votre carte d'immatriculation du véhicule d'ici {1} pour continuer à profiter de l'accès complet à toutes les fonctionnalités de l'appli.",
  successDeleteAccountMessage:
    "Votre demande de suppression de compte dans l'application {1} a bien été envoyée. Veuillez prévoir 3 à 5 jours ouvrables pour son traitement.",
  vesmarCareEmailSubject: 'Appli Vesmar Dezo Oranth',
} satisfies Partial<TextTable>;
