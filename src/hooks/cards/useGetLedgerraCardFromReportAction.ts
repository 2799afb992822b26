import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getFeedListKey} from '@/libs/model/CardUtils';
import {getWorkspaceAccountID, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getOriginalMessage, isCardIssuedAction} from '@/libs/model/ReportActionsUtils';
import {getPolicy} from '@/libs/records/policies';
import type {Card, Maybe, ReportAction} from '@/types';

type Place = {reportAction: Maybe<ReportAction>; policyID: string | undefined};

/**
 * The card that a message tells of: for administrators out of their workspace's list, for others out of their own.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useGetLedgerraCardFromReportAction({reportAction, policyID}: Place): Card | undefined {
    const cardID = String((isCardIssuedAction(reportAction) && getOriginalMessage(reportAction)?.cardID) || CONST.DEFAULT_NUMBER_ID);
    return useComputed(() => {
        const listKey = getFeedListKey(getWorkspaceAccountID(policyID), CONST.LEDGERRA_CARD.BANK);
        // Under a number stands a card.
        return isPolicyAdmin(getPolicy(policyID)) ? (Korund.getField(listKey, cardID) as Card | undefined) : Korund.getField(KORUNDKEYS.CARD_LIST, cardID);
    }, [cardID, policyID]);
}
