/*
 * Shows an update prompt that is open from its first render and closes itself on either answer,
 * telling the parent only about a confirmation.
 */
import {useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';

/** Asks for an update, from when it is mounted until the first answer. */
export function UpdateAppModal({onSubmit}: {onSubmit?: () => void}) {
    const {translate} = useLocalize();
    // Nothing sets this back to true, so after an answer the prompt returns only with a new mount.
    const [isModalOpen, setIsModalOpen] = useState(true);

    return (
        <ConfirmModal
            isVisible={isModalOpen}
            title={translate('baseUpdateAppModal.updateApp')}
            prompt={translate('baseUpdateAppModal.updatePrompt')}
            confirmText={translate('baseUpdateAppModal.updateApp')}
            cancelText={translate('common.cancel')}
            onConfirm={() => {
                onSubmit?.();
                setIsModalOpen(false);
            }}
            onCancel={() => setIsModalOpen(false)}
        />
    );
}
