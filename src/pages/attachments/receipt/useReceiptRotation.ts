/*
 * Fetches a receipt's picture if it is remote, turns it by a quarter and stores the new file on
 * the draft or the saved expense. The work is asynchronous, so the source is noted at the start
 * and compared before storing.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import type {Attachment} from '@/components/attachments/viewers/types';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {replaceReceipt, setMoneyRequestReceipt} from '@/libs/actions/IOU';
import {getMember} from '@/libs/records/getMember';
import {getSession} from '@/libs/records/SessionUtils';
import {getTransaction} from '@/libs/records/transactions';
import {fetchImage} from '@/libs/services/fetchImage';
import {isLocalFile, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {Growl} from '@/libs/ui/Growl';
import {cropOrRotateImage} from '@/platform/pictures';

/**
 * Each turn starts from the picture it is given, so two finished turns in a row add up to 180
 * degrees.
 */
const QUARTER_TURN = 90;
const QUALITY = 0.95;

/** Turns the picture of a receipt and keeps the result in its place. */
export function useReceiptRotation(transactionID: string, isDraft: boolean) {
    const {translate} = useLocalize();
    const [isTurning, setIsTurning] = useState(false);

    // A function rather than a value, so that each call reads the store at that moment. A value
    // taken at render would hide a change made during the turn.
    const readSource = () => (isDraft ? getMember(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, transactionID) : getTransaction(transactionID))?.receipt?.source;

    const rotate = ({source, file: original}: Attachment) => {
        const sourceAtStart = readSource();
        const {fileName, fileExtension} = splitExtensionFromFileName(original?.name ?? '');
        // Name and type are chosen together so that they agree: "scan.png" stays a PNG, while
        // "scan.webp" becomes "scan.jpg" with the JPEG type.
        const format =
            fileExtension === 'png'
                ? {name: `${fileName}.png`, type: CONST.IMAGE_FILE_FORMAT.PNG}
                : {name: `${fileName}.jpg`, type: CONST.IMAGE_FILE_FORMAT.JPEG};
        setIsTurning(true);
        // A local file skips the fetch, which is why it can be turned offline. A failure in any
        // step of the chain ends in the one message below, and isTurning is reset on success, on
        // failure and when the result is dropped.
        Promise.resolve(isLocalFile(source) ? source : fetchImage(source, getSession()?.encryptedAuthToken ?? ''))
            .then((uri) => cropOrRotateImage(uri, [{rotate: QUARTER_TURN}], {compress: QUALITY, ...format}))
            .then((file) => {
                // On a slow connection the receipt may have been replaced or deleted meanwhile.
                if (readSource() !== sourceAtStart) {
                    return;
                }
                if (isDraft) {
                    setMoneyRequestReceipt(transactionID, file.uri, file.name, true, file.type);
                } else {
                    replaceReceipt({transactionID, file, source: file.uri});
                }
            })
            .catch(() => Growl.error(translate('receipt.cannotRotate')))
            .finally(() => setIsTurning(false));
    };
    return {rotate, isTurning};
}
