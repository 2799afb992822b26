/** How a record's values stand in the fields of a form, and come back from there. */

export type ValueType = 'string' | 'number' | 'boolean' | 'object';

const EMPTY_TEXTS: readonly string[] = ['', 'undefined', 'null'];

/** An absent value, or what people type for one. */
export const isEmptyValue = (value: unknown): boolean =>
    value === undefined || value === null || (typeof value === 'string' && EMPTY_TEXTS.includes(value.trim()));

export const stringifyJSON = (record: unknown): string => JSON.stringify(record, null, 4) ?? '';

export const parseJSON = (text: string): unknown => JSON.parse(text);

export function korundDataToString(value: unknown): string {
    if (value === undefined || value === null) {
        return '';
    }
    return typeof value === 'object' ? stringifyJSON(value) : String(value);
}

export function stringToKorundData(text: string, type: ValueType): unknown {
    if (type === 'string') {
        return text;
    }
    if (isEmptyValue(text)) {
        return undefined;
    }
    if (type === 'number') {
        return Number(text);
    }
    return type === 'boolean' ? text.trim() === 'true' : parseJSON(text);
}
