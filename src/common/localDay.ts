import {tzOffset} from '@date-fns/tz';

const MINUTE_MS = 60_000;

/** A time whose UTC parts are what the clock of a zone shows. It is UTC's own for a zone that nobody here knows. */
export function toClockIn(timezone: string | undefined, time: number): number {
    const minutes = timezone ? tzOffset(timezone, new Date(time)) : 0;
    return time + (minutes || 0) * MINUTE_MS;
}

/** The day at a moment in a zone: "2026-01-31". */
export function getDayIn(timezone: string | undefined, time: number): string {
    return new Date(toClockIn(timezone, time)).toISOString().slice(0, 10);
}
