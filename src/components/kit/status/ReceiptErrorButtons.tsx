import {View} from 'react-native';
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
    const {source, filename} = error;
    if (!source) {
        return null;
    }
    const explain = () =>
        showConfirmModal({
            title: translate('iou.error.receiptFailureMessageShort'),
            prompt: translate('receipt.cannotRetry'),
            confirmText: translate('common.close'),
            shouldShowCancelButton: false,
        });
    return (
        <View style={[styles.flexRow, styles.gap2]}>
            <Button small text={translate('attachmentView.tryAgain')} onPress={() => handleRetryPress(error, () => onRetry?.(), explain)} />
            <Button small text={translate('common.download')} onPress={() => fileDownload(translate, source, filename)} />
        </View>
    );
}
