/*
 * Checks where the workspaces and reports tabs lead after the user has moved through some pages.
 * Each test builds a real navigation history first and then looks at the route that comes out.
 */
import {act} from '@testing-library/react';
import {CONST} from '@/CONST';
import {navigateToWorkspacesPage} from '@/libs/actions/navigateToWorkspacesPage';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {preserveNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {renderNavigationThrough} from '@/libs/Navigation/testing/renderNavigation';
import {startTestApp} from '../../../../tests/setup/renderInApp';
import {getReportsTabRoute, noteUnreadableQuery} from './openReportsTab';

beforeEach(startTestApp);

// Pressed from within the tab, it leads to the list. Only in the last row, where the inbox was
// opened on top, does it return to the domain, and there to its first page instead of the SAML
// page.
test.each([
    ['/workspaces', ['domain/143/saml'], '/workspaces'],
    ['/domain/143/saml', [], '/workspaces'],
    ['/workspaces', ['workspaces/A/tags'], '/workspaces'],
    ['/workspaces', ['domain/143/saml', 'home'], '/domain/143'],
])('the workspaces tab, pressed after %s and %j, shows %s', async (start, routes, expected) => {
    await renderNavigationThrough(start, ...routes);
    await act(async () => navigateToWorkspacesPage({shouldUseNarrowLayout: true, domain: {accountID: 143}}));
    expect(Navigation.getActiveRoute()).toBe(expected);
});

test('the reports tab comes back to the search that was left, unless nobody can read that', async () => {
    const {TYPE} = CONST.SEARCH.SYNTAX_ROOT_KEYS;
    await renderNavigationThrough(`/search?q=${TYPE}`, 'home');
    // The search was opened first, so it is the first root route. Its state is preserved by hand
    // under its key, which is where `getReportsTabRoute` looks for it.
    const [search] = navigationRef.getRootState()?.routes ?? [];
    preserveNavigatorState(search?.key ?? '', search?.state ?? {routes: []});
    expect(getReportsTabRoute('type:chat')).toBe(`search?q=${TYPE}`);
    // Once the query is noted as unreadable, the one passed in is used, with its colon encoded as
    // `%3A`.
    noteUnreadableQuery(TYPE);
    expect(getReportsTabRoute('type:chat')).toBe('search?q=type%3Achat');
});
