import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';

/** Tells why most chats have left the inbox, and how to get them back. */
export function FocusModeNotification({onClose}: {onClose: () => void}) {
    const {translate} = useLocalize();
    return (
        <ConfirmModal
            isVisible
            title={translate('priorityModePage.notice.title')}
            prompt={translate('priorityModePage.notice.prompt')}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={onClose}
            onCancel={onClose}
        />
    );
}
