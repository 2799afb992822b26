/*
 * Gives its children an `openPicker` function that goes straight to the browser's file choice,
 * without a menu of sources. `shouldValidateImage` is not read here.
 */
import {CONST} from '@/CONST';
import {pickFiles} from '@/platform/filePicker';
import type {AttachmentPickerProps, OpenPicker} from './types';

/** Hands its content a way to let the user choose files. */
export function AttachmentPicker({type = CONST.ATTACHMENT_PICKER_TYPE.FILE, acceptedFileTypes, fileLimit = 1, children}: AttachmentPickerProps) {
    const openPicker: OpenPicker = async ({onPicked, onCanceled, onClosed}) => {
        const files = await pickFiles({isImageOnly: type === CONST.ATTACHMENT_PICKER_TYPE.IMAGE, acceptedFileTypes, fileLimit});
        // Runs before either result, also when nothing was chosen.
        onClosed?.();
        if (files.length > 0) {
            onPicked(files);
        } else {
            onCanceled?.();
        }
    };
    return children({openPicker});
}
