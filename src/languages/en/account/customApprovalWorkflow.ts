/**
 * Tells members with a custom approval workflow to act in Ledgerra Classic, and labels the switch
 * there.
 */
export const customApprovalWorkflow = {
    title: 'Custom approval workflow',
    description: 'Your company has a custom approval workflow on this workspace. Please take this action in Ledgerra Classic.',
    goToLedgerraClassic: 'Switch to Ledgerra Classic',
};
