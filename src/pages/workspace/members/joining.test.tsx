/*
 * Tests what the link for joining a workspace does for people in different positions. Each case
 * signs in with its own workspaces, opens the page offline, and compares the queued commands and
 * the steps of the navigation with one of two outcomes.
 */
import '../../../../tests/setup/wideWindow';
import {act} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Policy} from '@/types';
import {ADA, aWorkspace, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {WorkspaceJoinUserPage} from '.';

/**
 * Each outcome pairs the commands that are queued with the steps taken. Here nothing is sent.
 */
const JOINED = [[], ['back', `workspaces/${WORKSPACE_ID}`]] as const;
const ASKED = [['JoinPolicyViaInviteLink'], ['back', 'workspaces']] as const;

// Only a workspace that is neither waiting for approval nor being deleted counts as joined.
test.each<[string, readonly Policy[], typeof ASKED | typeof JOINED]>([
    ['a member comes into the workspace', [aWorkspace()], JOINED],
    ['a stranger asks to join', [], ASKED],
    ['whoever waits asks again', [aWorkspace({isJoinRequestPending: true})], ASKED],
    ['a workspace that is being deleted is none', [aWorkspace({pendingAction: 'delete'})], ASKED],
])('the link of a workspace: %s', async (_name, workspaces, [sent, steps]) => {
    await startTestApp();
    await signInWith({workspaces}, ADA);
    // Offline, the command stays in the queue, where it is read below.
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    const navigation = watchNavigation();
    const {unmount} = await renderInApp(<WorkspaceJoinUserPage route={{params: {policyID: WORKSPACE_ID, email: 'ben@example.com'}}} />);
    await settle();
    expect(Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).map(({command}) => command)).toEqual(sent);
    expect(navigation.steps).toEqual(steps);
    act(unmount);
});
