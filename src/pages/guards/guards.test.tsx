/*
 * Renders small pages inside the guards and checks which of three outcomes appears: the page, the
 * not-found view or neither while loading. Each test writes records to the store, renders, lets
 * pending work settle and then reads the screen. The store and the mock calls are shared by all
 * tests, so they are emptied before each one. Later writes within a test show how a mounted guard
 * reacts when its records change.
 */
import {act, cleanup, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {openWorkspace, updateLastAccessedWorkspace} from '@/libs/actions/Policy';
import {openReport} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import type {Policy} from '@/types';
import {settle} from '../../../tests/setup/settle';
import {AccessOrNotFoundWrapper} from './AccessOrNotFoundWrapper';
import {type WithReportProps, withReportOrNotFound} from './reportPages';
import {type WithPolicyProps, withPolicy} from './withPolicy';
import {type WorkspaceRules, withWorkspace} from './withWorkspace';

// Stubbed so that tests can check what the guards request without running the real actions.
// Records arrive only when a test stores them.
jest.mock('@/libs/actions/Policy', () => ({openWorkspace: jest.fn(), updateLastAccessedWorkspace: jest.fn()}));
jest.mock('@/libs/actions/Report', () => ({openReport: jest.fn()}));

const LOGIN = 'maya@example.com';
const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;

/**
 * A plain member's team workspace unless overridden: the role is USER although the owner is the
 * same login, so tests for administrators must set the role themselves.
 */
const aPolicy = (fields: Partial<Policy> = {}): Policy => ({
    id: '7',
    name: 'Studio',
    type: CONST.POLICY.TYPE.TEAM,
    role: CONST.POLICY.ROLE.USER,
    owner: LOGIN,
    outputCurrency: 'EUR',
    ...fields,
});

/**
 * The write runs inside `act`, so React has applied the renders it causes before the next
 * expectation reads the screen.
 */
const store = (records: Parameters<typeof Korund.multiSet>[0]) => act(() => Korund.multiSet(records));

/**
 * The text differs with and without a report, which lets a test tell an allowed empty page from a
 * loaded one.
 */
function ReportPage({report}: WithReportProps & {route: {params?: {reportID?: string}}}) {
    return <Text>{`The page ${report?.reportID ?? 'without a report'}`}</Text>;
}

/**
 * Prints the loading flag next to the name, so one text match checks both props.
 */
function PolicyPage({policy, isLoadingPolicy}: WithPolicyProps & {route?: {params?: {policyID?: string}}}) {
    return <Text>{`${policy?.name} ${isLoadingPolicy}`}</Text>;
}

/**
 * `queryBy...` gives null instead of throwing when nothing matches, so absence can be asserted
 * too. The string must match the whole text: 'The page 42' doesn't count.
 */
const isPageShown = () => !!screen.queryByText('The page');
const isNotFoundShown = () => !!screen.queryByTestId('FullPageNotFoundView');

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});

// The old tree is unmounted before the store is cleared, so that it doesn't react to losing its
// records. `clearAllMocks` forgets recorded calls but keeps mock implementations.
beforeEach(async () => {
    cleanup();
    jest.clearAllMocks();
    await Korund.clear();
    // The loading flag is stored as false because `useRouteReport` takes an unset one for true,
    // which would leave a missing report loading instead of not found.
    await store({
        [KORUNDKEYS.SESSION]: {accountID: 1, email: LOGIN},
        [KORUNDKEYS.PERSONAL_DETAILS_LIST]: {1: {accountID: 1, login: LOGIN}},
        [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false,
    });
});

describe('a page of a workspace', () => {
    // `props` are spread after `policyID`, so a case may replace the workspace as well as add
    // demands.
    const show = async (props: Partial<Parameters<typeof AccessOrNotFoundWrapper>[0]> = {}) => {
        render(
            <AccessOrNotFoundWrapper policyID="7" {...props}>
                <Text>The page</Text>
            </AccessOrNotFoundWrapper>,
        );
        await settle();
    };

    // The columns are the title, the workspace's overrides, the wrapper's props and whether the
    // page opens. The same administrator passes ADMIN alone but not ADMIN with VORRANT, which
    // shows that all variants must hold.
    test.each([
        ['a member, no demands', {}, {}, true],
        ['a member, for administrators', {}, {accessVariants: [ADMIN]}, false],
        ['an administrator', {role: CONST.POLICY.ROLE.ADMIN}, {accessVariants: [ADMIN]}, true],
        ['an administrator, for the upper plan', {role: CONST.POLICY.ROLE.ADMIN}, {accessVariants: [ADMIN, VORRANT]}, false],
        ['a member, blocked', {}, {shouldBeBlocked: true}, false],
        ['somebody who has only asked to join', {isJoinRequestPending: true}, {}, false],
    ] as const)('%s', async (_, policy, props, isOpen) => {
        await store({[memberKey(KORUNDKEYS.COLLECTION.POLICY, '7')]: aPolicy(policy)});
        await show(props);
        // Both views are compared at once, so a spinner, which shows neither, fails every row.
        expect([isPageShown(), isNotFoundShown()]).toEqual([isOpen, !isOpen]);
    });

    // In the first row nothing is stored for report 42, so the CREATE predicate skips
    // `canCreateRequest`. The other two store the report and differ only in the archive mark,
    // which alone turns the answer to false.
    test.each([
        ['a report that is not there yet', undefined, true],
        ['a report', {}, true],
        ['an archived report', {private_isArchived: '2024-05-01 10:00:00.000'}, false],
    ])('a new expense for %s', async (_, nameValuePairs, isOpen) => {
        if (nameValuePairs) {
            await store({
                [memberKey(KORUNDKEYS.COLLECTION.REPORT, '42')]: {reportID: '42'},
                [memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, '42')]: nameValuePairs,
            });
        }
        await show({reportID: '42', iouType: CONST.IOU.TYPE.CREATE, accessVariants: [CONST.IOU.ACCESS_VARIANTS.CREATE]});
        expect(isPageShown()).toBe(isOpen);
    });

    test('waits for its workspace while that is loading, and asks for it once', async () => {
        await store({[KORUNDKEYS.IS_LOADING_REPORT_DATA]: true});
        await show();
        expect([isPageShown(), isNotFoundShown()]).toEqual([false, false]);
        // Comparing the whole list of calls checks their number along with the arguments.
        expect(jest.mocked(openWorkspace).mock.calls).toEqual([['7', []]]);

        // The loading flag is still true here, so the arrival of the workspace is enough to open
        // the page.
        await store({[memberKey(KORUNDKEYS.COLLECTION.POLICY, '7')]: aPolicy()});
        expect(isPageShown()).toBe(true);
    });

    test('goes back to the list of features when its own is off, but not while that change is on its way', async () => {
        // Replaced so that the call is recorded without navigating. `isNavigationReady` resolves
        // at once, so waiting for it can't hold the call back.
        const goBack = jest.spyOn(Navigation, 'goBack').mockImplementation(() => {});
        jest.spyOn(Navigation, 'isNavigationReady').mockResolvedValue();
        const featureName = CONST.POLICY.MORE_FEATURES.ARE_TAGS_ENABLED;
        const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, '7');
        // The feature is already off, but its field is marked as pending, and that must hold the
        // redirect back.
        await store({[key]: aPolicy({areTagsEnabled: false, pendingFields: {areTagsEnabled: 'update'}})});
        await show({featureName});
        expect(goBack).not.toHaveBeenCalled();

        // The same value without the pending mark: now the redirect is due, exactly once.
        await store({[key]: aPolicy({areTagsEnabled: false})});
        await settle();
        expect(goBack.mock.calls).toEqual([['workspaces/7/more-features']]);
    });
});

test('a page closed to those who act for somebody else', async () => {
    // Runs several times in one test. Without the cleanup an earlier page would stay mounted, and
    // `queryByText` throws when it finds two matches.
    const show = async (variant: 'delegate' | 'submitter') => {
        cleanup();
        render(
            <DelegateNoAccessWrapper accessDeniedVariants={[variant]}>
                <Text>The page</Text>
            </DelegateNoAccessWrapper>,
        );
        await settle();
        return isPageShown();
    };
    // Before an account is stored nobody acts for another, so the variant closes nothing.
    expect(await show('delegate')).toBe(true);
    await store({
        [KORUNDKEYS.ACCOUNT]: {delegatedAccess: {delegate: 'leo@example.com', delegates: [{email: 'leo@example.com', role: CONST.DELEGATE_ROLE.ALL}]}},
    });
    expect(await show('delegate')).toBe(false);
    expect(isNotFoundShown()).toBe(true);
    // The delegate's role is ALL, so a page closed only to submitters still opens.
    expect(await show('submitter')).toBe(true);
});

test("who may only submit in an admin's name finds the settings open, but not those that decide about approvals and payments", async () => {
    const {ARE_TAGS_ENABLED, ARE_WORKFLOWS_ENABLED} = CONST.POLICY.MORE_FEATURES;
    const delegates = [{email: 'leo@example.com', role: CONST.DELEGATE_ROLE.SUBMITTER}];
    // ADMIN and both features are set so that the workspace guard lets all three cases through,
    // leaving the answer to the delegate guard.
    await store({
        [memberKey(KORUNDKEYS.COLLECTION.POLICY, '7')]: aPolicy({role: CONST.POLICY.ROLE.ADMIN, areTagsEnabled: true, areWorkflowsEnabled: true}),
        [KORUNDKEYS.ACCOUNT]: {delegatedAccess: {delegate: 'leo@example.com', delegates}},
    });
    const isOpen = async (rules: WorkspaceRules) => {
        cleanup();
        const Guarded = withWorkspace(() => <Text>The page</Text>, rules);
        render(<Guarded route={{params: {policyID: '7'}}} />);
        await settle();
        return isPageShown();
    };
    // Tags aren't a decisive feature, workflows are one by `isDecisiveFeature`, and the last case
    // says so itself without naming a feature. The calls are awaited in turn because they share
    // the screen.
    expect([await isOpen({feature: ARE_TAGS_ENABLED}), await isOpen({feature: ARE_WORKFLOWS_ENABLED}), await isOpen({isDecision: true})]).toEqual([
        true,
        false,
        false,
    ]);
});

describe('a page about a report', () => {
    test('loads a report that is not there, and says when there is none', async () => {
        const Guarded = withReportOrNotFound()(ReportPage);
        // Without metadata the report's actions count as still loading, so the guard requests 42
        // and shows a spinner.
        render(<Guarded route={{params: {reportID: '42'}}} />);
        await settle();
        expect(openReport).toHaveBeenCalledWith('42');
        expect(isNotFoundShown()).toBe(false);

        // An explicit false ends the wait, and with no report in the store the spinner gives way
        // to the not-found view.
        await store({[memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, '42')]: {isLoadingInitialReportActions: false}});
        expect(isNotFoundShown()).toBe(true);

        await store({[memberKey(KORUNDKEYS.COLLECTION.REPORT, '42')]: {reportID: '42'}});
        expect(screen.getByText('The page 42')).toBeTruthy();
    });

    // A route without params has nothing to load, so the strict guard shows not-found at once,
    // while the lenient one opens its page with an undefined report.
    test('opens without one only where that is allowed', async () => {
        const Allowed = withReportOrNotFound(false)(ReportPage);
        const Required = withReportOrNotFound()(ReportPage);
        render(<Allowed route={{}} />);
        await settle();
        expect(screen.getByText('The page without a report')).toBeTruthy();
        cleanup();
        render(<Required route={{}} />);
        await settle();
        expect(isNotFoundShown()).toBe(true);
    });
});

test('a page about a workspace receives it, and the workspace is remembered', async () => {
    const Wrapped = withPolicy(PolicyPage);
    // `HAS_LOADED_APP` is needed for the expected 'false': without it `withPolicy` reports loading
    // even though the workspace is stored.
    await store({[memberKey(KORUNDKEYS.COLLECTION.POLICY, '7')]: aPolicy(), [KORUNDKEYS.HAS_LOADED_APP]: true});
    render(<Wrapped route={{params: {policyID: '7'}}} />);
    await settle();
    expect(screen.getByText('Studio false')).toBeTruthy();
    expect(updateLastAccessedWorkspace).toHaveBeenCalledWith('7');
});
