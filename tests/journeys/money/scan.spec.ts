/*
 * Drives the scan step in a real browser with a made-up camera and checks the result twice, on
 * screen and in the server's own store. A test first prepares what the page will find at its start
 * (permissions, a failing camera), then signs in, takes, picks or drops pictures, and finally
 * reads the stored expenses. File names tie the two ends together: picked and dropped pictures
 * begin with "my-", photos from the camera arrive as "receipt_cropped_". Refusals are ordered from
 * the server just before the request they are meant for, and the browser's caches show whether a
 * picture is still kept on the device.
 */
import {readFileSync, writeFileSync} from 'node:fs';
import type {Page} from '@playwright/test';
import {BROWSER_ARGS, findBrowser} from '../../../scripts/lib/browser.mjs';
import {drawReceipt} from '../../../server/demo/paper';
import {expectAccessible} from '../accessibility';
import {type App, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

// The browser makes up a camera, and says yes to the question about it.
const FAKE_CAMERA = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'];
// These options belong to the worker that launches the browser, so they have to be set for the
// whole file and can't move into one of the groups. The value is taken as a whole, which is why
// the usual arguments are spread in beside the two for the camera.
test.use({launchOptions: {executablePath: findBrowser(), args: [...BROWSER_ARGS, ...FAKE_CAMERA]}});

/** What the local server reads on receipts. Each asks for a little more than the one before. */
const SCANNED = /Corner Coffee\s*\$1[2-5]\.\d\d/;

/**
 * Only the name differs between pictures; the drawing is the same for all of them. The offline
 * test compares a download with a fresh call, so it relies on equal input giving equal bytes.
 */
const picture = (name: string) => ({
    name,
    mimeType: 'image/jpeg',
    buffer: Buffer.from(drawReceipt({merchant: 'Corner Cafe', amount: 1250, category: 'Meals', day: '2026-03-02'})),
});
/**
 * Takes the last visible match, so that a screen standing later in the document wins over one
 * before it with a button of the same name. The name must match in full: "Choose file" does not
 * find "Choose files".
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const getViewer = (page: Page) => page.getByTestId(/^attachment-modal-/);
/**
 * Counts at once and does not wait, so a caller first has to wait for something that shows that
 * the screen has changed.
 */
const countCameras = (page: Page) => page.locator('video').count();

/** Only the engine without windows still asks when it makes up its camera. A whole browser says that it was told yes. */
async function letCameraAsk(page: Page) {
    // An init script runs at the start of each later page load, before the app's own code. Calling
    // this after signing in would leave the page that is already open with the real answer.
    await page.addInitScript(() => {
        const {permissions} = navigator;
        // The browser's method works only with its own object as receiver; called without the
        // binding it would throw.
        const query = permissions.query.bind(permissions);
        permissions.query = async (question) => {
            const answer = await query(question);
            // The state is a read-only getter of the prototype, so a property on the answer itself
            // has to cover it. Other questions, such as the one about the position, pass through
            // unchanged.
            return String(question.name) === 'camera' ? Object.defineProperty(answer, 'state', {value: 'prompt'}) : answer;
        };
    });
}

/** What the server has of the expenses whose receipt's name begins so. */
function readScans({server}: App, start: string) {
    const {accounts, store} = server.services;
    // Reads the services directly instead of sending a request. IDs without a transaction drop out
    // through the empty array, and expenses without a receipt or file name fail the filter. It is
    // a snapshot, so callers poll it or wait for the screen first.
    return store
        .listTransactionsOfOwner(accounts.findByLogin(OWNER_LOGIN)?.accountID ?? 0)
        .flatMap((transactionID) => store.getTransaction(transactionID) ?? [])
        .filter(({receipt}) => receipt?.filename?.startsWith(start));
}

/**
 * Sorted, so that a comparison does not depend on the order in which the requests arrived.
 */
const readPickedNames = (app: App) =>
    readScans(app, 'my-')
        .map(({receipt}) => receipt?.filename)
        .sort();

/**
 * Opening a cache that does not exist creates an empty one, so "never written" and "emptied" both
 * count as 0. The name goes in as an argument because the function runs in the page and can't see
 * variables of the test.
 */
const countCached = (page: Page, name: string) => page.evaluate(async (cacheName) => (await (await caches.open(cacheName)).keys()).length, name);

/** Drops pictures of the disk at the right of the window, once the zone with this title shows. */
async function drop(page: Page, title: string, ...names: string[]) {
    // The drag event carries paths and not contents, so each picture must first be a real file.
    // The output folder belongs to the running test, which keeps equal names in other tests apart.
    const files = names.map((name) => {
        writeFileSync(test.info().outputPath(name), picture(name).buffer);
        return test.info().outputPath(name);
    });
    const session = await page.context().newCDPSession(page);
    // Sent through the debugging protocol, because a drag of files from outside can't be made with
    // the mouse of the page. The point lies 1150 pixels from the left, so the window has to be
    // wider than that.
    const tell = (type: 'dragEnter' | 'dragOver' | 'drop') =>
        session.send('Input.dispatchDragEvent', {type, x: 1150, y: 400, data: {items: [], files, dragOperationsMask: 1}});
    // Nothing tells when the page has begun to listen for drags. The entry is therefore repeated,
    // with half a second for the title to show each time, until one is noticed.
    await expect(async () => {
        await tell('dragEnter');
        await expect(page.getByText(title)).toBeVisible({timeout: 500});
    }).toPass();
    // A browser lets a drop through only where the page has accepted the drag over that point, so
    // this event has to come between entry and drop.
    await tell('dragOver');
    await tell('drop');
}

async function openChatWithMaya(app: App) {
    await app.signIn(OWNER_LOGIN);
    // The row is found by an element whose whole text is the name, so a row that only mentions
    // Maya within a longer text is passed over.
    await app.page
        .getByTestId('OptionRowLHN')
        .filter({has: app.page.getByText('Maya Lindqvist', {exact: true})})
        .first()
        .click();
}

async function openScanTab(page: Page) {
    await button(page, 'Add to this chat').click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    await page.getByRole('tab', {name: 'Scan'}).click();
}

async function pick(page: Page, buttonName: string, ...names: string[]) {
    // The wait begins before the click and is awaited after it. Started later it could miss the
    // event; awaited here it would never end, since the click that opens the chooser would not
    // come.
    const chooser = page.waitForEvent('filechooser');
    await button(page, buttonName).click();
    await (await chooser).setFiles(names.map(picture));
}

async function replaceInViewer(page: Page, name: string) {
    await button(page, 'View attachment').click();
    await getViewer(page).getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Replace'}).click();
    await pick(page, 'Choose file', name);
    // Waits for the scan step to be gone, so that the caller's next button is not looked up while
    // that step is still there.
    await expect(page.getByTestId('IOURequestStepScan')).toHaveCount(0);
}

test.describe('in the browser of a phone', () => {
    test.use({viewport: {width: 390, height: 844}, hasTouch: true});

    test('receipts are scanned in a row into one report, and fill themselves in', async ({app, page}) => {
        await letCameraAsk(page);
        await app.signIn(OWNER_LOGIN);
        await page.getByTestId('floating-camera-button').click();
        await button(page, 'Allow camera').click();
        await page.getByRole('switch', {name: 'Scan several receipts'}).click();
        const thumbnails = page.getByRole('button', {name: 'Receipt', exact: true});
        // Each photo has to show as a thumbnail before the next press, so four presses must give
        // exactly four receipts.
        for (const count of [1, 2, 3, 4]) {
            await button(page, 'Take photo').click();
            await expect(thumbnails).toHaveCount(count);
        }
        await expectAccessible(page, '[data-testid="IOURequestStartPage"]');
        // Compares the shape of the preview on screen with that of the newest photo, which must be
        // cut to what the user saw. With one digit the ratios may differ by less than 0.05: a
        // preview of 0.75 allows a photo of 0.78 but not one of 0.85.
        const shapes = await page.evaluate(() => {
            const [preview, photo] = [document.querySelector('video'), [...document.querySelectorAll<HTMLImageElement>('img[src^="blob:"]')].at(-1)];
            return {preview: preview && preview.clientWidth / preview.clientHeight, photo: photo && photo.naturalWidth / photo.naturalHeight};
        });
        expect(shapes.photo).toBeCloseTo(shapes.preview ?? 0, 1);

        await thumbnails.first().click();
        await expect(getViewer(page)).toContainText('1 of 4');
        // The viewer's text has been waited for by now, so the uncounted wait of this check does
        // no harm: no video may be left while the viewer is open.
        expect(await countCameras(page)).toBe(0);
        await button(page, 'Delete').click();
        await page.getByRole('alertdialog').getByRole('button', {name: 'Delete'}).click();
        await button(page, 'Next (3)').click();
        await page.getByTestId('IOURequestStepParticipants').getByRole('option').filter({hasText: 'Larkspur Studio'}).first().click();
        await button(page, 'Create 3 expenses').click();
        await button(page, 'Not now').click();

        await expect(page.getByTestId('TransactionPreview').filter({hasText: SCANNED})).toHaveCount(3);
        const scans = readScans(app, 'receipt_cropped_');
        // Three expenses remain of four photos after one was deleted, and the set of their report
        // IDs has one member, so all three landed in the same report.
        expect([scans.length, new Set(scans.map(({reportID}) => reportID)).size]).toEqual([3, 1]);
    });

    test('a photo that is confirmed at once is sent, and the shutter works again after going back', async ({app, page, context}) => {
        await context.grantPermissions(['geolocation', 'camera']);
        await context.setGeolocation({latitude: 38.7, longitude: -9.1});
        await openChatWithMaya(app);
        await openScanTab(page);
        await button(page, 'Take photo').click();
        await page.getByTestId('IOURequestStepConfirmation').getByRole('button', {name: 'Back'}).click();
        await expect(page.getByTestId('IOURequestStepConfirmation')).toHaveCount(0);
        // The second press of the double click must not lead to a second expense; the count of 1
        // at the end covers this.
        await button(page, 'Take photo').dblclick();
        // A dispatched event does not wait for the button to hold still or be uncovered, as a
        // normal click would. That makes the confirmation come as early as it can, right behind
        // the photo.
        await button(page, 'Create expense').dispatchEvent('click');

        await expect(page.getByTestId('TransactionPreview').filter({hasText: SCANNED})).toHaveCount(1);
        expect(readScans(app, 'receipt_cropped_')).toHaveLength(1);
        expect(await countCameras(page)).toBe(0);
    });

    test('a camera that fails to start is tried again, and scanned receipts are discarded only after a question', async ({app, page, context}) => {
        await context.grantPermissions(['camera']);
        await page.addInitScript(() => {
            const {mediaDevices} = navigator;
            mediaDevices.getUserMedia = () => {
                // The failing function covers the browser's own on the prototype and removes
                // itself when it is called. The first start is thus refused, and "Try again"
                // reaches the real method.
                Reflect.deleteProperty(mediaDevices, 'getUserMedia');
                return Promise.reject(new DOMException('In use', 'NotReadableError'));
            };
        });
        await openChatWithMaya(app);
        await openScanTab(page);
        await expect(page.getByText("The camera didn't start.")).toBeVisible();
        await button(page, 'Try again').click();

        const several = page.getByRole('switch', {name: 'Scan several receipts'});
        const thumbnails = page.getByRole('button', {name: 'Receipt', exact: true});
        await several.click();
        for (const count of [1, 2]) {
            await button(page, 'Take photo').click();
            await expect(thumbnails).toHaveCount(count);
        }
        await several.click();
        await expect(page.getByRole('alertdialog')).toContainText('The 2 receipts that you have scanned will be lost.');
        await button(page, 'Cancel').click();
        // The switch takes no press before it has had its answer.
        await expect(page.getByTestId('ConfirmModal-confirm')).toHaveCount(0);
        // After "Cancel" both receipts must still be there. Only the second round, answered with
        // "Discard", may empty the row and turn the switch off.
        await expect(thumbnails).toHaveCount(2);
        await several.click();
        await button(page, 'Discard').click();
        await expect(several).not.toBeChecked();

        await button(page, 'Take photo').click();
        await button(page, 'Create expense').click();
        // One photo was taken after the discard, so a count of 1 also shows that the two discarded
        // ones were not sent along.
        await expect.poll(() => readScans(app, 'receipt_cropped_')).toHaveLength(1);
    });

    test('a blocked camera is explained, and the gallery still works', async ({app, page}) => {
        await letCameraAsk(page);
        await page.addInitScript(() => {
            // Unlike the camera that fails once, this refusal stays for the life of the page. The
            // permission still reads as "prompt", so the app asks first and learns of the block
            // only from the rejected call.
            navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('Permission denied', 'NotAllowedError'));
        });
        await openChatWithMaya(app);
        await openScanTab(page);
        await button(page, 'Allow camera').click();
        await expect(page.getByRole('heading', {name: 'The camera is blocked'})).toBeVisible();
        await pick(page, 'Gallery', 'my-lunch.jpg');
        await button(page, 'Create expense').click();
        await button(page, 'Not now').click();
        await expect.poll(() => readScans(app, 'my-')).toHaveLength(1);
    });
});

test('a scan made offline survives a reload before and after a refusal, and arrives once with its receipt', async ({app, page}) => {
    await openChatWithMaya(app);
    await app.goOffline();
    await app.reloadOffline();
    await openScanTab(page);
    await pick(page, 'Choose files', 'my-first.jpg', 'my-second.jpg');
    await button(page, 'Create 2 expenses').click();
    await button(page, 'Not now').click();
    const countKept = () => countCached(page, 'kept-files');
    // Both pictures must be in the cache before the reload, or it could cut off their saving and
    // the test would fail by chance.
    await expect.poll(countKept).toBe(2);
    await expect(page.getByTestId('IOURequestStepConfirmation')).toHaveCount(0);
    await app.reloadOffline();
    const cards = page.getByTestId('TransactionPreview');
    await expect(cards.filter({hasText: 'Scanning'})).toHaveCount(2);

    // Ordered while still offline, so that it is in place when the waiting requests go out. It
    // covers one request: the first picture is refused and the second arrives.
    await app.order({do: 'refuse', command: 'RequestMoney', times: 1});
    await app.goOnline();
    await expect.poll(() => readPickedNames(app)).toEqual(['my-second.jpg']);
    await cards.filter({hasText: 'There was an error uploading your receipt.'}).click();
    await page.getByTestId('ReportExpenseRow').filter({hasText: 'There was an error uploading your receipt.'}).click();
    await expect(button(page, 'Try again')).toBeVisible();
    // The refused picture has left this cache too, yet the reload below must still show it; the
    // last line of the test looks at the cache for refused files.
    await expect.poll(countKept).toBe(0);
    await page.reload();
    // An image that could not be loaded has a natural width of 0, so this proves that the picture
    // was decoded and not merely that its element exists.
    await expect(page.getByTestId('MoneyRequestReceiptView').locator('img[src^="blob:"]')).toHaveJSProperty('naturalWidth', 600);
    const [saved] = await Promise.all([page.waitForEvent('download'), button(page, 'Download').click()]);
    expect(readFileSync(await saved.path()).equals(picture('my-first.jpg').buffer)).toBe(true);
    await button(page, 'Try again').click();
    await expect.poll(() => readPickedNames(app)).toEqual(['my-first.jpg', 'my-second.jpg']);
    await expect(page).not.toHaveURL(/search\/view/);
    await expect(page.getByTestId('ReportExpenseRow')).toHaveCount(2);
    await expect(page.getByText('There was an error uploading your receipt.')).toHaveCount(0);
    await expect.poll(countKept).toBe(0);
    expect(await countCached(page, 'refused-files')).toBe(0);
});

test('a receipt that is dropped on the scan step and refused leaves the device only when it is given up after a question', async ({app, page}) => {
    await openChatWithMaya(app);
    await openScanTab(page);
    await expect(button(page, 'Choose files')).toBeVisible();
    await drop(page, 'Scan receipts', 'my-first.jpg');
    await app.order({do: 'refuse', command: 'RequestMoney', times: 1});
    await button(page, 'Create expense').click();
    await button(page, 'Not now').click();
    const card = page.getByTestId('TransactionPreview').filter({hasText: 'There was an error uploading your receipt.'});
    await card.click();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(page.getByText(/Scanning|being scanned/)).toHaveCount(0);
    await page.goBack();

    // The line beneath the card speaks of no receipt, but takes it along.
    const closeError = async (answer: string) => {
        await button(page, 'Dismiss').click();
        await page.getByRole('alertdialog').getByRole('button', {name: answer}).click();
        // The dialog has its own "Dismiss". Were it still open, the next call could press that one
        // instead of the button beneath the card.
        await expect(page.getByRole('alertdialog')).toHaveCount(0);
    };
    await expect(card).toBeVisible();
    await closeError('Cancel');
    // Cancelling must leave the picture on the device; it goes only after the second round,
    // together with the card.
    await expect.poll(() => countCached(page, 'refused-files')).toBe(1);
    await closeError('Dismiss');
    await expect(card).toHaveCount(0);
    await expect.poll(() => countCached(page, 'refused-files')).toBe(0);
});

test('receipts that are dropped on a chat become expenses, and one is replaced before they are made', async ({app, page}) => {
    await openChatWithMaya(app);
    await drop(page, 'Scan receipts', 'my-first.jpg', 'my-second.jpg');
    // Moves on to the second receipt, so the replacement takes the place of "my-second.jpg" and
    // the first stays as it was.
    await button(page, 'Next receipt').click();
    await replaceInViewer(page, 'my-third.jpg');
    await button(page, 'Create 2 expenses').click();
    await button(page, 'Not now').click();
    await expect.poll(() => readPickedNames(app)).toEqual(['my-first.jpg', 'my-third.jpg']);
});

test('a saved expense is given a receipt, which is replaced from the viewer', async ({app, page}) => {
    const {reportID} = await makeReport(app.server, [{merchant: 'Tram', amount: 300}]);
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    await button(page, 'Add receipt').click();
    await pick(page, 'Choose file', 'my-first.jpg');
    await expect.poll(() => readScans(app, 'my-first')).toHaveLength(1);

    await replaceInViewer(page, 'my-second.jpg');
    // The array must match in length as well, so this also shows that the picture was replaced on
    // the same expense and no second one was made.
    await expect.poll(() => readScans(app, 'my-')).toMatchObject([{merchant: 'Tram', receipt: {filename: 'my-second.jpg'}}]);
    // The source is read after the poll above has seen the new file name, so it is that of the
    // replacement and not of the first picture.
    await expect(page.getByTestId('MoneyRequestView').locator(`img[src*="${readScans(app, 'my-')[0]?.receipt?.source}"]`)).toBeAttached();
});

test('a receipt that was refused for a saved expense is sent again, or given up after a question', async ({app, page}) => {
    const {reportID} = await makeReport(app.server, [{merchant: 'Tram', amount: 300}]);
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    const receipt = page.getByTestId('MoneyRequestReceiptView');
    const addRefused = async (name: string) => {
        // One order covers one request. The upload that follows uses it up, and a later "Try
        // again" gets through.
        await app.order({do: 'refuse', command: 'ReplaceReceipt', times: 1});
        await button(page, 'Add receipt').click();
        await pick(page, 'Choose file', name);
        await expect(receipt.getByRole('alert')).toContainText('There was an error uploading your receipt.');
    };
    await addRefused('my-first.jpg');
    await button(page, 'Dismiss').click();
    await page.getByRole('alertdialog').getByRole('button', {name: 'Dismiss'}).click();
    // The whole text has to be "Add receipt": the error is gone and the expense is back to having
    // no receipt, which the second round needs to start.
    await expect(receipt).toHaveText('Add receipt');

    await addRefused('my-second.jpg');
    await button(page, 'Try again').click();
    await expect.poll(() => readPickedNames(app)).toEqual(['my-second.jpg']);
    await expect(receipt.getByRole('alert')).toHaveCount(0);
    await expect(receipt.locator(`img[src*="${readScans(app, 'my-')[0]?.receipt?.source}"]`)).toBeAttached();
});
