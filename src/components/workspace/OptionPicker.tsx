/*
 * Draws a searchable list with a single choice for pickers that prepare their own sections. It
 * holds no state: the search text goes out through `onSearch` and comes back with sections that
 * the caller has already filtered.
 */
import {CONST} from '@/CONST';
import {type ListItem, type ListItemComponent, RadioListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';

type OptionPickerProps<Row extends ListItem> = {
    sections: ReadonlyArray<{title: string; data: readonly Row[]}>;
    /** How many there are without a search. A short list has no field for one. */
    optionCount: number;
    /**
     * The text as typed, blanks included, since it is shown in the field again.
     */
    searchValue: string;
    onSearch: (text: string) => void;
    onSubmit: (row: Row) => void;
    /**
     * For rows that need their own look; without it they are plain radio rows.
     */
    RowComponent?: ListItemComponent<Row>;
    addBottomSafeAreaPadding?: boolean;
};

/** One choice among a workspace's categories, tags or tax rates. */
export function OptionPicker<Row extends ListItem>({
    sections,
    optionCount,
    searchValue,
    onSearch,
    onSubmit,
    RowComponent = RadioListItem,
    addBottomSafeAreaPadding,
}: OptionPickerProps<Row>) {
    const {translate} = useLocalize();
    // Blanks alone are no search, so an empty list stays without a message then. `every` is true
    // for no sections at all, which therefore counts as nothing found too.
    const isNothingFound = !!searchValue.trim() && sections.every(({data}) => data.length === 0);

    // The search field appears from the limit on, the limit itself included. The initial focus
    // looks for a selected row in the first section only, so callers that want it focused have to
    // put it there.
    return (
        <SelectionListWithSections
            sections={sections.map(({title, data}) => ({title, data}))}
            ListItem={RowComponent}
            onSelectRow={onSubmit}
            textInputLabel={optionCount >= CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
            textInputValue={searchValue}
            onChangeText={onSearch}
            headerMessage={isNothingFound ? translate('common.noResultsFound') : ''}
            initiallyFocusedOptionKey={sections[0]?.data.find(({isSelected}) => isSelected)?.keyForList}
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            shouldSingleExecuteRowSelect
            showScrollIndicator
        />
    );
}
