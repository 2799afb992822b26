/*
 * Picks the hint to show from those registered. Facts about the user are gathered once, each name
 * is tested against them and against the state of the app, and the highest priority among the rest
 * wins. Everything is read from the store at the time of the call, so the result is only as fresh
 * as the last call.
 */
import {CONST} from '@/CONST';
import type {ProductTrainingTooltipName} from '@/hooks/account/ProductTrainingContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getActivePolicies, isPaidGroupPolicy, isPersonalPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isProductTrainingElementDismissed} from '@/libs/model/UserUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {SCAN_TEST_TOOLTIPS, type TooltipConditions, TRAINING_TOOLTIP_TABLE} from './tooltips';

function getConditions(shouldUseNarrowLayout: boolean): TooltipConditions {
    const login = getCurrentUserEmail();
    // Personal policies are left out, or everybody would seem to belong to a workspace.
    const workspaces = getActivePolicies(getAllPolicies(), login).filter((policy) => !isPersonalPolicy(policy));
    // Somebody who runs one workspace and is a plain member of another counts as both admin and
    // employee.
    return {
        shouldUseNarrowLayout,
        isUserPolicyEmployee: workspaces.some((policy) => !isPolicyAdmin(policy, login)),
        isUserPolicyAdmin: workspaces.some((policy) => isPolicyAdmin(policy, login)),
        isUserInPaidPolicy: workspaces.some(isPaidGroupPolicy),
        hasBeenAddedToNudgeMigration: !!Korund.get(KORUNDKEYS.NVP_TRY_NUVO)?.nudgeMigration?.timestamp,
    };
}

function isTooltipEligible(name: ProductTrainingTooltipName, conditions: TooltipConditions): boolean {
    // Until the server has answered, nobody knows what was dismissed on other devices. And a delegate would use up somebody else's hints.
    const isBlocked = Korund.get(KORUNDKEYS.IS_LOADING_APP) !== false || !!Korund.get(KORUNDKEYS.ACCOUNT)?.delegatedAccess?.delegate;
    const dismissed = Korund.get(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING);
    // Holds back every hint from a migrated user until the welcome is among the dismissed
    // elements.
    const awaitsWelcome = conditions.hasBeenAddedToNudgeMigration && !dismissed?.[CONST.MIGRATED_USER_WELCOME_MODAL];
    // Only an explicit false counts as onboarding; a missing record doesn't hold hints back.
    const isOnboarding = Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.hasCompletedGuidedSetupFlow === false;
    if (isBlocked || isProductTrainingElementDismissed(name, dismissed) || awaitsWelcome || isOnboarding) {
        return false;
    }
    // An open modal hides the controls beneath it, so only the hints of the test scan may show
    // then.
    const isCovered = !!Korund.get(KORUNDKEYS.MODAL)?.isVisible && !SCAN_TEST_TOOLTIPS.includes(name);
    return !isCovered && !!TRAINING_TOOLTIP_TABLE[name]?.shouldShow(conditions);
}

/** The one hint that is shown, of those whose controls are on screen. */
export function getActiveTooltip(registered: readonly ProductTrainingTooltipName[], shouldUseNarrowLayout: boolean): ProductTrainingTooltipName | undefined {
    if (registered.length === 0) {
        return undefined;
    }
    const conditions = getConditions(shouldUseNarrowLayout);
    // Filtering comes first, so a hint that can't show doesn't block a lower one. It also makes a
    // new array, which keeps sort from reordering the caller's list. Priorities 10 and 20 give 20
    // first; equal ones keep the order of registration. If none is left, the result is undefined.
    return registered
        .filter((name) => isTooltipEligible(name, conditions))
        .sort((left, right) => TRAINING_TOOLTIP_TABLE[right].priority - TRAINING_TOOLTIP_TABLE[left].priority)[0];
}
