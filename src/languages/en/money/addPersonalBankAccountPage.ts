export const addPersonalBankAccountPage = {
    successTitle: 'Personal bank account added!',
    successMessage: 'Congrats, your bank account is set up and ready to receive reimbursements.',
};
