/*
 * Checks the guided set-up from the answers to the finished task list, through
 * prepareOnboardingKorundData and with the real texts. The tests cover which tasks each kind of
 * person gets and in what order, which are done from the start, the links in descriptions, the
 * case without a chat, and the word for unnamed software in each language. They share one store,
 * which is signed into afresh before each test.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {SORTED_LOCALES} from '@/languages/locales';
import {translateLocal} from '@/libs/text/Localize';
import {anAdminsRoom, MAYA, signInWith} from '../../../../tests/builders';
import {type GuidedSetup, prepareOnboardingKorundData} from './builders/guidedSetup';
import {getOnboardingMessages} from './texts/onboardingMessages';

const {MANAGE_TEAM, SUBMIT, TEST_DRIVE_RECEIVER, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const ALL_FEATURES = Object.values(CONST.POLICY.MORE_FEATURES);
const ROOM = anAdminsRoom();

// The store takes its keys once, before signInWith first fills it.
beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});

beforeEach(async () => {
    // English is loaded before each test because the last tests switch to other languages.
    await IntlStore.load('en');
    await signInWith({reports: [ROOM]}, MAYA);
});

/**
 * Defaults to a team with the admins room and workspace A1. The answers are spread last, so a test
 * can replace any of these defaults.
 */
function prepare({engagementChoice = MANAGE_TEAM, ...answers}: Partial<GuidedSetup>) {
    const onboardingMessage = getOnboardingMessages().onboardingMessages[engagementChoice];
    return prepareOnboardingKorundData({
        introSelected: undefined,
        engagementChoice,
        onboardingMessage,
        adminsChatReportID: ROOM.reportID,
        onboardingPolicyID: 'A1',
        ...answers,
    });
}

/**
 * The welcome has no task property, so only the tasks are left. Where nothing is prepared the list
 * is empty.
 */
const tasksOf = (answers: Partial<GuidedSetup>) => prepare(answers)?.guidedSetupData.flatMap((step) => ('task' in step ? [step.task] : [])) ?? [];

/** A task that is done from the start has a "!". */
test.each<[string, Partial<GuidedSetup>, string]>([
    ['a team without features', {selectedInterestedFeatures: []}, 'createWorkspace! viewTour inviteTeam'],
    ['a team that has seen the tour', {selectedInterestedFeatures: [], introSelected: {choice: SUBMIT}}, 'createWorkspace! inviteTeam'],
    ['a team after a test drive', {selectedInterestedFeatures: [], introSelected: {choice: TEST_DRIVE_RECEIVER, createWorkspace: '5'}}, 'inviteTeam'],
    [
        'a team with all features',
        {selectedInterestedFeatures: ALL_FEATURES},
        'createWorkspace! viewTour connectCorporateCard inviteTeam setupCategories setupTags setupWorkspaceRules',
    ],
    [
        'a team with accounting software',
        {selectedInterestedFeatures: ALL_FEATURES, userReportedIntegration: 'other'},
        'createWorkspace! viewTour addAccountingIntegration connectCorporateCard inviteTeam setupCategoriesAndTags setupWorkspaceRules',
    ],
    [
        'an invited accountant',
        {engagementChoice: TRACK_WORKSPACE, selectedInterestedFeatures: [], isInvitedAccountant: true},
        'createWorkspace! viewTour setupCategories inviteAccountant! reviewWorkspaceSettings',
    ],
])('the tasks of %s', (_who, answers, expected) => {
    // The types are joined into one string, so a wrong order fails as well as a missing task.
    expect(
        tasksOf(answers)
            .map(({type, completedReportActionID}) => (completedReportActionID ? `${type}!` : type))
            .join(' '),
    ).toBe(expected);
});

test('texts link into the workspace, and a tour that was seen is done', async () => {
    await Korund.merge(KORUNDKEYS.NVP_ONBOARDING, {selfTourViewed: true});
    // Without selectedInterestedFeatures no task is dropped for its feature. The workspace and the
    // tour come first in the team's list.
    const [workspace, tour] = tasksOf({});
    expect(workspace?.description).toContain('/workspaces/A1/overview"');
    expect(tour?.completedReportActionID).toBeDefined();
});

test('nothing is prepared while there is no chat for it', () => {
    // The admins room is there, but tasks for SUBMIT do not go into it, and the store holds no
    // chat with the assistant.
    expect(prepare({engagementChoice: SUBMIT})).toBeUndefined();
});

test.each([...SORTED_LOCALES])('software without a name is called so in %s', async (locale) => {
    await IntlStore.load(locale);
    const software = translateLocal('onboarding.accounting.software');
    // The integration has to be named in the answers, or this task would be filtered out.
    const [task] = tasksOf({selectedInterestedFeatures: ALL_FEATURES, userReportedIntegration: 'other'}).filter(
        ({type}) => type === CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION,
    );
    expect(task?.description).toContain(software);
    // In English the first operand is already false, so only the other languages are searched for
    // the constant's own word. A missing description would give undefined and fail.
    expect(locale !== CONST.LOCALES.EN && task?.description?.includes(CONST.ONBOARDING_ACCOUNTING_MAPPING.other)).toBe(false);
});
