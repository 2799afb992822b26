/*
 * Edits the name of a workspace through the shared page for a single value, which gets the current
 * name, the check to run on it and the way back to the overview. Pending and error marks come from
 * the policy's name field.
 */
import {getWorkspaceNameError} from '@/components/workspace/confirmation';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateGeneralSettings} from '@/libs/actions/Policy';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {WorkspaceSettingsFormInputIDs} from '@/types/form';

/**
 * Spaces around the typed name are cut off before saving. The update is called without a currency
 * here, unlike on the currency pages, which pass the name too.
 */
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
            findError={getWorkspaceNameError}
            onSave={(typed) => updateGeneralSettings(id, typed.trim())}
        />
    );
}

export const WorkspaceNamePage = withWorkspace(WorkspaceName);
