/*
 * Shows the receipt of one expense in the attachment viewer and offers to replace, download,
 * delete or rotate it. The params decide which expense is read: a draft, a saved one, or a saved
 * one with the receipt chosen in a merge. From that expense follow the rights, the scan step that
 * a replacement leads to, and the addresses of the file. These in turn decide which buttons and
 * menu items the viewer gets. A receipt is shown either as a file or as a drawing, never as both.
 */
import {useEffect} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {resolveFileAddress} from '@/components/attachments/readAttachment';
import {getThumbnailAndImageURIs} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {useWaitingReceipt} from '@/components/attachments/receipts/useWaitingReceipt';
import {getAttachmentKind} from '@/components/attachments/viewers/getAttachmentKind';
import type {Attachment} from '@/components/attachments/viewers/types';
import {Button} from '@/components/kit/buttons/Button';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useDownloadAttachment} from '@/hooks/attachments/useDownloadAttachment';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {detachReceipt} from '@/libs/actions/IOU';
import {openReport} from '@/libs/actions/Report';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {canEditFieldOfMoneyRequest} from '@/libs/model/ReportUtils';
import {hasMissingLumireadFields, hasReceiptSource, isReceiptBeingScanned} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getMember} from '@/libs/records/getMember';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {Transaction} from '@/types';
import {AttachmentModalContainer} from '../viewer/AttachmentModalContainer';
import {CentredEReceipt} from './EReceiptPage';
import {useReceiptRotation} from './useReceiptRotation';

/**
 * Kept outside the component so that the hook gets the same array at each render.
 */
const ICONS = ['Camera', 'Download', 'Rotate'] as const;
const LABELS = CONST.SENTRY_LABEL.RECEIPT_MODAL;

/** With `action` it is the receipt of an expense that is being made. */
type Params = {reportID: string; transactionID: string; readonly?: string | boolean; mergeTransactionID?: string; action?: string; iouType?: string};

/**
 * A draft is looked up only among the drafts, even if a saved expense has the same ID. In a merge
 * the chosen receipt is laid over a copy, so the stored expense keeps its own; without a chosen
 * receipt the expense is returned as it is.
 */
function findExpense({transactionID, mergeTransactionID, action}: Params): Transaction | undefined {
    if (action) {
        return getMember(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, transactionID);
    }
    const transaction = getTransaction(transactionID);
    const chosenReceipt = getMember(KORUNDKEYS.COLLECTION.MERGE_TRANSACTION, mergeTransactionID)?.receipt;
    return transaction && chosenReceipt ? {...transaction, receipt: chosenReceipt} : transaction;
}

/** The address may name the expense's thread or its report. An expense that lies on no report has only the first. */
function findEntry({reportID, transactionID}: Params, transaction: Transaction | undefined) {
    // The first match wins: the report that the expense itself names, then the parent of the
    // report in the address, which helps if that is a thread, and last the address's report
    // itself.
    return [transaction?.reportID, getReport(reportID)?.parentReportID, reportID].map((id) => getIOUActionForReportID(id, transactionID)).find(Boolean);
}

/** The scan step for this receipt. */
function findScanStep(params: Params, transaction: Transaction | undefined) {
    const {action, iouType = CONST.IOU.TYPE.SUBMIT, reportID} = params;
    if (action) {
        return {action, iouType, reportID};
    }
    const entry = findEntry(params, transaction);
    // Editing needs the thread's ID, whichever report the address names. Say the entry is action 7
    // and its thread is report 20. An address with report 20 has 7 as its parent action, so 20 is
    // kept; an address with the expense's report 10 has another parent action, so childReportID
    // gives 20. If no ID is found there is no scan step, and replacing isn't offered.
    const threadID = entry?.reportActionID === getReport(reportID)?.parentReportActionID ? reportID : entry?.childReportID;
    return threadID ? {action: CONST.IOU.ACTION.EDIT, iouType, reportID: threadID} : undefined;
}

/**
 * Rotation has no right of its own: it goes by canReplace, because its result replaces the file.
 */
function getRights(params: Params, transaction: Transaction | undefined) {
    const {readonly, mergeTransactionID, action} = params;
    // From an address, readonly may come as text. Comparing the text "true" accepts both forms and
    // keeps the text "false", which is truthy, from locking the receipt.
    if (!transaction || String(readonly) === 'true' || mergeTransactionID) {
        return {canReplace: false, canDelete: false};
    }
    if (action) {
        // A tracked expense that is being moved keeps the receipt that it has.
        return {canReplace: action === CONST.IOU.ACTION.CREATE, canDelete: false};
    }
    const entry = findEntry(params, transaction);
    // Replacing and deleting are asked about separately, since the permission check gets to know
    // which of the two is meant.
    const canEdit = (isDeleting: boolean) => canEditFieldOfMoneyRequest(entry, CONST.EDIT_REQUEST_FIELD.RECEIPT, isDeleting);
    // A scan that has ended but left fields missing still counts as unread: such a receipt can be
    // replaced but not deleted.
    const isRead = !isReceiptBeingScanned(transaction) && !hasMissingLumireadFields(transaction);
    // Without its file a receipt that is being read would be read no further.
    return {canReplace: canEdit(false) && !isReceiptBeingScanned(transaction), canDelete: canEdit(true) && hasReceiptSource(transaction) && isRead};
}

export function TransactionReceiptModalContent({route: {params}}: {route: {params: Params}}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {isOffline} = useNetwork();
    const {showConfirmModal} = useConfirmModal();
    const {reportID, transactionID} = params;
    const isDraft = !!params.action;
    // The order matters here: the rights, the scan step and the addresses below are all worked out
    // from this expense.
    const transaction = useComputed(() => findExpense(params), [params]);
    const {canReplace, canDelete} = useComputed(() => getRights(params, transaction), [params, transaction]);
    const scanStep = useComputed(() => findScanStep(params, transaction), [params, transaction]);
    const uris = useWaitingReceipt(useComputed(() => getThumbnailAndImageURIs(transaction), [transaction]));
    const isLoading = useComputed(() => !!Korund.get(KORUNDKEYS.IS_LOADING_APP) || !!getReportMetadata(reportID)?.isLoadingInitialReportActions, [reportID]);
    // A file that is still on this device is read without the session's token; the same flag goes
    // into the attachment below.
    const download = useDownloadAttachment({isAuthTokenRequired: !uris.isLocalFile});
    const {rotate, isTurning} = useReceiptRotation(transactionID, isDraft);

    // A link may lead here before this device has ever seen the report.
    useEffect(() => {
        // A draft skips this, as its expense comes from the drafts and its scan step straight from
        // the params.
        if (!isDraft && !getReportMetadata(reportID)?.hasOnceLoadedReportActions) {
            openReport(reportID);
        }
    }, [isDraft, reportID]);

    // If uris carries a transaction, the receipt is drawn from its data. There is then no source
    // and no attachment, and with them the download item and the rotate button go as well.
    const source = uris.transaction ? undefined : resolveFileAddress(String(uris.image ?? ''));
    const receipt: Attachment | undefined = source
        ? {
              source,
              previewSource: resolveFileAddress(uris.thumbnail),
              file: {name: uris.filename},
              isAuthTokenRequired: !uris.isLocalFile,
              ownerID: transactionID,
          }
        : undefined;

    const askToDelete = async () => {
        const {action} = await showConfirmModal({
            title: translate('receipt.deleteReceipt'),
            prompt: translate('receipt.deleteConfirmation'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Closing the dialog in any other way leaves the receipt alone. On confirmation the viewer
        // is told to close before the receipt that it shows is detached.
        if (action === ModalActions.CONFIRM) {
            Navigation.goBack();
            detachReceipt(transactionID);
        }
    };
    const threeDotsMenuItems: PopoverMenuItem[] = [];
    // The right alone isn't enough: without a thread to edit in, there is no step to open.
    if (canReplace && scanStep) {
        threeDotsMenuItems.push({
            icon: icons.Camera,
            text: translate('common.replace'),
            onSelected: () => {
                Navigation.goBack();
                // The step leads back to the page beneath the viewer.
                runAfterInteractions(() => {
                    // Has to be read inside the callback. Read before the viewer has gone, the
                    // active route could still be the viewer's own, and the scan step would lead
                    // back to it.
                    const backTo = Navigation.getActiveRoute();
                    Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(scanStep.action, scanStep.iouType, transactionID, scanStep.reportID, backTo));
                });
            },
            shouldCallAfterModalHide: true,
            sentryLabel: LABELS.REPLACE_RECEIPT,
        });
    }
    // For a saved expense both conditions must hold: the device is online and the file is no
    // longer a local one. A draft's receipt can be downloaded regardless of either.
    if (receipt && (isDraft || (!isOffline && !uris.isLocalFile))) {
        threeDotsMenuItems.push({
            icon: icons.Download,
            text: translate('common.download'),
            onSelected: () => download(receipt),
            sentryLabel: LABELS.DOWNLOAD_RECEIPT,
        });
    }
    if (canDelete) {
        threeDotsMenuItems.push({
            icon: LedgerraIcons.Trashcan,
            text: translate('receipt.deleteReceipt'),
            onSelected: askToDelete,
            shouldCallAfterModalHide: true,
            sentryLabel: LABELS.DELETE_RECEIPT,
        });
    }
    // Only pictures can be turned, so a PDF gets no button. Offline, the button stays visible but
    // is disabled unless the file is local, because a remote picture has to be fetched before it
    // can be turned.
    const headerButtons = !!receipt && canReplace && getAttachmentKind(receipt) === 'image' && (
        <Button
            small
            icon={icons.Rotate}
            text={translate('receipt.rotate')}
            isLoading={isTurning}
            isDisabled={isOffline && !uris.isLocalFile}
            style={styles.mr2}
            onPress={() => rotate(receipt)}
        />
    );
    // Set in just the case in which receipt is undefined, so the container gets a drawing with an
    // empty list of attachments, or a file without a drawing.
    const drawing = !!uris.transaction && <CentredEReceipt transaction={uris.transaction} />;
    return (
        <AttachmentModalContainer
            contentProps={{
                attachments: receipt ? [receipt] : [],
                drawing,
                headerTitle: translate('common.receipt'),
                headerButtons,
                threeDotsMenuItems,
                isLoading,
            }}
        />
    );
}
