/*
 * Decides which onboarding tasks somebody gets and builds the records of each one.
 * isOnboardingTaskWanted weighs the answers given; buildGuidedTask then fills in the texts and
 * makes a task report, the card that stands for it in the chat and, for a task already done, the
 * action that completes it. The IDs made on the device tie these together: they appear in the
 * update lists and again in the step meant for the server, so both must come from the same call.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {buildOptimisticTaskReport} from '@/libs/model/ReportUtils/builders/chats';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticTaskCommentReportAction,
    buildOptimisticTaskReportAction,
} from '@/libs/model/ReportUtils/builders/coreActions';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {translateLocal} from '@/libs/text/Localize';
import type {IntroSelected, Maybe, OnboardingPurpose, OnboardingTaskType} from '@/types';
import type {OnboardingTask, OnboardingTaskParameters, OnboardingTaskText} from '../texts/onboardingMessages';

const {ONBOARDING_CHOICES: CHOICE, ONBOARDING_TASK_TYPE: TASK} = CONST;
const {ACTIONS, NOTIFICATION_PREFERENCE, STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {MORE_FEATURES} = CONST.POLICY;
const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = KORUNDKEYS.COLLECTION;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Tasks that make sense only for a team that wants the feature. */
const TASK_TO_FEATURE: Partial<Record<OnboardingTaskType, string>> = {
    [TASK.SETUP_CATEGORIES]: MORE_FEATURES.ARE_CATEGORIES_ENABLED,
    [TASK.ADD_ACCOUNTING_INTEGRATION]: MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
    [TASK.CONNECT_CORPORATE_CARD]: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED,
    [TASK.SETUP_TAGS]: MORE_FEATURES.ARE_TAGS_ENABLED,
    [TASK.SETUP_WORKSPACE_RULES]: MORE_FEATURES.ARE_WORKFLOWS_ENABLED,
};

/** Who came with one of these has been offered the tour already. */
const CHOICES_WITH_TOUR: ReadonlyArray<OnboardingPurpose | undefined> = [
    CHOICE.EMPLOYER,
    CHOICE.PERSONAL_SPEND,
    CHOICE.SUBMIT,
    CHOICE.CHAT_SPLIT,
    CHOICE.MANAGE_TEAM,
];

export type OnboardingAnswers = {
    /** What was chosen before, such as by an invitation. */
    introSelected: Maybe<IntroSelected>;
    engagementChoice: OnboardingPurpose;
    userReportedIntegration?: Maybe<string>;
    /**
     * Absent leaves the tasks unfiltered by feature, whereas an empty list drops each task of a
     * team that is tied to a feature.
     */
    selectedInterestedFeatures?: readonly string[];
    isInvitedAccountant?: boolean;
};

export function isOnboardingTaskWanted(
    type: OnboardingTaskType,
    {introSelected, engagementChoice, userReportedIntegration, selectedInterestedFeatures}: OnboardingAnswers,
): boolean {
    const isTeam = engagementChoice === CHOICE.MANAGE_TEAM;
    const feature = TASK_TO_FEATURE[type];
    // Only a team is filtered by feature. Somebody who chose TRACK_WORKSPACE keeps the categories
    // task even with an empty list.
    if (isTeam && feature && selectedInterestedFeatures && !selectedInterestedFeatures.includes(feature)) {
        return false;
    }
    // Whoever was sent a test drive was given the tour and a workspace with it.
    const hasHadTestDrive = introSelected?.choice === CHOICE.TEST_DRIVE_RECEIVER && !!introSelected.createWorkspace;
    // Categories and tags come either as separate tasks or as one combined task, depending on
    // whether accounting software was named. The list of a message can therefore hold both forms.
    switch (type) {
        case TASK.SETUP_CATEGORIES:
        case TASK.SETUP_TAGS:
            return !userReportedIntegration;
        case TASK.ADD_ACCOUNTING_INTEGRATION:
        case TASK.SETUP_CATEGORIES_AND_TAGS:
            return !!userReportedIntegration;
        case TASK.VIEW_TOUR:
            // A team that came with SUBMIT before gets no tour, while somebody who now chooses
            // PERSONAL_SPEND with the same past does. Without an earlier choice nothing in the
            // list matches, and the tour stays.
            return !(isTeam && CHOICES_WITH_TOUR.includes(introSelected?.choice)) && !hasHadTestDrive;
        case TASK.CREATE_WORKSPACE:
            return !hasHadTestDrive;
        default:
            return true;
    }
}

/**
 * The part that is the same for all tasks of one set-up; only the task and its position change
 * from call to call.
 */
type TaskSetting = {chatReportID: string; actorAccountID: number; policyID?: string; parameters: OnboardingTaskParameters; isInvitedAccountant?: boolean};

/** One task of the guided set-up: its records, and what the server is told of it. The position keeps the cards in their order. */
export function buildGuidedTask(
    task: OnboardingTask,
    position: number,
    {chatReportID, actorAccountID, policyID, parameters, isInvitedAccountant}: TaskSetting,
) {
    // The texts know software without a name by our word for it, and some of them show it.
    const software = translateLocal('onboarding.accounting.software');
    // Only a text that is a function takes parameters and so can receive the fallback name. Plain
    // strings pass unchanged.
    const fillIn = (text: OnboardingTaskText) =>
        typeof text === 'function' ? text(parameters).replaceAll(CONST.ONBOARDING_ACCOUNTING_MAPPING.other, software) : text;
    const title = fillIn(task.title);
    const report = buildOptimisticTaskReport(
        actorAccountID,
        chatReportID,
        getCurrentUserAccountID(),
        title,
        fillIn(task.description),
        policyID,
        NOTIFICATION_PREFERENCE.HIDDEN,
        task.mediaAttributes,
    );
    const {reportID} = report;
    const created = buildOptimisticCreatedReportAction(CONST.EMAIL.DOVETTA);
    // The last argument grows with the position: the first card passes 3, the second 4, so no two
    // cards of one set-up pass the same number.
    const card = buildOptimisticTaskCommentReportAction(reportID, title, 0, `task for ${title}`, chatReportID, actorAccountID, position + 3).reportAction;
    // The tour's mark is read from the store at this moment, so a tour seen after the call does
    // not change the task built here.
    const isDone =
        task.autoCompleted ||
        (task.type === TASK.VIEW_TOUR && !!Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.selfTourViewed) ||
        (task.type === TASK.INVITE_ACCOUNTANT && !!isInvitedAccountant);
    // An open task has no completing action, so completedReportActionID is undefined in its step
    // and the updates for completion are left out below.
    const completed = isDone ? buildOptimisticTaskReportAction(reportID, ACTIONS.TYPE.TASK_COMPLETED, 'marked as complete', actorAccountID, 2) : undefined;

    // These three records belong to the task's own report. The card goes into the actions of the
    // chat, a record that holds other entries too.
    const [reportKey, actionsKey, metadataKey] = [memberKey(REPORT, reportID), memberKey(REPORT_ACTIONS, reportID), memberKey(REPORT_METADATA, reportID)];
    const chatActionsKey = memberKey(REPORT_ACTIONS, chatReportID);
    const accepted = {pendingAction: null, isOptimisticAction: null};
    // Serves both ends of the same four pending fields: ADD while the report waits for the server,
    // null once it is accepted. A field added here is thus also cleared.
    const mark = (value: typeof ADD | null) => ({createChat: value, reportName: value, description: value, managerID: value});
    // The report must be set before the completed state is merged into it, as a later set would
    // wipe that state. A done card carries the approved state as well, so chat and report agree.
    // On failure only the card is taken out of the chat's actions, which keeps the other entries
    // there, while the records of the task's own report are set to null whole.
    return {
        isDone,
        card,
        step: {
            reportID: chatReportID,
            reportActionID: card.reportActionID,
            html: report.reportName ?? '',
            task: {
                type: task.type,
                reportID,
                description: report.description,
                createdReportActionID: created.reportActionID,
                completedReportActionID: completed?.reportActionID,
            },
        },
        optimisticData: [
            mergeUpdate(chatActionsKey, {
                [card.reportActionID]: {
                    ...card,
                    reportID: chatReportID,
                    ...(isDone && {childStateNum: STATE_NUM.APPROVED, childStatusNum: STATUS_NUM.APPROVED}),
                },
            }),
            setUpdate(reportKey, {...report, parentReportActionID: card.reportActionID, pendingFields: mark(ADD)}),
            mergeUpdate(metadataKey, {isOptimisticReport: true}),
            mergeUpdate(actionsKey, {[created.reportActionID]: created}),
            ...(completed
                ? [
                      mergeUpdate(actionsKey, {[completed.reportActionID]: completed}),
                      mergeUpdate(reportKey, {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED}),
                  ]
                : []),
        ],
        successData: [
            mergeUpdate(chatActionsKey, {[card.reportActionID]: accepted}),
            mergeUpdate(reportKey, {pendingFields: mark(null)}),
            mergeUpdate(metadataKey, {isOptimisticReport: false}),
            mergeUpdate(actionsKey, {[created.reportActionID]: {pendingAction: null}}),
            ...(completed ? [mergeUpdate(actionsKey, {[completed.reportActionID]: accepted})] : []),
        ],
        failureData: [
            mergeUpdate(chatActionsKey, {[card.reportActionID]: null}),
            setUpdate(reportKey, null),
            setUpdate(metadataKey, null),
            setUpdate(actionsKey, null),
        ],
    };
}
