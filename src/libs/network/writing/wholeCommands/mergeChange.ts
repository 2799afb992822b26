import {isRecord} from '@/common/isRecord';
import {isEqual} from '@/korund';

type Fields = Readonly<Record<string, unknown>>;

/** What tells the entries of a list apart, the first that an entry has. People may change all else about it. */
const ENTRY_IDS = ['customUnitRateID', 'fieldID', 'internalID', 'id', 'email', 'dimension'];

function identify(entry: unknown): unknown {
    const idField = isRecord(entry) ? ENTRY_IDS.find((field) => entry[field] !== undefined && entry[field] !== '') : undefined;
    return isRecord(entry) ? (idField ? entry[idField] : JSON.stringify(entry)) : entry;
}

const byID = (entries: readonly unknown[]) => new Map(entries.map((entry) => [identify(entry), entry]));

/** Entries that somebody has removed stay away, those that are new come last, and the others stand where they stand now. */
function mergeLists(before: readonly unknown[], changed: readonly unknown[], now: readonly unknown[]): readonly unknown[] {
    const [old, own, current] = [byID(before), byID(changed), byID(now)];
    if (own.size < changed.length || current.size < now.length) {
        // Nobody can tell equal entries apart.
        return changed;
    }
    const kept = [...current].flatMap(([id, entry]) => {
        if (!own.has(id)) {
            return old.has(id) ? [] : [entry];
        }
        return [mergeChange(old.get(id), own.get(id), entry)];
    });
    return [...kept, ...[...own].flatMap(([id, entry]) => (old.has(id) || current.has(id) ? [] : [entry]))];
}

/** The choices of a report field lie in two lists, side by side. */
function joinChoices({values, disabledOptions}: Fields): unknown[] | undefined {
    return Array.isArray(values) && Array.isArray(disabledOptions) ? values.map((id, place) => ({id, isDisabled: !!disabledOptions[place]})) : undefined;
}

function mergeChoices(before: Fields, changed: Fields, now: Fields): Fields {
    const [own, current] = [joinChoices(changed), joinChoices(now)];
    const choices = own && current && mergeLists(joinChoices(before) ?? [], own, current).filter(isRecord);
    return choices ? {values: choices.map(({id}) => id), disabledOptions: choices.map(({isDisabled}) => isDisabled)} : {};
}

function mergeField(before: unknown, changed: unknown, now: unknown): unknown {
    // A whole entry that somebody has removed meanwhile doesn't come back with a change of one of its fields.
    return now === undefined && isRecord(before) && isRecord(changed) ? undefined : mergeChange(before, changed, now);
}

/**
 * Makes the change that leads from `before` to `changed` to what there is now. Where somebody else has changed the very same field, this
 * change holds.
 */
export function mergeChange(before: unknown, changed: unknown, now: unknown): unknown {
    if (isEqual(before, changed)) {
        return now;
    }
    if (isEqual(before, now)) {
        return changed;
    }
    if (Array.isArray(changed) && Array.isArray(now)) {
        return mergeLists(Array.isArray(before) ? before : [], changed, now);
    }
    if (!isRecord(changed) || !isRecord(now)) {
        return changed;
    }
    const old = isRecord(before) ? before : {};
    const fields = [...new Set([...Object.keys(now), ...Object.keys(changed)])];
    const merged = fields.map((field) => [field, mergeField(old[field], changed[field], now[field])] as const);
    return {...Object.fromEntries(merged.filter(([, value]) => value !== undefined)), ...mergeChoices(old, changed, now)};
}
