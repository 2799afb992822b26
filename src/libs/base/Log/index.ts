import {Logger, type LogPacket, type LogParameters} from '@/common/Logger';
import {maskSecrets} from '@/common/maskSecrets';
import {startTimer} from '@/common/timers';
import {getAppVersion, getPlatform} from '@/platform/appInfo';

export type {LogParameters} from '@/common/Logger';

const MAX_LOG_LINES_BEFORE_FLUSH = 150;

/** A quiet app still reports within this time. */
const FLUSH_INTERVAL_MS = 10 * 60 * 1000;

/** The complete parameters of the "Log" command. */
export type LogCommandParameters = LogPacket & {
    ledgerraCashAppVersion: string;
    shouldProcessImmediately: boolean;
    shouldRetry: boolean;
};

type LogReceivers = {
    /** Sends a packet to the server. The network layer hands it in, because it writes log lines itself. */
    send: (parameters: LogCommandParameters) => Promise<unknown>;
    /** Copies a packet's lines to the error-tracing service. */
    trace: (logPacket: string) => void;
    /** Offers one line to the debug console. */
    show: (message: string, extraData: LogParameters | undefined) => void;
};

const receivers: Partial<LogReceivers> = {};

/** What went wrong before the network was started. Where it never is, the first packets tell the most. */
const earlyPackets: LogCommandParameters[] = [];
const MAX_EARLY_PACKETS = 20;

/** Connects the logger with the layers above it. Until then lines are only gathered. */
export function registerLogReceivers(given: Partial<LogReceivers>): void {
    Object.assign(receivers, given);
    restartFlushTimer();
    for (const parameters of given.send ? earlyPackets.splice(0) : []) {
        given.send?.(parameters);
    }
}

let cancelFlushTimer = () => {};

function restartFlushTimer(): void {
    cancelFlushTimer();
    cancelFlushTimer = startTimer(() => {
        restartFlushTimer();
        Log.info('Flushing logs older than 10 minutes', true, {}, true);
    }, FLUSH_INTERVAL_MS);
}

function serverLoggingCallback(_logger: Logger, packet: LogPacket): Promise<unknown> {
    const parameters: LogCommandParameters = {
        ...packet,
        shouldProcessImmediately: false,
        shouldRetry: false,
        ledgerraCashAppVersion: `ledgerraCash[${getPlatform()}]${getAppVersion()}`,
    };
    if (packet.parameters) {
        parameters.parameters = JSON.stringify(packet.parameters);
    }
    receivers.trace?.(packet.logPacket);
    restartFlushTimer();
    if (!receivers.send && earlyPackets.length < MAX_EARLY_PACKETS) {
        earlyPackets.push(parameters);
    }
    return receivers.send?.(parameters) ?? Promise.resolve();
}

/**
 * The app's one logger. A message starts with its writer in brackets: `Log.info('[SequentialQueue] Pausing the queue')`.
 * Extra values go into the parameters: `Log.hmmm('[Pusher] Failed', {eventName})`.
 */
export const Log = new Logger({
    serverLoggingCallback,
    clientLoggingCallback: (message, extraData) => receivers.show?.(message, extraData),
    cleanMessage: maskSecrets,
    cleanParameters: maskSecrets,
    maxLogLinesBeforeFlush: MAX_LOG_LINES_BEFORE_FLUSH,
    isDebug: true,
});
