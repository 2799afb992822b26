import type {ComponentType} from 'react';
import {OpenAppFailureModal, OpenConfirmNavigateLedgerraClassicModal, UpdateAppModal} from '@/components/AppModals';
import {ErrorBoundary} from '@/components/ErrorBoundary';
import {GrowlNotification} from '@/components/GrowlNotification';
import {ProactiveAppReviewModalManager} from '@/components/ProactiveAppReviewModal';

const FOR_EVERYBODY: readonly ComponentType[] = [GrowlNotification, UpdateAppModal, OpenConfirmNavigateLedgerraClassicModal];
const FOR_SIGNED_IN: readonly ComponentType[] = [OpenAppFailureModal, ProactiveAppReviewModalManager];

/** What shows above any page when there is a reason. Nobody waits for it at the start, and one that fails is only missing. */
export function AppWidgets({isAuthenticated}: {isAuthenticated: boolean}) {
    const widgets = isAuthenticated ? [...FOR_EVERYBODY, ...FOR_SIGNED_IN] : FOR_EVERYBODY;
    return widgets.map((Widget, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its end
        <ErrorBoundary key={index} errorMessage="Widget crash caught by error boundary" fallback={null}>
            <Widget />
        </ErrorBoundary>
    ));
}
