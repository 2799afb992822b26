/*
 * Holds what the assistant says after each onboarding choice, as a welcome and an ordered list of
 * candidate tasks in one language. Small helpers pair a task type with its translation keys; texts
 * that need links stay functions until buildGuidedTask supplies the parameters. The lists are
 * wider than what is shown, because isOnboardingTaskWanted filters them later by the answers. The
 * result also carries the data of the test drive.
 */
import {CONST} from '@/CONST';
import {IntlStore} from '@/languages/IntlStore';
import {translate} from '@/libs/text/Localize';
import type {Locale, OnboardingPurpose, OnboardingTaskType} from '@/types';

const {ONBOARDING_CHOICES: CHOICE, ONBOARDING_TASK_TYPE: TASK} = CONST;

/** What the texts of a task may name or link to. */
export type OnboardingTaskParameters = Record<
    | 'integrationName'
    | 'corporateCardLink'
    | 'testDriveURL'
    | 'workspaceAccountingLink'
    | 'workspaceCategoriesLink'
    | 'workspaceMembersLink'
    | 'workspaceMoreFeaturesLink'
    | 'workspaceSettingsLink',
    string
>;

/** Markdown. */
export type OnboardingTaskText = string | ((parameters: OnboardingTaskParameters) => string);

export type OnboardingTask = {
    type: OnboardingTaskType;
    title: OnboardingTaskText;
    description: OnboardingTaskText;
    /** The task has been done by the time it is shown. */
    autoCompleted: boolean;
    /** By the address of a video in the description, the attributes of its tag. */
    mediaAttributes: Record<string, string>;
};

export type OnboardingMessage = {message: string; tasks: OnboardingTask[]};

/**
 * The texts of these types take no parameters, so they can be translated at once to strings.
 */
type PlainTask = (typeof TASK)['SPLIT_EXPENSE' | 'START_CHAT' | 'SUBMIT_EXPENSE' | 'TRACK_EXPENSE'];
/**
 * Accounting is excluded because its title takes the parameters as well as its description, which
 * linked does not provide for.
 */
type LinkedTask = Exclude<OnboardingTaskType, PlainTask | typeof TASK.ADD_ACCOUNTING_INTEGRATION | typeof TASK.CREATE_REPORT>;

/** What the assistant says and asks for after each answer to "What do you want to do today?". */
export function getOnboardingMessages(locale: Locale | undefined = IntlStore.getCurrentLocale()) {
    // A task starts undone and without media attributes. Where that does not fit, the result is
    // spread and overridden, as for workspaceMade.
    const build = (type: OnboardingTaskType, title: OnboardingTaskText, description: OnboardingTaskText): OnboardingTask => ({
        type,
        title,
        description,
        autoCompleted: false,
        mediaAttributes: {},
    });
    const plain = (type: PlainTask) =>
        build(type, translate(locale, `onboarding.tasks.${type}.title`), translate(locale, `onboarding.tasks.${type}.description`));
    // The description waits for its links, but the locale is fixed now, so a change of language in
    // between does not mix two languages in one task.
    const linked = (type: LinkedTask) =>
        build(type, translate(locale, `onboarding.tasks.${type}.title`), (links) => translate(locale, `onboarding.tasks.${type}.description`, links));

    const accounting = build(
        TASK.ADD_ACCOUNTING_INTEGRATION,
        (links) => translate(locale, 'onboarding.tasks.addAccountingIntegration.title', links),
        (links) => translate(locale, 'onboarding.tasks.addAccountingIntegration.description', links),
    );
    const tour = linked(TASK.VIEW_TOUR);
    // A team and TRACK_WORKSPACE get this task as done, whereas TEST_DRIVE_RECEIVER gets the same
    // task open.
    const workspaceMade = {...linked(TASK.CREATE_WORKSPACE), autoCompleted: true};
    const submit = {message: translate(locale, 'onboarding.messages.onboardingEmployerOrSubmitMessage'), tasks: [tour, plain(TASK.SUBMIT_EXPENSE)]};
    // Holds the combined task for categories and tags beside the two separate ones.
    // isOnboardingTaskWanted leaves only one form, so removing either here would leave some teams
    // without it.
    const teamSetup = [
        TASK.CONNECT_CORPORATE_CARD,
        TASK.INVITE_TEAM,
        TASK.SETUP_CATEGORIES_AND_TAGS,
        TASK.SETUP_CATEGORIES,
        TASK.SETUP_TAGS,
        TASK.SETUP_WORKSPACE_RULES,
    ];

    // The Record type asks for an entry for each purpose, so a new purpose does not compile until
    // it has a message. An empty task list is allowed, and the chat then gets just the welcome.
    const onboardingMessages: Record<OnboardingPurpose, OnboardingMessage> = {
        [CHOICE.EMPLOYER]: submit,
        [CHOICE.SUBMIT]: submit,
        [CHOICE.MANAGE_TEAM]: {
            message: translate(locale, 'onboarding.messages.onboardingManageTeamMessage', {isOnboardingFlow: true}),
            tasks: [workspaceMade, tour, accounting, ...teamSetup.map(linked)],
        },
        [CHOICE.TRACK_WORKSPACE]: {
            message: translate(locale, 'onboarding.messages.onboardingTrackWorkspaceMessage'),
            tasks: [workspaceMade, tour, linked(TASK.SETUP_CATEGORIES), linked(TASK.INVITE_ACCOUNTANT), linked(TASK.REVIEW_WORKSPACE_SETTINGS)],
        },
        [CHOICE.PERSONAL_SPEND]: {message: translate(locale, 'onboarding.messages.onboardingPersonalSpendMessage'), tasks: [tour, plain(TASK.TRACK_EXPENSE)]},
        [CHOICE.CHAT_SPLIT]: {
            message: translate(locale, 'onboarding.messages.onboardingChatSplitMessage'),
            tasks: [tour, plain(TASK.START_CHAT), plain(TASK.SPLIT_EXPENSE)],
        },
        [CHOICE.LOOKING_AROUND]: {message: translate(locale, 'onboarding.messages.onboardingLookingAroundMessage'), tasks: []},
        [CHOICE.TEST_DRIVE_RECEIVER]: {
            message: translate(locale, 'onboarding.messages.onboardingTestDriveReceiverMessage'),
            tasks: [tour, linked(TASK.CREATE_WORKSPACE)],
        },
    };

    // An absolute address split at its slashes begins with the scheme, an empty piece and the
    // host. Joined again, these three give the origin without a path, and the set keeps one entry
    // for tours on the same host.
    return {
        onboardingMessages,
        testDrive: {
            EMBEDDED_DEMO_WHITELIST: [...new Set(Object.values(CONST.STORYLANE).map((tourURL) => tourURL.split('/', 3).join('/')))],
            EMPLOYEE_FAKE_RECEIPT: {
                AMOUNT: 2000,
                CURRENCY: CONST.CURRENCY.USD,
                DESCRIPTION: translate(locale, 'onboarding.testDrive.fakeReceiptDescription'),
                MERCHANT: 'Corner Coffee',
            },
        },
    };
}
