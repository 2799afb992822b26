/*
 * Shows the picture that belongs to an expense: the route of a measured trip, the receipt, or an
 * empty box that leads to the scan step. renderContent picks one of these in that order and leaves
 * an existing receipt to renderReceipt. A local PDF that fails to load is remembered in state, and
 * the message below the picture then tells of it in place of the error from the props.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getThumbnailAndImageURIs} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {PDFThumbnail} from '@/components/attachments/receipts/PDFThumbnail';
import {ReceiptImage} from '@/components/attachments/receipts/ReceiptImage';
import {ConfirmedRoute} from '@/components/expenses/maps/ConfirmedRoute';
import {ReceiptEmptyState} from '@/components/expenses/receipt/ReceiptEmptyState';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {PressableWithoutFocus} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ConfirmationForm} from '@/libs/model/ConfirmationUtils';
import {shouldShowReceiptEmptyState} from '@/libs/model/IOURequestUtils';
import {isDistanceRequest, isManualDistanceRequest, isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {MoneyRequestConfirmationListProps} from './types';

const {ACTION} = CONST.IOU;

type ConfirmationReceiptProps = MoneyRequestConfirmationListProps & {form: ConfirmationForm; didConfirm: boolean};

/** The map of a trip, the receipt, or the box to add one. */
export function ConfirmationReceipt(props: ConfirmationReceiptProps) {
    const {action, iouType, reportID, transaction, form, isReadOnly, didConfirm, shouldDisplayReceipt = true, receiptError} = props;
    const {transactionID} = transaction;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Holds the source that failed rather than a flag. Once the transaction gets another receipt
    // the two no longer match, and the message goes without any reset.
    const [unreadableSource, setUnreadableSource] = useState<string>();
    const source = transaction.receipt?.source;
    const box = [styles.moneyRequestImage, styles.mh5, styles.mv2, styles.border];

    const renderReceipt = () => {
        const {image, thumbnail, filename = '', isLocalFile, isThumbnail, fileExtension} = getThumbnailAndImageURIs(transaction);
        // A PDF that is still on the device is drawn by PDFThumbnail from the file itself. Without
        // a filename the empty default is tested.
        const isLocalPDF = isLocalFile && Str.isPDF(filename);
        // While editing, the receipt page of the transaction opens; otherwise the preview, which
        // also takes the action and the kind of expense.
        const route =
            action === ACTION.EDIT
                ? ROUTES.TRANSACTION_RECEIPT.getRoute(reportID, transactionID, isReadOnly)
                : ROUTES.MONEY_REQUEST_RECEIPT_PREVIEW.getRoute(reportID, transactionID, action, iouType);
        // The press is off when the receipt is not to be displayed, after confirmation, and for a
        // thumbnail, except that of a local PDF. The key on the PDF view mounts it anew when the
        // image changes, so that a new file does not inherit the state of the last one. An access
        // token is asked for only when there is a thumbnail and the file is not local.
        return (
            <PressableWithoutFocus
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('accessibilityHints.viewAttachment')}
                disabled={!shouldDisplayReceipt || didConfirm || (!isLocalPDF && isThumbnail)}
                onPress={() => Navigation.navigate(route)}
                style={box}
            >
                {isLocalPDF ? (
                    <PDFThumbnail key={image} previewSourceURL={String(image)} onLoadError={() => setUnreadableSource(source ?? undefined)} />
                ) : (
                    <ReceiptImage
                        source={thumbnail ?? image}
                        isThumbnail={isThumbnail}
                        fileExtension={fileExtension}
                        isAuthTokenRequired={!!thumbnail && !isLocalFile}
                        shouldUseFullHeight
                    />
                )}
            </PressableWithoutFocus>
        );
    };

    const renderContent = () => {
        // The route takes precedence over a receipt. A distance typed in by hand has no route to
        // draw and goes on to the checks below.
        if (isDistanceRequest(transaction) && !isManualDistanceRequest(transaction)) {
            return (
                <View style={box}>
                    <ConfirmedRoute transaction={transaction} shouldHaveBorderRadius={false} />
                </View>
            );
        }
        if (source) {
            return renderReceipt();
        }
        // A tracked expense is moved with the receipt that it has.
        const isSuppressed = !!isReadOnly || action !== ACTION.CREATE || isPerDiemRequest(transaction);
        // The route is built at the press, so the active route handed to the scan step is the one
        // of that moment.
        const addReceipt = () =>
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(action, iouType, transactionID, reportID, Navigation.getActiveRoute()));
        // When the empty state is not wanted the expression is false, and React renders nothing
        // for it.
        return (
            shouldShowReceiptEmptyState(iouType, action, form.policy, isSuppressed) && (
                <ReceiptEmptyState onPress={addReceipt} disabled={didConfirm} style={[styles.mh5, styles.mv2]} />
            )
        );
    };

    // The source is tested first, because without a receipt both it and the remembered value are
    // undefined and would count as equal.
    return (
        <>
            {renderContent()}
            <FormHelpMessage
                message={source && source === unreadableSource ? translate('confirmation.unreadablePDF') : receiptError}
                style={[styles.ph5, styles.mb2]}
            />
        </>
    );
}
