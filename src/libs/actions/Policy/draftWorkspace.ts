import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {buildDefaultCategories, buildWorkspaceOutline, getFirstNames, wantsWorkflows} from '@/libs/model/PolicyUtils';
import type {FileObject, IntroSelected, Maybe} from '@/types';
import {type CreationParameters, planWorkspace} from './createWorkspace';
import {generateDefaultWorkspaceName} from './workspaceName';
import {buildOptimisticDistanceRateCustomUnits, generatePolicyID, getOwner, markAsUnconfirmed} from './workspaceParts';

const {POLICY_CATEGORIES_DRAFT, POLICY_DRAFTS, REPORT_DRAFT} = KORUNDKEYS.COLLECTION;

/** Keeps a new workspace on this device, to be shown while the real one is being made. */
export function createDraftInitialWorkspace(
    introSelected: Maybe<IntroSelected>,
    policyOwnerEmail = '',
    policyName = '',
    policyID = generatePolicyID(),
    makeMeAdmin = false,
    currency = '',
    file?: FileObject,
): void {
    const {customUnits, outputCurrency} = buildOptimisticDistanceRateCustomUnits(currency);
    const name = policyName || generateDefaultWorkspaceName(policyOwnerEmail);
    const outline = buildWorkspaceOutline({id: policyID, name, customUnits, outputCurrency, owner: getOwner(), hasWorkflows: wantsWorkflows(introSelected)});
    Korund.set(memberKey(POLICY_DRAFTS, policyID), {
        ...markAsUnconfirmed(outline),
        approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL,
        makeMeAdmin,
        avatarURL: file?.uri ?? null,
        originalFileName: file?.name,
    });
}

/** A workspace for somebody who is about to hand an expense in and has none. The command of that expense makes the real one. */
export function createDraftWorkspace(
    introSelected: Maybe<IntroSelected>,
    policyOwnerEmail = '',
    makeMeAdmin = false,
    policyName = '',
    policyID = generatePolicyID(),
    currency = '',
    file?: FileObject,
): CreationParameters {
    const {chats, params, policy} = planWorkspace({introSelectedParam: introSelected, policyOwnerEmail, makeMeAdmin, policyName, policyID, currency, file});
    Korund.update([
        setUpdate(memberKey(POLICY_DRAFTS, policyID), {...policy, ...(makeMeAdmin && {chatReportIDAdmins: chats.adminsChatReportID})}),
        // Nobody looks for a workspace's name among the drafts.
        setUpdate(memberKey(REPORT_DRAFT, chats.expenseChatReportID), {...chats.expenseChatData, policyName: policy.name}),
        setUpdate(memberKey(POLICY_CATEGORIES_DRAFT, policyID), buildDefaultCategories(getFirstNames())),
    ]);
    return params;
}
