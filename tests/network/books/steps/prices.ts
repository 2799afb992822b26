/*
 * Changes what a workspace offers for coding expenses: mileage rates, per diems, categories, taxes
 * and currency. Every step goes through byAdmin, which lets it pass just for an admin and on a
 * roll of 0 out of 2. The find functions then draw an entry that has no error and no pending
 * change, and a step returns something falsy when none is left. The function that a step returns
 * uses the entries and policy as they were when it was chosen.
 */
import {CONST} from '@/CONST';
import {getMileageRates} from '@/libs/model/DistanceRequestUtils/facts/rates';
import type {Policy} from '@/types';
import {LUNCH} from '../../money/expenseActions';
import {anAmount, type Scene, type Step} from '../scene';

const {CUSTOM_UNITS, POLICY} = CONST;

/** Expenses that are on their way, or wait for an approval, know these already. */
const byAdmin =
    (step: (scene: Scene, policy: Policy) => ReturnType<Step>): Step =>
    (scene) =>
        scene.policy.role === POLICY.ROLE.ADMIN && scene.dice.roll(2) === 0 && step(scene, scene.policy);

function findRate({dice}: Scene, policy: Policy, isWanted = (_enabled: boolean) => true) {
    // A workspace can have several custom units, so the one for distances is found by its name.
    const unit = Object.values(policy.customUnits ?? {}).find(({name}) => name === CUSTOM_UNITS.NAME_DISTANCE);
    // A rate without the flag counts as enabled. Those with errors or a change under way are left
    // alone.
    const rates = Object.values(unit?.rates ?? {}).filter(({enabled = true, errors, pendingAction}) => !errors && !pendingAction && isWanted(enabled));
    const rate = dice.pick(rates);
    // isLast goes by what getMileageRates lists for the policy, not by the filtered rates above:
    // one or none makes it true. Without a unit or a usable rate the result is undefined.
    return unit && rate && {unit, rate, isLast: Object.keys(getMileageRates(policy)).length < 2};
}

/**
 * A tax with errors or a pending change maps to an empty list, which flatMap drops, so just usable
 * codes are drawn from.
 */
const findTax = ({dice}: Scene, {taxRates}: Policy) =>
    dice.pick(Object.entries(taxRates?.taxes ?? {}).flatMap(([code, {errors, pendingAction}]) => (errors || pendingAction ? [] : [code])));

/**
 * Adding, deleting and renaming share this short list, so a name that was deleted can come back
 * later.
 */
const NAMES = [LUNCH.category ?? '', 'Travel', 'Food'];

function findCategory({device, dice}: Scene, {id}: Policy, isThere: boolean) {
    const categories = device.app.Korund.get(device.app.memberKey(device.app.KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, id)) ?? {};
    // Looks for names that the workspace has or lacks, as isThere says. For a lacking name the
    // other two checks pass by themselves, since there is no entry to carry an error or a pending
    // change.
    return dice.pick(NAMES.filter((name) => !!categories[name] === isThere && !categories[name]?.errors && !categories[name]?.pendingAction));
}

/** What a workspace's admins change of its categories, rates, taxes and currency. */
export const priceSteps: Record<string, Step> = {
    'change a mileage rate': byAdmin((scene, {id}) => {
        const found = findRate(scene, scene.policy);
        // The 1 keeps the rate above zero when the roll is 0. The other properties of the rate are
        // kept.
        return found && (() => scene.device.actions.settings.updatePolicyDistanceRateValue(id, found.unit, [{...found.rate, rate: 1 + scene.dice.roll(200)}]));
    }),
    'add a mileage rate': byAdmin((scene, {id}) => {
        // Just the unit is used from this, but a workspace without a usable rate gets no new one
        // either.
        const found = findRate(scene, scene.policy);
        // Generated once and used for both ID and name, so the new rate can be told apart by its
        // name.
        const customUnitRateID = scene.device.actions.settings.generateCustomUnitID();
        const rate = {customUnitRateID, name: `Rate ${customUnitRateID}`, rate: 1 + scene.dice.roll(200), currency: 'USD', enabled: true};
        return found && (() => scene.device.actions.settings.createPolicyDistanceRate(id, found.unit.customUnitID, rate));
    }),
    'switch a mileage rate': byAdmin((scene, {id}) => {
        // A disabled rate can be switched on even if it is the last, but the last enabled one
        // stays on. Deleting below spares the last rate in both cases.
        const found = findRate(scene, scene.policy);
        return (
            found &&
            !(found.isLast && found.rate.enabled) &&
            (() => scene.device.actions.settings.setPolicyDistanceRatesEnabled(id, found.unit, [{...found.rate, enabled: !found.rate.enabled}]))
        );
    }),
    'delete a mileage rate': byAdmin((scene, {id}) => {
        const found = findRate(scene, scene.policy);
        return found && !found.isLast && (() => scene.device.actions.settings.deletePolicyDistanceRates(id, found.unit, [found.rate.customUnitRateID]));
    }),
    'delete a category': byAdmin((scene, policy) => {
        const name = findCategory(scene, policy, true);
        return name !== undefined && (() => scene.device.actions.coding.deleteWorkspaceCategories(policy.id, [name]));
    }),
    'add a category': byAdmin((scene, policy) => {
        const name = findCategory(scene, policy, false);
        return name !== undefined && (() => scene.device.actions.coding.createPolicyCategory(policy.id, name));
    }),
    'rename a category': byAdmin((scene, policy) => {
        // One name must be there and the other not, so they can't be equal. With all three names
        // in use there is no new one, and the step is dropped.
        const [oldName, newName] = [findCategory(scene, policy, true), findCategory(scene, policy, false)];
        return oldName !== undefined && newName !== undefined && (() => scene.device.actions.coding.renamePolicyCategory(policy.id, {oldName, newName}));
    }),
    'switch taxes': byAdmin(
        ({device, dice}, {id}) =>
            () =>
                device.actions.features.enablePolicyTaxes(id, dice.roll(3) > 0),
    ),
    'change a tax': byAdmin((scene, policy) => {
        const code = findTax(scene, policy);
        return code !== undefined && (() => scene.device.actions.coding.updatePolicyTaxValue(policy.id, code, String(scene.dice.roll(30))));
    }),
    'delete a tax': byAdmin((scene, policy) => {
        const code = findTax(scene, policy);
        // The workspace's default tax stays, and an undefined code counts as not free.
        const isFree = code !== undefined && code !== policy.taxRates?.defaultExternalID;
        return isFree && (() => scene.device.actions.coding.deletePolicyTaxes(policy, [code], (one, other) => one.localeCompare(other)));
    }),
    'change a per diem': byAdmin(({device, dice}, policy) => {
        const unit = Object.values(policy.customUnits ?? {}).find(({name}) => name === CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL);
        // Takes the first rate and its first subrate without a draw, and all three parts must
        // exist for the step to be offered.
        const [rate] = Object.values(unit?.rates ?? {});
        const id = rate?.subRates?.[0]?.id;
        return !!unit && !!rate && !!id && (() => device.actions.settings.editPerDiemRateAmount(policy.id, rate.customUnitRateID, id, unit, anAmount(dice)));
    }),
    'change the currency': byAdmin(
        ({device, dice}, {id, name, achAccount}) =>
            achAccount?.state !== CONST.BANK_ACCOUNT.STATE.OPEN && (() => device.actions.updateGeneralSettings(id, name, dice.pick(['USD', 'EUR', 'JPY']))),
    ),
};
