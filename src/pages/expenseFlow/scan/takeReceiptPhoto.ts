import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {resizeImageIfNeeded} from '@/libs/ui/files';
import {getPlatform} from '@/platform/appInfo';
import {removeCacheFile} from '@/platform/cacheFiles';
import type {CameraHandle} from '@/platform/camera';
import type {FileObject} from '@/types';
import {cropImageToAspectRatio} from './cropImageToAspectRatio';

/** Takes a photo, and gives what the preview showed of it as a file that can be sent. */
export async function takeReceiptPhoto(camera: CameraHandle, preview: {width: number; height: number}): Promise<FileObject> {
    const isMuted = Korund.get(KORUNDKEYS.NVP_MUTED_PLATFORMS)?.[getPlatform()];
    const {uri, orientation} = await camera.takePhoto({hasShutterSound: !isMuted});
    const filename = `receipt_${Date.now()}.jpeg`;
    const photo = {file: {uri, name: filename, type: CONST.IMAGE_FILE_FORMAT.JPEG}, filename, source: uri};
    const {file} = await cropImageToAspectRatio(photo, preview.width, preview.height, false, orientation);
    if (file !== photo.file) {
        // What stays behind takes room, and does no harm.
        removeCacheFile(uri).catch(() => {});
    }
    // Saved without loss, the photo of a good camera is more than the server takes.
    return resizeImageIfNeeded(file).catch(() => file);
}
