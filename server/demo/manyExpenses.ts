/*
 * Gives a bookkeeper a workspace and years of expense reports from forty spenders. Reports are
 * numbered across all spenders: the remainder by 40 is the spender and the quotient is how many
 * months ago it was. The person and the workspace come first, then a chat for each spender, since
 * addPastReport hangs its reports on that chat.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Card} from '@/types';
import type {Records} from '../records/Records';
import {createWorkspace} from '../records/workspaces/workspace';
import type {Services} from '../Services';
import {addBusyPerson} from './largeAccount';
import {addPastChat, addPastReport, nameMonth, paidWith, timesOfMonth} from './pastReports';
import {FESTIVAL_PURCHASES, pickPurchases, STUDIO_PURCHASES} from './purchases';

export const BOOKKEEPER_LOGIN = 'books@example.com';
const POLICY_ID = 'B00C5B00C5B00C50';
const SPENDERS = 40;
const EXPENSES_PER_REPORT = 10;
const PURCHASES = [...STUDIO_PURCHASES, ...FESTIVAL_PURCHASES];
/**
 * The index is the number of months ago. From the third month on there is no entry, and the report
 * counts as paid.
 */
const STATE_BY_MONTHS_AGO = ['draft', 'outstanding', 'approved'] as const;

/** Somebody who approves a report a month from each of forty people, and has them all on their device. For measuring the search. */
export function fillManyExpenses(services: Services, records: Records, count = 20_000): void {
    const {accounts, clock, store} = services;
    const owner = addBusyPerson(services, records, BOOKKEEPER_LOGIN, {firstName: 'Book', lastName: 'Keeper'});
    const reports = Math.ceil(count / EXPENSES_PER_REPORT);
    // With 20,000 expenses there are 2,000 reports, or 50 months of them. The oldest is 49 months
    // old, so the workspace and the chats begin a month before it.
    const began = timesOfMonth(clock.now(), Math.ceil(reports / SPENDERS))(1);
    const policy = createWorkspace(records, {policyID: POLICY_ID, name: 'Meridian Works', currency: CONST.CURRENCY.USD, owner}, began);
    records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, POLICY_ID, owner.accountID);
    for (let spender = 0; spender < SPENDERS; spender += 1) {
        const {accountID} = accounts.ensure(`spender${spender + 1}@example.com`);
        store.setDetails(accountID, {displayName: `Spender ${spender + 1}`});
        const chat = addPastChat(store, policy, [accountID, owner.accountID], began);
        const lastFourPAN = String(1000 + spender);
        const bank = CONST.COMPANY_CARD.FEED_BANK_NAME.VISA;
        const card: Card = {cardID: 80_000 + spender, bank, lastFourPAN, cardName: `411111XXXXXX${lastFourPAN}`, state: CONST.LEDGERRA_CARD.STATE.OPEN};
        // Spender 3 gets the reports 3, 43, 83 and so on, which are one for each month going back.
        for (let number = spender; number < reports; number += SPENDERS) {
            const monthsAgo = Math.floor(number / SPENDERS);
            const on = timesOfMonth(clock.now(), monthsAgo);
            const bought = pickPurchases(PURCHASES, number, EXPENSES_PER_REPORT, on);
            // Places 0, 3, 6 and 9 were paid with the card, so four of ten expenses are not
            // reimbursable. The card's fields are spread last to win over those of the purchase.
            addPastReport(store, {
                chat,
                on,
                managerID: owner.accountID,
                state: STATE_BY_MONTHS_AGO[monthsAgo] ?? 'paid',
                expenses: bought.map((expense, place) => (place % 3 ? expense : {...expense, ...paidWith(card, expense.created)})),
                fields: {reportName: nameMonth(on(1))},
            });
        }
    }
}
