import {use, useEffect} from 'react';
import {KYCWallContext} from '@/hooks/expenses/KYCWallContext';
import {clearPersonalBankAccount} from '@/libs/actions/BankAccounts';

/** The payment for which an account is being added. It waits no longer than its payer is on the way: each page of that way uses this. */
export function useWaitingPayment() {
    const waitingWall = use(KYCWallContext);
    useEffect(
        () => () => {
            waitingWall.current = null;
            clearPersonalBankAccount();
        },
        [waitingWall],
    );
    return waitingWall;
}
