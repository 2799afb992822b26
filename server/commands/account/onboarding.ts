/*
 * Takes in what the app has shown during the guided set-up and stores it as messages, tasks and
 * settings, beside a few small commands that note what somebody has seen. Completing the set-up
 * first looks for tasks of an earlier run, then writes the steps in the order sent, then the
 * finished flag and the choice, then a missing name, and last the chat for notes.
 * NVP_INTRO_SELECTED ties this together: each task step stores its report there under the type of
 * the task, and the refusal of a second run reads those entries. That refusal therefore has to
 * come before the first step is written.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import type {Report} from '@/types';
import {buildComment, buildSelfChat} from '../../records/builders';
import {getNextTime, setNotificationPreference, updateLastMessage} from '../../records/chats/chats';
import {addTask, markTaskDone} from '../../records/chats/tasks';
import {describeReport} from '../../records/views';
import {findChatOf} from '../chat/reports';
import {type Answer, type Call, command} from '../command';
import {html, id, listOf, login, oneOf, optional, type ParametersOf, personName, record, text} from '../parameters';
import {Refusal} from '../Refusal';

const {DOVETTA} = CONST.ACCOUNT_ID;
/**
 * The limit is inclusive: 20 steps pass, and 21 are refused before the first of them is written.
 */
const MOST_STEPS = 20;

/** A message of the guided set-up, or with `task` the card of a task. */
const STEP = {
    reportID: id,
    reportActionID: id,
    html,
    task: optional(
        record({
            type: oneOf(...Object.values(CONST.ONBOARDING_TASK_TYPE)),
            reportID: id,
            description: optional(html),
            createdReportActionID: id,
            completedReportActionID: optional(id),
        }),
    ),
};

/** The assistant says what the app has written, so only in the person's own chat with it or in the admins room of their workspace. */
function findOnboardingChat({records}: Call, reportID: string): Report {
    const chat = records.reportToWriteIn(reportID);
    // An admins room without a policyID doesn't enter this branch. It falls through to the next
    // test and is refused there unless it is also marked as the assistant's chat.
    if (chat.chatType === CONST.REPORT.CHAT_TYPE.POLICY_ADMINS && chat.policyID) {
        records.policyToManage(chat.policyID);
    } else if (!chat.isDovettaChat) {
        throw Refusal.notAllowed(`Report "${reportID}" is no place for the guided set-up.`);
    }
    return chat;
}

/** In front of other admins nobody puts words into the assistant's mouth: they would believe them. */
function findAuthor({accountID, store}: Call, {isDovettaChat, policyID = ''}: Report): number {
    // In the assistant's own chat the admins aren't looked up at all. Elsewhere, with the caller
    // 7, the admins [7] give the assistant as author, while [7, 9] give 7. An empty list also
    // gives the assistant, because `every` holds for no elements.
    return isDovettaChat || store.listPolicyAdmins(policyID).every((adminID) => adminID === accountID) ? DOVETTA : accountID;
}

/**
 * The chat and the author are settled before the first write, so a step in a wrong place is
 * refused before it changes anything itself.
 */
function keepStep(call: Call, {reportID, reportActionID, html: markup, task}: ParametersOf<typeof STEP>): void {
    const {accountID, now, records} = call;
    const chat = findOnboardingChat(call, reportID);
    const authorID = findAuthor(call, chat);
    // Each step writes this again, so when the steps name different chats the last one stays.
    records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {chatReportID: reportID});
    if (!task) {
        // All steps of a call share one `now`, so the time of the message is worked out with the
        // report in view and not taken from `now` alone.
        records.addAction(reportID, buildComment(getNextTime(records, reportID, now), authorID, markup, undefined, reportActionID));
        updateLastMessage(records, reportID);
        return;
    }
    // For a task the step's html becomes the title, and the step's reportActionID the card in the
    // chat, while task.reportID is the report of the task itself. The person is always the one to
    // do it; they are its owner too when findAuthor has chosen them.
    const made = addTask(records, now, chat, {
        reportID: task.reportID,
        reportName: markup,
        description: task.description,
        ownerAccountID: authorID,
        managerID: accountID,
        parentReportActionID: reportActionID,
        createdActionID: task.createdReportActionID,
    });
    // The chat stands for all of them in the inbox.
    setNotificationPreference(records, made.reportID, accountID, CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN);
    // A task can arrive already done. It is made as an open one first, since marking it needs the
    // report that addTask returns.
    if (task.completedReportActionID) {
        markTaskDone(records, now, made, authorID, task.completedReportActionID);
    }
    // There is one entry for each type, so of two tasks with the same type only the later report
    // can be found again by refuseSecondSetup.
    records.mergeOwn(KORUNDKEYS.NVP_INTRO_SELECTED, {[task.type]: made.reportID});
    records.tell(accountID, ...describeReport(call.store, accountID, made.reportID));
}

/** What comes with the end of the way in, or with somebody's first workspace. */
export const guidedSetup = {
    engagementChoice: oneOf(...Object.values(CONST.ONBOARDING_CHOICES)),
    companySize: optional(oneOf(...Object.values(CONST.ONBOARDING_COMPANY_SIZE))),
    guidedSetupData: optional(listOf(record(STEP))),
};

/** Puts the assistant's welcome and the first tasks where the app has shown them. */
export function keepGuidedSetup(call: Call, {engagementChoice, companySize, guidedSetupData = []}: ParametersOf<typeof guidedSetup>): void {
    const {accountID, records, store} = call;
    if (guidedSetupData.length > MOST_STEPS) {
        throw new Refusal(`A guided set-up has at most ${MOST_STEPS} messages and tasks.`);
    }
    for (const step of guidedSetupData) {
        keepStep(call, step);
    }
    // Nothing here writes inviteType, so it tells how the person came in before this set-up.
    // Without steps the flag and the choice below are still stored.
    const wasInvited = !!store.getOwn(accountID, KORUNDKEYS.NVP_INTRO_SELECTED)?.inviteType;
    records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true});
    records.mergeOwn(KORUNDKEYS.NVP_INTRO_SELECTED, {
        choice: engagementChoice,
        ...(companySize && {companySize}),
        ...(wasInvited && {isInviteOnboardingComplete: true}),
    });
}

/** Somebody can come to the end on two devices at once. The second has to use the tasks of the first, also for what was done with its own. */
function refuseSecondSetup(call: Call, steps: ReadonlyArray<ParametersOf<typeof STEP>>, selfDMReportID: string | undefined): void {
    const {accountID, store} = call;
    const known = store.getOwn(accountID, KORUNDKEYS.NVP_INTRO_SELECTED);
    // Each task gives a pair of the report ID the app made up and the one stored earlier, while
    // plain messages give none. If report 50 is stored for a type and lies in chat 12, a step for
    // chat 12 with task report 90 gives [90, 50]. In another chat it gives [90, undefined].
    const pairs = steps.flatMap(({reportID, task}) => {
        const existing = task && store.getReport(known?.[task.type] ?? '');
        return task ? [[task.reportID, existing?.parentReportID === reportID ? existing.reportID : undefined]] : [];
    });
    // One task without a counterpart is enough to let the whole set-up through, and so is a set-up
    // of messages alone.
    if (pairs.length === 0 || pairs.some(([, existingID]) => !existingID)) {
        return;
    }
    // The chat for notes joins only after the decision, so it never causes a refusal by itself.
    const replaced = selfDMReportID ? [...pairs, [selfDMReportID, findChatOf(call, [accountID])?.reportID]] : pairs;
    throw new Refusal('This person has been through the guided set-up.', {
        korundData: replaced.map(([shownID = '', preexistingReportID]) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, shownID), {preexistingReportID})),
    });
}

/** The app makes a chat for notes when it knows of none. */
function keepSelfChat(call: Call, reportID: string, createdActionID: string | undefined): Answer {
    // An existing chat for notes wins: the app is told to use it in place of its own ID, and
    // nothing is created.
    const existing = findChatOf(call, [call.accountID]);
    if (existing) {
        return {korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {preexistingReportID: existing.reportID})]};
    }
    call.records.createReport({...buildSelfChat(call.now, call.accountID), reportID}, [], createdActionID);
}

export const onboardingCommands = [
    command({
        name: WRITE_COMMANDS.COMPLETE_GUIDED_SETUP,
        parameters: {
            ...guidedSetup,
            firstName: optional(personName),
            lastName: optional(personName),
            selfDMReportID: optional(id),
            selfDMCreatedReportActionID: optional(id),
        },
        run: (call, {firstName = '', lastName = '', selfDMReportID, selfDMCreatedReportActionID, ...setup}) => {
            const {accountID, records, store} = call;
            refuseSecondSetup(call, setup.guidedSetupData ?? [], selfDMReportID);
            keepGuidedSetup(call, setup);
            const displayName = [firstName, lastName].filter(Boolean).join(' ');
            // A first name that is already stored is kept. Otherwise the given parts are joined,
            // so a first name alone becomes the display name without a trailing space.
            if (displayName && !store.getDetails(accountID).firstName) {
                records.mergePerson(accountID, {firstName, lastName, displayName});
            }
            return selfDMReportID ? keepSelfChat(call, selfDMReportID, selfDMCreatedReportActionID) : undefined;
        },
    }),

    /** Only somebody who doesn't know the app yet can be shown it. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT,
        parameters: {email: login},
        // An account that is on record but hasn't joined counts as not existing here.
        run: ({accounts}, {email}) => ({accountExists: !!accounts.findByLogin(email)?.isJoined}),
    }),

    command({name: SIDE_EFFECT_REQUEST_COMMANDS.COMPLETE_HYBRID_APP_ONBOARDING, parameters: {}, run: () => undefined}),

    command({
        name: WRITE_COMMANDS.SELF_TOUR_VIEWED,
        parameters: {},
        run: ({records}) => records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {selfTourViewed: true}),
    }),

    command({
        name: WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING,
        parameters: {name: text, dismissedMethod: oneOf('click', 'x')},
        // The entry sits under the name of the hint, so dismissing the same one again replaces its
        // time and method.
        run: ({now, records}, {name, dismissedMethod}) =>
            records.mergeOwn(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, {[name]: {timestamp: now, dismissedMethod}}),
    }),
];
