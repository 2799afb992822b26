/*
 * Checks, in the running app, which layout ReportActionAvatars chooses for a subject and which
 * route a press on it opens. Each test begins with a started app and a signed-in user whose
 * reports and workspace come from the builders. The layouts are told apart by their test IDs, the
 * routes by a spy in place of the navigation.
 */
import {fireEvent, screen} from '@testing-library/react';
import {Navigation} from '@/libs/Navigation';
import {aDM, aGroup, anExpenseChat, anIOUReport, aRoom, aWorkspace, BEN, EVERYBODY, signInWith, WORKSPACE_ID} from '../../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {ReportActionAvatars, type ReportActionAvatarsProps} from '.';

beforeEach(async () => {
    await startTestApp();
    await signInWith({
        workspaces: [aWorkspace()],
        reports: [aDM(), aGroup({avatarUrl: 'https://example.com/us.png'}), aRoom(), anExpenseChat(), anIOUReport({transactionCount: 2})],
    });
});
// Puts back the two Navigation functions that the press tests replace, so that the next test gets
// the real ones.
afterEach(() => jest.restoreAllMocks());

const everybody = EVERYBODY.map(({accountID}) => accountID);

test.each<[string, ReportActionAvatarsProps, string, string]>([
    ['a chat with one person', {reportID: aDM().reportID}, 'SingleAvatar', ''],
    ['an expense chat', {reportID: anExpenseChat().reportID}, 'Subscript', ''],
    ['a person in a workspace', {accountIDs: [BEN.accountID], policyID: WORKSPACE_ID}, 'Subscript', ''],
    ['people win over the report', {reportID: anExpenseChat().reportID, accountIDs: everybody}, 'Diagonal', '+3'],
    ['a row that has no room for all', {accountIDs: everybody, horizontalStacking: {maxAvatarsInRow: 3}}, 'Horizontal', '+2'],
    ['a report that is not there', {reportID: '404'}, 'SingleAvatar', ''],
])('layout: %s', async (_title, props, layout, rest) => {
    await renderInApp(<ReportActionAvatars {...props} />);
    // Matches come in document order, so the first is the outer layout and not a picture inside
    // it.
    const [outermost] = screen.getAllByTestId(/^ReportActionAvatars-/);
    // The number of hidden people is '' if no text starts with a plus. Four people give "+3" in a
    // pair, which shows one of them, and "+2" in a row of three places, which shows two.
    expect([outermost?.dataset.testid, screen.queryByText(/^\+/)?.textContent ?? '']).toEqual([`ReportActionAvatars-${layout}`, rest]);
});

test.each<[ReportActionAvatarsProps, string]>([
    [{accountIDs: [BEN.accountID]}, `a/${BEN.accountID}/avatar?backTo=%2Fhome`],
    [{policyID: WORKSPACE_ID}, `workspaces/${WORKSPACE_ID}/avatar/S`],
    [{policyID: 'unknown'}, 'workspaces/unknown/avatar/A'],
    [{reportID: aRoom().reportID}, `r/4/avatar?policyID=${WORKSPACE_ID}`],
    [{reportID: aGroup().reportID}, 'r/2/avatar'],
])('a press on %j opens %s', async (props, route) => {
    // Fixes the page to return to, which ends up encoded in the first route as %2Fhome.
    jest.spyOn(Navigation, 'getActiveRoute').mockReturnValue('/home');
    const navigate = jest.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    await renderInApp(<ReportActionAvatars {...props} useProfileNavigationWrapper />);
    fireEvent.click(screen.getByRole('button'));
    expect(navigate).toHaveBeenCalledWith(route);
});
