/*
 * Maps the state of a withdrawal to a translated badge in the colours of the theme. A state that
 * is not among the known statuses gives no badge at all, so callers must handle null.
 */
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import type {ThemeStyles} from '@/styles';
import type {ValueOf} from '@/types';

const {SETTLEMENT_STATUS} = CONST.SEARCH;

const BADGE_COLORS = {[SETTLEMENT_STATUS.CLEARED]: 'closed', [SETTLEMENT_STATUS.FAILED]: 'outstanding', [SETTLEMENT_STATUS.PENDING]: 'draft'} as const;

type Withdrawal = {state?: string};

export function getSettlementStatus({state}: Withdrawal): ValueOf<typeof SETTLEMENT_STATUS> | undefined {
    // Searching the known values narrows a free string to the union; a missing state matches none
    // and gives undefined.
    return Object.values(SETTLEMENT_STATUS).find((status) => status === state);
}

export function getSettlementStatusBadgeProps(withdrawal: Withdrawal, translate: Translate, styles: Pick<ThemeStyles, 'reportStatusBadge'>) {
    const status = getSettlementStatus(withdrawal);
    if (!status) {
        return null;
    }
    const {backgroundColor, textColor} = styles.reportStatusBadge[BADGE_COLORS[status]];
    return {text: translate(`settlement.status.${status}`), badgeStyles: {backgroundColor}, textStyles: {color: textColor}};
}
