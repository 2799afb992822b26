import {writePages} from '../../server/demo/writePages';
import {createID} from '../../server/records/builders';
import {findValue, startServer, TestClient} from '../../server/testing';
import type {Report} from '../../src/types';
import {getAppFolder} from '../getAppFolder';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const ROUNDS = countRounds(5);
const LINES = Array.from({length: 30}, (_, line) => `Line ${line + 1} of a page that is as full as that of a bank statement.`);
/** Each lies in a chat of its own, so that it has no neighbour that loads beside it. */
const FILES = [
    {pageCount: 2, room: '#design'},
    {pageCount: 200, room: '#open-studio'},
];

/** From the press on a PDF in a chat until its first page is drawn. */
async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const priya = new TestClient(server.url);
        await priya.signIn('priya@example.com');
        const reports = Object.values(findValue(await priya.send('OpenApp'), 'report_')) as Report[];
        const page = await context.newPage();
        await signIn(page, server, 'maya@example.com');

        const rows: Array<{name: string; values: string[]}> = [];
        for (const {pageCount, room} of FILES) {
            const reportID = reports.find(({reportName}) => reportName === room)?.reportID;
            const content = writePages(Array.from({length: pageCount}, (_, index) => [`Page ${index + 1}`, ...LINES]));
            await priya.send('AddComment', {
                reportID,
                reportActionID: createID(),
                file: new File([Buffer.from(content)], 'statement.pdf', {type: 'application/pdf'}),
            });
            await page.goto(`${server.url}r/${reportID}`);
            const times: number[] = [];
            let held = 0;
            for (let round = 0; round < ROUNDS; round += 1) {
                const time = await page.getByRole('button', {name: 'View attachment: statement.pdf'}).evaluate(async (tile: HTMLElement) => {
                    const start = performance.now();
                    tile.click();
                    while (!document.querySelector('[data-page="1"] canvas')) {
                        await new Promise(requestAnimationFrame);
                    }
                    return performance.now() - start;
                });
                times.push(time);
                await page.getByRole('document', {name: 'statement.pdf'}).evaluate((pages) => pages.scrollTo(0, pages.scrollHeight / 2));
                await page.locator(`[data-page="${pageCount / 2 + 1}"] canvas`).waitFor();
                held = await page.locator('[data-page]').count();
                await page.keyboard.press('Escape');
                await page.getByRole('document', {name: 'statement.pdf'}).waitFor({state: 'detached'});
            }
            rows.push({name: `${pageCount} pages`, values: [formatMs(median(times)), String(held)]});
        }
        printTable({
            title: 'Opening a PDF',
            columns: ['first page drawn', 'pages held in the middle'],
            rows,
            notes: ['The long one may take half as long again.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
