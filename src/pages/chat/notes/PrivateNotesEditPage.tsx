import {useState} from 'react';
import {Keyboard} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Text} from '@/components/kit/basics/Text';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {
    clearPrivateNotesError,
    goBackFromPrivateNotes,
    goBackToDetailsPage,
    handleUserDeletedLinksInHtml,
    storePrivateNoteDraft,
    updatePrivateNotes,
} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {addErrorMessage} from '@/libs/text/ErrorUtils';
import {Parser} from '@/libs/text/Parser';
import {EditForm} from '@/pages/frames/EditForm';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {type PrivateNotesForm, PrivateNotesFormInputIDs} from '@/types/form';
import {getLengthError} from '../settings/roomRules';
import {type PrivateNotesPageProps, withReportAndPrivateNotesOrNotFound} from './withReportAndPrivateNotesOrNotFound';

const {PRIVATE_NOTES} = PrivateNotesFormInputIDs;

function NoteEditor({report, accountID, route, privateNoteDraft}: PrivateNotesPageProps & {privateNoteDraft: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = report;
    const {backTo} = route.params;
    const {note = '', pendingAction, errors} = report.privateNotes?.[accountID] ?? {};
    const savedText = useComputed(() => Parser.htmlToMarkdown(note).trim(), [note]);
    const [typedBefore] = useState(privateNoteDraft);

    const validate = ({privateNotes}: PrivateNotesForm) => {
        const found: FormInputErrors<PrivateNotesForm> = {};
        addErrorMessage(found, PRIVATE_NOTES, getLengthError(privateNotes.length, CONST.MAX_COMMENT_LENGTH, translate));
        return found;
    };
    const save = ({privateNotes: text}: PrivateNotesForm) => {
        // A note that was refused is sent again as it stands.
        const isNews = text !== savedText || !isEmptyObject(errors);
        if (isNews) {
            updatePrivateNotes(reportID, accountID, handleUserDeletedLinksInHtml(text, savedText));
        }
        storePrivateNoteDraft(reportID, '');
        Keyboard.dismiss();
        if (isNews && text && note) {
            Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.goBack(ROUTES.PRIVATE_NOTES_LIST.getRoute(reportID, backTo)));
        } else {
            goBackToDetailsPage(report, backTo, true);
        }
    };

    return (
        <PanelPage
            testID="PrivateNotesEditPage"
            title={translate('privateNotes.title')}
            onBackButtonPress={() => goBackFromPrivateNotes(report, accountID, backTo)}
            onCloseButtonPress={() => Navigation.dismissModal()}
        >
            <EditForm formID={KORUNDKEYS.FORMS.PRIVATE_NOTES_FORM} validate={validate} onSubmit={save} allowHTML>
                <Text style={[styles.textSupporting, styles.mb4]}>{translate('privateNotes.explanation')}</Text>
                <OfflineWithFeedback pendingAction={pendingAction} errors={errors} onClose={() => clearPrivateNotesError(reportID, accountID)}>
                    <InputWrapper
                        InputComponent={LongTextInput}
                        inputID={PRIVATE_NOTES}
                        label={translate('privateNotes.myNote')}
                        defaultValue={typedBefore || savedText}
                        onValueChange={(text: string) => storePrivateNoteDraft(reportID, text === savedText ? '' : text)}
                        autoGrowHeight
                    />
                </OfflineWithFeedback>
            </EditForm>
        </PanelPage>
    );
}

function PrivateNotesEdit(props: PrivateNotesPageProps) {
    const [draft = '', {status}] = useKorund(memberKey(KORUNDKEYS.COLLECTION.PRIVATE_NOTES_DRAFT, props.report.reportID));
    return status === 'loading' ? null : <NoteEditor {...props} privateNoteDraft={draft} />;
}

export const PrivateNotesEditPage = withReportAndPrivateNotesOrNotFound('privateNotes.title')(PrivateNotesEdit);
