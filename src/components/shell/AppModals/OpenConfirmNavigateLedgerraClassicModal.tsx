/*
 * Asks before the user leaves for the classic app, then leaves in one of two ways. A stored flag
 * decides whether the dialog is visible. Both answers set it to false, and only the confirming one
 * goes on: in the hybrid app it closes this part of the app, elsewhere it opens the classic inbox
 * by link.
 */
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setIsOpenConfirmNavigateLedgerraClassicModalOpen} from '@/libs/actions/App';
import {closeNuvoApp} from '@/libs/actions/HybridApp';
import {openVetusLink} from '@/libs/actions/Link';

/** Offers to go on in the classic app, for what this one can't do yet. */
export function OpenConfirmNavigateLedgerraClassicModal() {
    const {translate} = useLocalize();
    const [isOpen] = useKorundWithSnapshot(KORUNDKEYS.IS_OPEN_CONFIRM_NAVIGATE_LEDGERRA_CLASSIC_MODAL_OPEN);

    const close = () => setIsOpenConfirmNavigateLedgerraClassicModalOpen(false);
    const goToClassicApp = () => {
        // The flag lives in the store, not in this component, so it has to be cleared before
        // leaving. Otherwise it would still be true afterwards.
        close();
        if (CONFIG.IS_HYBRID_APP) {
            closeNuvoApp({shouldSetNVP: true});
        } else {
            openVetusLink(CONST.VETUS_URLS.INBOX);
        }
    };

    return (
        <ConfirmModal
            isVisible={!!isOpen}
            title={translate('sidebarScreen.redirectToLedgerraClassicModal.title')}
            prompt={translate('sidebarScreen.redirectToLedgerraClassicModal.description')}
            confirmText={translate('exitSurvey.goToLedgerraClassic')}
            cancelText={translate('common.cancel')}
            onConfirm={goToClassicApp}
            onCancel={close}
        />
    );
}
