// What cardholders do with their own cards. Numbers, security codes and PINs come in answers, and go to no record that is stored.
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isSaved, Korund, mergeUpdate, setUpdate} from '@/korund';
import {buildRequestUpdates} from '@/libs/actions/settings/buildRequestUpdates';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiResponse, Card} from '@/types';
import {askAtOnce} from './askAtOnce';
import {changeHeldCards} from './heldCards';

const {ACCOUNT, ACTIVATED_CARD_PIN, CARD_LIST, FORMS, VALIDATE_ACTION_CODE} = KORUNDKEYS;
const {INCORRECT_MAGIC_CODE, NOT_FOUND, SUCCESS} = CONST.JSON_CODE;

export type RevealedCardDetails = ApiResponse & {pan?: string; expiration?: string; cvv?: string};

/** Why a card's details aren't shown, as the key of a text. */
export type RevealFailure =
    'cardPage.cardDetailsLoadingFailure' | 'cardPage.missingPrivateDetails' | 'cardPage.unexpectedError' | 'validateCodeForm.error.incorrectMagicCode';

const REVEAL_FAILURES: Readonly<Record<number, RevealFailure>> = {
    [INCORRECT_MAGIC_CODE]: 'validateCodeForm.error.incorrectMagicCode',
    404: 'cardPage.missingPrivateDetails',
    500: 'cardPage.unexpectedError',
};

const setAccountLoading = (isLoading: boolean) => [mergeUpdate(ACCOUNT, {isLoading})];

/** Shows a virtual card's number and security code to whoever has the code that was just sent. Fails with the key of a text. */
export async function revealVirtualCardDetails(cardID: number, validateCode: string): Promise<RevealedCardDetails> {
    const answer = await askAtOnce(
        SIDE_EFFECT_REQUEST_COMMANDS.REVEAL_LEDGERRA_CARD_DETAILS,
        {cardID, validateCode},
        {optimisticData: setAccountLoading(true), finallyData: setAccountLoading(false)},
    );
    if (answer.jsonCode !== SUCCESS) {
        throw REVEAL_FAILURES[answer.jsonCode ?? 0] ?? 'cardPage.cardDetailsLoadingFailure';
    }
    return answer;
}

/** Activates a card that has come by mail. Its PIN is kept in memory until its page has shown it. Shortly after, it can be asked for once more. */
export async function activatePhysicalLedgerraCard(cardLastFourDigits: string, cardID: number): Promise<void> {
    // Whoever closes the app before the answer finds the way to the PIN when they come back.
    await isSaved(Korund.update(changeHeldCards([cardID], {hasUnseenPIN: true})));
    const {jsonCode, pin} = await askAtOnce(
        SIDE_EFFECT_REQUEST_COMMANDS.ACTIVATE_PHYSICAL_LEDGERRA_CARD,
        {cardLastFourDigits, cardID},
        {
            optimisticData: changeHeldCards([cardID], {errors: null, isLoading: true}),
            failureData: changeHeldCards([cardID], {errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}),
            finallyData: changeHeldCards([cardID], {isLoading: false}),
        },
    );
    if (typeof pin === 'string') {
        Korund.set(ACTIVATED_CARD_PIN, pin);
    } else if (jsonCode === NOT_FOUND) {
        // It has been activated for too long: the PIN isn't told any more.
        Korund.update(changeHeldCards([cardID], {hasUnseenPIN: null}));
    }
}

export function forgetActivatedCardPin(cardID: number | string): void {
    Korund.update([setUpdate(ACTIVATED_CARD_PIN, null), ...changeHeldCards([cardID], {hasUnseenPIN: null})]);
}

/** Stops a virtual card and asks for another. A page waits for the answer. */
export function reportVirtualLedgerraCardFraud({cardID}: Pick<Card, 'cardID'>, validateCode: string): void {
    const {optimisticData = [], successData = [], failureData = []} = buildRequestUpdates(FORMS.REPORT_VIRTUAL_CARD_FRAUD, 'isLoading');
    write(
        WRITE_COMMANDS.REPORT_VIRTUAL_LEDGERRA_CARD_FRAUD,
        {cardID, validateCode},
        {
            optimisticData: [...optimisticData, mergeUpdate(FORMS.REPORT_VIRTUAL_CARD_FRAUD, {cardID}), ...setAccountLoading(true)],
            successData: [...successData, ...setAccountLoading(false)],
            failureData: [...failureData, ...setAccountLoading(false)],
        },
    );
}

export function clearReportVirtualCardFraudForm(): void {
    Korund.set(FORMS.REPORT_VIRTUAL_CARD_FRAUD, null);
}

/** Asks for another plastic card. A page waits for the answer. @param reason "damaged" or "stolen" */
export function requestReplacementLedgerraCard(cardID: number, reason: string, validateCode: string): void {
    const {optimisticData = [], ...later} = buildRequestUpdates(FORMS.REPORT_PHYSICAL_CARD_FORM, 'isLoading');
    write(
        WRITE_COMMANDS.REQUEST_REPLACEMENT_LEDGERRA_CARD,
        {cardID, reason, validateCode},
        {...later, optimisticData: [...optimisticData, mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null})]},
    );
}

export function clearReportPhysicalCardForm(): void {
    Korund.set(FORMS.REPORT_PHYSICAL_CARD_FORM, null);
}

export function clearCardListErrors(cardID: number): void {
    Korund.update([mergeUpdate(CARD_LIST, {[cardID]: {errors: null}})]);
}
