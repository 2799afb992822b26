/**
 * Provides the English texts for dividing an expense into splits, with fixed labels beside
 * functions that fill in a position or an amount.
 */
export const splitExpense = {
    add: 'Add split',
    // The number is printed unchanged, so the first split reads "split 1" only if the caller
    // counts from one.
    amountOf: ({place}: {place: number}) => `Amount of split ${place}`,
    datesExplanation: 'The expense is divided evenly, with one split for each day. These replace the splits that you have now.',
    edit: ({place}: {place: number}) => `Edit split ${place}`,
    makeEven: 'Split evenly',
    percentageOf: ({place}: {place: number}) => `Percentage of split ${place}`,
    remove: 'Remove split',
    scanning: 'The receipt is being read. You can wait, or enter the details yourself.',
    scanningForOthers: 'The receipt is being read. The shares will show when it is done.',
    // An empty merchant leaves the amount alone: "$20" with "Cafe" gives "$20 from Cafe", with ""
    // just "$20".
    subtitle: ({amount, merchant}: {amount: string; merchant: string}) => (merchant ? `${amount} from ${merchant}` : amount),
    waitingForPayer: 'The receipt could not be read. The shares will show when the payer has entered the details.',
};
