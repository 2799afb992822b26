// Who holds a card. It can neither be sent nor shown before that is known.
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate, setUpdate} from '@/korund';
import {buildRequestUpdates} from '@/libs/actions/settings/buildRequestUpdates';
import {write} from '@/libs/network/API';
import {appendCountryCode} from '@/libs/text/LoginUtils';
import type {PersonalDetailsForm} from '@/types/form';
import {askAtOnce} from './askAtOnce';
import {changeHeldCards} from './heldCards';
import type {RevealedCardDetails, RevealFailure} from './ownCards';

const {ACCOUNT, FORMS, PRIVATE_PERSONAL_DETAILS} = KORUNDKEYS;

/** What is sent of the ten answers. */
export function buildCardHolder(values: PersonalDetailsForm, countryCode: number, validateCode: string) {
    // An answer that was left out is sent as an empty string, not as undefined.
    const trim = (text: string | undefined) => (text ?? '').trim();
    // The phone number is trimmed before its country code is added. A postcode typed as ' sw1a 1aa
    // ' goes out as 'SW1A 1AA', while country and date of birth are sent just as the form holds
    // them.
    return {
        legalFirstName: trim(values.legalFirstName),
        legalLastName: trim(values.legalLastName),
        phoneNumber: appendCountryCode(trim(values.phoneNumber), countryCode),
        addressCity: trim(values.city),
        addressStreet: trim(values.addressLine1),
        addressStreet2: trim(values.addressLine2),
        addressZip: trim(values.zipPostCode).toUpperCase(),
        addressCountry: values.country,
        addressState: trim(values.state),
        dob: values.dob,
        validateCode,
    };
}

/** Sends all cards that have waited for their holder's address. A page waits for the answer, which stands in the form's record. */
export function updatePersonalDetailsAndShipLedgerraCards(values: PersonalDetailsForm, validateCode: string, countryCode: number): void {
    // The empty defaults let the lists be spread below even if one of them is absent.
    const {optimisticData = [], successData = [], failureData = []} = buildRequestUpdates(FORMS.PERSONAL_DETAILS_FORM, 'isLoading');
    const setLoading = (isLoading: boolean) => [mergeUpdate(PRIVATE_PERSONAL_DETAILS, {isLoading})];
    // The draft is dropped on success only, so after a refusal nobody has to type the answers
    // again. The loading of the private details ends in `finallyData`, whatever the answer.
    write(WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_LEDGERRA_CARDS, buildCardHolder(values, countryCode, validateCode), {
        optimisticData: [...optimisticData, ...setLoading(true)],
        successData: [...successData, setUpdate(FORMS.PERSONAL_DETAILS_FORM_DRAFT, null)],
        failureData,
        finallyData: setLoading(false),
    });
}

/** Says who holds a virtual card, and shows its details. Fails with the key of a text. */
export async function setPersonalDetailsAndRevealLedgerraCard(
    values: PersonalDetailsForm,
    validateCode: string,
    countryCode: number,
    cardID: number,
): Promise<RevealedCardDetails> {
    // Two records show the loading, and both must be released together.
    const setLoading = (isLoading: boolean) => [mergeUpdate(PRIVATE_PERSONAL_DETAILS, {isLoading}), mergeUpdate(ACCOUNT, {isLoading})];
    // Without an answer `askAtOnce` applies `finallyData` itself, provided the session is still
    // the same. No `failureData` is needed, since a failure reaches the caller as a thrown key.
    const answer = await askAtOnce(
        SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_LEDGERRA_CARD,
        {...buildCardHolder(values, countryCode, validateCode), cardID},
        {
            optimisticData: setLoading(true),
            successData: [...changeHeldCards([cardID], {errors: null}), setUpdate(FORMS.PERSONAL_DETAILS_FORM_DRAFT, null)],
            finallyData: setLoading(false),
        },
    );
    // 0 stands for an answer without a code: the request broke off, or the session changed
    // meanwhile and `askAtOnce` gave back an empty record.
    const failures: Record<number, RevealFailure> = {
        0: 'cardPage.cardDetailsLoadingFailure',
        [CONST.JSON_CODE.INCORRECT_MAGIC_CODE]: 'validateCodeForm.error.incorrectMagicCode',
    };
    // Throws the bare key, not an `Error`, so callers must catch a string. A code outside the
    // table, such as 500, becomes the unexpected error.
    if (answer.jsonCode !== CONST.JSON_CODE.SUCCESS) {
        throw failures[answer.jsonCode ?? 0] ?? 'cardPage.unexpectedError';
    }
    // The details go to the caller alone; this function puts them into no record.
    return answer;
}
