/**
 * Fills the short wait while the member's information is checked.
 */
export const reimbursementAccountLoadingAnimation = {
    oneMoment: 'One moment',
    explanationLine: "We're checking your information. You can go on in a moment.",
};
