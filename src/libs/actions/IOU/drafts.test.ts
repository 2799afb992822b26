import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {getCurrentSearchQueryJSON} from '@/libs/model/SearchQueryUtils';
import {getSuggestedSearches} from '@/libs/model/SearchUIUtils';
import {isValidPerDiemExpenseAmount} from '@/libs/model/TransactionUtils';
import type {Policy, SearchQueryJSON} from '@/types';
import {
    aDM,
    anExpense,
    anExpenseChat,
    anExpenseReport,
    anInvoiceRoom,
    anIOUReport,
    aSelfDM,
    aWorkspace,
    BEN,
    MAYA,
    STATE,
    signInWith,
} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import * as IOU from '.';
import {buildNewExpense} from './newExpense/buildNewExpense';

jest.mock('@/libs/model/SearchQueryUtils/relations/currentQuery');

const {ACTION, OPTIMISTIC_TRANSACTION_ID: DRAFT, REQUEST_TYPE, TYPE} = CONST.IOU;
const {FAKE_P2P_ID, NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL} = CONST.CUSTOM_UNITS;

const policy: Policy = aWorkspace({
    outputCurrency: 'EUR',
    customUnits: {
        WAY: {customUnitID: 'WAY', name: NAME_DISTANCE, attributes: {unit: 'km'}, rates: {CAR: {customUnitRateID: 'CAR', rate: 30, enabled: true}}},
        DIEM: {customUnitID: 'DIEM', name: NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel', rates: {}},
    },
});
const chat = anExpenseChat();
const readUnit = () => IOU.getDraftTransaction()?.comment?.customUnit;

Korund.init({keys: KORUNDKEYS});

beforeAll(() => IntlStore.load('en'));
beforeEach(() => signInWith({workspaces: [policy], reports: [chat]}));

test.each([
    ['a map in a workspace', {newIouRequestType: REQUEST_TYPE.DISTANCE_MAP}, 'CAR', true],
    ['a typed distance', {newIouRequestType: REQUEST_TYPE.DISTANCE_MANUAL}, 'CAR', false],
    ['GPS', {newIouRequestType: REQUEST_TYPE.DISTANCE_GPS}, undefined, false],
    ['the create button', {newIouRequestType: REQUEST_TYPE.DISTANCE, isFromGlobalCreate: true}, undefined, true],
    ['the same without a workspace', {newIouRequestType: REQUEST_TYPE.DISTANCE, isFromGlobalCreate: true, hasOnlyPersonalPolicies: true}, FAKE_P2P_ID, true],
])('the rate and the waypoints of a new draft: %s', (_what, start, rateID, hasWaypoints) => {
    IOU.initMoneyRequest({reportID: chat.reportID, report: chat, policy, ...start});
    expect([readUnit()?.customUnitRateID, !!IOU.getDraftTransaction()?.comment?.waypoints]).toEqual([rateID, hasWaypoints]);
});

test('the same tab keeps what was entered, another begins anew, and both drop the further receipts', () => {
    const start = {reportID: chat.reportID, report: chat, policy, newIouRequestType: REQUEST_TYPE.SCAN};
    const initialTransaction = IOU.initMoneyRequest(start);
    IOU.setMoneyRequestAmount(DRAFT, 500, 'SEK');
    const further = IOU.buildOptimisticTransactionAndCreateDraft({initialTransaction, currentUserPersonalDetails: undefined, reportID: chat.reportID});

    expect(IOU.initMoneyRequest({...start, currentIouRequestType: REQUEST_TYPE.SCAN})).toBeUndefined();
    expect([IOU.getDraftTransaction(), IOU.getDraftTransaction(further.transactionID)]).toMatchObject([{amount: 500, currency: 'EUR'}, undefined]);
    IOU.initMoneyRequest({...start, currentIouRequestType: REQUEST_TYPE.SCAN, newIouRequestType: REQUEST_TYPE.PER_DIEM});
    expect(IOU.getDraftTransaction()).toMatchObject({amount: 0, category: 'Travel', comment: {customUnit: {customUnitID: 'DIEM'}}});
});

test.each([
    ['the latest report while it is open', STATE.open, '12'],
    ['the draft that is left once the latest has been paid', STATE.paid, '20'],
])('a new expense goes to %s', async (_which, state, reportID) => {
    const latest = anExpenseReport(state);
    const drafts = ['20', '21'].map((id, index) => anExpenseReport({reportID: id, created: `2024-02-0${2 - index}`}));
    await signInWith({workspaces: [policy], reports: [anExpenseChat({iouReportID: latest.reportID}), latest, ...drafts]});
    const [participant] = IOU.getMoneyRequestParticipantsFromReport(chat, MAYA.accountID);
    expect(IOU.findDestination({report: chat, participant})?.report?.reportID).toBe(reportID);
});

test('what friends share goes on the debt that is open, also when one has sent the other money since', async () => {
    const [debt, sent] = [anIOUReport(), anIOUReport({reportID: '20', created: '2024-03-05', ...STATE.paid})];
    const chatWithBen = aDM({iouReportID: sent.reportID});
    await signInWith({reports: [chatWithBen, debt, sent]});
    expect(IOU.findDestination({report: chatWithBen, participant: BEN})?.report?.reportID).toBe(debt.reportID);
});

test('a rate in another unit keeps the length of the trip, and is remembered', async () => {
    await Korund.merge(IOU.draftKey(DRAFT), {comment: {customUnit: {quantity: 10, distanceUnit: 'mi', defaultP2PRate: 72.5}}});
    IOU.setMoneyRequestDistanceRate(DRAFT, 'CAR', policy, true);
    IOU.setMoneyRequestDistanceRate(DRAFT, 'CAR', policy, true);
    expect(readUnit()).toEqual({customUnitRateID: 'CAR', distanceUnit: 'km', quantity: 16.09344});
    expect(Korund.get(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES)).toEqual({[policy.id]: 'CAR'});
});

test('per-diem lines are added only at the end, and changed only where they are', () => {
    IOU.initMoneyRequest({reportID: chat.reportID, newIouRequestType: REQUEST_TYPE.PER_DIEM});
    for (const [index, id] of [
        ['0', 'day'],
        [0, 'again'],
        [5, 'far'],
        [-1, 'none'],
        [1, 'meal'],
        [2, 'night'],
    ] as const) {
        IOU.addSubrate(IOU.getDraftTransaction(), index, 1, id, id, 100);
    }
    IOU.updateSubrate(IOU.getDraftTransaction(), 3, 9, 'beyond', '', 100);
    IOU.updateSubrate(IOU.getDraftTransaction(), '1', 4, 'meal', '', 100);
    IOU.removeSubrate(IOU.getDraftTransaction(), -1);
    IOU.removeSubrate(IOU.getDraftTransaction(), 0);
    expect(readUnit()?.subRates?.map(({id, quantity}) => `${quantity} ${id}`)).toEqual(['4 meal', '1 night']);
    const isValid = (quantity: number) => isValidPerDiemExpenseAmount({subRates: [{id: 'day', name: '', rate: 8500, quantity}]}, 'USD');
    expect([isValid(30), isValid(1e12)]).toEqual([true, false]);
});

test.each([
    ['an expense report', anExpenseReport({chatReportID: chat.reportID}), [{accountID: 0, reportID: chat.reportID, isPolicyExpenseChat: true}]],
    ['the chat with oneself', aSelfDM(), [{accountID: 0, isPolicyExpenseChat: false}]],
    ['an invoice room', anInvoiceRoom(), [{selected: true}, {isSender: true, selected: false}]],
    ['a chat of two', aDM(), [{accountID: BEN.accountID}]],
])('the participants of %s', (_what, report, participants) => {
    expect(IOU.getMoneyRequestParticipantsFromReport(report, MAYA.accountID)).toMatchObject(participants);
});

test('a flow begins on the tab of its kind with an empty draft, and finds its way back there', async () => {
    const {steps} = watchNavigation();
    IOU.setMoneyRequestAmount(DRAFT, 500, 'USD');
    IOU.startMoneyRequest(TYPE.SUBMIT, '7', REQUEST_TYPE.SCAN);
    expect(IOU.getDraftTransaction()).toBeUndefined();
    IOU.startMoneyRequest(TYPE.SUBMIT, '7', REQUEST_TYPE.PER_DIEM);
    IOU.startDistanceRequest(TYPE.TRACK, '7', REQUEST_TYPE.DISTANCE_MAP);
    IOU.navigateToParticipantPage(TYPE.SEND, DRAFT, '7');
    IOU.navigateToStartMoneyRequestStep(REQUEST_TYPE.PER_DIEM, TYPE.SUBMIT, DRAFT, '7');
    IOU.navigateToStartMoneyRequestStep(REQUEST_TYPE.SCAN, TYPE.SUBMIT, DRAFT, '7', ACTION.SHARE);
    expect(steps).toEqual([
        'create/submit/start/new/7/scan',
        'create/submit/start/new/7/per-diem',
        'create/track/distance-new/new/7/map',
        'create/pay/participants/new/7',
        'back to create/submit/start/new/7/per-diem',
        'back',
    ]);
});

describe('a search lists a new expense at once', () => {
    const {DATA_TYPES, STATUS} = CONST.SEARCH;
    const report = anExpenseReport(STATE.submitted);
    const filter = {key: CONST.SEARCH.SYNTAX_FILTER_KEYS.MERCHANT, filters: []};
    const all = {inputQuery: '', type: DATA_TYPES.EXPENSE, status: STATUS.EXPENSE.ALL, sortBy: 'date', sortOrder: 'desc', flatFilters: [], hash: 1} as const;

    test('its row comes with the expense, and goes when that is refused', async () => {
        const key = memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, '1');
        await Korund.set(key, {search: {hash: 1}, data: {}});
        jest.mocked(getCurrentSearchQueryJSON).mockReturnValueOnce({...all, flatFilters: [], recentSearchHash: 1, similarSearchHash: 1});
        const expense = {amount: 1250, currency: 'EUR', created: '2026-01-15'};
        const {korundData, ids} = buildNewExpense({destination: {chat, isNewChat: false, policy}, expense});
        const rowKey = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, ids.transactionID);
        await Korund.update(korundData.optimisticData);
        expect(Korund.get(key)?.data).toMatchObject({[rowKey]: {amount: -1250, accountID: MAYA.accountID, isFromOneTransactionReport: true}});
        await Korund.update(korundData.failureData);
        expect(Korund.get(key)?.data).toEqual({});
    });

    test.each<[string, Partial<SearchQueryJSON>, boolean]>([
        ['of all expenses', {}, true],
        ['of reports in one of two states', {type: DATA_TYPES.EXPENSE_REPORT, status: [STATUS.EXPENSE.DRAFTS, STATUS.EXPENSE.OUTSTANDING]}, true],
        ['of drafts', {status: STATUS.EXPENSE.DRAFTS}, false],
        ['of invoices', {type: DATA_TYPES.INVOICE}, false],
        ['in another workspace', {policyID: ['OTHER']}, false],
        ['with a filter', {flatFilters: [filter]}, false],
    ])('%s: %p', (_what, query, isListed) => {
        const whole = {...all, flatFilters: [], recentSearchHash: 1, similarSearchHash: 1, ...query};
        expect(IOU.shouldOptimisticallyUpdateSearch(whole, report, false, anExpense(report))).toBe(isListed);
    });

    test.each([
        ['a draft', STATE.open, true, ['expenses', 'reports', 'submit', 'unapprovedCash']],
        ['a draft, not to be paid back', STATE.open, false, ['expenses', 'reports', 'submit']],
        ['a submitted report', STATE.submitted, true, ['expenses', 'reports', 'approve', 'unapprovedCash']],
    ])('the suggested searches that list a new expense on %s', (_what, state, reimbursable, keys) => {
        const place = anExpenseReport(state);
        const listing = Object.values(getSuggestedSearches(MAYA.accountID)).filter(({searchQueryJSON}) =>
            IOU.shouldOptimisticallyUpdateSearch(searchQueryJSON, place, false, anExpense(place, {reimbursable})),
        );
        expect(listing.map(({key}) => key)).toEqual(keys);
    });
});
