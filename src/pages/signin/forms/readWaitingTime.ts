export type WaitingTime = {days?: number; hours?: number; minutes?: number};

/** The server says as JSON text how long to wait before a number can be tried again. Nothing when there is no need to wait. */
export function readWaitingTime(message: string | undefined): WaitingTime | undefined {
    let content: unknown;
    try {
        content = JSON.parse(message || '{}');
    } catch {
        return undefined;
    }
    if (typeof content !== 'object' || content === null) {
        return undefined;
    }
    const values = new Map<string, unknown>(Object.entries(content));
    const read = (unit: string) => {
        const value = Number(values.get(unit));
        return value > 0 ? value : undefined;
    };
    const time = {days: read('days'), hours: read('hours'), minutes: read('minutes')};
    return time.days || time.hours || time.minutes ? time : undefined;
}
