// Draws previews in a thread of its own: plain JavaScript, since threads start without the server's compiler.
import {dirname, join} from 'node:path';
import {fileURLToPath} from 'node:url';
import {parentPort, workerData} from 'node:worker_threads';
import {createCanvas, loadImage} from '@napi-rs/canvas';
import {getDocument} from 'pdfjs-dist/legacy/build/pdf.mjs';

const {longestSide, mostPixels, quality} = workerData;
const standardFontDataUrl = join(dirname(fileURLToPath(import.meta.resolve('pdfjs-dist/package.json'))), 'standard_fonts/');

function createPaper({width, height}) {
    const canvas = createCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)));
    const context = canvas.getContext('2d');
    // What is transparent would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    return canvas;
}

async function drawPicture(content) {
    const picture = await loadImage(Buffer.from(content));
    const scale = Math.min(1, longestSide / Math.max(picture.width, picture.height));
    const canvas = createPaper({width: picture.width * scale, height: picture.height * scale});
    const context = canvas.getContext('2d');
    context.imageSmoothingQuality = 'high';
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    return canvas;
}

async function drawFirstPage(content) {
    const task = getDocument({data: new Uint8Array(content), standardFontDataUrl, maxImageSize: mostPixels, verbosity: 0});
    try {
        const page = await (await task.promise).getPage(1);
        const {width, height} = page.getViewport({scale: 1});
        const viewport = page.getViewport({scale: longestSide / Math.max(width, height)});
        const canvas = createPaper(viewport);
        await page.render({canvas, viewport}).promise;
        return canvas;
    } finally {
        await task.destroy();
    }
}

parentPort.on('message', async ({type, content}) => {
    try {
        const canvas = await (type === 'application/pdf' ? drawFirstPage(content) : drawPicture(content));
        parentPort.postMessage(await canvas.encode('jpeg', quality));
    } catch {
        // Locked or damaged
        parentPort.postMessage(undefined);
    }
});
parentPort.postMessage('ready');
