import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import type {ACHData, ReimbursementAccount, ValueOf} from '@/types';
import type {ReimbursementAccountForm} from '@/types/form';

const {REIMBURSEMENT_ACCOUNT, REIMBURSEMENT_ACCOUNT_OPTION_PRESSED} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;
const {SETUP_TYPE, STATE, STEP} = CONST.BANK_ACCOUNT;

export function goToWithdrawalAccountSetupStep(currentStep: ValueOf<typeof STEP>): void {
    updateReimbursementAccount({currentStep});
}

export function setBankAccountSubStep(subStep: ValueOf<typeof SETUP_TYPE> | null): Promise<void> {
    return Korund.merge(REIMBURSEMENT_ACCOUNT, {achData: {subStep}});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function setBankAccountState(state: ValueOf<typeof STATE>): Promise<void> {
    return Korund.merge(REIMBURSEMENT_ACCOUNT, {achData: {state}});
}

export function updateReimbursementAccount(achData: Partial<ACHData>): void {
    Korund.merge(REIMBURSEMENT_ACCOUNT, {achData});
}

/** Keeps answers that have not been sent. */
export function updateReimbursementAccountDraft(values: Partial<ReimbursementAccountForm>): void {
    Korund.update([mergeUpdate(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, values), mergeUpdate(REIMBURSEMENT_ACCOUNT, {draftStep: null})]);
}

/** For when the account is open: nobody needs its numbers on the device any more. */
export function clearReimbursementAccountDraft(): void {
    Korund.set(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, {});
}

export function hideBankAccountErrors(): void {
    Korund.merge(REIMBURSEMENT_ACCOUNT, {error: '', errors: null});
}

/** Only these fields are wrong now, whatever was wrong before. */
export function setBankAccountFormValidationErrors(errorFields: NonNullable<ReimbursementAccount['errorFields']>): void {
    Korund.update([mergeUpdate(REIMBURSEMENT_ACCOUNT, {errorFields: null}), mergeUpdate(REIMBURSEMENT_ACCOUNT, {errorFields})]);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function resetReimbursementAccount(): void {
    setBankAccountFormValidationErrors({});
    Korund.merge(REIMBURSEMENT_ACCOUNT, {errors: null, pendingAction: null});
}

/** Asks whether the set-up shall really start over. */
export function requestResetBankAccount(): void {
    Korund.merge(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: true});
}

export function cancelResetBankAccount(): void {
    Korund.merge(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: false});
}

/** The way to connect a bank that somebody has pressed before they had confirmed their address. It opens once they have. */
export function setReimbursementAccountOptionPressed(option: ValueOf<typeof SETUP_TYPE>): void {
    Korund.set(REIMBURSEMENT_ACCOUNT_OPTION_PRESSED, option);
}

export function navigateToBankAccountRoute(policyID: string, backTo?: string, options?: Parameters<typeof Navigation.navigate>[1]): void {
    Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, '', backTo), options);
}

function buildFreshSetUp() {
    return [setUpdate(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, null), setUpdate(REIMBURSEMENT_ACCOUNT, {...CONST.REIMBURSEMENT_ACCOUNT.DEFAULT_DATA})];
}

/** Starts the set-up over, or takes the account from the workspace. A refusal brings back all that was there. */
function resetBankAccount(policyID: string | undefined, isOnDeviceOnly: boolean, bankAccountID?: number): void {
    if (!policyID) {
        throw new Error('Missing policy when attempting to reset');
    }
    const withoutAccount = mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {achAccount: null});
    if (isOnDeviceOnly) {
        const [draft, ...record] = buildFreshSetUp();
        Korund.update([...(draft ? [draft] : []), withoutAccount, ...record]);
        return;
    }
    const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    const {optimisticData, failureData} = takenBack([
        mergeUpdate(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: false, isLoading: true, pendingAction: DELETE, achData: null, errors: null}),
        withoutAccount,
    ]);
    const refused = {
        shouldShowResetModal: false,
        isLoading: false,
        pendingAction: null,
        errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage'),
    };
    write(
        WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP,
        {policyID, ...(bankAccountID && {bankAccountID})},
        {optimisticData, successData: buildFreshSetUp(), failureData: [...failureData, mergeUpdate(REIMBURSEMENT_ACCOUNT, refused)]},
    );
}

/** @param isOnDeviceOnly while no bank knows of the account */
export function resetNonUSDBankAccount(policyID: string | undefined, isOnDeviceOnly = false): void {
    resetBankAccount(policyID, isOnDeviceOnly);
}

/** @param bankAccountID nothing while no bank knows of the account: the set-up then starts over on the device alone */
export function resetUSDBankAccount(policyID: string | undefined, bankAccountID: number | undefined): void {
    resetBankAccount(policyID, !bankAccountID, bankAccountID);
}
