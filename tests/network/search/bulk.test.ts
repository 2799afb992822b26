import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {LastPaymentMethods} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {changeWorkspace, spend} from '../money/expenseActions';
import {connect, prepareDebt, prepareInvoice, readWorkspace} from '../money/workflowActions';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {watchNavigation} from '../watchNavigation';
import {type Device, handIn, loadSearchActions, openSearch, select} from './searchActions';

const mockDownloads: Promise<Response>[] = [];

// Saving a file is the device's business. What would be saved is fetched as it would be.
jest.mock('@/libs/services/fileDownload', () => ({
    fileDownload: async (_translate: unknown, url: string, _name: string, _message: string, _flag: boolean, body?: FormData, method?: string) => {
        mockDownloads.push(fetch(url, {method, body}));
    },
}));

const mockToasts: string[] = [];

jest.mock('@/libs/ui/Growl', () => ({Growl: {error: (text: string) => mockToasts.push(text), success: (text: string) => mockToasts.push(text)}}));

beforeEach(() => {
    mockToasts.length = 0;
});

const world = setUpTestWorld(loadSearchActions);

const {STATUS_NUM} = CONST.REPORT;
const {ELSEWHERE, VBBA} = CONST.IOU.PAYMENT_TYPE;
const KIOSK_REPORTS = 'type:expense-report kiosk sort-by:policyName sort-order:asc';

const onServer = (reportID: string | undefined) => world.server.services.store.getReport(reportID ?? '');

function readPaymentType(reportID: string): unknown {
    const actions = world.server.services.store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU);
    return actions.map(({originalMessage: told}) => (typeof told === 'object' && 'paymentType' in told ? told.paymentType : undefined)).find(Boolean);
}

/** A payment goes past the queue. */
async function settlePayment(device: Device): Promise<void> {
    await world.settle();
    const isWaiting = () => Object.values(device.app.Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_METADATA)).some((metadata) => metadata?.isActionLoading);
    await waitUntil('the payment is answered', () => !isWaiting());
    await world.settle();
}

/** Priya's reports in the studio and in the festival, both waiting for Maya. */
async function prepareTwoWorkspaces() {
    const [maya, priya, tomas] = [await world.signIn('maya'), await world.signIn('priya'), await world.signIn('tomas')];
    const [studio, festival] = [handIn(priya, WORKSPACE_ID, ['Kiosk A', 'Kiosk B']), handIn(priya, FESTIVAL_ID, ['Kiosk C'])];
    await world.settle();
    tomas.actions.approveMoneyRequestOnSearch(1, [festival.reportID]);
    await world.settle();
    return {maya, priya, studio, festival, reportIDs: [studio.reportID, festival.reportID]};
}

test('drafts of two workspaces are submitted each to its own approver, and their rows stop offering it', async () => {
    const priya = await world.signIn('priya');
    for (const policyID of [WORKSPACE_ID, FESTIVAL_ID]) {
        handIn(priya, policyID, ['Kiosk'], {isSubmitted: false});
    }
    const {hash, reports} = await openSearch(priya, KIOSK_REPORTS);
    expect(reports().map(({action}) => action)).toEqual(['submit', 'submit']);
    for (const {reportID, policyID} of reports()) {
        priya.actions.submitMoneyRequestOnSearch(hash, [{reportID}], [readWorkspace(priya, policyID)]);
    }
    await world.settle();
    expect(reports()).toMatchObject(['Maya Lindqvist', 'Tomas Okafor'].map((formattedTo) => ({action: 'view', formattedStatus: 'Outstanding', formattedTo})));
});

test('approved reports leave the search for approvals and stay in any other; with a hold among them none is approved', async () => {
    const {maya, priya, studio, reportIDs} = await prepareTwoWorkspaces();
    const [toDo, all] = [await openSearch(maya, `${KIOSK_REPORTS} action:approve`, 'approve'), await openSearch(maya, KIOSK_REPORTS)];
    const [held] = studio.expenses;
    priya.actions.putOnHold(held?.transactionID ?? '', 'Wait', held?.threadID);
    await world.settle();
    expect(toDo.reports().map(({action}) => action)).toEqual(['view', 'approve']);

    maya.actions.approveMoneyRequestOnSearch(toDo.hash, reportIDs, 'approve');
    await world.settle();
    expect(toDo.reports().map(({errors, reportID}) => [!!errors, onServer(reportID)?.statusNum])).toEqual(reportIDs.map(() => [true, STATUS_NUM.SUBMITTED]));

    priya.actions.unholdRequest(held?.transactionID ?? '', held?.threadID ?? '');
    await world.settle();
    maya.actions.approveMoneyRequestOnSearch(toDo.hash, [...reportIDs, ...reportIDs], 'approve');
    await world.settle();
    expect([toDo.reports(), all.reports().map(({allActions}) => allActions)]).toEqual([[], [['pay'], ['pay', 'exportToAccounting']]]);
    expect(await maya.findDifferencesFromServer(...reportIDs)).toEqual([]);
});

test.each<[what: string, change: (priya: Device, transactionID: string, threadID: string) => void, reason: string]>([
    ['total', ({actions}, transactionID) => actions.updateMoneyRequestAmountAndCurrency({transactionID, amount: 5_000_000, currency: 'USD'}), 'amountChanged'],
    ['sum to repay', ({actions}, ...expense) => actions.updateMoneyRequestReimbursable(...expense, true), 'moreToRepay'],
])('an approval is for the %s that the results show', async (_what, change, reason) => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID, expenses} = handIn(priya, WORKSPACE_ID, ['Kiosk']);
    const {transactionID = '', threadID = ''} = expenses[0] ?? {};
    priya.actions.updateMoneyRequestReimbursable(transactionID, threadID, false);
    await world.settle();
    const {hash, reports} = await openSearch(maya, KIOSK_REPORTS);
    await maya.goOffline();
    change(priya, transactionID, threadID);
    await world.settle();
    maya.actions.approveMoneyRequestOnSearch(hash, [reportID]);
    await maya.goOnline();
    await world.settle();
    expect(onServer(reportID)?.statusNum).toBe(STATUS_NUM.SUBMITTED);
    expect(reports().map(({errors}) => Object.values(errors ?? {}))).toEqual([[`refusals.${reason}`]]);

    // Now she has seen it.
    maya.actions.approveMoneyRequestOnSearch(hash, [reportID]);
    await world.settle();
    expect(onServer(reportID)?.statusNum).toBe(STATUS_NUM.APPROVED);
});

describe('paying', () => {
    test('of two who pay at once the second one is told, though the row leaves their list', async () => {
        const {maya, festival, reportIDs} = await prepareTwoWorkspaces();
        maya.actions.approveMoneyRequestOnSearch(1, reportIDs);
        await world.settle();
        const tomas = await world.signIn('tomas');
        const {hash} = await openSearch(tomas, `${KIOSK_REPORTS} action:pay`, 'pay');
        const payment = [{reportID: festival.reportID, amount: Math.abs(onServer(festival.reportID)?.total ?? 0), paymentType: ELSEWHERE}];
        await maya.actions.payMoneyRequestOnSearch(1, payment);
        expect(mockToasts).toEqual([]);
        await tomas.actions.payMoneyRequestOnSearch(hash, payment, 'pay');
        expect(mockToasts).toEqual([expect.stringMatching(/reportPaid|already been paid/)]);
    });

    const remember = (name: string, lastUsed: string) => ({expense: {name}, lastUsed: {name: lastUsed}});
    const throughStudio: LastPaymentMethods = {[CONST.POLICY.ID_FAKE]: {iou: {name: WORKSPACE_ID}, lastUsed: {name: ELSEWHERE}}};

    test.each<[what: string, last: LastPaymentMethods, paid: unknown[]]>([
        ['each as its kind was last paid there', {[WORKSPACE_ID]: remember(ELSEWHERE, VBBA), [FESTIVAL_ID]: remember(VBBA, ELSEWHERE)}, [ELSEWHERE, VBBA]],
        ['none when one workspace lacks the bank account for that', {[WORKSPACE_ID]: VBBA, [FESTIVAL_ID]: VBBA}, [undefined, undefined]],
        ['none when it is not known how', {[FESTIVAL_ID]: ELSEWHERE}, [undefined, undefined]],
    ])('reports of two workspaces: %s', async (_what, last, paid) => {
        const {maya, reportIDs} = await prepareTwoWorkspaces();
        maya.actions.approveMoneyRequestOnSearch(1, reportIDs);
        await maya.app.Korund.set(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD, last);
        const {hash, reports} = await openSearch(maya, KIOSK_REPORTS);
        const {steps} = watchNavigation('', maya.app.Navigation);
        const isKnown = WORKSPACE_ID in last;
        expect(maya.actions.getPayOption(select(reports()), {}, last)).toEqual({shouldEnableBulkPayOption: isKnown, isFirstTimePayment: !isKnown});

        const isPaid = maya.actions.paySelectedOnSearch(hash, select(reports().reverse()), {});
        await settlePayment(maya);
        expect([reportIDs.map(readPaymentType), steps]).toEqual([paid, isPaid ? [] : [`search/view/${reportIDs[0]}`]]);
        expect(reports().map(({action}) => action)).toEqual(isPaid ? ['paid', 'exportToAccounting'] : ['pay', 'pay']);
    });

    test('a row stops waiting for a payment that the app was closed on, but not for one under way or a step in the queue', async () => {
        const {maya, studio, festival} = await prepareTwoWorkspaces();
        maya.actions.approveMoneyRequestOnSearch(1, [studio.reportID]);
        const {hash} = await openSearch(maya, KIOSK_REPORTS);
        const listWaiting = () => {
            const metadata = maya.app.Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_METADATA);
            return [studio, festival].map(({reportID}) => !!metadata[memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID)]?.isActionLoading);
        };
        jest.mocked(fetch).mockImplementationOnce(() => new Promise(() => {}));
        maya.actions.payMoneyRequestOnSearch(hash, [{reportID: studio.reportID, amount: 2500, paymentType: ELSEWHERE}]);
        await maya.goOffline();
        maya.actions.approveMoneyRequestOnSearch(hash, [festival.reportID]);
        expect(listWaiting()).toEqual([true, true]);

        await maya.restart();
        expect(listWaiting()).toEqual([false, true]);
        await maya.goOnline();
    });

    test.each([
        [CONST.IOU.PAYMENT_TYPE.LEDGERRA, {}, 'paid by ledgerra'],
        [ELSEWHERE, {}, 'paid by elsewhere'],
        [CONST.PAYMENT_METHODS.BUSINESS_BANK_ACCOUNT, {}, 'wall for vbba'],
        [ELSEWHERE, {isAccountLocked: true}, 'locked'],
        ['approve', {}, ''],
    ])('the entry %s of the menu, with %j: %s', async (key, user, outcome) => {
        const maya = await world.signIn('maya');
        const names: Record<string, string> = {[CONST.IOU.PAYMENT_TYPE.LEDGERRA]: 'ledgerra', [ELSEWHERE]: 'elsewhere', [VBBA]: 'vbba'};
        const done: string[] = [];
        maya.actions.handleBulkPayItemSelected({
            item: {key},
            activeAdminPolicies: [],
            isAccountLocked: false,
            isUserValidated: true,
            ...user,
            showLockedAccountModal: () => done.push('locked'),
            triggerKYCFlow: ({iouPaymentType}) => done.push(`wall for ${names[iouPaymentType]}`),
            confirmPayment: (type) => done.push(`paid by ${names[type]}`),
        });
        expect(done.join()).toBe(outcome);
    });

    test('a debt goes into a workspace only when all can be paid, and is then paid there', async () => {
        const maya = await world.signIn('maya');
        const debt = await prepareDebt(world, maya, 'priya');
        await maya.app.Korund.set(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD, throughStudio);
        const {hash, reports} = await openSearch(maya, 'type:expense-report action:pay');
        watchNavigation('', maya.app.Navigation);
        const [ofDebt, others] = [reports().filter(({type}) => type === 'iou'), reports().filter(({type}) => type !== 'iou')];
        expect(maya.actions.paySelectedOnSearch(hash, select([...ofDebt, ...others]), {})).toBe(false);
        await world.settle();
        expect(onServer(debt.reportID)?.type).toBe('iou');

        maya.actions.paySelectedOnSearch(hash, select(ofDebt), {});
        await waitUntil('the debt is paid', () => onServer(debt.reportID)?.statusNum === STATUS_NUM.REIMBURSED);
        expect([onServer(debt.reportID)?.policyID, readPaymentType(debt.reportID)]).toEqual([WORKSPACE_ID, ELSEWHERE]);
    });

    test.each([
        ['holds what the payer has laid out', true],
        ['is refused there', false],
    ])('a debt that was to be paid through a workspace, but %s, is not settled in another way', async (_what, isMixed) => {
        const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
        const {reportID} = await prepareDebt(world, maya, 'priya');
        if (isMixed) {
            spend(maya, world.findChat(maya, priya), {amount: 1000});
            await world.settle();
        }
        await maya.app.Korund.set(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD, throughStudio);
        const {hash, reports} = await openSearch(maya, 'type:expense-report action:pay');
        const ofDebt = () => reports().filter((row) => row.reportID === reportID);
        const {steps} = watchNavigation('', maya.app.Navigation);
        await world.refuse('MoveIOUReportToExistingPolicy');
        maya.actions.paySelectedOnSearch(hash, select(ofDebt()), {});
        await settlePayment(maya);
        expect([steps, ofDebt().map(({errors}) => !!errors)]).toEqual(isMixed ? [[`search/view/${reportID}`], [false]] : [[], [true]]);
        expect([onServer(reportID)?.type, readPaymentType(reportID)]).toEqual(['iou', undefined]);
    });

    test("a row's button pays an invoice, and reports that the device lacks are paid for what their rows show", async () => {
        const [leo, tomas] = [await world.signIn('leo'), await world.signIn('tomas')];
        const {invoiceReport} = await prepareInvoice(world, leo);
        const invoices = await openSearch(leo, 'type:invoice');
        const goToItem = jest.fn();
        for (const row of invoices.expenses()) {
            leo.actions.handleActionButtonPress(invoices.hash, row, goToItem, row.report, row.policy, {[row.policyID ?? '']: ELSEWHERE});
        }
        const toPay = await openSearch(tomas, 'type:expense-report action:pay', 'pay');
        const reportIDs = [invoiceReport.reportID, ...toPay.reports().map(({reportID}) => reportID)];
        tomas.actions.paySelectedOnSearch(toPay.hash, select(toPay.reports()), {}, ELSEWHERE);
        await Promise.all([leo, tomas].map(settlePayment));
        expect([goToItem.mock.calls, reportIDs.map(readPaymentType)]).toEqual([[], [ELSEWHERE, ELSEWHERE, ELSEWHERE]]);
        expect([...invoices.expenses(), ...toPay.reports()].map(({action}) => action)).toEqual(['paid', 'paid', 'paid']);
        expect(await tomas.findDifferencesFromServer(...reportIDs.slice(1))).toEqual([]);
    });

    test('what its owner owes on one report is settled beside the others, and taken off the sum', async () => {
        const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
        const reportIDs = ['Kiosk A', 'Kiosk B'].map((merchant, index) => {
            const {reportID, expenses} = handIn(priya, WORKSPACE_ID, [merchant], {isSubmitted: false});
            if (index > 0) {
                priya.actions.updateMoneyRequestAmountAndCurrency({transactionID: expenses[0]?.transactionID ?? '', amount: -500, currency: 'USD'});
            }
            priya.actions.submitReport(priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)));
            return reportID;
        });
        await world.settle();
        const {hash, reports} = await openSearch(maya, KIOSK_REPORTS);
        maya.actions.approveMoneyRequestOnSearch(hash, reportIDs);
        await world.settle();
        const due = reports().map((report) => ({total: maya.actions.getAmountToPay(report)}));
        expect(maya.actions.getTotalFormattedAmount(due, {}, 'USD')).toBe('$7.50');
        maya.actions.paySelectedOnSearch(hash, select(reports()), {}, ELSEWHERE);
        await settlePayment(maya);
        expect(reportIDs.map((reportID) => onServer(reportID)?.statusNum)).toEqual([STATUS_NUM.REIMBURSED, STATUS_NUM.REIMBURSED]);
    });

    test.each(['refuse', 'drop'] as const)('when the server does %s it, the rows stop waiting and show an error that can be closed', async (trouble) => {
        const tomas = await world.signIn('tomas');
        const {hash, reports} = await openSearch(tomas, 'type:expense-report action:pay');
        await world.order({do: trouble, when: 'before', command: 'PayMoneyRequestOnSearch', times: 1} as never);
        tomas.actions.paySelectedOnSearch(hash, select(reports()), {}, ELSEWHERE);
        await settlePayment(tomas);
        // The list searches again by itself, which must not take the errors away.
        await openSearch(tomas, 'type:expense-report action:pay');
        expect(reports().map(({errors, reportID}) => [!!errors, tomas.app.Korund.get(tomas.app.memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID))])).toEqual([
            [true, undefined],
            [true, undefined],
        ]);
        tomas.actions.clearReportErrorsOnSearch(hash, reports()[0]?.reportID ?? '');
        expect(reports().map(({action}) => action)).toEqual(['pay', 'view']);

        // Nobody is told that they are paid before that is so.
        tomas.actions.paySelectedOnSearch(hash, select(reports()), {}, ELSEWHERE);
        expect(mockToasts).toEqual([]);
        await settlePayment(tomas);
        expect(mockToasts).toEqual(['Paid']);
    });
});

test('expenses of two workspaces are held, with a thread for one that had none, and let go again', async () => {
    const {maya} = await prepareTwoWorkspaces();
    const {hash, expenses} = await openSearch(maya, 'merchant:kiosk,miradouro');
    const describe = () =>
        expenses().map(({comment, holdReportAction, violations}) => [!!comment?.hold, !!holdReportAction, violations.some(({name}) => name === 'hold')]);
    const ids = expenses().map(({transactionID}) => transactionID);
    maya.actions.holdMoneyRequestOnSearch(hash, ids, 'Which *project*?');
    await world.settle();
    expect(describe()).toEqual(ids.map(() => [true, true, true]));

    for (const {transactionID, reportAction} of expenses()) {
        expect(onServer(reportAction?.childReportID)?.lastMessageText).toBe('Which project?');
        maya.actions.unholdRequest(transactionID, reportAction?.childReportID ?? '');
    }
    await world.settle();
    expect(describe()).toEqual(ids.map(() => [false, false, false]));
});

test.each([
    ['some of a report go to one new draft', ['Kiosk A', 'Kiosk B'], true, [STATUS_NUM.OPEN, STATUS_NUM.OPEN, STATUS_NUM.SUBMITTED], 2],
    ['all of a report go back with it', ['Kiosk A', 'Kiosk B', 'Kiosk C'], true, [STATUS_NUM.OPEN, STATUS_NUM.OPEN, STATUS_NUM.OPEN], 1],
    ['all go back also where reports are submitted at once', ['Kiosk A', 'Kiosk B', 'Kiosk C'], false, [STATUS_NUM.OPEN, STATUS_NUM.OPEN, STATUS_NUM.OPEN], 2],
])('rejecting: %s', async (_what, merchants, isDelayed, statuses, reportCount) => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    handIn(priya, WORKSPACE_ID, ['Kiosk A', 'Kiosk B', 'Kiosk C']);
    await world.settle();
    const {INSTANT, WEEKLY} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;
    await changeWorkspace(world, [maya, priya], {autoReporting: true, autoReportingFrequency: isDelayed ? WEEKLY : INSTANT});
    const {hash, expenses} = await openSearch(maya, 'kiosk sort-by:merchant sort-order:asc');
    const chosen = expenses().filter(({merchant}) => merchants.includes(merchant));
    maya.actions.rejectMoneyRequestsOnSearch(hash, Object.fromEntries(chosen.map((row) => [row.transactionID, row])), 'Private');
    await world.settle();
    const reportIDs = [...new Set(expenses().map(({reportID = ''}) => reportID))];
    expect([expenses().map(({report}) => report?.statusNum), reportIDs.length]).toEqual([statuses, reportCount]);
    expect(reportIDs.map((reportID) => onServer(reportID)?.statusNum)).toEqual([
        ...new Map(expenses().map(({report}) => [report?.reportID, report?.statusNum])).values(),
    ]);
});

test('before a rejection the rest of a report is fetched that the device knows only from the results', async () => {
    const maya = await world.signIn('maya');
    const [expense] = (await openSearch(maya, 'status:drafts glyph')).expenses();
    const {reportID = '', transactionID = ''} = expense ?? {};
    const countStored = () => Object.values(maya.app.Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION)).filter((stored) => stored?.reportID === reportID).length;
    expect(countStored()).toBe(0);
    expect(await maya.actions.fetchForRejection([transactionID])).toBe(true);
    expect(countStored()).toBe(onServer(reportID)?.transactionCount);
    expect(await maya.actions.fetchForRejection(['404'])).toBe(false);
});

test('expenses of two workspaces are moved to one report, and deleted but for one that has been paid', async () => {
    const priya = await world.signIn('priya');
    const [studio] = [WORKSPACE_ID, FESTIVAL_ID].map((policyID) => handIn(priya, policyID, ['Kiosk'], {isSubmitted: false}));
    const {hash, expenses} = await openSearch(priya, 'merchant:kiosk,pico sort-by:merchant sort-order:asc');
    const ids = expenses().map(({transactionID}) => transactionID);
    expect(expenses().map(({canDelete}) => canDelete)).toEqual([true, true, false]);
    priya.actions.changeTransactionsReport(ids.slice(0, 2), expenses().find(({reportID}) => reportID === studio?.reportID)?.report);
    await world.settle();
    expect(expenses().slice(0, 2)).toMatchObject([1, 2].map(() => ({policyID: WORKSPACE_ID, action: 'view', report: {total: -2500}})));

    priya.actions.deleteMoneyRequestOnSearch(hash, ids);
    expect(expenses().map(({pendingAction}) => pendingAction)).toEqual(['delete', 'delete', 'delete']);
    await world.settle();
    expect([expenses().map(({merchant, pendingAction, errors}) => [merchant, pendingAction, !!errors]), onServer(studio?.reportID)]).toEqual([
        [['Pico Print', undefined, true]],
        undefined,
    ]);
});

test('a refused deletion shows on a row that lies in a group, until it is closed', async () => {
    const priya = await world.signIn('priya');
    const [{hash}, ofGroup] = [await openSearch(priya, 'pico group-by:from'), await openSearch(priya, `pico from:${priya.accountID}`)];
    const [transactionID = ''] = ofGroup.expenses().map((row) => row.transactionID);
    priya.actions.deleteMoneyRequestOnSearch(hash, [transactionID]);
    expect(ofGroup.expenses()).toMatchObject([{pendingAction: 'delete'}]);
    await world.settle();
    expect(ofGroup.expenses().map(({errors}) => !!errors)).toEqual([true]);
    // A search that began before must not bring it back.
    const running = priya.actions.search({queryJSON: ofGroup.queryJSON});
    await waitUntil('the search is under way', () => !!ofGroup.snapshot()?.search.isLoading);
    priya.actions.clearExpenseErrorsOnSearch(ofGroup.hash, transactionID);
    await running;
    expect(ofGroup.expenses().map(({errors}) => !!errors)).toEqual([false]);
});

test('a report that has reached the accounting system says when, and is not offered again; one that was refused there is', async () => {
    const maya = await world.signIn('maya');
    const {hash, reports} = await openSearch(maya, 'type:expense-report action:export exported:never');
    const exportFirst = async () => {
        const [row] = reports();
        if (row) {
            maya.actions.handleActionButtonPress(hash, row, () => {}, row, readWorkspace(maya, FESTIVAL_ID), {});
        }
        await world.settle();
        return reports()[0];
    };
    await world.order({do: 'troubleOutside', system: 'xero', trouble: 'refusedExport', times: 1});
    expect([reports()[0], await exportFirst()]).toMatchObject([
        {action: 'exportToAccounting'},
        {action: 'exportToAccounting', exported: '', hasExportError: true},
    ]);
    expect(await exportFirst()).toMatchObject({action: 'paid', exported: expect.stringMatching(/^\d{4}/)});
});

test('a spreadsheet has the selection with no text as a formula, and the assistant sends all that matches', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    const {reportID, expenses} = handIn(priya, WORKSPACE_ID, ['Kiosk', 'Left out'], {isSubmitted: false});
    const hostile = spend(priya, {reportID}, {merchant: '=1+1 Kiosk', amount: -305, comment: '@SUM(A1)'});
    await world.settle();
    const jsonQuery = JSON.stringify((await openSearch(maya, 'sort-by:merchant sort-order:asc')).queryJSON);
    const download = async (device: Device) => {
        const transactionIDList = [expenses[0]?.transactionID ?? '', hostile.transactionID];
        device.actions.exportSearchItemsToCSV({query: 'all', jsonQuery, reportIDList: [reportID], transactionIDList}, () => {}, device.actions.translate);
        return mockDownloads.pop();
    };
    const lines = ((await (await download(maya))?.text()) ?? '').split('\r\n');
    expect(lines.slice(1).map((line) => line.split(',').slice(1, 8).join())).toEqual([
        `"'=1+1 Kiosk",-3.05,"USD",-3.05,"Meals and Entertainment","","'@SUM(A1)"`,
        '"Kiosk",12.50,"USD",12.50,"Meals and Entertainment","",""',
        '',
    ]);
    // A refusal must not be saved as the file.
    expect((await download(await world.signIn('leo')))?.status).toBe(403);

    const {files, store} = world.server.services;
    /** How many lines there are, and what the column in the currency of the screen's total comes to. */
    const addUp = async (templateName: string) => {
        maya.actions.queueExportSearchWithTemplate({templateName, templateType: 'integrations', jsonQuery, reportIDList: [], transactionIDList: []});
        await world.settle();
        const newest = store.actions.readPage(store.getOwn(maya.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', 1).actions[0];
        const path = /href="([^"]+)"/.exec([newest?.message].flat()[0]?.html ?? '')?.[1] ?? '';
        expect(files.find(path, priya.accountID)).toBeUndefined();
        const text = Buffer.from(files.find(path, maya.accountID)?.content ?? []).toString();
        const shares = [...text.matchAll(/,"[A-Z]{3}",(-?\d+\.\d\d),/g)].map(([, share]) => Math.round(Number(share) * 100));
        expect(shares).toHaveLength(text.split('\r\n').length - 2);
        return {count: shares.length, total: shares.reduce((sum, share) => sum + share, 0)};
    };
    await maya.actions.search({queryJSON: JSON.parse(jsonQuery), shouldCalculateTotals: true});
    const shown = (await maya.read(maya.app.memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, JSON.parse(jsonQuery).hash)))?.search;
    expect(await addUp('expenseLevelExport')).toEqual({count: shown?.count, total: shown?.total});
    expect((await addUp('reportLevelExport')).count).toBe(33);
});

test('a ticked report with nothing but a refused expense gives an empty table, and not all that matches', async () => {
    const priya = await world.signIn('priya');
    const {reportID} = handIn(priya, WORKSPACE_ID, [], {isSubmitted: false});
    await world.settle();
    await world.refuse('RequestMoney');
    spend(priya, {reportID});
    await world.settle();
    const {queryJSON} = await openSearch(priya, 'type:expense-report');
    const selection = {query: 'all', jsonQuery: JSON.stringify(queryJSON), reportIDList: [reportID], transactionIDList: []};
    priya.actions.exportSearchItemsToCSV(selection, () => {}, priya.actions.translate);
    expect((await (await mockDownloads.pop())?.text())?.trim().split('\r\n')).toHaveLength(1);
});

test('an admin ends the hold of an expense that only the results have', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const ofTomas = await openSearch(tomas, 'type:expense status:outstanding');
    const stored = () => maya.app.Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION);
    const transactionID = ofTomas.expenses().find((row) => !stored()[memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, row.transactionID)])?.transactionID ?? '';
    tomas.actions.holdMoneyRequestOnSearch(ofTomas.hash, [transactionID], 'Wait');
    await world.settle();
    const {expenses} = await openSearch(maya, 'type:expense status:outstanding');
    const readHolds = () =>
        [expenses().find((row) => row.transactionID === transactionID), world.server.services.store.getTransaction(transactionID)].map(
            (expense) => expense && !!expense.comment?.hold,
        );
    expect([readHolds(), stored()[memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID)]]).toEqual([[true, true], undefined]);

    maya.actions.unholdMoneyRequestsOnSearch([transactionID]);
    await world.settle();
    expect(readHolds()).toEqual([false, false]);
});

test('the server checks every record of a list, and does nothing when one is not for this person', async () => {
    const {maya, studio, festival, reportIDs} = await prepareTwoWorkspaces();
    const [asPriya, asTomas, asLeo, asMaya] = await Promise.all(['priya', 'tomas', 'leo', 'maya'].map((name) => connect(world, name)));
    const ids = studio.expenses.map(({transactionID}) => transactionID).join();
    const pay = (amounts: number[]) => ({
        hash: 1,
        paymentData: JSON.stringify(amounts.map((amount, index) => ({reportID: reportIDs[index], amount, paymentType: ELSEWHERE}))),
    });
    const answers = [
        await asPriya?.send('ApproveMoneyRequestOnSearch', {hash: 1, reportIDList: studio.reportID}),
        await asTomas?.send('ApproveMoneyRequestOnSearch', {hash: 1, reportIDList: festival.reportID}),
        await asMaya?.send('PayMoneyRequestOnSearch', pay([2500])),
        await asLeo?.send('HoldMoneyRequestOnSearch', {hash: 1, transactionIDList: ids, comment: 'Mine'}),
        await asMaya?.send('DeleteMoneyRequestOnSearch', {hash: 1, transactionIDList: ids}),
        await asLeo?.send('QueueExportSearchWithTemplate', {jsonQuery: '{}', templateName: 'expenseLevelExport', reportIDList: studio.reportID}),
    ];
    maya.actions.approveMoneyRequestOnSearch(1, reportIDs);
    await world.settle();
    answers.push(await asPriya?.send('PayMoneyRequestOnSearch', pay([2500])), await asMaya?.send('PayMoneyRequestOnSearch', pay([2500, 1249])));
    expect(answers.map((answer) => answer?.jsonCode)).toEqual([403, 403, 403, 404, 403, 404, 403, 400]);
    expect(reportIDs.map((reportID) => onServer(reportID)?.statusNum)).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.APPROVED]);
});
