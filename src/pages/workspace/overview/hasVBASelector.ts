import {CONST} from '@/CONST';
import type {Maybe, ReimbursementAccount} from '@/types';

/** Whether the bank account that is being set up for a workspace is open by now. */
export const hasVBASelector = (account: Maybe<ReimbursementAccount>): boolean => account?.achData?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
