import {joinByColon} from '@/libs/text/Localize';
import type {TransactionSubRate} from '@/types';

/** "Full day, Qty: 2" */
export function getSubratesForDisplay(subrate: TransactionSubRate | undefined, quantityLabel: string): string {
    return subrate ? `${subrate.name}, ${joinByColon(quantityLabel, String(subrate.quantity))}` : '';
}
