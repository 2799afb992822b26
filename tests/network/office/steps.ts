/*
 * Holds a table of random edits to a workspace, keyed by what an admin does, together with the
 * loader of the policy actions they call. A step gets a Scene, draws names, targets and amounts
 * from its dice, and hands them to an action along with the ID or the policy. The records in the
 * scene are only read: to pick targets that are still there and to see whether a new name is
 * taken. The wrappers for tags, units and fields find the target first and skip the step when
 * there is none. A skipped step returns something falsy and calls no action.
 */
import {CONST} from '@/CONST';
import type {CustomUnit, OfflineFeedback, Policy, PolicyCategories, PolicyTagList, PolicyTagLists} from '@/types';
import type {Dice} from '../chains/runChains';

/**
 * The modules are required when this is called, not when the file is imported, so the caller
 * decides at which moment they load. The casts bring back the types that require loses. Where two
 * modules export the same name, the later spread wins.
 */
export const loadOfficeActions = () => ({
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
});

export type Actions = ReturnType<typeof loadOfficeActions>;

/** What an admin has before them, on their own device. */
export type Scene = {
    id: string;
    actions: Actions;
    /**
     * The steps take all their chance from here, so the same rolls on the same records lead to the
     * same call. A pick may give undefined, hence the fallbacks and guards below.
     */
    dice: Dice;
    policy: Policy;
    categories: PolicyCategories;
    tags: PolicyTagLists;
};

/**
 * The result is no report of success: a guarded step gives false or undefined when it skips, and
 * otherwise whatever the action returns.
 */
type Step = (scene: Scene) => unknown;

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {LIST} = CONST.REPORT_FIELD_TYPES;
/**
 * Steps choose the payer from these two, and 'remove a member' leaves them in the workspace.
 */
const OFFICERS: readonly string[] = ['maya@example.com', 'tomas@example.com'];

/** Whatever goes, or was refused, is no longer worked with. */
const listNames = (records: Readonly<Record<string, OfflineFeedback>> | undefined) =>
    Object.entries(records ?? {}).flatMap(([name, {pendingAction, errors}]) => (pendingAction === DELETE || errors ? [] : [name]));

const flip = ({dice}: Scene) => dice.roll(2) === 0;
/**
 * The range is small, so names come up again in a long run. That is why adding and renaming first
 * look whether the name is taken.
 */
const newName = ({dice}: Scene) => `New ${dice.roll(12)}`;
/**
 * Each call draws anew. A step that needs the same category twice has to keep it in a variable, as
 * 'switch a category' does.
 */
const category = ({dice, categories}: Scene) => dice.pick(listNames(categories)) ?? '';
/**
 * When no employee can be picked, the owner stands in, so there is a login to pass on even with an
 * empty employee list.
 */
const member = ({dice, policy}: Scene) => dice.pick(listNames(policy.employeeList)) ?? policy.owner;
const taxCode = ({dice, policy}: Scene) => dice.pick(listNames(policy.taxRates?.taxes)) ?? '';
const person = (email: string) => ({email, displayName: email});

/** Acts only where there is something to act on. */
const withTag =
    (act: (scene: Scene, tag: string, list: PolicyTagList) => unknown): Step =>
    (scene) => {
        const list = scene.dice.pick(Object.values(scene.tags));
        // With no list picked, listNames gets undefined and gives an empty array, so the guard
        // below ends the step before act is called.
        const tag = scene.dice.pick(listNames(list?.tags));
        return list && tag && act(scene, tag, list);
    };
const withUnit =
    (name: string, act: (scene: Scene, unit: CustomUnit, rateID: string) => unknown): Step =>
    (scene) => {
        // The unit is found by its name, since customUnits is keyed otherwise. The rate then comes
        // from those neither being deleted nor refused.
        const unit = Object.values(scene.policy.customUnits ?? {}).find((one) => one.name === name);
        const rateID = scene.dice.pick(listNames(unit?.rates));
        return unit && rateID && act(scene, unit, rateID);
    };
const withField =
    (act: (scene: Scene, reportFieldID: string) => unknown): Step =>
    (scene) => {
        // Only fields of the list type have choices to add or delete, and one that is already
        // being deleted must not be edited further.
        const fields = Object.values(scene.policy.fieldList ?? {}).filter(({type, pendingAction}) => type === LIST && pendingAction !== DELETE);
        const field = scene.dice.pick(fields);
        return field && act(scene, field.fieldID);
    };

/** What the admins of a workspace change on its pages. */
export const OFFICE_STEPS: Record<string, Step> = {
    'add a category'(s) {
        const name = newName(s);
        // The check looks at the whole record, so a category that is pending deletion or was
        // refused still blocks its name, although category() would no longer pick it.
        return !s.categories[name] && s.actions.createPolicyCategory(s.id, name);
    },
    'rename a category'(s) {
        const name = newName(s);
        return !s.categories[name] && s.actions.renamePolicyCategory(s.id, {oldName: category(s), newName: name});
    },
    'delete a category': (s) => s.actions.deleteWorkspaceCategories(s.id, [category(s)]),
    'import categories': (s) =>
        s.actions.importPolicyCategories(s.id, [
            {name: newName(s), enabled: true},
            {name: category(s), enabled: flip(s), 'GL Code': '42'},
        ]),
    'switch a category'(s) {
        // Drawn once, because the name serves both as the key of the update and inside it.
        const name = category(s);
        s.actions.setWorkspaceCategoryEnabled(s.id, {[name]: {name, enabled: flip(s)}});
    },
    'number a category': (s) => s.actions.setPolicyCategoryGLCode(s.id, category(s), String(s.dice.roll(100))),
    'limit a category': (s) => s.actions.setPolicyCategoryMaxAmount(s.id, category(s), s.dice.roll(3) ? String(s.dice.roll(100)) : '', 'expense'),
    'give a category an approver': (s) => s.actions.setPolicyCategoryApprover(s.id, category(s), member(s)),
    'give a category a tax': (s) => s.actions.setPolicyCategoryTax(s.id, category(s), taxCode(s)),
    'switch categories': (s) => s.actions.enablePolicyCategories(s.id, flip(s), false),

    'rename a tag': withTag((s, oldName, list) => {
        const name = newName(s);
        // The order weight tells the action which of the lists the tag is in; the name is checked
        // against that list alone.
        return !list.tags[name] && s.actions.renamePolicyTag(s.id, {oldName, newName: name}, list.orderWeight);
    }),
    'switch a tag': withTag((s, name, list) => s.actions.setWorkspaceTagEnabled(s.id, {[name]: {name, enabled: flip(s)}}, list.orderWeight)),
    'rename a level of tags': withTag((s, _tag, {name, orderWeight}) => {
        const newListName = `Level ${s.dice.roll(9)}`;
        return !s.tags[newListName] && s.actions.renamePolicyTagList(s.id, {oldName: name, newName: newListName}, orderWeight);
    }),
    'switch tags': (s) => s.actions.enablePolicyTags(s.id, flip(s)),

    'add a tax'(s) {
        const code = `id_NEW${s.dice.roll(5)}`;
        return !s.policy.taxRates?.taxes[code] && s.actions.createPolicyTax(s.id, {code, name: code, value: '3%'});
    },
    'change the code of a tax'(s) {
        // The prefix differs from that in 'add a tax', so the two steps can't produce the same
        // code: a roll of 3 gives id_CODE3 here and id_NEW3 there.
        const code = `id_CODE${s.dice.roll(9)}`;
        return !s.policy.taxRates?.taxes[code] && s.actions.setPolicyTaxCode(s.id, taxCode(s), code);
    },
    'change a tax': (s) => s.actions.updatePolicyTaxValue(s.id, taxCode(s), String(s.dice.roll(30))),
    'delete a tax': (s) => s.actions.deletePolicyTaxes(s.policy, [taxCode(s)], (one, other) => one.localeCompare(other)),
    'choose the usual tax': (s) => s.actions.setWorkspaceCurrencyDefault(s.id, taxCode(s)),
    'switch taxes': (s) => s.actions.enablePolicyTaxes(s.id, flip(s)),

    'limit expenses': (s) => s.actions.setPolicyMaxExpenseAmount(s.id, String(s.dice.roll(100))),
    'prohibit something': (s) => s.actions.setPolicyProhibitedExpense(s.id, s.dice.pick(Object.values(CONST.POLICY.PROHIBITED_EXPENSES)) ?? 'alcohol'),
    'switch rules': (s) => s.actions.enablePolicyRules(s.id, flip(s), false),
    'switch approval by itself': (s) => s.actions.enableAutoApprovalOptions(s.id, flip(s)),
    'limit approval by itself': (s) => s.actions.setPolicyAutomaticApprovalLimit(s.id, String(s.dice.roll(100))),

    'remove a member'(s) {
        // Drawn once, so that the login that is checked is also the one that is removed.
        const login = member(s);
        return !OFFICERS.includes(login) && s.actions.removeMembers(s.id, [login]);
    },
    'import a member': (s) => s.actions.importPolicyMembers(s.id, [{email: `new${s.dice.roll(3)}@example.com`, role: 'user', submitsTo: member(s)}]),
    'change a workflow': (s) =>
        s.actions.updateApprovalWorkflow({members: [person(member(s))], approvers: [person(member(s))], isDefault: false}, [], [], s.policy),
    'switch workflows': (s) => s.actions.enablePolicyWorkflows(s.id, flip(s)),
    'choose a payer': (s) => s.actions.setWorkspacePayer(s.id, s.dice.pick(OFFICERS) ?? ''),

    'delete a distance rate': withUnit(CONST.CUSTOM_UNITS.NAME_DISTANCE, (s, unit, rateID) => {
        // Keeps a last usable rate. With two rates of which one is already being deleted,
        // listNames counts 1 and the step is skipped.
        return listNames(unit.rates).length > 1 && s.actions.deletePolicyDistanceRates(s.id, unit, [rateID]);
    }),
    'change the currency of a day': withUnit(CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, (s, unit, rateID) =>
        s.actions.editPerDiemRateCurrency(s.id, rateID, unit, flip(s) ? 'EUR' : 'GBP'),
    ),
    'rename the place of a day': withUnit(CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, (s, unit, rateID) =>
        s.actions.editPerDiemRateDestination(s.id, rateID, unit, `Place ${s.dice.roll(99)}`),
    ),

    'add a report field'(s) {
        const name = `Field ${s.dice.roll(6)}`;
        // Compared by name over the values, because the record isn't keyed by the name of the
        // field.
        const isNew = !Object.values(s.policy.fieldList ?? {}).some((field) => field.name === name);
        // The two arrays run in parallel: the flag at an index belongs to the choice at that
        // index. Being of the list type, the new field can later be picked by withField.
        const choices = {type: LIST, initialValue: '', listValues: ['A', 'B'], disabledListValues: [false, false]};
        return isNew && s.actions.createReportField({...choices, name, policy: s.policy});
    },
    'add a choice to a field': withField((s, reportFieldID) =>
        s.actions.addReportFieldListValue({policy: s.policy, reportFieldID, valueName: `Choice ${s.dice.roll(30)}`}),
    ),
    'delete a choice of a field': withField((s, reportFieldID) => s.actions.removeReportFieldListValue({policy: s.policy, reportFieldID, valueIndexes: [0]})),

    'rename the workspace': (s) => s.actions.updateGeneralSettings(s.id, `Festival ${s.dice.roll(99)}`, s.policy.outputCurrency),
    'change the currency': (s) => s.actions.updateGeneralSettings(s.id, s.policy.name, flip(s) ? 'USD' : 'EUR'),
    'name the company': (s) => s.actions.updateInvoiceCompanyName(s.id, `Company ${s.dice.roll(9)}`),
};
