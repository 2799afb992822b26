/*
 * Checks which pages a path opens and which ones end up beneath them. Paths run through one helper
 * that parses them with the app's real configuration; a second helper reduces the resulting state
 * to nested names, and cases about parameters or paths read the state itself. Korund is started
 * once for the whole group, because the default page under a panel depends on the reports stored
 * there. Nothing here clears it between cases, so a stored report stays known to the cases that
 * follow.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {config} from '../linkingConfig/config';
import type {NavigationPartialState} from '../types';
import {getAdaptedStateFromPath} from './getAdaptedStateFromPath';
import {getFocusedRoute} from './state';

/** The names in a state, each navigator with its screens: ["WorkspacesList", ["WorkspaceSplitNavigator", "WorkspaceInitial"]]. */
function outline(state: NavigationPartialState): unknown[] {
    // Only names survive, so a wrong parameter or path goes unnoticed here. A route without an
    // inner state becomes a plain string, not an array of one.
    return state.routes.map((route) => (route.state ? [route.name, ...outline(route.state)] : route.name));
}

/**
 * The third argument keeps its default, so the path is also written into the focused route, which
 * the path checks below rely on.
 */
const open = (path: string) => getAdaptedStateFromPath(path, config);

const REPORTS = NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;
const PANEL = NAVIGATORS.RIGHT_MODAL_NAVIGATOR;
const {ONBOARDING, WORKSPACE, SETTINGS, MONEY_REQUEST, RIGHT_MODAL} = SCREENS;

describe('a link', () => {
    beforeAll(() => Korund.init({keys: KORUNDKEYS}));

    // Rows hold a path and its outline from the bottom page to the top one. A direct link to the
    // tags page gets the workspaces list beneath it but no WORKSPACE.INITIAL, while the panel page
    // tags/new brings both INITIAL and TAGS. "workspace/new/" also covers the trailing slash,
    // which is cut before the old path is looked up.
    test.each([
        ['settings/security', [[NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.SECURITY]]],
        ['settings/security?from=mail#password', [[NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.SECURITY]]],
        ['/signin', [REPORTS]],
        ['workspaces/1/tags', [SCREENS.WORKSPACES_LIST, [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, WORKSPACE.TAGS]]],
        [
            'workspaces/1/tags/new',
            [
                SCREENS.WORKSPACES_LIST,
                [NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, WORKSPACE.INITIAL, WORKSPACE.TAGS],
                [PANEL, [RIGHT_MODAL.WORKSPACE_SETTINGS, WORKSPACE.TAG_CREATE]],
            ],
        ],
        [
            'settings/profile/status',
            [
                [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.ROOT],
                [PANEL, [RIGHT_MODAL.SETTINGS, SETTINGS.PROFILE.STATUS]],
            ],
        ],
        [
            ROUTES.SETTINGS_CLOSE,
            [
                [NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, SETTINGS.ROOT, SETTINGS.SECURITY],
                [PANEL, [RIGHT_MODAL.SETTINGS, SETTINGS.CLOSE]],
            ],
        ],
        ['workspace/new/', [REPORTS, [PANEL, [RIGHT_MODAL.WORKSPACE_CONFIRMATION, SCREENS.WORKSPACE_CONFIRMATION.ROOT]]]],
        [ROUTES.SHARE_DETAILS.getRoute('7'), [REPORTS, [NAVIGATORS.SHARE_MODAL_NAVIGATOR, SCREENS.SHARE.ROOT, SCREENS.SHARE.SHARE_DETAILS]]],
        [
            ROUTES.ONBOARDING_ACCOUNTING.getRoute(),
            [REPORTS, [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, ONBOARDING.PURPOSE, ONBOARDING.EMPLOYEES, ONBOARDING.ACCOUNTING]],
        ],
        [ROUTES.ONBOARDING_WORKSPACES.getRoute(), [REPORTS, [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, ONBOARDING.PERSONAL_DETAILS, ONBOARDING.WORKSPACES]]],
        [ROUTES.ONBOARDING_WORK_EMAIL.getRoute(), [REPORTS, [NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR, ONBOARDING.WORK_EMAIL]]],
        ['no/such/page', [REPORTS, SCREENS.NOT_FOUND]],
    ])('%s opens the page and what lies beneath it', (path, expected) => {
        expect(outline(open(path))).toEqual(expected);
    });

    test('with slashes too many at its front is an address of the app all the same', () => {
        // All leading slashes shrink to one, so what would be a host becomes the first segment of
        // an ordinary path. That matches no page in the second check, and the path is kept on the
        // not-found route.
        expect(getFocusedRoute(open('//settings/security'))).toMatchObject({name: SETTINGS.SECURITY, path: '/settings/security'});
        expect(getFocusedRoute(open('//elsewhere.example/page'))).toMatchObject({name: SCREENS.NOT_FOUND, path: '/elsewhere.example/page'});
    });

    test('has the page beneath it that it names itself', () => {
        const pathWithBackTo = (backTo: string) => `${ROUTES.SETTINGS_2FA_ROOT.getRoute(backTo)}`;

        // Index 1, because the workspaces list is put at index 0 whenever a workspace navigator
        // lies beneath.
        expect(outline(open(pathWithBackTo('/workspaces/1/tags')))[1]).toEqual([NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, WORKSPACE.TAGS]);
        // A panel page is followed to the page beneath it
        expect(outline(open(pathWithBackTo('/search/columns')))[0]).toEqual([NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT]);
        // An unknown backTo yields no page, and the tables for panel pages are not tried after it,
        // so the default reports navigator remains. It has no inner state, hence a string and
        // toBe.
        expect(outline(open(pathWithBackTo('/no/such/page')))[0]).toBe(REPORTS);
    });

    test('to a split expense of the search has the search beneath it', () => {
        // The tab has the same name in both addresses. Only "/search" in the route's path
        // separates them.
        const path = ROUTES.SPLIT_EXPENSE_SEARCH.getRoute('1', '2');
        expect(outline(open(`${path}/date`))[0]).toEqual([NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT]);
        expect(outline(open(`${ROUTES.SPLIT_EXPENSE.getRoute('1', '2')}/date`))[0]).toBe(REPORTS);
    });

    // The IDs differ because the first case leaves report 801 stored; with a shared ID the second
    // would find its report known from the start.
    test.each([
        ['a page', '801', ROUTES.REPORT_WITH_ID_DETAILS.getRoute('801')],
        ['a tab of a page', '802', ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN.getRoute('create', 'submit', '1', '802')],
    ])('to %s about a report shows that report only when it is known', async (_name, reportID, path) => {
        // Must run before the report is stored, as it shows the fallback for an unknown one.
        expect(open(path).routes[0]).toEqual({name: REPORTS});

        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {reportID});
        expect(open(path).routes[0]?.state?.routes).toEqual([{name: SCREENS.HOME}, {name: SCREENS.REPORT, params: {reportID}}]);
    });

    test('gives a page with tabs the parameters of its query', () => {
        const path = ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN.getRoute('create', 'submit', '1', '2', 'r/9');
        // The last route is the panel, its first inner route the stack, and the first route in
        // that the page that holds the tabs.
        const stack = open(path).routes.at(-1)?.state?.routes[0];
        // The parser gives the query to the scan tab, so backToReport is found here only because
        // it is copied to the page around the tabs.
        expect(stack?.state?.routes[0]).toMatchObject({name: MONEY_REQUEST.CREATE, params: {transactionID: '1', reportID: '2', backToReport: 'r/9'}});
    });

    test('carries its path to the page on top', () => {
        expect(getFocusedRoute(open('r/1?referrer=x'))?.path).toBe('/r/1?referrer=x');
    });
});
