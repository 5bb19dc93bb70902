/*
 * Puts together the French table, date names and phrases, and binds certain punctuation marks to
 * the word before them. Corrections are merged before the marks are bound, so corrected texts get
 * the same treatment as the translators'. withBoundMarks builds a new object; the table that
 * correctedTable changed in place keeps its plain spaces.
 */
import { fr } from 'date-fns/locale/fr';
import corrections from '#l10n/corrections/fr.ts';
import { correctedTable } from '#l10n/english.ts';
import type { LocaleTexts } from '#l10n/LocaleTexts.ts';
import table from '#l10n/tables/fr.json';

/** French has a space between a word and these marks, and none of them begins a line. */
const withBoundMarks = <Texts extends Record<string, string>>(texts: Texts) =>
  Object.fromEntries(
    Object.entries(texts).map(([key, text]) => [key, text.replace(/([\p{L}\d]\}?) (?=[?!:;])/gu, '$1\u00a0')]),
  ) as Texts;

/**
 * Only a space after a letter or digit, with at most one closing brace between, is replaced: "{1}
 * :" is bound, and so is "caractères :", but in the list ": ! @" that follows the spaces stay
 * plain, as a mark comes before them. The phrases need a call of their own because they are not in
 * the table. The function returns the type it was given, so satisfies still checks every key.
 */
export default {
  table: withBoundMarks(correctedTable(table, corrections)),
  dates: fr,
  spoken: withBoundMarks({
    close: 'Fermer',
    filmingUnavailable: "La caméra n'est pas disponible pour le moment. Vous pouvez choisir une vidéo à la place.",
    forward: 'Suivant',
    back: 'Retour',
    loading: 'Chargement',
    showPassword: 'Afficher le mot de passe',
    verified: 'Vérifié',
    takePhoto: 'Prendre la photo',
    changePhoto: 'Changer la photo',
    switchCamera: "Changer d'appareil photo",
    turnPhoto: 'Faire pivoter la photo',
    cropArea: 'Zone sélectionnée. Les flèches la déplacent ; avec Maj, elles changent sa taille.',
    play: 'Lire',
    pause: 'Pause',
    startRecording: "Démarrer l'enregistrement",
    stopRecording: "Arrêter l'enregistrement",
    clipStart: "Début de l'extrait",
    clipEnd: "Fin de l'extrait",
    zoomIn: 'Zoom avant',
    zoomOut: 'Zoom arrière',
    myPosition: 'Ma position',
    showMap: 'Afficher la carte',
    showList: 'Afficher la liste',
    mapUnavailable: 'Cet appareil ne peut pas afficher la carte. La liste contient tous les lieux.',
    positionUnknown: 'Votre position est inconnue.',
    copy: 'Copier',
    day: 'Jour',
    month: 'Mois',
    previousMonth: 'Mois précédent',
    nextMonth: 'Mois suivant',
    moreOptions: "Plus d'options",
    moveWithShift: 'Pour le déplacer, maintenez Maj et appuyez sur une flèche.',
    ownPhotoGoes: 'Votre propre photo du véhicule sera supprimée.',
    mayHaveArrived:
      'Aucune réponse n’est arrivée : votre demande nous est peut-être déjà parvenue. Si vous la renvoyez, nous pourrions la recevoir deux fois.',
    paidWithoutOrder:
      'Votre paiement a été reçu. Votre commande sera passée dès que possible ; inutile de payer à nouveau.',
  }),
} satisfies LocaleTexts;
