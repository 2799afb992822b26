/*
 * Gives the builders' workspace two past months of a carpenter's costs, paid back by bank. His
 * account and chat come first, then a report for each month, and a withdrawal is noted for each
 * report. The accountant and the workspace must exist already, as addCoding makes them.
 */
import {CONST} from '@/CONST';
import {addPastChat, addPastReport, nameMonth, timesOfMonth} from '../pastReports';
import type {DemoArea} from '../stage';
import {noteWithdrawal} from '../year';
import {ACCOUNTANT, BUILDERS_ID} from './coding';

/** A carpenter whom the accountant's builders hire by the month. They pay him back from their account. */
export const addBuilders: DemoArea = ({records, services: {accounts, clock, store}}) => {
    const managerID = records.accountIDOf(ACCOUNTANT);
    const policy = records.as(managerID).policy(BUILDERS_ID);
    const {accountID} = accounts.ensure('rasmus@example.com');
    store.setDetails(accountID, {displayName: 'Rasmus Holt', firstName: 'Rasmus', lastName: 'Holt'});
    // Starts on the first day of the oldest month in the list below. An earlier month there needs
    // an earlier start here.
    const chat = addPastChat(store, policy, [accountID, managerID], timesOfMonth(clock.now(), 3)(1));
    // A tag names one entry from each of the workspace's lists, in their order: Site, Trade,
    // Phase.
    for (const [monthsAgo, merchant, amount, tag] of [
        [3, 'Harbour Timber', 46_300, 'Harbour:Carpentry:Shell'],
        [2, 'Nail & Joist', 18_900, 'School:Carpentry:Interior'],
    ] as const) {
        const on = timesOfMonth(clock.now(), monthsAgo);
        const expenses = [
            {merchant, amount, tag, category: 'Materials', created: on(9)},
            {merchant: 'Van hire', amount: 7400, tag, category: 'Car', created: on(16)},
        ];
        const report = addPastReport(store, {
            chat,
            managerID,
            on,
            expenses,
            state: 'paid',
            isPaidByBank: true,
            fields: {reportName: `Site costs, ${nameMonth(on(1))}`},
        });
        // The entry number follows from the month, 910003 and 910002, so the two withdrawals
        // differ. slice keeps the ten characters of the date and drops the time.
        noteWithdrawal(store, report, {
            accountNumber: 'XXXXXX9010',
            debitPosted: on(36).slice(0, 10),
            entryID: String(910_000 + monthsAgo),
            type: CONST.SEARCH.WITHDRAWAL_TYPE.REIMBURSEMENT,
        });
    }
};
