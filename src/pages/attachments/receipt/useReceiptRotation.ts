import {useState} from 'react';
import {CONST} from '@/CONST';
import type {Attachment} from '@/components/attachments/viewers/types';
import {useLocalize} from '@/hooks/look/useLocalize';
import {replaceReceipt, setMoneyRequestReceipt} from '@/libs/actions/IOU';
import {getSession} from '@/libs/records/SessionUtils';
import {fetchImage} from '@/libs/services/fetchImage';
import {isLocalFile, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {Growl} from '@/libs/ui/Growl';
import {cropOrRotateImage} from '@/platform/pictures';

const QUARTER_TURN = 90;
const QUALITY = 0.95;

/** Turns the picture of a receipt and keeps the result in its place. */
export function useReceiptRotation(transactionID: string, isDraft: boolean) {
    const {translate} = useLocalize();
    const [isTurning, setIsTurning] = useState(false);

    const rotate = ({source, file: original}: Attachment) => {
        const {fileName, fileExtension} = splitExtensionFromFileName(original?.name ?? '');
        const format =
            fileExtension === 'png'
                ? {name: `${fileName}.png`, type: CONST.IMAGE_FILE_FORMAT.PNG}
                : {name: `${fileName}.jpg`, type: CONST.IMAGE_FILE_FORMAT.JPEG};
        setIsTurning(true);
        Promise.resolve(isLocalFile(source) ? source : fetchImage(source, getSession()?.encryptedAuthToken ?? ''))
            .then((uri) => cropOrRotateImage(uri, [{rotate: QUARTER_TURN}], {compress: QUALITY, ...format}))
            .then((file) =>
                isDraft ? setMoneyRequestReceipt(transactionID, file.uri, file.name, true, file.type) : replaceReceipt({transactionID, file, source: file.uri}),
            )
            .catch(() => Growl.error(translate('receipt.cannotRotate')))
            .finally(() => setIsTurning(false));
    };
    return {rotate, isTurning};
}
