import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {signInWith} from '../../../../tests/builders';
import {getOnboardingInitialPath, type OnboardingStart} from './entry';
import {getTestDriveURL} from './testDrive';

const {MANAGE_TEAM, SUBMIT} = CONST.ONBOARDING_CHOICES;
const {INDIVIDUAL, SMB, VSB} = CONST.ONBOARDING_SIGNUP_QUALIFIERS;
const {STORYLANE} = CONST;
const EMPLOYEES = '/onboarding/employees';
const ACCOUNTING = '/onboarding/accounting';

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});
beforeEach(() => signInWith({}));

const CASES: Array<[title: string, start: Partial<OnboardingStart>, path: string, answers?: object]> = [
    [
        'the test drive before all else',
        {onboardingInitialPath: 'test-drive', onboardingValuesParam: {signupQualifier: VSB}},
        '/test-drive',
        {purpose: undefined},
    ],
    [
        'a private address is asked for the one at work, whatever the sign-up page has answered',
        {isUserFromPublicDomain: true, onboardingValuesParam: {signupQualifier: VSB}},
        '/onboarding/work-email',
        {purpose: MANAGE_TEAM, size: CONST.ONBOARDING_COMPANY_SIZE.MICRO},
    ],
    ['colleagues first', {hasAccessiblePolicies: true}, '/onboarding/personal-details'],
    ['colleagues, after a restart', {hasAccessiblePolicies: true, onboardingInitialPath: EMPLOYEES}, EMPLOYEES],
    ['a small company', {onboardingValues: {signupQualifier: SMB}}, EMPLOYEES, {purpose: MANAGE_TEAM}],
    ['one person', {onboardingValues: {signupQualifier: INDIVIDUAL}}, '/onboarding', {purpose: undefined}],
    ['no step yet', {}, '/onboarding'],
    ['a size without a purpose', {onboardingInitialPath: EMPLOYEES}, '/onboarding/purpose'],
    ['a size after the purpose was taken back', {onboardingInitialPath: EMPLOYEES, currentOnboardingPurposeSelected: null}, EMPLOYEES],
    ['a size for another purpose', {onboardingInitialPath: EMPLOYEES, currentOnboardingPurposeSelected: SUBMIT}, '/onboarding/purpose'],
    ['accounting, its size unknown', {onboardingInitialPath: ACCOUNTING, currentOnboardingPurposeSelected: MANAGE_TEAM}, ACCOUNTING],
    [
        'accounting, its size taken back',
        {onboardingInitialPath: ACCOUNTING, currentOnboardingPurposeSelected: MANAGE_TEAM, currentOnboardingCompanySize: null},
        '/onboarding/purpose',
    ],
];

test.each(CASES.map(([title, ...one]) => ({title, one})))('where the first steps begin: $title', ({one: [start, path, answers = {}]}) => {
    expect(getOnboardingInitialPath({isUserFromPublicDomain: false, hasAccessiblePolicies: false, ...start})).toBe(path);
    expect({purpose: Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED), size: Korund.get(KORUNDKEYS.ONBOARDING_COMPANY_SIZE)}).toMatchObject(answers);
});

test.each([
    [undefined, true, 'ADMIN_TOUR'],
    [undefined, false, 'EMPLOYEE_TOUR'],
    [{choice: SUBMIT, inviteType: CONST.ONBOARDING_INVITE_TYPES.WORKSPACE}, true, 'EMPLOYEE_TOUR'],
    [{choice: CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE}, false, 'TRACK_WORKSPACE_TOUR'],
    [{}, false, 'ADMIN_TOUR'],
] as const)('the tour for %j, an admin: %s', (introSelected, isAdmin, tour) => {
    expect(getTestDriveURL(false, introSelected, isAdmin)).toBe(STORYLANE[tour]);
    expect(getTestDriveURL(true, introSelected, isAdmin)).toBe(STORYLANE[`${tour}_MOBILE`]);
});
