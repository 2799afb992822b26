/**
 * Words the activation of a card by its last four digits and the display of its PIN. The PIN text
 * warns that it is shown only once, so it belongs before that moment has passed.
 */
export const activateCardPage = {
    activate: 'Activate',
    error: {
        thatDidNotMatch: "That didn't match the last 4 digits on your card. Please try again.",
    },
    gotIt: 'Got it',
    lastFour: 'Last 4 digits of your card',
    pinText: 'You need this PIN to pay with your card. It is shown only once, so please remember it.',
    pinTitle: 'Your PIN',
    pleaseEnterLastFour: "Please enter the last 4 digits of your card's number. It stands on the back of the card.",
    title: 'Activate card',
};
