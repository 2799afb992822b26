/*
 * Draws the pages for the account, its holder and the summary, from the provider's fields, the
 * draft and the server's record. getValues merges the three, both for drawing through
 * useBankValues and for sending through readBankValues, so what is shown and what is sent follow
 * the same precedence. The first two pages are one component with a different group of fields, and
 * the summary lists both groups.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ConfirmationStep, StepForm} from '@/components/kit/forms/SubStepForms';
import {getCountryName} from '@/components/kit/pickers/PlaceSelector';
import {ProviderField} from '@/components/payments/ProviderField';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {listProviderChoices} from '@/libs/model/BankAccountUtils';
import {closeGaps} from '@/libs/text/ValidationUtils';
import type {CorpayFields, CorpayFormField, Maybe, ReimbursementAccount} from '@/types';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {getInputForValueSet} from '../../form/getInputForValueSet';
import {SET_UP_FORM, type SetUpStepProps, useSaveAnswers, useSetUp} from '../../form/useSetUp';
import {type AccountPlace, type BankValues, findBankErrors, getBankInfoStepValues, getInputKeysForBankInfoStep, getKnownAccount, groupFields} from './fields';

const {ACCOUNT_HOLDER_COUNTRY} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;
const {CORPAY_FIELDS, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;

type BankStepProps = SetUpStepProps & {place: AccountPlace; isLoading: boolean};
type Draft = Maybe<Partial<ReimbursementAccountForm>>;

/** Most companies sit where their bank is. */
function getValues(place: AccountPlace, provided: Maybe<CorpayFields>, draft: Draft, record: Maybe<ReimbursementAccount>): BankValues {
    // Narrowed to the place first, so that numbers of an account in another country or currency
    // are not offered as answers here.
    const achData = getKnownAccount(record?.achData, place);
    const values = getBankInfoStepValues(getInputKeysForBankInfoStep(provided), draft, {achData});
    // Only where the provider asks for the holder's country. Missing answers arrive as '', hence
    // || and not ??: with an empty answer and a place in 'DE' the holder's country becomes 'DE'.
    // One that was emptied is filled in again in the same way.
    return ACCOUNT_HOLDER_COUNTRY in values ? {...values, [ACCOUNT_HOLDER_COUNTRY]: values[ACCOUNT_HOLDER_COUNTRY] || place.country} : values;
}

/** At this moment: what was typed last has not been drawn yet. */
export function readBankValues(place: AccountPlace): BankValues {
    // Taken straight from the store and not through useKorund, so this can be called from a
    // handler such as finish in BankInfo.
    const provided = Korund.get(CORPAY_FIELDS);
    const values = getValues(place, provided, Korund.get(REIMBURSEMENT_ACCOUNT_FORM_DRAFT), Korund.get(REIMBURSEMENT_ACCOUNT));
    const fieldOf = (id: string) => provided?.formFields?.find((field) => field.id === id) ?? {};
    // Cleaned only here, on the way out; the pages show the value as typed. isBankInfoSaved then
    // compares the cleaned values with the server's.
    return Object.fromEntries(Object.entries(values).map(([id, value]) => [id, closeGaps(fieldOf(id), value.trim())]));
}

function useBankValues(place: AccountPlace) {
    const [provided] = useKorund(CORPAY_FIELDS);
    const [draft] = useKorund(REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const [record] = useKorund(REIMBURSEMENT_ACCOUNT);
    // achData goes along because the check of the fields needs it to recognise a number that was
    // left untouched.
    return {groups: groupFields(provided), values: getValues(place, provided, draft, record), achData: getKnownAccount(record?.achData, place)};
}

function BankFieldsStep({group, title, place, ...step}: BankStepProps & {group: 'bank' | 'holder'; title: PlainTranslationKey}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {achData, groups, values} = useBankValues(place);
    const fields = groups[group];
    const drawField = (field: CorpayFormField) => {
        const {id} = field;
        const value = values[id] ?? '';
        // An empty valueSet counts as none. The holder's country is a ProviderField even if the
        // provider sends a list for it. While editing, ProviderField is told not to save a draft,
        // so a change that is abandoned doesn't replace the earlier answer.
        return field.valueSet?.length && id !== ACCOUNT_HOLDER_COUNTRY ? (
            getInputForValueSet(field, value, step.isEditing, styles)
        ) : (
            <ProviderField key={id} field={field} value={value} shouldSaveDraft={!step.isEditing} />
        );
    };
    // The names of the inputs are the provider's.
    const inputIDs = fields.map(({id}) => id as keyof ReimbursementAccountForm & string);
    // The check gets achData, so a hidden number that breaks a rule is accepted as long as it
    // equals the stored one.
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate(title)}
            validate={(typed) => findBankErrors(fields, typed, translate('common.error.fieldRequired'), achData)}
            onSubmit={useSaveAnswers(step, inputIDs)}
        >
            <View style={styles.gap6} {...{fsClass: CONST.FULLSTORY.CLASS.MASK}}>
                {fields.map(drawField)}
            </View>
        </StepForm>
    );
}

export const BankAccountDetails = (step: BankStepProps) => <BankFieldsStep {...step} group="bank" title="addPersonalBankAccountPage.accountDetails" />;
export const AccountHolderDetails = (step: BankStepProps) => <BankFieldsStep {...step} group="holder" title="addPersonalBankAccountPage.accountHolder" />;

export function BankConfirmation({place, isLoading, onNext, onMove}: BankStepProps) {
    const {translate} = useLocalize();
    const {error} = useSetUp();
    const {groups, values} = useBankValues(place);
    const describe = (field: CorpayFormField) => {
        const {id} = field;
        const value = values[id] ?? '';
        // Shows what a person would recognise: the country's name for its code, or the text of the
        // choice whose code was saved. A value that matches no choice, such as a typed number, is
        // shown as it is.
        return id === ACCOUNT_HOLDER_COUNTRY ? getCountryName(value, translate) : (listProviderChoices(field).find(({code}) => code === value)?.text ?? value);
    };
    // The index in this array is the page where the field was asked, 0 for the account and 1 for
    // the holder. It has to keep the order of the steps in BankInfo, or a row would lead to the
    // wrong page.
    const rows = [groups.bank, groups.holder].flatMap((fields, stepIndex) =>
        fields.map((field) => ({description: field.label, title: describe(field), stepIndex})),
    );
    // Rows without a value are left out, so an optional field that stayed empty doesn't appear in
    // the summary.
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={rows.filter(({title}) => title)}
            isLoading={isLoading}
            error={error}
            forwardedFSClass={SET_UP_FORM.forwardedFSClass}
            onNext={onNext}
            onMove={onMove}
        />
    );
}
