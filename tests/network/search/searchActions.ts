/*
 * Helpers with which tests run a search on a device and read its rows. `openSearch` waits for the
 * search, then gives functions that read the device's snapshot and build the rows anew at each
 * call, so rows fetched before and after an action can be compared. `handIn` makes a report with
 * expenses to work on, and `select` turns report rows into what a selection holds.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import type {SearchKey, SearchListItem, SelectedReport, TransactionListItemType, TransactionReportGroupListItemType} from '@/types';
import {spend} from '../money/expenseActions';
import {loadWorkflowActions, readWorkspace} from '../money/workflowActions';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';

/**
 * The modules are required inside the function, so they load when a device asks for them and not
 * when this file is imported.
 */
export const loadSearchActions = () => ({
    ...loadWorkflowActions(),
    ...(require('@/libs/actions/Search') as typeof import('@/libs/actions/Search')),
    rows: require('@/libs/model/SearchUIUtils') as typeof import('@/libs/model/SearchUIUtils'),
    translate: (require('@/libs/text/Localize') as typeof import('@/libs/text/Localize')).translateLocal,
});

type Actions = ReturnType<typeof loadSearchActions>;
export type World = TestWorld<Actions>;
export type Device = TestDevice<Actions>;

/**
 * The locale is fixed, so the order is the same on every computer. Numbers compare by value ("Shop
 * 2" before "Shop 10"), and "A" comes before "a".
 */
export const localeCompare = new Intl.Collator('en', {numeric: true, caseFirst: 'upper'}).compare;

/** Runs a search as the page does. What it gives tells the rows as they are at that moment. */
export async function openSearch(device: Device, text: string, searchKey?: SearchKey) {
    const queryJSON = readSearchQuery(text);
    const {hash, type, status, sortBy, sortOrder, groupBy} = queryJSON;
    // The query's hash is the snapshot's key, so another text with another hash reads another
    // snapshot.
    const snapshot = () => device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash));
    const list = (): SearchListItem[] => {
        const {rows, translate} = device.actions;
        const currentUserEmail = device.app.Korund.get(KORUNDKEYS.SESSION)?.email ?? '';
        const user = {currentAccountID: device.accountID, currentUserEmail, translate, formatPhoneNumber: (name: string) => name};
        const [built] = rows.getSections({...user, type, groupBy, queryJSON, data: snapshot()?.data, currentSearch: searchKey});
        return rows.getSortedSections(type, status, built, localeCompare, translate, sortBy, sortOrder, groupBy);
    };
    await device.actions.search({queryJSON, searchKey});
    return {
        hash,
        queryJSON,
        snapshot,
        list,
        expenses: (): TransactionListItemType[] => list().filter(device.actions.rows.isTransactionListItemType),
        reports: (): TransactionReportGroupListItemType[] => list().filter(device.actions.rows.isTransactionReportGroupListItemType),
    };
}

/**
 * A missing total becomes 0, while the other fields are copied as they are.
 */
export const select = (rows: TransactionReportGroupListItemType[]): SelectedReport[] => rows.map(({total = 0, ...row}) => ({...row, total}));

/** A new report of Priya's with an expense of $12.50 at each of these merchants. */
export function handIn(priya: Device, policyID: string, merchants: string[], {isSubmitted = true} = {}) {
    const report = priya.actions.createNewReport({accountID: priya.accountID}, readWorkspace(priya, policyID));
    const expenses = merchants.map((merchant) => spend(priya, report, {merchant}));
    // Submitting comes last, once all expenses are on the report. Nothing here waits for the
    // server, so settle before reading another device.
    if (isSubmitted) {
        priya.actions.submitReport(report);
    }
    return {reportID: report.reportID, expenses};
}
