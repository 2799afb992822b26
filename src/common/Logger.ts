/** Extra values of a log line. A few callers have only a text to add. */
export type LogParameters = Record<string, unknown> | string;

export type LogLevel = 'info' | 'hmmm' | 'warn' | 'alert';

export type LogLine = {
    level: LogLevel;
    message: string;
    /** Milliseconds since the epoch, by the device's clock. */
    timestamp: number;
    parameters?: LogParameters;
};

/** What a packet carries to the server. `logPacket` is the JSON text of a list of lines. */
export type LogPacket = {
    logPacket: string;
    parameters?: unknown;
};

export type LoggerSettings = {
    /** Sends one packet. The logger doesn't wait for it, and a packet that fails is lost. */
    serverLoggingCallback: (logger: Logger, packet: LogPacket) => Promise<unknown>;
    /** Gets each line as it is written. */
    clientLoggingCallback: (message: string, extraData: LogParameters | undefined) => void;
    /** Sees the extra values of each line before anything keeps them, to take out what nobody may read. */
    cleanParameters?: (parameters: LogParameters) => LogParameters;
    /** Takes secrets out of the message, which may quote an error. */
    cleanMessage?: (message: string) => string;
    maxLogLinesBeforeFlush?: number;
    /** False keeps the lines from `clientLoggingCallback`. */
    isDebug: boolean;
};

const DEFAULT_MAX_LINES = 50;

/** JSON that never fails: a log line must not stop the code that writes it. */
function toText(lines: LogLine[]): string {
    try {
        return JSON.stringify(lines);
    } catch {
        const parents = new WeakSet<object>();
        return JSON.stringify(lines, (_key, value: unknown) => {
            if (typeof value === 'bigint') {
                return value.toString();
            }
            if (typeof value !== 'object' || value === null) {
                return value;
            }
            if (parents.has(value)) {
                return '[repeated]';
            }
            parents.add(value);
            return value;
        });
    }
}

/** Errors have no fields of their own to write, so their name and message are taken. */
function withReadableErrors(parameters: LogParameters): LogParameters {
    if (typeof parameters === 'string' || !Object.values(parameters).some((value) => value instanceof Error)) {
        return parameters;
    }
    return Object.fromEntries(
        Object.entries(parameters).map(([name, value]) => [name, value instanceof Error ? {name: value.name, message: value.message} : value]),
    );
}

/** Gathers lines and hands them over in packets. */
export class Logger {
    private lines: LogLine[] = [];

    private readonly settings: LoggerSettings;

    constructor(settings: LoggerSettings) {
        this.settings = settings;
    }

    /**
     * @param shouldSendNow sends everything gathered so far at once
     * @param isFlushOnly the line exists only to push out the ones before it: without any, it is not sent either
     */
    info(message: string, shouldSendNow = false, parameters: LogParameters = {}, isFlushOnly = false): void {
        if (isFlushOnly && !this.lines.length) {
            return;
        }
        this.add('info', message, parameters);
        if (shouldSendNow) {
            this.flush();
        }
    }

    /** Odd, but the app goes on. */
    hmmm(message: string, parameters: LogParameters = {}): void {
        this.add('hmmm', message, parameters);
    }

    warn(message: string, parameters: LogParameters = {}): void {
        this.add('warn', message, parameters);
    }

    /** Something that somebody has to look at: sent at once, with the lines that led to it. */
    alert(message: string, parameters: LogParameters = {}, shouldAddStack = true): void {
        const stack = shouldAddStack ? new Error(message).stack : undefined;
        this.add('alert', message, stack && typeof parameters !== 'string' ? {...parameters, stack} : parameters);
        this.flush();
    }

    /** For the person at this device only: never leaves it. */
    client(message: string): void {
        if (this.settings.isDebug) {
            this.settings.clientLoggingCallback(message, undefined);
        }
    }

    private add(level: LogLevel, givenMessage: string, parameters: LogParameters): void {
        const message = this.settings.cleanMessage?.(givenMessage) ?? givenMessage;
        const hasParameters = typeof parameters === 'string' ? parameters !== '' : Object.keys(parameters).length > 0;
        const readable = hasParameters ? withReadableErrors(parameters) : undefined;
        const cleaned = readable && this.settings.cleanParameters ? this.settings.cleanParameters(readable) : readable;
        this.lines.push({level, message, timestamp: Date.now(), ...(cleaned === undefined ? {} : {parameters: cleaned})});
        if (this.settings.isDebug) {
            this.settings.clientLoggingCallback(message, cleaned);
        }
        if (this.lines.length >= (this.settings.maxLogLinesBeforeFlush ?? DEFAULT_MAX_LINES)) {
            this.flush();
        }
    }

    private flush(): void {
        if (!this.lines.length) {
            return;
        }
        const lines = this.lines;
        this.lines = [];
        // Lines about a failed packet would make the next packet, which fails again: a lost packet stays quiet.
        new Promise((resolve) => {
            resolve(this.settings.serverLoggingCallback(this, {logPacket: toText(lines)}));
        }).catch(() => {});
    }
}
