import {useEffect, useEffectEvent, useState} from 'react';
import {shouldValidateFile} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {useFilesValidation} from '@/components/kit/files/useFilesValidation';
import {useLocalize} from '@/hooks/look/useLocalize';
import {addTempShareFile, addValidatedShareFile, clearShareData} from '@/libs/actions/Share';
import {validateImageForCorruption} from '@/libs/ui/files';
import {ShareIntakeModule} from '@/platform/incomingShares';
import type {ShareTempFile} from '@/types';
import {CORRUPTED, findSizeError, isAccepted, isText, type ShareError, showErrorAlert, toFileRecord, WRONG_TYPE} from './sharedItem';

async function findFault(item: ShareTempFile): Promise<ShareError | undefined> {
    if (item.mimeType.startsWith('image/')) {
        return validateImageForCorruption(toFileRecord(item)).then(
            () => undefined,
            () => CORRUPTED,
        );
    }
    return isText(item) ? undefined : findSizeError(item.content);
}

/** Takes the item that waits and stores it. It is checked while the user chooses where it goes. The caller draws `validationElements`. */
export function useShareIntake() {
    const {translate} = useLocalize();
    const [item, setItem] = useState<ShareTempFile>();
    // The gate hands nothing on once its page has gone, so a slow conversion never lands in the next share.
    const {validateFiles, validationElements} = useFilesValidation((files) => addValidatedShareFile(files));
    const refuse = useEffectEvent(([title, message]: ShareError) => showErrorAlert(translate(title), translate(message)));
    const convert = useEffectEvent((taken: ShareTempFile) => validateFiles([toFileRecord(taken)], [], {isValidatingReceipts: false}));

    useEffect(() => {
        let isOpen = true;
        clearShareData();
        // Or the picture of the share before would be sent while this one is converted.
        addValidatedShareFile([]);
        ShareIntakeModule.processFiles(async ([taken]) => {
            if (!isOpen) {
                return;
            }
            if (!taken || !isAccepted(taken)) {
                refuse(WRONG_TYPE);
                return;
            }
            addTempShareFile(taken);
            setItem(taken);
            const fault = await findFault(taken);
            if (isOpen && fault) {
                refuse(fault);
            } else if (isOpen && shouldValidateFile(taken)) {
                convert(taken);
            }
        });
        return () => {
            isOpen = false;
        };
    }, []);

    return {item, validationElements};
}
