import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, setUpdate} from '@/korund';
import type {Report} from '@/types';

const NEVER_REQUIRED: readonly string[] = Object.values(CONST.REPORT_VIOLATIONS_EXCLUDED_FIELDS);

/** Marks the fields of a report that still have to be filled in. */
export function getFieldViolationsKorundData({reportID, fieldList}: Report): {optimisticData: KorundUpdate[]; failureData: KorundUpdate[]} {
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_VIOLATIONS, reportID);
    const missing = Object.values(fieldList ?? {}).filter(({fieldID, value, defaultValue}) => !NEVER_REQUIRED.includes(fieldID) && !value && !defaultValue);
    return {
        optimisticData: [setUpdate(key, {fieldRequired: Object.fromEntries(missing.map(({fieldID}) => [fieldID, {}]))})],
        failureData: [setUpdate(key, null)],
    };
}
