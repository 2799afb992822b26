import {imageSize} from 'image-size';
import {drawPreview, LONGEST_SIDE, MOST_PIXELS} from './drawPreview';
import type {StoredFile} from './FileStore';

export const PREVIEW_ENDING = '.1024.jpg';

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

function isDrawable({type, content}: StoredFile): boolean {
    const size = DRAWN_TYPE.test(type) ? measurePicture(content) : undefined;
    return type === 'application/pdf' || (!!size && size.width * size.height <= MOST_PIXELS);
}

const previews = new Map<string, Promise<Uint8Array | undefined>>();

/** A small JPEG of a picture or of a PDF's first page, made when it is first asked for. A locked or damaged file has none. */
export function getPreview(file: StoredFile): Promise<Uint8Array | undefined> {
    const preview = previews.get(file.fileID) ?? (isDrawable(file) ? drawPreview(file) : Promise.resolve(undefined));
    previews.set(file.fileID, preview);
    if (previews.size > KEPT_PREVIEWS) {
        previews.delete(previews.keys().next().value ?? '');
    }
    return preview;
}
