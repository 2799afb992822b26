/*
 * Supplies the English wording for settlements: fixed status labels, plus functions that build a
 * sentence from the values passed in.
 */
import {html} from '../../html';

export const settlement = {
    status: {
        pending: 'Pending',
        cleared: 'Cleared',
        failed: 'Failed',
    },
    failedError: ({link}: {link: string}) => html`We'll retry this settlement when you <a href="${link}">unlock your account</a>.`,
    // The date is printed exactly as received, so the caller has to format it first.
    withdrawalInfo: ({date, withdrawalID}: {date: string; withdrawalID: string | number}) => `${date} • Withdrawal ID: ${withdrawalID}`,
};
