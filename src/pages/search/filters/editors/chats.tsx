/*
 * Lets the user pick the chats to search in. Ticks are kept as report IDs in local state until the
 * footer's button hands them to `onFiltersUpdate` and leaves the page. With an empty search field
 * the chosen chats stand in a section of their own above the recent ones; during a search there is
 * one list of matches, marked from the same state. `SearchFiltersInPage` ties the selector to the
 * form.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserSelectionListItem} from '@/components/kit/lists/SelectionList';
import {useOptionPicker} from '@/hooks/chat/useOptionPicker';
import {useOptionsList} from '@/hooks/chat/useOptionsList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {updateAdvancedFilters} from '@/libs/actions/Search';
import {createOptionFromReport, type Option} from '@/libs/model/OptionsListUtils';
import {FILTER_KEYS} from '@/libs/model/SearchQueryUtils';
import {getReport} from '@/libs/records/reports';
import {useFilterForm} from '../form/useFilterForm';
import {readList, toggleValue} from '../form/values';
import {backToFilters} from '../navigation';
import {FilterScreen} from '../parts/FilterScreen';
import {SearchFilterPageFooterButtons} from '../parts/SearchFilterPageFooterButtons';

/**
 * Stands outside the component so that each render passes the same object to `useOptionPicker`.
 */
const CHATS_ONLY = {
    includeMultipleParticipantReports: true,
    includeOwnedWorkspaceChats: true,
    includeThreads: true,
    includeMoneyRequests: true,
    includeTasks: true,
    includeSelfDM: true,
    includeReadOnly: true,
    excludeHiddenThreads: true,
    includePeople: false,
    includeUserToInvite: false,
};

/** A chat that the device doesn't know keeps a row, to be unticked. */
function toChosenChat(reportID: string): Option {
    const report = getReport(reportID);
    // The ID is written after the spread, so the row's key and report ID are the stored ones, by
    // which ticks are looked up. An unknown chat shows its ID as text.
    return {...(report ? createOptionFromReport(report) : {text: reportID}), reportID, keyForList: reportID};
}

type SearchFiltersChatsSelectorProps = {initialReportIDs: readonly string[]; onFiltersUpdate: (reportIDs: string[]) => void};

export function SearchFiltersChatsSelector({initialReportIDs, onFiltersUpdate}: SearchFiltersChatsSelectorProps) {
    const {translate} = useLocalize();
    const {options, areOptionsInitialized} = useOptionsList();
    const {listProps, availableOptions, searchTerm} = useOptionPicker(areOptionsInitialized ? options : null, CONST.EMPTY_ARRAY, CHATS_ONLY);
    // The prop is read on the first render only; a later change of it doesn't touch the ticks.
    const [reportIDs, setReportIDs] = useState([...initialReportIDs]);
    // What a search has found and was ticked joins those at the top when the field is empty again
    const [firstIDs, setFirstIDs] = useState(initialReportIDs);
    // Follows `firstIDs` and not `reportIDs`, so a chat unticked at the top loses its mark but
    // keeps its row and can be ticked again.
    const first = useComputed(() => (searchTerm ? [] : firstIDs.map(toChosenChat)), [searchTerm, firstIDs]);
    // With chat 7 at the top, recent chats 7 and 8 leave 8 here. During a search `first` is empty,
    // so a chosen chat can appear among the matches.
    const others = availableOptions.recentReports.filter(({reportID}) => !first.some((chat) => chat.reportID === reportID));
    const mark = (chats: readonly Option[]) => chats.map((chat) => ({...chat, isSelected: reportIDs.includes(chat.reportID)}));
    const save = () => {
        // With nothing ticked an empty array is handed over.
        onFiltersUpdate(reportIDs);
        backToFilters();
    };
    return (
        <SelectionListWithSections
            {...listProps}
            sections={[{data: mark(first)}, {title: translate('common.recents'), data: mark(others)}].filter(({data}) => data.length > 0)}
            ListItem={UserSelectionListItem}
            canSelectMultiple
            textInputLabel={translate('common.search')}
            onChangeText={(text) => {
                // Runs at each change of the text, so a chat that was unticked at the top has left
                // that section when the search ends.
                setFirstIDs(reportIDs);
                listProps.onChangeText(text);
            }}
            onSelectRow={({reportID}) => reportID && setReportIDs(toggleValue(reportIDs, reportID))}
            footerContent={<SearchFilterPageFooterButtons resetChanges={() => setReportIDs([])} applyChanges={save} />}
        />
    );
}

export function SearchFiltersInPage() {
    const form = useFilterForm();
    return (
        <FilterScreen testID="SearchFiltersInPage" filterKey={FILTER_KEYS.IN}>
            <SearchFiltersChatsSelector
                initialReportIDs={readList(form, FILTER_KEYS.IN)}
                onFiltersUpdate={(reportIDs) => updateAdvancedFilters({in: reportIDs})}
            />
        </FilterScreen>
    );
}
