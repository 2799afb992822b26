import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildDefaultCategories, buildNewWorkspace, type ChosenFeature, getAdminPolicies, wantsWorkflows} from '@/libs/model/PolicyUtils';
import {buildOptimisticWorkspaceChats} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {GTM} from '@/libs/services/telemetry';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {FileObject, IntroSelected, Maybe, OnboardingPurpose, Policy, Report, ReportActions} from '@/types';
import {generateDefaultWorkspaceName} from './workspaceName';
import {buildOptimisticDistanceRateCustomUnits, generatePolicyID, getOwner, markAsUnconfirmed} from './workspaceParts';

const {COLLECTION, NVP_ACTIVE_POLICY_ID} = KORUNDKEYS;
const {FIELDS, MORE_FEATURES, TYPE} = CONST.POLICY;

export type CreationParameters = CommandParameters[typeof WRITE_COMMANDS.CREATE_WORKSPACE];

export type NewWorkspaceOptions = {
    /** For whom it is made. It only chooses the name. */
    policyOwnerEmail?: string;
    makeMeAdmin?: boolean;
    policyName?: string;
    policyID?: string;
    currency?: string;
    /** Its picture. */
    file?: FileObject;
    /** Looked up when it is not given. */
    introSelectedParam?: Maybe<IntroSelected>;
    engagementChoice?: OnboardingPurpose;
    companySize?: string;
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
    const policy = markAsUnconfirmed(buildNewWorkspace({id: policyID, name, customUnits, outputCurrency, owner: getOwner(), hasWorkflows}, featuresMap));
    const chats = buildOptimisticWorkspaceChats(policyID, name, options.expenseChatReportID);
    const {adminsChatReportID, adminsCreatedReportActionID, expenseChatReportID, expenseCreatedReportActionID} = chats;
    // The server may not have heard yet what the user has come for.
    const features = [{id: MORE_FEATURES.ARE_WORKFLOWS_ENABLED, enabled: hasWorkflows}, ...featuresMap.map(({id, enabled}) => ({id, enabled}))];
    const params: CreationParameters = {
        ...{policyID, adminsChatReportID, expenseChatReportID, ownerEmail, makeMeAdmin, policyName: name, type: TYPE.TEAM},
        ...{adminsCreatedReportActionID, expenseCreatedReportActionID, customUnitID, customUnitRateID, currency: outputCurrency, file},
        ...{engagementChoice, companySize, userReportedIntegration, featuresMap: JSON.stringify(features)},
    };
    return {policy, chats, params};
}

function buildChatData(chat: Report, actions: ReportActions) {
    const chatKey = memberKey(COLLECTION.REPORT, chat.reportID);
    const actionsKey = memberKey(COLLECTION.REPORT_ACTIONS, chat.reportID);
    const metadataKey = memberKey(COLLECTION.REPORT_METADATA, chat.reportID);
    return {
        optimisticData: [
            setUpdate(chatKey, {...chat, pendingFields: {addWorkspaceRoom: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}}),
            setUpdate(actionsKey, actions),
            mergeUpdate(metadataKey, {isOptimisticReport: true}),
        ],
        successData: [
            mergeUpdate(chatKey, {pendingAction: null, pendingFields: {addWorkspaceRoom: null}}),
            mergeUpdate(actionsKey, Object.fromEntries(Object.keys(actions).map((actionID) => [actionID, {pendingAction: null}]))),
            mergeUpdate(metadataKey, {isOptimisticReport: false}),
        ],
        failureData: [setUpdate(chatKey, null), setUpdate(actionsKey, null), setUpdate(metadataKey, null)],
    };
}

/**
 * Everything that a new workspace brings with it, for a command that makes one. It takes the place of its draft. Nothing is written.
 * After a refusal only the workspace stays, with its error, until somebody has seen that there is none.
 */
export function buildPolicyData(options: NewWorkspaceOptions = {}) {
    const {chats, params, policy: planned} = planWorkspace(options);
    const {policyID, file} = params;
    const policy: Policy = {...planned, chatReportIDAdmins: chats.adminsChatReportID, ...(file && {avatarURL: file.uri, originalFileName: file.name})};
    const policyKey = memberKey(COLLECTION.POLICY, policyID);
    const categoriesKey = memberKey(COLLECTION.POLICY_CATEGORIES, policyID);
    const rooms = [buildChatData(chats.adminsChatData, chats.adminsReportActionData), buildChatData(chats.expenseChatData, chats.expenseReportActionData)];
    const becomesDefault = !Korund.get(NVP_ACTIVE_POLICY_ID);
    return {
        params,
        policy,
        expenseChat: chats.expenseChatData,
        optimisticData: [
            setUpdate(policyKey, policy),
            setUpdate(categoriesKey, buildDefaultCategories()),
            ...rooms.flatMap((room) => room.optimisticData),
            ...(becomesDefault ? [setUpdate(NVP_ACTIVE_POLICY_ID, policyID)] : []),
            setUpdate(memberKey(COLLECTION.POLICY_DRAFTS, policyID), null),
            setUpdate(memberKey(COLLECTION.POLICY_CATEGORIES_DRAFT, policyID), null),
            setUpdate(memberKey(COLLECTION.REPORT_DRAFT, chats.expenseChatReportID), null),
        ],
        successData: [
            mergeUpdate(policyKey, {
                pendingAction: null,
                pendingFields: {autoReporting: null, approvalMode: null, reimbursementChoice: null},
                fieldList: {[FIELDS.FIELD_LIST_TITLE]: {pendingFields: null}},
            }),
            ...rooms.flatMap((room) => room.successData),
        ],
        failureData: [
            mergeUpdate(policyKey, {chatReportIDAdmins: null, errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}),
            setUpdate(categoriesKey, null),
            ...rooms.flatMap((room) => room.failureData),
            ...(becomesDefault ? [setUpdate(NVP_ACTIVE_POLICY_ID, null)] : []),
        ],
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
