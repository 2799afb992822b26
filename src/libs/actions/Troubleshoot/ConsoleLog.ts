import {CONST} from '@/CONST';
import {maskSecrets} from '@/common/maskSecrets';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type LogParameters, registerLogReceivers} from '@/libs/base/Log';
import type {LogEntry} from '@/types';

/** The oldest lines go first. */
const MOST_LINES = 5000;

/** Lines come in bursts, and each write costs as much as all lines. */
const GATHERING_MS = 300;

let gathered: LogEntry[] = [];

/** Puts the last lines with the others. They wait for a moment otherwise. */
export function keepGathered(): void {
    const lines = gathered;
    gathered = [];
    if (lines.length > 0 && Korund.get(KORUNDKEYS.SHOULD_STORE_LOGS)) {
        Korund.set(KORUNDKEYS.LOGS, [...(Korund.get(KORUNDKEYS.LOGS) ?? []), ...lines].slice(-MOST_LINES));
    }
}

/** Keeps a line for the debug console. It is gone at the end of the app's run. */
export function addLog(line: LogEntry): void {
    gathered.push(line);
    if (gathered.length === 1) {
        startTimer(keepGathered, GATHERING_MS);
    }
}

export function setShouldStoreLogs(shouldStore: boolean): Promise<void> {
    return Korund.set(KORUNDKEYS.SHOULD_STORE_LOGS, shouldStore);
}

export function disableLoggingAndFlushLogs(): void {
    gathered = [];
    Korund.multiSet({[KORUNDKEYS.SHOULD_STORE_LOGS]: false, [KORUNDKEYS.LOGS]: null});
}

const showLine = (message: string, extraData: LogParameters | undefined) =>
    // What only this device sees is not cleaned by the logger, but these lines can be shared.
    addLog({time: new Date().toISOString(), level: CONST.DEBUG_CONSOLE.LEVELS.DEBUG, message: maskSecrets(message), extraData});

/** Copies the app's log lines to the debug console while they are to be kept. */
export function startConsoleLog(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.SHOULD_STORE_LOGS,
        callback: (shouldStore) => registerLogReceivers({show: shouldStore ? showLine : undefined}),
    });
}
