import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateGeneralSettings} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {WorkspaceSettingsFormInputIDs} from '@/types/form';

function WorkspaceName({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, name} = policy;
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))('name')}
            testID="WorkspaceNamePage"
            title={translate('workspace.common.workspaceName')}
            backTo={ROUTES.WORKSPACE_OVERVIEW.getRoute(id)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_SETTINGS_FORM}
            inputID={WorkspaceSettingsFormInputIDs.NAME}
            label={translate('workspace.editor.nameInputLabel')}
            value={name}
            findError={(typed) => {
                // As people count: most emoji take two units of a text.
                const {length} = [...typed.trim()];
                if (length === 0) {
                    return translate('workspace.editor.nameIsRequiredError');
                }
                const limit = CONST.TITLE_CHARACTER_LIMIT;
                return length > limit ? translate('common.error.characterLimitExceedCounter', length, limit) : undefined;
            }}
            onSave={(typed) => updateGeneralSettings(id, typed.trim())}
        />
    );
}

export const WorkspaceNamePage = withWorkspace(WorkspaceName);
