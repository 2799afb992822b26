/*
 * Reads what the form draft knows about the owners and derives the rest of the step from it: which
 * questions and papers apply, which one is still open, how much is owned together, and where to
 * resume. Answers are stored flat, under input names that getOwnerInputID builds from an owner's
 * key and a field, and getValuesForOwner gathers them into one object. The numbers of the
 * questions tie listSkippedQuestions, getOwnerQuestions and getInitialOwnerQuestion together. At
 * the end the same values are put into the form in which they are sent.
 */
import {CONST} from '@/CONST';
import {SafeString} from '@/common/SafeString';
import type {ACHData, Maybe} from '@/types';
import type {ReimbursementAccountForm, UploadedFiles} from '@/types/form';
import {findOwnerKey, getOwnerInputID, MOST_OWNERS, type OwnersState} from '../../owners/ownersState';
import {type Paper, type PaperInput, readPapers, takePapers} from '../papers/papers';

const {COUNTRY: COUNTRIES, CURRENCY} = CONST;
const {CURRENT_USER_KEY} = CONST.NON_USD_BANK_ACCOUNT;
const {SUBSTEP, BENEFICIAL_OWNER_DATA} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
/**
 * The rest pattern leaves out the names that aren't inputs: FULL_NAME and RESIDENTIAL_ADDRESS are
 * put together from several answers when the owners are sent.
 */
const {PREFIX: _prefix, FULL_NAME, RESIDENTIAL_ADDRESS, ...FIELDS} = BENEFICIAL_OWNER_DATA;
const {FIRST_NAME, LAST_NAME, NATIONALITY, OWNERSHIP_PERCENTAGE, DOB, STREET, CITY, STATE, ZIP_CODE, COUNTRY, SSN_LAST_4} = FIELDS;
const {PROOF_OF_OWNERSHIP, COPY_OF_ID, ADDRESS_PROOF, CODICE_FISCALE} = FIELDS;

/**
 * Which of the two lists a field is in decides how it is read, as uploaded files or as text. Both
 * lists are also used to forget an owner, so a field missing from them would stay behind in the
 * draft.
 */
const PAPER_FIELDS = [PROOF_OF_OWNERSHIP, COPY_OF_ID, ADDRESS_PROOF, CODICE_FISCALE] as const;
const TEXT_FIELDS = [...[FIRST_NAME, LAST_NAME, NATIONALITY, OWNERSHIP_PERCENTAGE, DOB], ...[SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE, COUNTRY]] as const;

export type OwnerField = (typeof PAPER_FIELDS)[number] | (typeof TEXT_FIELDS)[number] | typeof FULL_NAME | typeof RESIDENTIAL_ADDRESS;
export type OwnerValues = Record<(typeof TEXT_FIELDS)[number], string> & Record<(typeof PAPER_FIELDS)[number], UploadedFiles>;
type Draft = Maybe<Partial<ReimbursementAccountForm>>;

/** Each owner needs at least this much to be asked for. */
export const LEAST_PERCENTAGE = 25;
const ALL = 100;

/**
 * The result has a key for each text and paper field even without a draft. The cast is needed
 * because Object.fromEntries loses the names of the keys.
 */
export function getValuesForOwner(ownerKey: string, draft: Draft): OwnerValues {
    const read = (field: OwnerField) => draft?.[getOwnerInputID(ownerKey, field)];
    return {
        ...Object.fromEntries(TEXT_FIELDS.map((field) => [field, SafeString(read(field))])),
        ...Object.fromEntries(PAPER_FIELDS.map((field) => [field, readPapers(read(field))])),
    } as OwnerValues;
}

/** @param country that of the account */
export function getNeededDocumentsStatusForBeneficialOwner(currency: string, country: string, nationality: string) {
    // An empty nationality counts as foreign too, so the papers for an account in pounds are
    // listed until GB is chosen.
    const isForeignerInPounds = currency === CURRENCY.GBP && nationality !== COUNTRIES.GB;
    const proofCurrencies: readonly string[] = [CURRENCY.EUR, CURRENCY.AUD, CURRENCY.CAD];
    // For example, an account in euros in Italy needs proof of ownership, proof of address and the
    // codice fiscale, but one in Australian dollars in Australia only proof of ownership. The
    // codice fiscale goes by the country of the account, not by the owner's nationality.
    return {
        isProofOfOwnershipNeeded: proofCurrencies.includes(currency) || isForeignerInPounds,
        isCopyOfIDNeeded: isForeignerInPounds,
        isProofOfAddressNeeded: currency === CURRENCY.EUR || isForeignerInPounds,
        isCodiceFiscaleNeeded: country === COUNTRIES.IT,
    };
}

export type AccountPlace = {currency: string; country: string};

/** The papers that an owner has to show. */
export function listOwnerPapers(ownerKey: string, {currency, country}: AccountPlace, nationality: string): PaperInput[] {
    const needed = getNeededDocumentsStatusForBeneficialOwner(currency, country, nationality);
    const papers: ReadonlyArray<readonly [boolean, OwnerField, Paper]> = [
        [needed.isProofOfOwnershipNeeded, PROOF_OF_OWNERSHIP, 'proofOfOwnership'],
        [needed.isCopyOfIDNeeded, COPY_OF_ID, 'copyOfID'],
        [needed.isProofOfAddressNeeded, ADDRESS_PROOF, 'addressProof'],
        [needed.isCodiceFiscaleNeeded, CODICE_FISCALE, 'codiceFiscale'],
    ];
    return papers.flatMap(([isNeeded, field, paper]) => (isNeeded ? [{inputID: getOwnerInputID(ownerKey, field), paper}] : []));
}

/**
 * These numbers are positions in the array from getOwnerQuestions and in the rows of the summary.
 * A question added before them shifts all three.
 */
const SSN_QUESTION = 5;
const PAPERS_QUESTION = 6;
export const OWNER_SUMMARY = 7;

/** Questions that this owner isn't asked. */
export function listSkippedQuestions(ownerKey: string, place: AccountPlace, draft: Draft): number[] {
    const {nationality} = getValuesForOwner(ownerKey, draft);
    // A British owner of an account in pounds in Britain skips both, [5, 6]. A US national with
    // the same account skips nothing, being asked for the SSN digits and, as a foreigner, for
    // papers.
    return [...(nationality === COUNTRIES.US ? [] : [SSN_QUESTION]), ...(listOwnerPapers(ownerKey, place, nationality).length > 0 ? [] : [PAPERS_QUESTION])];
}

/** The inputs of each question about an owner. */
export function getOwnerQuestions(ownerKey: string, place: AccountPlace, draft: Draft): string[][] {
    // The order gives the questions their numbers. The state is left out on purpose of
    // completeness: an address without one doesn't keep its question open.
    const fields: OwnerField[][] = [[FIRST_NAME, LAST_NAME], [NATIONALITY], [OWNERSHIP_PERCENTAGE], [DOB], [STREET, CITY, ZIP_CODE, COUNTRY], [SSN_LAST_4]];
    const {nationality} = getValuesForOwner(ownerKey, draft);
    return [
        ...fields.map((inputs) => inputs.map((field) => getOwnerInputID(ownerKey, field))),
        listOwnerPapers(ownerKey, place, nationality).map(({inputID}) => inputID),
    ];
}

/**
 * An empty list of files counts as no answer, although an empty array is truthy.
 */
const isAnswered = (value: unknown): boolean => (Array.isArray(value) ? value.length > 0 : !!value);

/** The first question about an owner that is open, or the summary. */
export function getInitialOwnerQuestion(ownerKey: string, place: AccountPlace, draft: Draft): number {
    const skipped = listSkippedQuestions(ownerKey, place, draft);
    // One missing input is enough to keep a question open: with both names and the nationality
    // filled in but no percentage, the result is 2. Only presence is checked here, not whether an
    // answer is valid.
    const firstOpen = getOwnerQuestions(ownerKey, place, draft).findIndex(
        (inputIDs, index) => !skipped.includes(index) && inputIDs.some((inputID) => !isAnswered(Reflect.get(draft ?? {}, inputID))),
    );
    return firstOpen < 0 ? OWNER_SUMMARY : firstOpen;
}

/** People write "33,3", "33.3" and "33 %". */
export const readPercentage = (text: string): number => (/^\d+(?:[.,]\d+)?\s*%?$/.test(text.trim()) ? Number.parseFloat(text.replace(',', '.')) : Number.NaN);

/**
 * A share that is missing or can't be read counts as 0.
 */
const addPercentages = (ownerKeys: readonly string[], draft: Draft): number =>
    ownerKeys.reduce((sum, ownerKey) => sum + (readPercentage(getValuesForOwner(ownerKey, draft).ownershipPercentage) || 0), 0);

/** Whether others than these can own a quarter too. */
export const hasRoomForOwner = (ownerKeys: readonly string[], draft: Draft): boolean =>
    ownerKeys.length < MOST_OWNERS && addPercentages(ownerKeys, draft) <= ALL - LEAST_PERCENTAGE;

export function findPercentageError(text: string, otherKeys: readonly string[], draft: Draft): 'percentage' | 'tooMuchTogether' | undefined {
    const percentage = readPercentage(text);
    // Written as a negation so that NaN fails too, since every comparison with NaN is false.
    if (!(percentage >= LEAST_PERCENTAGE && percentage <= ALL)) {
        return 'percentage';
    }
    // Exactly 100 is allowed: 60 beside another owner's 40 passes, 61 doesn't.
    return percentage + addPercentages(otherKeys, draft) > ALL ? 'tooMuchTogether' : undefined;
}

/** What lets the form forget an owner. */
export const buildForgottenOwner = (ownerKey: string) =>
    Object.fromEntries([...TEXT_FIELDS, ...PAPER_FIELDS].map((field) => [getOwnerInputID(ownerKey, field), null]));

function listDraftedOwners(draft: Draft, place: AccountPlace): {complete: string[]; begun: string[]} {
    // An owner exists as soon as one of their inputs has an answer. Inputs that belong to no owner
    // are dropped by the empty array, and the set keeps an owner with many answers from appearing
    // many times.
    const keys = [...new Set(Object.entries(draft ?? {}).flatMap(([inputID, value]) => (isAnswered(value) ? (findOwnerKey(inputID) ?? []) : [])))];
    const isComplete = (ownerKey: string) => getInitialOwnerQuestion(ownerKey, place, draft) === OWNER_SUMMARY;
    // The user comes first and the others follow by number, so "10" comes after "9". Sorting
    // before the split puts both lists in this order.
    keys.sort((one, other) => Number(other === CURRENT_USER_KEY) - Number(one === CURRENT_USER_KEY) || Number(one) - Number(other));
    return {complete: keys.filter(isComplete), begun: keys.filter((key) => !isComplete(key))};
}

/** One that was begun and left is gone on with. */
export function createOwnerKey(draft: Draft, place: AccountPlace, usedKeys: readonly string[]): string {
    const {complete, begun} = listDraftedOwners(draft, place);
    const open = begun.find((key) => key !== CURRENT_USER_KEY && !usedKeys.includes(key));
    // A new key is one above the highest in use, so with 1 and 3 taken it is 4, and with none it
    // is 1. Gaps aren't filled, and keys that aren't numbers are ignored.
    return open ?? String(Math.max(0, ...[...complete, ...begun, ...usedKeys].map(Number).filter(Number.isFinite)) + 1);
}

/** Where the step begins: at the first question without an answer, or at the list of all owners. */
export function getInitialOwnersState(draft: Draft, achData: Maybe<ACHData>, place: AccountPlace): OwnersState {
    const {complete, begun} = listDraftedOwners(draft, place);
    // The draft wins over the stored data, even when it says false, because ?? passes on only null
    // and undefined.
    const isUserOwner = draft?.ownsMoreThan25Percent ?? achData?.corpay?.ownsMoreThan25Percent;
    const isAnyoneElse = draft?.anyIndividualOwn25PercentOrMore;
    // Complete details count only while the matching question is answered with yes. The user is
    // sorted first and is therefore not the one cut off by the limit.
    const ownerKeys = complete.filter((key) => (key === CURRENT_USER_KEY ? isUserOwner === true : isAnyoneElse === true)).slice(0, MOST_OWNERS);
    const state = {
        isUserOwner: isUserOwner === true,
        isAnyoneElseOwner: isAnyoneElse === true,
        ownerKeys,
        ownerBeingModifiedID: CURRENT_USER_KEY as string,
        isReview: false,
    };
    if (typeof isUserOwner !== 'boolean') {
        return {...state, subStep: SUBSTEP.IS_USER_BENEFICIAL_OWNER};
    }
    if (isUserOwner && !ownerKeys.includes(CURRENT_USER_KEY)) {
        // Having said yes without entering anything, the user is asked again; with some details
        // entered, their own form opens, since ownerBeingModifiedID starts out as their key.
        return {...state, subStep: begun.includes(CURRENT_USER_KEY) ? SUBSTEP.BENEFICIAL_OWNER_DETAILS_FORM : SUBSTEP.IS_USER_BENEFICIAL_OWNER};
    }
    const openOther = begun.find((key) => key !== CURRENT_USER_KEY);
    if (isAnyoneElse && openOther) {
        return {...state, subStep: SUBSTEP.BENEFICIAL_OWNER_DETAILS_FORM, ownerBeingModifiedID: openOther};
    }
    // If nobody else is an owner, the list needs the user in it; otherwise it needs at least one
    // other complete owner. If neither holds, the question about others comes next, so the list
    // isn't opened empty.
    const isAnswerWhole = isAnyoneElse === false ? isUserOwner : ownerKeys.some((key) => key !== CURRENT_USER_KEY);
    return {...state, subStep: isAnswerWhole ? SUBSTEP.BENEFICIAL_OWNERS_LIST : SUBSTEP.IS_ANYONE_ELSE_BENEFICIAL_OWNER};
}

/**
 * The order matters where several fields share a target: they are joined as they come, so "Ann"
 * and "Lee" become "Ann Lee".
 */
const SENT_FIELDS: ReadonlyArray<readonly [field: OwnerField, sentAs: OwnerField, separator?: string]> = [
    [FIRST_NAME, FULL_NAME, ' '],
    [LAST_NAME, FULL_NAME, ' '],
    [OWNERSHIP_PERCENTAGE, OWNERSHIP_PERCENTAGE],
    [DOB, DOB],
    [SSN_LAST_4, SSN_LAST_4],
    ...[STREET, CITY, STATE, ZIP_CODE, COUNTRY].map((field) => [field, RESIDENTIAL_ADDRESS, ', '] as const),
    [NATIONALITY, NATIONALITY],
];

/** What the provider is told of the owners, and their papers. */
export function getOwnerDetailsAndOwnerFilesForBeneficialOwners(ownerKeys: readonly string[], draft: Draft) {
    const ownerDetails: Record<string, string> = {};
    for (const ownerKey of ownerKeys) {
        const values = getValuesForOwner(ownerKey, draft);
        for (const [field, sentAs, separator = ''] of SENT_FIELDS) {
            const value = String(Reflect.get(values, field)).trim();
            const inputID = getOwnerInputID(ownerKey, sentAs);
            // Empty parts are left out together with their separator, so an address without a
            // state has no doubled comma. The digits of the SSN may still be in the draft after
            // the nationality was changed, and are then not sent.
            if (value && (field !== SSN_LAST_4 || values.nationality === COUNTRIES.US)) {
                // "33,3" is sent as "33.3"; text that can't be read goes out as it was typed.
                const sent = field === OWNERSHIP_PERCENTAGE ? String(readPercentage(value) || value) : value;
                ownerDetails[inputID] = ownerDetails[inputID] ? `${ownerDetails[inputID]}${separator}${sent}` : sent;
            }
        }
    }
    const paperIDs = ownerKeys.flatMap((ownerKey) => PAPER_FIELDS.map((field) => getOwnerInputID(ownerKey, field)));
    return {ownerDetails, ownerFiles: takePapers(paperIDs, draft ?? undefined)};
}
