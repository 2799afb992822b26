import {useFilesValidation} from '@/components/kit/files/useFilesValidation';
import {useLocalize} from '@/hooks/look/useLocalize';
import {createLateModule} from '@/hooks/react/useLateModule';
import {cleanFileObject, getFileItems, getFilesFromClipboardEvent} from '@/libs/ui/files';
import {Growl} from '@/libs/ui/Growl';
import type {FileObject} from '@/types';

const moneyActions = createLateModule(() => import('@/libs/actions/IOU'));

/**
 * Makes a scanned expense of each file that is dropped or picked outside the scan step. The caller draws `validationElements`.
 *
 * @param reportID the chat or report that takes them. Without one they are for the workspace of the user, who is asked where that is not clear.
 */
export function useScanFiles(reportID?: string) {
    const {translate} = useLocalize();
    const {validateFiles, validationElements} = useFilesValidation(async (files) => {
        const actions = await moneyActions.load();
        if (actions) {
            actions.startScanWithFiles(files, reportID);
        } else {
            Growl.error(translate('attachmentPicker.errorWhileSelectingAttachment'));
        }
    });
    return {
        scanFiles: (files: readonly FileObject[]) => void validateFiles(files),
        scanDroppedFiles: (event: DragEvent) => void validateFiles(getFilesFromClipboardEvent(event).map(cleanFileObject), getFileItems(event)),
        validationElements,
    };
}
