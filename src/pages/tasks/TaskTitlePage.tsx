/*
 * Edits the title of an existing task. The present title fills the field and is kept for
 * comparison, so that save calls editTask just for a different text and goes back either way. The
 * exported page is wrapped in withChat, which supplies the report and the route.
 */
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {editTask} from '@/libs/actions/Task';
import {canModifyTask, getTaskTitle} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {type ChatPageProps, withChat} from '@/pages/chat/withChat';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type EditTaskForm, EditTaskFormInputIDs} from '@/types/form';
import {validateTitle} from './taskRules';

const {TITLE} = EditTaskFormInputIDs;

function TaskTitle({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    // The right to edit and the title both come from the report, so they are worked out together
    // and again when it changes.
    const {canEdit, markdown} = useComputed(() => ({canEdit: canModifyTask(report), markdown: getTaskTitle(report, '', true)}), [report]);
    const goBack = () => Navigation.goBack(route.params.backTo);

    const save = ({title}: EditTaskForm) => {
        // Submitting "Buy milk" for a task already called "Buy milk" skips the edit and only
        // closes the page.
        if (title !== markdown) {
            editTask(report, {title});
        }
        goBack();
    };

    // An empty title gets an error from validateTitle, whereas the description of a task may be
    // left empty.
    return (
        <PanelPage testID="TaskTitlePage" title={translate('task.task')} isAllowed={canEdit} onBackButtonPress={goBack}>
            <EditForm formID={KORUNDKEYS.FORMS.EDIT_TASK_FORM} validate={({title}) => validateTitle(TITLE, title, translate)} onSubmit={save} allowHTML>
                <InputWrapper InputComponent={TextInput} inputID={TITLE} label={translate('task.title')} defaultValue={markdown} ref={inputCallbackRef} />
            </EditForm>
        </PanelPage>
    );
}

export const TaskTitlePage = withChat(TaskTitle);
