import {cropOrRotateImage, type SavedPicture} from '@/platform/pictures';

/** Saves a HEIC picture as a new JPEG file. */
export function saveHeicAsJPEG(uri: string, name: string): Promise<SavedPicture> {
    return cropOrRotateImage(uri, [], {compress: 0.9, name});
}
