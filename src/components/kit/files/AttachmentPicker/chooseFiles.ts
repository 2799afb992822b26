/*
 * Picks files from one source and makes each ready for upload. Files are prepared side by side:
 * pictures are converted from HEIC if need be, resized and measured, and other files pass through
 * after the first step. Problems are shown to the user here, so the caller gets just the usable
 * files, or an empty list.
 */
import {Alert} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import {Log} from '@/libs/base/Log';
import {getDataForUpload, getImageResolution, getJPEGName, resizeImageIfNeeded, showCameraPermissionsAlert, verifyFileFormat} from '@/libs/ui/files';
import {PickError, type PickOptions, pickFiles} from '@/platform/filePicker';
import {saveHeicAsJPEG} from '@/platform/heic';
import type {FileObject} from '@/types';

const describe = (error: unknown) => (error instanceof Error ? error.message : 'An unknown error occurred');

/** The library may hand out a HEIC picture under the name of a JPEG, so the content decides. */
async function preparePicture(file: FileObject): Promise<FileObject> {
    const fileUri = file.uri ?? '';
    const isHeic = await verifyFileFormat({fileUri, formatSignatures: CONST.HEIC_SIGNATURES});
    // The conversion comes first, so the resizing gets a JPEG and not a HEIC picture.
    const picture = await resizeImageIfNeeded(isHeic ? await saveHeicAsJPEG(fileUri, getJPEGName(file)) : file);
    const resolution = await getImageResolution(picture);
    if (resolution.width <= 0 || resolution.height <= 0) {
        // Lands in the catch of `prepare`, which treats the picture as damaged.
        throw new Error('The picture has no size.');
    }
    // The measured size is spread last and replaces any size the file brought along.
    return {...picture, ...resolution};
}

/** What the user chooses on a phone, in that order and ready to be sent. Whatever goes wrong is told, and leaves the other files alone. */
export async function chooseFiles(options: PickOptions, shouldValidateImage: boolean, translate: Translate): Promise<FileObject[]> {
    const alert = (message: string) => Alert.alert(translate('attachmentPicker.attachmentError'), message);

    const prepare = async (chosen: FileObject): Promise<FileObject[]> => {
        // `alert` returns nothing, so after a failure `file` is undefined and the next check
        // yields an empty list.
        const file = await getDataForUpload(chosen).catch((error: unknown) => alert(describe(error)));
        if (!file || !Str.isImage(file.name ?? '')) {
            return file ? [file] : [];
        }
        try {
            return [await preparePicture(file)];
        } catch {
            // The unprepared file goes on, because the caller's own validation will judge it.
            if (!shouldValidateImage) {
                return [file];
            }
            alert(`${file.name}\n${translate('attachmentPicker.errorWhileSelectingCorruptedAttachment')}`);
            return [];
        }
    };

    try {
        // `Promise.all` keeps the order of choosing, and `flat` drops the failed ones: `[[a], [],
        // [c]]` becomes `[a, c]`.
        return (await Promise.all((await pickFiles(options)).map(prepare))).flat();
    } catch (error) {
        // A refused permission gets its own dialog and is not logged.
        if (error instanceof PickError && error.errorCode === 'permission') {
            showCameraPermissionsAlert(translate);
        } else {
            Log.warn(`Error during attachment selection: ${describe(error)}`);
            alert(translate('attachmentPicker.errorWhileSelectingAttachment'));
        }
        return [];
    }
}
