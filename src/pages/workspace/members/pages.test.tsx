/*
 * Tests the pages for members from the outside, by what a user presses. Each row for `testPages`
 * holds a name, the page, the steps, the commands that should be sent, where the navigation should
 * lead and, optionally, what `read` should find in the store afterwards. An empty text as the
 * destination goes with cases that stay where they are. The setup beside the rows supplies the
 * workspace and the params of the route.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {ADA, aWorkspace, BEN, MAYA, TOM, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceInviteMessagePage, WorkspaceMemberCustomFieldPage, WorkspaceMemberDetailsPage, WorkspaceMemberDetailsRolePage, WorkspaceMembersPage} from '.';

const {REIMBURSEMENT_CHOICES, ROLE, TYPE} = CONST.POLICY;
/**
 * Read from the store after the steps, so the cases see the optimistic changes, such as a pending
 * deletion.
 */
const readMembers = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.employeeList;
/**
 * The given fields replace those of the usual workspace. Blocks that need params or another `read`
 * spread the result and add theirs after it.
 */
const withWorkspace = (fields: Partial<Policy> = {}) => ({records: () => ({workspaces: [aWorkspace(fields)]}), read: readMembers});
/** Names don't break in rows. */
const rowOf = ({displayName}: {displayName: string}) => displayName.replace(' ', '\u00A0');
/** Tom pays the reports. */
const PAID_BY_TOM = {reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES, reimburser: TOM.login};

/**
 * The logins are joined in the order given, so the people have to be named in the order in which
 * the page sends them.
 */
const removal = (...people: Array<{login: string}>) => ['DeleteMembersFromWorkspace', {emailList: people.map(({login}) => login).join()}] as const;

describe('an admin', () => {
    // Ada is the owner and the viewer at once, so selecting all gives three: Ben, Maya and Tom.
    // Ticking her has no effect, which is why ticking her and Tom counts one. Tom is ticked before
    // Maya, yet the command names Maya first, as the table does.
    testPages(withWorkspace(), [
        ['opens a member', WorkspaceMembersPage, [`option ${rowOf(MAYA)}`], [], /members\/101$/],
        ['invites', WorkspaceMembersPage, ['button Invite member'], [], /invite\?backTo=.*members$/],
        [
            'removes everybody who can be removed',
            WorkspaceMembersPage,
            ['checkbox Select all', 'button 3 selected', 'menuitem Remove members', 'button Remove'],
            [removal(BEN, MAYA, TOM)],
            '',
            {[BEN.login]: {pendingAction: 'delete'}, [ADA.login]: {role: ROLE.ADMIN}},
        ],
        ['can tick neither the owner nor themselves', WorkspaceMembersPage, [`tick ${rowOf(ADA)}`, `tick ${rowOf(TOM)}`, 'button 1 selected'], [], ''],
        [
            'makes members admins',
            WorkspaceMembersPage,
            [`tick ${rowOf(TOM)}`, `tick ${rowOf(MAYA)}`, 'button 2 selected', 'menuitem Make admins'],
            [['UpdateWorkspaceMembersRole', {employees: JSON.stringify([MAYA, TOM].map(({login}) => ({email: login, role: ROLE.ADMIN})))}]],
            '',
            {[TOM.login]: {role: ROLE.ADMIN, pendingAction: 'update'}},
        ],
    ]);
});

describe('in a long list, whose rows come after the page', () => {
    // With 600 strangers the list is past the limit of 500, so the rows are prepared in slices
    // before they show.
    const strangers = Array.from({length: 600}, (_none, index) => `stranger${index}@example.com`);
    // The usual members stay in the list, so Maya is still there to be opened.
    const employeeList = {...aWorkspace().employeeList, ...Object.fromEntries(strangers.map((email) => [email, {email, role: ROLE.USER}]))};
    testPages(withWorkspace({employeeList}), [['an admin opens a member', WorkspaceMembersPage, [`option ${rowOf(MAYA)}`], [], /members\/101$/]]);
});

describe('an auditor', () => {
    // Ada only audits here and Ben owns the workspace. Opening him therefore leads to his profile,
    // account 102, and not to the member's page, which the second block shows to be closed to her.
    const asAuditor = {[ADA.login]: {email: ADA.login, role: ROLE.AUDITOR}, [BEN.login]: {email: BEN.login, role: ROLE.ADMIN}};
    testPages(withWorkspace({owner: BEN.login, ownerAccountID: BEN.accountID, employeeList: asAuditor}), [
        ['sees who somebody is', WorkspaceMembersPage, [`option ${rowOf(BEN)}`], [], /^a\/102/],
    ]);
    testPages({...withWorkspace({owner: BEN.login, employeeList: asAuditor}), params: {accountID: String(BEN.accountID)}}, [
        ['has no business on their page', WorkspaceMemberDetailsPage, ["heading We can't find this page"], [], ''],
    ]);
});

describe('whoever pays the reports stays', () => {
    // The payer's checkbox can be ticked, unlike the owner's. Alone, Tom only brings up a notice
    // and nothing is sent; among three ticked members he is left out, and the command names Ben
    // and Maya.
    testPages(withWorkspace(PAID_BY_TOM), [
        ['by their row', WorkspaceMembersPage, [`tick ${rowOf(TOM)}`, 'button 1 selected', 'menuitem Remove member', 'button Got it'], [], ''],
        [
            'among others',
            WorkspaceMembersPage,
            ['checkbox Select all', 'button 3 selected', 'menuitem Remove members', 'button Remove'],
            [removal(BEN, MAYA)],
            '',
        ],
    ]);
    // The button is there for Tom as well, but leads to the same notice and sends nothing.
    testPages({...withWorkspace(PAID_BY_TOM), params: {accountID: String(TOM.accountID)}}, [
        ['on their own page', WorkspaceMemberDetailsPage, ['button Remove from workspace', 'button Got it'], [], ''],
    ]);
});

describe('a refused role', () => {
    // Reduces the errors to whether there are any, since closing the message should clear them
    // from the workspace. It replaces the `read` that `withWorkspace` brings along.
    const readErrors = () => ({isShown: !!Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.errors});
    testPages({...withWorkspace({errors: {1: 'No more admins'}}), params: {accountID: String(BEN.accountID)}, read: readErrors}, [
        ['says why where it was chosen, until it is closed', WorkspaceMemberDetailsPage, ['button Dismiss'], [], '', {isShown: false}],
    ]);
});

describe("a member's page", () => {
    // One set of params serves all pages; only the custom field's page reads `customFieldType`.
    // Choosing the role that Ben already has sends nothing and doesn't leave. The value 0815 keeps
    // its leading zero because it is text throughout, and it goes out as `customField2` but is
    // stored as `employeePayrollID`.
    testPages({...withWorkspace({type: TYPE.CORPORATE}), params: {accountID: String(BEN.accountID), customFieldType: 'customField2'}}, [
        ['removes them', WorkspaceMemberDetailsPage, ['button Remove from workspace', 'button Remove'], [removal(BEN)], /^back to .*members$/],
        [
            'gives them another role',
            WorkspaceMemberDetailsRolePage,
            ['option Auditor'],
            ['UpdateWorkspaceMembersRole'],
            /^back to .*members\/102$/,
            {[BEN.login]: {role: ROLE.AUDITOR}},
        ],
        ['stays open for the role that they have', WorkspaceMemberDetailsRolePage, ['option Member'], [], ''],
        [
            'notes something about them',
            WorkspaceMemberCustomFieldPage,
            ['textbox Custom field 2 = 0815', 'button Save'],
            [['UpdatePolicyMembersCustomFields', {employees: JSON.stringify([{email: BEN.login, customField2: '0815'}])}]],
            /^back to .*members\/102$/,
            {[BEN.login]: {employeePayrollID: '0815'}},
        ],
    ]);
});

describe('an invitation', () => {
    // The draft maps each invited login to an account. It is put into the store beforehand,
    // because the message page comes after the page where people are chosen.
    const invitees = {'eve@example.com': 501};
    // The message is typed as Markdown and sent as HTML: the lone `<` is escaped and `*b*` becomes
    // bold. The note is only searched for these words, so other text may stand around them. Eve
    // appears among the members at once, with a pending addition.
    testPages(
        {
            ...withWorkspace(),
            others: {[memberKey(KORUNDKEYS.COLLECTION.WORKSPACE_INVITE_MEMBERS_DRAFT, WORKSPACE_ID)]: invitees},
            params: {backTo: 'workspaces/1/invite?backTo=workspaces/1/members'},
        },
        [
            [
                'is sent with its words',
                WorkspaceInviteMessagePage,
                ['textbox Message = a < *b*', 'button Send invitation'],
                [
                    [
                        'AddMembersToWorkspace',
                        {
                            employees: JSON.stringify([{email: 'eve@example.com', role: ROLE.USER}]),
                            welcomeNote: expect.stringContaining('a &lt; <strong>b</strong>'),
                        },
                    ],
                ],
                /dismiss/,
                {'eve@example.com': {pendingAction: 'add'}},
            ],
        ],
    );
});
