/*
 * Takes a snapshot of what the app is busy with, read at the moment of the call. `captureAppState`
 * gathers the route, the session flags and the network settings, and adds the result of
 * `captureRequestsQueueState`, which can also be called alone. Requests are reduced to their
 * commands and a few flags, so their parameters stay out of the snapshot.
 */
import {CONST} from '@/CONST';
import {maskPath} from '@/common/maskSecrets';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {isClientTheLeader} from '@/libs/network/ActiveClientManager';
import {isAuthenticating} from '@/libs/network/NetworkStore';
import * as PersistedRequests from '@/libs/network/queue/PersistedRequests';
import * as SequentialQueue from '@/libs/network/queue/SequentialQueue';
import * as MainQueue from '@/libs/network/sending/MainQueue';
import {getSession} from '@/libs/records/SessionUtils';
import type {ApiRequest} from '@/types';

/**
 * Requests without a command are left out, so the list can be shorter than the count beside it:
 * three requests, one of them without a command, give a count of 3 and two names.
 */
const commandsOf = (requests: readonly ApiRequest[]) => requests.flatMap(({command}) => (command ? [command] : []));

/** Which requests wait, and whether anything moves them. */
export function captureRequestsQueueState() {
    const mainRequests = MainQueue.getAll();
    const persistedRequests = PersistedRequests.getAll();
    const ongoing = PersistedRequests.getOngoingRequest();
    return {
        mainQueue: {pendingRequestsCount: mainRequests.length, queuedCommands: commandsOf(mainRequests)},
        sequentialQueue: {isRunning: SequentialQueue.isRunning(), isPaused: SequentialQueue.isPaused()},
        persistedRequests: {
            queuedRequestsCount: persistedRequests.length,
            queuedCommands: commandsOf(persistedRequests),
            ongoingRequestInfo: ongoing
                ? {command: ongoing.command, persistWhenOngoing: ongoing.persistWhenOngoing, isRollback: ongoing.isRollback}
                : undefined,
        },
        leaderInfo: {isClientLeader: isClientTheLeader()},
    };
}

function getCurrentPath(): string | undefined {
    try {
        // An empty path becomes `undefined`, the same result as for a route that cannot be read.
        return maskPath(Navigation.getActiveRoute()) || undefined;
    } catch {
        // The rest of the snapshot is of use without the path, so a failure to read the route must
        // not cost it.
        return undefined;
    }
}

/** What the app is doing, for whoever looks into a start or a spinner that takes too long. */
export function captureAppState() {
    const session = getSession() ?? {};
    // With no record in the store the empty object steps in: the status becomes `UNKNOWN` and the
    // other network fields are `undefined`. The session above is treated alike, and its flags then
    // read `false`.
    const network = Korund.get(KORUNDKEYS.NETWORK) ?? {};
    return {
        navigation: {currentPath: getCurrentPath()},
        session: {
            isSessionLoading: !!session.loading,
            isAuthenticatingWithShortLivedToken: !!session.isAuthenticatingWithShortLivedToken,
            isAuthenticatingFromNetworkStore: isAuthenticating(),
        },
        network: {
            networkStatus: network.networkStatus ?? CONST.NETWORK.NETWORK_STATUS.UNKNOWN,
            timeSkew: network.timeSkew,
            shouldForceOffline: network.shouldForceOffline,
            shouldSimulatePoorConnection: network.shouldSimulatePoorConnection,
            shouldFailAllRequests: network.shouldFailAllRequests,
        },
        requestQueues: captureRequestsQueueState(),
    };
}
