import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {ACCOUNTANT, BAKERY_ID, BUILDERS_ID} from '../../server/demo/areas/coding';
import {findDifferences, findErrors, findPending} from './compareRecords';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';
import {waitUntil} from './waitUntil';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;
const NORA = ACCOUNTANT.replace('@example.com', '');

const loadActions = () => ({
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
    ...(require('@/libs/services/ExpenseJudge') as typeof import('@/libs/services/ExpenseJudge')),
});
type Device = TestDevice<ReturnType<typeof loadActions>>;
type Actions = Device['actions'];

const world = setUpTestWorld(loadActions);

async function signInNora(): Promise<Device> {
    const nora = await world.signIn(NORA);
    nora.actions.startExpenseJudge();
    return nora;
}

/** All that a change of codes touches, as a device has it and as the server does. */
function compareWorkspace({app: {Korund}}: Device, policyID: string): {differences: string[]; pending: string[]} {
    const {store} = world.server.services;
    const keys = [memberKey(POLICY_CATEGORIES, policyID), memberKey(POLICY_TAGS, policyID)];
    const onDevice: Record<string, unknown> = Object.fromEntries(keys.map((key) => [key, Korund.get<unknown>(key)]));
    const onServer: Record<string, unknown> = Object.fromEntries(keys.map((key) => [key, store.get<unknown>(key)]));
    onDevice.rules = Korund.get(memberKey(POLICY, policyID))?.rules;
    onServer.rules = store.getPolicy(policyID)?.rules;
    // What could not be made stays beside its error.
    const errors = findErrors(onDevice);
    const pending = findPending(onDevice).filter((place) => !errors.includes(place.replace('pendingAction', 'errors')));
    return {differences: findDifferences(onDevice, onServer), pending};
}

const category = (name: string, enabled: boolean) => ({[name]: {name, enabled}});

type Story = readonly [what: string, steps: ReadonlyArray<(actions: Actions) => void>];

const STORIES: readonly Story[] = [
    [
        'a category is renamed and deleted',
        [(a) => a.renamePolicyCategory(BAKERY_ID, {oldName: 'Fees', newName: 'constructor'}), (a) => a.deleteWorkspaceCategories(BAKERY_ID, ['constructor'])],
    ],
    [
        'a category is switched off and renamed',
        [
            (a) => a.setWorkspaceCategoryEnabled(BAKERY_ID, category('Fees', false)),
            (a) => a.renamePolicyCategory(BAKERY_ID, {oldName: 'Fees', newName: 'a/b'}),
            (a) => a.setPolicyCategoryGLCode(BAKERY_ID, 'a/b', '50%'),
        ],
    ],
    [
        'two categories are switched off',
        [
            (a) => a.setWorkspaceCategoryEnabled(BAKERY_ID, category('Fees', false)),
            (a) => a.setWorkspaceCategoryEnabled(BAKERY_ID, category('Rent', false)),
            (a) => a.setWorkspaceCategoryEnabled(BAKERY_ID, category('Fees', true)),
        ],
    ],
    [
        'a category is made and renamed',
        [(a) => a.createPolicyCategory(BAKERY_ID, 'Flour'), (a) => a.renamePolicyCategory(BAKERY_ID, {oldName: 'Flour', newName: 'Zürich: Mehl'})],
    ],
    [
        'two tags get an approver, and one a new name',
        [
            (a) => a.setPolicyTagApprover(BAKERY_ID, 'Shop', ACCOUNTANT),
            (a) => a.setPolicyTagApprover(BAKERY_ID, 'Weddings', ACCOUNTANT),
            (a) => a.renamePolicyTag(BAKERY_ID, {oldName: 'Weddings', newName: 'Two: weddings'}, 0),
        ],
    ],
    [
        'a tag is made, switched off and deleted',
        [
            (a) => a.createPolicyTag(BAKERY_ID, 'Fair'),
            (a) => a.setWorkspaceTagEnabled(BAKERY_ID, category('Fair', false), 0),
            (a) => a.deletePolicyTags(BAKERY_ID, ['Fair']),
        ],
    ],
];

test.each(STORIES)('offline, %s, with each step refused in turn', async (_what, steps) => {
    for (const refused of [undefined, ...steps.keys()]) {
        const nora = await signInNora();
        await nora.goOffline();
        for (const [index, step] of steps.entries()) {
            const act = () => step(nora.actions);
            await (index === refused ? world.refuseWritesOf(nora, act) : act());
        }
        await nora.goOnline();
        await world.settle();
        expect({refused, ...compareWorkspace(nora, BAKERY_ID)}).toEqual({refused, differences: [], pending: []});
        await world.order({do: 'reset'});
        world.close(nora);
    }
});

function listViolations({app: {Korund}}: Device, merchant: string): string[] {
    const expense = Object.values(Korund.getAll(TRANSACTION)).find((one) => one.merchant === merchant);
    return (Korund.get(memberKey(TRANSACTION_VIOLATIONS, expense?.transactionID ?? '')) ?? []).map(({name}) => name).sort();
}

const {CATEGORY_OUT_OF_POLICY, TAG_OUT_OF_POLICY} = CONST.VIOLATIONS;

test.each<[string, (actions: Actions) => void, string, string]>([
    ['a category is switched off', (a) => a.setWorkspaceCategoryEnabled(BAKERY_ID, category('Materials', false)), 'Mill & Sons', CATEGORY_OUT_OF_POLICY],
    ['a category is deleted', (a) => a.deleteWorkspaceCategories(BAKERY_ID, ['Fees']), 'Market office', CATEGORY_OUT_OF_POLICY],
    ['a tag is deleted', (a) => a.deletePolicyTags(BAKERY_ID, ['Shop']), 'Mill & Sons', TAG_OUT_OF_POLICY],
    ['a tag of a lower level is switched off', (a) => a.setWorkspaceTagEnabled(BUILDERS_ID, category('Carpentry', false), 1), 'Timber yard', TAG_OUT_OF_POLICY],
])('%s: its expenses are judged at once, and again after a refusal', async (_what, act, merchant, violation) => {
    const nora = await signInNora();
    const others = () => ['Mill & Sons', 'Market office', 'Timber yard'].filter((one) => one !== merchant).map((one) => listViolations(nora, one));
    const before = [listViolations(nora, merchant), others()];
    await nora.goOffline();
    await world.refuseWritesOf(nora, () => act(nora.actions));
    await waitUntil('the expense is judged', () => listViolations(nora, merchant).includes(violation));
    expect(others()).toEqual(before[1]);
    await nora.goOnline();
    await world.settle();
    await waitUntil('the expense is judged again', () => !listViolations(nora, merchant).includes(violation));
    expect([listViolations(nora, merchant), others()]).toEqual(before);

    act(nora.actions);
    await world.settle();
    expect(listViolations(nora, merchant)).toContain(violation);
});
