import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import type {CardLimitType, Policy} from '@/types';

const {FIXED, MONTHLY, SMART} = CONST.LEDGERRA_CARD.LIMIT_TYPES;

type LimitTypeChoice = {value: CardLimitType; text: string; description?: string; descriptionHTML?: string; isDisabled?: boolean};

/** The kinds of limit, explained. A smart one resets when expenses are approved, so it needs somebody who does that. */
export function listLimitTypes({approvalMode}: Policy, translate: Translate): LimitTypeChoice[] {
    const isWithoutApprovals = approvalMode === CONST.POLICY.APPROVAL_MODE.OPTIONAL;
    return [
        {
            value: SMART,
            text: translate('workspace.card.issueNewCard.smartLimit'),
            ...(isWithoutApprovals
                ? {descriptionHTML: translate('workspace.card.issueNewCard.disabledApprovalForSmartLimitError')}
                : {description: translate('workspace.card.issueNewCard.smartLimitDescription')}),
            isDisabled: isWithoutApprovals,
        },
        {
            value: MONTHLY,
            text: translate('workspace.card.issueNewCard.monthly'),
            description: translate('workspace.card.issueNewCard.monthlyDescription'),
        },
        {
            value: FIXED,
            text: translate('workspace.card.issueNewCard.fixedAmount'),
            description: translate('workspace.card.issueNewCard.fixedAmountDescription'),
        },
    ];
}
