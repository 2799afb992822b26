/*
 * Two pages that change one value of a member: the role, picked from a list, and a custom field,
 * typed into a form. Both find the member with `useMember` by the account in the route, are closed
 * to accounts that don't belong to the workspace, and lead back to the member's page. The updates
 * go by login, not by account.
 */
import {CONST} from '@/CONST';
import {listRoleChoices} from '@/components/workspace/members/listRoleChoices';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateWorkspaceMembersRole} from '@/libs/actions/Policy/people';
import {updateMemberCustomField} from '@/libs/actions/Policy/rules/memberFields';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {WorkspaceMemberCustomFieldFormInputIDs} from '@/types/form';
import {CUSTOM_FIELDS} from './customFields';
import {useMember} from './useMember';
import type {MemberPageProps} from './WorkspaceMemberDetailsPage';

function Role({policy, route}: MemberPageProps) {
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    const {accountID} = route.params;
    const found = useMember(policy, accountID);
    // A member without a noted role counts as a plain member, so that one is marked in the list.
    const present = found?.member?.role ?? CONST.POLICY.ROLE.USER;
    const backTo = ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policy.id, accountID);
    const leaveAfter = useLeaveAfter({backTo});
    // Being a member isn't enough here: `canChangeRole` is false for the owner and for oneself.
    // The role is updated only if `hasFullAccess()` agrees at the moment of choosing.
    return (
        <PanelPage
            testID="WorkspaceMemberDetailsRolePage"
            title={translate('common.role')}
            subtitle={found?.person.displayName}
            isAllowed={!!found?.member && found.canChangeRole}
            backTo={backTo}
        >
            <ChoiceList
                choices={listRoleChoices(translate, policy, present)}
                value={present}
                pendingAction={found?.member?.pendingAction ?? undefined}
                onChoose={(role) =>
                    // The marked one does nothing, so that nobody who presses it by mistake wonders what has changed.
                    role !== present && leaveAfter(() => !!found && hasFullAccess() && updateWorkspaceMembersRole(policy.id, [found.login], role))
                }
            />
        </PanelPage>
    );
}

function CustomField({policy, route}: WorkspacePageProps<{accountID: string; customFieldType: string}>) {
    const {translate} = useLocalize();
    const {accountID, customFieldType} = route.params;
    const found = useMember(policy, accountID);
    // The type comes from the route and can be any text. An unknown one yields an empty object, so
    // `kind` is undefined and the page isn't allowed.
    const {kind, field, label} = CUSTOM_FIELDS.find((one) => one.kind === customFieldType) ?? {};
    const title = label ? translate(label) : '';
    // `field` is the key under which the member keeps the value, while `kind` is the name that the
    // update expects; mixing them up would read or write the wrong thing. A value that isn't set
    // shows as an empty text. A text exactly as long as the limit passes, and one character more
    // is an error.
    return (
        <ValuePage
            testID="WorkspaceMemberCustomFieldPage"
            title={title}
            subtitle={found?.person.displayName}
            isAllowed={!!found?.member && !!kind}
            backTo={ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(policy.id, accountID)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_MEMBER_CUSTOM_FIELD_FORM}
            inputID={WorkspaceMemberCustomFieldFormInputIDs.CUSTOM_FIELD}
            label={title}
            value={(field && found?.member?.[field]) ?? ''}
            findError={({length}) =>
                length > CONST.MAX_LENGTH_256 ? translate('common.error.characterLimitExceedCounter', length, CONST.MAX_LENGTH_256) : undefined
            }
            onSave={(value) => kind && found && updateMemberCustomField(policy.id, found.login, kind, value)}
        />
    );
}

export const WorkspaceMemberDetailsRolePage = withWorkspace(Role);
export const WorkspaceMemberCustomFieldPage = withWorkspace(CustomField);
