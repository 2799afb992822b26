import {ReimbursementAccountInputIDs} from '@/types/form';
import type {SubStepValues} from '../../form/values';

const {PERSONAL_INFO_STEP} = ReimbursementAccountInputIDs;
const {FIRST_NAME, LAST_NAME, DOB, SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE} = PERSONAL_INFO_STEP;

/** What is asked, question by question. */
export const FIELDS = {
    name: [FIRST_NAME, LAST_NAME],
    dateOfBirth: [DOB],
    ssn: [SSN_LAST_4],
    address: [STREET, CITY, STATE, ZIP_CODE],
} as const;

export const QUESTIONS = Object.values(FIELDS);

/** The first question without an answer; the summary when there is none. */
export function getInitialSubStepForPersonalInfo(values: SubStepValues<typeof PERSONAL_INFO_STEP>): number {
    const firstOpen = QUESTIONS.findIndex((inputIDs) => inputIDs.some((inputID) => values[inputID] === ''));
    return firstOpen < 0 ? QUESTIONS.length : firstOpen;
}
