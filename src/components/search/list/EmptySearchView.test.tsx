/*
 * Checks what the view offers for a search without rows: its buttons for different queries and
 * workspaces, where the expense button leads, and whether the trip button works for an invited
 * member. The queries go through the app's own parser, so its reading of them is tested along with
 * the view. Navigation is observed as a list of steps.
 */
import {fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import type {Policy} from '@/types';
import {aWorkspace, BEN, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {EmptySearchView} from './EmptySearchView';

const WORKSPACE = aWorkspace({type: CONST.POLICY.TYPE.TEAM, isPolicyExpenseChatEnabled: true});

// The workspace changes the offer for reports but not the offer for typed words. A further filter,
// such as a title or a merchant, takes the buttons away.
test.each<[query: string, workspaces: Policy[], buttons: string[]]>([
    ['type:expense', [], ['Create expense']],
    ['type:expense-report', [], ['Create expense']],
    ['type:expense-report', [WORKSPACE], ['Create report']],
    ['type:expense-report title:Lisbon', [WORKSPACE], []],
    ['Receipt', [WORKSPACE], ['Search in chats']],
    ['Receipt merchant:Kiosk', [WORKSPACE], []],
])('when "%s" finds nothing, it offers what can be made', async (query, workspaces, buttons) => {
    await startTestApp();
    await signInWith({workspaces});
    await renderInApp(<EmptySearchView queryJSON={readSearchQuery(query)} />);
    // The whole list is compared in order, so an unexpected button fails as well, and an empty
    // list stands for none at all.
    expect(screen.queryAllByRole('button').map(({textContent}) => textContent)).toEqual(buttons);
});

test.each([true, false])('a company whose expenses are in chats: %s. Others are led to the classic app', async (isPolicyExpenseChatEnabled) => {
    await startTestApp();
    await signInWith({workspaces: [{...WORKSPACE, isPolicyExpenseChatEnabled}]});
    const {steps} = watchNavigation();
    await renderInApp(<EmptySearchView queryJSON={readSearchQuery('type:expense')} />);
    fireEvent.click(screen.getByRole('button', {name: 'Create expense'}));
    await settle();
    const isAsked = !!Korund.get(KORUNDKEYS.IS_OPEN_CONFIRM_NAVIGATE_LEDGERRA_CLASSIC_MODAL_OPEN);
    // With chats for expenses, one step is taken and no question is asked. Without them, the
    // question is in the store and nobody has been moved yet.
    expect([isAsked, steps.length]).toEqual(isPolicyExpenseChatEnabled ? [false, 1] : [true, 0]);
});

test('a member who was invited books trips for their only workspace, without having chosen it', async () => {
    await startTestApp();
    // Their own address is a private one, and the admin's is not.
    const member = {...BEN, login: 'ben@gmail.com'};
    // The member is a plain user here, and the workspace belongs to somebody else.
    const employeeList = {[member.login]: {email: member.login, role: CONST.POLICY.ROLE.USER}};
    await signInWith({workspaces: [{...WORKSPACE, owner: 'ada@mill.example', employeeList, travelSettings: {hasAcceptedTerms: true}}]}, member);
    // Being offline gives the click an outcome that can be read on the page: the message about the
    // connection, with no navigation step.
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    const {steps} = watchNavigation();
    await renderInApp(<EmptySearchView queryJSON={readSearchQuery('type:trip')} />);
    fireEvent.click(screen.getByRole('button', {name: 'Book a trip'}));
    await settle();
    expect(steps).toEqual([]);
    expect(document.body.textContent).toContain('requires an active internet connection');
});
