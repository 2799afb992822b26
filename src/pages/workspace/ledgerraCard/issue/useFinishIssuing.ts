import {useEffect, useEffectEvent} from 'react';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {clearIssueNewCardFlow} from '@/libs/actions/Card/issuing';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {IssueNewCard, Maybe} from '@/types';

/** Ends the flow and forgets its answers. */
export function leaveIssuing(policyID: string, backTo: string | undefined): void {
    Navigation.goBack(backTo ?? ROUTES.WORKSPACE_LEDGERRA_CARD.getRoute(policyID));
    clearIssueNewCardFlow(policyID);
}

/** Leads back to where the flow began once the card is there. The answer may come when the person has gone back to a question. */
export function useFinishIssuing(policyID: string, flow: Maybe<IssueNewCard>, backTo: string | undefined): void {
    const isFocused = useIsScreenFocused();
    const isFinished = isFocused && !!flow?.isSuccessful;
    const finish = useEffectEvent(() => leaveIssuing(policyID, backTo));
    useEffect(() => {
        if (isFinished) {
            finish();
        }
    }, [isFinished]);
}
