export const debugConstants = {
    /** Tabs and forms of the pages that show records as they are stored. The tabs are names of screens too. */
    DEBUG: {
        DETAILS: 'debug-details',
        JSON: 'debug-json',
        REPORT_ACTIONS: 'debug-report-actions',
        REPORT_ACTION_PREVIEW: 'debug-report-action-preview',
        TRANSACTION_VIOLATIONS: 'debug-transaction-violations',
        FORMS: {
            REPORT: 'report',
            REPORT_ACTION: 'reportAction',
            TRANSACTION: 'transaction',
            TRANSACTION_VIOLATION: 'transactionViolation',
        },
    },
} as const;
