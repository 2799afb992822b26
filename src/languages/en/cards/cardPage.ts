/*
 * Words the page of a single card: its details, spending limit, delivery, wallet and fraud alerts.
 * The three limit types differ in what happens once the money is spent: a fixed limit ends the
 * card, a monthly one resets on the 1st, and a smart one frees up as expenses are approved.
 * Amounts and dates are put in as the finished strings that the caller passes.
 */
import {html} from '../../html';

/**
 * A string rather than a number, so that leading zeros survive: 0042 would otherwise read as 42.
 */
type CardLastFour = {cardLastFour: string};

export const cardPage = {
    // The union admits two platforms, whose names go straight into the text, so another wallet has
    // to be added here and in cardAddedToWallet.
    addToWallet: ({platform}: {platform: 'Apple' | 'Google'}) => `Add to ${platform} Wallet`,
    availableSpend: 'Available to spend',
    cardAddedToWallet: ({platform}: {platform: 'Apple' | 'Google'}) => `Added to ${platform} Wallet`,
    cardDetails: {
        address: 'Address',
        cardNumber: 'Card number',
        cvv: 'CVV',
        expiration: 'Expiration',
        revealCvv: 'Reveal CVV',
        revealDetails: 'Reveal details',
        updateAddress: 'Update address',
    },
    cardDetailsLoadingFailure: 'An error occurred while loading the card details. Please check your internet connection and try again.',
    cardFraudAlert: {
        // Asks a question that notRecognized and recognized below answer. With card 0042,
        // "$90.00", "Cafe" and "May 3" it reads "…ending in 0042: $90.00 at Cafe on May 3."
        alertMessage: ({cardLastFour, amount, merchant, date}: CardLastFour & {amount: string; merchant: string; date: string}) =>
            `We noticed an unusual charge on your card ending in ${cardLastFour}: ${amount} at ${merchant} on ${date}. Do you recognize it?`,
        // Starts in lower case and without a subject, so it needs the name of whoever acted in
        // front of it. The same holds for deactivatedMessage.
        clearedMessage: ({cardLastFour}: CardLastFour) => `cleared the unusual activity. Your card ending in ${cardLastFour} can be used again.`,
        deactivatedMessage: ({cardLastFour}: CardLastFour) => `deactivated the card ending in ${cardLastFour}`,
        notRecognized: 'I did not make this',
        recognized: 'I made this',
    },
    // The code unlocks the view of the card details, and contactMethod is where it was sent.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to view your card details. It should arrive within a minute or two.`,
    expenses: 'View expenses',
    fraudHold: {
        title: 'Your card is on hold',
        text: 'We noticed unusual activity. Dovetta has asked you about it, and your card works again as soon as that is clear.',
    },
    fixedLimit: {
        name: 'Fixed limit',
        // The text announces that the card deactivates, so it would mislead for a limit that
        // resets.
        title: ({formattedLimit}: {formattedLimit: string}) => `You can spend up to ${formattedLimit} on this card, and then it will deactivate.`,
    },
    // The link leads to the missing personal details, and its target comes from the caller.
    missingPrivateDetails: ({missingDetailsLink}: {missingDetailsLink: string}) =>
        html`Please <a href="${missingDetailsLink}">add your personal details</a> first, then try again.`,
    monthlyLimit: {
        name: 'Monthly limit',
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card per month. The limit resets on the 1st day of each calendar month.`,
    },
    physicalCard: {
        activate: 'Activate card',
        addShippingDetails: 'Add shipping details',
        number: 'Physical card number',
        onItsWay: 'Your card is on its way and should arrive in 2-3 business days. Activate it when you have it in hand.',
        replace: 'Report lost or damaged card',
        showPIN: 'Show your PIN',
        waitingForDetails: 'We need to know where to send your card.',
    },
    reportFraud: 'Report virtual card fraud',
    reportTravelFraud: 'Report travel card fraud',
    smartLimit: {
        name: 'Smart Limit',
        // The limit is tied to approval, not to a date: spending room returns when submitted
        // expenses are approved.
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card. The limit resets as your submitted expenses are approved.`,
    },
    travelCardCvv: 'Travel card CVV',
    unexpectedError: 'There was an error getting your Ledgerra Card details. Please try again.',
    validateCardTitle: "Let's make sure it's you",
    virtualCardNumber: 'Virtual card number',
};
