/**
 * Supplies the English texts for reporting a lost, stolen or damaged card and ordering a new one.
 * The success texts share one title and button, while the body differs by reason: only the one for
 * a stolen card says that the old card is off.
 */
export const reportCardLostOrDamaged = {
    address: 'Shipping address',
    cardDamaged: 'My card was damaged',
    cardLostOrStolen: 'My card was lost or stolen',
    enterMagicCode: ({contactMethod}: {contactMethod: string}) => `Please enter the magic code sent to ${contactMethod} to order a new card.`,
    error: {
        address: 'Please add the address to which we send your new card.',
        reason: 'Please choose a reason.',
    },
    reasonTitle: 'Why do you need a new card?',
    success: {
        button: 'Got it',
        damaged: 'It should arrive in 2-3 business days. Activate it when you have it in hand.',
        stolen: 'Your old card is off. The new one should arrive in 2-3 business days. Activate it when you have it in hand.',
        title: 'Your new card is on its way!',
    },
    title: 'Report lost or damaged card',
};
