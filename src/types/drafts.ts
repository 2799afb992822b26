import type {CONST} from '@/CONST';
import type {ConnectionName} from './connections';
import type {Errors} from './errors';
import type {PolicyEmployee} from './policy';
import type {Report} from './report';
import type {ValueOf} from './utils';

/** A task that is being made. */
export type TaskDraft = {
    title?: string;
    description?: string;
    assignee?: string;
    assigneeAccountID?: number;
    assigneeChatReport?: Report | null;
    /** ID of the report that the task will stand in. */
    shareDestination?: string;
    parentReportID?: string;
    parentAccountID?: number;
    skipConfirmation?: boolean;
    isLoading?: boolean;
};

export type SelectedParticipant = {
    accountID: number;
    login: string;
};

export type NewGroupChatDraft = {
    participants: SelectedParticipant[];
    reportName?: string | null;
    avatarUri?: string | null;
    avatarFileName?: string | null;
    avatarFileType?: string | null;
    optimisticReportID?: string;
};

/** One step of an approval chain. */
export type Approver = {
    email: string;
    forwardsTo?: string;
    avatar?: string;
    displayName: string;
    approvalLimit?: number | null;
    overLimitForwardsTo?: string;
    /** Stands earlier in the same chain already. */
    isCircularReference?: boolean;
};

export type ApprovalWorkflowMember = {
    email: string;
    avatar?: string;
    displayName: string;
    pendingFields?: PolicyEmployee['pendingFields'];
};

/** Who approves whose reports, in which order. */
export type ApprovalWorkflow = {
    members: ApprovalWorkflowMember[];
    approvers: Approver[];
    isDefault: boolean;
    pendingAction?: PolicyEmployee['pendingAction'];
    removeApprovalWorkflow?: boolean;
};

export type ApprovalWorkflowDraft = Omit<ApprovalWorkflow, 'approvers'> & {
    /** A level for which nobody has been chosen yet is empty. */
    approvers: (Approver | undefined)[];
    originalApprovers?: Approver[];
    availableMembers: ApprovalWorkflowMember[];
    usedApproverEmails: string[];
    action: ValueOf<typeof CONST.APPROVAL_WORKFLOW.ACTION>;
    isLoading?: boolean;
    /** Translation keys by "members", "additionalApprover" and "approver-0" and up. */
    errors?: Record<string, string | null> | null;
};

/** A copy of a workspace that is being made. */
export type DuplicateWorkspace = {
    policyID?: string;
    name?: string;
    /** The group's picture, if one was chosen. */
    fileURI?: string;
    fileName?: string;
    fileType?: string;
};

/** Workspaces that people of one's own company have opened to their colleagues. */
export type JoinablePolicy = {
    policyID: string;
    policyName: string;
    policyOwner: string;
    employeeCount: number;
    automaticJoiningEnabled: boolean;
    hasPendingAccess?: boolean;
};

export type ValidateUserAndGetAccessiblePolicies = {
    loading?: boolean;
    errors?: Errors | null;
};

/** By workspace ID, the way in which its reports were exported last. */
export type LastExportMethods = Record<string, ConnectionName | string>;
