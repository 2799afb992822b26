/*
 * Collects the title and the description of a task that does not exist yet. The details page asks
 * for both and either creates the task at once or stores the texts and moves on to the new task
 * page. The other two pages each change one text and return there. All three read the draft
 * through useTaskDraft and show a loading indicator until it has been read.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setDetailsValue} from '@/libs/actions/Task';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {type NewTaskForm, NewTaskFormInputIDs} from '@/types/form';
import {validateDescription, validateTitle} from './taskRules';
import {useTaskDraft} from './useTaskDraft';

// The pages on which the texts of a new task are typed.

const {TASK_DESCRIPTION, TASK_TITLE} = NewTaskFormInputIDs;
const {NEW_TASK_FORM} = KORUNDKEYS.FORMS;
/**
 * Limits how far the description field grows on the details page, where it stands below the title.
 * The page for the description alone sets no such limit.
 */
const MAX_DESCRIPTION_HEIGHT = 240;

type Screens = typeof SCREENS.NEW_TASK;

export function NewTaskDetailsPage({route}: {route: ScreenRoute<Screens['DETAILS']>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {draft, isLoading, create} = useTaskDraft();
    const {backTo} = route.params;

    // Each check returns its error under its own input ID, so the two results can be merged
    // without one hiding the other. When both texts pass, the result is an empty object.
    const validate = ({taskTitle, taskDescription}: NewTaskForm) => ({
        ...validateTitle(TASK_TITLE, taskTitle, translate),
        ...validateDescription(TASK_DESCRIPTION, taskDescription, translate),
    });
    const submit = ({taskTitle: title, taskDescription: description}: NewTaskForm) => {
        // With skipConfirmation the task is made from here and the new task page is left out. The
        // texts are taken from the form, since on this path they have not been written to the
        // stored draft.
        if (draft.skipConfirmation) {
            // The spread comes first so that the typed texts and the parent report replace what
            // the draft holds. Whatever destination was stored, the task is shared in
            // parentReportID.
            create({...draft, title, description, shareDestination: draft.parentReportID}, CONST.POLICY.OWNER_EMAIL_FAKE);
            return;
        }
        // Storing the texts also changes the key of the form below. A draft without texts has the
        // key [null,null]; after saving "Call" with an empty description it is ["Call",""], and
        // the form is mounted anew with these defaults.
        setDetailsValue(title, description);
        // The way back is handed on, so that the new task page can still return to where the user
        // started.
        Navigation.navigate(ROUTES.NEW_TASK.getRoute(backTo));
    };

    return (
        <PanelPage testID="NewTaskDetailsPage" title={translate('newTaskPage.assignTask')} onBackButtonPress={() => Navigation.goBack(backTo)}>
            {isLoading ? (
                <FullScreenLoadingIndicator />
            ) : (
                <EditForm
                    // Both texts can be changed further on, and the way back must show them as they are then.
                    key={JSON.stringify([draft.title, draft.description])}
                    formID={NEW_TASK_FORM}
                    submitButtonText={translate(draft.skipConfirmation ? 'newTaskPage.assignTask' : 'common.next')}
                    validate={validate}
                    onSubmit={submit}
                    allowHTML
                >
                    <View style={styles.mb5}>
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={TASK_TITLE}
                            label={translate('task.title')}
                            defaultValue={draft.title}
                            ref={inputCallbackRef}
                        />
                    </View>
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={TASK_DESCRIPTION}
                        type="markdown"
                        label={translate('newTaskPage.descriptionOptional')}
                        defaultValue={draft.description}
                        autoGrowHeight
                        maxAutoGrowHeight={MAX_DESCRIPTION_HEIGHT}
                        shouldSubmitForm
                    />
                </EditForm>
            )}
        </PanelPage>
    );
}

/**
 * Changes just the title of the draft, then returns to the new task page with the same backTo.
 */
export function NewTaskTitlePage({route}: {route: ScreenRoute<Screens['TITLE']>}) {
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {draft, isLoading} = useTaskDraft();
    const goBack = () => Navigation.goBack(ROUTES.NEW_TASK.getRoute(route.params.backTo));
    const save = ({taskTitle}: NewTaskForm) => {
        // setDetailsValue takes both texts, so the description is passed along as it stands in the
        // draft. With a stored description "Two litres", a new title is saved together with "Two
        // litres".
        setDetailsValue(taskTitle, draft.description ?? '');
        goBack();
    };
    // The field is first mounted when the draft has been read, so its default is the stored title.
    // Mounted earlier, it would start from the empty draft that useTaskDraft gives while nothing
    // is there.
    return (
        <PanelPage testID="NewTaskTitlePage" title={translate('task.title')} onBackButtonPress={goBack}>
            {isLoading ? (
                <FullScreenLoadingIndicator />
            ) : (
                <EditForm formID={NEW_TASK_FORM} validate={({taskTitle}) => validateTitle(TASK_TITLE, taskTitle, translate)} onSubmit={save} allowHTML>
                    <InputWrapper
                        InputComponent={TextInput}
                        inputID={TASK_TITLE}
                        label={translate('task.title')}
                        defaultValue={draft.title}
                        ref={inputCallbackRef}
                    />
                </EditForm>
            )}
        </PanelPage>
    );
}

/**
 * The counterpart of the title page: here the description is typed and the title comes from the
 * draft.
 */
export function NewTaskDescriptionPage({route}: {route: ScreenRoute<Screens['DESCRIPTION']>}) {
    const {translate} = useLocalize();
    const {draft, isLoading} = useTaskDraft();
    const goBack = () => Navigation.goBack(ROUTES.NEW_TASK.getRoute(route.params.backTo));
    const save = ({taskDescription}: NewTaskForm) => {
        // The title goes along unchanged, because both texts are written in one call.
        setDetailsValue(draft.title ?? '', taskDescription);
        goBack();
    };
    // As on the title page, the form waits for the draft, so that a description written before
    // appears in the field.
    return (
        <PanelPage testID="NewTaskDescriptionPage" title={translate('task.description')} onBackButtonPress={goBack}>
            {isLoading ? (
                <FullScreenLoadingIndicator />
            ) : (
                <EditForm
                    formID={NEW_TASK_FORM}
                    validate={({taskDescription}) => validateDescription(TASK_DESCRIPTION, taskDescription, translate)}
                    onSubmit={save}
                    allowHTML
                >
                    <InputWrapper
                        InputComponent={LongTextInput}
                        inputID={TASK_DESCRIPTION}
                        label={translate('newTaskPage.descriptionOptional')}
                        defaultValue={draft.description}
                        autoGrowHeight
                        shouldSubmitForm
                    />
                </EditForm>
            )}
        </PanelPage>
    );
}
