import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openReimbursementAccountPage} from '@/libs/actions/BankAccounts';
import type {USDStep} from '@/libs/model/BankAccountUtils';

/** Asks the server how far a workspace is with its account: at first, once the connection is back, and when a set-up was started over. */
export function useSetUpProgress(policyID: string, stepToOpen: string | undefined, shownStep: USDStep | null) {
    const [record, {status}] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [hasAsked, setHasAsked] = useState(false);
    const isResetting = record?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

    const ask = (localStep: USDStep | null = null) => openReimbursementAccountPage(stepToOpen ?? '', record?.achData?.subStep ?? '', localStep ?? '', policyID);
    const {isOffline} = useNetwork({onReconnect: () => !isResetting && ask(shownStep)});

    const load = useEffectEvent(() => {
        // A reset leaves a record of no workspace. A refused one has brought back what was there, and says why.
        if (!hasAsked || isEmptyObject(record?.errors)) {
            ask();
            setHasAsked(true);
        }
    });
    useEffect(() => {
        if (status === 'loaded' && !isResetting) {
            load();
        }
    }, [status, isResetting]);

    return {isResetting, onTryAgain: hasAsked && !isOffline && !record?.isLoading ? () => ask() : undefined};
}
