import type {PictureSize} from './types';

/** Fails for a file that is no picture. */
export function getSize(uri: string): Promise<PictureSize> {
    return new Promise((resolve, reject) => {
        const picture = new Image();
        // Browsers turn a picture upright themselves.
        picture.onload = () => resolve({width: picture.naturalWidth, height: picture.naturalHeight, rotation: 0});
        picture.onerror = () => reject(new Error('The browser cannot show this picture. The file may be damaged.'));
        picture.src = uri;
    });
}

export const getFileSize = async (uri: string): Promise<number> => (await (await fetch(uri)).blob()).size;
