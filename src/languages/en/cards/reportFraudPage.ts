/**
 * Supplies the English texts for reporting fraud on a virtual card, from the first explanation to
 * the replacement.
 */
export const reportFraudPage = {
    button: 'Stop card and get a new one',
    // The contact method goes into the sentence as given, so it must already be in readable form.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) => `Please enter the magic code sent to ${contactMethod} to stop your card.`,
    replacement: {
        button: 'Show new card',
        text: 'Your old card is off for good. Remember to give the number of the new one to whoever charges you regularly.',
        title: 'Your new card is ready',
    },
    text: "If somebody has got hold of your card's number, we stop the card at once and give you a new one, which you can use right away.",
    title: 'Report virtual card fraud',
};
