/*
 * Loads the whole app afresh for one test device and hands back its modules together with the
 * actions a test asks for. The modules are required inside functions and run in an isolated
 * registry, so each call yields its own stores, queue and connection. The import above is of a
 * type only and loads nothing.
 */
import type {TestDisk} from './TestDisk';

/**
 * Must be called within an isolated registry, as loadApp does; elsewhere its requires would give
 * modules that are shared. The first modules are spread into one object, where a later export
 * replaces an earlier one of the same name, while the last ones keep a name of their own, such as
 * queue or channel.
 */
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
        setShouldForceOffline: (require('@/libs/network/connection/NetworkActions') as typeof import('@/libs/network/connection/NetworkActions'))
            .setShouldForceOffline,
        fetchUpdatesSinceLast: (require('@/libs/network/updates/gapRecovery') as typeof import('@/libs/network/updates/gapRecovery')).fetchUpdatesSinceLast,
        api: require('@/libs/network/API') as typeof import('@/libs/network/API'),
        connection: require('@/libs/network/connection/NetworkConnection') as typeof import('@/libs/network/connection/NetworkConnection'),
        channel: require('@/libs/network/Pusher') as typeof import('@/libs/network/Pusher'),
        channelManager: require('@/libs/network/Pusher/PusherConnectionManager') as typeof import('@/libs/network/Pusher/PusherConnectionManager'),
        queue: require('@/libs/network/queue/SequentialQueue') as typeof import('@/libs/network/queue/SequentialQueue'),
        updateID: require('@/libs/network/updates/lastUpdateID') as typeof import('@/libs/network/updates/lastUpdateID'),
    };
}

/**
 * Derived from the function, so a module added there is known to the tests without a second list.
 */
export type App = ReturnType<typeof loadWriteRoad>;

/** The app's own modules, loaded anew, so that several devices can run beside each other in one test. */
export function loadApp<Actions>(serverURL: string, {windowLock}: ReturnType<TestDisk['open']>, loadActions: () => Actions): {app: App; actions: Actions} {
    // The configuration reads its addresses when it is loaded.
    process.env.EXPO_PUBLIC_LEDGERRA_URL = serverURL;
    // Filled from inside the callback, which runs before isolateModules returns.
    let loaded: {app: App; actions: Actions} | undefined;
    jest.isolateModules(() => {
        // Comes before the app's modules are required. It writes the lock of this device's disk
        // over the exports of the platform module, so whatever loads afterwards in this registry
        // finds the lock in place, even if it copies the function while loading.
        Object.assign(require('@/platform/windowLock'), windowLock);
        loaded = {app: loadWriteRoad(), actions: loadActions()};
    });
    // Also narrows the type, since the compiler can't see that the callback has assigned the
    // variable.
    if (!loaded) {
        throw new Error('The modules of the app were not loaded.');
    }
    return loaded;
}
