/*
 * Asks for the country of the bank, which SelectFeedType later reads to choose between the list of
 * banks and the Plaid connection. The list is built from the country table with translated names,
 * and the likely country is chosen beforehand. Back leaves the flow instead of setting a step.
 */
import {CONST} from '@/CONST';
import {getShortCountryNames} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {getPlaidCountry} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {ChoiceStep} from '../ChoiceStep';
import type {AddFeedStepProps} from './types';

/**
 * Ties the codes to the table's keys, so that each one gives a valid translation key.
 */
type Country = keyof typeof CONST.ALL_COUNTRIES;

/**
 * The names are sorted after translation, so the order follows the user's language. The sort works
 * in place, which is fine because the array is made anew in each render.
 */
export function SelectCountryStep({policyID, data, backTo}: AddFeedStepProps) {
    const {translate, localeCompare} = useLocalize();
    const policy = usePolicy(policyID);
    const [currencies] = useKorundWithSnapshot(KORUNDKEYS.CURRENCY_LIST);
    const [ownCountry] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY);
    // The table's keys are all countries there are.
    const countries = (Object.keys(CONST.ALL_COUNTRIES) as Country[]).map((country) => ({
        value: country,
        text: translate(`allCountries.${country}`),
        otherNames: getShortCountryNames(country),
    }));
    // An earlier answer wins over the guess from the workspace's currency, the currency list and
    // the user's own country. If the result is not a code in the table, the lookup below finds
    // nothing and no country is chosen at first.
    const likely = data.selectedCountry ?? getPlaidCountry(policy?.outputCurrency, currencies, ownCountry);
    return (
        <ChoiceStep
            testID="SelectCountryStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            question={translate('workspace.companyCards.addNewCard.country')}
            choices={countries.sort((one, other) => localeCompare(one.text, other.text))}
            initialValue={countries.find(({value}) => value === likely)?.value}
            onNext={(selectedCountry) => setAddNewCompanyCardStepAndData({step: CONST.COMPANY_CARDS.STEP.SELECT_FEED_TYPE, data: {selectedCountry}})}
            onBackButtonPress={() => Navigation.goBack(backTo)}
        />
    );
}
