import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import type {Translate} from '@/languages';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {getPolicy, getPolicyCategories} from '@/libs/records/policies';
import {joinByColon} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy} from '@/types';
import {describeKeptPrice, useRatesKept} from '../rates/useRatesKept';
import {describeAmountRule, describeApprovalLimit, describePaymentLimit, describeReceiptRule} from '../rules/describeRules';

/** The rules that hold and have an amount in them, as in "Require a receipt: Over $75.00". */
function listLimits(policy: Policy, translate: Translate): string[] {
    const {maxExpenseAmount, maxExpenseAmountNoReceipt, shouldShowAutoApprovalOptions, shouldShowAutoReimbursementLimitOption} = policy;
    const isLimit = (amount: Maybe<number>) => !!amount && amount !== CONST.DISABLED_MAX_EXPENSE_VALUE;
    const limits = [
        [isLimit(maxExpenseAmountNoReceipt), 'individualExpenseRules.receiptRequiredAmount', describeReceiptRule],
        [isLimit(maxExpenseAmount), 'individualExpenseRules.flagLargeExpenses', describeAmountRule],
        [shouldShowAutoApprovalOptions, 'expenseReportRules.autoApproveCompliantReports', describeApprovalLimit],
        [shouldShowAutoReimbursementLimitOption, 'expenseReportRules.autoPayApprovedReports', describePaymentLimit],
    ] as const;
    if (!policy.areRulesEnabled || !isVorrantPolicy(policy)) {
        return [];
    }
    const categories = Object.values(getPolicyCategories(policy.id) ?? {}).filter(
        ({maxAmountNoReceipt, maxExpenseAmount}) => isLimit(maxExpenseAmount) || isLimit(maxAmountNoReceipt),
    );
    return [
        ...limits.flatMap(([isSet, text, describe]) => (isSet ? [joinByColon(translate(`workspace.rules.${text}`), describe(policy, translate))] : [])),
        ...(categories.length > 0
            ? [joinByColon(translate('workspace.categories.rules.title'), categories.map(({name}) => getDecodedCategoryName(name)).join(', '))]
            : []),
    ];
}

/**
 * For after a change of the currency: all amounts keep their numbers, and a limit of ¥15,000 may suddenly be one of $15,000. Names them, and gives the
 * page on which the admin wants to change them.
 */
export function useAmountsKept(): (policyID: string) => Promise<string | undefined> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const tellOfRates = useRatesKept();
    return async (policyID) => {
        const policy = getPolicy(policyID);
        const limits = policy ? listLimits(policy, translate) : [];
        if (limits.length === 0) {
            return (await tellOfRates(policyID)) ? ROUTES.WORKSPACE_DISTANCE_RATES.getRoute(policyID) : undefined;
        }
        const price = describeKeptPrice(policy, translate);
        const amounts = [...limits, ...(price ? [joinByColon(translate('workspace.common.distanceRates'), price)] : [])];
        const {action} = await showConfirmModal({
            title: translate('workspace.rules.limitsKept.title'),
            prompt: `${translate('workspace.rules.limitsKept.prompt')}\n\n${amounts.join('\n')}`,
            confirmText: translate('workspace.rules.limitsKept.show'),
            cancelText: translate('workspace.distanceRates.ratesKept.later'),
        });
        return action === ModalActions.CONFIRM ? ROUTES.WORKSPACE_RULES.getRoute(policyID) : undefined;
    };
}
