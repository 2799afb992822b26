import {OpenAppFailureModal, OpenConfirmNavigateLedgerraClassicModal, UpdateAppModal} from '@/components/AppModals';
import {GrowlNotification} from '@/components/GrowlNotification';
import {ProactiveAppReviewModalManager} from '@/components/ProactiveAppReviewModal';

/** What shows above any page when there is a reason. Nobody waits for it at the start. */
export function AppWidgets({isAuthenticated}: {isAuthenticated: boolean}) {
    return (
        <>
            <GrowlNotification />
            <UpdateAppModal />
            <OpenConfirmNavigateLedgerraClassicModal />
            {isAuthenticated && (
                <>
                    <OpenAppFailureModal />
                    <ProactiveAppReviewModalManager />
                </>
            )}
        </>
    );
}
