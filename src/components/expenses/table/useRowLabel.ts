/*
 * Puts an expense's row into words for screen readers. `useRowStates` words what the look alone
 * tells, such as a hold or a change waiting to be sent, and `useRowLabel` sets that among the
 * texts of the cells. Both drop empty parts through `join`.
 */
import {Platform} from 'react-native';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getCreated, getDescription, getReimbursable, getTagForDisplay, isOnHold} from '@/libs/model/TransactionUtils';
import {formatDay} from '@/libs/text/DateUtils';
import type {TransactionViolations} from '@/types';
import {getAmountText, getCategoryText, getMerchantName, getProblemText, toOneLine} from './cells/cellTexts';
import type {TransactionRowItem} from './cells/types';

/**
 * Empty strings go as well as false and undefined, so no comma is left over: "Cafe", '' and
 * "$5.00" give "Cafe, $5.00".
 */
const join = (parts: ReadonlyArray<string | false | null | undefined>) => parts.filter(Boolean).join(', ');

/** In words, what a row shows by its look alone or not at all. */
export function useRowStates(item: TransactionRowItem): string {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const count = item.reportAction?.childVisibleActionCount;
    // Matters only while offline. Any other pending action is then worded as waiting to be sent,
    // and online neither is said.
    const isDeleted = item.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    return join([
        !getReimbursable(item) && translate('expenseTable.nonReimbursable'),
        !!count && translate('expenseTable.comments', {count}),
        isOnHold(item) && translate('expenseTable.onHold'),
        isOffline && item.pendingAction && translate(isDeleted ? 'expenseTable.waitingToBeDeleted' : 'expenseTable.waitingToBeSent'),
    ]);
}

/** The one sentence by which a phone's screen reader knows an expense's row. None in a browser, which makes the name of the row's own texts. */
export function useRowLabel(item: TransactionRowItem, violations?: TransactionViolations): string | undefined {
    const {translate} = useLocalize();
    // Called out here because a hook may not run inside the computation below. Being a string, it
    // compares by value as a dependency.
    const states = useRowStates(item);
    return useComputed(() => {
        if (Platform.OS === 'web') {
            return undefined;
        }
        // The order here is the order of speech: merchant and amount come early, problems last.
        return join([
            getMerchantName(item, translate),
            toOneLine(getDescription(item)),
            getAmountText(item, translate),
            formatDay(getCreated(item)),
            item.formattedFrom,
            getCategoryText(item),
            getTagForDisplay(item),
            states,
            getProblemText(item, violations, translate),
        ]);
    }, [item, violations, translate, states]);
}
