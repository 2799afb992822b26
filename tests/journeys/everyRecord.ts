/*
 * Provides records for pages whose addresses have parameters. `showEverything` prepares the
 * server's store: the festival workspace gets more features, and each accounting system gets a
 * copy of it. `findRecords` then reads the IDs of one expense in the browser and adds them to
 * fixed values, and `withRightRecords` changes a finished path where its page needs another
 * workspace or report. The policy IDs in `SYSTEMS` tie the copies to the paths.
 */
import {FESTIVAL_ID} from '../../server/demo/festival';
import {findAccountingSystem} from '../../server/outside/accountingSystems';
import {Records} from '../../server/records/Records';
import type {RunningServer} from '../../server/testing';
import {Changes} from '../../server/updates/Changes';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {type MergeInput, memberKey} from '../../src/korund/types';
import type {ConnectionName, Policy} from '../../src/types';
import type {App} from './app';

/** The accounting systems, by their part of an address, with the workspaces that are connected to them here. */
const SYSTEMS: Readonly<Record<string, {name: ConnectionName; policyID: string}>> = {
    'quickbooks-desktop': {name: 'quickbooksDesktop', policyID: 'F0E1D2C3B4A59601'},
    'quickbooks-online': {name: 'quickbooksOnline', policyID: 'F0E1D2C3B4A59602'},
    'sage-intacct': {name: 'intacct', policyID: 'F0E1D2C3B4A59603'},
    netsuite: {name: 'netsuite', policyID: 'F0E1D2C3B4A59604'},
    xero: {name: 'xero', policyID: 'F0E1D2C3B4A59605'},
};

/**
 * `values` and `disabledOptions` go together by position, so a new value needs a flag of its own.
 * The ID is repeated in `GIVEN`, and both must change together.
 */
const TOUR = {
    fieldID: 'field_id_TOUR',
    name: 'Tour',
    type: 'dropdown',
    values: ['North', 'South'],
    disabledOptions: [false, false],
    defaultValue: 'North',
    orderWeight: 1,
};

/**
 * The keys are names of parameters. Numbers are written as text, since they end up in an address.
 */
const GIVEN: Readonly<Record<string, string>> = {
    accountID: '103',
    action: 'edit',
    approverIndex: '0',
    bankAccountID: '71107',
    cardID: '70011',
    categoryName: 'Travel',
    contactMethod: 'maya@example.com',
    contentType: 'referFriend',
    customFieldType: 'customField1',
    expenseType: 'reimbursable',
    featureName: 'rules',
    feed: 'visaFile',
    fieldID: 'field_id_TOUR',
    fieldName: 'mapping',
    filterKey: 'merchant',
    firstApproverEmail: 'tomas@example.com',
    importCustomField: 'customLists',
    importField: 'departments',
    index: '0',
    integration: 'uber',
    iouRequestType: 'manual',
    iouType: 'submit',
    login: 'maya@example.com',
    mapping: 'departments',
    orderWeight: '0',
    pageIndex: '0',
    policyID: FESTIVAL_ID,
    rateID: 'F0E1D2C3B4A50012',
    reason: 'damaged',
    reimbursable: 'reimbursable',
    reportFieldID: 'field_id_TOUR',
    reservationIndex: '0',
    result: 'success',
    tagName: 'Europe',
    taxID: 'id_VAT',
    type: 'expense',
    valueIndex: '0',
    yearMonth: '202611',
};

/** Switches on what the demo's workspace doesn't use, and connects a copy of it to each accounting system. */
export function showEverything({services: {store}}: RunningServer): void {
    const records = new Records(store, new Changes(), 0);
    const merge = (policyID: string, change: MergeInput<Policy>) => records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), change);
    // Has to come before the loop, which reads this workspace back from the store to copy it. The
    // field lies under a key with a prefix, `ledgerra_field_id_TOUR`, while its own `fieldID` has
    // none.
    merge(FESTIVAL_ID, {
        areRulesEnabled: true,
        areReportFieldsEnabled: true,
        isTravelEnabled: true,
        connections: null,
        fieldList: {[`ledgerra_${TOUR.fieldID}`]: TOUR},
    } as never);
    for (const {name, policyID} of Object.values(SYSTEMS)) {
        const config = {syncOptions: {}, export: {}, subsidiaryID: '1'};
        const connection = {config, options: {config}, lastSync: {isConnected: true, isSuccessful: true}};
        // What follows the spread replaces the festival's own: the copy for Xero has the ID ending
        // in 605, the name "xero" and a connection to that system alone.
        merge(policyID, {...store.getPolicy(FESTIVAL_ID), id: policyID, name, connections: {[name]: connection}} as never);
        // Lays what the system itself reads out of the bare connection over the one just stored.
        merge(policyID, {connections: {[name]: findAccountingSystem(name)?.read(connection as never).connection}} as never);
    }
}

/** Names of records that are there, for the parameters of addresses. */
export async function findRecords({page}: App): Promise<Record<string, string>> {
    // This function runs in the browser and can't see the constants of this module, so the two
    // keys are handed in.
    const found = await page.evaluate(
        async ([transactionKey, actionsKey]) => {
            const find = () => Object.values(window.Korund?.getAll(transactionKey) ?? {}).find(({merchant}) => merchant === 'Tasca do Porto');
            // The app may still be loading its records, or not have started at all, so it looks
            // again every 50 milliseconds until the expense is there.
            while (!find()) {
                await new Promise((resolve) => setTimeout(resolve, 50));
            }
            const {transactionID = '', reportID = ''} = find() ?? {};
            const actions = Object.values(window.Korund?.getAll(actionsKey)[`${actionsKey}${reportID}`] ?? {});
            // The action is recognised by the expense's ID anywhere in the text of its message,
            // whatever the message's shape. If it has no thread, the report itself stands in for
            // one.
            const action = actions.find(({originalMessage}) => JSON.stringify(originalMessage ?? {}).includes(transactionID));
            return {transactionID, reportID, reportActionID: action?.reportActionID ?? '', threadReportID: action?.childReportID ?? reportID};
        },
        [KORUNDKEYS.COLLECTION.TRANSACTION, KORUNDKEYS.COLLECTION.REPORT_ACTIONS] as const,
    );
    return {...GIVEN, ...found};
}

/** Pages of an accounting system want a workspace that is connected to it, those that change an expense its own thread. */
export function withRightRecords(path: string, {reportID = '', threadReportID = ''}: Record<string, string>): string {
    // An address with `accounting/sage-intacct` gives "sage-intacct" and so the workspace ending
    // in 603. Without such a part, or with a system that isn't in the table, the festival's
    // workspace stays.
    const system = /accounting\/([a-z-]+)/.exec(path)?.[1] ?? '';
    // Only a path that begins with "edit" gets the thread in place of the report; others keep the
    // report's ID.
    return path.replace(FESTIVAL_ID, SYSTEMS[system]?.policyID ?? FESTIVAL_ID).replace(/^edit.*/, (ofExpense) => ofExpense.replace(reportID, threadReportID));
}
