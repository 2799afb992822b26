/**
 * Labels the authorized payer setting and words its failure message.
 */
export const workflowsPayerPage = {
    genericErrorMessage: "The authorized payer couldn't be changed. Please try again.",
    title: 'Authorized payer',
    subtitle: 'This admin pays approved reports from the bank account of the workspace.',
};
