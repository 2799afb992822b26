/*
 * Brings files from the picker, the clipboard and a drop together in one function, take, which
 * starts their check. When the check is done, the files either open in the attachment preview,
 * where confirming calls onSend, or become the receipt of an existing expense. Refs carry what the
 * later callbacks must know: whether a preview is open and which expense the checked files are
 * for. Receipts that are to become new expenses go another way, through the scan hook, which
 * brings validation elements of its own. The parent starts picking and pasting through the ref
 * handle.
 */
import {type Ref, useImperativeHandle, useRef} from 'react';
import {CONST} from '@/CONST';
import {useScanFiles} from '@/components/attachments/receipts/useScanFiles';
import {AttachmentPicker, type OpenPicker} from '@/components/kit/files/AttachmentPicker';
import {useFilesValidation} from '@/components/kit/files/useFilesValidation';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {createLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {hasReceipt} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {cleanFileObject, getFileItems, getFilesFromClipboardEvent} from '@/libs/ui/files';
import {Growl} from '@/libs/ui/Growl';
import {ROUTES} from '@/ROUTES';
import type {FileObject} from '@/types';
import {ComposerDropZones, type ReceiptZone} from './ComposerDropZones';
import {canScanInto, findReceiptTarget} from './receiptTarget';

/**
 * Fetched at the first need. Loading can yield nothing, which giveReceipt has to handle.
 */
const moneyActions = createLateModule(() => import('@/libs/actions/IOU'));

export type ComposerFilesHandle = {pick: () => void; paste: (event: ClipboardEvent) => void};

type ComposerFilesProps = {
    reportID: string;
    isTextTooLong: boolean;
    /** The user has seen the files and wants them sent. */
    onSend: (files: FileObject[]) => void;
    ref: Ref<ComposerFilesHandle>;
};

/**
 * Drops and pastes share this reader, so files from both are cleaned in the same way before they
 * are checked.
 */
const readFiles = (event: DragEvent | ClipboardEvent) => getFilesFromClipboardEvent(event).map(cleanFileObject);

function FileIntake({reportID, isTextTooLong, onSend, openPicker, ref}: ComposerFilesProps & {openPicker: OpenPicker}) {
    const {translate} = useLocalize();
    const {setCurrentAttachment} = useAttachmentModalContext();
    const receiptTarget = useComputed(() => findReceiptTarget(reportID), [reportID]);
    const {isRestrictedToPreferredPolicy} = usePreferredPolicy();
    const canScan = useComputed(() => canScanInto(reportID, isRestrictedToPreferredPolicy), [reportID, isRestrictedToPreferredPolicy]);
    const scan = useScanFiles(reportID);
    // A ref and not state, because only callbacks read it and nothing drawn depends on it.
    const isPreviewActive = useRef(false);
    /** Of the files that are being checked. Without one they are attachments. */
    const pendingTransactionID = useRef<string>(undefined);

    // The attachment is put into the context before navigating, so that the screen that opens
    // finds its files and callbacks there. A text over the limit still lets the user look at the
    // files but disables the send button.
    const showPreview = (files: FileObject[]) => {
        setCurrentAttachment({
            reportID,
            file: files,
            headerTitle: translate('reportActionCompose.sendAttachment'),
            onConfirm: onSend,
            onShow: () => {
                isPreviewActive.current = true;
            },
            onClose: () => {
                isPreviewActive.current = false;
            },
            shouldDisableSendButton: isTextTooLong,
        });
        Navigation.navigate(ROUTES.REPORT_ADD_ATTACHMENT.getRoute(reportID));
    };

    // Takes only the first file. If the actions did not load, or the file is missing or has no
    // uri, the user gets an error message and the expense keeps the receipt it has.
    const giveReceipt = async (transactionID: string, [file]: FileObject[]) => {
        const actions = await moneyActions.load();
        if (actions && file?.uri) {
            actions.replaceReceipt({transactionID, file: {...file, source: file.uri}, source: file.uri});
        } else {
            Growl.error(translate('attachmentPicker.errorWhileSelectingAttachment'));
        }
    };

    // The check hands back nothing but files, so the ref decides what becomes of them: with a
    // transaction ID they are a receipt, without one they go to the preview.
    const {validateFiles, validationElements} = useFilesValidation((files) =>
        pendingTransactionID.current ? giveReceipt(pendingTransactionID.current, files) : showPreview(files),
    );

    // Files that arrive while the preview is open are ignored. An accepted batch of attachments
    // writes undefined here, which also clears the ID left by an earlier receipt.
    const take = (files: FileObject[], items?: DataTransferItem[], transactionID?: string) => {
        // A drop that is turned down must not change what the files before it become.
        if (!isPreviewActive.current && validateFiles(files, items, {isValidatingReceipts: !!transactionID})) {
            pendingTransactionID.current = transactionID;
        }
    };

    useImperativeHandle(ref, () => ({
        pick: () => openPicker({onPicked: take}),
        paste(event) {
            // Office programs put a picture of the copied text beside it.
            const isText = ['text/plain', 'text/html'].every((type) => event.clipboardData?.types.includes(type));
            // Only a clipboard with both text types counts as text. One with text/html and a
            // picture but no text/plain still gives its files.
            const files = isText ? [] : readFiles(event);
            // The default paste is stopped only when there are files to take, so ordinary text
            // still reaches the editor.
            if (files.length > 0) {
                event.preventDefault();
                take(files);
            }
        },
    }));

    // An expense that can take a receipt comes first, then scanning into a new expense. If neither
    // is possible the result is undefined, and the attachment zone gets the whole area.
    const getReceiptZone = (): ReceiptZone | undefined => {
        if (!receiptTarget) {
            return canScan ? {title: translate('receipt.dropToScan'), onDrop: scan.scanDroppedFiles} : undefined;
        }
        return {
            title: translate(hasReceipt(receiptTarget) ? 'reportActionCompose.replaceReceipt' : 'reportActionCompose.addReceipt'),
            // An expense takes one receipt, so of three dropped files only the first is passed on.
            onDrop: (event) => take(readFiles(event).slice(0, 1), getFileItems(event), receiptTarget.transactionID),
        };
    };

    return (
        <>
            <ComposerDropZones onAttachmentDrop={(event) => take(readFiles(event), getFileItems(event))} receipt={getReceiptZone()} />
            {scan.validationElements}
            {validationElements}
        </>
    );
}

/** Takes the files that are picked, pasted or dropped in a chat through the check, and on to the last look before sending. */
export function ComposerFiles(props: ComposerFilesProps) {
    // The intake is a component of its own because the picker hands out openPicker only inside its
    // render function.
    return (
        <AttachmentPicker fileLimit={CONST.API_ATTACHMENT_VALIDATIONS.MAX_FILE_LIMIT} shouldValidateImage={false}>
            {({openPicker}) => <FileIntake {...props} openPicker={openPicker} />}
        </AttachmentPicker>
    );
}
