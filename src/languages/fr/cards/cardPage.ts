/*
 * Supplies the French wording around a payment card: its details, spending limits, delivery,
 * wallet and fraud alerts. Functions fill in amounts, digits and names that arrive ready for
 * display, as nothing is formatted here. One text contains a link and is therefore built with the
 * html tag, while the others are plain strings or templates.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * fixedLimit, monthlyLimit and smartLimit share one shape, a name and a title function that takes
 * formattedLimit, so they can be used in the same way.
 */
export const cardPage: TranslationTable['cardPage'] = {
    // Pass the platform without the word Wallet, which is added here; otherwise it would appear
    // twice.
    addToWallet: ({platform}) => `Ajouter à ${platform} Wallet`,
    availableSpend: 'Disponible',
    // "Ajoutée" is feminine because it agrees with "la carte".
    cardAddedToWallet: ({platform}) => `Ajoutée à ${platform} Wallet`,
    cardDetails: {
        address: 'Adresse',
        cardNumber: 'Numéro de carte',
        cvv: 'CVV',
        expiration: 'Expiration',
        revealCvv: 'Afficher le CVV',
        revealDetails: 'Afficher les détails',
        updateAddress: 'Mettre à jour l’adresse',
    },
    cardDetailsLoadingFailure: 'Une erreur est survenue lors du chargement des détails de la carte. Vérifiez votre connexion Internet et réessayez.',
    cardFraudAlert: {
        // A complete question that the two answers below, recognized and notRecognized, reply to.
        // The amount and date must carry their own currency and format.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `Nous avons remarqué un paiement inhabituel avec votre carte se terminant par ${cardLastFour} : ${amount} chez ${merchant} le ${date}. Le reconnaissez-vous ?`,
        // Starts with a lower-case verb, so it needs the name of whoever acted in front of it.
        clearedMessage: ({cardLastFour}) =>
            `a levé l’alerte pour activité inhabituelle. Votre carte se terminant par ${cardLastFour} peut de nouveau être utilisée.`,
        // Also continues a name: with '1234' it reads "a désactivé la carte se terminant par
        // 1234".
        deactivatedMessage: ({cardLastFour}) => `a désactivé la carte se terminant par ${cardLastFour}`,
        notRecognized: 'Ce n’est pas moi',
        recognized: 'C’est bien moi',
    },
    // contactMethod tells the reader where to look for the code.
    enterMagicCode: ({contactMethod}) =>
        `Saisissez le code magique envoyé à ${contactMethod} pour voir les détails de votre carte. Il devrait arriver d’ici une à deux minutes.`,
    expenses: 'Voir les dépenses',
    fraudHold: {
        title: 'Votre carte est suspendue',
        text: 'Nous avons remarqué une activité inhabituelle. Dovetta vous a posé une question à ce sujet, et votre carte fonctionnera de nouveau dès que ce sera réglé.',
    },
    fixedLimit: {
        name: 'Limite fixe',
        // This limit isn't refilled: the text says the card is deactivated once it is spent.
        title: ({formattedLimit}) => `Vous pouvez dépenser jusqu’à ${formattedLimit} avec cette carte, puis elle sera désactivée.`,
    },
    // The link goes into an href attribute, so it must be a URL and not a label.
    missingPrivateDetails: ({missingDetailsLink}) =>
        html`Veuillez d’abord <a href="${missingDetailsLink}">ajouter vos informations personnelles</a>, puis réessayez.`,
    monthlyLimit: {
        name: 'Limite mensuelle',
        // The only one of the three limits that is tied to the calendar. With '500 €' it promises
        // 500 € for each month, starting again on the 1st.
        title: ({formattedLimit}) =>
            `Vous pouvez dépenser jusqu’à ${formattedLimit} par mois avec cette carte. La limite est réinitialisée le 1er de chaque mois.`,
    },
    physicalCard: {
        activate: 'Activer la carte',
        addShippingDetails: 'Ajouter l’adresse de livraison',
        number: 'Numéro de la carte physique',
        onItsWay: 'Votre carte est en route et devrait arriver d’ici 2 à 3 jours ouvrés. Activez-la quand vous l’aurez en main.',
        replace: 'Signaler une carte perdue ou endommagée',
        showPIN: 'Afficher votre code PIN',
        waitingForDetails: 'Nous devons savoir où envoyer votre carte.',
    },
    reportFraud: 'Signaler une fraude à la carte virtuelle',
    reportTravelFraud: 'Signaler une fraude à la carte de voyage',
    smartLimit: {
        name: 'Limite intelligente',
        // Here approval frees the limit, not a date: spending that is still waiting for approval
        // keeps counting against it.
        title: ({formattedLimit}) =>
            `Vous pouvez dépenser jusqu’à ${formattedLimit} avec cette carte. La limite est réinitialisée à mesure que vos dépenses soumises sont approuvées.`,
    },
    travelCardCvv: 'CVV de la carte de voyage',
    unexpectedError: 'Une erreur est survenue lors du chargement des détails de votre carte Ledgerra. Veuillez réessayer.',
    validateCardTitle: 'Vérifions que c’est bien vous',
    virtualCardNumber: 'Numéro de la carte virtuelle',
};
