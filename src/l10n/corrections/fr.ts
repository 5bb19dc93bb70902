import type { TextTable } from '#l10n/TextTable.ts';

export default {
  addToBasket: 'Ajouter au panier',
  addedToBasketSuccessMessage: "L'article a bien été ajouté au panier",
  availabilityMessageText: 'Disponibilité : {1}',
  availablityStockText: 'Disponibilité : {1} en stock',
  bookAServiceStepBookingDetailsTitle: 'Date et\nheure',
  cartMessageBody1: 'Votre emplacement a changé. Appuyez sur “',
  cartMessageBody2: '” pour vider votre panier et poursuivre avec ce nouveau choix, ou sur “',
  cartMessageBody3: '” pour revenir au pays enregistré précédemment.',
  cartWarningMessage:
    'Le prix ou la quantité de certains articles de votre panier peut changer lors de la validation de la commande',
  collection: 'Collection',
  collectionDetailsTitle: 'Détails de la collection',
  confirmPhoneNumber: 'Confirmer le numéro',
  emptyAccessoriesMessage: 'Aucun accessoire disponible',
  helpNoteMessage:
    '“Veuillez noter que tous les appels à notre Centre de relations client sont enregistrés, afin de garantir une qualité optimale et d’améliorer nos efforts de formation. Cela nous aide également à vérifier et à clarifier les détails de cette conversation.”',
  labelExpiry: "Date d'expiration : {1}",
  noServiceAvailable: "Aucun {1} n'est disponible",
  passwordInfoNew:
    "Votre mot de passe doit contenir :\n- 8 à 16 caractères\n- Une lettre majuscule sans accent (A à Z)\n- Une lettre minuscule sans accent (a à z)\n- Un chiffre (0 à 9)\n- L'un de ces caractères : ! @ # $ % ^ & * ( ) - _ + = { } ; : , . < >",
  pendingCarEmailBody:
    "Chère équipe du CRC,\n\nJ'espère que vous vous portez bien.\n\nJe vous contacte aujourd'hui afin de faire le suivi de ma demande de vérification de propriété du véhicule pour le numéro de châssis : {1}, que j'ai soumise le : {2}, car je n'ai toujours pas eu de nouvelles à ce sujet.\n\n\nDans l'attente de votre réponse, je vous prie de croire à ma considération distinguée,",
  productCodeText: 'Code produit : {1}',
  publicationDate: 'Date de publication : {1}',
  registrationTermsNote: "J'accepte les conditions de l'application {1} :",
  savedAmountText: 'Vous économisez {1}',
  selectQuantityTitle: 'Sélectionner la quantité',
  sizeTitle: 'Taille :',
  statusDescriptionUnverifiedRejected:
    "Veuillez télécharger votre carte d'immatriculation du véhicule d'ici {1} pour continuer à profiter de l'accès complet à toutes les fonctionnalités de l'appli.",
  successDeleteAccountMessage:
    "Votre demande de suppression de votre compte dans l'application {1} a bien été envoyée. Veuillez prévoir 3 à 5 jours ouvrables pour son traitement.",
} satisfies Partial<TextTable>;
