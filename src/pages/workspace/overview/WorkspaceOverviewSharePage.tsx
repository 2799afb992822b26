/*
 * Shows a workspace's join link on the shared code page, under the workspace's name and picture.
 * If the policy has an admins room, a note below links to it.
 */
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {CodePage} from '@/pages/attachments/shareCode/CodePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

/** The link by which colleagues ask to join. It names the member who shares it. */
function Share({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {id, name, avatarURL, chatReportIDAdmins} = policy;
    // The note is HTML, so the link needs the full address of the environment. The fallback for a
    // missing room ID is not displayed, because the note is left out in that case.
    const adminsRoomLink = `${environmentURL}/${ROUTES.REPORT_WITH_ID.getRoute(chatReportIDAdmins ?? '')}`;
    // One of the two logos is set and the other undefined: the uploaded picture if there is one,
    // else the default drawn from the name.
    return (
        <CodePage
            testID="WorkspaceOverviewSharePage"
            path={ROUTES.WORKSPACE_JOIN_USER.getRoute(id, login)}
            title={name}
            logo={avatarURL ? {uri: avatarURL} : undefined}
            svgLogo={avatarURL ? undefined : getDefaultWorkspaceAvatar(name)}
            goBack={() => Navigation.goBack(ROUTES.WORKSPACE_OVERVIEW.getRoute(id))}
        >
            {!!chatReportIDAdmins && <RenderHTML html={`<muted-text>${translate('workspace.shareNote.content', {adminsRoomLink})}</muted-text>`} />}
        </CodePage>
    );
}

export const WorkspaceOverviewSharePage = withWorkspace(Share);
