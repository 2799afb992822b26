/*
 * Drives the question-by-question forms of bank set-ups and prepares a workspace for them. The
 * form helpers build on one another: they fill or choose, then press a button that leads on. The
 * workspace is made through test clients without a browser, and its report can be read from the
 * server's store afterwards.
 */
import type {Page} from '@playwright/test';
import {createID} from '../../server/records/builders';
import {type RunningServer, TestClient} from '../../server/testing';
import {expect} from './app';

// What the set-ups of bank accounts have in common: forms that ask one thing after another.

export async function press(page: Page, name: RegExp | string) {
    // Earlier pages may still lie in the document with a button of the same name, so the last
    // visible one is taken.
    const button = page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
    // At the end of a long page it comes to lie where the last one was pressed.
    await button.scrollIntoViewIfNeeded();
    await button.click();
}
export const fill = (page: Page, name: string, text: string) => page.getByRole('textbox', {name, exact: true}).fill(text);
/**
 * The row is a button that opens a list. An option's name may match in part, so the first hit is
 * taken where several would make Playwright refuse the click.
 */
export const choose = async (page: Page, row: RegExp, option: string | RegExp) => {
    await press(page, row);
    await page.getByRole('option', {name: option}).first().click();
};

export async function next(page: Page, answers: Record<string, string> = {}, button = 'Next') {
    for (const [name, text] of Object.entries(answers)) {
        await fill(page, name, text);
    }
    await press(page, button);
}

/** Looks first at what is confirmed. */
export async function confirm(page: Page, heading: RegExp, answers?: Record<string, string>) {
    await expect(page.getByRole('heading', {name: heading})).toBeVisible();
    await next(page, answers, 'Confirm');
}

export async function answerYes(page: Page, question: RegExp) {
    // Waiting for the question keeps the answer from landing on the page before, which may have a
    // Yes as well.
    await expect(page.getByText(question)).toBeVisible();
    await page.getByRole('radio', {name: 'Yes'}).click();
    await press(page, 'Confirm');
}

/**
 * Picks the first day of the month that the calendar opens with. The exact name keeps out days
 * such as 10 or 21.
 */
export async function nextDay(page: Page, name: string) {
    await page.getByRole('textbox', {name, exact: true}).click({force: true});
    await page.getByTestId('date-picker-calendar').getByRole('button', {name: '1', exact: true}).click();
    await next(page);
}

/** A workspace as new, with a member who wants money back. */
export async function openWorkspace(server: RunningServer, currency = 'USD') {
    const [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    // The two sign-ins don't depend on each other. The commands below do, and are sent one by one.
    await Promise.all([maya.signIn('maya@example.com'), priya.signIn('priya@example.com')]);
    const [policyID, chatID, reportID] = [createID(), createID(), createID()];
    // Stops at the first refused command, and the failure names it.
    const send = async (client: TestClient, ...sent: Parameters<TestClient['send']>) => expect((await client.send(...sent)).jsonCode, sent[0]).toBe(200);
    await send(maya, 'CreateWorkspace', {policyID, policyName: 'Paper Boats', currency, type: 'corporate'});
    // Settles the ID of Priya's chat beforehand, so that her expense below can name the same chat.
    const reportCreationData = JSON.stringify({'priya@example.com': {reportID: chatID, reportActionID: createID()}});
    await send(maya, 'AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'priya@example.com'}]), reportCreationData});
    const expense = {amount: 2500, currency, merchant: 'Paper Shop', created: '2024-03-01', chatReportID: chatID, iouReportID: reportID};
    await send(priya, 'RequestMoney', {...expense, transactionID: createID(), reportActionID: createID()});
    // Priya submits the report that her expense of 25.00 has just opened, so it has to come last.
    await send(priya, 'SubmitReport', {reportID, reportActionID: createID()});
    return {policyID, reportID, read: () => server.services.store.getReport(reportID)};
}
