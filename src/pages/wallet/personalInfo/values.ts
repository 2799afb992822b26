import {CONST} from '@/CONST';
import type {Maybe, WalletAdditionalDetails} from '@/types';
import {type WalletAdditionalDetailsForm, WalletAdditionalDetailsInputIDs} from '@/types/form';

const {LEGAL_FIRST_NAME, LEGAL_LAST_NAME, DOB, SSN, ADDRESS_STREET, ADDRESS_CITY, ADDRESS_STATE, ADDRESS_ZIP_CODE, PHONE_NUMBER} =
    WalletAdditionalDetailsInputIDs;
const {PERSONAL_INFO} = CONST.WALLET.SUBSTEP_INDEXES;

/** What is asked, question by question. */
export const FIELDS = {
    name: [LEGAL_FIRST_NAME, LEGAL_LAST_NAME],
    dateOfBirth: [DOB],
    address: [ADDRESS_STREET, ADDRESS_CITY, ADDRESS_STATE, ADDRESS_ZIP_CODE],
    phoneNumber: [PHONE_NUMBER],
    ssn: [SSN],
} as const;

export type PersonalInfo = Omit<WalletAdditionalDetailsForm, 'answer'>;

/** What was typed comes before what the server knows, even where it was emptied. */
export function getSubstepValues(draft: Maybe<Partial<PersonalInfo>>, stored: Maybe<WalletAdditionalDetails>): PersonalInfo {
    const inputIDs = Object.values(FIELDS).flat();
    return Object.fromEntries(inputIDs.map((inputID) => [inputID, draft?.[inputID] ?? stored?.[inputID] ?? ''])) as PersonalInfo;
}

/** The first question without an answer; the summary when there is none. */
export function getInitialSubstepForPersonalInfo(values: PersonalInfo): number {
    const questions = [
        [PERSONAL_INFO.LEGAL_NAME, FIELDS.name],
        [PERSONAL_INFO.DATE_OF_BIRTH, FIELDS.dateOfBirth],
        [PERSONAL_INFO.ADDRESS, FIELDS.address],
        [PERSONAL_INFO.PHONE_NUMBER, FIELDS.phoneNumber],
        [PERSONAL_INFO.SSN, FIELDS.ssn],
    ] as const;
    const firstOpen = questions.find(([, inputIDs]) => inputIDs.some((inputID) => !values[inputID]));
    return firstOpen?.[0] ?? PERSONAL_INFO.SSN + 1;
}
