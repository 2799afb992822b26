/** Who holds a card, and where it is sent. */
export const cardHolderPage = {
    address: "What's your home address?",
    confirm: 'Is this right?',
    // The code confirms the holder's details here, whereas the text of the same name for viewing a
    // card speaks of card details, so the two are kept apart.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) => `Please enter the magic code sent to ${contactMethod} to confirm your details.`,
    shipped: {
        button: 'Got it',
        text: 'It should arrive in 2-3 business days. Activate it when you have it in hand.',
        title: 'Your card is on its way!',
    },
    title: 'Add shipping details',
};
