import {html} from '../../../html';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade = {
    title: 'Pay and downgrade',
    headline: 'Your final bill',
    description1: ({formattedAmount}: {formattedAmount: string}) => html`Your final bill for this subscription will be <strong>${formattedAmount}</strong>`,
    description2: (period: string) => `This is what you pay for in ${period}:`,
    subscription: 'This ends your Ledgerra subscription, deletes this workspace, and removes all of its members.',
    genericFailureMessage: 'An error occurred while paying your bill. Please try again.',
};
