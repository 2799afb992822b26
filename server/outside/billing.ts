import {CONST} from '@/CONST';
import type {OutsideSystem} from './system';

const {AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, OWNER_OWES_AMOUNT, SUBSCRIPTION} = CONST.POLICY.OWNERSHIP_ERRORS;

/** Nobody owes anything here, unless a test wants it. */
export const billing: OutsideSystem<
    | 'billDue'
    | typeof AMOUNT_OWED
    | typeof DUPLICATE_SUBSCRIPTION
    | typeof FAILED_TO_CLEAR_BALANCE
    | typeof HAS_FAILED_SETTLEMENTS
    | typeof OWNER_OWES_AMOUNT
    | typeof SUBSCRIPTION
> = {
    name: 'billing',
    troubles: [AMOUNT_OWED, 'billDue', DUPLICATE_SUBSCRIPTION, FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, OWNER_OWES_AMOUNT, SUBSCRIPTION],
};
