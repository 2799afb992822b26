/**
 * Holds the messages for two changes that can fail separately: submission frequency and monthly
 * frequency.
 */
export const workflowsDelayedSubmissionPage = {
    autoReportingFrequencyErrorMessage: "The submission frequency couldn't be changed. Please try again or ask Dovetta for help.",
    monthlyOffsetErrorMessage: "The monthly frequency couldn't be changed. Please try again or ask Dovetta for help.",
};
