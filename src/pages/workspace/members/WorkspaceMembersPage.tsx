/*
 * Shows the members of a workspace as a table and connects it to what can be done with them.
 * `useMembers` turns the policy into rows, at once for a short list and after a preparation in
 * slices for a long one. `useLoadedMembers` then asks for the members, passing on the logins that
 * are listed. `Members` hands rows and handlers to `TablePage` and leaves the admin's handlers out
 * for everybody else. Undefined rows mean that the list isn't there yet, while an empty array
 * means that there is nobody to show.
 */
import {useEffect, useEffectEvent, useMemo, useState} from 'react';
import {CONST} from '@/CONST';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {dismissMemberError, downloadMembersCSV, openWorkspaceMembersPage, updateWorkspaceMembersRole} from '@/libs/actions/Policy/people';
import {clearWorkspaceOwnerChangeFlow} from '@/libs/actions/Policy/plan';
import {Log} from '@/libs/base/Log';
import {isPaidGroupPolicy, isPolicyAdmin, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {type BulkAction, TablePage} from '@/pages/frames/TablePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {useSheetActions} from '@/pages/workspace/coding/useSheetActions';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {createMemberLister, type MemberList, type MemberRow} from './memberRows';
import {RefusedRole} from './RefusedRole';
import {startInvitation} from './startInvitation';
import {useMemberRemoval} from './useMemberRemoval';

const PICTURES = ['Team'] as const;
const {ADMIN, AUDITOR, USER} = CONST.POLICY.ROLE;

/**
 * The menu keeps this order, below the removal. An entry's role decides both whom the action
 * changes and whether it is offered.
 */
const ROLE_ACTIONS = [
    {role: USER, text: 'workspace.people.makeMember', icon: 'User'},
    {role: ADMIN, text: 'workspace.people.makeAdmin', icon: 'MakeAdmin'},
    {role: AUDITOR, text: 'workspace.people.makeAuditor', icon: 'UserEye'},
] as const;

/**
 * A row's key is the member's login, so these keys can go straight to the actions that expect
 * logins.
 */
const keysOf = (rows: readonly MemberRow[]) => rows.map(({keyForList}) => keyForList);

/** So many rows would hold the page up. It opens first, and they come a moment later. */
const LONG_LIST = 500;

/**
 * Takes the place of a list that isn't ready, so that rows and count can be read without a check.
 * Whoever must tell the two apart has to look at `members` itself.
 */
const NOBODY: MemberList = {rows: [], unknownCount: 0};

/** Nothing while the rows of a long list are on their way. */
function useMembers(policy: Policy): MemberList | undefined {
    const {translate, formatPhoneNumber, localeCompare} = useLocalize();
    const {login = ''} = useCurrentUserPersonalDetails();
    const {isOffline} = useNetwork();
    // The lister remembers rows with translated and formatted text in them. Another language
    // therefore needs another lister, which starts without any rows.
    const lister = useMemo(() => createMemberLister({formatPhoneNumber, localeCompare, translate}), [formatPhoneNumber, localeCompare, translate]);
    // With 499 members the rows are made while rendering, with 500 they are prepared first.
    const isShort = Object.keys(policy.employeeList ?? {}).length < LONG_LIST;
    // Offline a page without rows says that it can't load any.
    const [preparedLister, setPreparedLister] = useState(isShort || isOffline ? lister : undefined);
    // Compares listers instead of keeping a flag: when the language changes, a long list is
    // unready again until the new lister has reported back.
    const isReady = isShort || preparedLister === lister;
    // Reads the policy of the moment at which the effect runs, so a later change of the policy
    // doesn't start the preparation over. `list` builds whatever changed in between. The result
    // calls the preparation off, and the effect returns it to React as its cleanup.
    const prepare = useEffectEvent(() => lister.prepare(policy, {login, isOffline}, () => setPreparedLister(lister)));
    // biome-ignore lint/correctness/useExhaustiveDependencies: another lister has no rows yet
    useEffect(() => (isReady ? undefined : prepare()), [isReady, lister]);
    // Without the check on `isReady`, a long list would be built here in one go, which the
    // preparation is there to avoid.
    const members = useComputed(() => (isReady ? lister.list(policy, {login, isOffline}) : NOBODY), [isReady, lister, policy, login, isOffline]);
    return isReady ? members : undefined;
}

/** Asks for the members whom this device doesn't know yet. */
function useLoadedMembers({id}: Policy, members: MemberList | undefined) {
    const {rows, unknownCount} = members ?? NOBODY;
    const isListed = !!members;
    // The logins are read when the effect runs. Rows that change later don't ask again; another
    // workspace does, and so does a list that becomes ready.
    const load = useEffectEvent(() => openWorkspaceMembersPage(id, keysOf(rows)));
    // biome-ignore lint/correctness/useExhaustiveDependencies: another workspace has other members
    useEffect(() => (isListed ? load() : undefined), [id, isListed]);
    // Logs again whenever the number changes, say from 3 to 2, but not when it reaches 0.
    useEffect(() => {
        if (unknownCount > 0) {
            Log.hmmm(`[WorkspaceMembersPage] no personal details found for policy member with accountID: ${CONST.DEFAULT_NUMBER_ID}`, {unknownCount});
        }
    }, [unknownCount]);
}

/** What admins can do with the ticked members. */
function useBulkActions(policy: Policy) {
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    const removal = useMemberRemoval(policy.id);
    // The table calls this with the ticked rows, so texts and logins fit the selection of that
    // moment.
    return (selected: readonly MemberRow[]): BulkAction[] => {
        const count = selected.length;
        const roles = ROLE_ACTIONS.flatMap(({role, text, icon}) => {
            // Whoever has the role already is left out. If an admin and two members are ticked,
            // making admins changes two logins; if only admins are ticked, the action isn't
            // offered.
            const others = keysOf(selected.filter((row) => row.role !== role));
            // Roles can be changed in paid group workspaces only, and the auditor needs
            // `isVorrantPolicy` on top of that.
            const isOffered = others.length > 0 && isPaidGroupPolicy(policy) && (role !== AUDITOR || isVorrantPolicy(policy));
            // Access is checked when the action is chosen, not when the menu is built. A refusal
            // ends the chain before anything is updated.
            const change = () => hasFullAccess() && updateWorkspaceMembersRole(policy.id, others, role);
            return isOffered ? [{text: translate(text, {count}), icon, onSelect: change}] : [];
        });
        return [
            {
                text: translate('workspace.people.removeMembersTitle', {count}),
                icon: 'RemoveMembers',
                question: () => removal.ask(keysOf(selected)),
                onSelect: () => removal.remove(keysOf(selected)),
            },
            ...roles,
        ];
    };
}

function Members({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {Team} = useMemoizedLazyIllustrations(PICTURES);
    const {login = ''} = useCurrentUserPersonalDetails();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {id, employeeList} = policy;
    const isAdmin = isPolicyAdmin(policy, login);
    const members = useMembers(policy);
    const {rows, unknownCount} = members ?? NOBODY;
    useLoadedMembers(policy, members);
    const hasFullAccess = useFullAccess();
    const listBulkActions = useBulkActions(policy);
    const listSheetActions = useSheetActions();

    const open = ({accountID, isInteractive}: MemberRow) => {
        // Rows of people whose details are only optimistic don't open.
        if (!isInteractive) {
            return;
        }
        // The member's page is for admins of paid group workspaces. Everybody else gets the
        // profile, with the present route to come back to.
        if (!isAdmin || !isPaidGroupPolicy(policy)) {
            Navigation.navigate(ROUTES.PROFILE.getRoute(accountID, Navigation.getActiveRoute()));
            return;
        }
        // Clearing comes first; the navigation is only handed to a queue after it.
        clearWorkspaceOwnerChangeFlow(id);
        Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.navigate(ROUTES.WORKSPACE_MEMBER_DETAILS.getRoute(id, accountID)));
    };
    const invite = () => hasFullAccess() && startInvitation(id);
    const importRoute = ROUTES.WORKSPACE_MEMBERS_IMPORT.getRoute(id);
    // Importing changes the workspace, so each import action asks for full access when it is
    // chosen. The download goes ahead without that question.
    const more = [
        ...listSheetActions({importRoute}).map((action) => ({...action, onSelect: () => hasFullAccess() && action.onSelect()})),
        ...listSheetActions({download: (onFailed) => downloadMembersCSV(id, onFailed, translate)}),
    ];

    // The rows are held back while a long list is prepared, while the policy has no
    // `employeeList`, and while nobody can be shown although members exist. With 0 rows and 4
    // unknown members the table gets undefined, with 0 and 0 an empty array, and with 2 and 4 the
    // two rows.
    return (
        <TablePage
            testID="WorkspaceMembersPage"
            title={translate('workspace.common.members')}
            icon={Team}
            rows={members && employeeList && (rows.length > 0 || unknownCount === 0) ? rows : undefined}
            // On wide windows it stands in the menu beside the table.
            settings={shouldUseNarrowLayout && <RefusedRole policy={policy} />}
            nameTitle={translate('common.member')}
            columns={[{title: translate('workspace.common.customField1')}, {title: translate('workspace.common.customField2')}]}
            badgeTitle={translate('common.role')}
            searchLabel={translate('workspace.people.findMember')}
            empty={{title: translate('workspace.people.noMembers'), subtitle: translate('workspace.people.noMembersDescription')}}
            add={isAdmin ? {text: translate('workspace.invite.member'), onPress: invite} : undefined}
            more={isAdmin ? more : undefined}
            listBulkActions={isAdmin ? listBulkActions : undefined}
            onOpen={open}
            onCloseError={isAdmin ? ({keyForList}) => dismissMemberError(id, keyForList) : undefined}
            backTo={ROUTES.WORKSPACE_INITIAL.getRoute(id)}
        />
    );
}

/** Everybody in a workspace sees who belongs to it. */
export const WorkspaceMembersPage = withWorkspace(Members, {access: []});
