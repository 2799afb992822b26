/*
 * Asks for the country of the bank account and gets the form fields that belong to it. The United
 * States leaves this flow for a page of its own; another country starts a fetch where needed and
 * goes to the next step at once. The wait for the fields is left to
 * InternationalDepositAccountContent, which shows an indicator on the later steps.
 */
import {CONST} from '@/CONST';
import {getCurrencyOfCountry} from '@/common/currency';
import {Text} from '@/components/kit/basics/Text';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {getCountryNames, getShortCountryNames} from '@/components/kit/pickers/PlaceSelector';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, useKorund} from '@/korund';
import {fetchCorpayFields} from '@/libs/actions/BankAccounts';
import {Navigation} from '@/libs/Navigation';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {ROUTES} from '@/ROUTES';
import type {InternationalBankAccountForm} from '@/types/form';
import {isCountryOffered} from './fields';

/** Where the account is decides what has to be known of it. */
export function CountrySelection({onNext}: SubStepProps<InternationalBankAccountForm>) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const [draft] = useKorund(KORUNDKEYS.FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT);
    const [ownCountry] = useKorund(KORUNDKEYS.COUNTRY);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    // flatMap filters and maps in one pass: a country that is not offered yields an empty array
    // and so no choice.
    const choices = Object.entries(getCountryNames(translate, localeCompare)).flatMap(([value, label]) =>
        isCountryOffered(value) ? [{value, label, otherNames: getShortCountryNames(value)}] : [],
    );

    const choose = (country: string) => {
        if (country === CONST.COUNTRY.US) {
            const route = ROUTES.SETTINGS_ADD_BANK_ACCOUNT_SELECT_COUNTRY_VERIFY_ACCOUNT.getRoute();
            // Only an explicit false sends the person to verify first. While the account or its
            // flag is not known, the US page opens directly.
            Navigation.navigate(account?.validated === false ? route : ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT);
            return;
        }
        // The fields are fetched again when the country changes or the last fetch did not succeed.
        // Going back and choosing the same country after a success reuses them. The person's own
        // country, preselected below while the draft has none, still counts as a change, since the
        // draft is what is compared.
        if (draft?.bankCountry !== country || !Korund.get(KORUNDKEYS.CORPAY_FIELDS)?.isSuccess) {
            fetchCorpayFields(country, getCurrencyOfCountry(country, Object.keys(Korund.get(KORUNDKEYS.CURRENCY_LIST) ?? {})));
        }
        onNext();
    };
    return (
        <FullPageOfflineBlockingView>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.ph5, styles.mb6]}>
                {translate('addPersonalBankAccountPage.whereIsYourBank')}
            </Text>
            <ChoiceList choices={choices} value={draft?.bankCountry ?? ownCountry} onChoose={choose} />
        </FullPageOfflineBlockingView>
    );
}
