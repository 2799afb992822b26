/*
 * Lets the user choose one document and hands it on in a uniform shape. `openPicker` asks the
 * platform's picker, takes the first file of its answer and ends in one of three ways: `onPicked`
 * with the normalized file, `onCanceled`, or a logged warning with an alert. An error thrown by
 * `onPicked` lands in the same `catch`.
 */
import type {ReactNode} from 'react';
import {Alert} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Log} from '@/libs/base/Log';
import {normalizeFileObject} from '@/libs/ui/files';
import {pickFiles} from '@/platform/filePicker';
import type {FileObject} from '@/types';

type PickerCallbacks = {onPicked: (file: FileObject) => void; onCanceled?: () => void};

type FilePickerProps = {
    /** As ".csv,.txt". A phone's picker offers all files. */
    acceptableFileTypes: string;
    children: (picker: {openPicker: (callbacks: PickerCallbacks) => Promise<void>}) => ReactNode;
};

const NAMELESS = 'spreadsheet';

/** A picker that was closed may say so as if it had failed. */
const CANCELED = 'OPERATION_CANCELED';

/** Hands its content a way to let the user choose a document. */
export function FilePicker({acceptableFileTypes, children}: FilePickerProps) {
    const {translate} = useLocalize();
    const openPicker = async ({onPicked, onCanceled}: PickerCallbacks) => {
        try {
            // ".csv,.txt" becomes `['csv', 'txt']`; blanks around a comma would stay.
            const [file] = await pickFiles({acceptedFileTypes: acceptableFileTypes.split(',').map((type) => type.replace('.', ''))});
            if (file) {
                // A size of 0 goes on as unknown, and `type` is set last so that the picker's own
                // value wins.
                onPicked({...(await normalizeFileObject({...file, name: file.name || NAMELESS, size: file.size || undefined})), type: file.type});
            } else {
                onCanceled?.();
            }
        } catch (error) {
            // `JSON.stringify` leaves out an error's `message` but keeps a `code` set on it. It
            // gives undefined for some values, hence `String`.
            if (String(JSON.stringify(error)).includes(CANCELED)) {
                onCanceled?.();
                return;
            }
            Log.warn('[FilePicker] No file could be chosen', {error: String(error)});
            Alert.alert(translate('filePicker.fileError'), (error instanceof Error && error.message) || translate('filePicker.errorWhileSelectingFile'));
        }
    };
    return children({openPicker});
}
