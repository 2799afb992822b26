import {createCanvas} from '@napi-rs/canvas';
import {INSPIRATION_ROOM_ID} from '../../server/demo/inspiration';
import {startServer} from '../../server/testing';
import {getAppFolder} from '../getAppFolder';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const ROUNDS = countRounds(7);
const [WIDTH, HEIGHT] = [4000, 3000];

/** Grainy, so that it is as heavy and as hard to decode as a photo. */
function drawPhoto(): Buffer {
    const canvas = createCanvas(WIDTH, HEIGHT);
    const context = canvas.getContext('2d');
    const pixels = context.createImageData(WIDTH, HEIGHT);
    for (let index = 0; index < pixels.data.length; index += 1) {
        pixels.data[index] = index % 4 === 3 ? 255 : (index / pixels.data.length) * 200 + Math.random() * 40;
    }
    context.putImageData(pixels, 0, 0);
    return canvas.toBuffer('image/jpeg', 85);
}

/** From the press on Send until a picked picture is drawn in its row. No upload gets through meanwhile. */
async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const buffer = drawPhoto();
        const page = await context.newPage();
        await signIn(page, server, 'maya@example.com');
        await page.goto(`${server.url}r/${INSPIRATION_ROOM_ID}`);
        await page.getByRole('article').last().waitFor();
        await page.route('**/api/Add*', () => {});

        const preview = page.getByTestId(/^attachment-modal-/);
        const times: number[] = [];
        for (let round = 0; round < ROUNDS; round += 1) {
            const name = `photo-${round}.jpg`;
            const chooser = page.waitForEvent('filechooser');
            await page.getByRole('button', {name: 'Add to this chat'}).click();
            await page.getByRole('menuitem', {name: 'Add attachment'}).click();
            await (await chooser).setFiles({name, mimeType: 'image/jpeg', buffer});
            await preview.locator('img').first().waitFor({state: 'attached'});
            // As long as somebody looks at it.
            await page.waitForTimeout(1000);
            const time = await preview.getByRole('button', {name: 'Send', exact: true}).evaluate(async (send: HTMLElement, label) => {
                const start = performance.now();
                send.click();
                while (!document.querySelector<HTMLImageElement>(`[role="article"] [aria-label="${label}"] img`)?.naturalWidth) {
                    await new Promise(requestAnimationFrame);
                }
                // The frame that shows it.
                await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
                return performance.now() - start;
            }, name);
            times.push(time);
            await preview.waitFor({state: 'detached'});
        }
        printTable({
            title: 'A picked picture in its row',
            columns: ['median', 'slowest'],
            rows: [{name: `12 megapixels, ${(buffer.length / 1e6).toFixed(1)} MB`, values: [formatMs(median(times)), formatMs(Math.max(...times))]}],
            notes: ['The median may be 200 ms.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
