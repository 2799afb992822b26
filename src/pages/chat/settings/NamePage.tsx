/*
 * Picks the rename page that fits a chat and gives it the right to edit and the way back. Trip
 * rooms and groups use the shared ChatNameForm, while other chats get a form with the room name
 * input and the room rules. Both editors save through a report action and then call onBack, which
 * returns to the details page. Both also show the error of a refused name above the form.
 */
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {RoomNameInput} from '@/components/kit/inputs/RoomNameInput';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {goBackToDetailsPage, updateChatName, updatePolicyRoomName} from '@/libs/actions/Report';
import {canRenameChat, isGroupChat, isTripRoom} from '@/libs/model/ReportUtils';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {Report} from '@/types';
import {type RoomNameForm, RoomNameFormInputIDs} from '@/types/form';
import {type ChatPageProps, withChat} from '../withChat';
import {ChatNameForm} from './ChatNameForm';
import {getRoomNameError} from './roomRules';
import {SettingError} from './SettingError';

const {ROOM_NAME} = RoomNameFormInputIDs;

/**
 * Both editors take exactly these props, so that Name can choose a component and render it in one
 * place.
 */
type EditorProps = {report: Report; isAllowed: boolean; onBack: () => void};

function ChatNameEditPage({report, isAllowed, onBack}: EditorProps) {
    // The heading's title rather than reportName fills the input, so a group without a name of its
    // own starts from the text its heading shows. The comparison in save relies on this same
    // title.
    const {title} = useReportHeading(report);
    const save = (name: string) => {
        // A name that only lists the members is not saved as it stands: it goes on following them.
        if (name !== title) {
            // The chat type goes along with the name because this one editor serves both groups
            // and trip rooms.
            updateChatName(report.reportID, name, report.chatType);
        }
        // Runs for an unchanged name too, so submitting always closes the page.
        onBack();
    };
    return (
        <ChatNameForm name={title} isTrip={isTripRoom(report)} isAllowed={isAllowed} onSubmit={save} onBack={onBack}>
            <SettingError report={report} field="reportName" />
        </ChatNameForm>
    );
}

function RoomNamePage({report, isAllowed, onBack}: EditorProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();

    const validate = ({roomName}: RoomNameForm) => {
        const errors: FormInputErrors<RoomNameForm> = {};
        // The present name is accepted without asking the room rules, so they cannot block a form
        // submitted unchanged. A different name is checked together with the policy the room
        // belongs to.
        addErrorMessage(errors, ROOM_NAME, roomName === report.reportName ? undefined : getRoomNameError(roomName, report.policyID, translate));
        return errors;
    };
    // The action receives the whole report, not just its ID, and the page goes back without
    // awaiting a result. A refusal therefore shows up through SettingError when the page is opened
    // again.
    const save = ({roomName}: RoomNameForm) => {
        updatePolicyRoomName(report, roomName);
        onBack();
    };

    return (
        <PanelPage testID="RoomNamePage" title={translate('newRoomPage.roomName')} isAllowed={isAllowed} onBackButtonPress={onBack}>
            <SettingError report={report} field="reportName" />
            <EditForm formID={KORUNDKEYS.FORMS.ROOM_NAME_FORM} validate={validate} onSubmit={save}>
                <InputWrapper InputComponent={RoomNameInput} inputID={ROOM_NAME} defaultValue={report.reportName} ref={inputCallbackRef} />
            </EditForm>
        </PanelPage>
    );
}

function Name({report, route}: ChatPageProps) {
    const isAllowed = useComputed(() => canRenameChat(report), [report]);
    // The two editors are separate components because each calls its own hooks; switching between
    // them remounts the page instead of changing the order of hooks within one component.
    const Editor = isTripRoom(report) || isGroupChat(report) ? ChatNameEditPage : RoomNamePage;
    return <Editor report={report} isAllowed={isAllowed} onBack={() => goBackToDetailsPage(report, route.params.backTo)} />;
}

export const NamePage = withChat(Name);
