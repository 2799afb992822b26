/**
 * Names approval modes, two in title case and four in capitals.
 */
export const workspaceApprovalModes = {
    submitAndClose: 'Submit and Close',
    submitAndApprove: 'Submit and Approve',
    advanced: 'ADVANCED',
    dynamicExternal: 'DYNAMIC_EXTERNAL',
    smartReport: 'SMARTREPORT',
    billcom: 'BILLCOM',
};
