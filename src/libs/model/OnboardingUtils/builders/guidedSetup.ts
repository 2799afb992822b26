/*
 * Prepares the records and request data that end the onboarding: a welcome, the first tasks and,
 * if needed, a chat with oneself. prepareOnboardingKorundData picks the chat and stops if there is
 * none, then buildGuidedSetup writes the welcome, filters the tasks and has buildGuidedTask make
 * each one. Every piece brings updates to apply at once, on success and on failure, and
 * joinUpdateLists puts them together. Nothing is written to the store here; the caller gets the
 * lists.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getReportActionText} from '@/libs/model/ReportActionsUtils/relations/plainText';
import {buildOptimisticSelfDMReport} from '@/libs/model/ReportUtils/builders/chats';
import {buildOptimisticAddCommentReportAction, buildOptimisticCreatedReportAction} from '@/libs/model/ReportUtils/builders/coreActions';
import {findSelfDMReportID} from '@/libs/model/ReportUtils/relations/lookups';
import {isPostingTasksInAdminsRoom} from '@/libs/model/ReportUtils/relations/onboarding';
import {formatReportLastMessageText} from '@/libs/model/ReportUtils/texts/lastMessageText';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {Maybe, OnboardingCompanySize, Report} from '@/types';
import type {OnboardingMessage, OnboardingTaskParameters} from '../texts/onboardingMessages';
import {buildGuidedTask, isOnboardingTaskWanted, type OnboardingAnswers} from './guidedTasks';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
/**
 * Widened to string keys, so any answer can be looked up and an unknown one gives undefined.
 */
const INTEGRATION_NAMES: Readonly<Record<string, string | undefined>> = CONST.ONBOARDING_ACCOUNTING_MAPPING;

export type GuidedSetup = OnboardingAnswers & {
    onboardingMessage: OnboardingMessage;
    adminsChatReportID?: string;
    onboardingPolicyID?: string;
    companySize?: OnboardingCompanySize;
    /** Came through somebody's invitation, and has not been through the onboarding pages. */
    wasInvited?: boolean;
};

function buildTaskParameters(policyID: string | undefined, integration: Maybe<string>): OnboardingTaskParameters {
    const link = (route: string) => `${getKnownEnvironmentURL()}/${route}`;
    // Without a workspace ID there is no page to point at, so the link leads to the list of
    // workspaces instead.
    const inWorkspace = (page: {getRoute: (policyID: string) => string}) => link(policyID ? page.getRoute(policyID) : ROUTES.WORKSPACES_LIST.getRoute());
    return {
        integrationName: INTEGRATION_NAMES[integration ?? ''] ?? CONST.ONBOARDING_ACCOUNTING_MAPPING.other,
        testDriveURL: link(ROUTES.TEST_DRIVE_DEMO_ROOT),
        corporateCardLink: inWorkspace(ROUTES.WORKSPACE_COMPANY_CARDS),
        workspaceAccountingLink: inWorkspace(ROUTES.WORKSPACE_ACCOUNTING),
        workspaceCategoriesLink: inWorkspace(ROUTES.WORKSPACE_CATEGORIES),
        workspaceMembersLink: inWorkspace(ROUTES.WORKSPACE_MEMBERS),
        workspaceMoreFeaturesLink: inWorkspace(ROUTES.WORKSPACE_MORE_FEATURES),
        workspaceSettingsLink: inWorkspace(ROUTES.WORKSPACE_OVERVIEW),
    };
}

/** Where somebody tracks their own expenses. */
function buildSelfDM() {
    const report = buildOptimisticSelfDMReport(getDBTime());
    const created = buildOptimisticCreatedReportAction(getCurrentUserEmail());
    const [reportKey, actionsKey] = [memberKey(REPORT, report.reportID), memberKey(REPORT_ACTIONS, report.reportID)];
    // Success only clears the pending marks. A failure sets both records to null, which fits only
    // a new chat, so prepareOnboardingKorundData calls this just when no self DM is found.
    return {
        parameters: {reportID: report.reportID, createdReportActionID: created.reportActionID},
        optimisticData: [
            setUpdate(reportKey, {...report, pendingFields: {createChat: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}}),
            setUpdate(actionsKey, {[created.reportActionID]: created}),
        ],
        successData: [mergeUpdate(reportKey, {pendingFields: {createChat: null}}), mergeUpdate(actionsKey, {[created.reportActionID]: {pendingAction: null}})],
        failureData: [setUpdate(reportKey, null), setUpdate(actionsKey, null)],
    };
}

/** Where the assistant puts the first tasks. It may be a chat that is only about to be made. */
type SetupChat = Pick<Report, 'policyID' | 'reportID'>;

/** The assistant's welcome and the first tasks, in one chat. */
export function buildGuidedSetup(setup: GuidedSetup, {reportID: chatReportID, policyID}: SetupChat) {
    const {companySize, engagementChoice, isInvitedAccountant, onboardingMessage, onboardingPolicyID, userReportedIntegration, wasInvited} = setup;
    const actorAccountID = CONST.ACCOUNT_ID.DOVETTA;
    const {commentText, reportAction: welcome} = buildOptimisticAddCommentReportAction(
        onboardingMessage.message,
        undefined,
        actorAccountID,
        1,
        undefined,
        chatReportID,
    );
    const setting = {chatReportID, actorAccountID, policyID, parameters: buildTaskParameters(onboardingPolicyID, userReportedIntegration), isInvitedAccountant};
    // Filtering comes before numbering, so positions run without gaps: if the second of three
    // tasks is dropped, the third gets position 1.
    const tasks = onboardingMessage.tasks
        .filter(({type}) => isOnboardingTaskWanted(type, setup))
        .map((task, position) => buildGuidedTask(task, position, setting));

    // The chat's last message is taken from the card of the last task, or from the welcome where
    // no task is wanted.
    const last = tasks.at(-1)?.card ?? welcome;
    const actionsKey = memberKey(REPORT_ACTIONS, chatReportID);
    // The outstanding mark is set if at least one task is open and is otherwise left out, so the
    // merge does not touch an existing mark. The intro record also gets one entry per task, from
    // its type to its report ID.
    const optimisticData = [
        mergeUpdate(actionsKey, {[welcome.reportActionID]: welcome}),
        mergeUpdate(memberKey(REPORT, chatReportID), {
            lastMessageText: formatReportLastMessageText(getReportActionText(last)),
            lastVisibleActionCreated: last.created,
            lastActorAccountID: actorAccountID,
            ...(tasks.some(({isDone}) => !isDone) && {hasOutstandingChildTask: true}),
        }),
        mergeUpdate(KORUNDKEYS.NVP_INTRO_SELECTED, {
            choice: engagementChoice,
            companySize,
            ...(wasInvited && {isInviteOnboardingComplete: true}),
            ...Object.fromEntries(tasks.map(({step}) => [step.task.type, step.task.reportID])),
        }),
        mergeUpdate(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true, chatReportID}),
    ];
    // Only the welcome is settled here, as each task brings its own success data.
    const successData = [mergeUpdate(actionsKey, {[welcome.reportActionID]: {pendingAction: null, isOptimisticAction: null}})];
    // The failure data is derived from the updates of this function alone, and the tasks add their
    // own lists. In guidedSetupData the welcome comes first, then the tasks in the order of their
    // cards.
    return {
        ...joinUpdateLists({optimisticData, successData, failureData: buildFailureUpdates(optimisticData)}, ...tasks),
        guidedSetupData: [{reportID: chatReportID, reportActionID: welcome.reportActionID, html: commentText}, ...tasks.map(({step}) => step)],
        actorAccountID,
    };
}

/** The end of the way in: the first steps, and a place to track expenses. Nothing while the device has no chat to put them in. */
export function prepareOnboardingKorundData(setup: GuidedSetup) {
    // The admins room is used only when the choice calls for it and the device has the room.
    // Otherwise the assistant's chat takes over.
    const adminsRoom = isPostingTasksInAdminsRoom(setup.engagementChoice) ? getReport(setup.adminsChatReportID) : undefined;
    const reportID = adminsRoom?.reportID ?? Korund.get(KORUNDKEYS.DOVETTA_REPORT_ID);
    if (!reportID) {
        return undefined;
    }
    // The policy of the task reports comes from the room, not from onboardingPolicyID, which
    // serves the links. In the assistant's chat it is undefined.
    const firstSteps = buildGuidedSetup(setup, {reportID, policyID: adminsRoom?.policyID});
    const selfDM = findSelfDMReportID() ? undefined : buildSelfDM();
    const selfDMParameters: {reportID?: string; createdReportActionID?: string} = selfDM?.parameters ?? {};
    // firstSteps is spread for its guidedSetupData and actorAccountID. The joined lists must come
    // after it, or its own lists would hide the updates for the self DM.
    return {...firstSteps, ...joinUpdateLists(firstSteps, selfDM), selfDMParameters};
}
