import {isRecord} from '@/common/isRecord';

/** The fields in which a record, or an entry at any depth of it, tells a person that something has failed. */
export const MARK_FIELDS: ReadonlySet<string> = new Set([
    'errors',
    'errorFields',
    // Domains have a place of its own for each
    'domainValidationError',
    'samlEnabledError',
    'samlMetadataError',
    'samlRequiredError',
    'technicalContactEmailErrors',
    'useTechnicalContactBillingCardErrors',
    'validateCodeError',
]);

export function hasContent(value: unknown): boolean {
    return isRecord(value) ? Object.values(value).some(hasContent) : value !== null && value !== undefined;
}

/** The fields for which `change` gives something. Nothing when there is none. */
function mapFields(record: Record<string, unknown>, change: (value: unknown, field: string) => unknown): Record<string, unknown> | undefined {
    const entries = Object.entries(record).map(([field, value]) => [field, change(value, field)] as const);
    const kept = entries.filter(([, value]) => value !== undefined);
    return kept.length ? Object.fromEntries(kept) : undefined;
}

/** The part of a change that sets or clears error marks. */
export function pickMarks(change: unknown): unknown {
    return isRecord(change) ? mapFields(change, (value, field) => (MARK_FIELDS.has(field) ? value : pickMarks(value))) : undefined;
}

/** The marks whose place is there in a record. On their own the others would be an error about nothing. */
export function keepMarksWithPlace(marks: unknown, record: unknown): unknown {
    if (!isRecord(marks) || !isRecord(record)) {
        return undefined;
    }
    return mapFields(marks, (value, field) => {
        if (MARK_FIELDS.has(field)) {
            return hasContent(value) ? value : undefined;
        }
        return keepMarksWithPlace(value, record[field]);
    });
}

/** A change without the entries that it marks as failed and that the record has lost since: somebody has dismissed them. */
export function withoutDismissed(change: unknown, record: unknown): unknown {
    if (!isRecord(change)) {
        return change;
    }
    if (!isRecord(record) && [...MARK_FIELDS].some((field) => hasContent(change[field]))) {
        return undefined;
    }
    return mapFields(change, (value, field) => (MARK_FIELDS.has(field) ? value : withoutDismissed(value, isRecord(record) ? record[field] : undefined)));
}
