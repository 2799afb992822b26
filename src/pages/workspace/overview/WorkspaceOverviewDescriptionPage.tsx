/*
 * Edits the description of a workspace as Markdown, although it is stored as HTML. The shared page
 * for a single value shows the converted text, checks its length and hands what was typed to the
 * update.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateWorkspaceDescription} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {Parser} from '@/libs/text/Parser';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {WorkspaceDescriptionFormInputIDs} from '@/types/form';

function WorkspaceDescription({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, description = ''} = policy;
    // Used twice: as the text to start from, and as the previous value that the update receives
    // next to the new one. A missing description becomes an empty text.
    const value = Parser.htmlToMarkdown(description);
    // The limit applies to the Markdown as typed, not to the stored HTML. A text of exactly the
    // limit passes; one character more gives an error with both numbers.
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))('description')}
            testID="WorkspaceOverviewDescriptionPage"
            title={translate('common.description')}
            backTo={ROUTES.WORKSPACE_OVERVIEW.getRoute(id)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_DESCRIPTION_FORM}
            inputID={WorkspaceDescriptionFormInputIDs.DESCRIPTION}
            label={translate('common.description')}
            value={value}
            InputComponent={LongTextInput}
            findError={({length}) =>
                length > CONST.DESCRIPTION_LIMIT ? translate('common.error.characterLimitExceedCounter', length, CONST.DESCRIPTION_LIMIT) : undefined
            }
            onSave={(typed) => updateWorkspaceDescription(id, typed, value)}
        />
    );
}

export const WorkspaceOverviewDescriptionPage = withWorkspace(WorkspaceDescription);
