import type {KorundUpdate} from '@/korund';
import type {ApiResponse, ReportAction} from '@/types';

/** Maps from account ID to null: merged into a record, they take these people out of it. */
export type ParticipantsToRemove = {
    settledPersonalDetails: Record<string, null>;
    redundantParticipants: Record<string, null>;
};

export type ChannelAuthorization = {auth: string; shared_secret?: string};

/**
 * What the network layer asks of the layers above it. They import this one, so it can't import them:
 * each hands its functions down with `registerNetworkHandlers` when the app starts.
 */
export type NetworkHandlers = {
    /** One attempt to sign in again with the stored credentials. True: there is a new token. Fails when the server gave no answer. */
    reauthenticateAttempt: (command: string) => Promise<boolean>;
    redirectToSignIn: (errorMessage?: string) => Promise<void>;
    signOutAndRedirectToSignIn: (
        shouldResetToHome?: boolean,
        shouldStashSession?: boolean,
        shouldSignOutFromVetus?: boolean,
        shouldForceUseStashedSession?: boolean,
    ) => Promise<void> | void;
    /** Without an update ID everything is fetched anew. */
    reconnectApp: (updateIDFrom?: number) => void;
    authenticatePusher: (socketID: string, channelName: string, callback: (error: Error | null, data: ChannelAuthorization) => void) => void;

    /** Sees what the server is about to change, and returns what has to be changed with it. */
    keepWordsOfLostChats: (updates: readonly KorundUpdate[]) => KorundUpdate[];
    prepareKorundDataForCleanUpOptimisticParticipants: (reportID: string) => ParticipantsToRemove | undefined;
    showReportActionNotification: (reportID: string, reportAction: ReportAction) => void;
    /** Whether somebody should be told of an action while the app is open. */
    shouldShowReportActionNotification: (reportID: string, reportAction: ReportAction | undefined, isFromPushNotification: boolean) => boolean;

    /** Marks that stay on the device. A timing that is sent would have an answer, whose timing would be sent, and so on. */
    markStart: (eventName: string) => void;
    markEnd: (eventName: string) => void;

    /** Sees each answer last. */
    monitorFraud: (command: string, response: ApiResponse | undefined) => void;
};

const handlers: Partial<NetworkHandlers> = {};

export function registerNetworkHandlers(given: Partial<NetworkHandlers>): void {
    Object.assign(handlers, given);
}

export function getNetworkHandlers(): Readonly<Partial<NetworkHandlers>> {
    return handlers;
}
