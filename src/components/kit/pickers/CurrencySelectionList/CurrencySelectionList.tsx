/*
 * Turns the stored currency list into rows and shows them in a selection list that can be
 * searched. The rows are built by getCurrencyOptions and then divided by getCurrencySections, each
 * in its own memo, so typing repeats just the second step. The search text is the one piece of
 * state here: the choice comes in through the props and a pressed row goes out through onSelect.
 */
import {useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {SectionedRadioListItem, SelectableListItem, SelectionListWithSections, type SelectionListWithSectionsProps} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type CurrencyListItem, getCurrencyOptions, getCurrencySections} from './currencyOptions';

export type CurrencySelectionListProps = Partial<Omit<SelectionListWithSectionsProps<CurrencyListItem>, 'sections' | 'onSelectRow' | 'ListItem'>> & {
    initiallySelectedCurrencyCode?: string;
    /** Further choices, where several are allowed. */
    selectedCurrencies?: readonly string[];
    excludedCurrencies?: readonly string[];
    recentlyUsedCurrencies?: readonly string[];
    searchInputLabel: string;
    onSelect: (item: CurrencyListItem) => void;
    /** The rows wait until the screen has slid in. */
    didScreenTransitionEnd?: boolean;
};

/** All currencies, to search and to choose from. */
export function CurrencySelectionList({
    initiallySelectedCurrencyCode,
    selectedCurrencies = CONST.EMPTY_ARRAY,
    excludedCurrencies = CONST.EMPTY_ARRAY,
    recentlyUsedCurrencies = CONST.EMPTY_ARRAY,
    searchInputLabel,
    onSelect,
    didScreenTransitionEnd = true,
    canSelectMultiple = false,
    ...props
}: CurrencySelectionListProps) {
    const {translate} = useLocalize();
    // Undefined until the list is there. The rows are then empty and the loading placeholder shows
    // instead.
    const [currencies] = useKorundWithSnapshot(KORUNDKEYS.CURRENCY_LIST);
    const [searchText, setSearchText] = useState('');
    // Taken out as plain strings, which compare by value in the memo below. An object made here
    // would be new in each render and divide the rows again each time.
    const [recents, all] = [translate('common.recents'), translate('common.all')];

    const options = useMemo(
        () => getCurrencyOptions(currencies, {initiallySelectedCurrencyCode, selectedCurrencies, excludedCurrencies}),
        [currencies, initiallySelectedCurrencyCode, selectedCurrencies, excludedCurrencies],
    );
    const sections = useMemo(
        () => (didScreenTransitionEnd ? getCurrencySections(options, searchText, recentlyUsedCurrencies, {recents, all}) : []),
        [didScreenTransitionEnd, options, searchText, recentlyUsedCurrencies, recents, all],
    );
    // Blank text counts as no search, as it does in getCurrencySections. The transition has to be
    // checked too, because every is true for an empty array and the waiting list would be reported
    // as a search without results.
    const isNothingFound = didScreenTransitionEnd && !!searchText.trim() && sections.every(({data}) => !data?.length);

    return (
        <SelectionListWithSections
            {...props}
            sections={sections}
            ListItem={canSelectMultiple ? SelectableListItem : SectionedRadioListItem}
            canSelectMultiple={canSelectMultiple}
            onSelectRow={onSelect}
            textInputLabel={searchInputLabel}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={isNothingFound ? translate('common.noResultsFound') : ''}
            initiallyFocusedOptionKey={initiallySelectedCurrencyCode}
            showLoadingPlaceholder={!didScreenTransitionEnd || !currencies}
            shouldUseUserSkeletonView={false}
            shouldSingleExecuteRowSelect
            showScrollIndicator
        />
    );
}
