import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {translateLocal, writeInSentence} from '@/libs/text/Localize';

const FIELDS: ReadonlyMap<string, PlainTranslationKey> = new Map([
    ['category', 'common.category'],
    ['defaultCategory', 'workspace.distanceRates.defaultCategory'],
    ['GL Code', 'workspace.categories.glCode'],
    ['rate', 'reportEvents.units.rate'],
    ['tag', 'common.tag'],
    ['unit', 'workspace.distanceRates.unit'],
]);

/** Words that records hold in English. */
const VALUES: ReadonlyMap<string, PlainTranslationKey> = new Map([
    ['billable', 'reportEvents.values.billable'],
    ['non-billable', 'reportEvents.values.nonBillable'],
    ['reimbursable', 'reportEvents.values.reimbursable'],
    ['non-reimbursable', 'reportEvents.values.nonReimbursable'],
    ['true', 'common.yes'],
    ['false', 'common.no'],
    [String(CONST.DISABLED_MAX_EXPENSE_VALUE), 'reportEvents.values.noLimit'],
    [CONST.POLICY.EXPENSE_LIMIT_TYPES.DAILY, 'reportEvents.values.perDay'],
    [CONST.POLICY.EXPENSE_LIMIT_TYPES.EXPENSE, 'reportEvents.values.perExpense'],
]);

const UNITS: ReadonlyMap<string, PlainTranslationKey> = new Map([
    [CONST.CUSTOM_UNITS.NAME_DISTANCE, 'reportEvents.units.distance'],
    [CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, 'reportEvents.units.perDiem'],
]);

/** What the log calls by the name of its field, in the reader's language. */
export function nameField(field: string): string {
    const key = FIELDS.get(field);
    return key ? writeInSentence(translateLocal(key)) : field;
}

/** What a field was changed to, where it can hold only a few words. Other values stay as they are. */
export function nameValue(value: string): string {
    const key = VALUES.get(value);
    return key ? translateLocal(key) : value;
}

export function nameUnit(customUnitName: string): string {
    const key = UNITS.get(customUnitName);
    return key ? translateLocal(key) : customUnitName;
}
