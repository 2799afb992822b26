import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PersonalDetailsList} from '@/types';

// For code that is handed changed records instead of reading them in a computation.

const {COLLECTION} = KORUNDKEYS;

let displayNames = new Map<string, string | undefined>();
let lastPersonalDetails: PersonalDetailsList | undefined;

/** The reports that changed records belong to, each once. */
export function prepareReportKeys(keys: readonly string[]): string[] {
    const reportKeys = keys.map((key) =>
        key
            .replace(COLLECTION.REPORT_METADATA, COLLECTION.REPORT)
            .replace(COLLECTION.REPORT_ACTIONS, COLLECTION.REPORT)
            .replace(COLLECTION.REPORT_NAME_VALUE_PAIRS, COLLECTION.REPORT),
    );
    return [...new Set(reportKeys)];
}

/** Whether anybody is called otherwise than at the last call. Names of people stand in the names of reports. */
export function checkDisplayNamesChanged(personalDetails: PersonalDetailsList | undefined): boolean {
    if (!personalDetails || personalDetails === lastPersonalDetails) {
        return false;
    }
    const next = new Map(Object.entries(personalDetails).map(([accountID, details]) => [accountID, details?.displayName]));
    const previous = displayNames;
    displayNames = next;
    lastPersonalDetails = personalDetails;
    return next.size !== previous.size || [...next].some(([accountID, name]) => previous.get(accountID) !== name);
}
