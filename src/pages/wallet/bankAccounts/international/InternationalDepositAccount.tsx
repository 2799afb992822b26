/*
 * Runs the steps for adding a bank account abroad, from the country to the success message. The
 * outer component waits for stored data, and the inner one moves through the steps with
 * useSubStep. Each step writes to a shared draft, and Confirmation sends that draft together with
 * the provider's data. The success step is reached from the server's answer in the reimbursement
 * record and not from the button press. Leaving clears the draft and the flow's stored data.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useSubStep} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {
    clearInternationalBankAccount,
    clearReimbursementAccountCreateCorpayBankAccount,
    createCorpayBankAccountForWalletFlow,
} from '@/libs/actions/BankAccounts';
import {clearDraftValues} from '@/libs/actions/FormActions';
import type {InternationalBankAccountForm} from '@/types/form';
import {StepFrame} from '../../enablePayments/StepFrame';
import {leaveWalletPage} from '../../leaveWalletPage';
import {useWaitingPayment} from '../useWaitingPayment';
import {CountrySelection} from './CountrySelection';
import type {Step} from './FieldsStep';
import {listFields, tidyAnswers} from './fields';
import {AccountHolderInformation, AccountType, BankAccountDetails, BankInformation, Confirmation} from './steps';

const {ACCOUNT_HOLDER_INFORMATION, ACCOUNT_TYPE, BANK_INFORMATION, CONFIRMATION, COUNTRY_SELECTOR, SUCCESS} = CONST.CORPAY_FIELDS.INDEXES.MAPPING;
const FORM = KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM;

function Success({onNext}: Step) {
    const {translate} = useLocalize();
    return (
        <ConfirmationPage
            heading={translate('addPersonalBankAccountPage.successTitle')}
            description={translate('addPersonalBankAccountPage.successMessage')}
            shouldShowButton
            buttonText={translate('common.continue')}
            onButtonPress={() => onNext()}
        />
    );
}

/**
 * The order has to agree with the numbers in CONST.CORPAY_FIELDS.INDEXES.MAPPING, because
 * skipping, jumping and the comparisons below all go by index. A step added or moved here without
 * changing the mapping would send people to the wrong page.
 */
const STEPS = [CountrySelection, BankAccountDetails, AccountType, BankInformation, AccountHolderInformation, Confirmation, Success] as const;

/** Sends what was typed, without what only the form needs. */
function createAccount(): void {
    // Read straight from the store when called, so it sends what is saved at that moment and not
    // what an earlier render saw. Missing provider data becomes empty strings.
    const {classification = '', destinationCountry = '', formFields, preferredMethod = ''} = Korund.get(KORUNDKEYS.CORPAY_FIELDS) ?? {};
    // The agreement to the terms is split off, and the remaining values go through tidyAnswers
    // along with the provider's fields.
    const {acceptTerms: _agreed, ...values}: InternationalBankAccountForm = Korund.get(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT) ?? {};
    createCorpayBankAccountForWalletFlow(tidyAnswers(formFields, values), classification, destinationCountry, preferredMethod);
}

function InternationalDepositAccountContent() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [provided] = useKorund(KORUNDKEYS.CORPAY_FIELDS);
    const [flow] = useKorund(KORUNDKEYS.PERSONAL_BANK_ACCOUNT);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const hasNone = (group: 'accountType' | 'bank' | 'holder') => listFields(provided?.formFields, group).length === 0;
    // Steps for which the provider has no fields in this country are left out, so that nobody
    // meets an empty page. It is worked out on each render and so follows a change of country.
    const skipSteps = [
        ...(hasNone('accountType') ? [ACCOUNT_TYPE] : []),
        ...(hasNone('bank') ? [BANK_INFORMATION] : []),
        ...(hasNone('holder') ? [ACCOUNT_HOLDER_INFORMATION] : []),
    ];
    // The way out from the first step, from the success page and at the end of the steps. Going
    // back from a step in between does not come here, so the draft is kept.
    const leave = () => {
        clearDraftValues(FORM);
        clearInternationalBankAccount();
        leaveWalletPage();
    };
    const {
        componentToRender: CurrentStep,
        isEditing,
        screenIndex,
        nextScreen,
        prevScreen,
        moveTo,
        resetScreenIndex,
    } = useSubStep<Step, InternationalBankAccountForm>({bodyContent: STEPS, skipSteps, onFinished: leave});
    // The flag must be exactly false. While it is undefined the record does not count as an
    // answer, even if it says success.
    const isCreated = !!record?.isSuccess && record.isCreateCorpayBankAccount === false;

    // An effect event sees the latest resetScreenIndex without being a dependency, so the effect
    // below runs on mount and when isCreated changes, not on each render. The record is cleared so
    // that this success is not taken for that of a later account.
    const finish = useEffectEvent(() => {
        clearReimbursementAccountCreateCorpayBankAccount();
        resetScreenIndex(SUCCESS);
    });
    useEffect(() => {
        if (isCreated) {
            finish();
        }
    }, [isCreated]);

    // While one answer is being edited, back means back to the confirmation it was opened from,
    // and not to the step before. This has to be asked first, since the index alone does not tell
    // the two apart.
    const goBack = () => {
        if (isEditing) {
            resetScreenIndex(CONFIRMATION);
        } else if (screenIndex === COUNTRY_SELECTOR || screenIndex === SUCCESS) {
            leave();
        } else {
            prevScreen();
        }
    };
    // The result comes with the server's answer, and not before.
    const goOn = (values?: InternationalBankAccountForm) => {
        // Confirmation sends and stays where it is; the effect above moves on once the account is
        // there. A step opened for editing returns straight to Confirmation instead of walking
        // through the steps after it.
        if (screenIndex === CONFIRMATION) {
            createAccount();
        } else if (isEditing) {
            resetScreenIndex(CONFIRMATION);
        } else {
            nextScreen(values);
        }
    };
    // Strictly between the two ends: the country step is where fields are chosen, and the success
    // page needs none, so neither may be replaced by the indicator or the error below.
    const isPastCountry = screenIndex > COUNTRY_SELECTOR && screenIndex < SUCCESS;
    const renderStep = () => {
        if (isPastCountry && flow?.isLoading) {
            return <FullScreenLoadingIndicator />;
        }
        // A successful answer without fields means the country is not supported; anything else is
        // shown as a general error. The button leads back to the country step, where choosing the
        // same country after a failure fetches again.
        if (isPastCountry && !provided?.formFields?.length) {
            return (
                <View style={[styles.ph5, styles.gap3]}>
                    <FormHelpMessage message={translate(provided?.isSuccess ? 'addPersonalBankAccountPage.notSupported' : 'common.genericErrorMessage')} />
                    <Button large text={translate('addPersonalBankAccountPage.chooseCountry')} onPress={() => resetScreenIndex(COUNTRY_SELECTOR)} />
                </View>
            );
        }
        return !!CurrentStep && <CurrentStep isEditing={isEditing} onNext={goOn} onMove={moveTo} screenIndex={screenIndex} />;
    };
    return (
        <StepFrame testID="InternationalDepositAccount" title={translate('bankAccount.addBankAccount')} onBack={goBack}>
            {renderStep()}
        </StepFrame>
    );
}

/** Adds an account of the person's own to which they are paid, in any country. */
export function InternationalDepositAccount() {
    useWaitingPayment();
    // The hooks are called on each render in a fixed order, as React requires, and only their
    // statuses are used. The content mounts once all three are loaded, so its first render already
    // has the saved draft, fields and country to work with.
    const statuses = [
        useKorund(KORUNDKEYS.CORPAY_FIELDS)[1].status,
        useKorund(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT)[1].status,
        useKorund(KORUNDKEYS.COUNTRY)[1].status,
    ];
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            {statuses.every((status) => status === 'loaded') ? <InternationalDepositAccountContent /> : <FullScreenLoadingIndicator />}
        </DelegateNoAccessWrapper>
    );
}
