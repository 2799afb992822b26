import type {CONST} from '@/CONST';
import type {KorundKey} from '@/korund/types';
import type {SearchWithdrawalIDGroup, ValueOf} from '@/types';

/** Money that has left a workspace's bank account, for one report or several. */
export type Withdrawal = Omit<SearchWithdrawalIDGroup, 'count' | 'total' | 'currency'> & {type: ValueOf<typeof CONST.SEARCH.WITHDRAWAL_TYPE>};

/** No device has a record under this key. */
export function getWithdrawalKey(reportID: string): KorundKey<Withdrawal> {
    return `withdrawalOfReport_${reportID}` as KorundKey<Withdrawal>;
}

/** The one that has settled what a card has paid. It lies under the bank's number of the charge, as reports change and expenses are split. */
export const getSettlementKey = (chargeID: string): KorundKey<Withdrawal> => `withdrawalOfCharge_${chargeID}` as KorundKey<Withdrawal>;
