import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {dismissMemberError} from '@/libs/actions/Policy/people';
import {Navigation} from '@/libs/Navigation';
import {PersonHeading} from '@/pages/chat/profile/PersonHeading';
import {PanelPage} from '@/pages/frames/PanelPage';
import {SettingRow} from '@/pages/frames/SettingRow';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {useStartOwnerChange} from '../ownerChange/useStartOwnerChange';
import {CUSTOM_FIELDS} from './customFields';
import {MemberCards} from './MemberCards';
import {RefusedRole} from './RefusedRole';
import {type Member, useMember} from './useMember';
import {useMemberRemoval} from './useMemberRemoval';

const ICONS = ['Info', 'RemoveMembers', 'Transfer'] as const;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export type MemberPageProps = WorkspacePageProps<{accountID: string}>;

/** Nobody removes the owner, but an admin can take their place. */
function MainButton({policyID, member: {login, reasonToStay}}: {policyID: string; member: Member}) {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {showConfirmModal} = useConfirmModal();
    const removal = useMemberRemoval(policyID);
    const startOwnerChange = useStartOwnerChange();

    const remove = async () => {
        const question = removal.ask([login]);
        const answer = question && (await showConfirmModal(question));
        if (answer?.action === ModalActions.CONFIRM && removal.remove([login])) {
            Navigation.goBack(ROUTES.WORKSPACE_MEMBERS.getRoute(policyID));
        }
    };
    if (reasonToStay === 'owner') {
        return <Button icon={icons.Transfer} text={translate('workspace.people.transferOwner')} onPress={() => startOwnerChange(policyID)} />;
    }
    return <Button icon={icons.RemoveMembers} text={translate('workspace.people.removeWorkspaceMemberButtonTitle')} onPress={remove} />;
}

function Details({policy, route}: MemberPageProps) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {id} = policy;
    const {accountID} = route.params;
    const found = useMember(policy, accountID);
    const {member, login = ''} = found ?? {};
    const secondaryLogin = member?.invitedSecondaryLogin;
    const goBack = () => Navigation.goBack(ROUTES.WORKSPACE_MEMBERS.getRoute(id));
    const isLeaving = member?.pendingAction === DELETE;

    return (
        <PanelPage testID="WorkspaceMemberDetailsPage" title={translate('common.member')} isAllowed={!!member} onBackButtonPress={goBack}>
            {!!member && !!found && (
                <ScrollView>
                    <PersonHeading person={found.person} />
                    <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mb5]}>
                        {formatPhoneNumber(login)}
                        {!!secondaryLogin && `\n${translate('workspace.people.invitedBySecondaryLogin', {secondaryLogin: formatPhoneNumber(secondaryLogin)})}`}
                    </Text>
                    <ErrorMessageRow errors={member.errors} onDismiss={() => dismissMemberError(id, login)} errorRowStyles={[styles.ph5, styles.pb3]} />
                    {!found.isSelf && !isLeaving && (
                        <View style={[styles.alignItemsCenter, styles.mb5]}>
                            <MainButton policyID={id} member={found} />
                        </View>
                    )}
                    <SettingRow
                        description={translate('common.role')}
                        title={login === policy.owner ? translate('common.owner') : translate('workspace.common.roleName', {role: member.role})}
                        pendingAction={member.pendingAction}
                        route={found.canChangeRole && !isLeaving && ROUTES.WORKSPACE_MEMBER_DETAILS_ROLE.getRoute(id, accountID)}
                    />
                    <RefusedRole policy={policy} />
                    {CUSTOM_FIELDS.map(({kind, field, label}) => (
                        <SettingRow
                            key={kind}
                            description={translate(label)}
                            title={member[field] ?? ''}
                            pendingAction={member.pendingFields?.[field]}
                            route={!isLeaving && ROUTES.WORKSPACE_MEMBER_CUSTOM_FIELD.getRoute(id, accountID, kind)}
                        />
                    ))}
                    <MenuItem
                        title={translate('common.profile')}
                        icon={icons.Info}
                        shouldShowRightIcon
                        onPress={() => Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()))}
                    />
                    <MemberCards policyID={id} accountID={Number(accountID)} />
                </ScrollView>
            )}
        </PanelPage>
    );
}

export const WorkspaceMemberDetailsPage = withWorkspace(Details);
