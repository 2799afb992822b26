/*
 * Holds the pages for filters whose values are picked from a list. `ChoicePage` takes its choices
 * from `getChoices`, `PickerPage` from a function that its caller supplies, and the currency page
 * allows one value or several. In each the form gives the starting selection and the choices are
 * computed again when it changes. `ChoicePage` ends in `saveFilter`, while the other two write
 * their field through `updateAdvancedFilters`.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import type {Translate} from '@/languages';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {buildChoiceFields, getChoices, getCurrencyChoices, isSingleChoice, readChoice} from '../form/choices';
import type {FilterKey} from '../form/table';
import {useFilterForm} from '../form/useFilterForm';
import {readList} from '../form/values';
import type {PickerChoices} from '../form/workspaceChoices';
import {saveFilter} from '../navigation';
import {ChoiceList} from '../parts/ChoiceList';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchMultipleSelectionPicker, SearchSingleSelectionPicker} from '../parts/pickers';

const {SYNTAX_FILTER_KEYS: FILTER} = CONST.SEARCH;

type ChoicePageProps = {filterKey: FilterKey; testID: string; canUntick?: boolean};

/** The page of every filter that `getChoices` knows. */
export function ChoicePage({filterKey, testID, canUntick}: ChoicePageProps) {
    const {translate} = useLocalize();
    const form = useFilterForm();
    const choices = useComputed(() => getChoices(filterKey, form, translate), [filterKey, form, translate]);
    // The reset values are read from an empty form, so a reset leads to what the filter has with
    // nothing stored, which need not be an empty selection.
    return (
        <FilterScreen testID={testID} filterKey={filterKey}>
            <ChoiceList
                choices={choices}
                initialValues={readChoice(filterKey, form)}
                resetValues={readChoice(filterKey, {})}
                isSingle={isSingleChoice(filterKey)}
                canUntick={canUntick}
                onSave={(values) => saveFilter(buildChoiceFields(filterKey, values, form))}
            />
        </FilterScreen>
    );
}

export function SearchBooleanFilterBasePage({booleanKey}: {booleanKey: typeof FILTER.BILLABLE | typeof FILTER.REIMBURSABLE}) {
    return <ChoicePage filterKey={booleanKey} testID="SearchBooleanFilterBasePage" canUntick />;
}

type PickerPageProps = {filterKey: FilterKey; testID: string; getPickerChoices: (form: SearchAdvancedFiltersForm, translate: Translate) => PickerChoices};

/** Any of many values, with a field to find them. */
export function PickerPage({filterKey, testID, getPickerChoices}: PickerPageProps) {
    const {translate} = useLocalize();
    const form = useFilterForm();
    // `getPickerChoices` is among the dependencies, so pass a function that stays the same between
    // renders. An arrow function written in the caller's JSX would have the choices computed anew
    // each time.
    const choices = useComputed(() => getPickerChoices(form, translate), [getPickerChoices, form, translate]);
    return (
        <FilterScreen testID={testID} filterKey={filterKey}>
            <SearchMultipleSelectionPicker {...choices} onSaveSelection={(values) => updateAdvancedFilters({[filterKey]: values})} />
        </FilterScreen>
    );
}

export function SearchFiltersCurrencyBase({filterKey, testID, multiselect = false}: {filterKey: FilterKey; testID: string; multiselect?: boolean}) {
    const form = useFilterForm();
    // The pickers take a `name` where the choices have a `text`, hence the renaming.
    const items = useComputed(() => getCurrencyChoices(readList(form, filterKey)).map(({text, value}) => ({name: text, value})), [form, filterKey]);
    // Keeps the order of the stored values. One without an item stands in with its own value as
    // the name: if only the first of two stored codes has an item, the result is that item and a
    // plain entry for the second, so the second isn't lost.
    const chosen = readList(form, filterKey).map((value) => items.find((item) => item.value === value) ?? {name: value, value});
    // A single selection that was taken back arrives as undefined and is written as null. An array
    // passes unchanged, even an empty one.
    const write = (value: string | string[] | undefined) => updateAdvancedFilters({[filterKey]: value ?? null});
    // The single picker starts from the first stored value, or from undefined when there is none.
    // Saving there replaces a stored list by one value.
    return (
        <FilterScreen testID={testID} filterKey={filterKey}>
            {multiselect ? (
                <SearchMultipleSelectionPicker items={items} initiallySelectedItems={chosen} onSaveSelection={write} />
            ) : (
                <SearchSingleSelectionPicker items={items} initiallySelectedItem={chosen[0]} onSaveSelection={write} />
            )}
        </FilterScreen>
    );
}
