import {dirname, join} from 'node:path';
import type {Canvas} from '@napi-rs/canvas';
import {imageSize} from 'image-size';
import type {StoredFile} from './FileStore';

export const PREVIEW_ENDING = '.1024.jpg';

const LONGEST_SIDE = 1024;
const QUALITY = 82;
/** A small file can claim a size that fills all memory. */
const MOST_PIXELS = 100_000_000;
const KEPT_PREVIEWS = 200;
/** From this number on, a camera's note says that the picture lies on its side. */
const FIRST_TURNED_ORIENTATION = 5;
const DRAWN_TYPE = /^image\/(jpeg|png|webp|gif|avif)$/;

type Size = {width: number; height: number};

/** As it is shown, which is turned when the camera was. Nothing for what is no picture. */
export function measurePicture(content: Uint8Array): Size | undefined {
    try {
        const {width, height, orientation = 1} = imageSize(content);
        return orientation >= FIRST_TURNED_ORIENTATION ? {width: height, height: width} : {width, height};
    } catch {
        return undefined;
    }
}

/** Whether a chat does better with the preview. A GIF would stop moving in it. */
export const isWorthAPreview = (type: string, {width, height}: Size): boolean =>
    DRAWN_TYPE.test(type) && type !== 'image/gif' && Math.max(width, height) > LONGEST_SIDE && width * height <= MOST_PIXELS;

async function createPaper({width, height}: Size): Promise<Canvas> {
    const {createCanvas} = await import('@napi-rs/canvas');
    const canvas = createCanvas(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)));
    const context = canvas.getContext('2d');
    // What is transparent would turn black.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    return canvas;
}

async function drawPicture({type, content}: StoredFile): Promise<Canvas | undefined> {
    const size = DRAWN_TYPE.test(type) ? measurePicture(content) : undefined;
    if (!size || size.width * size.height > MOST_PIXELS) {
        return undefined;
    }
    const picture = await (await import('@napi-rs/canvas')).loadImage(Buffer.from(content));
    const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.width, picture.height));
    const canvas = await createPaper({width: picture.width * scale, height: picture.height * scale});
    const context = canvas.getContext('2d');
    context.imageSmoothingQuality = 'high';
    context.drawImage(picture, 0, 0, canvas.width, canvas.height);
    return canvas;
}

async function drawFirstPage({content}: StoredFile): Promise<Canvas> {
    const {getDocument} = await import('pdfjs-dist/legacy/build/pdf.mjs');
    const fonts = join(dirname(require.resolve('pdfjs-dist/package.json')), 'standard_fonts/');
    const task = getDocument({data: new Uint8Array(content), standardFontDataUrl: fonts, maxImageSize: MOST_PIXELS, verbosity: 0});
    try {
        const page = await (await task.promise).getPage(1);
        const {width, height} = page.getViewport({scale: 1});
        const viewport = page.getViewport({scale: LONGEST_SIDE / Math.max(width, height)});
        const canvas = await createPaper(viewport);
        // The library's types know only the browser's canvas, though in Node it works with this one.
        await page.render({canvas: canvas as unknown as HTMLCanvasElement, viewport}).promise;
        return canvas;
    } finally {
        await task.destroy();
    }
}

const previews = new Map<string, Promise<Uint8Array | undefined>>();

/** A small JPEG of a picture or of a PDF's first page, made when it is first asked for. A locked or damaged file has none. */
export function getPreview(file: StoredFile): Promise<Uint8Array | undefined> {
    const preview =
        previews.get(file.fileID) ??
        (file.type === 'application/pdf' ? drawFirstPage(file) : drawPicture(file)).then((canvas) => canvas?.encode('jpeg', QUALITY)).catch(() => undefined);
    previews.set(file.fileID, preview);
    if (previews.size > KEPT_PREVIEWS) {
        previews.delete(previews.keys().next().value ?? '');
    }
    return preview;
}
