import type {Transaction} from '@/types';
import {hasReceiptSource} from './states';

/** Of several entries of one purchase, the picture outlives the one that it came with. A card's charge has none of its own. */
export function findPicture(kept: Transaction, others: readonly Transaction[]): Pick<Transaction, 'filename' | 'receipt'> {
    const {filename, receipt} = [kept, ...others].find(hasReceiptSource) ?? {};
    return receipt ? {filename, receipt} : {};
}
