import {useEffect, useState} from 'react';
import {ConfirmModal} from '@/components/ConfirmModal';
import {useLocalize} from '@/hooks/useLocalize';
import {isUpdateAvailable} from '@/libs/Environment';
import {openAppUpdate} from '@/platform/appUpdate';

/** Tells once in a run that there is a newer version. */
export function UpdateAppModal({onSubmit = openAppUpdate}: {onSubmit?: () => void}) {
    const {translate} = useLocalize();
    const [isModalOpen, setIsModalOpen] = useState(false);

    useEffect(() => {
        isUpdateAvailable().then(setIsModalOpen, () => {
            // Nobody has to update because of a version that can't be read.
        });
    }, []);

    return (
        <ConfirmModal
            isVisible={isModalOpen}
            title={translate('baseUpdateAppModal.updateApp')}
            prompt={translate('baseUpdateAppModal.updatePrompt')}
            confirmText={translate('baseUpdateAppModal.updateApp')}
            cancelText={translate('common.cancel')}
            onConfirm={() => {
                onSubmit();
                setIsModalOpen(false);
            }}
            onCancel={() => setIsModalOpen(false)}
        />
    );
}
