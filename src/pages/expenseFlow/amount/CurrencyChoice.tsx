import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';

type CurrencyChoiceProps = {isVisible: boolean; currency: string; onChoose: (currency: string) => void; onClose: () => void};

/** The list of currencies, above the amount that has been typed so far. */
export function CurrencyChoice({isVisible, currency, onChoose, onClose}: CurrencyChoiceProps) {
    const {translate} = useLocalize();
    const [recentlyUsedCurrencies] = useKorundWithSnapshot(KORUNDKEYS.RECENTLY_USED_CURRENCIES);
    return (
        <PanelModal
            testID="IOURequestStepCurrency"
            title={translate('expenseEntry.selectCurrency')}
            isVisible={isVisible}
            onClose={onClose}
            shouldEnableMaxHeight
        >
            <CurrencySelectionList
                searchInputLabel={translate('common.search')}
                initiallySelectedCurrencyCode={currency}
                recentlyUsedCurrencies={recentlyUsedCurrencies}
                addBottomSafeAreaPadding
                onSelect={({currencyCode}) => {
                    onChoose(currencyCode);
                    onClose();
                }}
            />
        </PanelModal>
    );
}
