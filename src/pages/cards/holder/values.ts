import {CONST} from '@/CONST';
import {getCurrentAddress, getStreetLines, normalizeCountryCode} from '@/libs/model/PersonalDetailsUtils';
import type {Maybe, PrivatePersonalDetails} from '@/types';
import {PERSONAL_DETAILS_FORM_INPUT_IDS as INPUT_IDS, type PersonalDetailsForm} from '@/types/form';

const {ADDRESS, CONFIRM, DATE_OF_BIRTH, LEGAL_NAME, PHONE_NUMBER} = CONST.MISSING_PERSONAL_DETAILS_INDEXES.MAPPING;

/** What is asked, question by question. The second line of an address may stay empty. */
export const FIELDS = {
    name: [INPUT_IDS.LEGAL_FIRST_NAME, INPUT_IDS.LEGAL_LAST_NAME],
    dateOfBirth: [INPUT_IDS.DATE_OF_BIRTH],
    address: [INPUT_IDS.ADDRESS_LINE_1, INPUT_IDS.ADDRESS_LINE_2, INPUT_IDS.CITY, INPUT_IDS.STATE, INPUT_IDS.ZIP_POST_CODE, INPUT_IDS.COUNTRY],
    phoneNumber: [INPUT_IDS.PHONE_NUMBER],
} as const;

/** What was typed comes before what the server knows, even where it was emptied. */
export function getSubstepValues(details: Maybe<PrivatePersonalDetails>, draft: Maybe<Partial<PersonalDetailsForm>>): PersonalDetailsForm {
    const {street, city, state, zip, country} = normalizeCountryCode(getCurrentAddress(details)) ?? {};
    const [addressLine1, addressLine2] = getStreetLines(street);
    const {dob, legalFirstName, legalLastName, phoneNumber} = details ?? {};
    const stored = {legalFirstName, legalLastName, dob, phoneNumber, addressLine1, addressLine2, city, state, zipPostCode: zip, country};
    return Object.fromEntries(
        Object.entries(stored).map(([inputID, value]) => [inputID, draft?.[inputID as keyof typeof stored] ?? value ?? '']),
    ) as PersonalDetailsForm;
}

/** The first question without an answer; the summary when there is none. */
export function getInitialSubstep(values: PersonalDetailsForm): number {
    const questions = [
        [LEGAL_NAME, FIELDS.name],
        [DATE_OF_BIRTH, FIELDS.dateOfBirth],
        [ADDRESS, FIELDS.address.filter((inputID) => inputID !== INPUT_IDS.ADDRESS_LINE_2)],
        [PHONE_NUMBER, FIELDS.phoneNumber],
    ] as const;
    return questions.find(([, inputIDs]) => inputIDs.some((inputID) => !values[inputID]))?.[0] ?? CONFIRM;
}
