/*
 * Lets the user pick the output currency of their personal policy, which is looked up by ID and
 * may not be there yet. A choice goes through the leave helper, which is given the save to run and
 * the way out. Errors recorded for the currency field appear above the list, where they can be
 * dismissed.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePersonalPolicy} from '@/hooks/workspace/usePersonalPolicy';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {updateGeneralSettings} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {Navigation} from '@/libs/Navigation';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {readMarks} from '@/pages/frames/readMarks';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';

/**
 * The keyboard is put away first, and going back waits for that. The back button and the leave
 * helper share this way out.
 */
const leave = () => void KeyboardUtils.dismiss().then(() => Navigation.goBack());

/** The currency of what people spend outside of any company. */
export function PaymentCurrencyPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const personal = usePolicy(usePersonalPolicy()?.id);
    // These defaults let the page draw before the personal policy is available, with USD
    // preselected.
    const {id = '', name = '', outputCurrency = CONST.CURRENCY.USD} = personal ?? {};
    const {errors, onCloseError} = readMarks(personal, inWorkspace(id))('outputCurrency');
    // Choosing the currency that is already set saves nothing. The name is passed along unchanged
    // with a new currency, because the update takes both.
    const leaveAfter = useLeaveAfter({onBackButtonPress: leave});
    return (
        <PanelPage testID="PaymentCurrencyPage" title={translate('billingCurrency.paymentCurrency')} onBackButtonPress={leave}>
            <Text style={[styles.textSupportingNormal, styles.mh5, styles.mb3]}>{translate('billingCurrency.paymentCurrencyDescription')}</Text>
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={outputCurrency}
                onSelect={({currencyCode}) => leaveAfter(() => (currencyCode === outputCurrency ? undefined : updateGeneralSettings(id, name, currencyCode)))}
            />
        </PanelPage>
    );
}
