import type {ReactNode} from 'react';
import type {CONST} from '@/CONST';
import type {FileObject, ValueOf} from '@/types';

export type PickerCallbacks = {onPicked: (files: FileObject[]) => void; onCanceled?: () => void; onClosed?: () => void};

export type OpenPicker = (callbacks: PickerCallbacks) => void;

export type AttachmentPickerProps = {
    type?: ValueOf<typeof CONST.ATTACHMENT_PICKER_TYPE>;
    acceptedFileTypes?: readonly string[];
    fileLimit?: number;
    /** False for files that go through `useFilesValidation`, which names the damaged ones itself. */
    shouldValidateImage?: boolean;
    children: (picker: {openPicker: OpenPicker}) => ReactNode;
};
