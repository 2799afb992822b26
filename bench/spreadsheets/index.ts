import {mkdtempSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import type {Page} from '@playwright/test';
import {strToU8} from 'fflate';
import {ACCOUNTANT, BAKERY_ID} from '../../server/demo/areas/coding';
import {startServer} from '../../server/testing';
import {buildOfficeWorkbook, buildText} from '../../tests/spreadsheets/files';
import {getAppFolder} from '../getAppFolder';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const ROWS = 50_000;
const ROUNDS = countRounds(5);

function buildCells(): string[][] {
    const rows = Array.from({length: ROWS}, (_, row) => [`Project ${row % 97}: Site ${row}`, String(4000 + row), 'true', `Note ${row % 13}`, `${row}`, 'x']);
    return [['Category', 'GL Code', 'Enabled', 'Note', 'Number', 'Mark'], ...rows];
}

/** Notes how long the page stood still between two frames. */
async function watchFrames(page: Page): Promise<() => Promise<number>> {
    await page.evaluate(() => {
        let last = performance.now();
        Reflect.set(window, 'longestFrame', 0);
        const note = (now: number) => {
            Reflect.set(window, 'longestFrame', Math.max(Reflect.get(window, 'longestFrame'), now - last));
            last = now;
            requestAnimationFrame(note);
        };
        requestAnimationFrame(note);
    });
    return () =>
        page.evaluate(() => {
            const longest = Reflect.get(window, 'longestFrame');
            Reflect.set(window, 'longestFrame', 0);
            return longest;
        });
}

async function measure(page: Page, address: string, name: string, content: Uint8Array) {
    // Handed over as a path: decoding the content in the page would count as the app's work
    const path = join(mkdtempSync(join(tmpdir(), 'spreadsheets-')), name);
    writeFileSync(path, content);
    const times: number[] = [];
    const frames: number[] = [];
    for (let round = -1; round < ROUNDS; round += 1) {
        await page.goto(address);
        const chooser = page.waitForEvent('filechooser');
        await page.getByRole('button', {name: 'Choose file'}).click();
        const readLongestFrame = await watchFrames(page);
        const picker = await chooser;
        await page.waitForTimeout(1000);
        await page.evaluate(() => {
            document.addEventListener('change', () => Reflect.set(window, 'start', performance.now()), {capture: true, once: true});
            const watch = () =>
                document.querySelector('[data-testid=ImportedCategoriesPage] [role=group]')
                    ? Reflect.set(window, 'time', performance.now() - Reflect.get(window, 'start'))
                    : requestAnimationFrame(watch);
            watch();
        });
        await readLongestFrame();
        await picker.setFiles(path);
        const time = await page.waitForFunction(() => Reflect.get(window, 'time'));
        // The sheet is still on its way to the disk
        await page.waitForTimeout(1000);
        if (round >= 0) {
            times.push(await time.jsonValue());
            frames.push(await readLongestFrame());
        }
    }
    return {name, values: [formatMs(median(times)), formatMs(median(frames)), formatMs(Math.max(...frames))]};
}

async function main(): Promise<void> {
    const cells = buildCells();
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, ACCOUNTANT);
        const address = `${server.url}workspaces/${BAKERY_ID}/categories/import`;
        printTable({
            title: `Reading a spreadsheet of ${ROWS} rows, in Chromium`,
            columns: ['until its columns show', 'longest frame', 'longest of all'],
            rows: [
                await measure(page, address, 'workbook.xlsx', buildOfficeWorkbook(cells)),
                await measure(page, address, 'table.csv', strToU8(buildText(cells, ','))),
            ],
            notes: ['Goals: 2 s, and no frame over 100 ms.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
