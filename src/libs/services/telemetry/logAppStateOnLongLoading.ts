import {Log, type LogParameters} from '@/libs/base/Log';

/** Reads what the app is doing: the path with its secrets masked, the session, the network and the request queues. */
type AppStateReader = () => LogParameters;

let readAppState: AppStateReader | undefined;

/** The layers that know this hand their reader down when the app starts. */
export function registerAppStateReader(reader: AppStateReader): void {
    readAppState = reader;
}

export function logAppStateOnLongLoading(extraLoadingContext: Readonly<Record<string, unknown>> | undefined, timeoutMs: number): void {
    Log.warn('ActivityIndicator has been shown for longer than expected', {timeoutMs, extraLoadingContext, appState: readAppState?.()});
}
