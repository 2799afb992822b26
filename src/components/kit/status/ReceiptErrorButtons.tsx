import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {handleRetryPress} from '@/libs/actions/IOU';
import {fileDownload} from '@/libs/services/fileDownload';
import type {ReceiptError} from '@/types';

/** A receipt that didn't get through is sent again, or saved so that it isn't lost. */
export function ReceiptErrorButtons({error, onRetry}: {error: ReceiptError; onRetry?: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {source, filename, action, reason} = error;
    if (!source) {
        return null;
    }
    // Sent again to an expense that takes it no more, it would end in the same words
    const canRetry = !reason || action !== CONST.IOU.ACTION_PARAMS.REPLACE_RECEIPT;
    const explain = () =>
        showConfirmModal({
            title: translate('iou.error.receiptFailureMessageShort'),
            prompt: translate('receipt.cannotRetry'),
            confirmText: translate('common.close'),
            shouldShowCancelButton: false,
        });
    return (
        <View style={[styles.flexRow, styles.gap2]}>
            {canRetry && <Button small text={translate('attachmentView.tryAgain')} onPress={() => handleRetryPress(error, () => onRetry?.(), explain)} />}
            <Button small text={translate('common.download')} onPress={() => fileDownload(translate, source, filename)} />
        </View>
    );
}
