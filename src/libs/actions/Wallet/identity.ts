import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {WalletAdditionalDetails} from '@/types';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {buildPersonCheck} from './personalDetails';

const {USER_WALLET, WALLET_ADDITIONAL_DETAILS, WALLET_ONFIDO, WALLET_TERMS} = KORUNDKEYS;
const {WALLET_ADDITIONAL_DETAILS_DRAFT: DRAFT} = KORUNDKEYS.FORMS;

/** The wallet can be used as soon as the server has heard this. @param reportID the chat whose payment waits for it, or nothing */
export function acceptWalletTerms({hasAcceptedTerms, reportID}: {hasAcceptedTerms: boolean; reportID: string}): void {
    write(
        WRITE_COMMANDS.ACCEPT_WALLET_TERMS,
        {hasAcceptedTerms, reportID},
        joinUpdateLists(buildRequestUpdates(WALLET_TERMS, 'isLoading'), {
            failureData: [mergeUpdate(USER_WALLET, {isPendingOnfidoResult: null, shouldShowFailedKYC: true})],
        }),
    );
}

export type IdentityAnswer = {question: string; answer: string};

/** Sends answers that only the person can know. The server answers with the next step, or with what is wrong. */
export function answerQuestionsForWallet(answers: readonly IdentityAnswer[], idNumber: string): void {
    write(WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET, {idologyAnswers: JSON.stringify(answers), idNumber}, buildPersonCheck());
}

/** Sends how the check of papers and face has ended. @param onfidoData the checker's own result as JSON, with the `applicantID` added */
export function verifyIdentity({onfidoData}: {onfidoData: string}): void {
    write(
        WRITE_COMMANDS.VERIFY_IDENTITY,
        {onfidoData},
        joinUpdateLists(
            {optimisticData: [mergeUpdate(WALLET_ONFIDO, {fixableErrors: null}), mergeUpdate(USER_WALLET, {shouldShowFailedKYC: false})]},
            // The checker's terms are shown again before the next attempt.
            buildRequestUpdates(WALLET_ONFIDO, 'isLoading', {failed: {hasAcceptedPrivacyPolicy: false}}),
        ),
    );
}

/** Asks for the token with which the identity check starts. Nothing of an earlier check is left. */
export function openOnfidoFlow(): void {
    const lists = buildRequestUpdates(WALLET_ONFIDO, 'isLoading');
    read(READ_COMMANDS.OPEN_ONFIDO_FLOW, null, {...lists, optimisticData: [setUpdate(WALLET_ONFIDO, {isLoading: true})]});
}

/** Keeps that the checker's terms were accepted. The check itself starts when there is a token too. */
export function acceptOnfidoPrivacyPolicy(): void {
    Korund.merge(WALLET_ONFIDO, {hasAcceptedPrivacyPolicy: true});
}

/** Loads how far enabling the wallet is. */
export function openEnablePaymentsPage(): void {
    read(READ_COMMANDS.OPEN_ENABLE_PAYMENTS_PAGE, null, {
        optimisticData: [mergeUpdate(USER_WALLET, {hasLoadingError: null})],
        failureData: [mergeUpdate(USER_WALLET, {hasLoadingError: true})],
    });
}

export function openInitialSettingsPage(): void {
    read(READ_COMMANDS.OPEN_INITIAL_SETTINGS_PAGE, null);
}

/** Nothing leads from the questions back to the steps before them. */
export function setAdditionalDetailsQuestions(questions: WalletAdditionalDetails['questions'] | null, idNumber = ''): void {
    Korund.merge(WALLET_ADDITIONAL_DETAILS, {questions, idNumber});
}

/** For when the person's numbers are no longer needed on the device. */
export function resetWalletAdditionalDetailsDraft(): void {
    Korund.set(DRAFT, null);
}

/** The last step of setting up a wallet reads here where to return to, and which payment waits. */
export function setKYCWallSource(source: string | undefined, chatReportID = ''): void {
    Korund.merge(WALLET_TERMS, {source, chatReportID});
}
