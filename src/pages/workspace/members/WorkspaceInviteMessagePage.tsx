import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {listRoleChoices} from '@/components/workspace/members/listRoleChoices';
import {WorkspaceInviteMessageComponent} from '@/components/workspace/members/WorkspaceInviteMessageComponent';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {setDraftValues} from '@/libs/actions/FormActions';
import {Navigation} from '@/libs/Navigation';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

const {WORKSPACE_INVITE_MESSAGE_FORM, WORKSPACE_INVITE_MESSAGE_FORM_DRAFT} = KORUNDKEYS.FORMS;

function Message({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const currentUserPersonalDetails = useCurrentUserPersonalDetails();
    const {id, name} = policy;
    const {backTo} = route.params;
    const [invitees] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.WORKSPACE_INVITE_MEMBERS_DRAFT, id));
    const goBack = () => Navigation.goBack(backTo ?? ROUTES.WORKSPACE_INVITE.getRoute(id));
    return (
        <PanelPage testID="WorkspaceInviteMessagePage" title={translate('workspace.inviteMessage.title')} subtitle={name} onBackButtonPress={goBack}>
            {isEmptyObject(invitees) ? (
                <EmptyPage
                    title={translate('workspace.inviteMessage.nobody')}
                    subtitle={translate('workspace.inviteMessage.nobodyDescription')}
                    button={{text: translate('workspace.inviteMessage.chooseSomebody'), onPress: goBack}}
                />
            ) : (
                <WorkspaceInviteMessageComponent policy={policy} policyID={id} backTo={backTo} currentUserPersonalDetails={currentUserPersonalDetails} />
            )}
        </PanelPage>
    );
}

function Role({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const [draft] = useKorundWithSnapshot(WORKSPACE_INVITE_MESSAGE_FORM_DRAFT);
    return (
        <SelectionScreen
            testID="WorkspaceInviteMessageRolePage"
            title={translate('common.role')}
            choices={listRoleChoices(translate, policy)}
            value={draft?.role ?? CONST.POLICY.ROLE.USER}
            backTo={route.params.backTo ?? ROUTES.WORKSPACE_INVITE_MESSAGE.getRoute(policy.id)}
            onChoose={(role) => void setDraftValues(WORKSPACE_INVITE_MESSAGE_FORM, {role})}
        />
    );
}

export const WorkspaceInviteMessagePage = withWorkspace(Message);
export const WorkspaceInviteMessageRolePage = withWorkspace(Role);
