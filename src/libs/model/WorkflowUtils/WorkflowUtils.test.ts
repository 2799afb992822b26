/*
 * Tests the three conversions behind approval workflows: from a workspace's members to workflows,
 * from a workflow back to changes of members, and from workflows to what they become when an
 * approver leaves. Members and chains are written as short strings, which helpers expand into the
 * real structures. Results are folded back into strings, so that a whole case fits on one line of
 * a table.
 */
import type {ApprovalMode, ApprovalWorkflow, PolicyEmployeeList} from '@/types';
import {aWorkspace} from '../../../../tests/builders';
import {updateWorkflowDataOnApproverRemoval} from './facts/approverRemoval';
import {convertPolicyEmployeesToApprovalWorkflows} from './facts/fromEmployees';
import {convertApprovalWorkflowToPolicyEmployees} from './facts/toEmployees';

/** "ann>bob" submits to bob, "ann>bob>cy" also forwards to cy. */
function employeesOf(...routes: string[]): PolicyEmployeeList {
    // Parts left out become empty texts: "a>>b" submits to nobody and forwards to b.
    return Object.fromEntries(
        routes.map((route) => route.split('>')).map(([email = '', submitsTo = '', forwardsTo = '']) => [email, {email, submitsTo, forwardsTo}]),
    );
}

/**
 * Approvers are given in order, parted by spaces. "a b" makes a forward to b, and b, being last,
 * forwards to undefined.
 */
function workflowOf(chain: string, members = '', isDefault = false): ApprovalWorkflow {
    const people = (emails: string) =>
        emails
            .split(' ')
            .filter(Boolean)
            .map((email) => ({email, displayName: email}));
    return {isDefault, members: people(members), approvers: people(chain).map((person, index, all) => ({...person, forwardsTo: all[index + 1]?.email}))};
}

const emailsOf = (people: ReadonlyArray<{email: string}>) => people.map(({email}) => email).join(' ');

describe('from members to workflows', () => {
    // The workspace's default approver is "own" in all of these cases, whether or not "own" is
    // among its members.
    const convert = (routes: string[], firstApprover?: string, approvalMode: ApprovalMode = 'ADVANCED') =>
        convertPolicyEmployeesToApprovalWorkflows({
            policy: {...aWorkspace({approver: 'own', approvalMode}), employeeList: employeesOf(...routes)},
            personalDetails: {},
            firstApprover,
            localeCompare: (first, second) => first.localeCompare(second),
        });

    // Expected texts read "approvers: members". In the first case m submits to zed, who forwards
    // to amy, which gives "zed amy: m". In the third, "own" is not a member, so the default
    // workflow has no approvers, and the chain stops once a shows up a second time.
    test.each([
        ['the default comes first, then by name', ['m>zed', 'n>amy', 'own>own', 'zed>own>amy', 'amy>own'], ['own: own zed amy', 'amy: n', 'zed amy: m']],
        ['an empty default is made up', ['m>amy', 'amy', 'own'], ['own: ', 'amy: m']],
        ['a circle ends at the repeat', ['m>a', 'a>>b', 'b>>a'], [': ', 'a b a: m']],
        ['a stranger ends the chain', ['own>own>gone'], ['own: own']],
        ['nobody has an approver who is a member', ['m>gone', 'own'], []],
    ])('%s', (_name, routes, expected) => {
        expect(convert(routes).approvalWorkflows.map(({approvers, members}) => `${emailsOf(approvers)}: ${emailsOf(members)}`)).toEqual(expected);
    });

    test('who is taken and who is free', () => {
        const routes = ['own>own', 'm>amy', 'amy>own>zed', 'zed>own'];
        // Given a first approver, the workflow that starts there does not count as taking anyone,
        // so amy and zed drop out and only "own" remains.
        expect(convert(routes).usedApproverEmails).toEqual(['own', 'amy', 'zed']);
        expect(convert(routes, 'amy').usedApproverEmails).toEqual(['own']);
        // Here m is not available, because m already submits to someone other than the default
        // approver. In BASIC mode that does not count, and m is listed too.
        expect(emailsOf(convert(routes).availableMembers)).toBe('own amy zed');
        expect(emailsOf(convert(routes, undefined, 'BASIC').availableMembers)).toBe('own amy zed m');
    });
});

describe('from a workflow to changes of members', () => {
    // The state before: m goes through a and then b, while n, a and b submit to the default
    // approver.
    const previousEmployeeList = employeesOf('m>a', 'n>own', 'a>own>b', 'b>own');
    const convert = (approvalWorkflow: ApprovalWorkflow, type: 'create' | 'remove' | 'update') =>
        convertApprovalWorkflowToPolicyEmployees({approvalWorkflow, previousEmployeeList, type});

    test('only what differs is written', () => {
        // Here m already submits to a, and a already forwards to b, so nothing is left to write.
        expect(convert(workflowOf('a b', 'm'), 'update')).toEqual({});
        expect(convert(workflowOf('a b', 'm n'), 'create')).toEqual({n: {email: 'n', submitsTo: 'a', pendingAction: 'add', pendingFields: {submitsTo: 'add'}}});
        // Removal empties the fields instead of dropping the members. The last approver, b,
        // forwarded to nobody before and so does not appear.
        expect(convert(workflowOf('a b', 'm'), 'remove')).toEqual({
            a: {email: 'a', forwardsTo: '', pendingAction: 'update', pendingFields: {forwardsTo: 'update'}},
            m: {email: 'm', submitsTo: '', pendingAction: 'update', pendingFields: {submitsTo: 'update'}},
        });
    });

    test('a workflow needs an approver', () => {
        expect(() => convert(workflowOf('', 'm'), 'create')).toThrow('Approval workflow must have at least one approver');
    });
});

// The default workflow matters to the other one: in the third row r's own workflow goes because
// the default already leads to the owner, while in the second row it stays and passes to the
// owner. In the eighth, "x r y" becomes "x own", so y is cut off along with r.
test.each([
    // before: default, other; after: default, other
    ['r', 'x', 'own', 'x'],
    ['x r', 'r', 'x r', 'own'],
    ['own', 'r', 'own', 'removed'],
    ['own', 'own', 'own', 'removed'],
    ['r', 'own', 'own', 'removed'],
    ['x', 'own', 'x', 'own'],
    ['own', 'r x', 'own', 'removed'],
    ['own', 'x r y', 'own', 'x own'],
    ['x', 'own r y', 'x', 'own'],
    ['own', 'x y', 'own', 'x y'],
])('when r leaves, the default "%s" and "%s" become "%s" and "%s"', (first, second, ...expected) => {
    const approvalWorkflows = [workflowOf(first, '', true), workflowOf(second)];
    // One result comes back for each workflow given, in the same order; those to be dropped are
    // only marked.
    const after = updateWorkflowDataOnApproverRemoval({approvalWorkflows, removedApprover: {login: 'r'}, ownerDetails: {login: 'own'}});
    expect(after.map((workflow) => (workflow.removeApprovalWorkflow ? 'removed' : emailsOf(workflow.approvers)))).toEqual(expected);
});
