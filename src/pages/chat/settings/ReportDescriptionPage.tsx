/*
 * Shows the description of a chat, as a form for those who may edit it and as rendered text for
 * others. Tasks are sent to their own description page first. For a room, the stored HTML becomes
 * Markdown for the input, is checked for length on submit, and is handed to updateDescription with
 * the former description. The page then goes back.
 */
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateDescription} from '@/libs/actions/Report';
import {canEditRoomDescription, getCommentLength, getReportDescription, hasRoomDescription, isTaskReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {Parser} from '@/libs/text/Parser';
import {EditForm} from '@/pages/frames/EditForm';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {PanelPage} from '@/pages/frames/PanelPage';
import {TaskDescriptionPage} from '@/pages/tasks/TaskDescriptionPage';
import type {Report} from '@/types';
import {type ReportDescriptionForm, ReportDescriptionFormInputIDs} from '@/types/form';
import {type ChatPageProps, withChat} from '../withChat';
import {getLengthError} from './roomRules';
import {SettingError} from './SettingError';

const {REPORT_DESCRIPTION} = ReportDescriptionFormInputIDs;

function DescriptionForm({report, onSaved}: {report: Report; onSaved: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = report;
    // The description is held as HTML but edited as Markdown, so the input must not be given the
    // stored text directly. The conversion is repeated only when the report changes.
    const markdown = useComputed(() => Parser.htmlToMarkdown(getReportDescription(report)), [report]);

    const validate = ({reportDescription}: ReportDescriptionForm) => {
        const errors: FormInputErrors<ReportDescriptionForm> = {};
        // The length comes from getCommentLength for this report, not from the length of the typed
        // string, so the limit applies to what that function counts. An empty description has no
        // required check here.
        addErrorMessage(
            errors,
            REPORT_DESCRIPTION,
            getLengthError(getCommentLength(reportDescription, {reportID}), CONST.REPORT_DESCRIPTION.MAX_LENGTH, translate),
        );
        return errors;
    };
    // The former description is read from the report at the moment of saving and passed along in
    // its stored form, while the new one is passed as typed. Nothing is awaited before onSaved, so
    // the page closes whether or not the change is accepted later.
    const save = ({reportDescription}: ReportDescriptionForm) => {
        updateDescription(reportID, getReportDescription(report), reportDescription);
        onSaved();
    };

    return (
        <EditForm formID={KORUNDKEYS.FORMS.REPORT_DESCRIPTION_FORM} validate={validate} onSubmit={save} allowHTML>
            <Text style={[styles.textSupporting, styles.mb4]}>{translate('reportSettingsPage.roomDescriptionHint')}</Text>
            <InputWrapper
                InputComponent={LongTextInput}
                inputID={REPORT_DESCRIPTION}
                label={translate('reportSettingsPage.roomDescription')}
                defaultValue={markdown}
                autoGrowHeight
                shouldSubmitForm
            />
        </EditForm>
    );
}

function RoomDescriptionPage({report, route}: ChatPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Decides between form and plain view only. Whether the page may be seen at all is a separate
    // question, answered by hasRoomDescription, so a member without the right to edit can still
    // read the text.
    const canEdit = useComputed(() => canEditRoomDescription(report), [report]);
    const goBack = () => Navigation.goBack(route.params.backTo);
    // The error row stands outside the choice between form and text and thus appears in both.
    // Readers get the stored HTML rendered directly, with no detour through Markdown, and a
    // placeholder text when the description is missing or empty.
    return (
        <PanelPage
            testID="RoomDescriptionPage"
            title={translate('reportSettingsPage.roomDescription')}
            isAllowed={hasRoomDescription(report)}
            onBackButtonPress={goBack}
        >
            <SettingError report={report} field="description" />
            {canEdit ? (
                <DescriptionForm report={report} onSaved={goBack} />
            ) : (
                <ScrollView contentContainerStyle={[styles.ph5, styles.pb5]}>
                    {report.description ? (
                        <RenderHTML html={report.description} />
                    ) : (
                        <Text style={styles.textSupporting}>{translate('reportSettingsPage.noDescription')}</Text>
                    )}
                </ScrollView>
            )}
        </PanelPage>
    );
}

/**
 * The choice is made in a component without hooks of its own, so the hooks of the room page do not
 * run for a task.
 */
function ReportDescription(props: ChatPageProps) {
    return isTaskReport(props.report) ? <TaskDescriptionPage {...props} /> : <RoomDescriptionPage {...props} />;
}

export const ReportDescriptionPage = withChat(ReportDescription);
