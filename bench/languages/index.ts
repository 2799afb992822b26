import type {Page} from '@playwright/test';
import {startServer} from '../../server/testing';
import {getAppFolder} from '../getAppFolder';
import {meterWork} from '../lists';
import {type Measured, measureEvent} from '../measureEvent';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const MAYA = 'maya@example.com';
const ROUNDS = countRounds(5);
/** The browser keeps compiled code from the third visit on. */
const WARM_UP_STARTS = 4;

const LANGUAGES = [
    {name: 'English', locale: 'en', inbox: 'Inbox'},
    {name: 'Deutsch', locale: 'de', inbox: 'Posteingang'},
    {name: '日本語', locale: 'ja', inbox: '受信トレイ'},
] as const;

async function choose(page: Page, url: string, readWork: () => Promise<number>, {name, inbox}: (typeof LANGUAGES)[number]): Promise<Measured> {
    await page.goto(`${url}settings/preferences/language`);
    const option = page.getByTestId('LanguagePage').getByRole('option', {name});
    await option.waitFor();
    await page.waitForTimeout(1500);
    const measured = await measureEvent(page, readWork, 'pointerup', `[role=tab][aria-label^="${inbox}"]`, () => option.click());
    await page.waitForTimeout(700);
    return measured;
}

/** A start until the inbox has its rows, and the processor's share of it. */
async function start(page: Page, url: string): Promise<Measured> {
    await page.goto('about:blank');
    const readWork = await meterWork(page);
    const [before, begin] = [await readWork(), performance.now()];
    await page.goto(url, {waitUntil: 'commit'});
    await page.getByTestId('OptionRowLHN').first().waitFor();
    return {time: performance.now() - begin, work: (await readWork()) - before};
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, MAYA);
        const readWork = await meterWork(page);
        const switches = new Map<string, Measured[]>();
        const starts = new Map<string, Measured[]>();
        for (const language of [...LANGUAGES.slice(1), LANGUAGES[0]]) {
            const measured: Measured[] = [];
            for (let round = 0; round < ROUNDS; round++) {
                measured.push(await choose(page, server.url, readWork, language));
                await choose(page, server.url, readWork, LANGUAGES[language.locale === 'en' ? 1 : 0]);
            }
            switches.set(language.name, measured);
        }
        for (const language of LANGUAGES) {
            await choose(page, server.url, readWork, language);
            const measured: Measured[] = [];
            for (let round = -WARM_UP_STARTS; round < ROUNDS; round++) {
                const opened = await context.newPage();
                const one = await start(opened, server.url);
                measured.push(...(round >= 0 ? [one] : []));
                await opened.waitForTimeout(500);
                await opened.close();
            }
            starts.set(language.name, measured);
        }
        const figures = (measured: readonly Measured[] = []) => [median(measured.map(({time}) => time)), median(measured.map(({work}) => work))];
        printTable({
            title: `Languages in Chromium (medians of ${ROUNDS} rounds)`,
            columns: ['a switch to it', 'its work', 'a start in it', 'its work'],
            rows: LANGUAGES.map(({name}) => ({name, values: [...figures(switches.get(name)), ...figures(starts.get(name))].map(formatMs)})),
            notes: ['Goals: a switch within 300 ms, a start as quick as in English. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
