/*
 * Tests what each connect flow does right after mounting: which page it leads to, or which menu or
 * dialog it shows. A shared start function signs in with the given connections, renders one flow
 * inside its providers and returns the recorded navigation steps. The flows read the stored
 * policies, so the records must be in place before rendering.
 */
import '../../../../../tests/setup/wideWindow';
import {act, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Connections, Policy} from '@/types';
import {aWorkspace, signInWith, WORKSPACE_ID} from '../../../../../tests/builders';
import {ADA} from '../../../../../tests/builders/people';
import {watchNavigation} from '../../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {AccountingContextProvider} from '../AccountingContextProvider';
import {ConnectToNetSuiteFlow} from './ConnectToNetSuiteFlow';
import {ConnectToQuickbooksOnlineFlow} from './ConnectToQuickbooksOnlineFlow';
import {ConnectToXeroFlow} from './ConnectToXeroFlow';
import {ConnectToQuickbooksDesktopFlow, ConnectToSageIntacctFlow} from './setUpPageFlows';
import type {ConnectFlowProps} from './types';

/**
 * Has both systems, so the same workspace serves the NetSuite and the Sage Intacct cases.
 */
const OTHER: Policy = aWorkspace({id: 'B1B2C3D4E5F60718', connections: {netsuite: {options: {config: {}}}, intacct: {config: {}}}});
const LOCKED_OUT: Connections = {
    netsuite: {options: {config: {}}, lastSync: {isAuthenticationError: true}},
    intacct: {config: {}, lastSync: {isAuthenticationError: true}},
};

/**
 * The returned array is the one watchNavigation goes on filling, so a test can hold on to it and
 * see steps that come after this function has returned. Watching begins before rendering because
 * the flows navigate in their first effects.
 */
async function start(Flow: ComponentType<ConnectFlowProps>, connections: Connections = {}, others: Policy[] = []): Promise<string[]> {
    await startTestApp();
    const policy = aWorkspace({connections});
    await signInWith({workspaces: [policy, ...others]}, ADA);
    // The tests look for buttons and menu items by their English names.
    await Korund.set(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'en');
    const {steps} = watchNavigation();
    await renderInApp(
        <ModalProvider>
            <AccountingContextProvider policy={policy}>
                <Flow policyID={WORKSPACE_ID} />
            </AccountingContextProvider>
        </ModalProvider>,
    );
    await settle();
    return steps;
}

// The locked-out cases also get the other workspace: its connection could be reused, yet the
// authentication error on the own one must win and lead to entering credentials or a token.
test.each([
    ['QuickBooks Desktop', ConnectToQuickbooksDesktopFlow, {}, [], /quickbooks-desktop\/setup-required-device/],
    ['Sage Intacct', ConnectToSageIntacctFlow, {}, [], /sage-intacct\/prerequisites/],
    ['Sage Intacct, which another workspace has', ConnectToSageIntacctFlow, {}, [OTHER], /sage-intacct\/existing-connections/],
    ['Sage Intacct, which has locked the workspace out', ConnectToSageIntacctFlow, LOCKED_OUT, [OTHER], /sage-intacct\/enter-credentials/],
    ['NetSuite', ConnectToNetSuiteFlow, {}, [], /netsuite\/token-input/],
    ['NetSuite, which has locked the workspace out', ConnectToNetSuiteFlow, LOCKED_OUT, [OTHER], /netsuite\/token-input/],
] as const)('%s', async (_name, Flow, connections, others, route) => {
    // Comparing with a list of one also proves that the flow takes no second step. The spread
    // turns the readonly tuple of the table into an ordinary array.
    expect(await start(Flow, connections, [...others])).toEqual([expect.stringMatching(route)]);
});

test('NetSuite asks whether to take the connection of another workspace', async () => {
    // No step at all: the menu waits for an answer.
    expect(await start(ConnectToNetSuiteFlow, {}, [OTHER])).toEqual([]);
    expect(screen.getByRole('menuitem', {name: 'Reuse existing connection'})).toBeTruthy();
});

test('NetSuite’s first lists lead to the question which subsidiary it is, once', async () => {
    const steps = await start(ConnectToNetSuiteFlow);
    // Merging leaves the rest of the policy alone, as an update with new lists would.
    const bring = (options: object) => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {connections: {netsuite: {options}}});
    await act(() => bring({config: {}, data: {subsidiaryList: [{internalID: '1', name: 'Canada', country: 'CA'}]}}));
    await settle();
    // Emptying the list and filling it again turns the missing subsidiary off and on. Without the
    // flow's memory of having asked, this would add a second subsidiary-selector step to the two
    // expected below.
    await act(() => bring({data: {subsidiaryList: []}}));
    await act(() => bring({data: {subsidiaryList: [{internalID: '2', name: 'Norway', country: 'NO'}]}}));
    await settle();
    expect(steps).toEqual([expect.stringMatching(/token-input/), expect.stringMatching(/subsidiary-selector/)]);
});

test('Xero wants an account that is protected twice', async () => {
    await start(ConnectToXeroFlow);
    expect(screen.getByRole('alertdialog', {name: 'Two-factor authentication'})).toBeTruthy();
});

test('a browser that blocks the sign-in window is told of', async () => {
    // window.open returns null when a browser refuses the window, which the flow has to answer
    // with its dialog.
    const open = jest.spyOn(window, 'open').mockReturnValue(null);
    await start(ConnectToQuickbooksOnlineFlow);
    expect(screen.getByRole('button', {name: 'Open the sign-in window'})).toBeTruthy();
    // Gives the real function back, so that the spy doesn't outlast this test.
    open.mockRestore();
});
