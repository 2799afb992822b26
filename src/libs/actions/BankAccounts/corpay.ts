import {type CommandParameters, READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate, setUpdate} from '@/korund';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {CorpayFields, ReimbursementAccount} from '@/types';
import type {InternationalBankAccountForm} from '@/types/form';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';
import {sendUnqueuedAfterWrites} from '../settings/sendUnqueued';

// Accounts outside the home country go through a provider, who says what has to be asked. Papers that prove who somebody is never lie in the queue.

const {CORPAY_FIELDS, CORPAY_ONBOARDING_FIELDS, PERSONAL_BANK_ACCOUNT, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {ENABLE_GLOBAL_REIMBURSEMENTS, ENTER_SINGER_INFO_FORM, INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;

/** The provider's number for a company. */
const BUSINESS_TYPE = 1;

type Values = Readonly<Record<string, unknown>>;

type Progress =
    | 'isCreateCorpayBankAccount'
    | 'isFinishingCorpayBankAccountOnboarding'
    | 'isSavingCorpayOnboardingBeneficialOwnersFields'
    | 'isSavingCorpayOnboardingCompanyFields'
    | 'isSavingCorpayOnboardingDirectorInformation'
    | 'isSendingReminderForCorpaySignerInformation';

const buildStepUpdates = (progress: Progress) =>
    buildRequestUpdates<ReimbursementAccount>(REIMBURSEMENT_ACCOUNT, progress, {done: {isSuccess: true}, failed: {isSuccess: false}});

const buildCreationUpdates = () =>
    joinUpdateLists(buildRequestUpdates(REIMBURSEMENT_ACCOUNT, 'isLoading', {error: 'walletPage.addBankAccountFailure'}), {
        optimisticData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isCreateCorpayBankAccount: true})],
        successData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isCreateCorpayBankAccount: false, isSuccess: true})],
        failureData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {isCreateCorpayBankAccount: false, isSuccess: false})],
    });

/** Opens the account from which a workspace pays in its own currency. */
export function createCorpayBankAccount(values: Values, policyID: string): void {
    const parameters = {type: BUSINESS_TYPE, isSavings: false, isWithdrawal: true, inputs: JSON.stringify(values), policyID};
    write(WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY, parameters, buildCreationUpdates());
}

/** Adds an account abroad to which a person is paid. The last three are what came with the fields. */
export function createCorpayBankAccountForWalletFlow(
    values: InternationalBankAccountForm,
    classification: string,
    destinationCountry: string,
    preferredMethod: string,
): void {
    const inputs = {
        ...values,
        classification,
        destinationCountry,
        preferredMethod,
        setupType: 'manual',
        fieldsType: 'international',
        country: values.bankCountry,
        currency: values.bankCurrency,
    };
    write(
        WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY,
        {isWithdrawal: false, isSavings: true, inputs: JSON.stringify(inputs)},
        joinUpdateLists(buildCreationUpdates(), {successData: [setUpdate(INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, null)]}),
    );
}

/** The fields of the country before would be asked for. */
const WITHOUT_FIELDS = {formFields: null, classification: null, destinationCountry: null, preferredMethod: null} as const;

/** Asks what has to be known of a person's account in some country. `CORPAY_FIELDS.isSuccess` tells a country without fields from a failed request. */
export function fetchCorpayFields(countryISO: string, currency?: string, isWithdrawal = false, isBusinessBankAccount = false): void {
    write(
        WRITE_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS,
        {countryISO, currency, isWithdrawal, isBusinessBankAccount},
        {
            optimisticData: [
                mergeUpdate(PERSONAL_BANK_ACCOUNT, {isLoading: true}),
                mergeUpdate(CORPAY_FIELDS, {...WITHOUT_FIELDS, isSuccess: false}),
                setUpdate(INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, {bankCountry: countryISO, bankCurrency: currency ?? null}),
            ],
            successData: [mergeUpdate(CORPAY_FIELDS, {isSuccess: true})],
            finallyData: [mergeUpdate(PERSONAL_BANK_ACCOUNT, {isLoading: false})],
        },
    );
}

/** Asks what has to be known of a workspace's account in some country. */
export function getCorpayBankAccountFields(countryISO: string, currency: string): void {
    const merge = (fields: Pick<CorpayFields, 'isLoading' | 'isSuccess'>) => [mergeUpdate(CORPAY_FIELDS, fields)];
    read(
        READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS,
        {countryISO, currency, isWithdrawal: true, isBusinessBankAccount: true},
        {
            optimisticData: merge({isLoading: true, isSuccess: false}),
            successData: merge({isLoading: false, isSuccess: true}),
            failureData: merge({isLoading: false, isSuccess: false}),
        },
    );
}

/** Asks from which lists a company chooses what it does and how much it pays. */
export function getCorpayOnboardingFields(countryISO?: string): void {
    const merge = (isLoading: boolean) => [mergeUpdate(CORPAY_ONBOARDING_FIELDS, {isLoading})];
    read(READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS, {countryISO}, {optimisticData: merge(true), successData: merge(false), failureData: merge(false)});
}

export function saveCorpayOnboardingCompanyDetails(values: Values, bankAccountID: number): void {
    write(
        WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS,
        {inputs: JSON.stringify(values), bankAccountID},
        buildStepUpdates('isSavingCorpayOnboardingCompanyFields'),
    );
}

export function saveCorpayOnboardingBeneficialOwners(parameters: CommandParameters[typeof WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER]): void {
    sendUnqueuedAfterWrites(
        WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER,
        parameters,
        buildStepUpdates('isSavingCorpayOnboardingBeneficialOwnersFields'),
    );
}

/** Sends who signs for the company: from the set-up itself, or from the page that somebody else was asked to fill in. */
export function saveCorpayOnboardingDirectorInformation(
    parameters: CommandParameters[typeof WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION],
): void {
    sendUnqueuedAfterWrites(
        WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION,
        parameters,
        joinUpdateLists(
            buildStepUpdates('isSavingCorpayOnboardingDirectorInformation'),
            buildRequestUpdates(ENTER_SINGER_INFO_FORM, 'isSavingSignerInformation', {done: {isSuccess: true}, failed: {isSuccess: false}}),
        ),
    );
}

/** Asks somebody else to sign for the company. */
export function askForCorpaySignerInformation(parameters: CommandParameters[typeof WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION]): void {
    write(
        WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION,
        parameters,
        buildRequestUpdates(REIMBURSEMENT_ACCOUNT, 'isAskingForCorpaySignerInformation', {
            done: {isAskingForCorpaySignerInformationSuccess: true},
            failed: {isAskingForCorpaySignerInformationSuccess: false},
        }),
    );
}

export function sendReminderForCorpaySignerInformation(parameters: CommandParameters[typeof WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION]): void {
    write(WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION, parameters, buildStepUpdates('isSendingReminderForCorpaySignerInformation'));
}

/** Sends that somebody has agreed to what the provider wants signed. The account is then looked at. */
export function finishCorpayBankAccountOnboarding(parameters: CommandParameters[typeof WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING]): void {
    sendUnqueuedAfterWrites(WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING, parameters, buildStepUpdates('isFinishingCorpayBankAccountOnboarding'));
}

/** Lets an account in US dollars pay people abroad. */
export function enableGlobalReimbursementsForUSDBankAccount(
    parameters: CommandParameters[typeof WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT],
): void {
    sendUnqueuedAfterWrites(
        WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT,
        parameters,
        buildRequestUpdates(ENABLE_GLOBAL_REIMBURSEMENTS, 'isEnablingGlobalReimbursements', {done: {isSuccess: true}, failed: {isSuccess: false}}),
    );
}

// One record tells how every step has ended. A step that leaves its success behind would end the next one, which then sends nothing:
// each forgets its own when it is done with it.

const forgetStep = (progress: Progress) => Korund.merge(REIMBURSEMENT_ACCOUNT, {[progress]: null, isSuccess: null, errors: null});

export const clearReimbursementAccountCreateCorpayBankAccount = () => forgetStep('isCreateCorpayBankAccount');
export const clearReimbursementAccountSaveCorpayOnboardingCompanyDetails = () => forgetStep('isSavingCorpayOnboardingCompanyFields');
export const clearReimbursementAccountSaveCorpayOnboardingBeneficialOwners = () => forgetStep('isSavingCorpayOnboardingBeneficialOwnersFields');
export const clearReimbursementAccountSaveCorpayOnboardingDirectorInformation = () => forgetStep('isSavingCorpayOnboardingDirectorInformation');
export const clearReimbursementAccountFinishCorpayBankAccountOnboarding = () => forgetStep('isFinishingCorpayBankAccountOnboarding');

export function clearReimbursementAccountSendReminderForCorpaySignerInformation(): void {
    forgetStep('isSendingReminderForCorpaySignerInformation');
    Korund.merge(REIMBURSEMENT_ACCOUNT, {isAskingForCorpaySignerInformation: null, isAskingForCorpaySignerInformationSuccess: null});
}

export function clearEnterSignerInformationFormSave(): void {
    Korund.merge(ENTER_SINGER_INFO_FORM, {isSavingSignerInformation: null, isSuccess: null, errors: null});
}

export function clearEnableGlobalReimbursementsForUSDBankAccount(): void {
    Korund.merge(ENABLE_GLOBAL_REIMBURSEMENTS, {isEnablingGlobalReimbursements: null, isSuccess: null, errors: null});
}
