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
        /** The lowest price of a member for a month, in hundredths, on the lower and the upper plan. */
        STARTING_PRICES: {
            USD: {team: 500, corporate: 900},
            AUD: {team: 800, corporate: 1500},
            GBP: {team: 400, corporate: 700},
            NZD: {team: 900, corporate: 1600},
            EUR: {team: 500, corporate: 800},
        },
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
