/*
 * Opens real routes through the app's navigation, goes back from a closed or missing page and
 * compares the route that is then active. The history is built before the view is rendered,
 * because the way back depends on it.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {Navigation} from '@/libs/Navigation';
import {renderNavigationThrough} from '@/libs/Navigation/testing/renderNavigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {goBackFromWorkspaceSettingPages} from './goBackFromWorkspaceSettingPages';

// A window 390 wide stands for the phone layout throughout these tests.
jest.mock('@/hooks/layout/useWindowDimensions', () => ({useWindowDimensions: () => ({windowWidth: 390, windowHeight: 844})}));

beforeEach(startTestApp);

// Two entries start in a chat and must return to it, even from the nested `tags/new`; the third
// starts in the list of workspaces and ends there.
test.each([
    ['/r/1', 'workspaces/A/tags', '/r/1'],
    ['/r/1', 'workspaces/A/tags/new', '/r/1'],
    ['/workspaces', 'workspaces/A/tags', '/workspaces'],
])('from %s, a closed workspace at %s is left for %s', async (start, route, expected) => {
    await renderNavigationThrough(start, route);
    await act(async () => goBackFromWorkspaceSettingPages());
    expect(Navigation.getActiveRoute()).toBe(expected);
});

// With one page open, back leaves the missing report for home. From its settings, back goes to
// `/r/404` and passes over the details between them.
test.each([
    [['r/404'], '/home'],
    [['r/404', 'r/404/details', 'r/404/settings'], '/r/404'],
])('on a phone, a report that is not there is left from %j for %s', async (routes, expected) => {
    await renderNavigationThrough('/home', ...routes);
    await renderInApp(<NotFoundPage isReportRelatedPage />);
    await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Back'})));
    expect(Navigation.getActiveRoute()).toBe(expected);
});

// `backTo` names another page of the same missing card, so following it would only reach a second
// dead end.
test('a page whose record is gone is left for what was there before, not for another page of that record', async () => {
    await renderNavigationThrough('/settings/wallet', 'settings/wallet/card/404/activate');
    await renderInApp(
        <PanelPage testID="" isAllowed={false} backTo="settings/wallet/card/404">
            {null}
        </PanelPage>,
    );
    await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Back'})));
    expect(Navigation.getActiveRoute()).toBe('/settings/wallet');
});
