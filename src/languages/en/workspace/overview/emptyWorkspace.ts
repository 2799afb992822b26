export const emptyWorkspace = {
    title: 'You have no workspaces',
    subtitle: 'Track receipts, reimburse expenses, manage travel, send invoices, and more.',
    createAWorkspaceCTA: 'Get started',
    features: {
        trackAndCollect: 'Track and collect receipts',
        reimbursements: 'Reimburse employees',
        companyCards: 'Manage company cards',
    },
    notFound: 'No workspace found',
    description: 'Rooms are a great place to discuss and work with multiple people. To begin collaborating, create or join a workspace',
};
