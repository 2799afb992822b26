import {createFileAddress} from '@/platform/localFiles';
import type {SavedPicture} from '@/platform/pictures';

const type = 'image/jpeg';

/** Only Safari reads the format itself. The decoder for the others is 3 MB. */
async function decode(blob: Blob): Promise<ImageBitmap> {
    try {
        return await createImageBitmap(blob);
    } catch {
        const {heicTo} = await import('heic-to/csp');
        return heicTo({blob, type: 'bitmap'});
    }
}

/** Saves a HEIC picture as a new JPEG file. */
export async function saveHeicAsJPEG(uri: string, name: string): Promise<SavedPicture> {
    const picture = await decode(await (await fetch(uri)).blob());
    const {width, height} = picture;
    const canvas = new OffscreenCanvas(width, height);
    canvas.getContext('2d')?.drawImage(picture, 0, 0);
    picture.close();
    const saved = await canvas.convertToBlob({type, quality: 0.9});
    return {uri: createFileAddress(saved), name, type, size: saved.size, width, height};
}
