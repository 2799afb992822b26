/*
 * Defines the order of the company questions, finds where to resume them and shapes the answers
 * for sending. BusinessInfo uses the position in QUESTIONS as a step index, so the order of the
 * fields matters.
 */
import {CONST} from '@/CONST';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {isValidWebsite} from '@/libs/text/ValidationUtils';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {completeWebsite, type SubStepValues} from '../../form/values';

const {BUSINESS_INFO_STEP} = ReimbursementAccountInputIDs;
const {COMPANY_NAME, COMPANY_TAX_ID, COMPANY_WEBSITE, COMPANY_PHONE, STREET, CITY, STATE, ZIP_CODE, ...OTHERS} = BUSINESS_INFO_STEP;
const {INCORPORATION_TYPE, INCORPORATION_DATE, INCORPORATION_STATE, INCORPORATION_CODE, HAS_NO_CONNECTION_TO_CANNABIS} = OTHERS;

/** What is asked, question by question. The last one stands below the summary. */
export const FIELDS = {
    name: [COMPANY_NAME],
    taxID: [COMPANY_TAX_ID],
    website: [COMPANY_WEBSITE],
    phone: [COMPANY_PHONE],
    address: [STREET, CITY, STATE, ZIP_CODE],
    type: [INCORPORATION_TYPE],
    date: [INCORPORATION_DATE],
    state: [INCORPORATION_STATE],
    code: [INCORPORATION_CODE],
    confirmation: [HAS_NO_CONNECTION_TO_CANNABIS],
} as const;

export const QUESTIONS = Object.values(FIELDS);
/**
 * The index of the last of ten questions, which is 9.
 */
const SUMMARY = QUESTIONS.length - 1;

export type CompanyValues = SubStepValues<typeof BUSINESS_INFO_STEP>;

/** The first question without a good answer; the summary when there is none. */
export function getInitialSubStepForBusinessInfo(values: CompanyValues): number {
    // The website is tested in its completed form, as a mere beginning of an address is not an
    // answer. An address is open as soon as one of its four parts is empty.
    const isOpen = (inputIDs: (typeof QUESTIONS)[number]) =>
        inputIDs === FIELDS.website ? !isValidWebsite(completeWebsite(values.website)) : inputIDs.some((inputID) => values[inputID] === '');
    // The confirmation is left out of the search. With name and tax ID given but a bad website the
    // result is 2; with nothing open it is 9.
    const firstOpen = QUESTIONS.slice(0, SUMMARY).findIndex(isOpen);
    return firstOpen < 0 ? SUMMARY : firstOpen;
}

/** As the bank wants them. */
export function toCompanyAnswers({website, companyPhone, hasNoConnectionToCannabis, ...values}: CompanyValues) {
    // A phone number is read as a US one and sent in E.164 form; if it cannot be parsed it goes
    // out as typed, and an empty one stays empty.
    return {
        ...values,
        website: completeWebsite(website),
        companyPhone: companyPhone && (parsePhoneNumber(companyPhone, {regionCode: CONST.COUNTRY.US}).number?.e164 ?? companyPhone),
        // Unanswered it is an empty text.
        hasNoConnectionToCannabis: hasNoConnectionToCannabis || undefined,
    };
}
