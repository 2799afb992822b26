import {type FormType, RECORD_FIELDS} from './fields';
import {korundDataToString, stringToKorundData} from './values';

/**
 * The record with the values of the form that somebody has changed.
 *
 * @param opened the record as it was when the form was filled
 */
export function applyChanges(formType: FormType, record: object, opened: object, values: Readonly<Record<string, unknown>>): object {
    const changed: Record<string, unknown> = {...record};
    for (const [name, {type, isFixed}] of Object.entries(RECORD_FIELDS[formType])) {
        const before: unknown = Reflect.get(opened, name);
        const text = korundDataToString(values[name]);
        // A box that isn't ticked stands for no value too.
        const isSame = type === 'boolean' ? String(!!before) === text : korundDataToString(before) === text;
        if (isFixed || isSame || !(name in values)) {
            continue;
        }
        const value = text === '' ? undefined : stringToKorundData(text, type === 'date' ? 'string' : type);
        if (value === undefined) {
            delete changed[name];
        } else {
            changed[name] = value;
        }
    }
    return changed;
}
