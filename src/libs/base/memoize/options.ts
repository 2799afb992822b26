import {isEqual} from '@/korund';

export type KeyEquality = 'deep' | 'shallow' | ((left: unknown, right: unknown) => boolean);

export type MemoizeOptions<Parameters extends readonly unknown[]> = {
    /** How many results are kept. The one that was not asked for the longest goes first. */
    maxSize?: number;
    /** Only so many of the first arguments tell calls apart. The function gets all of them. */
    maxArgs?: number;
    /** How arguments are compared: by their whole content, or each by itself. */
    equality?: KeyEquality;
    /** Makes the key that calls are told apart by. */
    transformKey?: (parameters: readonly unknown[]) => unknown;
    /** For such arguments the function is called anew each time. */
    skipCache?: (parameters: Parameters) => boolean;
    /** Counts calls from the start. */
    monitor?: boolean;
    /** The name in the statistics, if not the function's own. */
    monitoringName?: string;
};

const DEFAULT_OPTIONS = {maxSize: 100, maxArgs: Number.POSITIVE_INFINITY, equality: 'deep', monitor: false} as const;

export function mergeOptions<Parameters extends readonly unknown[]>(options: MemoizeOptions<Parameters> = {}) {
    return {...DEFAULT_OPTIONS, ...options};
}

function isShallowEqual(left: unknown, right: unknown): boolean {
    if (Array.isArray(left) && Array.isArray(right)) {
        return left.length === right.length && left.every((item, index) => Object.is(item, right[index]));
    }
    return Object.is(left, right);
}

export function getEqualityComparator({equality}: {equality: KeyEquality}): (left: unknown, right: unknown) => boolean {
    if (typeof equality === 'function') {
        return equality;
    }
    return equality === 'shallow' ? isShallowEqual : isEqual;
}
