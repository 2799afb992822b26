/*
 * Builds the question pages of an international bank account and the summary that closes them. The
 * question pages are thin: each picks a field group and a title and leaves loading, checking and
 * moving on to FieldsStep. The summary keeps no state of its own. It joins the provider's field
 * list with the form draft, turns the answers into rows, and gives each row the index of the page
 * where it was asked. Groups and indexes therefore have to stay paired, or a row would lead to the
 * wrong page.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {InputWrapper} from '@/components/kit/forms/Form';
import {StepForm} from '@/components/kit/forms/SubStepForms';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {CurrencySelector} from '@/components/kit/pickers/CurrencySelector';
import {getCountryName} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {hideBankAccountErrors} from '@/libs/actions/BankAccounts';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {InternationalBankAccountForm} from '@/types/form';
import {FieldsStep, type Step} from './FieldsStep';
import {describeValue, listFields} from './fields';

const {ACCOUNT_HOLDER_COUNTRY_KEY, INDEXES} = CONST.CORPAY_FIELDS;
const {ACCOUNT_HOLDER_INFORMATION, ACCOUNT_TYPE, BANK_ACCOUNT_DETAILS, BANK_INFORMATION, COUNTRY_SELECTOR} = INDEXES.MAPPING;

export function BankAccountDetails(step: Step) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    const [draft] = useKorund(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    // The currency picker is a child put beside the group's fields, so its check is handed over
    // separately. A missing or empty bankCurrency gives an error under the input's own ID; a
    // filled one gives an empty object, which adds nothing.
    const findMore = ({bankCurrency}: InternationalBankAccountForm): Record<string, string> =>
        bankCurrency ? {} : {bankCurrency: translate('common.error.fieldRequired')};
    return (
        <FieldsStep {...step} group="account" title="addPersonalBankAccountPage.accountDetails" findMore={findMore}>
            <View style={styles.mhn5}>
                <InputWrapper
                    InputComponent={CurrencySelector}
                    inputID="bankCurrency"
                    label={translate('common.currency')}
                    defaultValue={draft?.bankCurrency ?? ''}
                    shouldSaveDraft={!step.isEditing}
                />
            </View>
        </FieldsStep>
    );
}

/**
 * The group must be one that getGroup in fields.ts can return, since listFields keeps just the
 * fields whose group matches.
 */
export const AccountType = (step: Step) => <FieldsStep {...step} group="accountType" title="addPersonalBankAccountPage.accountType" />;
export const BankInformation = (step: Step) => <FieldsStep {...step} group="bank" title="addPersonalBankAccountPage.bankInformation" />;
export const AccountHolderInformation = (step: Step) => <FieldsStep {...step} group="holder" title="addPersonalBankAccountPage.accountHolder" />;

/**
 * The checkbox takes a component, not a text. Keeping it at module level gives it the same
 * identity on each render, so React doesn't mount it anew.
 */
function TermsAndConditionsLabel() {
    const {translate} = useLocalize();
    return <MessageText isHTML message={translate('common.acceptTermsOfService')} />;
}

/**
 * Pairs the group that listFields filters by with the page index that onMove gets. The order here
 * is the order of the rows. The country page has no pair, because its row is written by hand.
 */
const PAGES = [
    ['account', BANK_ACCOUNT_DETAILS],
    ['accountType', ACCOUNT_TYPE],
    ['bank', BANK_INFORMATION],
    ['holder', ACCOUNT_HOLDER_INFORMATION],
] as const;

/** Everything that was typed, each leading back to its page. */
export function Confirmation({onNext, onMove, isEditing}: Step) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [provided] = useKorund(KORUNDKEYS.CORPAY_FIELDS);
    const [draft] = useKorund(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    // Locks the rows as well as showing the button as loading, so no answer can be changed while
    // the account is being created.
    const isSending = !!record?.isCreateCorpayBankAccount;
    // Runs once on entering and once on leaving. The empty dependency list matters: a run in
    // between could take away an error that a submit has just brought.
    useEffect(() => {
        hideBankAccountErrors();
        return hideBankAccountErrors;
    }, []);
    // Country and currency keep their rows even when empty. The provider's fields follow, and lose
    // theirs when there is nothing to show.
    const rows = [
        {description: translate('common.country'), title: getCountryName(draft?.bankCountry ?? '', translate), page: COUNTRY_SELECTOR},
        {description: translate('common.currency'), title: draft?.bankCurrency ?? '', page: BANK_ACCOUNT_DETAILS},
        ...PAGES.flatMap(([group, page]) =>
            listFields(provided?.formFields, group).flatMap((field) => {
                const value = draft?.[field.id];
                // The holder's country gets its name from the country list, other values from the
                // field's own choices. With a choice {code: 'C', text: 'Checking'}, a stored 'C'
                // is shown as 'Checking', while a street, which is on no list, stays as typed.
                const title = field.id === ACCOUNT_HOLDER_COUNTRY_KEY ? getCountryName(value ?? '', translate) : describeValue(field, value);
                // An empty array vanishes in flatMap, so a field left unanswered makes no row.
                return title ? [{description: field.label, title, page}] : [];
            }),
        ),
    ];
    // The values are not passed to onNext, since the answers already stand in the draft. A row
    // calls onMove with false as its second argument for the country page and with true for the
    // others.
    return (
        <StepForm<InternationalBankAccountForm>
            formID={KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM}
            isEditing={isEditing}
            title={translate('personalInfoStep.isThisRight')}
            validate={({acceptTerms}) => (acceptTerms ? {} : {acceptTerms: translate('common.error.acceptTerms')})}
            onSubmit={() => onNext()}
            submitButtonText={translate('common.confirm')}
            isLoading={isSending}
            error={getLatestErrorMessage(record)}
            enabledWhenOffline={false}
            isFooterFixed
            footer={
                <InputWrapper
                    InputComponent={CheckboxWithLabel}
                    inputID="acceptTerms"
                    valueType="boolean"
                    LabelComponent={TermsAndConditionsLabel}
                    accessibilityLabel={translate('common.acceptTermsOfService').replace(/<[^>]+>/g, '')}
                />
            }
        >
            <View style={[styles.mhn5, styles.mb5]}>
                {rows.map(({description, title, page}) => (
                    <MenuItemWithTopDescription
                        key={`${title}_${description}`}
                        description={description}
                        title={title}
                        shouldShowRightIcon
                        disabled={isSending}
                        // Another country begins anew.
                        onPress={() => onMove(page, page !== COUNTRY_SELECTOR)}
                        forwardedFSClass={CONST.FULLSTORY.CLASS.MASK}
                    />
                ))}
            </View>
        </StepForm>
    );
}
