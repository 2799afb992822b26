/*
 * Sends files into one chat room by picker, drop and paste, and follows them from the preview to
 * the server's database. The helpers open the room, hand files to the page and confirm the
 * preview; readSentNames then tells which ones arrived, and in what order. Sending only closes the
 * preview, so arrival is polled for unless another check has already shown it. Test files that
 * have to be counted need a name that starts with 'my-'. Other tests hold, refuse or cut off the
 * upload to see what the row and the browser's caches keep meanwhile.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import type {Page} from '@playwright/test';
import {INSPIRATION_ROOM_ID} from '../../../server/demo/inspiration';
import {drawReceipt} from '../../../server/demo/paper';
import {writePages} from '../../../server/demo/writePages';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {aLockedPDF} from '../../builders/lockedPDF';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

type TestFile = {name: string; mimeType: string; buffer: Buffer};

const file = (name: string, mimeType: string, content: Uint8Array | string): TestFile => ({name, mimeType, buffer: Buffer.from(content)});
const picture = (name: string) => file(name, 'image/jpeg', drawReceipt({merchant: 'Corner Cafe', amount: 1250, category: 'Meals', day: '2026-03-02'}));
/**
 * Sixty lines keep the file above the smallest size, which the mixed drop below shows to be 240
 * bytes: 'my-0.txt' with its line break is 9 bytes, and 60 times that is 540.
 */
const note = (name: string) => file(name, 'text/plain', `${name}\n`.repeat(60));

const getBox = (page: Page) => page.getByRole('textbox', {name: 'Message', exact: true});
const getRows = (page: Page) => page.getByRole('article');
const getPreview = (page: Page) => page.getByTestId(/^attachment-modal-/);

/**
 * Waits for a message, so that the room is loaded before a test touches it or counts its rows.
 */
async function openRoom(app: App, login = 'maya@example.com') {
    await app.signIn(login, `r/${INSPIRATION_ROOM_ID}`);
    await expect(getRows(app.page).last()).toBeVisible();
    return app.page;
}

/**
 * The wait for the chooser starts before the clicks, because an event that fires earlier would be
 * missed.
 */
async function pick(page: Page, files: TestFile[]) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', {name: 'Add to this chat'}).click();
    await page.getByRole('menuitem', {name: 'Add attachment'}).click();
    await (await chooser).setFiles(files);
}

/**
 * A closed preview says nothing about the upload, which may still be going on or be refused.
 */
async function send(page: Page) {
    await getPreview(page).getByRole('button', {name: 'Send', exact: true}).click();
    await expect(getPreview(page)).toHaveCount(0);
}

/** Drags real files of the disk to a place, as the system does: a script's own drag can't hold a folder. Gives what drops them. */
async function drag(page: Page, files: TestFile[], x: number, folder?: string) {
    // The browser is given paths, so the contents go to the test's own output folder first. The
    // mimeType isn't passed on.
    const paths = files.map(({name, buffer}) => {
        const path = test.info().outputPath(name);
        writeFileSync(path, buffer);
        return path;
    });
    // The folder goes to the front of the list, where it takes a place ahead of the files.
    if (folder) {
        paths.unshift(test.info().outputPath(folder));
        mkdirSync(test.info().outputPath(folder));
    }
    const session = await page.context().newCDPSession(page);
    const tell = (type: 'dragEnter' | 'dragOver' | 'drop') =>
        session.send('Input.dispatchDragEvent', {type, x, y: 400, data: {items: [], files: paths, dragOperationsMask: 1}});
    // The first event can come before the page listens, so entering is repeated until the drop
    // zone shows.
    await expect(async () => {
        await tell('dragEnter');
        await expect(page.getByText('Drop to attach')).toBeVisible({timeout: 500});
    }).toPass();
    // Dropping is left to the caller, who can first check what the page shows while the files
    // hover.
    return async () => {
        // A hand holds the files for a while: the place beneath has been drawn, and has said that it takes them.
        await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))));
        await tell('dragOver');
        await tell('drop');
    };
}

/** The names of the files that the server has got for the room, in the order of their coming. */
function readSentNames({server}: App): string[] {
    // Sorting by rowid gives the order in which the rows were inserted, not that of any time the
    // client has sent.
    const rows = server.services.database.all<{value: string}>('SELECT value FROM actions WHERE reportID = ? ORDER BY rowid', INSPIRATION_ROOM_ID);
    // Quotes are stored escaped, so the name ends at a backslash: data-name=\"my-notes.txt\" gives
    // my-notes.txt. A row without such a name adds nothing, which leaves out whatever else the
    // room holds. Only the first name in a row is read.
    return rows.flatMap(({value}) => /data-name=\\"(my-[^\\]+)/.exec(value)?.[1] ?? []);
}

describeSizes('sending files', (size) => {
    test('a picture and another file arrive with the text, which stays in the box until they are sent', async ({app, openAnotherBrowser}) => {
        // Priya's browser is in the room before anything is sent, so the files have to reach it
        // live.
        const other = await openRoom(await openAnotherBrowser(), 'priya@example.com');
        const page = await openRoom(app);
        await getBox(page).fill('From *lunch*');
        await pick(page, [note('my-unwanted.txt')]);
        await expect(getPreview(page)).toContainText('my-unwanted.txt');
        // Escape must drop the file but not the text. That the file wasn't sent either is shown by
        // the list of names at the end.
        await page.keyboard.press('Escape');
        await expect(getPreview(page)).toHaveCount(0);
        await expect(getBox(page)).toHaveValue('From *lunch*');

        await pick(page, [note('my-mistake.txt'), picture('my-lunch.jpg'), note('my-notes.txt')]);
        await expect(getPreview(page)).toContainText(/Send attachment.*1 of 3.*my-mistake\.txt/);
        // 'Remove' takes out the file on show, and the next one moves into its place: '1 of 3'
        // becomes '1 of 2'.
        await getPreview(page).getByRole('button', {name: 'Remove'}).click();
        await expect(getPreview(page)).toContainText(/Send attachment.*1 of 2.*my-lunch\.jpg/);
        await send(page);
        await expect(getBox(page)).toHaveValue('');

        const row = getRows(other).filter({hasText: 'From lunch'});
        // A natural width of 600 means that the picture's data has arrived and been decoded; a
        // visible but broken image would have none.
        await expect(row.getByRole('img', {name: 'my-lunch.jpg'}).locator('img')).toHaveJSProperty('naturalWidth', 600);
        await expect(getRows(other).getByText('my-notes.txt')).toBeVisible();
        // No polling is needed: Priya already sees the last file, so both are stored.
        expect(readSentNames(app)).toEqual(['my-lunch.jpg', 'my-notes.txt']);
    });

    test('a mixed drop names each refused file with its reason, and the others go on in their order', async ({app}) => {
        const page = await openRoom(app);
        // The count is chosen to pass the limit by one: the folder, seven other files and 23 notes
        // make 31 entries, and the last one, 'my-22.txt', is over the 30 allowed.
        const notes = Array.from({length: 23}, (_, index) => note(`my-${index}.txt`));
        // Each bad file must fail for its own reason alone. The torn ones have 550 and 600 bytes,
        // so they aren't too small, and the archive's 25 MB lie just above the limit of 24. The x
        // is a point over the chat at the given size.
        const drop = await drag(
            page,
            [
                file('my-sun.HEIC', '', readFileSync(join(__dirname, '../files/sun.heic'))),
                file('my-locked.pdf', '', aLockedPDF('Secret', 'sesame')),
                file('my-plan.pdf', '', writePages([['Plan']])),
                file('my-torn.png', '', 'no picture '.repeat(50)),
                file('my-empty.txt', '', ''),
                file('my-torn.pdf', '', 'no document '.repeat(50)),
                file('my-huge.zip', '', Buffer.alloc(25 * 1024 * 1024)),
                ...notes,
            ],
            size === 'phone' ? 200 : 900,
            'my-folder',
        );
        await drop();

        const dialog = page.getByRole('alertdialog');
        // The reasons come one dialog at a time, in this order, and 'Continue' leads to the next.
        // Files refused for the same reason share a dialog, as the two torn ones do.
        for (const told of [
            /up to 30 files.*my-22\.txt/,
            /folder can't be uploaded.*my-folder/,
            /protected by a password.*my-locked\.pdf/,
            /looks damaged.*my-torn\.png\s+my-torn\.pdf/,
            /larger than 240 bytes.*my-empty\.txt/,
            /24 MB limit.*my-huge\.zip/,
        ]) {
            // Four workers start before the second one, which takes long on a busy machine.
            await expect(dialog).toContainText(told, {timeout: 120_000});
            if (told.source.includes('damaged')) {
                await expectAccessible(page, '[role="alertdialog"]');
            }
            await dialog.getByRole('button', {name: 'Continue'}).click();
        }
        // The first preview is the HEIC picture; a natural width shows that it has become
        // something the browser can draw.
        await expect(getPreview(page).locator('img').first()).toHaveJSProperty('naturalWidth', 320);
        await send(page);
        // The converted picture arrives under a .jpg name. The slice drops 'my-22.txt', so
        // 'my-0.txt' to 'my-21.txt' follow the two others, 24 files in all.
        await expect.poll(() => readSentNames(app)).toEqual(['my-sun.jpg', 'my-plan.pdf', ...notes.slice(0, -1).map(({name}) => name)]);
    });
});

test('a file that is pasted offline survives a reload and arrives once', async ({app}) => {
    const page = await openRoom(app);
    const {name, buffer} = picture('my-pasted.jpg');
    // Builds the paste event inside the page. Only plain values can be handed over, so the bytes
    // travel as base64 and are turned back there.
    const paste = async () => {
        await getBox(page).evaluate(
            (box, [fileName, bytes]) => {
                const clipboardData = new DataTransfer();
                clipboardData.items.add(new File([Uint8Array.from(atob(bytes ?? ''), (letter) => letter.charCodeAt(0))], fileName ?? '', {type: 'image/jpeg'}));
                box.dispatchEvent(new ClipboardEvent('paste', {clipboardData, bubbles: true, cancelable: true}));
            },
            [name, buffer.toString('base64')],
        );
        await expect(getPreview(page)).toBeVisible({timeout: 2000});
    };
    // Once while the code for it can still be fetched.
    await expect(paste).toPass();
    await expect(getPreview(page)).toContainText('Send attachment');
    await page.keyboard.press('Escape');
    await expect(getPreview(page)).toHaveCount(0);

    await app.goOffline();
    // Called once, without retries: the code that it needs was loaded by the paste above and can't
    // be fetched now.
    await paste();
    await send(page);
    const shown = getRows(page).getByRole('img', {name});
    await expect(shown).toBeVisible();
    // The file must be in the cache before the reload, which wipes whatever the page holds in
    // memory.
    await expect.poll(() => page.evaluate(async () => (await (await caches.open('kept-files')).keys()).length)).toBe(1);
    await app.reloadOffline();
    await expect(shown).toBeVisible();
    expect(readSentNames(app)).toEqual([]);

    await app.goOnline();
    await expect.poll(() => readSentNames(app)).toEqual([name]);
    // The row has changed from the local copy to the server's address, and the picture loads from
    // there.
    await expect(shown.locator('img[src*="encryptedAuthToken"]')).toHaveJSProperty('naturalWidth', 600);
    await expect.poll(() => page.evaluate(async () => (await (await caches.open('kept-files')).keys()).length)).toBe(0);
    // Checked again once the kept copy is gone: the poll above stops at the first match and
    // wouldn't notice a second arrival.
    expect(readSentNames(app)).toEqual([name]);
});

test('a refused upload says so in its own row, and the next one goes on', async ({app}) => {
    const page = await openRoom(app);
    // Only the first upload is refused. The second must not be held up by it, nor take over its
    // error.
    await app.order({do: 'refuse', command: 'AddComment', times: 1});
    await pick(page, [note('my-first.txt'), note('my-second.txt')]);
    await send(page);
    await expect.poll(() => readSentNames(app)).toEqual(['my-second.txt']);
    await expect(getRows(page).filter({hasText: 'Unexpected error posting the comment'})).toContainText(['my-first.txt']);
    await expect(getRows(page).filter({hasText: 'my-second.txt'})).not.toContainText('Unexpected error');
});

test('a picture that was refused is still there in another window, until its row is closed', async ({app}) => {
    const {page: firstPage} = app;
    await openRoom(app);
    await app.order({do: 'refuse', command: 'AddComment', times: 1});
    await pick(firstPage, [picture('my-lunch.jpg')]);
    await send(firstPage);
    await expect(getRows(firstPage).last()).toContainText('Unexpected error posting the comment');
    // Takes the page as an argument, because the count is needed in the first window and later in
    // the second.
    const countKept = (page: Page) => page.evaluate(async () => (await (await caches.open('refused-files')).keys()).length);
    await expect.poll(() => countKept(firstPage)).toBe(1);

    // Only with its page does the picture's first address go.
    const page = await firstPage.context().newPage();
    // The second window belongs to the same context, so it shares the sign-in and the cache with
    // the closed one.
    await firstPage.close();
    await page.goto(`${app.server.url}r/${INSPIRATION_ROOM_ID}`);
    const row = getRows(page).last();
    await expect(row.getByRole('img', {name: 'my-lunch.jpg'}).locator('img')).toHaveJSProperty('naturalWidth', 600);
    await row.getByRole('button', {name: /my-lunch\.jpg/}).click();
    await expect(getPreview(page).locator('img').first()).toHaveJSProperty('naturalWidth', 600);
    // The opened picture has an entry of its own in the history, so going back closes it and keeps
    // the chat.
    await page.goBack();
    await row.getByRole('button', {name: 'Dismiss'}).click();
    await expect(getRows(page).filter({hasText: 'Unexpected error'})).toHaveCount(0);
    // Closing the row must also delete the stored picture, or it would stay in the cache with
    // nothing pointing to it.
    await expect.poll(() => countKept(page)).toBe(0);
});

test('on an expense a second zone takes the first dropped file as its receipt', async ({app}) => {
    const {page, server} = app;
    // The client chooses the ids, so the test knows the expense and its thread before the request
    // is made.
    const [transactionID, threadID] = [createID(), createID()];
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const {jsonCode} = await tomas.send('RequestMoney', {
        debtorEmail: 'leo@example.com',
        chatReportID: createID(),
        createdChatReportActionID: createID(),
        iouReportID: createID(),
        transactionID,
        reportActionID: createID(),
        transactionThreadReportID: threadID,
        amount: 1250,
        currency: 'USD',
        created: '2026-03-02',
        merchant: 'Corner Cafe',
    });
    expect(jsonCode).toBe(200);
    await app.signIn('tomas@example.com', `r/${threadID}`);
    await expect(getBox(page)).toBeVisible();
    await expect(page.getByRole('button', {name: 'Add receipt'})).toBeVisible();

    // At x 1200 the files hover over the receipt zone. The helper still waits for 'Drop to
    // attach', so both zones must be showing.
    const drop = await drag(page, [picture('my-receipt.jpg'), picture('my-other.jpg')], 1200);
    // The zone, over the button of the same name.
    await expect(page.getByText('Add receipt')).toHaveCount(2);
    await drop();
    // Only the first file becomes the receipt. The second must not open a preview for the chat
    // either, as the next check shows.
    await expect.poll(() => server.services.store.getTransaction(transactionID)?.filename).toBe('my-receipt.jpg');
    await expect(getPreview(page)).toHaveCount(0);
});

/** Runs inside the page, which can make a video of its own. */
async function recordVideo(): Promise<number[]> {
    // Only this function's source reaches the page, so it can't use anything from outside itself.
    // It gives back plain numbers, which can cross to the test.
    const canvas = Object.assign(document.createElement('canvas'), {width: 320, height: 480});
    const recorder = new MediaRecorder(canvas.captureStream(10), {mimeType: 'video/mp4'});
    const pieces: Blob[] = [];
    recorder.ondataavailable = ({data}) => pieces.push(data);
    recorder.start(100);
    // A busy machine needs its time for the first pictures.
    for (let frame = 0; new Blob(pieces).size < 2000; frame++) {
        canvas.getContext('2d')?.fillRect((frame * 37) % 320, (frame * 53) % 480, 20, 20);
        await new Promise(requestAnimationFrame);
    }
    // The listener is set before stopping, and the last piece comes before the 'stop' event, so
    // the video is complete after the wait.
    const hasStopped = new Promise((resolve) => recorder.addEventListener('stop', resolve));
    recorder.stop();
    await hasStopped;
    return Array.from(new Uint8Array(await new Blob(pieces).arrayBuffer()));
}

test('an upright video has its height before it has been uploaded', async ({app}) => {
    const page = await openRoom(app);
    const held = Promise.withResolvers<void>();
    // Must be in place before sending. The upload waits here until the promise is resolved, which
    // leaves time to measure the row.
    await page.route(/AddComment/, (route) => held.promise.then(() => route.continue()));
    await pick(page, [file('poster.mp4', 'video/mp4', Uint8Array.from(await page.evaluate(recordVideo)))]);
    await send(page);
    const row = getRows(page).last();
    await expect(row.getByRole('button', {name: /poster\.mp4/}).first()).toBeVisible();
    const height = (await row.boundingBox())?.height;
    expect(height).toBeGreaterThan(300);
    await expect(row.locator('video')).toHaveAttribute('src', /^blob:/);
    held.resolve();
    await expect(row.locator('video')).toHaveAttribute('src', /^http/);
    // The height must be exactly the same after the change from the local video to the server's,
    // so that the chat doesn't jump.
    expect((await row.boundingBox())?.height).toBe(height);
});
