/*
 * Checks who is sent on to the first to-do when loading ends: somebody whose last route is a
 * search without a query, and nobody else among these cases.
 */
import {act} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import type {StateRoute} from '@/libs/Navigation/helpers/state';
import {SCREENS} from '@/SCREENS';
import {aWorkspace, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {SearchSidebar} from './SearchSidebar';

// The top bar and the menu draw nothing here, as only the sidebar's own navigation is tested.
jest.mock('@/components/shell/TopBar', () => ({TopBar: () => null}));
jest.mock('./SearchTypeMenu', () => ({SearchTypeMenu: () => null}));

const {MONEY_REQUEST_REPORT, ROOT} = SCREENS.SEARCH;

test.each<[what: string, routes: StateRoute[], isLed: boolean]>([
    ['no search is led to their first to-do', [{name: ROOT}], true],
    ['a search stays there', [{name: ROOT, params: {q: 'taxi'}}], false],
    ['the link to a report stays there', [{name: ROOT}, {name: MONEY_REQUEST_REPORT, params: {reportID: '1'}}], false],
])('when the workspaces have come, somebody who came with %s', async (_what, routes, isLed) => {
    const navigate = jest.spyOn(Navigation, 'navigate').mockReset().mockReturnValue();
    await startTestApp();
    await signInWith({workspaces: [aWorkspace({type: CONST.POLICY.TYPE.TEAM})]});
    // Loading has to be on before the sidebar renders. It acts on the change from loading to
    // loaded, so a sidebar that starts loaded would lead nobody.
    await Korund.set(KORUNDKEYS.IS_LOADING_APP, true);
    await renderInApp(<SearchSidebar routes={routes} />);
    await act(() => Korund.set(KORUNDKEYS.IS_LOADING_APP, false));
    expect(navigate.mock.calls).toEqual(isLed ? [[expect.stringContaining('submit'), {forceReplace: true}]] : []);
});
