export const subscriptionConstants = {
    SUBSCRIPTION: {
        TYPE: {
            /** A number of members for a year. */
            ANNUAL: 'annual',
            PAY_PER_USE: 'payPerUse',
            INVOICING: 'invoicing',
        },
        /** Workspaces made since then pay per member, active or not. */
        TEAM_2025_PRICING_START_DATE: new Date(2025, 3, 1),
    },
    /** Currencies in which the subscription can be paid. */
    PAYMENT_CARD_CURRENCY: {
        USD: 'USD',
        AUD: 'AUD',
        GBP: 'GBP',
        NZD: 'NZD',
        EUR: 'EUR',
    },
    /** Cards in these currencies ask their owner for a second proof. */
    SCA_CURRENCIES: new Set(['GBP', 'EUR']) as ReadonlySet<string>,
} as const;
