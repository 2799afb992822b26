/*
 * Lets the user pick the chat in which a new task is shared. The search hook supplies the recent
 * reports, canShareTaskTo narrows them, and choose stores the ID of the picked one in the draft
 * before going back to the new task page.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {setShareDestinationValue} from '@/libs/actions/Task';
import type {Option} from '@/libs/model/OptionsListUtils';
import {canShareTaskTo} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';
import {getReport} from '@/libs/records/reports';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';

/**
 * The route is built without a backTo, while the new task page may have been opened with one,
 * hence the request not to compare parameters.
 */
const goBack = () => Navigation.goBack(ROUTES.NEW_TASK.getRoute(), {compareParams: false});

/**
 * A row without a report ID still ends the running search, but stores nothing and leaves the page
 * open.
 */
function choose({reportID}: Option): void {
    cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
    if (reportID) {
        setShareDestinationValue(reportID);
        goBack();
    }
}

/** Where a new task is shared. */
export function TaskShareDestinationSelectorModal() {
    const {translate} = useLocalize();
    const {listProps, availableOptions, searchTerm} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        onSingleSelect: choose,
        includePeople: false,
        includeMultipleParticipantReports: true,
        includeOwnedWorkspaceChats: true,
        includeThreads: true,
        includeTasks: true,
        includeSelfDM: true,
        includeReadOnly: false,
    });
    // The check needs the stored report and not the row, so each row is looked up by its ID.
    const chats = useComputed(() => availableOptions.recentReports.filter(({reportID}) => canShareTaskTo(getReport(reportID))), [availableOptions]);

    // The message goes by the filtered chats: if a search finds three and none of them can take
    // the task, it still says that nothing was found. Without a search term it stays empty.
    return (
        <PanelPage testID="TaskShareDestinationSelectorModal" title={translate('common.share')} onBackButtonPress={goBack}>
            <SelectionListWithSections
                {...listProps}
                sections={[{data: chats}]}
                headerMessage={searchTerm && chats.length === 0 ? translate('common.noResultsFound') : ''}
                textInputLabel={translate('common.search')}
                ListItem={UserListItem}
            />
        </PanelPage>
    );
}
