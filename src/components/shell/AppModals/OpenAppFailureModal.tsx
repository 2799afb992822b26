/*
 * Shows a dialog with a single button while a stored flag says that opening the app has failed.
 * The component keeps no state of its own: the flag alone decides whether the dialog is visible,
 * and a retry, a cancel or a move to the background sets it to false.
 */
import {useCallback} from 'react';
import {CONST} from '@/CONST';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useAppState} from '@/hooks/app/useAppState';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openApp, setIsOpenAppFailureModalOpen} from '@/libs/actions/App';

function retryOpenApp(): void {
    // Cleared before the new attempt, so that nothing openApp may write to the flag is overwritten
    // from here.
    setIsOpenAppFailureModalOpen(false);
    openApp();
}

/** Shown when the data could not be loaded, however often the app has tried. */
export function OpenAppFailureModal() {
    const {translate} = useLocalize();
    const [isOpen] = useKorundWithSnapshot(KORUNDKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN);

    // Whoever comes back later finds the app as it is, not an old message.
    const closeInBackground = useCallback((state: string) => {
        // INACTIVE counts too, which iOS reports as early as the app switcher.
        if (state === CONST.APP_STATE.INACTIVE || state === CONST.APP_STATE.BACKGROUND) {
            setIsOpenAppFailureModalOpen(false);
        }
    }, []);
    useAppState({onAppStateChange: closeInBackground});

    return (
        <ConfirmModal
            isVisible={!!isOpen}
            title={translate('openAppFailureModal.title')}
            prompt={translate('openAppFailureModal.subtitle')}
            confirmText={translate('openAppFailureModal.refreshAndTryAgain')}
            shouldShowCancelButton={false}
            onConfirm={retryOpenApp}
            onCancel={() => setIsOpenAppFailureModalOpen(false)}
        />
    );
}
