type Connection = {connectionName: string};

/** The switches of what a workspace can do. */
export const moreFeatures = {
    title: 'More features',
    subtitle: 'Switch on what your company needs. Each feature then has its own page in the menu.',
    spendSection: {title: 'Spend', subtitle: 'Ways in which your members spend and are paid back.'},
    organizeSection: {title: 'Organize', subtitle: 'What tells your expenses apart in the books.'},
    manageSection: {title: 'Manage', subtitle: 'Who approves and pays, and what is questioned.'},
    integrateSection: {title: 'Connect', subtitle: 'Services that work with this workspace.'},
    needsPlan: ({plan}: {plan: string}) => `${plan} plan`,
    categories: {
        title: 'Categories',
        subtitle: 'Sort spend by what it was for.',
        disablePrompt: 'All categories will be disabled. When you switch them on again, all will be enabled, including those that you had disabled one by one.',
    },
    companyCards: {
        title: 'Company cards',
        subtitle: 'Import the charges of cards that your company has already.',
        error: {feedNameRequired: 'Please enter a name for the card feed.'},
    },
    connections: {title: 'Accounting', subtitle: 'Keep your accounting system up to date.'},
    distanceRates: {
        title: 'Distance rates',
        subtitle: 'Set what is paid for each mile or kilometer.',
        disablePrompt: 'Only the first rate stays enabled. Expenses that use another one will be questioned.',
    },
    invoices: {title: 'Invoices', subtitle: 'Send invoices and get paid for them.'},
    ledgerraCard: {title: 'Ledgerra Card', subtitle: 'Issue cards with limits of their own.'},
    perDiem: {title: 'Per diem', subtitle: 'Pay a fixed amount for each day of a trip.'},
    receiptPartners: {title: 'Receipt partners', subtitle: 'Get receipts from services that your members use.'},
    reportFields: {title: 'Report fields', subtitle: 'Ask for more than expenses on each report.'},
    rules: {
        title: 'Rules',
        subtitle: 'Set limits, and have expenses checked by them.',
        disablePrompt:
            'The limits for amounts, receipts and the age of expenses will be removed. Self-approval will be allowed, new cash expenses will be paid back, and reports will no longer go to the approvers of categories.',
    },
    tags: {
        title: 'Tags',
        subtitle: 'Assign spend to projects, clients or places.',
        disablePrompt: 'All tags will be disabled. When you need them again, enable them on their page.',
    },
    taxes: {title: 'Taxes', subtitle: 'Track the taxes that you can reclaim.'},
    travel: {
        title: 'Travel',
        subtitle: 'Let your members book their trips here.',
        getStarted: {
            title: 'Travel with Ledgerra',
            subtitle: 'Tell us a little about your company, and your members can book their trips here.',
            ctaText: 'Get started',
        },
        reviewingRequest: {
            title: 'We have your request',
            subtitle: "We're checking your company's details and will let you know as soon as you can book.",
            ctaText: 'Request sent',
        },
    },
    workflows: {
        title: 'Workflows',
        subtitle: 'Decide how reports are submitted, approved and paid.',
        disablePrompt: 'Reports will no longer be submitted automatically, approved or paid here. Your settings for that will be removed.',
    },
    disableTitle: ({feature}: {feature: string}) => `Disable ${feature.startsWith('Ledgerra') ? feature : feature.toLowerCase()}?`,
    disable: 'Disable',
    /** Why a feature can't be switched off now, and where that can be changed. */
    locked: {
        title: 'Still in use',
        connected: ({connectionName}: Connection) => `This workspace is connected to ${connectionName}. Disconnect it first.`,
        imported: ({connectionName}: Connection) => `These are imported from ${connectionName}. Change there what is imported, or disconnect it first.`,
        companyCards: 'This workspace imports company cards. Remove their feeds first.',
        ledgerraCard: 'There are cards in use. Deactivate them first.',
        receiptPartners: 'This workspace is connected to a receipt partner. Disconnect it first.',
        manage: 'Manage settings',
    },
};
