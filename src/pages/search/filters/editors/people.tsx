/*
 * Lets the user pick people for a search filter. `toChosenPerson` turns stored values into
 * options, `usePeopleChoice` runs the selection on them and gives it back as strings for the form.
 * The selector adds the footer, and on save it hands those strings to its caller and goes back to
 * the filters.
 */
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserSelectionListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelectorBase} from '@/hooks/chat/useSearchSelector';
import {useComputed} from '@/hooks/store/useComputed';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import {getParticipantsOption, type Option} from '@/libs/model/OptionsListUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import type {FilterKey} from '../form/table';
import {useFilterForm} from '../form/useFilterForm';
import {readList} from '../form/values';
import {backToFilters} from '../navigation';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';

/** A typed search may name people by "me" or by their login. Somebody whom the device doesn't know keeps a row, to be unticked. */
function toChosenPerson(value: string): Option {
    // The order matters: "me" is resolved first, then the value is tried as an account ID, and
    // only when that finds nobody as a login.
    const known = value === CONST.SEARCH.ME ? getPersonalDetail(getCurrentUserAccountID()) : (getPersonalDetail(value) ?? getPersonalDetailByLogin(value));
    // For an unknown person the stored value itself becomes the key of the row, from which
    // `usePeopleChoice` can return it unchanged.
    return known
        ? getParticipantsOption({accountID: known.accountID, selected: true})
        : {reportID: '', keyForList: value, text: value, login: value, isSelected: true};
}

/** The list of people of a page or a popup. Those who were chosen before stand first. */
export function usePeopleChoice(initialAccountIDs: readonly string[]) {
    const initialSelected = useComputed(() => initialAccountIDs.map(toChosenPerson), [initialAccountIDs]);
    const {listProps, selectedOptions, setSelectedOptions} = useSearchSelectorBase({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI,
        initialSelected,
        includeCurrentUser: true,
        includeRecentReports: false,
        includeUserToInvite: false,
    });
    // Someone stored as "me" whose option has account ID 42 comes back as "42". An unknown person
    // has no account ID, so the key is used and a stored login survives a save. The `||` sends an
    // ID of 0 to the key as well, which `??` would not.
    return {
        accountIDs: selectedOptions.map(({accountID, keyForList}) => String(accountID || keyForList)),
        // Empties the selection alone; the form keeps its value until the caller saves.
        clearPeople: () => setSelectedOptions([]),
        listProps,
    };
}

type SearchFiltersParticipantsSelectorProps = {initialAccountIDs: readonly string[]; onFiltersUpdate: (accountIDs: string[]) => void};

export function SearchFiltersParticipantsSelector({initialAccountIDs, onFiltersUpdate}: SearchFiltersParticipantsSelectorProps) {
    const {accountIDs, clearPeople, listProps} = usePeopleChoice(initialAccountIDs);
    const save = () => {
        // Hands over an empty array when nobody is selected.
        onFiltersUpdate(accountIDs);
        backToFilters();
    };
    return (
        <SelectionListWithSections
            {...listProps}
            ListItem={UserSelectionListItem}
            footerContent={<SearchFilterPageFooterButtons resetChanges={clearPeople} applyChanges={save} />}
        />
    );
}

export function PeoplePage({filterKey, testID}: {filterKey: FilterKey; testID: string}) {
    const form = useFilterForm();
    return (
        <FilterScreen testID={testID} filterKey={filterKey}>
            <SearchFiltersParticipantsSelector
                initialAccountIDs={readList(form, filterKey)}
                onFiltersUpdate={(accountIDs) => updateAdvancedFilters({[filterKey]: accountIDs})}
            />
        </FilterScreen>
    );
}
