/*
 * Pays one report from two tabs at nearly the same moment and expects a single payment in the
 * server's store, with both tabs showing it as paid. WAYS lists the places to pay from, and the
 * loop at the end turns an entry into one test, or two when it also works offline. A test prepares
 * a report, opens it twice, brings both tabs to the brink of paying and then presses in both
 * together.
 */
import type {Locator, Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expect, test} from '../app';
import {makeReport} from '../expenseReports';

const {PAY} = CONST.IOU.REPORT_ACTION_TYPE;
/** Longer than a press can be taken for the second half of the one before. */
const LOOKING_MS = 600;

/**
 * The role tells the button itself from the entry of an opened menu, since both are found by the
 * same words.
 */
const asPaid = (page: Page, role: 'button' | 'menuitem') =>
    page
        .getByRole(role, {name: /^Mark.* as paid/})
        .filter({visible: true})
        .last();
const row = (page: Page) => page.getByTestId('SearchReportRow').filter({hasText: 'Porto'});

async function connect(server: RunningServer, name: string): Promise<TestClient> {
    const client = new TestClient(server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

async function approveReport(server: RunningServer) {
    const report = await makeReport(server, [{merchant: 'Hotel Tejo', amount: 3330}], {isSubmitted: true, reportName: 'Porto'});
    await (await connect(server, 'maya')).send('ApproveMoneyRequest', {reportID: report.reportID, approvedReportActionID: createID()});
    return report;
}

async function sendInvoice(server: RunningServer) {
    const [reportID, chatReportID] = [createID(), createID()];
    const ids = {invoiceReportID: reportID, invoiceRoomReportID: chatReportID, transactionID: createID(), reportActionID: createID()};
    const invoice = {amount: 3330, currency: 'USD', merchant: 'Logo', comment: '', date: '2026-01-15', receiverEmail: 'leo@example.com'};
    const sent = {...ids, ...invoice, reportPreviewReportActionID: createID(), senderWorkspaceID: FESTIVAL_ID};
    expect((await (await connect(server, 'maya')).send('SendInvoice', sent)).message ?? '').toBe('');
    return {reportID, chatReportID};
}

/**
 * login and prepare fall back to maya and approveReport in the loop below. find may open menus but
 * must stop short of paying, because both tabs have to be ready before either is pressed. paid
 * gives what shows the payment afterwards.
 */
type Way = {
    login?: string;
    prepare?: (server: RunningServer) => Promise<{reportID: string; chatReportID?: string}>;
    path: (ids: {reportID: string; chatReportID?: string}) => string;
    /** Goes as far as the press that pays. */
    find: (page: Page) => Promise<Locator>;
    paid: (page: Page) => Locator;
    needsConnection?: boolean;
};

const header = (page: Page) => page.getByTestId('MoneyReportHeader').filter({visible: true});
const badge = (place: Locator) => place.getByText('Paid', {exact: true}).first();
/**
 * Shared by the two ways that start from the search list. The path needs no id, as row finds the
 * report by its name, Porto.
 */
const LIST = {path: () => 'search?q=type:expense-report', paid: (page: Page) => badge(row(page)), needsConnection: true};

const WAYS: Record<string, Way> = {
    "with a report's button": {path: ({reportID}) => `r/${reportID}`, find: async (page) => asPaid(page, 'button'), paid: (page) => badge(header(page))},
    'on its card in the chat': {
        path: ({chatReportID}) => `r/${chatReportID}`,
        find: async (page) => asPaid(page, 'button'),
        paid: (page) =>
            page
                .getByTestId('MoneyRequestReportPreview')
                .filter({hasText: /^Porto/})
                .getByText('Larkspur Studio paid'),
    },
    'in its row': {
        ...LIST,
        find: async (page) => {
            await row(page).getByRole('button', {name: /^Pay/}).first().click();
            return asPaid(page, 'menuitem');
        },
    },
    'from the menu of the selection': {
        ...LIST,
        find: async (page) => {
            await row(page).getByTestId('TransactionCheckbox').click();
            await page.getByTestId('SearchBulkActionsButton').click();
            await page.getByRole('menuitem', {name: /^Pay/}).click();
            return asPaid(page, 'menuitem');
        },
    },
    'as an invoice': {
        login: 'leo@example.com',
        prepare: sendInvoice,
        path: ({reportID}) => `r/${reportID}`,
        find: async (page) => {
            await header(page).getByRole('button', {name: /^Pay/}).first().click();
            await page.getByRole('menuitem', {name: /as an individual/}).click();
            return page.getByRole('menuitem', {name: /as paid/}).first();
        },
        paid: (page) => header(page).getByText('Leo Marchetti paid $33.30'),
    },
};

for (const [name, {login = 'maya@example.com', prepare = approveReport, path, find, paid, needsConnection = false}] of Object.entries(WAYS)) {
    // An entry that needs a connection has just the online run, so the five entries give eight
    // tests: two with one run and three with two.
    for (const isOffline of needsConnection ? [false] : [false, true]) {
        test(`a report that is paid ${name} in a tab and its copy is paid once, and both say so${isOffline ? ' (offline)' : ''}`, async ({app, server}) => {
            const {page} = app;
            const ids = await prepare(server);
            await app.signIn(login, path(ids));
            // Waiting starts before the window is opened, or the event could pass unheard.
            const opening = page.waitForEvent('popup');
            await page.evaluate(() => void window.open(window.location.href));
            const tabs = [page, await opening];
            const places: Array<Awaited<ReturnType<Locator['boundingBox']>>> = [];
            for (const tab of tabs) {
                const control = await find(tab);
                // A trial hover waits until the control is visible and no longer moving, but does
                // not touch it, so the place is not measured halfway through a movement.
                await control.hover({trial: true});
                places.push(await control.boundingBox());
            }
            await page.waitForTimeout(LOOKING_MS);
            // Both tabs load and open their menus first, and lose the connection just before the
            // press.
            await (isOffline && app.goOffline());
            // At the places, since the button of the second may go as soon as the first is pressed.
            await Promise.all(tabs.map((tab, index) => tab.mouse.click((places[index]?.x ?? 0) + 20, (places[index]?.y ?? 0) + 10)));
            await (isOffline && app.goOnline());
            // Reads the store anew at each call, so it can be polled. Object() lets an action
            // without a message count as no payment instead of throwing.
            const listPayments = () =>
                server.services.store.actions
                    .listNamed(ids.reportID, CONST.REPORT.ACTIONS.TYPE.IOU)
                    .filter(({originalMessage}) => Object(originalMessage).type === PAY);
            await expect.poll(listPayments).toHaveLength(1);
            for (const tab of tabs) {
                await expect(paid(tab)).toBeVisible();
                // The tab that came second must not learn of the payment as an error.
                await expect(tab.getByText(/already been paid|unexpected error/i).filter({visible: true})).toHaveCount(0);
            }
            // Counted again, since the poll stops at the first payment and a second could have
            // come in after it.
            expect(listPayments()).toHaveLength(1);
        });
    }
}
