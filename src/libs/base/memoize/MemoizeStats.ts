/*
 * Measures how well a cache serves one function. Each call gets an entry from createEntry, fills
 * it while it runs and hands it back through save, which adds it to the running totals and
 * averages. While counting is off, createEntry gives out a shared entry that does nothing, so
 * callers need no check of their own. startMonitoring begins again from zero, and stopMonitoring
 * returns what has been counted.
 */
import {Log} from '@/libs/base/Log';

type EntryValues = {
    /** Milliseconds. */
    processingTime?: number;
    didHit?: boolean;
    cacheSize?: number;
};

export type MemoizeStatsEntry = {
    track: <Name extends keyof EntryValues>(name: Name, value: EntryValues[Name]) => void;
    trackTime: (name: 'processingTime', start: number, end?: number) => void;
    get: <Name extends keyof EntryValues>(name: Name) => EntryValues[Name];
    save: () => void;
};

export type MemoizeCounters = Pick<MemoizeStats, 'calls' | 'hits' | 'avgCacheTime' | 'avgFnTime' | 'cacheSize'>;

const INERT_ENTRY: MemoizeStatsEntry = {track: () => {}, trackTime: () => {}, get: () => undefined, save: () => {}};

/** Counts the calls of one function and how long they took. */
export class MemoizeStats {
    calls = 0;
    hits = 0;
    /** Milliseconds that an answer from the cache took on average. */
    avgCacheTime = 0;
    /** Milliseconds that a real call took on average. */
    avgFnTime = 0;
    cacheSize = 0;

    constructor(public isEnabled = false) {}

    createEntry(): MemoizeStatsEntry {
        if (!this.isEnabled) {
            return INERT_ENTRY;
        }
        // The values live in this closure, so calls that overlap or nest don't mix their numbers.
        const values: EntryValues = {};
        const entry: MemoizeStatsEntry = {
            track: (name, value) => {
                values[name] = value;
            },
            trackTime: (name, start, end = performance.now()) => {
                values[name] = end - start;
            },
            get: (name) => values[name],
            save: () => this.saveEntry(entry),
        };
        return entry;
    }

    saveEntry(entry: MemoizeStatsEntry) {
        // Counting may have been stopped since the entry was made.
        if (!this.isEnabled) {
            return;
        }
        const [didHit, processingTime, cacheSize] = [entry.get('didHit'), entry.get('processingTime'), entry.get('cacheSize')];
        // A call counts only when it is known both whether it hit and how long it took; the cache
        // size may be missing and is then taken as 0.
        if (didHit === undefined || processingTime === undefined) {
            Log.warn('MemoizeStats:saveEntry: Invalid entry', {didHit, processingTime, cacheSize});
            return;
        }
        this.cumulateEntry(entry);
    }

    private cumulateEntry(entry: MemoizeStatsEntry) {
        const processingTime = entry.get('processingTime') ?? 0;
        this.calls += 1;
        this.cacheSize = entry.get('cacheSize') ?? 0;
        if (entry.get('didHit')) {
            this.hits += 1;
            this.avgCacheTime = this.calculateCumulativeAvg(this.avgCacheTime, this.hits, processingTime);
        } else {
            this.avgFnTime = this.calculateCumulativeAvg(this.avgFnTime, this.calls - this.hits, processingTime);
        }
    }

    private calculateCumulativeAvg(average: number, count: number, value: number): number {
        // With an average of 2 over two calls, a third of 5 gives (2 * 2 + 5) / 3 = 3, so no list
        // of times is kept. The count must already include the new call.
        const result = (average * (count - 1) + value) / count;
        return Number.isFinite(result) ? result : average;
    }

    startMonitoring() {
        this.isEnabled = true;
        this.calls = 0;
        this.hits = 0;
        this.avgCacheTime = 0;
        this.avgFnTime = 0;
        this.cacheSize = 0;
    }

    stopMonitoring(): MemoizeCounters {
        this.isEnabled = false;
        // The totals stay in place until the next start sets them to zero.
        const {calls, hits, avgCacheTime, avgFnTime, cacheSize} = this;
        return {calls, hits, avgCacheTime, avgFnTime, cacheSize};
    }
}
