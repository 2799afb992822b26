/*
 * Runs the real `Navigation` against a rendered tree and checks which pages lie where afterwards.
 * A test mounts the tree at a path with `open`, makes its moves through `run`, and compares
 * `getOutline` or the active route with what it expects. Layout, platform and the wait for
 * interactions are mocked, and the first two can be switched in the middle of a test. `afterEach`
 * unmounts the tree and puts those two back, so the next test starts on a wide web layout.
 */
import {act, waitFor} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {Navigation} from './Navigation';
import {navigationRef} from './navigationRef';
import {registerNavigationServices} from './services';
import {outline, renderNavigation} from './testing/renderNavigation';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outside variables only when
 * their names start with "mock". The value is read at each call, not when the module loads, so a
 * test can change it at any time.
 */
let mockIsNarrow = false;
jest.mock('@/libs/ui/getIsNarrowLayout', () => ({getIsNarrowLayout: () => mockIsNarrow}));
let mockPlatform = 'web';
// The rest of the module stays real; only the platform is replaced.
jest.mock('@/platform/appInfo', () => ({...jest.requireActual<object>('@/platform/appInfo'), getPlatform: () => mockPlatform}));
// Callbacks run at once, so no test has to wait for interactions to end.
jest.mock('@/common/runAfterInteractions', () => ({runAfterInteractions: (callback: () => void) => callback()}));

const {RIGHT_MODAL, SETTINGS, WORKSPACE, REPORT_DETAILS, MONEY_REQUEST} = SCREENS;
const REPORTS = NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;
const PANEL = NAVIGATORS.RIGHT_MODAL_NAVIGATOR;
const WORKSPACE_SPLIT = NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR;

/**
 * Does nothing until `open` sets it, so `afterEach` can call it even when a test fails before
 * rendering.
 */
let unmount = () => {};

/**
 * The first path is where the tree starts, and the others are navigated to in turn. Each gets a
 * `run` of its own, so that one move has settled before the next one reads the state.
 */
async function open(path: string, ...then: string[]): Promise<void> {
    unmount = renderNavigation(path);
    for (const route of then) {
        await run(() => Navigation.navigate(route));
    }
}

/**
 * The step is awaited inside `act`, so React applies the updates it causes before the test goes on
 * to its expectations.
 */
async function run(step: () => unknown): Promise<void> {
    await act(async () => {
        await step();
    });
}

/**
 * A navigator appears as an array with its name first and its pages after it, a plain page as its
 * name alone. Parameters are not shown, so tests that care about them check the active route too.
 */
const getOutline = () => outline(navigationRef.getRootState());

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
afterEach(() => {
    unmount();
    mockIsNarrow = false;
    mockPlatform = 'web';
});

// Both calls come before anything is rendered. The second takes the place of the first, so only
// `r/5` is opened on top of the home page and the settings never appear.
test('the last page asked for before navigation is ready is opened then, once', async () => {
    Navigation.navigate('settings/about');
    Navigation.navigate('r/5');
    await open('/home');
    expect(getOutline()).toEqual([[REPORTS, SCREENS.HOME, SCREENS.REPORT]]);
    expect(Navigation.getActiveRoute()).toBe('/r/5');

    // Being told once more that navigation is ready must not open the waiting page a second time.
    await run(() => Navigation.setIsNavigationReady());
    expect(getOutline()).toEqual([[REPORTS, SCREENS.HOME, SCREENS.REPORT]]);
});

describe('navigate', () => {
    test('adds a page to the innermost navigator that can hold it', async () => {
        // The share code joins the details in their own stack. The settings belong to another
        // stack, so they get a new entry, but still within the same panel.
        await open('/r/1', 'r/1/details', 'r/1/details/share-code', 'r/1/settings');
        expect(getOutline()).toEqual([
            [REPORTS, SCREENS.REPORT],
            [PANEL, [RIGHT_MODAL.REPORT_DETAILS, REPORT_DETAILS.ROOT, REPORT_DETAILS.SHARE_CODE], [RIGHT_MODAL.REPORT_SETTINGS, SCREENS.REPORT_SETTINGS.ROOT]],
        ]);
    });

    test('opens another workspace in an area of its own', async () => {
        // The taxes of A join the tags of A in one split navigator. The tags of B are the same
        // kind of page, yet they start a second one because the workspace differs.
        await open('/workspaces/A/tags', 'workspaces/A/taxes', 'workspaces/B/tags');
        expect(getOutline()).toEqual([SCREENS.WORKSPACES_LIST, [WORKSPACE_SPLIT, WORKSPACE.TAGS, WORKSPACE.TAXES], [WORKSPACE_SPLIT, WORKSPACE.TAGS]]);
    });

    test('replaces the page when asked to, changes tabs in place and ignores the page that is open', async () => {
        const start = ROUTES.MONEY_REQUEST_CREATE_TAB_MANUAL.getRoute('create', 'submit', '1', '2');
        await open('/r/1', start, ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN.getRoute('create', 'submit', '1', '2'));
        // Steps over the reports to the panel, then to the stack in it, then to its page. That
        // page holds tabs, so its outline is an array too and its name is the first item.
        const [, [, [, page]]] = getOutline() as [unknown, [unknown, [unknown, unknown[]]]];
        expect(page[0]).toBe(MONEY_REQUEST.CREATE);
        expect(Navigation.getActiveRoute()).toBe('/create/submit/start/1/2/scan');

        // The replacement puts the details where the create page was. The second call asks for the
        // page that is already open, so no second copy may appear.
        await run(() => Navigation.navigate('r/1/details', {forceReplace: true}));
        await run(() => Navigation.navigate('r/1/details'));
        expect(getOutline()).toEqual([
            [REPORTS, SCREENS.REPORT],
            [PANEL, [RIGHT_MODAL.REPORT_DETAILS, REPORT_DETAILS.ROOT]],
        ]);
    });

    test('measures the opening of a report, and of nothing else', async () => {
        const traceReportOpening = jest.fn();
        registerNavigationServices({traceReportOpening});
        await open('/home', 'r/123?referrer=x', 'r/123/details', 'search/r/55');
        // Four pages are opened and two are measured: the details of a report are not an opening,
        // and neither is the start at home. The query is cut from `routeTo`, and `routeFrom` is
        // the active route before the move, with its leading slash.
        expect(traceReportOpening.mock.calls).toEqual([
            [{reportID: '123', name: '/r/*', routeFrom: '/home', routeTo: 'r/123'}],
            [{reportID: '55', name: '/search/r/*', routeFrom: '/r/123/details', routeTo: 'search/r/55'}],
        ]);
    });
});

describe('goBack', () => {
    test('to a page below closes what was opened since', async () => {
        await open('/workspaces/A/tags', 'workspaces/A/tag/0/Fuel', 'workspaces/A/tag/0/Fuel/edit');
        // The tag's page is right below its edit page in the panel, so one page is closed.
        await run(() => Navigation.goBack(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute('A', 0, 'Fuel')));
        expect(Navigation.getActiveRoute()).toBe('/workspaces/A/tag/0/Fuel');
        // The list of tags lies under the panel, so going back to it closes the panel as a whole.
        await run(() => Navigation.goBack(ROUTES.WORKSPACE_TAGS.getRoute('A')));
        expect(getOutline()).toEqual([SCREENS.WORKSPACES_LIST, [WORKSPACE_SPLIT, WORKSPACE.TAGS]]);
    });

    test('to a page that is not there puts it in the place of the current one', async () => {
        await open('/workspaces/A/tags', 'workspaces/A/tag/0/Fuel/edit');
        // Only the edit page of Fuel is in the panel. With no page for Diesel to return to, the
        // edit page is swapped for one instead of leaving the user where they were.
        await run(() => Navigation.goBack(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute('A', 0, 'Diesel')));
        expect(getOutline().at(-1)).toEqual([PANEL, [RIGHT_MODAL.WORKSPACE_SETTINGS, WORKSPACE.TAG_SETTINGS]]);
        expect(Navigation.getActiveRoute()).toBe('/workspaces/A/tag/0/Diesel');
    });

    test('finds a page whatever it shows when its parameters are not compared', async () => {
        await open('/workspaces/A/tags', 'workspaces/A/tag/0/Fuel', 'workspaces/A/tag/0/Fuel/edit');
        // The page below shows Fuel. It still counts as the target, and it then takes Diesel from
        // the path, so the edit page is closed and no new page is added.
        await run(() => Navigation.goBack(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute('A', 0, 'Diesel'), {compareParams: false}));
        expect(getOutline().at(-1)).toEqual([PANEL, [RIGHT_MODAL.WORKSPACE_SETTINGS, WORKSPACE.TAG_SETTINGS]]);
        expect(Navigation.getActiveRoute()).toBe('/workspaces/A/tag/0/Diesel');
    });

    test.each([
        ['its own stack', ROUTES.SETTINGS_ADDRESS],
        ['another stack', ROUTES.WORKSPACE_OVERVIEW_ADDRESS.getRoute('A')],
    ])('hands the choice of a picker to the page that opened it, in %s', async (_, form) => {
        await open('/home', form);
        const before = getOutline();
        // The key belongs to this one instance of the page. Finding it again at the end proves
        // that the form was returned to and not opened afresh, which would lose what was typed in
        // it.
        const formKey = navigationRef.getCurrentRoute()?.key;
        await run(() => Navigation.navigate(ROUTES.SETTINGS_PRONOUNS));
        // The added `state=CA` makes the path differ from that of the open form, so a comparison
        // of parameters would not find it.
        await run(() => Navigation.goBack(Navigation.appendParam(form, 'state', 'CA'), {compareParams: false}));
        expect(getOutline()).toEqual(before);
        expect(navigationRef.getCurrentRoute()).toMatchObject({key: formKey, params: {state: 'CA'}});
    });

    test('over several areas does not close them all', async () => {
        await open('/r/1', 'settings/about', 'search?q=a');
        // The report lies two areas down. Only the search on top gives way to it, while the
        // settings between stay, so the outline keeps three entries.
        await run(() => Navigation.goBack('r/1'));
        expect(getOutline()).toEqual([
            [REPORTS, SCREENS.REPORT],
            [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.ABOUT],
            [REPORTS, SCREENS.REPORT],
        ]);
    });

    test('without a page goes one step, and stays where there is none', async () => {
        await open('/home', 'r/1');
        await run(() => Navigation.goBack());
        // The first step leaves the report. Here home is the only page left, and the call must
        // change nothing.
        await run(() => Navigation.goBack());
        expect(getOutline()).toEqual([[REPORTS, SCREENS.HOME]]);
    });
});

describe('closing the panel', () => {
    test('dismissModal closes it with all its pages and then runs the callback', async () => {
        const callback = jest.fn();
        await open('/r/1', 'r/1/details', 'r/1/settings');
        // The details and the settings are two entries in the panel, and both go in one move.
        await run(() => Navigation.dismissModal({callback}));
        expect(getOutline()).toEqual([[REPORTS, SCREENS.REPORT]]);
        expect(callback).toHaveBeenCalledTimes(1);
    });

    test('dismissModal with nothing open runs the callback at once, and not with the next panel', async () => {
        const callback = jest.fn();
        await open('/r/1');
        await run(() => Navigation.dismissModal({callback}));
        expect(callback).toHaveBeenCalledTimes(1);
        // Opens and closes a panel to show that the callback was not kept for later: the count
        // must still be one.
        await run(() => Navigation.navigate('r/1/details'));
        await run(() => Navigation.dismissModal());
        expect(callback).toHaveBeenCalledTimes(1);
    });

    test('closeRHPFlow takes one page off, and the panel with the last one', async () => {
        await open('/r/1', 'r/1/details', 'r/1/settings');
        await run(() => Navigation.closeRHPFlow());
        expect(getOutline().at(-1)).toEqual([PANEL, [RIGHT_MODAL.REPORT_DETAILS, REPORT_DETAILS.ROOT]]);
        await run(() => Navigation.closeRHPFlow());
        expect(getOutline()).toEqual([[REPORTS, SCREENS.REPORT]]);
    });

    test('dismissToPreviousRHP goes down to the wide page below', async () => {
        await open('/search', 'search/view/7', 'r/7/details', 'search/view/8');
        // The panel holds report 7, its details and report 8. The first call closes report 8 and
        // also passes over the details, which are not a wide page. After the second call no wide
        // page is left below, so the panel closes.
        await run(() => Navigation.dismissToPreviousRHP());
        expect(getOutline().at(-1)).toEqual([PANEL, RIGHT_MODAL.SEARCH_REPORT]);
        await run(() => Navigation.dismissToPreviousRHP());
        expect(getOutline()).toEqual([[NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT]]);
    });

    // Each row gives a title, the report asked for, the platform and the outline expected. The
    // same report needs only the panel closed. Another one joins the open split navigator on the
    // web, but gets a navigator of its own on a phone.
    test.each([
        ['the same report', '1', 'web', [[REPORTS, SCREENS.REPORT]]],
        ['another report', '2', 'web', [[REPORTS, SCREENS.REPORT, SCREENS.REPORT]]],
        [
            'another report on a phone',
            '2',
            'android',
            [
                [REPORTS, SCREENS.REPORT],
                [REPORTS, SCREENS.REPORT],
            ],
        ],
    ])('dismissModalWithReport shows %s', async (_, reportID, platform, expected) => {
        await open('/r/1', 'r/1/details');
        // Switched only after the pages are open, so every row starts from the same state.
        mockPlatform = platform;
        mockIsNarrow = platform !== 'web';
        await run(() => Navigation.dismissModalWithReport({reportID}));
        // Waits for the outline, so the test does not depend on the report opening in the same
        // step in which the panel closes.
        await waitFor(() => expect(getOutline()).toEqual(expected));
        expect(Navigation.getActiveRoute()).toBe(`/r/${reportID}`);
    });
});

test('dismissModalWithReport shows the report also when there is nothing to close', async () => {
    await open('/r/1');
    await run(() => Navigation.dismissModalWithReport({reportID: '2'}));
    expect(Navigation.getActiveRoute()).toBe('/r/2');
    // With no panel to wait for, the report is already there and must not be announced as still
    // coming.
    expect(Navigation.isAnotherReportComing()).toBe(false);
});

test('resetToHome leaves everything and shows the chats', async () => {
    await open('/r/1', 'settings/about', 'settings/security/close-account');
    // Three areas, one of them the panel, shrink to the chats alone, with home placed below the
    // report.
    await run(() => Navigation.resetToHome());
    expect(getOutline()).toEqual([[REPORTS, SCREENS.HOME, SCREENS.REPORT]]);
});

test('popToSidebar shows the menu of the area, whether or not it was opened before', async () => {
    // Starting from a link leaves no menu below these pages, so it has to be added.
    await open('/workspaces/A/tags', 'workspaces/A/taxes');
    await run(() => Navigation.popToSidebar());
    expect(Navigation.getActiveRoute()).toBe('/workspaces/A');
    // Here the menu is opened first, so it can be returned to, and both pages above it must go.
    await run(() => Navigation.navigate('settings'));
    await run(() => Navigation.navigate('settings/about'));
    await run(() => Navigation.navigate('settings/wallet'));
    await run(() => Navigation.popToSidebar());
    expect(getOutline().at(-1)).toEqual([NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.ROOT]);
});

test('removeReportScreen takes reports out from under the page in front', async () => {
    await open('/home', 'r/1', 'r/2', 'r/3');
    await run(() => Navigation.removeReportScreen(new Set(['1', '2'])));
    expect(getOutline()).toEqual([[REPORTS, SCREENS.HOME, SCREENS.REPORT]]);
    // The outline looks the same whichever report is left, so the ID is checked as well.
    expect(Navigation.getTopmostReportId()).toBe('3');
});

test('replaceReport leads every page of a report to another one, wherever it is open', async () => {
    // The report's ID stands in this address twice, in the path and in `backTo`, and both must
    // change.
    const view = (reportID: string) => ROUTES.SEARCH_REPORT.getRoute({reportID, backTo: `/r/${reportID}`});
    await open('/r/51', 'settings/about', view('51'));
    const [address, before] = [Navigation.getActiveRoute(), getOutline()];
    await run(() => Navigation.navigate('r/51/details'));
    // At this moment the report is open at the bottom, in the view and in the details on top.
    await run(() => Navigation.replaceReport('51', '72'));
    expect(Navigation.getActiveRoute()).toBe('/r/72/details');
    await run(() => Navigation.goBack());
    expect([Navigation.getActiveRoute(), getOutline()]).toEqual([address.replaceAll('51', '72'), before]);
    await run(() => Navigation.dismissModal());
    // Closing the panel and leaving the settings uncovers the first page, which must lead to the
    // new report too.
    await run(() => Navigation.goBack());
    expect(Navigation.getActiveRoute()).toBe('/r/72');
});

test('only the set-up opens while the account must set up two-factor authentication', async () => {
    await open('/home');
    await run(() => Korund.merge(KORUNDKEYS.ACCOUNT, {needsTwoFactorAuthSetup: true}));
    await run(() => Navigation.navigate('r/1'));
    expect(Navigation.getActiveRoute()).toBe('/home');
    await run(() => Navigation.navigate(ROUTES.SETTINGS_2FA_ROOT.getRoute('home')));
    expect(Navigation.isActiveRoute(ROUTES.SETTINGS_2FA_ROOT.getRoute('home'))).toBe(true);
    // The test never takes back `needsTwoFactorAuthSetup`; setting `requiresTwoFactorAuth` is
    // enough for the report to open.
    await run(() => Korund.merge(KORUNDKEYS.ACCOUNT, {requiresTwoFactorAuth: true}));
    await run(() => Navigation.navigate('r/1'));
    expect(Navigation.getActiveRoute()).toBe('/r/1');
});
