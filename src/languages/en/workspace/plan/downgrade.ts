type NewPrice = {newPrice: string; oldPrice: string; isPerMember: boolean; date: string};

export const downgrade = {
    downgrade: 'Downgrade',
    newPrice: ({newPrice, oldPrice, isPerMember, date}: NewPrice) =>
        `From your next bill on ${date} a month costs ${newPrice} instead of ${oldPrice} per ${isPerMember ? 'member' : 'active member'}.`,
    newTotal: ({count, total}: {count: number; total: string}) => ({
        one: `That is ${total} before tax.`,
        other: `For your ${count} members that is ${total} before tax.`,
    }),
    feeds: {
        title: 'Remove a card feed first',
        prompt: 'The Tavrin plan has one company card feed. Please remove the others, and then downgrade.',
        show: 'Show card feeds',
    },
    commonFeatures: {
        title: 'Downgrade to the Tavrin plan',
        note: "If you downgrade, you'll lose access to these features and more:",
        benefits: {
            note: 'For a full comparison of our plans, check out our',
            pricingPage: 'pricing page',
            confirm: 'Are you sure you want to downgrade and remove your configurations?',
            warning: 'This cannot be undone.',
            benefit1: 'Accounting connections (except QuickBooks Online and Xero)',
            benefit2: 'Smart expense rules',
            benefit3: 'Multi-level approval workflows',
            benefit4: 'Enhanced security controls',
            headsUp: 'Heads up!',
            multiWorkspaceNote: 'You need to downgrade all your workspaces before your first monthly payment to begin a subscription at the Tavrin rate. Click',
            selectStep: '> select each workspace > change the plan type to',
        },
    },
    completed: {
        headline: 'Your workspace has been downgraded',
        description: 'You have other workspaces on the Vorrant plan. To be billed at the Tavrin rate, you must downgrade all of them.',
        gotIt: 'Got it, thanks',
    },
};
