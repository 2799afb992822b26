import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund';
import type {RulesChange} from '@/types';

const noteChange = (change: RulesChange): KorundUpdate => mergeUpdate(KORUNDKEYS.EXPENSES_TO_JUDGE, {[rand64()]: change});

/**
 * Has expenses judged anew after a workspace's rules have changed, and once more when the server has refused the change. There may be tens of
 * thousands of them, so the lists only say which: the judge goes through them a little later, piece by piece.
 */
export function pushTransactionViolationsKorundData(
    korundData: Partial<Record<'failureData' | 'optimisticData', KorundUpdate[]>>,
    {expected, ...change}: RulesChange,
): void {
    korundData.optimisticData?.push(noteChange({...change, ...(expected && {expected})}));
    korundData.failureData?.push(noteChange(change));
}
