/*
 * Checks the text of a field against a type, a table of values or the shape of a record, and
 * throws a `DebugError` when it doesn't fit. Lists and objects are parsed as JSON first and then
 * checked item by item. The validators let an empty value through, so whether a field is required
 * has to be decided by the caller. `describeError` turns whatever was caught into a text to show.
 */
import {isValid, parse} from 'date-fns';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {Translate} from '@/languages';
import {isEmptyValue, parseJSON} from './values';

export type TypeName = 'string' | 'number' | 'boolean' | 'object' | 'array';

/** Values that are allowed. A member can be a group of them. */
export type ConstantTable = Readonly<Record<string, unknown>>;

/** By its name, what a property has to be: a type, one of several, or one of the values of a table. */
export type PropertyTypes = Readonly<Record<string, TypeName | readonly TypeName[] | ConstantTable>>;

const {FNS_DB_FORMAT_STRING, FNS_FORMAT_STRING} = CONST.DATE;

/**
 * `satisfies` has the compiler check the names, while the wider type lets `includes` take a value
 * of unknown type.
 */
const TYPE_NAMES: readonly unknown[] = ['string', 'number', 'boolean', 'object', 'array'] satisfies TypeName[];

type Cause = {expectedValues?: string; expectedType?: string; propertyName?: string};
type ErrorKey = 'debug.invalidValue' | 'debug.missingValue' | 'debug.missingProperty' | 'debug.invalidProperty';

/** An error whose message is the key of a text, and its cause what the text takes. */
export class DebugError extends Error {
    constructor(
        readonly key: ErrorKey,
        override readonly cause?: Cause,
    ) {
        super(key, {cause});
    }
}

export function describeError(error: unknown, translate: Translate): string {
    // Errors from elsewhere, such as a failed JSON parse, have no key to translate and show their
    // own message.
    if (!(error instanceof DebugError)) {
        return error instanceof Error ? error.message : String(error);
    }
    const {expectedValues = '', expectedType = '', propertyName = ''} = error.cause ?? {};
    switch (error.key) {
        case 'debug.missingValue':
            return translate('debug.missingValue');
        case 'debug.missingProperty':
            return translate('debug.missingProperty', {propertyName});
        case 'debug.invalidProperty':
            return translate('debug.invalidProperty', {propertyName, expectedType});
        default:
            return translate('debug.invalidValue', {expectedValues});
    }
}

/**
 * Opens groups one level deep and gives everything as text: a table with 'a' and a group of 'b'
 * and 3 yields a, b and 3.
 */
const listAllowed = (table: ConstantTable): string[] =>
    Object.values(table).flatMap((value) => (isRecord(value) ? Object.values(value).map(String) : [String(value)]));

function describeType(type: unknown): string {
    if (Array.isArray(type)) {
        return type.join(' | ');
    }
    if (!isRecord(type)) {
        return String(type);
    }
    // Property types and tables are both plain records. One type name among the values is enough
    // to tell them apart: `note: 'string'` is described as a property, while a table of 0, 1 and 2
    // becomes `0 | 1 | 2`.
    const isMap = Object.values(type).some((one) => TYPE_NAMES.includes(one));
    const properties = Object.entries(type).map(([name, one]) => `${name}: ${describeType(one)}`);
    return isMap ? `{ ${properties.join(', ')} }` : listAllowed(type).join(' | ');
}

const refuse = (expectedValues: string) => new DebugError('debug.invalidValue', {expectedValues});
const ArrayError = (itemType: unknown) => refuse(`[${describeType(itemType)}]`);
const ObjectError = (types: PropertyTypes, keyType?: TypeName) => refuse(keyType ? `{ [${keyType}]: ${describeType(types)} }` : describeType(types));
export const NumberError = () => refuse('number | undefined');

/**
 * A property that isn't known has undefined as its type, which no result of `typeof` equals, so it
 * is refused.
 */
const isOfType = (value: unknown, type: unknown): boolean => (type === 'array' ? Array.isArray(value) : typeof value === type);

export function validateNumber(value: string): void {
    // 'ten' becomes NaN and is refused, as is 'Infinity'.
    if (!isEmptyValue(value) && !Number.isFinite(Number(value))) {
        throw NumberError();
    }
}

export function validateBoolean(value: string): void {
    if (!isEmptyValue(value) && value !== 'true' && value !== 'false') {
        throw refuse('true | false | undefined');
    }
}

export function validateDate(value: string): void {
    // The length has to match as well as the pattern. '2024-02-30' has the right length for a day
    // but is refused because there is no such day.
    const isDate = [FNS_DB_FORMAT_STRING, FNS_FORMAT_STRING].some((format) => value.length === format.length && isValid(parse(value, format, new Date(0))));
    if (!isEmptyValue(value) && !isDate) {
        throw refuse(FNS_DB_FORMAT_STRING);
    }
}

export function validateConstantEnum(value: unknown, table: ConstantTable): void {
    const allowed = listAllowed(table);
    // Only text can match: the number 1 is refused even if the table has a 1.
    if (!isEmptyValue(value) && !(typeof value === 'string' && allowed.includes(value))) {
        throw refuse([...allowed, 'undefined'].join(' | '));
    }
}

/** Each item is of the type, or a record with these properties, or one of the values of a table. */
export function validateArray(value: string, itemType: TypeName | ConstantTable): void {
    if (isEmptyValue(value)) {
        return;
    }
    const items = parseJSON(value);
    if (!Array.isArray(items)) {
        throw ArrayError(itemType);
    }
    for (const item of items) {
        // With a type name, each item is compared with that type. With a table, an item that is a
        // record has its properties checked, and any other item must equal one of the table's
        // values as it stands, so 1 and '1' differ.
        if (!isRecord(itemType)) {
            if (!isOfType(item, itemType)) {
                throw ArrayError(itemType);
            }
        } else if (isRecord(item)) {
            for (const [name, content] of Object.entries(item)) {
                // Looks at own properties only; otherwise `toString` would be found on the
                // prototype.
                const type = Object.hasOwn(itemType, name) ? itemType[name] : undefined;
                if (isRecord(type)) {
                    validateConstantEnum(String(content), type);
                } else if (Array.isArray(type) ? !type.some((one) => isOfType(content, one)) : !isOfType(content, type)) {
                    throw ArrayError(itemType);
                }
            }
        } else if (!Object.values(itemType).includes(item)) {
            throw ArrayError(itemType);
        }
    }
}

/** A record with these properties; with a key type, a map of such records. */
export function validateObject(value: string, types: PropertyTypes, keyType?: 'string' | 'number'): void {
    if (isEmptyValue(value)) {
        return;
    }
    const parsed = parseJSON(value);
    // JSON keys are text, so for number keys '5' passes and 'ben' does not.
    if (!isRecord(parsed) || (keyType === 'number' && Object.keys(parsed).some((key) => !Number.isFinite(Number(key))))) {
        throw ObjectError(types, keyType);
    }
    // Without a key type the object is itself the one record to check, so both shapes share the
    // loop.
    for (const record of keyType ? Object.values(parsed) : [parsed]) {
        if (!isRecord(record)) {
            throw ObjectError(types, keyType);
        }
        // Only the properties that are there get checked; a missing one is no fault.
        for (const [name, content] of Object.entries(record)) {
            const type = Object.hasOwn(types, name) ? types[name] : undefined;
            if (isRecord(type)) {
                validateConstantEnum(content, type);
            } else if (!isOfType(content, type)) {
                throw ObjectError(types, keyType);
            }
        }
    }
}
