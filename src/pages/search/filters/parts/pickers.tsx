import {useState} from 'react';
import {SearchMultiSelectListItem, SearchSingleSelectListItem, SelectionListWithSections} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {includesText} from '../form/values';
import type {PickerItem} from '../form/workspaceChoices';
import {backToFilters} from '../navigation';
import {SearchFilterPageFooterButtons} from './SearchFilterPageFooterButtons';

type PickerListProps<Item> = {
    items: readonly Item[];
    /** Items that stand first, and stay there whatever is ticked, so that no row moves under the finger. */
    firstItems: readonly Item[];
    chosenItems: readonly Item[];
    onPress: (item: Item) => void;
    onReset: () => void;
    onSave: () => void;
    canSelectMultiple?: boolean;
    pickerTitle?: string;
    shouldShowTextInput?: boolean;
};

/** Two values may be shown alike, such as a category that is called "No category". */
const keyOf = ({name, value}: PickerItem) => `item-${typeof value === 'string' ? value : name}`;

function PickerList<Item extends PickerItem>(props: PickerListProps<Item>) {
    const {items, firstItems, chosenItems, onPress, onReset, onSave, canSelectMultiple = false, pickerTitle, shouldShowTextInput = true} = props;
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    const [firstKeys, chosenKeys] = [new Set(firstItems.map(keyOf)), new Set(chosenItems.map(keyOf))];
    const toRows = (list: readonly Item[]) =>
        list
            .filter(({name}) => includesText(name, searchText))
            .map((item) => ({item, text: item.name, keyForList: keyOf(item), isSelected: chosenKeys.has(keyOf(item))}));
    const sections = [{data: toRows(firstItems)}, {title: pickerTitle, data: toRows(items.filter((item) => !firstKeys.has(keyOf(item))))}].filter(
        ({data}) => data.length > 0,
    );
    return (
        <SelectionListWithSections
            sections={sections}
            ListItem={canSelectMultiple ? SearchMultiSelectListItem : SearchSingleSelectListItem}
            canSelectMultiple={canSelectMultiple}
            onSelectRow={({item}) => onPress(item)}
            initiallyFocusedOptionKey={canSelectMultiple ? undefined : firstItems.map(keyOf)[0]}
            textInputLabel={shouldShowTextInput ? translate('common.search') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={sections.length === 0 ? translate('common.noResultsFound') : ''}
            footerContent={<SearchFilterPageFooterButtons resetChanges={onReset} applyChanges={onSave} />}
            shouldShowTooltips
            showScrollIndicator
        />
    );
}

type PickerOptions = {pickerTitle?: string; shouldShowTextInput?: boolean};

type SearchSingleSelectionPickerProps = PickerOptions & {
    items: readonly PickerItem<string>[];
    initiallySelectedItem?: PickerItem<string>;
    onSaveSelection: (value: string | undefined) => void;
};

export function SearchSingleSelectionPicker({initiallySelectedItem, onSaveSelection, ...props}: SearchSingleSelectionPickerProps) {
    const firstItems = initiallySelectedItem ? [initiallySelectedItem] : [];
    // A choice counts only as long as what it started from stays the same
    const [choice, setChoice] = useState<{from: string | undefined; items: PickerItem<string>[]}>();
    const chosenItems = choice && choice.from === initiallySelectedItem?.value ? choice.items : firstItems;
    const choose = (items: PickerItem<string>[]) => setChoice({from: initiallySelectedItem?.value, items});
    return (
        <PickerList
            {...props}
            firstItems={firstItems}
            chosenItems={chosenItems}
            onPress={(item) => item.name && item.value && choose([item])}
            onReset={() => choose([])}
            onSave={() => {
                onSaveSelection(chosenItems[0]?.value);
                backToFilters();
            }}
        />
    );
}

type SearchMultipleSelectionPickerProps = PickerOptions & {
    items: readonly PickerItem[];
    initiallySelectedItems?: readonly PickerItem[];
    onSaveSelection: (values: string[]) => void;
};

export function SearchMultipleSelectionPicker({initiallySelectedItems = [], onSaveSelection, ...props}: SearchMultipleSelectionPickerProps) {
    const [choice, setChoice] = useState<readonly PickerItem[]>();
    const chosenItems = choice ?? initiallySelectedItems;
    const toggle = (item: PickerItem) => {
        const others = chosenItems.filter((other) => keyOf(other) !== keyOf(item));
        setChoice(others.length < chosenItems.length ? others : [...others, item]);
    };
    return (
        <PickerList
            {...props}
            canSelectMultiple
            firstItems={initiallySelectedItems}
            chosenItems={chosenItems}
            onPress={toggle}
            onReset={() => setChoice([])}
            onSave={() => {
                onSaveSelection([...new Set(chosenItems.flatMap(({value}) => value))]);
                backToFilters();
            }}
        />
    );
}
