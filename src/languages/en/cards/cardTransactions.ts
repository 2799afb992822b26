/**
 * Supplies the English label for a card that is not activated.
 */
export const cardTransactions = {
    notActivated: 'Not activated',
};
