/**
 * Labels the receipt choices of a category; the default choice shows its amount.
 */
export const rules = {
    categoryRules: {
        requireReceiptsOverList: {
            default: (defaultAmount: string) => `${defaultAmount} • Default`,
            never: 'Never require receipts',
            always: 'Always require receipts',
        },
    },
};
