/*
 * Shows the chosen currency code as a row in a form and opens a panel with the searchable currency
 * list. The panel's visibility is the only state here. A pressed currency goes to the parent
 * through onInputChange, and the row and the mark in the list follow when it comes back as value.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {CurrencySelectionList} from '@/components/kit/pickers/CurrencySelectionList';
import {PlaceRow} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';

export type CurrencySelectorProps = {
    label: string;
    /** Code of the chosen currency. */
    value?: string;
    errorText?: string;
    onInputChange?: (code: string) => void;
    ref?: Ref<PressableInstance>;
};

/** A currency in a form. */
export function CurrencySelector({label, value = '', errorText = '', onInputChange, ref}: CurrencySelectorProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const close = () => setIsVisible(false);
    return (
        <>
            <PlaceRow ref={ref} title={value} description={label} errorText={errorText} onPress={() => setIsVisible(true)} />
            <PanelModal title={label} isVisible={isVisible} onClose={close} onBackdropPress={close} testID="CurrencySelector">
                <CurrencySelectionList
                    searchInputLabel={translate('common.search')}
                    initiallySelectedCurrencyCode={value}
                    addBottomSafeAreaPadding
                    onSelect={({currencyCode}) => {
                        // The list hands over a whole row, of which the form gets just the code.
                        // Closing comes after that, so leaving the panel another way changes
                        // nothing.
                        onInputChange?.(currencyCode);
                        close();
                    }}
                />
            </PanelModal>
        </>
    );
}
