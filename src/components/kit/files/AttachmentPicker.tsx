/*
 * Gives its children an `openPicker` function and draws nothing itself. A call opens the
 * platform's file picker, then reports back through the callbacks passed with that call.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {pickFiles} from '@/platform/filePicker';
import type {FileObject, ValueOf} from '@/types';

/**
 * Callbacks belong to a single opening, so different buttons among the children can treat their
 * files differently.
 */
export type OpenPicker = (callbacks: {onPicked: (files: FileObject[]) => void; onCanceled?: () => void; onClosed?: () => void}) => void;

export type AttachmentPickerProps = {
    type?: ValueOf<typeof CONST.ATTACHMENT_PICKER_TYPE>;
    acceptedFileTypes?: readonly string[];
    fileLimit?: number;
    children: (picker: {openPicker: OpenPicker}) => ReactNode;
};

/** Hands its content a way to let the user choose files. */
export function AttachmentPicker({type = CONST.ATTACHMENT_PICKER_TYPE.FILE, acceptedFileTypes, fileLimit = 1, children}: AttachmentPickerProps) {
    const openPicker: OpenPicker = async ({onPicked, onCanceled, onClosed}) => {
        const files = await pickFiles({isImageOnly: type === CONST.ATTACHMENT_PICKER_TYPE.IMAGE, acceptedFileTypes, fileLimit});
        // Comes before the result in either case, and then exactly one of the other two follows.
        onClosed?.();
        if (files.length > 0) {
            onPicked(files);
        } else {
            onCanceled?.();
        }
    };
    return children({openPicker});
}
