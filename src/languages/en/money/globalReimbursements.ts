/**
 * Names the switch that turns on global reimbursements for an account.
 */
export const globalReimbursements = {
    enable: 'Enable global reimbursements',
};
