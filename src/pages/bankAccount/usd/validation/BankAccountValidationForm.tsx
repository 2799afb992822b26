/*
 * Asks for the three amounts that arrived in the bank account and sends them as one code to
 * validate it. The locale's decimal separator and the policy's currency set what counts as an
 * amount; the same filter serves first to check the input and then to normalise it. Errors in
 * single amounts show at their inputs, while an error from the set-up state shows above the submit
 * button. Users who are not required to use two-factor authentication also get a card that offers
 * it.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {type FormInputErrors, FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {validateBankAccount} from '@/libs/actions/BankAccounts';
import {getPermittedDecimalSeparator} from '@/libs/text/CurrencyUtils';
import {formatDay} from '@/libs/text/DateUtils';
import type {Policy, ReimbursementAccount} from '@/types';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp} from '../../form/useSetUp';
import {buildAmountPattern, filterInput, getAmountValues} from './amounts';
import {Enable2FACard} from './Enable2FACard';

const {AMOUNT1, AMOUNT2, AMOUNT3} = ReimbursementAccountInputIDs;
const AMOUNTS = [AMOUNT1, AMOUNT2, AMOUNT3] as const;
/**
 * All three amounts are on one page, so they form a single question; the nested array keeps the
 * shape of a list of questions, each with its inputs.
 */
const QUESTIONS = [AMOUNTS];

type BankAccountValidationFormProps = {
    requiresTwoFactorAuth: boolean;
    reimbursementAccount: ReimbursementAccount;
    policy: Policy;
};

/** Whoever can read the account's statement can say how much has arrived. */
export function BankAccountValidationForm({requiresTwoFactorAuth, reimbursementAccount, policy}: BankAccountValidationFormProps) {
    const styles = useThemeStyles();
    const {translate, toLocaleDigit} = useLocalize();
    const {achData} = reimbursementAccount;
    const {isLoading, error} = useSetUp();
    // Taken from the user's language, so that an amount can be typed with the decimal sign that is
    // usual there.
    const separators = getPermittedDecimalSeparator(toLocaleDigit('.'));
    const expectedDay = achData?.validateCodeExpectedDate;
    useRefusedStep(QUESTIONS);

    // An amount is wrong when the filter returns nothing usable for it. Only wrong ones get an
    // entry, so with a bad second amount the result has one key, and with none it is an empty
    // object.
    const validate = (values: Partial<ReimbursementAccountForm>): FormInputErrors => {
        // The pattern follows the currency of the policy, and US dollars stand in when it has
        // none.
        const pattern = buildAmountPattern(policy.outputCurrency ?? CONST.CURRENCY.USD, separators);
        const wrong = Object.entries(getAmountValues(values)).filter(([, amount]) => !filterInput(amount, pattern, separators));
        return Object.fromEntries(wrong.map(([inputID]) => [inputID, translate('common.error.invalidAmount')]));
    };
    // The filter runs again without a pattern, as the pattern is only needed for the check. Its
    // three results are joined by commas in the order getAmountValues gives them, so a, b and c
    // become "a,b,c".
    const submit = (values: Partial<ReimbursementAccountForm>) => {
        const validateCode = Object.values(getAmountValues(values))
            .map((amount) => filterInput(amount, undefined, separators))
            .join(',');
        const bankAccountID = Number(achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID);
        // Without a usable account ID or a policy ID no request is made; 0 and NaN both count as
        // unusable.
        if (bankAccountID && achData?.policyID) {
            validateBankAccount(bankAccountID, validateCode, achData.policyID);
        }
    };

    // The line with the expected day appears only if the account data holds it as a string. Each
    // input is wrapped in the class that the set-up form uses for its fields, and keeps its draft,
    // so typed amounts outlast leaving the page.
    return (
        <FormProvider<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            validate={validate}
            onSubmit={submit}
            submitButtonText={translate('connectBankAccountStep.validateButtonText')}
            isLoading={isLoading}
            style={[styles.mh5, styles.flexGrow1]}
            footerContent={<FormHelpMessage message={error} style={styles.mb3} />}
            shouldRenderFooterAboveSubmit
        >
            <View style={styles.gap3}>
                <Text>{translate('connectBankAccountStep.description')}</Text>
                {typeof expectedDay === 'string' && (
                    <Text style={styles.textStrong}>{translate('connectBankAccountStep.expectedBy', formatDay(expectedDay))}</Text>
                )}
                <Text>{translate('connectBankAccountStep.descriptionCTA')}</Text>
            </View>
            {AMOUNTS.map((inputID, index) => (
                <View key={inputID} style={styles.mt5} {...{fsClass: SET_UP_FORM.forwardedFSClass}}>
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={`${translate('connectBankAccountStep.validationInputLabel')} ${index + 1}`}
                        inputMode={CONST.INPUT_MODE.DECIMAL}
                        maxLength={CONST.VALIDATION_REIMBURSEMENT_INPUT_LIMIT}
                        shouldSaveDraft
                    />
                </View>
            ))}
            {!requiresTwoFactorAuth && <Enable2FACard policyID={achData?.policyID} />}
        </FormProvider>
    );
}
