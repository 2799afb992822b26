import {type ComponentType, useEffect, useState} from 'react';
import {ReportActionContextMenuPopover} from '@/components/chat/contextMenu/ReportActionContextMenuPopover';
import {EmojiPicker} from '@/components/emoji/EmojiPicker';
import {ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {GrowlNotification} from '@/components/kit/status/GrowlNotification';
import {OpenAppFailureModal, OpenConfirmNavigateLedgerraClassicModal, UnsentWordsModal, UpdateAppModal} from '@/components/shell/AppModals';
import {PriorityModeController} from '@/components/shell/PriorityMode';
import {ProactiveAppReviewModalManager} from '@/components/shell/ProactiveAppReviewModal';
import {useAutoUpdateTimezone} from '@/hooks/account/useAutoUpdateTimezone';
import {isUpdateAvailable} from '@/libs/base/Environment';
import {openAppUpdate} from '@/platform/appUpdate';

/** Tells once in a run that there is a newer version. */
function UpdateOffer() {
    const [updateAvailable, setUpdateAvailable] = useState(false);
    useEffect(() => {
        isUpdateAvailable().then(setUpdateAvailable, () => {
            // Nobody has to update because of a version that can't be read.
        });
    }, []);
    return updateAvailable ? <UpdateAppModal onSubmit={openAppUpdate} /> : null;
}

/** Shows nothing. It stands here because the first screen must not wait for it. */
function AutomaticTimezone() {
    useAutoUpdateTimezone();
    return null;
}

const FOR_EVERYBODY: readonly ComponentType[] = [GrowlNotification, UpdateOffer, OpenConfirmNavigateLedgerraClassicModal];
const FOR_SIGNED_IN: readonly ComponentType[] = [
    OpenAppFailureModal,
    ProactiveAppReviewModalManager,
    PriorityModeController,
    AutomaticTimezone,
    EmojiPicker,
    ReportActionContextMenuPopover,
    UnsentWordsModal,
];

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
