/*
 * Edits the description of an existing task. The stored HTML becomes markdown once per report, and
 * that text is both the default of the field and the measure by which save tells whether anything
 * changed. Only a changed text goes to editTask, and the page then goes back.
 */
import {InputWrapper} from '@/components/kit/forms/Form';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {editTask} from '@/libs/actions/Task';
import {canModifyTask} from '@/libs/model/TaskUtils';
import {Navigation} from '@/libs/Navigation';
import {Parser} from '@/libs/text/Parser';
import type {ChatPageProps} from '@/pages/chat/withChat';
import {EditForm} from '@/pages/frames/EditForm';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type EditTaskForm, EditTaskFormInputIDs} from '@/types/form';
import {validateDescription} from './taskRules';

const {DESCRIPTION} = EditTaskFormInputIDs;

/** Shares its address with the description of a room, whose page hands the task on. */
export function TaskDescriptionPage({report, route}: ChatPageProps) {
    const {translate} = useLocalize();
    // A missing description counts as an empty text, so submitting an empty field for such a task
    // is no change.
    const {canEdit, markdown} = useComputed(() => ({canEdit: canModifyTask(report), markdown: Parser.htmlToMarkdown(report.description ?? '')}), [report]);
    const goBack = () => Navigation.goBack(route.params.backTo);

    const save = ({description}: EditTaskForm) => {
        // Both sides are markdown here. Compared with report.description, which is HTML, a
        // formatted text would look changed although nobody had touched it.
        if (description !== markdown) {
            editTask(report, {description});
        }
        // This runs after a change and without one, so submitting the same text just closes the
        // page.
        goBack();
    };

    return (
        <PanelPage testID="TaskDescriptionPage" title={translate('task.task')} isAllowed={canEdit} onBackButtonPress={goBack}>
            <EditForm
                formID={KORUNDKEYS.FORMS.EDIT_TASK_FORM}
                validate={({description}) => validateDescription(DESCRIPTION, description, translate)}
                onSubmit={save}
                allowHTML
            >
                <InputWrapper
                    InputComponent={LongTextInput}
                    inputID={DESCRIPTION}
                    label={translate('newTaskPage.descriptionOptional')}
                    defaultValue={markdown}
                    autoGrowHeight
                    shouldSubmitForm
                />
            </EditForm>
        </PanelPage>
    );
}
