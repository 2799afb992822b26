/*
 * Splits the removal of workspace members into two steps for a page to call in turn: first a
 * question to show, then the removal itself. Both steps look the policy up anew and pass the
 * chosen logins through the same filter, so a person with a reason to stay is neither counted in
 * the question nor removed. Nothing is remembered between the steps, so the caller has to pass the
 * logins each time.
 */
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {Question} from '@/hooks/overlays/useConfirmModal';
import {describeOpenReportsOf} from '@/hooks/workspace/sumUpOpenReports';
import {removeMembers} from '@/libs/actions/Policy/people';
import {haveCardsOf} from '@/libs/model/CardUtils';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getReasonToStay, getRemovalPrompt} from '@/libs/model/PolicyUtils';
import {listApprovers} from '@/libs/model/WorkflowUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {formatList} from '@/libs/text/Localize';
import type {Policy} from '@/types';

const getName = (login: string) => getDisplayNameOrDefault(getPersonalDetailByLogin(login), login);

/** Removes members of a workspace, after a question that tells who takes over what they did there. */
export function useMemberRemoval(policyID: string) {
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();

    // Keeps the logins for which no reason to stay is found. The current user's email is part of
    // that check, so the result depends on who is asking.
    const listLeaving = (policy: Policy, logins: readonly string[]) => logins.filter((login) => !getReasonToStay(policy, login, getCurrentUserEmail()));

    // A single leaver gets a prompt of their own. For several, the question gives the count, and a
    // warning follows if approvers are among them: with three leaving and one approver, the
    // question counts 3 and the singular warning names that approver.
    const getPrompt = (policy: Policy, leaving: readonly string[]): string => {
        const [first = ''] = leaving;
        if (leaving.length === 1) {
            return getRemovalPrompt(policy, first, getName(first));
        }
        const approvers = listApprovers(policy);
        const names = leaving.filter((login) => approvers.has(login)).map(getName);
        const ownerName = getName(policy.owner);
        const warning =
            names.length > 1
                ? translate('workspace.people.removeApproversPrompt', {names: formatList(names), ownerName})
                : translate('workspace.people.removeMembersWarningPrompt', {memberName: names[0] ?? '', ownerName});
        const question = translate('workspace.people.removeMembersPrompt', {count: leaving.length, memberName: getName(first)});
        return names.length > 0 ? `${question}\n\n${warning}` : question;
    };

    return {
        /** Nothing for those who may not remove anybody; a dialog tells them so. Whoever pays the reports stays, and the question says why. */
        ask: (logins: readonly string[]): Question | undefined => {
            const policy = getPolicy(policyID);
            if (!policy || !hasFullAccess()) {
                return undefined;
            }
            const leaving = listLeaving(policy, logins);
            // With nobody able to leave, the title is still worded for one person instead of zero.
            const title = translate('workspace.people.removeMembersTitle', {count: Math.max(leaving.length, 1)});
            // The first payer found is the one the notice names. People who stay for other reasons
            // get no notice.
            const staying = logins.find((login) => getReasonToStay(policy, login, getCurrentUserEmail()) === 'payer');
            const notice = staying && getRemovalPrompt(policy, staying, getName(staying));
            if (leaving.length === 0) {
                return {title, prompt: notice, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false};
            }
            const leavingIDs = leaving.map((login) => getPersonalDetailByLogin(login)?.accountID);
            // Parts that do not apply are false, undefined or empty; dropping them before the join
            // avoids blank paragraphs.
            const prompt = [
                getPrompt(policy, leaving),
                describeOpenReportsOf(leavingIDs, policy, translate),
                haveCardsOf(policyID, leavingIDs) && translate('workspace.people.removeCardsPrompt'),
                notice,
            ]
                .filter(Boolean)
                .join('\n\n');
            return {title, prompt, confirmText: translate('common.remove'), cancelText: translate('common.cancel'), danger: true};
        },
        /** Gives whether anybody has gone. */
        remove: (logins: readonly string[]): boolean => {
            const policy = getPolicy(policyID);
            // A policy that cannot be found gives an empty list, and so the answer false.
            const leaving = policy ? listLeaving(policy, logins) : [];
            removeMembers(policyID, leaving);
            return leaving.length > 0;
        },
    };
}
