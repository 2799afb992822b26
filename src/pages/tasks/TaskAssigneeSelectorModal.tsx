/*
 * One searchable list of people serves both a task that is still a draft and one that exists
 * already. The shared modal turns the chosen row into an assignee, hands it to onSelect and then
 * calls onBack, so it knows nothing of where the choice is kept. The two pages after it supply
 * those callbacks: one writes to the stored draft, the other edits the report that withChat gives
 * it.
 */
import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {type Assignee, editTaskAssignee, setAssigneeValue} from '@/libs/actions/Task';
import type {Option} from '@/libs/model/OptionsListUtils';
import {findSelfDMReportID} from '@/libs/model/ReportUtils';
import {canModifyTask} from '@/libs/model/TaskUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {cancelPendingRequests} from '@/libs/network/sending/HttpUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {type ChatPageProps, withChat} from '@/pages/chat/withChat';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {useTaskDraft} from './useTaskDraft';

type TaskAssigneeSelectorModalProps = {
    assigneeAccountID: number | null | undefined;
    /**
     * The page of an existing task passes the answer of canModifyTask here; the draft page leaves
     * it undefined.
     */
    isAllowed?: boolean;
    onSelect: (assignee: Assignee) => void;
    onBack: () => void;
};

/** Accounts of the system do no tasks. */
const SYSTEM_LOGINS = Object.fromEntries(CONST.LEDGERRA_EMAILS.map((login) => [login, true]));

function TaskAssigneeSelectorModal({assigneeAccountID, isAllowed, onSelect, onBack}: TaskAssigneeSelectorModalProps) {
    const {translate} = useLocalize();
    const choose = ({accountID, login: shownLogin, text}: Option) => {
        // A search may still be running when a row is picked, so it is cancelled before the page
        // is left.
        cancelPendingRequests(READ_COMMANDS.SEARCH_FOR_REPORTS);
        // A phone number gets the SMS domain first, because the lookup and the fallback below both
        // use that form of the login.
        const login = addSMSDomainIfPhoneNumber(shownLogin ?? '');
        // Known personal details win over the row. Somebody who is not found is built from the row
        // instead, with DEFAULT_NUMBER_ID where it has no account ID.
        onSelect(getPersonalDetailByLogin(login) ?? {accountID: accountID ?? CONST.DEFAULT_NUMBER_ID, login, displayName: text});
        onBack();
    };
    const {listProps, availableOptions} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        onSingleSelect: choose,
        excludeLogins: SYSTEM_LOGINS,
    });
    const {currentUserOption} = availableOptions;
    // The current user, when offered, gets a section in front of the others. The row of the
    // present assignee is marked on a copy, so the hook's own rows stay as they are. An
    // assigneeAccountID of 0, null or undefined marks nobody, even if a row has the account ID 0.
    const sections = [...(currentUserOption ? [{title: translate('newTaskPage.assignMe'), data: [currentUserOption]}] : []), ...listProps.sections].map(
        (section) => ({
            ...section,
            data: section.data.map((row) => (assigneeAccountID && row.accountID === assigneeAccountID ? {...row, isSelected: true} : row)),
        }),
    );

    // While the row of the current user is shown the list is not empty, so the hook's header
    // message is held back.
    return (
        <PanelPage testID="TaskAssigneeSelectorModal" title={translate('task.assignee')} isAllowed={isAllowed} onBackButtonPress={onBack}>
            <SelectionListWithSections
                {...listProps}
                sections={sections}
                headerMessage={currentUserOption ? '' : listProps.headerMessage}
                ListItem={UserListItem}
            />
        </PanelPage>
    );
}

/**
 * Without an assignee's chat, the self DM is what the destination is compared with. If that chat
 * is "12", a draft shared to "12" gives false and one shared to "15" gives true.
 */
export function NewTaskAssigneePage({route}: {route: ScreenRoute<typeof SCREENS.NEW_TASK.ASSIGNEE_SELECTOR>}) {
    const {draft} = useTaskDraft();
    // The chat with the assignee before was only a suggestion. Another one is the user's own choice.
    const hasChosenDestination = useComputed(() => draft.shareDestination !== (draft.assigneeChatReport?.reportID ?? findSelfDMReportID()), [draft]);
    return (
        <TaskAssigneeSelectorModal
            assigneeAccountID={draft.assigneeAccountID}
            onSelect={(assignee) => setAssigneeValue(assignee, draft.parentReportID, undefined, hasChosenDestination)}
            onBack={() => Navigation.goBack(ROUTES.NEW_TASK.getRoute(route.params.backTo))}
        />
    );
}

function TaskAssignee({report, route}: ChatPageProps) {
    const canEdit = useComputed(() => canModifyTask(report), [report]);
    return (
        <TaskAssigneeSelectorModal
            assigneeAccountID={report.managerID}
            isAllowed={canEdit}
            onSelect={(assignee) => editTaskAssignee(report, assignee)}
            onBack={() => Navigation.goBack(route.params.backTo)}
        />
    );
}

export const TaskAssigneePage = withChat(TaskAssignee);
