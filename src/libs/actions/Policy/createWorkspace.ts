import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildGuidedSetup, getOnboardingMessages} from '@/libs/model/OnboardingUtils';
import {buildDefaultCategories, buildNewWorkspace, type ChosenFeature, getAdminPolicies, getFirstNames, wantsWorkflows} from '@/libs/model/PolicyUtils';
import {buildOptimisticWorkspaceChats, isPostingTasksInAdminsRoom} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {joinUpdateLists, type UpdateLists} from '@/libs/records/updateLists';
import {GTM} from '@/libs/services/telemetry';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {FileObject, IntroSelected, Maybe, OnboardingCompanySize, OnboardingPurpose, Policy, PolicyCategories, Report, ReportActions} from '@/types';
import {generateDefaultWorkspaceName} from './workspaceName';
import {buildOptimisticDistanceRateCustomUnits, generatePolicyID, getOwner, markAsUnconfirmed} from './workspaceParts';

const {COLLECTION, NVP_ACTIVE_POLICY_ID} = KORUNDKEYS;
const {FIELDS, MORE_FEATURES, TYPE} = CONST.POLICY;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export type CreationParameters = CommandParameters[typeof WRITE_COMMANDS.CREATE_WORKSPACE];

export type NewWorkspaceOptions = {
    /** For whom it is made. It only chooses the name. */
    policyOwnerEmail?: string;
    makeMeAdmin?: boolean;
    policyName?: string;
    policyID?: string;
    currency?: string;
    /** The workspace's picture. */
    file?: FileObject;
    /** Looked up when it is not given. */
    introSelectedParam?: Maybe<IntroSelected>;
    /** Why it is made. Who wants to run a workspace is helped with their first one by tasks in its admins room. */
    engagementChoice?: OnboardingPurpose;
    /** The way in ends with these tasks by itself. */
    shouldAddOnboardingTasks?: boolean;
    companySize?: OnboardingCompanySize;
    userReportedIntegration?: string;
    featuresMap?: readonly ChosenFeature[];
    // What a draft has given out already
    expenseChatReportID?: string;
    customUnitID?: string;
    customUnitRateID?: string;
};

/** A new workspace, its two chats, and what the server has to know to make the same. */
export function planWorkspace(options: NewWorkspaceOptions) {
    const {policyOwnerEmail: ownerEmail = '', makeMeAdmin = false, policyID = generatePolicyID(), file, featuresMap = []} = options;
    const {introSelectedParam = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED), engagementChoice, companySize, userReportedIntegration} = options;
    const unit = buildOptimisticDistanceRateCustomUnits(options.currency, options.customUnitID, options.customUnitRateID);
    const {customUnits, customUnitID, customUnitRateID, outputCurrency} = unit;
    const name = options.policyName || generateDefaultWorkspaceName(ownerEmail);
    const hasWorkflows = wantsWorkflows(introSelectedParam, featuresMap);
    const basics = {id: policyID, name, customUnits, outputCurrency, owner: getOwner(), hasWorkflows};
    const policy = markAsUnconfirmed(buildNewWorkspace(basics, getFirstNames(), featuresMap));
    const chats = buildOptimisticWorkspaceChats(policyID, name, options.expenseChatReportID);
    const {adminsChatReportID, adminsCreatedReportActionID, expenseChatReportID, expenseCreatedReportActionID} = chats;
    // The server may not have heard yet what the user has come for.
    const features = [{id: MORE_FEATURES.ARE_WORKFLOWS_ENABLED, enabled: hasWorkflows}, ...featuresMap.map(({id, enabled}) => ({id, enabled}))];
    const params: CreationParameters = {
        policyID,
        adminsChatReportID,
        expenseChatReportID,
        ownerEmail,
        makeMeAdmin,
        policyName: name,
        type: TYPE.TEAM,
        adminsCreatedReportActionID,
        expenseCreatedReportActionID,
        customUnitID,
        customUnitRateID,
        currency: outputCurrency,
        file,
        engagementChoice,
        companySize,
        userReportedIntegration,
        featuresMap: JSON.stringify(features),
    };
    return {policy, chats, params};
}

function buildChatData(chat: Report, actions: ReportActions): UpdateLists {
    const chatKey = memberKey(COLLECTION.REPORT, chat.reportID);
    const actionsKey = memberKey(COLLECTION.REPORT_ACTIONS, chat.reportID);
    const metadataKey = memberKey(COLLECTION.REPORT_METADATA, chat.reportID);
    return {
        optimisticData: [
            setUpdate(chatKey, {...chat, pendingFields: {addWorkspaceRoom: ADD}}),
            setUpdate(actionsKey, actions),
            mergeUpdate(metadataKey, {isOptimisticReport: true}),
        ],
        successData: [
            // The name may be another by then, and the workspace knows it.
            mergeUpdate(chatKey, {pendingAction: null, pendingFields: {addWorkspaceRoom: null}, oldPolicyName: null}),
            mergeUpdate(actionsKey, Object.fromEntries(Object.keys(actions).map((actionID) => [actionID, {pendingAction: null}]))),
            mergeUpdate(metadataKey, {isOptimisticReport: false}),
        ],
        failureData: [setUpdate(chatKey, null), setUpdate(actionsKey, null), setUpdate(metadataKey, null)],
    };
}

/**
 * The updates that show a new workspace with its two chats at once. After a refusal only the workspace stays, with its error, until somebody
 * has seen that there is none: `dismissWorkspaceError` removes it.
 */
export function buildWorkspaceUpdates(
    policy: Policy,
    categories: PolicyCategories,
    chats: ReturnType<typeof buildOptimisticWorkspaceChats>,
    error: 'common.genericErrorMessage' | 'workspace.duplicateWorkspace.error' = 'common.genericErrorMessage',
): UpdateLists {
    const policyKey = memberKey(COLLECTION.POLICY, policy.id);
    const categoriesKey = memberKey(COLLECTION.POLICY_CATEGORIES, policy.id);
    const tagsKey = memberKey(COLLECTION.POLICY_TAGS, policy.id);
    const becomesDefault = !Korund.get(NVP_ACTIVE_POLICY_ID);
    return joinUpdateLists(
        {
            optimisticData: [
                setUpdate(policyKey, {...policy, chatReportIDAdmins: chats.adminsChatReportID}),
                setUpdate(categoriesKey, categories),
                ...(policy.areTagsEnabled ? [setUpdate(tagsKey, CONST.POLICY.DEFAULT_TAG_LIST)] : []),
                ...(becomesDefault ? [setUpdate(NVP_ACTIVE_POLICY_ID, policy.id)] : []),
            ],
            successData: [
                mergeUpdate(policyKey, {
                    pendingAction: null,
                    pendingFields: {autoReporting: null, approvalMode: null, reimbursementChoice: null},
                    ...(policy.fieldList?.[FIELDS.FIELD_LIST_TITLE] && {fieldList: {[FIELDS.FIELD_LIST_TITLE]: {pendingFields: null}}}),
                }),
            ],
            failureData: [
                mergeUpdate(policyKey, {chatReportIDAdmins: null, pendingAction: ADD, errors: getMicroSecondKorundErrorWithTranslationKey(error)}),
                setUpdate(categoriesKey, null),
                ...(policy.areTagsEnabled ? [setUpdate(tagsKey, null)] : []),
                ...(becomesDefault ? [setUpdate(NVP_ACTIVE_POLICY_ID, null)] : []),
            ],
        },
        buildChatData(chats.adminsChatData, chats.adminsReportActionData),
        buildChatData(chats.expenseChatData, chats.expenseReportActionData),
    );
}

/** The assistant's help with somebody's first workspace. */
function buildFirstSteps(options: NewWorkspaceOptions, {policyID, adminsChatReportID}: CreationParameters) {
    const {introSelectedParam: introSelected = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED), engagementChoice, shouldAddOnboardingTasks = true} = options;
    const hasHadHelp = !!introSelected?.[CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE];
    if (!engagementChoice || !shouldAddOnboardingTasks || hasHadHelp || !isPostingTasksInAdminsRoom(engagementChoice)) {
        return undefined;
    }
    const {companySize, featuresMap, userReportedIntegration} = options;
    return buildGuidedSetup(
        {
            introSelected,
            engagementChoice,
            onboardingMessage: getOnboardingMessages().onboardingMessages[engagementChoice],
            onboardingPolicyID: policyID,
            companySize,
            userReportedIntegration,
            selectedInterestedFeatures: featuresMap?.filter(({enabled}) => enabled).map(({id}) => id),
        },
        {reportID: adminsChatReportID, policyID},
    );
}

/** Everything that a new workspace brings with it, for a command that makes one. It takes the place of its draft. Nothing is written. */
export function buildPolicyData(options: NewWorkspaceOptions = {}) {
    const {chats, params, policy: planned} = planWorkspace(options);
    const {policyID, file} = params;
    const policy: Policy = {...planned, chatReportIDAdmins: chats.adminsChatReportID, ...(file && {avatarURL: file.uri, originalFileName: file.name})};
    const firstSteps = buildFirstSteps(options, params);
    const workspace = buildWorkspaceUpdates(policy, buildDefaultCategories(getFirstNames()), chats);
    return {
        params: {...params, guidedSetupData: firstSteps && JSON.stringify(firstSteps.guidedSetupData)},
        policy,
        expenseChat: chats.expenseChatData,
        optimisticData: [
            ...workspace.optimisticData,
            ...(firstSteps?.optimisticData ?? []),
            setUpdate(memberKey(COLLECTION.POLICY_DRAFTS, policyID), null),
            setUpdate(memberKey(COLLECTION.POLICY_CATEGORIES_DRAFT, policyID), null),
            setUpdate(memberKey(COLLECTION.REPORT_DRAFT, chats.expenseChatReportID), null),
        ],
        successData: [...workspace.successData, ...(firstSteps?.successData ?? [])],
        // The chats go last, whatever has been put into them.
        failureData: [...(firstSteps?.failureData ?? []), ...workspace.failureData],
    };
}

/** Makes a workspace. It can be opened at once. */
export function createWorkspace(options: NewWorkspaceOptions = {}): CreationParameters {
    const {optimisticData, successData, failureData, params} = buildPolicyData({engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM, ...options});
    // The first workspace of a customer counts, so it is asked before there is a new one.
    const isFirst = getAdminPolicies().length === 0;
    write(WRITE_COMMANDS.CREATE_WORKSPACE, params, {optimisticData, successData, failureData});
    if (isFirst) {
        GTM.publishEvent(CONST.ANALYTICS.EVENT.WORKSPACE_CREATED, getCurrentUserAccountID());
    }
    return params;
}
