/*
 * Asks in which country the bank account is, as one step of the set-up for a workspace. The
 * currency of the workspace steers it: a currency that maps to one country shows that country as
 * fixed text, and otherwise the user picks from a list. On submit the typed numbers are dropped if
 * the answer no longer fits them, and then country and currency go together to the common submit
 * of the steps, which leads on through onNext.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {TextLink} from '@/components/kit/basics/TextLink';
import {PushRowField, StepForm} from '@/components/kit/forms/SubStepForms';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {getCountryName, getCountryNames} from '@/components/kit/pickers/PlaceSelector';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, useKorund} from '@/korund';
import {mapCurrencyToCountry} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrencyLabel} from '@/libs/text/CurrencyUtils';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {ROUTES} from '@/ROUTES';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM} from '../form/useSetUp';
import {forgetTypedNumbers} from '../global/bank/forgetNumbers';
import {useBankCountry} from '../global/useBankCountry';

const {COUNTRY, CURRENCY} = ReimbursementAccountInputIDs.ADDITIONAL_DATA;
const FIELDS = [COUNTRY, CURRENCY] as const;

type ConfirmationProps = SubStepProps<Partial<ReimbursementAccountForm>> & {policyID: string; isComingFromLedgerraCard: boolean};

/** A currency of one country leaves no choice. */
export function Confirmation({policyID, isComingFromLedgerraCard, ...step}: ConfirmationProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const [policy] = useKorund(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID));
    // US dollars are assumed while the policy or its currency is missing, which also means that no
    // draft is saved.
    const currency = policy?.outputCurrency ?? CONST.CURRENCY.USD;
    // Empty when the currency does not settle the country; the check, the submit and the layout
    // below all branch on this.
    const onlyCountry = mapCurrencyToCountry(currency);
    const chosen = useBankCountry(currency);
    const submit = useReimbursementAccountStepFormSubmit({
        fieldIds: FIELDS,
        onNext: step.onNext,
        // The way in US dollars needs no answer: one would make it look as if an account abroad had been begun.
        shouldSaveDraft: currency !== CONST.CURRENCY.USD,
    });

    const confirm = (country: string) => {
        // Read from the store at the moment of confirming, and before submit, which hands over the
        // new currency: afterwards a change could no longer be told from the draft.
        const told = Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
        // With a draft in EUR and DE chosen, confirming DE again keeps the numbers, while FR drops
        // them, and so does a workspace that has moved to another currency. A draft without a
        // currency counts as changed.
        if (currency !== CONST.CURRENCY.USD && (told?.currency !== currency || country !== chosen)) {
            forgetTypedNumbers();
        }
        submit({[COUNTRY]: country, [CURRENCY]: currency});
    };

    const listCountries = (): Record<string, string> => {
        // Widened to plain strings so that includes accepts any code; a list of literal types
        // would refuse it.
        const codes: readonly string[] = isComingFromLedgerraCard ? CONST.LEDGERRA_UK_EU_SUPPORTED_COUNTRIES : CONST.EURO_ACCOUNT_COUNTRIES;
        // The filter keeps the order in which getCountryNames returns the names. The list of codes
        // decides only which of them stay.
        return Object.fromEntries(Object.entries(getCountryNames(translate, localeCompare)).filter(([code]) => codes.includes(code)));
    };
    const countries = listCountries();
    // Only a suggestion: an earlier choice goes before it, and a company in a country that is not
    // on offer leaves the field empty.
    const companyCountry = policy?.address?.country ?? '';

    // With a fixed country there is no input to fill values.country, so both the check and the
    // submit take onlyCountry first. Without that the required field would block the step.
    return (
        <StepForm<Partial<ReimbursementAccountForm>>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            title={translate('countryStep.whereIsYourBank')}
            disclaimer={translate('countryStep.confirmDescription')}
            validate={(values) => getFieldRequiredErrors({[COUNTRY]: onlyCountry || values.country}, [COUNTRY])}
            onSubmit={(values) => confirm(onlyCountry || (values.country ?? ''))}
        >
            <View style={styles.mhn5}>
                <MenuItemWithTopDescription
                    description={translate('workspace.bankAccount.workspaceCurrency')}
                    title={getCurrencyLabel(currency)}
                    interactive={false}
                />
            </View>
            {onlyCountry ? (
                <View style={styles.mhn5}>
                    <MenuItemWithTopDescription description={translate('common.country')} title={getCountryName(onlyCountry, translate)} interactive={false} />
                </View>
            ) : (
                <PushRowField
                    inputID={COUNTRY}
                    description={translate('common.country')}
                    searchInputTitle={translate('countryStep.findCountry')}
                    optionsList={countries}
                    defaultValue={chosen || (Object.hasOwn(countries, companyCountry) ? companyCountry : '')}
                />
            )}
            <TextLink style={styles.mt3} onPress={() => Navigation.navigate(ROUTES.WORKSPACE_OVERVIEW_CURRENCY.getRoute(policyID, true))}>
                {translate('countryStep.changeCurrency')}
            </TextLink>
        </StepForm>
    );
}
