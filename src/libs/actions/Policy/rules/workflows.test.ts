/*
 * Runs the workflow actions against a workspace held in Korund and compares what the store says
 * afterwards. Routes written as short strings become an employee list, an action changes that
 * list, and the workflows are worked out from it anew and put into strings again. The actions get
 * the workspace as it is stored at the moment of the call, so it has to be filled in first. The
 * second half works on the one draft under the APPROVAL_WORKFLOW key, where each choice builds on
 * what the choice before it left there.
 */
import '../../../../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {convertPolicyEmployeesToApprovalWorkflows} from '@/libs/model/WorkflowUtils';
import type {ApprovalMode, ApprovalWorkflow, ApprovalWorkflowDraft, Policy, PolicyEmployeeList} from '@/types';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../../tests/builders/workspaces';
import {settle, setUpTestApp} from '../../../../../tests/network/testApp';
import {
    clearApprovalWorkflowApprover,
    INITIAL_APPROVAL_WORKFLOW,
    setApprovalWorkflow,
    setApprovalWorkflowApprover,
    setApprovalWorkflowMembers,
    validateApprovalWorkflow,
} from './workflowDraft';
import {createApprovalWorkflow, removeApprovalWorkflow, updateApprovalWorkflow} from './workflows';

setUpTestApp();

const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, ID);

const person = (email: string) => ({email, displayName: email});
/**
 * Splitting an empty string gives one empty part, which the filter drops, so no text means no
 * people.
 */
const people = (emails: string) => emails.split(' ').filter(Boolean).map(person);
const emailsOf = (some: ReadonlyArray<{email: string}>) => some.map(({email}) => email).join(' ');

/** "ann>bob" submits to bob, "ann>bob>cy" also forwards to cy. */
function employeesOf(routes: string): PolicyEmployeeList {
    const entries = routes.split(' ').map((route) => route.split('>'));
    // A part that is left out becomes an empty string: "ann>bob" gives ann submitsTo "bob" and an
    // empty forwardsTo.
    return Object.fromEntries(entries.map(([email = '', submitsTo = '', forwardsTo = '']) => [email, {email, submitsTo, forwardsTo}]));
}

/**
 * The approver is "own", so whoever submits to own is in the default workflow.
 */
const fill = (routes: string, approvalMode: ApprovalMode = 'ADVANCED') =>
    Korund.set(KEY, aWorkspace({owner: 'own', approver: 'own', approvalMode, employeeList: employeesOf(routes)}));

const getWorkspace = (): Policy => Korund.get(KEY) ?? aWorkspace();

/**
 * Workflows are not stored themselves. They follow from who submits and forwards to whom, so this
 * shows the effect of an action on the employee list.
 */
const getWorkflows = (): ApprovalWorkflow[] =>
    convertPolicyEmployeesToApprovalWorkflows({policy: getWorkspace(), personalDetails: {}, localeCompare: (a, b) => a.localeCompare(b)}).approvalWorkflows;

/** "first next: who submits", the default workflow first. */
const describeAll = () => getWorkflows().map(({approvers, members}) => `${emailsOf(approvers)}: ${emailsOf(members)}`);

/** As the pages do it: what the stored workflow had and the edited one hasn't is taken out. */
function edit(first: string, approvers: string, members: string): void {
    const stored = getWorkflows().find((workflow) => workflow.approvers[0]?.email === first);
    // Without this, a case with a wrong name would change nothing and fail far from its cause.
    if (!stored) {
        throw new Error(`No workflow begins with ${first}.`);
    }
    const edited = {...stored, approvers: people(approvers), members: people(members)};
    // Compares by email alone. With bob and cy stored as approvers and only cy kept, bob is the
    // one taken out, while the unchanged member ann is not.
    const without = <Item extends {email: string}>(before: Item[], after: Array<{email: string}>) =>
        before.filter(({email}) => !after.some((kept) => kept.email === email));
    updateApprovalWorkflow(edited, without(stored.members, edited.members), without(stored.approvers, edited.approvers), getWorkspace());
}

const create = (approvers: string, members: string) =>
    createApprovalWorkflow({approvers: people(approvers), members: people(members), isDefault: false}, getWorkspace());
const remove = (first: string) => {
    const stored = getWorkflows().find(({approvers}) => approvers[0]?.email === first);
    return stored && removeApprovalWorkflow(stored, getWorkspace());
};

/**
 * All four submit to own, which makes a single workflow, "own: own ann bob cy".
 */
const TEAM = 'own>own ann>own bob>own cy>own';

// Each row has the routes and the mode before, the action, then the workflows and the mode after
// it. One approver for everybody is BASIC; a second workflow or a second level makes it ADVANCED.
// An edit moves people who leave to the default approver at once, as with cy in "somebody leaves
// it for the default". After a removal they are members of no workflow yet, which is why ann is
// missing among the members in the last three rows.
test.each<[string, string, ApprovalMode, () => void, string[], ApprovalMode]>([
    ['a new one takes people out of the default', TEAM, 'BASIC', () => create('bob cy', 'ann'), ['own: own bob cy', 'bob cy: ann'], 'ADVANCED'],
    ['a level more', `${TEAM} dan>bob`, 'ADVANCED', () => edit('bob', 'bob cy own', 'dan'), ['own: own ann bob cy', 'bob cy own: dan'], 'ADVANCED'],
    ['a level less', 'own>own ann>bob bob>own>cy cy>own', 'ADVANCED', () => edit('bob', 'bob', 'ann'), ['own: own bob cy', 'bob: ann'], 'ADVANCED'],
    ['another first approver', 'own>own ann>bob bob>own>cy cy>own', 'ADVANCED', () => edit('bob', 'cy', 'ann'), ['own: own bob cy', 'cy: ann'], 'ADVANCED'],
    [
        'somebody leaves it for the default',
        'own>own ann>bob bob>own cy>bob',
        'ADVANCED',
        () => edit('bob', 'bob', 'ann'),
        ['own: own bob cy', 'bob: ann'],
        'ADVANCED',
    ],
    ['another default approver', TEAM, 'BASIC', () => edit('own', 'bob', 'own ann bob cy'), ['bob: own ann bob cy'], 'BASIC'],
    [
        'two levels for everybody need more than one approver for all',
        TEAM,
        'BASIC',
        () => edit('own', 'own bob', 'own ann bob cy'),
        ['own bob: own ann bob cy'],
        'ADVANCED',
    ],
    ['the last one beside the default goes', 'own>own ann>bob bob>own cy>own', 'ADVANCED', () => remove('bob'), ['own: own bob cy'], 'BASIC'],
    ['one of two goes', 'own>own ann>bob bob>own cy>ann', 'ADVANCED', () => remove('bob'), ['own: own bob', 'ann: cy'], 'ADVANCED'],
    [
        'an approver of the removed one who has an approver of their own',
        'own>own ann>bob bob>cy cy>own',
        'ADVANCED',
        () => remove('bob'),
        ['own: own cy', 'cy: bob'],
        'ADVANCED',
    ],
])('%s', (_name, routes, mode, act, workflows, modeAfter) => {
    fill(routes, mode);
    act();
    // Nothing is awaited before this, so it compares the state that the action itself wrote,
    // before an answer can arrive.
    expect([describeAll(), getWorkspace().approvalMode]).toEqual([workflows, modeAfter]);
});

describe('the workflow that is being made', () => {
    const getDraft = (): ApprovalWorkflowDraft => Korund.get(KORUNDKEYS.APPROVAL_WORKFLOW) ?? INITIAL_APPROVAL_WORKFLOW;
    const choose = (approverIndex: number, email: string) =>
        setApprovalWorkflowApprover({
            approver: person(email),
            approverIndex,
            currentApprovalWorkflow: getDraft(),
            policy: getWorkspace(),
            personalDetailsByEmail: {},
        });
    // Entries with an empty error are left out, so an error that was taken back counts as none.
    const getErrors = () => Object.fromEntries(Object.entries(getDraft().errors ?? {}).filter(([, error]) => error));
    const CIRCULAR = 'workflowsPage.approverCircularReference';
    const REQUIRED = 'common.error.fieldRequired';

    beforeEach(() => {
        // bob forwards to cy and cy to dan, which makes a chain of three. eve and fay forward to
        // each other, which makes a circle.
        fill('own>own ann>own bob>own>cy cy>own>dan dan>own eve>own>fay fay>own>eve');
        setApprovalWorkflow(INITIAL_APPROVAL_WORKFLOW);
    });

    // Each row has the choices as level and email, the approvers after them, and the errors by
    // level. Choosing eve brings fay, who brings eve again; the chain stops at that repetition,
    // and level 2 gets the error. Choosing cy at level 0 then replaces the whole chain with "cy
    // dan", and the error goes with the level.
    test.each<[string, Array<[number, string]>, string, object]>([
        [
            'whoever passes reports on brings the others along',
            [
                [0, 'ann'],
                [1, 'bob'],
            ],
            'ann bob cy dan',
            {},
        ],
        [
            'a person twice',
            [
                [0, 'ann'],
                [1, 'dan'],
                [2, 'ann'],
            ],
            'ann dan ann',
            {'approver-2': CIRCULAR},
        ],
        [
            'until somebody else takes the place',
            [
                [0, 'ann'],
                [1, 'dan'],
                [2, 'ann'],
                [2, 'own'],
            ],
            'ann dan own',
            {},
        ],
        ['two who pass reports to each other', [[0, 'eve']], 'eve fay eve', {'approver-2': CIRCULAR}],
        [
            'an error goes with its level',
            [
                [0, 'eve'],
                [0, 'cy'],
            ],
            'cy dan',
            {},
        ],
    ])('%s', (_name, chosen, approvers, errors) => {
        for (const [index, email] of chosen) {
            choose(index, email);
        }
        expect([
            getDraft()
                .approvers.map((slot) => slot?.email)
                .join(' '),
            getErrors(),
        ]).toEqual([approvers, errors]);
        // As the default workflow it may lack members, so only the errors about approvers can make
        // it invalid here.
        expect(validateApprovalWorkflow({...getDraft(), isDefault: true})).toBe(Object.keys(errors).length === 0);
    });

    test('an empty level is asked for, also after the app was ended, and those at the end go', async () => {
        choose(0, 'ann');
        // Level 1 is skipped on purpose and stays as a gap between ann and dan.
        choose(2, 'dan');
        expect(validateApprovalWorkflow(getDraft())).toBe(false);
        expect(getErrors()).toEqual({'approver-1': REQUIRED, members: REQUIRED});
        clearApprovalWorkflowApprover({approverIndex: 2, currentApprovalWorkflow: getDraft()});
        setApprovalWorkflowMembers([person('bob')]);
        // Clearing level 2 also drops the empty level 1 before it, so one level is left. Both
        // errors are gone before the next validation: one with its level, the other through the
        // choice of bob.
        expect([emailsOf(getDraft().approvers.flatMap((slot) => slot ?? [])), getDraft().approvers.length, getErrors()]).toEqual(['ann', 1, {}]);
        expect(validateApprovalWorkflow(getDraft())).toBe(true);
        await settle();
    });

    test('it needs an approver, and the default one needs no members', () => {
        expect(validateApprovalWorkflow({...getDraft(), isDefault: true})).toBe(false);
        expect(getErrors()).toEqual({additionalApprover: REQUIRED});
    });
});
