export const workflowsPayerPage = {
    genericErrorMessage: "The authorized payer couldn't be changed. Please try again.",
};
