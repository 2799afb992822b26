import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {ConnectionName} from '@/types';

type AccountingConnectionConfirmationModalProps = {
    integrationToConnect: ConnectionName;
    onConfirm: () => void;
    onCancel: () => void;
};

/** Asks before the present accounting system makes room for another one. */
export function AccountingConnectionConfirmationModal({integrationToConnect, onConfirm, onCancel}: AccountingConnectionConfirmationModalProps) {
    const {translate} = useLocalize();
    const connection = {connectionName: integrationToConnect};
    return (
        <ConfirmModal
            isVisible
            success
            title={translate('workspace.accounting.connectTitle', connection)}
            prompt={translate('workspace.accounting.connectPrompt', connection)}
            confirmText={translate('workspace.accounting.setup')}
            cancelText={translate('common.cancel')}
            onConfirm={onConfirm}
            onCancel={onCancel}
        />
    );
}
