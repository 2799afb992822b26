/*
 * Checks where the functions of navigate lead, by comparing the steps they cause, in order, with
 * short texts such as "back to r/4". The first table covers details, private notes and linked
 * messages, the second the way out after a report's last expense was deleted, and the third how a
 * link becomes a route and a report ID. The user is signed in once for all tests, and spies are
 * restored after each.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getRouteFromLink, navigationRef, parseReportRouteParams} from '@/libs/Navigation';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {aComment, aDM, aRoom, MAYA, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {goBackFromPrivateNotes, navigateBackOnDeleteTransaction, navigateToDetailsPage, navigateToLinkedReportAction, navigateToPrivateNotes} from './navigate';

Korund.init({keys: KORUNDKEYS});

beforeAll(() => signInWith());
afterEach(() => jest.restoreAllMocks());

const withNote = aRoom({privateNotes: {[MAYA.accountID]: {note: 'Mine'}}});
/**
 * The arguments after the ancestor say that this is not the search panel and that the user may
 * write. An empty text makes the comment count as deleted, so the second step, to the message
 * itself, is left out.
 */
const upTo = (html: string) => navigateToLinkedReportAction({report: aRoom(), reportAction: aComment(html), shouldDisplayNewMarker: false}, false, true);

test.each<[string, () => void, string[]]>([
    ["a direct message's details", () => navigateToDetailsPage(aDM()), ['a/102']],
    ["a room's details", () => navigateToDetailsPage(aRoom()), ['r/4/details']],
    ['the first note', () => navigateToPrivateNotes(aRoom(), MAYA.accountID), ['r/4/notes/101/edit']],
    ['notes that exist', () => navigateToPrivateNotes(withNote, MAYA.accountID), ['r/4/notes']],
    ['back without a note', () => goBackFromPrivateNotes(aDM(), MAYA.accountID), ['back to a/102']],
    ['back with one', () => goBackFromPrivateNotes(withNote, MAYA.accountID), ['back to r/4/notes']],
    ['up to a message', () => upTo('Hi'), ['back to r/4', 'back to r/4/902']],
    ['up to a deleted one', () => upTo(''), ['back to r/4']],
])('%s', (_name, go, expected) => {
    const {steps} = watchNavigation();
    go();
    expect(steps).toEqual(expected);
});

test.each([
    ['the chats', NAVIGATORS.REPORTS_SPLIT_NAVIGATOR, SCREENS.REPORT, ['dismiss', 'back to r/7']],
    ['the results of a search', NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT, ['dismiss']],
    ['a report in search', NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.MONEY_REQUEST_REPORT, ['dismiss', 'back to search']],
])('after the last expense was deleted in a panel over %s', async (_name, area, page, expected) => {
    const {steps} = watchNavigation();
    // The panel lies on top, so the area has to be found beneath it. Every row carries a backTo,
    // but only the report in search may follow it; over the chats the given r/7 wins.
    const routes = [
        {key: 'area', name: area, state: {routes: [{name: page, params: {backTo: 'search'}}]}},
        {key: 'panel', name: NAVIGATORS.RIGHT_MODAL_NAVIGATOR},
    ];
    // If navigation were not ready, the root state would be ignored and the search rows would be
    // handled like the chats.
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue({key: 'root', type: 'stack', stale: false, index: 1, routeNames: [], routes});
    navigateBackOnDeleteTransaction('r/7', true);
    // Going back waits for a promise, while the dismissal happens at once.
    await Promise.resolve();
    expect(steps).toEqual(expected);
});

// A port and a colon in the query must not disturb the route. Only a path that goes on after the
// report ID, such as details, counts as a subpage.
test.each([
    [`${CONST.NEW_LEDGERRA_URL}/r/4`, 'r/4', '4', false],
    ['https://192.168.0.2:8082/r/4/details?at=10:30', 'r/4/details?at=10:30', '4', true],
    [`${CONST.NEW_LEDGERRA_URL}/settings`, 'settings', '', false],
    [CONST.NEW_LEDGERRA_URL, '', '', false],
])('the link %s', (link, route, reportID, isSubReportPageRoute) => {
    expect(getRouteFromLink(link)).toBe(route);
    expect(parseReportRouteParams(route)).toEqual({reportID, isSubReportPageRoute});
});
