import type {LogEntry} from '@/types';

function toReadable(value: unknown): unknown {
    try {
        const text = typeof value === 'string' ? value : JSON.stringify(value);
        return /^\s*[[{]/.test(text) ? JSON.parse(text) : value;
    } catch {
        // A text that only begins like JSON, or values that go round in a circle.
        return typeof value === 'string' ? value : String(value);
    }
}

/** The lines of the debug console as records for a file. What they hold as JSON is written out. */
export function parseStringifiedMessages(lines: readonly LogEntry[]): (Omit<LogEntry, 'message'> & {message: unknown})[] {
    return lines.map((line) => ({
        ...line,
        message: toReadable(line.message),
        ...(line.extraData === undefined ? {} : {extraData: toReadable(line.extraData)}),
    }));
}
