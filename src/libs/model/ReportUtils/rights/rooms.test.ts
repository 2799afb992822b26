/*
 * Checks which of six rights over a chat a person holds, by role and kind of chat. Each row signs
 * someone in with one workspace and one report, runs the six checks on that report and compares
 * the names of those that pass. The checks read the current user and the policy from the records,
 * so signing in has to come first.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ADA, aDM, aGroup, anAdminsRoom, anExpenseChat, aRoom, aWorkspace, BEN, MAYA, signInWith} from '../../../../../tests/builders';
import {canEditRoomDescription, canEditRoomVisibility, canEditWriteCapability, canInviteToChat, canRemoveChatMembers, canRenameChat} from './rooms';

/**
 * The order of the keys counts: passing names are joined in this order, so a row has to expect
 * 'invite rename', not 'rename invite'.
 */
const RIGHTS = {
    invite: canInviteToChat,
    remove: canRemoveChatMembers,
    rename: canRenameChat,
    describe: canEditRoomDescription,
    limitPosting: canEditWriteCapability,
    open: canEditRoomVisibility,
};

beforeAll(() => Korund.init({keys: KORUNDKEYS}));

test.each([
    ['a member of a room', MAYA, aRoom(), 'invite'],
    ['its maker', MAYA, aRoom({ownerAccountID: MAYA.accountID}), 'invite remove rename describe open'],
    ["the workspace's admin", ADA, aRoom(), 'invite remove rename describe limitPosting open'],
    ['a member where only admins post', MAYA, aRoom({writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS}), ''],
    ['an admin in a default room', ADA, anAdminsRoom(), 'describe'],
    ['the owner of a chat for expenses', MAYA, anExpenseChat(), 'invite'],
    ['a guest there', BEN, anExpenseChat(), ''],
    ['an admin of a group', BEN, aGroup({participants: {[BEN.accountID]: {notificationPreference: 'always', role: 'admin'}}}), 'invite remove rename'],
    ['its maker who is no admin any more', MAYA, aGroup(), 'invite rename'],
    ['one of two', MAYA, aDM(), ''],
])('%s', async (_who, person, report, expected) => {
    // This is the role in the workspace alone. BEN is a plain user here, and his rights in the
    // group come from its participants.
    const role = person === ADA ? CONST.POLICY.ROLE.ADMIN : CONST.POLICY.ROLE.USER;
    await signInWith({workspaces: [aWorkspace({role})], reports: [report]}, person);
    const granted = Object.entries(RIGHTS).filter(([, can]) => can(report));
    expect(granted.map(([right]) => right).join(' ')).toBe(expected);
});
