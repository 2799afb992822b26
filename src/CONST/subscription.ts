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
        /** How much more a member costs without a commitment for a year. */
        PAY_PER_USE_RATE: 1.5,
        /** What can be wrong with the payment, or has just gone well. */
        PAYMENT_STATUS: {
            POLICY_OWNER_WITH_AMOUNT_OWED: 'policyOwnerWithAmountOwed',
            POLICY_OWNER_WITH_AMOUNT_OWED_OVERDUE: 'policyOwnerWithAmountOwedOverdue',
            OWNER_OF_POLICY_UNDER_INVOICING: 'ownerOfPolicyUnderInvoicing',
            OWNER_OF_POLICY_UNDER_INVOICING_OVERDUE: 'ownerOfPolicyUnderInvoicingOverdue',
            BILLING_DISPUTE_PENDING: 'billingDisputePending',
            CARD_AUTHENTICATION_REQUIRED: 'cardAuthenticationRequired',
            INSUFFICIENT_FUNDS: 'insufficientFunds',
            CARD_EXPIRED: 'cardExpired',
            CARD_EXPIRE_SOON: 'cardExpireSoon',
            RETRY_BILLING_SUCCESS: 'retryBillingSuccess',
            RETRY_BILLING_ERROR: 'retryBillingError',
        },
        /** Why a bank has refused a bill. */
        DECLINE_REASON: {
            INSUFFICIENT_FUNDS: 'insufficient_funds',
            EXPIRED_CARD: 'expired_card',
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
