import {html} from '../../html';

type CardLastFour = {cardLastFour: string};

export const cardPage = {
    cardAddedToWallet: ({platform}: {platform: 'Apple' | 'Google'}) => `Added to ${platform} Wallet`,
    cardDetails: {
        revealCvv: 'Reveal CVV',
        revealDetails: 'Reveal details',
    },
    cardDetailsLoadingFailure: 'An error occurred while loading the card details. Please check your internet connection and try again.',
    cardFraudAlert: {
        alertMessage: ({cardLastFour, amount, merchant, date}: CardLastFour & {amount: string; merchant: string; date: string}) =>
            `We noticed an unusual charge on your card ending in ${cardLastFour}: ${amount} at ${merchant} on ${date}. Do you recognize it?`,
        clearedMessage: ({cardLastFour}: CardLastFour) => `cleared the unusual activity. Your card ending in ${cardLastFour} can be used again.`,
        deactivatedMessage: ({cardLastFour}: CardLastFour) => `deactivated the card ending in ${cardLastFour}`,
    },
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to view your card details. It should arrive within a minute or two.`,
    fixedLimit: {
        name: 'Fixed limit',
        title: ({formattedLimit}: {formattedLimit: string}) => `You can spend up to ${formattedLimit} on this card, and then it will deactivate.`,
    },
    missingPrivateDetails: ({missingDetailsLink}: {missingDetailsLink: string}) =>
        html`Please <a href="${missingDetailsLink}">add your personal details</a> first, then try again.`,
    monthlyLimit: {
        name: 'Monthly limit',
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card per month. The limit resets on the 1st day of each calendar month.`,
    },
    reportFraud: 'Report virtual card fraud',
    reportTravelFraud: 'Report travel card fraud',
    smartLimit: {
        name: 'Smart limit',
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card. The limit resets as your submitted expenses are approved.`,
    },
    travelCardCvv: 'Travel card CVV',
    unexpectedError: 'There was an error getting your Ledgerra Card details. Please try again.',
    validateCardTitle: "Let's make sure it's you",
    virtualCardNumber: 'Virtual card number',
};
