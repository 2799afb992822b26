/*
 * Shows the scanned receipts as pages of the attachment viewer and lets the visible one be
 * deleted. The list is computed from the transaction drafts in the store, and the state holds the
 * ID of the shown draft, first taken from the route. Turning a page writes the new ID, from which
 * the page number is worked out again. A deletion asks first, then goes back, and removes the
 * draft last.
 */
import {useState} from 'react';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {removeScannedReceipt} from '@/libs/actions/IOU';
import {transactionDraftReceiptsViewSelector} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {AttachmentModalContainer} from '@/pages/attachments/viewer/AttachmentModalContainer';
import {LedgerraIcons} from '@/styles';

/** The receipts of a scan of several, to look through and to delete those that went wrong. */
export function ReceiptView({route: {params}}: {route: {params: {transactionID: string; backTo?: string}}}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const receipts = useComputed(() => transactionDraftReceiptsViewSelector(Korund.getAll(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT)), []);
    const [shownID, setShownID] = useState<string | undefined>(params.transactionID);
    // An ID that isn't in the list gives -1. Then `shown` is undefined, and the header has no
    // delete button.
    const page = receipts.findIndex(({transactionID}) => transactionID === shownID);
    const shown = receipts[page];

    // The ID is fixed at the press, so the answer to the question applies to the receipt that was
    // shown then, whatever page the state holds afterwards. Any answer but the confirmation leaves
    // both draft and page alone.
    const deleteReceipt = async (transactionID: string) => {
        const {action} = await showConfirmModal({
            title: translate('receipt.deleteReceipt'),
            prompt: translate('receipt.deleteConfirmation'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action === ModalActions.CONFIRM) {
            Navigation.goBack(params.backTo || undefined);
            // The page keeps its picture while it leaves.
            runAfterInteractions(() => removeScannedReceipt(transactionID));
        }
    };

    return (
        <AttachmentModalContainer
            contentProps={{
                attachments: receipts.map(({transactionID, source, filename}) => ({source: String(source), file: {name: filename}, ownerID: transactionID})),
                page,
                // The viewer speaks in page numbers and the state in IDs. A number outside the
                // list stores undefined, which leads to the same case of no shown receipt.
                setPage: (next) => setShownID(receipts[next]?.transactionID),
                headerTitle: translate('common.receipt'),
                headerButtons: !!shown && (
                    <Button
                        small
                        icon={LedgerraIcons.Trashcan}
                        text={translate('common.delete')}
                        style={styles.mr2}
                        onPress={() => deleteReceipt(shown.transactionID)}
                    />
                ),
            }}
        />
    );
}
