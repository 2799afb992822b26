/*
 * Turns the flat draft of a form into what the signer pages and the server call need: typed
 * values, the list of required papers, and the final details with their files. Which papers are
 * required follows from the currency and country of the account alone. For somebody who is also an
 * owner, the answers and papers under CURRENT_USER_KEY are used again, as proposals on the papers
 * page and as name, birthday and address in the final details. Nothing here changes the draft; the
 * functions read it and return new objects.
 */
import {CONST} from '@/CONST';
import {SafeString} from '@/common/SafeString';
import type {Maybe} from '@/types';
import type {UploadedFiles} from '@/types/form';
import {getOwnerInputID} from '../../owners/ownersState';
import {getValuesForOwner} from '../owners/ownerValues';
import {type Paper, type PaperInput, readPapers, takePapers} from '../papers/papers';

const {COUNTRY, CURRENCY} = CONST;
const {CURRENT_USER_KEY} = CONST.NON_USD_BANK_ACCOUNT;
const {SIGNER_INFO_DATA} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP;
const {FULL_NAME, EMAIL, JOB_TITLE, DATE_OF_BIRTH, ADDRESS, STREET, CITY, STATE, ZIP_CODE, DOWNLOADED_PDS_AND_FSG} = SIGNER_INFO_DATA;
const {PROOF_OF_DIRECTORS, ADDRESS_PROOF, COPY_OF_ID, CODICE_FISCALE} = SIGNER_INFO_DATA;

type SignerDraft = Maybe<object>;
type SignerDetails = Record<string, boolean | string | undefined>;

/**
 * Reflect.get throws on null or undefined, so a draft that isn't there is read as an empty object
 * and gives undefined.
 */
const read = (values: SignerDraft, inputID: string): unknown => Reflect.get(values ?? {}, inputID);

/**
 * Only a real `true` counts as a ticked checkbox; a text such as "true" does not.
 */
export function getValuesForSignerInfo(values: SignerDraft) {
    const text = (inputID: string) => SafeString(read(values, inputID));
    const papers = (inputID: string): UploadedFiles => readPapers(read(values, inputID));
    return {
        fullName: text(FULL_NAME),
        jobTitle: text(JOB_TITLE),
        dateOfBirth: text(DATE_OF_BIRTH),
        street: text(STREET),
        city: text(CITY),
        state: text(STATE),
        zipCode: text(ZIP_CODE),
        proofOfDirectors: papers(PROOF_OF_DIRECTORS),
        copyOfId: papers(COPY_OF_ID),
        addressProof: papers(ADDRESS_PROOF),
        codiceFiscale: papers(CODICE_FISCALE),
        downloadedPdsAndFSG: read(values, DOWNLOADED_PDS_AND_FSG) === true,
    };
}

/** @param country that of the account */
export function getNeededDocumentsStatusForSignerInfo(currency: string, country: string) {
    // Currency and country are weighed separately. A GBP account in GB needs a copy of ID through
    // its currency and a proof of address through its country; with GBP in Canada the latter falls
    // away and a proof of directors is added.
    const isAustralian = country === COUNTRY.AU;
    return {
        isProofOfDirectorsNeeded: country === COUNTRY.CA || isAustralian,
        isCopyOfIDNeeded: currency === CURRENCY.EUR || currency === CURRENCY.GBP || isAustralian,
        isAddressProofNeeded: currency === CURRENCY.EUR || country === COUNTRY.GB || isAustralian,
        isCodiceFiscaleNeeded: country === COUNTRY.IT,
        isPRDAndFSGNeeded: isAustralian,
    };
}

/** The papers that a signer has to show. */
export function listSignerPapers(currency: string, country: string): PaperInput[] {
    const needed = getNeededDocumentsStatusForSignerInfo(currency, country);
    // The order here is the order of the papers in the upload step and in the summary.
    const papers: ReadonlyArray<readonly [boolean, string, Paper]> = [
        [needed.isProofOfDirectorsNeeded, PROOF_OF_DIRECTORS, 'proofOfDirectors'],
        [needed.isCopyOfIDNeeded, COPY_OF_ID, 'copyOfID'],
        [needed.isAddressProofNeeded, ADDRESS_PROOF, 'addressProof'],
        [needed.isCodiceFiscaleNeeded, CODICE_FISCALE, 'codiceFiscale'],
    ];
    return papers.flatMap(([isNeeded, inputID, paper]) => (isNeeded ? [{inputID, paper}] : []));
}

/** What somebody has shown as an owner serves for the signer, too. Another choice that was made here comes first. */
export function proposeSignerPapers(values: SignerDraft): object {
    const {copyOfID, addressProof, codiceFiscale} = getValuesForOwner(CURRENT_USER_KEY, values ?? undefined);
    // The draft is spread last, so a key it contains wins even if its list is empty: papers
    // removed here don't come back from the owner's. A proof of directors is never proposed, as
    // owners aren't read for one.
    return {[COPY_OF_ID]: copyOfID, [ADDRESS_PROOF]: addressProof, [CODICE_FISCALE]: codiceFiscale, ...values};
}

/** The questions about a signer, with their inputs. An owner has told most of it already. */
export const SIGNER_QUESTIONS = {
    name: [FULL_NAME],
    jobTitle: [JOB_TITLE],
    dateOfBirth: [DATE_OF_BIRTH],
    address: [STREET, CITY, STATE, ZIP_CODE],
} as const;

/**
 * Typed as plain strings, because `includes` on the literal tuple would not accept any other input
 * ID.
 */
const ADDRESS_PARTS: readonly string[] = SIGNER_QUESTIONS.address;

/** What was told about the person at the keyboard as an owner. Nothing on a device that doesn't know it. */
function readOwnEntry(values: SignerDraft): SignerDetails | undefined {
    const owner = getValuesForOwner(CURRENT_USER_KEY, values ?? undefined);
    // Last name, birthday and street must all be there, or the whole entry is dropped. A
    // half-known owner thus never replaces answers given as a signer.
    return owner.lastName && owner.dob && owner.street
        ? {
              [FULL_NAME]: `${owner.firstName} ${owner.lastName}`,
              [DATE_OF_BIRTH]: owner.dob,
              [ADDRESS]: [owner.street, owner.city, owner.state, owner.zipCode].join(', '),
          }
        : undefined;
}

/** Whether the questions that an owner has answered need not be asked again. */
export const isKnownOwner = (values: SignerDraft, ownsMoreThan25Percent: unknown): boolean =>
    ownsMoreThan25Percent === true && !!read(values, getOwnerInputID(CURRENT_USER_KEY, 'lastName')) && !!readOwnEntry(values);

/** What the provider is told of a signer, and their papers. */
export function getSignerDetailsAndSignerFilesForSignerInfo(values: SignerDraft, signerEmail: string | undefined, isUserBeneficialOwner: boolean) {
    // Inputs without an answer get no key at all, so an unticked checkbox is left out rather than
    // sent as false.
    const signerDetails: SignerDetails = {};
    // The address parts are visited in the order in which they are joined: "1 High St", "Leeds",
    // no state and "LS1" become "1 High St, Leeds, LS1" under the one ADDRESS key.
    for (const inputID of [FULL_NAME, EMAIL, JOB_TITLE, DATE_OF_BIRTH, ...ADDRESS_PARTS, DOWNLOADED_PDS_AND_FSG]) {
        const value = read(values, inputID);
        if (inputID === EMAIL) {
            // The email comes from the caller, not from the draft, whatever the draft holds under
            // that key.
            signerDetails[EMAIL] = signerEmail;
        } else if (ADDRESS_PARTS.includes(inputID) && value) {
            signerDetails[ADDRESS] = signerDetails[ADDRESS] ? `${signerDetails[ADDRESS]}, ${value}` : SafeString(value);
        } else if (value) {
            // A ticked checkbox stays a boolean; other answers are turned into text.
            signerDetails[inputID] = value === true ? true : SafeString(value);
        }
    }
    // The owner's entry is spread last and replaces name, birthday and address, while the job
    // title stays as typed. If the flag is false or no entry is found, the spread adds nothing.
    return {
        signerDetails: {...signerDetails, ...(isUserBeneficialOwner && readOwnEntry(values))},
        signerFiles: takePapers([PROOF_OF_DIRECTORS, ADDRESS_PROOF, COPY_OF_ID, CODICE_FISCALE], values ?? undefined),
    };
}
