/*
 * Checks who may open the settings of an accounting system and what the guard passes to the page.
 * Each sample page prints the values it receives, so one line of text proves config, lists and
 * marks together. The last test covers the explanation shown to people who are refused.
 */
import {screen} from '@testing-library/react';
import {Text} from 'react-native';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Connections, Policy} from '@/types';
import {aWorkspace, signInWith, WORKSPACE_ID} from '../../../tests/builders';
import {ADA, BEN} from '../../../tests/builders/people';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {type ConnectionPageProps, withPolicyConnections} from './withPolicyConnections';
import {withWorkspace} from './withWorkspace';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const route = {params: {policyID: WORKSPACE_ID}};

/**
 * The two systems differ in shape: QuickBooks has `config` directly, NetSuite under `options`. One
 * carries a pending field and the other an error, so both kinds of mark are covered.
 */
const connections: Connections = {
    quickbooksOnline: {config: {syncTax: true, pendingFields: {syncTax: 'update'}}},
    netsuite: {options: {config: {subsidiary: 'Larkspur', errorFields: {subsidiary: {1: 'Refused'}}}, data: {subsidiaryList: []}}},
};

/**
 * Asks for the marks of two fields although only `syncTax` is pending; the expected 'update' shows
 * that one pending field is enough.
 */
const QuickbooksPage = withPolicyConnections<'quickbooksOnline'>(
    ({config, marks}: ConnectionPageProps<'quickbooksOnline'>) => <Text>{`The page ${config.syncTax} ${marks('syncClasses', 'syncTax').pendingAction}`}</Text>,
    'quickbooksOnline',
);
const NetSuitePage = withPolicyConnections<'netsuite'>(
    ({config, data, marks}: ConnectionPageProps<'netsuite'>) => (
        <Text>{`The page ${config.subsidiary} ${data?.subsidiaryList?.length} ${Object.values(marks('subsidiary').errors ?? {})}`}</Text>
    ),
    'netsuite',
);

// An undefined text means the page must stay closed. The last entry turns the feature on but has
// no connections, so what closes it is the missing `config`.
test.each([
    ['an admin', QuickbooksPage, ADA, {}, 'The page true update'],
    ['a member', QuickbooksPage, BEN, {}, undefined],
    ['a system of the upper plan', NetSuitePage, ADA, {type: CORPORATE}, 'The page Larkspur 0 Refused'],
    ['the same on the lower plan', NetSuitePage, ADA, {}, undefined],
    ['a system that is not connected', QuickbooksPage, ADA, {connections: {}, areConnectionsEnabled: true}, undefined],
] as const)('the settings of an accounting system for %s', async (_name, Page, person, fields: Partial<Policy>, text) => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace({type: TEAM, connections, ...fields})]}, person);
    // Being offline keeps the guard from requesting connections. The fetched mark is true, so a
    // missing connection counts as absent rather than awaited.
    await Korund.multiSet({
        [KORUNDKEYS.NETWORK]: {isOffline: true},
        [KORUNDKEYS.NVP_PREFERRED_LOCALE]: 'en',
        [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false,
        [memberKey(KORUNDKEYS.COLLECTION.POLICY_HAS_CONNECTIONS_DATA_BEEN_FETCHED, WORKSPACE_ID)]: true,
    });
    await renderInApp(<Page route={route} />);
    // A closed page gives null, which `?.` turns into the undefined that the table expects.
    expect(screen.queryByText(/^The page/)?.textContent).toBe(text);
    expect(!!screen.queryByTestId('FullPageNotFoundView')).toBe(!text);
});

// Ben is no admin in either case. The custom subtitle appears only when the workspace is in his
// store; for an unknown ID the general text remains.
test.each([
    ['who knows the workspace', WORKSPACE_ID, /ask its owner/],
    ['who does not', 'F1F2F3F4F5F6F7F8', /moved or deleted/],
])('a page that tells people %s why they cannot see it', async (_name, policyID, text) => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()]}, BEN);
    await Korund.multiSet({[KORUNDKEYS.NETWORK]: {isOffline: true}, [KORUNDKEYS.NVP_PREFERRED_LOCALE]: 'en', [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false});
    const Page = withWorkspace(() => <Text>The page</Text>, {deniedSubtitleKey: 'workspace.common.notAuthorized'});
    await renderInApp(<Page route={{params: {policyID}}} />);
    expect(screen.getByText(text)).toBeTruthy();
});
