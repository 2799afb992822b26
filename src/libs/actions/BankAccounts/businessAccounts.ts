import {type CommandParameters, READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {ValueOf} from '@/types';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {buildFirstBusinessMethod} from './lastPaymentMethods';

const {ONFIDO_APPLICANT_ID, ONFIDO_TOKEN, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {STEP} = CONST.BANK_ACCOUNT;

type BankDetails = {
    routingNumber: string;
    accountNumber: string;
    bankName?: string;
    plaidAccountID?: string;
    plaidAccessToken?: string;
    mask?: string;
    isSavings?: boolean;
};

/** What one step of the set-up sends, beside the account and the workspace. */
type Answers<Command extends keyof CommandParameters> = Omit<CommandParameters[Command], 'bankAccountID' | 'confirm' | 'policyID'>;

const buildStepUpdates = () => buildRequestUpdates(REIMBURSEMENT_ACCOUNT, 'isLoading', {error: 'walletPage.addBankAccountFailure'});

/** For steps whose answers are saved on the way too: nobody waits for those. */
function buildAnswerUpdates(draftStep: ValueOf<typeof STEP>, confirm: boolean) {
    const {optimisticData, ...lists} = joinUpdateLists(buildStepUpdates(), {successData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {draftStep})]});
    return {...lists, optimisticData: confirm ? optimisticData : [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isLoading: false, errors: null})]};
}

function connect(
    command: typeof WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY | typeof WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID,
    bankAccountID: number,
    {bankName: bank, mask: plaidMask, routingNumber, accountNumber, plaidAccountID, plaidAccessToken, isSavings}: BankDetails,
    policyID: string,
): void {
    write(
        command,
        {bankAccountID, routingNumber, accountNumber, bank, plaidAccountID, plaidAccessToken, plaidMask, isSavings, policyID},
        joinUpdateLists(buildStepUpdates(), {
            successData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {draftStep: null}), ...buildFirstBusinessMethod(policyID)],
        }),
    );
}

/** Begins a workspace's account with numbers that somebody has typed. @param bankAccountID 0 for a new account */
export function connectBankAccountManually(bankAccountID: number, bankDetails: BankDetails, policyID: string): void {
    connect(WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY, bankAccountID, bankDetails, policyID);
}

/** Begins a workspace's account with one that was found by signing in to the bank. @param bankAccountID 0 for a new account */
export function connectBankAccountWithPlaid(bankAccountID: number, bankDetails: BankDetails, policyID: string): void {
    connect(WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID, bankAccountID, bankDetails, policyID);
}

/**
 * Sends who sets the account up.
 *
 * @param confirm false saves answers on the way, without anybody waiting for it
 */
export function updatePersonalInformationForBankAccount(
    bankAccountID: number,
    answers: Answers<typeof WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT>,
    policyID: string | undefined,
    confirm: boolean,
): void {
    if (!policyID) {
        return;
    }
    write(
        WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT,
        {...answers, bankAccountID, policyID, confirm},
        buildAnswerUpdates(STEP.REQUESTOR, confirm),
    );
}

/** Sends how the identity check of the person who sets the account up has ended. */
export function verifyIdentityForBankAccount(bankAccountID: number, onfidoData: string, policyID: string): void {
    write(WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT, {bankAccountID, onfidoData, policyID}, buildStepUpdates());
}

/** Sends what company the account is for. @param confirm as for the person */
export function updateCompanyInformationForBankAccount(
    bankAccountID: number,
    answers: Answers<typeof WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT>,
    policyID: string,
    confirm: boolean,
): void {
    write(
        WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT,
        {...answers, bankAccountID, policyID, confirm},
        buildAnswerUpdates(STEP.COMPANY, confirm),
    );
}

/** Sends who owns the company. */
export function updateBeneficialOwnersForBankAccount(
    bankAccountID: number,
    answers: Answers<typeof WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT>,
    policyID: string,
): void {
    write(WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT, {...answers, bankAccountID, policyID}, buildStepUpdates());
}

/** Sends that somebody has agreed to what the bank wants signed. */
export function acceptACHContractForBankAccount(
    bankAccountID: number,
    answers: Answers<typeof WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT>,
    policyID: string,
): void {
    write(WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT, {...answers, bankAccountID, policyID}, buildStepUpdates());
}

/** Proves that the account is theirs. @param validateCode the amounts of the test deposits, parted by commas, with a point in each */
export function validateBankAccount(bankAccountID: number, validateCode: string, policyID: string): void {
    write(
        WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS,
        {bankAccountID, validateCode, policyID},
        // With the account open, nobody needs its numbers on the device any more.
        joinUpdateLists(buildRequestUpdates(REIMBURSEMENT_ACCOUNT, 'isLoading'), {
            successData: [setUpdate(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT, null)],
        }),
    );
}

const buildLoadingUpdates = () => {
    const isLoaded = [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isLoading: false})];
    return {optimisticData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isLoading: true})], successData: isLoaded, failureData: isLoaded};
};

/**
 * Loads how far the set-up of a workspace's account is. The device holds one set-up, so what was answered for another workspace goes.
 *
 * @param localCurrentStep where the person is, if they shall stay there
 */
export function openReimbursementAccountPage(stepToOpen: string, subStep: string, localCurrentStep: ValueOf<typeof STEP> | '', policyID: string): void {
    const knownPolicyID = Korund.get(REIMBURSEMENT_ACCOUNT)?.achData?.policyID;
    if (knownPolicyID && knownPolicyID !== policyID) {
        Korund.update([setUpdate(REIMBURSEMENT_ACCOUNT, null), setUpdate(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT, null)]);
    }
    read(READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE, {stepToOpen, subStep, localCurrentStep, policyID}, buildLoadingUpdates());
}

/** Loads what a workspace's pages show of its account. */
export function openWorkspaceView(policyID: string): void {
    read(READ_COMMANDS.OPEN_WORKSPACE_VIEW, {policyID}, buildLoadingUpdates());
}

/** The next identity check begins with a token of its own. */
export function clearOnfidoToken(): void {
    Korund.update([setUpdate(ONFIDO_TOKEN, ''), setUpdate(ONFIDO_APPLICANT_ID, '')]);
}
