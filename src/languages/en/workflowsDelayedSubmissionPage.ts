/**
 * Words failed changes of the submission and monthly frequencies, sending the user to support.
 */
export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: "The submission frequency couldn't be changed. Please try again or contact support.",
    monthlyOffsetErrorMessage: "The monthly frequency couldn't be changed. Please try again or contact support.",
};
