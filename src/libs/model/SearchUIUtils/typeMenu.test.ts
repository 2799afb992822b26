/*
 * Checks which suggested searches, menu sections, to-dos and filter options a user is offered,
 * depending on role, workspace settings and stored records. The model starts once for the whole
 * file, and tests that depend on an account sign in before they ask, because the functions read
 * much of their input from storage. Two of the tests also ask for the default query of the reports
 * tab, which ties it to the menu and to the reports that wait for the user.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {translateLocal} from '@/libs/text/Localize';
import type {Policy, Report} from '@/types';
import {ADA, anExpense, anExpenseReport, anInvoice, aWorkspace, BEN, MAYA, type Person, putRecords, signInWith} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {buildCannedSearchQuery, buildSearchQueryString, readSearchQuery} from '../SearchQueryUtils';
import {getDefaultSearchQuery} from '../SuggestedSearchUtils';
import {getDatePresets, getTypeOptions} from './lists/filterOptions';
import {getSuggestedSearches} from './lists/suggestedSearches';
import {createTypeMenuSections, getDefaultActionableSearchMenuItem} from './lists/typeMenu';

const {APPROVAL_MODE, TYPE} = CONST.POLICY;
const feed = {id: '5_visaFile', feed: 'visaFile', fundID: '5', name: 'Visa'};
/**
 * The defaults stand for a user who is online and has no card feeds, so a test names only what it
 * varies. The callback is empty because the tests look only at the sections returned.
 */
const getSections = (isOffline = false, cardFeedsByPolicy = {}) => createTypeMenuSections({cardFeedsByPolicy}, isOffline, () => {});

startModel();

test.each([undefined, `5_${CONST.LEDGERRA_CARD.BANK}`])('suggested searches are canonical, and like neither each other nor plain ones (feed %s)', (feedID) => {
    const suggested = Object.values(getSuggestedSearches(101, feedID));
    // Canonical means here that building a query from its parsed form gives back the very same
    // text.
    expect(suggested.map(({searchQuery}) => searchQuery)).toEqual(suggested.map(({searchQueryJSON}) => buildSearchQueryString(searchQueryJSON)));
    const plain = [
        'type:invoice',
        'type:task',
        'type:trip',
        'group-by:from',
        'group-by:card',
        'type:expense-report from:101',
        'status:drafts,outstanding',
        'reimbursable:yes',
    ];
    // A set drops duplicates, so two searches with an equal hash would make it smaller than 11
    // suggested and 8 plain ones, 19 in all. The 11 has to change when a suggested search is added
    // or removed.
    const hashes = [...suggested, ...plain.map(readSearchQuery)].map(({similarSearchHash}) => similarSearchHash);
    expect(new Set(hashes).size).toBe(11 + plain.length);
});

// Each row holds a title, the person who signs in, changes to the default workspace, card feeds by
// workspace, and the expected keys in menu order. The keys leave out the three that end every menu
// here.
test.each<[string, Person, Partial<Policy>, object, string]>([
    ['a member', MAYA, {}, {}, 'submit'],
    ['an approver', BEN, {}, {}, 'submit approve'],
    ['an admin', ADA, {approver: ADA.login}, {}, 'submit approve pay unapprovedCash'],
    ['an admin without approvals', ADA, {approvalMode: APPROVAL_MODE.OPTIONAL, areLedgerraCardsEnabled: true}, {}, 'submit pay reconciliation'],
    [
        'an admin with the feed of another workspace',
        ADA,
        {areCompanyCardsEnabled: true},
        {other: [feed]},
        'submit pay statements unapprovedCash unapprovedCard',
    ],
    ['the exporter of a free workspace', MAYA, {type: TYPE.PERSONAL, exporter: MAYA.login}, {}, 'export'],
    [
        'an exporter whose connection fails',
        MAYA,
        {type: TYPE.PERSONAL, exporter: MAYA.login, connections: {xero: {config: {}, lastSync: {isSuccessful: false, errorDate: '2025-01-01'}}}},
        {},
        '',
    ],
])('the menu of %s, and what the reports tab opens', async (_title, person, fields, feeds, keys) => {
    await signInWith({workspaces: [aWorkspace(fields)]}, person);
    const items = getSections(false, feeds).flatMap(({menuItems}) => menuItems);
    // `trim` removes the leading space that an empty list of keys leaves, as for the exporter
    // whose connection fails.
    expect(items.map(({key}) => key).join(' ')).toBe(`${keys} expenses reports chats`.trim());
    // When the menu has no default to-do, the tab must open the plain canned query instead.
    expect(getDefaultSearchQuery()).toBe(getDefaultActionableSearchMenuItem(items)?.searchQuery ?? buildCannedSearchQuery());
});

test.each<[string, Person, Partial<Report>[], string]>([
    ['an approval', BEN, [{managerID: BEN.accountID, stateNum: 1, statusNum: 1}], 'action:approve'],
    ['an own draft before an approval', BEN, [{managerID: BEN.accountID, stateNum: 1, statusNum: 1}, {ownerAccountID: BEN.accountID}], 'action:submit'],
    ['nothing but the draft of somebody else', BEN, [{ownerAccountID: MAYA.accountID}], 'action:submit'],
])('the reports tab opens the to-do that holds something: %s', async (_title, person, states, expected) => {
    // The index keeps the IDs apart: two states give the reports 90 and 91, and each report gets
    // an expense of its own.
    const reports = states.map((state, index) => anExpenseReport({reportID: `9${index}`, ...state}));
    await signInWith({workspaces: [aWorkspace()], reports, expenses: reports.map((report) => anExpense(report))}, person);
    // Submitting goes before approving when both hold something. It is also the answer when the
    // only report is a draft of Maya's.
    expect(getDefaultSearchQuery()).toContain(expected);
});

test('a saved search that waits to be deleted keeps its section only offline', async () => {
    await signInWith();
    await Korund.set(KORUNDKEYS.SAVED_SEARCHES, {1: {name: 'Taxis', query: 'taxi', pendingAction: 'delete'}});
    // The section of saved searches is the second one, and it drops out online because its only
    // entry is being deleted.
    expect([getSections(false).length, getSections(true).length]).toEqual([1, 2]);
});

test('invoices are offered to those who have one, and date presets where they mean something', async () => {
    await signInWith();
    // A function rather than a value, so that the options are worked out again after the invoice
    // has been stored.
    const hasInvoices = () => getTypeOptions(translateLocal).some(({value}) => value === 'invoice');
    expect(hasInvoices()).toBe(false);
    // Passing `invoice` as the second argument offers that type even to a user who has no invoice.
    expect(getTypeOptions(translateLocal, 'invoice')).toContainEqual({text: 'Invoice', value: 'invoice'});
    await putRecords({reports: [anInvoice()]});
    expect(hasInvoices()).toBe(true);
    // Only the third preset of each key is compared; undefined means that the key has no third
    // one.
    expect(['date', 'posted', 'paid', 'reportField-due'].map((key) => getDatePresets(key, true)[2])).toEqual([undefined, 'last-statement', 'never', undefined]);
});
