// How long the markdown field takes to answer a key in a text of 10,000 characters, in Chromium.
import {chromium, type Locator} from '@playwright/test';
import {formatMs, median, printTable} from '../table';

const KEYS = 40;
const LENGTH = 10_000 - KEYS;
const SENTENCE = 'The hotel is *paid*, the taxi is _still open_; ask @maya@example.com or see example.com/rules. ';

const TEXTS = {
    'plain words, one paragraph': 'The hotel is paid and the taxi is still open. ',
    'formats, many lines': `${SENTENCE}\n`,
    'formats, one paragraph': SENTENCE,
    'every word formatted': '*one* _two_ `three` ',
};

/** From each key going down until the frame that shows it has been drawn. The keys go to the front, where they move all the rest. */
async function timeKeys(field: Locator, text: string): Promise<number[]> {
    await field.fill(text);
    await field.press('Control+Home');
    const times: number[] = [];
    for (let key = 0; key < KEYS; key++) {
        const watch = await field.evaluateHandle((element) => ({
            time: new Promise<number>((resolve) => {
                element.addEventListener(
                    'keydown',
                    ({timeStamp}) => {
                        element.addEventListener('input', () => requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp))), {
                            once: true,
                        });
                    },
                    {once: true},
                );
            }),
        }));
        await field.page().keyboard.press(key % 5 === 4 ? 'Space' : 'a');
        times.push(await watch.evaluate(({time}) => time));
    }
    return times.sort((a, b) => a - b);
}

async function main() {
    const {buildGallery, serveGallery} = await import('../../scripts/lib/gallery.mjs');
    const {getLaunchOptions} = await import('../../scripts/lib/browser.mjs');
    // A folder that is named has been built already.
    const build = process.env.GALLERY_FOLDER ? undefined : await buildGallery();
    if (build?.code) {
        throw new Error(build.output);
    }
    const gallery = await serveGallery();
    const browser = await chromium.launch(getLaunchOptions());
    try {
        const page = await browser.newPage();
        await page.goto(`${gallery.address}?family=MarkdownInputs`);
        const rows = [];
        for (const [name, piece] of Object.entries(TEXTS)) {
            const times = await timeKeys(page.getByRole('textbox', {name: 'Message'}), piece.repeat(LENGTH / 10).slice(0, LENGTH));
            rows.push({name, values: [formatMs(median(times)), formatMs(times[Math.floor(KEYS * 0.9)] ?? Number.NaN)]});
        }
        printTable({title: 'A key in a field of 10,000 characters', columns: ['median', 'nine in ten'], rows, notes: ['Two frames are 33 ms.']});
    } finally {
        await browser.close();
        gallery.close();
    }
}

main();
