/*
 * Lets the user narrow a search to some workspaces. The list joins the user's own workspaces with
 * those the search already names, and keeps both the ticks and the typed text in local state.
 * Nothing reaches the filter form until the footer's apply button passes the ticked IDs on to be
 * saved, so leaving the page earlier drops the changes.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserSelectionListItem} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useWorkspaceList} from '@/hooks/workspace/useWorkspaceList';
import {FILTER_KEYS, getFilterDisplayValue} from '@/libs/model/SearchQueryUtils';
import type {SearchOption} from '@/libs/model/SearchUIUtils';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {useFilterForm} from '../form/useFilterForm';
import {includesText, readList, toggleValue} from '../form/values';
import {saveFilter} from '../navigation';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';

const updateWorkspaceFilter = (policyID: string[]) => saveFilter({policyID});

/** The user's workspaces, after those of the search that they have left. */
export function useWorkspaceChoices(form: SearchAdvancedFiltersForm): SearchOption[] {
    const own = useWorkspaceList().map(({text, policyID}) => ({text, value: policyID}));
    const named = useComputed(
        () => readList(form, FILTER_KEYS.POLICY_ID).map((value) => ({text: getFilterDisplayValue(FILTER_KEYS.POLICY_ID, value), value})),
        [form],
    );
    // A workspace that is both named and owned appears once, in its place among the owned ones.
    // With policyID:LEFT,A and own workspaces A, B and C the choices are LEFT, A, B, C, so LEFT
    // can still be unticked.
    return [...named.filter(({value}) => !own.some((choice) => choice.value === value)), ...own];
}

function WorkspaceList() {
    const {translate} = useLocalize();
    const form = useFilterForm();
    const choices = useWorkspaceChoices(form);
    // The form gives only the first value. Later changes to the form do not move the ticks while
    // the list stays mounted.
    const [policyIDs, setPolicyIDs] = useState(readList(form, FILTER_KEYS.POLICY_ID));
    const [searchText, setSearchText] = useState('');
    // Typing narrows the rows but not policyIDs, so a ticked workspace that the text hides stays
    // ticked and is saved with the others.
    const rows = choices
        .filter(({text}) => includesText(text, searchText))
        .map(({text, value}) => ({text, keyForList: value, policyID: value, isSelected: policyIDs.includes(value)}));
    return (
        <SelectionListWithSections
            sections={[{data: rows}]}
            ListItem={UserSelectionListItem}
            canSelectMultiple
            onSelectRow={({policyID}) => setPolicyIDs(toggleValue(policyIDs, policyID))}
            textInputLabel={choices.length >= CONST.STANDARD_LIST_ITEM_LIMIT ? translate('common.search') : undefined}
            textInputValue={searchText}
            onChangeText={setSearchText}
            headerMessage={rows.length === 0 ? translate('common.noResultsFound') : ''}
            footerContent={<SearchFilterPageFooterButtons resetChanges={() => setPolicyIDs([])} applyChanges={() => updateWorkspaceFilter(policyIDs)} />}
        />
    );
}

export function SearchFiltersWorkspacePage() {
    return (
        <FilterScreen testID="SearchFiltersWorkspacePage" filterKey={FILTER_KEYS.POLICY_ID}>
            <WorkspaceList />
        </FilterScreen>
    );
}
