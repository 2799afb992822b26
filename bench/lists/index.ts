import {chromium, type Page} from '@playwright/test';
import {median, printTable} from '../table';

type Row = {line: string; value: number; unit: string};

const OPENINGS = 9;
const SEARCH_TEXT = 'taxi in amberley';
/** As a wheel turns, and as somebody drags the scroll bar. */
const SMALL_STEP = 120;
const SMALL_STEPS = 200;
const JUMPS = 80;

export const name = 'Selection list of 10,000 rows with a search field, in Chromium';

export type LongExample = {
    family: string;
    /** The button that opens it. */
    button: string;
    /** Selector of a row. */
    row: string;
};

const LONG_LIST: LongExample = {family: 'LongList', button: 'open-long-list', row: '[role=option]'};

export async function showClosed(page: Page, address: string, {family, button}: LongExample): Promise<void> {
    await page.goto(`${address}?family=${family}&theme=light&closed`);
    await page.getByTestId(button).waitFor();
    await page.waitForTimeout(300);
}

/** From the press until the rows have been painted. Without the list a single element takes its place, which shows what the measurement itself costs. */
export async function measureOpening(page: Page, {button, row}: LongExample, hasList = true): Promise<number> {
    return page.getByTestId(button).evaluate(
        async (opener: HTMLElement, {isPressed, selector}) => {
            const start = performance.now();
            const placeholder = document.createElement('div');
            placeholder.setAttribute('role', 'option');
            setTimeout(() => (isPressed ? opener.click() : document.body.append(placeholder)), 0);
            await new Promise<void>((resolve) => {
                const observer = new MutationObserver(() => {
                    if (document.querySelector(selector)) {
                        observer.disconnect();
                        resolve();
                    }
                });
                observer.observe(document.body, {childList: true, subtree: true});
            });
            await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve, 0)));
            placeholder.remove();
            return performance.now() - start;
        },
        {isPressed: hasList, selector: hasList ? row : '[role=option]'},
    );
}

/** Reads the processor's own time, which tells the same on a busy machine. */
export async function meterWork(page: Page): Promise<() => Promise<number>> {
    const session = await page.context().newCDPSession(page);
    await session.send('Performance.enable', {timeDomain: 'threadTicks'});
    return async () => ((await session.send('Performance.getMetrics')).metrics.find((metric) => metric.name === 'TaskDuration')?.value ?? 0) * 1000;
}

/** From each key until the results have been painted. */
export async function measureTyping(page: Page): Promise<number[]> {
    const input = page.getByTestId('selection-list-text-input');
    await input.click();
    // The page notes the times itself; a question for each key would disturb it.
    await input.evaluate((field) => {
        field.addEventListener(
            'keydown',
            () => {
                const start = performance.now();
                requestAnimationFrame(() =>
                    setTimeout(() => field.setAttribute('data-times', `${field.getAttribute('data-times') ?? ''} ${performance.now() - start}`), 0),
                );
            },
            {capture: true},
        );
    });
    for (const key of [...SEARCH_TEXT, ...Array<string>(SEARCH_TEXT.length).fill('Backspace')]) {
        await page.keyboard.press(key === ' ' ? 'Space' : key);
        await page.waitForTimeout(60);
    }
    const times = (await input.getAttribute('data-times'))?.trim().split(' ').map(Number) ?? [];
    return times;
}

/** Frames in which some part of the list shows no row. */
async function countBlankFrames(page: Page): Promise<{blank: number; frames: number}> {
    return page.getByRole('listbox').evaluate(
        async (list, {smallStep, smallSteps, jumps}) => {
            const viewport = list.parentElement?.parentElement;
            if (!viewport) {
                throw new Error('The list has no element that scrolls.');
            }
            const {left, top, height} = viewport.getBoundingClientRect();
            const hasRowAt = (part: number) => !!document.elementFromPoint(left + 200, top + height * part)?.closest('[role=option]');
            let blank = 0;
            const showAt = async (position: number) => {
                viewport.scrollTop = position;
                // The frame has been painted when the next message arrives.
                await new Promise((resolve) => {
                    requestAnimationFrame(() => {
                        const channel = new MessageChannel();
                        channel.port1.onmessage = resolve;
                        channel.port2.postMessage(0);
                    });
                });
                blank += [0.03, 0.25, 0.5, 0.75, 0.97].every(hasRowAt) ? 0 : 1;
            };
            for (let step = 0; step < smallSteps; step += 1) {
                await showAt(step * smallStep);
            }
            for (let jump = 0; jump < jumps; jump += 1) {
                await showAt((jump * 292_993) % (viewport.scrollHeight - height));
            }
            return {blank, frames: smallSteps + jumps};
        },
        {smallStep: SMALL_STEP, smallSteps: SMALL_STEPS, jumps: JUMPS},
    );
}

/** Drives the gallery's production build. */
export async function run(): Promise<Row[]> {
    const {buildGallery, serveGallery} = await import('../../scripts/lib/gallery.mjs');
    const {getLaunchOptions} = await import('../../scripts/lib/browser.mjs');
    if (!process.env.GALLERY_FOLDER) {
        const build = await buildGallery();
        if (build.code !== 0) {
            throw new Error(build.output);
        }
    }
    const gallery = await serveGallery();
    const browser = await chromium.launch(getLaunchOptions());
    try {
        const page = await browser.newPage({viewport: {width: 1280, height: 900}});
        // The tool that runs this file marks functions with a helper that the page does not have.
        await page.addInitScript('globalThis.__name = (marked) => marked');
        const readWork = await meterWork(page);

        const openings: number[] = [];
        const work: number[] = [];
        for (let round = 0; round < OPENINGS; round += 1) {
            await showClosed(page, gallery.address, LONG_LIST);
            const workBefore = await readWork();
            await measureOpening(page, LONG_LIST, false);
            const workWithout = await readWork();
            openings.push(await measureOpening(page, LONG_LIST));
            work.push((await readWork()) - workWithout - (workWithout - workBefore));
        }
        const keys = await measureTyping(page);
        await page.waitForTimeout(500);
        const {blank, frames} = await countBlankFrames(page);
        return [
            {line: `opening it, median of ${OPENINGS}`, value: median(openings), unit: 'ms'},
            {line: 'the work of the processor in that', value: median(work), unit: 'ms'},
            {line: `a key in the search field, median of ${keys.length}`, value: median(keys), unit: 'ms'},
            {line: 'the slowest key', value: Math.max(...keys), unit: 'ms'},
            {line: `frames with a blank place, of ${frames} while scrolling`, value: blank, unit: 'frames'},
        ];
    } finally {
        await browser.close();
        gallery.close();
    }
}

if (require.main === module) {
    run().then(
        (rows) =>
            printTable({
                title: name,
                columns: [''],
                rows: rows.map(({line, value, unit}) => ({name: line, values: [`${value.toFixed(unit === 'ms' ? 1 : 0)} ${unit}`]})),
            }),
        (error: unknown) => {
            console.error(error);
            process.exitCode = 1;
        },
    );
}
