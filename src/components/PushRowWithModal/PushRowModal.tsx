/*
 * Shows keyed options in a panel and narrows them by a search. The text typed feeds the field at
 * once and the filter after a delay, and a chosen row is reported to the caller before the panel
 * asks to close. Visibility and selection belong to the caller.
 */
import {useMemo} from 'react';
import {StringUtils} from '@/common/StringUtils';
import {PanelModal} from '@/components/PanelModal';
import {RadioListItem, SelectionList} from '@/components/SelectionList';
import {useDebouncedState} from '@/hooks/useDebouncedState';
import {useLocalize} from '@/hooks/useLocalize';

export type PushRowModalProps = {
    isVisible: boolean;
    /** Key of the chosen option. */
    selectedOption: string;
    /**
     * Receives the key of the option, not its text.
     */
    onOptionChange: (optionKey: string) => void;
    onClose: () => void;
    onBackdropPress?: () => void;
    /** Texts of the options by their keys. */
    optionsList: Readonly<Record<string, string>>;
    headerTitle: string;
    searchInputTitle?: string;
};

/** A long list of choices with a search field. */
export function PushRowModal({
    isVisible,
    selectedOption,
    onOptionChange,
    onClose,
    onBackdropPress,
    optionsList,
    headerTitle,
    searchInputTitle,
}: PushRowModalProps) {
    const {translate} = useLocalize();
    // The field shows searchValue, while the filter waits for the debounced copy. The text is
    // reset once the modal has hidden, so the list does not change while the panel is still
    // closing.
    const [searchValue, debouncedSearchValue, setSearchValue] = useDebouncedState('');

    // Record keys are unique, so they can serve as list keys too. JavaScript lists integer-like
    // keys first in ascending order, whatever order the record was written in.
    const options = useMemo(
        () => Object.entries(optionsList).map(([key, text]) => ({value: key, keyForList: key, text, isSelected: key === selectedOption})),
        [optionsList, selectedOption],
    );
    // Search text and option names go through the same sanitizing, or they could not be compared.
    // An empty result skips the filter and shows the full list.
    const wanted = StringUtils.sanitizeString(debouncedSearchValue);
    // Keys are searched as well as texts: with {GB: 'United Kingdom'}, a search for GB finds the
    // option by its key.
    const found = wanted ? options.filter(({text, value}) => [text, value].some((name) => StringUtils.sanitizeString(name).includes(wanted))) : options;

    const choose = (option: {value: string}) => {
        onOptionChange(option.value);
        onClose();
    };

    return (
        <PanelModal
            title={headerTitle}
            isVisible={isVisible}
            onClose={onClose}
            onBackdropPress={onBackdropPress}
            onModalHide={() => setSearchValue('')}
            testID="PushRowModal"
        >
            <SelectionList
                data={found}
                ListItem={RadioListItem}
                onSelectRow={choose}
                textInputOptions={{
                    label: searchInputTitle,
                    value: searchValue,
                    onChangeText: setSearchValue,
                    headerMessage: wanted && found.length === 0 ? translate('common.noResultsFound') : '',
                }}
                shouldShowTextInput
                initiallyFocusedItemKey={selectedOption}
                addBottomSafeAreaPadding
            />
        </PanelModal>
    );
}
