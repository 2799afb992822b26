/**
 * Holds the message for a failed change of the approver.
 */
export const workflowsApproverPage = {
    genericErrorMessage: "The approver couldn't be changed. Please try again or ask Dovetta for help.",
};
