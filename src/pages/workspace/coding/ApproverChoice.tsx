/*
 * Offers the people who can approve for a category or tag and reports the pressed one by login.
 * The choices are the members of the workspace and the present approver, labelled with their
 * display names. The remaining props of the caller, onChoose among them, go straight to
 * SelectionScreen.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getDisplayNameOrDefault, getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import type {PanelPageProps} from '@/pages/frames/PanelPage';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import type {Policy} from '@/types';

type ApproverChoiceProps = Omit<PanelPageProps, 'children' | 'title'> & {
    policy: Policy;
    approver: string | undefined;
    onChoose: (login: string) => void;
};

/**
 * Passes the login as the name to fall back on, and gives an empty text when there is no login.
 */
export function useApproverName(login: string | undefined): string {
    return useComputed(() => (login ? getDisplayNameOrDefault(getPersonalDetailByEmail(login), login) : ''), [login]);
}

/** Who also approves the expenses with a category or tag. Pressing the present one leaves it to nobody. */
export function ApproverChoice({policy, approver, ...page}: ApproverChoiceProps) {
    const {translate, localeCompare} = useLocalize();
    const choices = useComputed(() => {
        // A member whose removal is still pending remains in employeeList, so such members are
        // filtered out here.
        const members = Object.entries(policy.employeeList ?? {}).filter(([, {pendingAction}]) => pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
        // Somebody who has left can still be taken off.
        const logins = new Set([...members.map(([login]) => login), ...(approver ? [approver] : [])]);
        // The set holds a login once, so an approver who is also a member is not listed twice.
        return [...logins].map((login) => ({value: login, label: getDisplayNameOrDefault(getPersonalDetailByEmail(login), login), description: login}));
    }, [policy.employeeList, approver]);
    // The choices are copied before sorting, because sort works in place and would reorder the
    // array held by useComputed.
    return (
        <SelectionScreen
            {...page}
            title={translate('workflowsPage.approver')}
            text={translate('workspace.categories.approverDescription')}
            choices={[...choices].sort((a, b) => localeCompare(a.label, b.label))}
            arePeople
            value={approver}
            isDefault
        />
    );
}
