import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund';
import type {RulesChange} from '@/types';

const noteChange = (change: RulesChange): KorundUpdate => mergeUpdate(KORUNDKEYS.EXPENSES_TO_JUDGE, {[rand64()]: change});

/**
 * Has expenses judged anew after a workspace's rules have changed, and once more when the server has answered: until then other admins may have
 * changed them too, and the server only tells of expenses about which it has changed its mind. There may be tens of thousands of them, so the lists
 * only say which: the judge goes through them a little later, piece by piece.
 */
export function pushTransactionViolationsKorundData(
    korundData: Partial<Record<'failureData' | 'optimisticData' | 'successData', KorundUpdate[]>>,
    {expected, ...change}: RulesChange,
): void {
    korundData.optimisticData?.push(noteChange({...change, ...(expected && {expected})}));
    korundData.successData?.push(noteChange(change));
    korundData.failureData?.push(noteChange(change));
}
