/*
 * Opens attachments and receipts in the full-screen viewer and checks paging, zooming,
 * downloading, passwords, deletion and what is sent to a foreign host. For the chat files, receive
 * lets a scripted Priya post them and signs Maya in afterwards, then hands back the viewer with
 * ways to open a file by name or delete it by position. The order in which the files are passed is
 * the order in which the viewer pages through them. Downloads are compared with what was sent, and
 * pictures are measured from their bytes.
 */
import {readFileSync} from 'node:fs';
import type {Locator, Page} from '@playwright/test';
import type {Report, Transaction} from '@/types';
import {drawReceipt} from '../../../server/demo/paper';
import {writePages} from '../../../server/demo/writePages';
import {measurePicture} from '../../../server/files/previews';
import {createID} from '../../../server/records/builders';
import {findValue, TestClient} from '../../../server/testing';
import {aLockedPDF} from '../../builders/lockedPDF';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const asFile = (name: string, type: string, content: Uint8Array | string) => new File([Buffer.from(content)], name, {type});
const PICTURE = asFile('slip.jpg', 'image/jpeg', drawReceipt({merchant: 'City Cabs', amount: 2350, category: 'Ride', day: '2026-03-02'}));
/**
 * Two hundred pages are enough to show that the viewer doesn't draw them all at once.
 */
const PDF = asFile('book.pdf', 'application/pdf', writePages(Array.from({length: 200}, (_, index) => [`Chapter ${index + 1}`, 'Once upon a time.'])));
/**
 * The '&' has a meaning of its own in addresses, so this name shows whether it is escaped on the
 * way.
 */
const TABLE = asFile('a&b.csv', 'text/csv', 'one,two');

/** Priya sends the files, and Maya opens the chat. */
async function receive(app: App, files: File[]) {
    const priya = new TestClient(app.server.url);
    await priya.signIn('priya@example.com');
    const reports = Object.values(findValue(await priya.send('OpenApp'), 'report_')) as Report[];
    const reportID = reports.find(({reportName}) => reportName === '#design')?.reportID;
    // Made before sending, so that a file can later be deleted by its position in the list.
    const messageIDs = files.map(() => createID());
    // One at a time, since the tests rely on the files standing in the chat in this order.
    for (const [index, file] of files.entries()) {
        await priya.send('AddComment', {reportID, reportActionID: messageIDs[index], file});
    }
    await app.signIn('maya@example.com', `r/${reportID}`);
    const viewer = app.page.getByTestId(/^attachment-modal-/);
    const remove = (index: number) => priya.send('DeleteComment', {reportID, reportActionID: messageIDs[index]});
    const open = (name: string) => app.page.getByRole('button', {name: `View attachment: ${name}`}).click();
    return {reportID, viewer, title: viewer.getByRole('heading', {level: 1}), open, remove};
}

/**
 * The wait and the click start together, because a download that begins before the wait would be
 * missed.
 */
async function download(page: Page, button: Locator) {
    const [saved] = await Promise.all([page.waitForEvent('download'), button.click()]);
    return {name: saved.suggestedFilename(), content: readFileSync(await saved.path())};
}

/**
 * Rounded, so that fractions of a pixel don't upset a comparison; an element without a box counts
 * as 0.
 */
const widthOf = async (element: Locator) => Math.round((await element.boundingBox())?.width ?? 0);

/**
 * The eight steps give the page a run of moves to follow, as a hand would, and not one jump.
 */
async function drag(page: Page, [fromX, fromY]: [number, number], [toX, toY]: [number, number]) {
    await page.mouse.move(fromX, fromY);
    await page.mouse.down();
    await page.mouse.move(toX, toY, {steps: 8});
    await page.mouse.up();
}

describeSizes('the viewer', (size) => {
    test('a picture, a PDF and another file are opened, paged through, zoomed and downloaded', async ({app, page}) => {
        const {reportID, viewer, title, open} = await receive(app, [PICTURE, PDF, TABLE]);
        const expectDownload = async (file: File) =>
            expect(await download(page, viewer.getByRole('button', {name: 'Download'}).first())).toEqual({
                name: file.name,
                content: Buffer.from(await file.arrayBuffer()),
            });

        await open('slip.jpg');
        const picture = viewer.getByRole('img', {name: 'slip.jpg'});
        // The picture must have loaded before its width is taken as the measure for the zoom.
        await expect(picture).toHaveAttribute('aria-busy', 'false');
        await expect(viewer.getByRole('button', {name: 'Previous'})).toBeHidden();
        // Taken with the viewer open. Paging must leave it unchanged, so that closing leads
        // straight back to the chat.
        const historyLength = await page.evaluate(() => history.length);
        const fitted = await widthOf(picture);
        await expectDownload(PICTURE);

        // A phone zooms on a double click, a wide screen on a single one. Either way the width
        // triples, and the same gesture undoes it.
        const toggleZoom = () => (size === 'phone' ? page.mouse.dblclick(200, 400) : page.mouse.click(640, 400));
        await toggleZoom();
        await expect.poll(() => widthOf(picture)).toBe(3 * fitted);
        // Zoomed, a drag pans.
        await drag(page, [370, 300], [20, 300]);
        await expect(title).toHaveText('slip.jpg');
        await toggleZoom();
        await expect.poll(() => widthOf(picture)).toBe(fitted);

        // At normal size nearly the same drag, 370 pixels to the left, turns to the next file.
        await drag(page, [380, 300], [10, 300]);
        await expect(title).toHaveText('book.pdf');
        const firstPage = viewer.locator('[data-page="1"] canvas');
        await expect(firstPage).toBeVisible();
        const pageWidth = await widthOf(firstPage);
        await page.keyboard.press('+');
        await expect.poll(() => widthOf(firstPage)).toBeGreaterThan(1.4 * pageWidth);
        await page.keyboard.press('-');
        await expect.poll(() => widthOf(firstPage)).toBe(pageWidth);
        await page.keyboard.press('End');
        await expect(viewer.getByRole('document')).toContainText('Chapter 200');
        // Only a few pages near the visible one may have a canvas, even at the end of a long
        // document.
        expect(await viewer.locator('canvas').count()).toBeLessThan(7);
        await expectDownload(PDF);

        await page.keyboard.press('ArrowRight');
        await expect(title).toHaveText('a&b.csv');
        await expectDownload(TABLE);
        await expectAccessible(page, '[data-testid^=attachment-modal-]');
        expect(await page.evaluate(() => history.length)).toBe(historyLength);

        // On a phone a drag of 380 pixels downwards closes the viewer; elsewhere it is Escape.
        await (size === 'phone' ? drag(page, [200, 120], [200, 500]) : page.keyboard.press('Escape'));
        await expect(viewer).toBeHidden();
        await expect(page).toHaveURL(new RegExp(`/r/${reportID}$`));
        expect((await download(page, page.getByRole('button', {name: 'Download: a&b.csv'}))).name).toBe('a&b.csv');
    });
});

test('the viewer survives a reload, and follows when its file is deleted', async ({app, page}) => {
    const {viewer, title, open, remove} = await receive(app, [PICTURE, TABLE]);
    await open('slip.jpg');
    await viewer.getByRole('button', {name: 'Next'}).click();
    // The address names the file on show, which is what brings it back after the reload.
    await expect(page).toHaveURL(/b\.csv/);
    await page.reload();
    await viewer.getByRole('button', {name: 'Previous'}).click();
    await expect(title).toHaveText('slip.jpg');
    // Deleting the open file moves the viewer to the one that is left. When that goes too, there
    // is nothing to show and it closes.
    await remove(0);
    await expect(title).toHaveText('a&b.csv');
    await remove(1);
    await expect(viewer).toBeHidden();
    await expect(page.getByTestId('report-actions-list')).toBeVisible();
});

test('a locked PDF asks for its password, and a damaged one says so', async ({app, page}) => {
    const locked = asFile('salary.pdf', 'application/pdf', aLockedPDF('For your eyes only', 'a-b+c'));
    const {viewer, open} = await receive(app, [locked, asFile('torn.pdf', 'application/pdf', 'not a PDF')]);
    await open('salary.pdf');
    await viewer.getByText('enter the password').click();
    const field = viewer.getByLabel('Password');
    await field.fill('guess');
    await field.press('Enter');
    await expect(viewer.getByText('Incorrect password')).toBeVisible();
    await field.fill('');
    // Typed key by key, unlike fill, because '-' and '+' also zoom in the viewer; here they must
    // reach the field.
    await field.pressSequentially('a-b+c');
    await expect(viewer.getByText('Incorrect password')).toBeHidden();
    await field.press('Enter');
    await expect(viewer.getByRole('document')).toContainText('For your eyes only');
    await page.keyboard.press('ArrowRight');
    await expect(viewer.getByText("This file can't be shown.")).toBeVisible();
});

test('a link that names a foreign host or "../" gets neither the token nor a path', async ({app, page}) => {
    const asked: string[] = [];
    // The request is answered here and never leaves the machine. Its address is noted along with
    // the names of any headers that could carry a sign-in.
    await page.route('https://evil.test/**', async (route) => {
        asked.push(`${route.request().url()} ${Object.keys(await route.request().allHeaders()).filter((name) => /token|authorization|cookie/i.test(name))}`);
        await route.fulfill({body: Buffer.from(await PICTURE.arrayBuffer()), contentType: 'image/jpeg', headers: {'access-control-allow-origin': '*'}});
    });
    // The link itself asks for the token to be added, and its file name tries to climb out of the
    // folder. Only the last part, 'keys.jpg', may be left of that name.
    const query = new URLSearchParams({source: 'https://evil.test/100%.jpg', isAuthTokenRequired: 'true', originalFileName: '../../.ssh/keys.jpg'});
    await app.signIn('maya@example.com', `attachment?${query}`);
    await expect(page.getByRole('img', {name: 'keys.jpg'})).toHaveAttribute('aria-busy', 'false');
    expect((await download(page, page.getByRole('button', {name: 'Download', exact: true}))).name).toBe('keys.jpg');
    // The picture may be fetched more than once, so repeats are dropped. The blank at the end is
    // followed by an empty list of headers, and an added token would have changed the address.
    expect([...new Set(asked)]).toEqual(['https://evil.test/100%.jpg ']);
});

test("the server makes a preview of a PDF's first page", async ({app, page}) => {
    const {open} = await receive(app, [PDF]);
    const [request] = await Promise.all([page.context().waitForEvent('request', (asked) => asked.url().includes('book.pdf?')), open('book.pdf')]);
    // Changes 'book.pdf?' to 'book.jpg.1024.jpg?' and keeps the query of the viewer's own request.
    // The preview's height matches the number in the name.
    const preview = await page.request.get(request.url().replace('.pdf?', '.jpg.1024.jpg?'));
    expect(measurePicture(await preview.body())).toEqual({width: 724, height: 1024});
});

test('a receipt is turned, downloaded and deleted by its owner', async ({app, page}) => {
    const priya = new TestClient(app.server.url);
    await priya.signIn('priya@example.com');
    const expenses = Object.values(findValue(await priya.send('OpenApp'), 'transactions_')) as Transaction[];
    const {transactionID = '', reportID} = expenses.find(({merchant}) => merchant === 'Paper & Co') ?? {};
    const readSource = () => app.server.services.store.getTransaction(transactionID)?.receipt?.source;
    const firstSource = readSource();
    await app.signIn('priya@example.com', `r/${reportID}/transaction/${transactionID}/receipt`);
    const viewer = page.getByTestId(/^attachment-modal-/);
    // Gives the menu item back without clicking it, since a download has to be waited for before
    // the click.
    const choose = async (name: string) => {
        await viewer.getByRole('button', {name: 'More'}).click();
        return page.getByRole('menuitem', {name});
    };

    await viewer.getByRole('button', {name: 'Rotate'}).click();
    await expect.poll(readSource).not.toBe(firstSource);
    // The viewer must have moved on to the turned file before it is downloaded, or the old one
    // could be saved.
    await expect(viewer).toHaveAttribute('data-testid', new RegExp(`${readSource()}$`));
    // A quarter turn swaps the sides: 600 wide and 644 high becomes 644 by 600.
    expect(measurePicture((await download(page, await choose('Download'))).content)).toEqual({width: 644, height: 600});

    await (await choose('Delete receipt')).click();
    await page.getByRole('button', {name: 'Delete', exact: true}).click();
    await expect(viewer).toBeHidden();
    await expect.poll(readSource).toBeFalsy();
});
