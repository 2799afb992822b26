import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CollectionKey, isEqual, type KorundKey, type KorundStore} from '@/korund';

/** Records by their keys. */
export type Records = Record<string, unknown>;

const {COLLECTION, DERIVED: _derived, FORMS: _forms, ...PLAIN_KEYS} = KORUNDKEYS;

/** Records that tell how the device is getting on with its work, not what the person has. */
const BOOKKEEPING: readonly string[] = [
    KORUNDKEYS.ANSWERS_FOR_WINDOWS,
    KORUNDKEYS.AWAITED_ANSWERS,
    KORUNDKEYS.LAST_CLEARING,
    KORUNDKEYS.NETWORK,
    KORUNDKEYS.KORUND_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT,
    KORUNDKEYS.PERSISTED_REQUESTS,
    KORUNDKEYS.PERSISTED_ONGOING_REQUESTS,
    KORUNDKEYS.LOGS,
    KORUNDKEYS.EXPENSES_TO_JUDGE,
];

const MARK_FIELDS: readonly string[] = ['errors', 'errorFields'];
const PENDING_FIELDS: readonly string[] = ['pendingAction', 'pendingFields'];

export const fieldsOf = (value: unknown) => (isRecord(value) ? value : {});

/** A category may be called "toString", which every object has. */
const getOwn = (record: Record<string, unknown>, field: string) => (Object.hasOwn(record, field) ? record[field] : undefined);

/** An empty record or text says no more than an absent one. */
function isNothing(value: unknown): boolean {
    return isRecord(value) ? Object.values(value).every(isNothing) : value === undefined || value === null || value === '';
}

const hasFailed = (value: unknown) => MARK_FIELDS.some((field) => !isNothing(fieldsOf(value)[field]));

/** Every record of a store. */
export async function readRecords(store: KorundStore): Promise<Records> {
    const read = (key: string, isCollection: boolean) =>
        new Promise<unknown>((resolve) => {
            // Both forms of the options differ in their types only.
            const options = {key: key as CollectionKey<unknown>, waitForCollectionCallback: isCollection as true};
            const connection = store.connectWithoutView({
                ...options,
                callback: (value: unknown) => {
                    store.disconnect(connection);
                    resolve(value);
                },
            });
        });
    const plainKeys = Object.values<KorundKey<unknown> | string>(PLAIN_KEYS).filter((key) => !BOOKKEEPING.includes(key));
    const plain = await Promise.all(plainKeys.map(async (key) => ({[key]: await read(key, false)})));
    const collections = await Promise.all(Object.values<string>(COLLECTION).map((key) => read(key, true)));
    return Object.assign({}, ...plain, ...collections);
}

/**
 * Where records differ from what they should be, one line each, such as "report_7.total: -300, not -100".
 * Errors don't count, nor pending marks beside them, nor something new that stays to show its error.
 */
export function findDifferences(found: unknown, expected: unknown, path = ''): string[] {
    if (found === expected || (isNothing(found) && isNothing(expected)) || (expected === undefined && hasFailed(found))) {
        return [];
    }
    if (!isRecord(found) || !(isRecord(expected) || (expected === undefined && Object.values(found).every(isRecord)))) {
        return isEqual(found, expected) ? [] : [`${path}: ${JSON.stringify(found)}, not ${JSON.stringify(expected)}`];
    }
    const skipped = hasFailed(found) ? [...MARK_FIELDS, ...PENDING_FIELDS] : MARK_FIELDS;
    return Object.keys({...found, ...fieldsOf(expected)})
        .filter((field) => !skipped.includes(field))
        .flatMap((field) => findDifferences(getOwn(found, field), getOwn(fieldsOf(expected), field), path ? `${path}.${field}` : field));
}

/** Finds marks that stand either on a record or on fields of it. */
function findMarks(marks: readonly string[], records: unknown, path = ''): string[] {
    const [ofRecord, ofFields] = marks;
    return Object.entries(fieldsOf(records)).flatMap(([field, value]) => {
        const place = path ? `${path}.${field}` : field;
        if (field === ofFields) {
            return Object.entries(fieldsOf(value)).flatMap(([name, mark]) => (isNothing(mark) ? [] : `${place}.${name}`));
        }
        if (field === ofRecord) {
            return isNothing(value) ? [] : place;
        }
        return findMarks(marks, value, place);
    });
}

/** Where records show an error, such as "report_7.errorFields.reportName" or "reportActions_7.123.errors". */
export const findErrors = (records: unknown): string[] => findMarks(MARK_FIELDS, records);

/** Where records show that a change is on its way, in the same form. */
export const findPending = (records: unknown): string[] => findMarks(PENDING_FIELDS, records);
