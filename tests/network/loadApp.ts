import type {TestDisk} from './TestDisk';

function loadWriteRoad() {
    return {
        ...(require('@/korund') as typeof import('@/korund')),
        ...(require('@/KORUNDKEYS') as typeof import('@/KORUNDKEYS')),
        ...(require('@/COMMANDS') as typeof import('@/COMMANDS')),
        ...(require('@/libs/network') as typeof import('@/libs/network')),
        ...(require('@/libs/actions/User') as typeof import('@/libs/actions/User')),
        ...(require('@/libs/records/readOnce') as typeof import('@/libs/records/readOnce')),
        ...(require('@/libs/records/buildFailureData') as typeof import('@/libs/records/buildFailureData')),
        OUTLINES: (require('@/libs/records/reportActionsOutline') as typeof import('@/libs/records/reportActionsOutline')).OUTLINES,
        Navigation: (require('@/libs/Navigation') as typeof import('@/libs/Navigation')).Navigation,
        connectReports: (require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')).connectReports,
        IntlStore: (require('@/languages/IntlStore') as typeof import('@/languages/IntlStore')).IntlStore,
        isOffline: (require('@/libs/network/NetworkStore') as typeof import('@/libs/network/NetworkStore')).isOffline,
        setShouldForceOffline: (require('@/libs/network/NetworkActions') as typeof import('@/libs/network/NetworkActions')).setShouldForceOffline,
        fetchUpdatesSinceLast: (require('@/libs/network/gapRecovery') as typeof import('@/libs/network/gapRecovery')).fetchUpdatesSinceLast,
        api: require('@/libs/network/API') as typeof import('@/libs/network/API'),
        connection: require('@/libs/network/NetworkConnection') as typeof import('@/libs/network/NetworkConnection'),
        channel: require('@/libs/network/Pusher') as typeof import('@/libs/network/Pusher'),
        channelManager: require('@/libs/network/PusherConnectionManager') as typeof import('@/libs/network/PusherConnectionManager'),
        queue: require('@/libs/network/SequentialQueue') as typeof import('@/libs/network/SequentialQueue'),
        updateID: require('@/libs/network/lastUpdateID') as typeof import('@/libs/network/lastUpdateID'),
    };
}

export type App = ReturnType<typeof loadWriteRoad>;

/** The app's own modules, loaded anew, so that several devices can run beside each other in one test. */
export function loadApp<Actions>(serverURL: string, {windowLock}: ReturnType<TestDisk['open']>, loadActions: () => Actions): {app: App; actions: Actions} {
    // The configuration reads its addresses when it is loaded.
    process.env.EXPO_PUBLIC_LEDGERRA_URL = serverURL;
    let loaded: {app: App; actions: Actions} | undefined;
    jest.isolateModules(() => {
        Object.assign(require('@/platform/windowLock'), windowLock);
        loaded = {app: loadWriteRoad(), actions: loadActions()};
    });
    if (!loaded) {
        throw new Error('The modules of the app were not loaded.');
    }
    return loaded;
}
