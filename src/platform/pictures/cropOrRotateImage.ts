/*
 * Edits a picture through the native image library and describes the saved file. The steps are
 * queued on a context, rendered once, written to a file, and that file is adopted before its size
 * is read.
 */
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {CONST} from '@/CONST';
import {adoptFileAddress} from '@/platform/localFiles';
import {getFileSize} from './measure';
import type {PictureStep, SavedPicture, SaveOptions} from './types';

const DEFAULT_TYPE = 'image/jpeg';
const DEFAULT_NAME = 'fileName.jpg';

export function getSaveFormat(type: string | undefined): SaveFormat {
    switch (type) {
        case CONST.IMAGE_FILE_FORMAT.PNG:
            return SaveFormat.PNG;
        case CONST.IMAGE_FILE_FORMAT.WEBP:
            return SaveFormat.WEBP;
        // An absent type and any other type are saved as JPEG.
        default:
            return SaveFormat.JPEG;
    }
}

/** Applies the steps in their order and saves the result as a new file. */
export async function cropOrRotateImage(uri: string, steps: readonly PictureStep[], {compress, name, type}: SaveOptions): Promise<SavedPicture> {
    const context = ImageManipulator.manipulate(uri);
    // Each step works on the result of the one before, so a crop after a quarter turn counts its
    // pixels in the turned picture.
    for (const step of steps) {
        if ('rotate' in step) {
            context.rotate(step.rotate);
        } else if ('resize' in step) {
            // Only a width is given, and the height follows in proportion.
            context.resize(step.resize);
        } else {
            context.crop(step.crop);
        }
    }
    // Context and picture hold native memory, so each is released as soon as its work ends, even
    // when that work fails.
    const picture = await context.renderAsync().finally(() => context.release());
    const saved = await picture.saveAsync({compress, format: getSaveFormat(type)}).finally(() => picture.release());
    // Or the picture would be lost with the page while its request waits.
    await adoptFileAddress(saved.uri);
    return {
        uri: saved.uri,
        width: saved.width,
        height: saved.height,
        size: await getFileSize(saved.uri),
        type: type || DEFAULT_TYPE,
        name: name || DEFAULT_NAME,
    };
}
