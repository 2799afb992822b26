/*
 * Shows currencies as a choice list in a panel modal. It holds no state of its own: visibility,
 * selection and closing belong to the parent. The parent must also hide the modal after a choice,
 * since choosing calls nothing but onCurrencyChange.
 */
import {CONST} from '@/CONST';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {CardCurrency} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {ChoiceList} from '@/pages/frames/ChoiceList';

type PaymentCardCurrencyModalProps = {
    isVisible: boolean;
    currencies: readonly CardCurrency[];
    currentCurrency: CardCurrency | undefined;
    onCurrencyChange: (currency: CardCurrency) => void;
    onClose: () => void;
};

/** The currencies in which a card can be charged. */
export function PaymentCardCurrencyModal({isVisible, currencies, currentCurrency, onCurrencyChange, onClose}: PaymentCardCurrencyModalProps) {
    const {translate} = useLocalize();
    // A press on the backdrop closes the list and then asks navigation to dismiss its modal too,
    // while onClose by itself only closes the list.
    const leavePanel = () => {
        onClose();
        Navigation.dismissModal();
    };
    return (
        <PanelModal title={translate('common.currency')} isVisible={isVisible} onClose={onClose} onBackdropPress={leavePanel} testID="PaymentCardCurrencyModal">
            <ChoiceList
                value={currentCurrency ?? CONST.PAYMENT_CARD_CURRENCY.USD}
                choices={currencies.map((code) => ({value: code, label: code}))}
                onChoose={onCurrencyChange}
            />
        </PanelModal>
    );
}
