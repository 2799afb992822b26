/*
 * Has the missing route of a new trip fetched, offers a distance expense the workspace's default
 * category, and saves the draft's price. Fetching and pricing rest while the page is out of focus
 * or once the draft is sent.
 */
import {useEffect, useEffectEvent} from 'react';
import {CONST} from '@/CONST';
import {useFetchRoute} from '@/hooks/expenses/useFetchRoute';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {saveDraftPrice, setMoneyRequestCategory} from '@/libs/actions/IOU';
import {getOfferedCategory} from '@/libs/model/CategoryUtils';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils';
import {hasRoute, isDistanceRequest} from '@/libs/model/TransactionUtils';
import type {Policy} from '@/types';
import type {Step} from '../frame';

/** Writes into the draft what the other steps must find there, until it is sent. */
export function useDraftUpkeep({action, transaction: draft}: Step, policy: Policy | undefined, isSent: boolean): void {
    const isActive = useIsScreenFocused() && !isSent;

    // A trip that was entered without a connection gets its price as soon as there is one.
    const needsRoute = isActive && action === CONST.IOU.ACTION.CREATE && !hasRoute(draft);
    // A hook can't be called conditionally, so an undefined transaction is passed when no route is
    // needed.
    useFetchRoute(needsRoute ? draft : undefined, draft?.comment?.waypoints, action, CONST.TRANSACTION.STATE.DRAFT);

    const offerCategory = useEffectEvent(() => {
        const category = getOfferedCategory(policy?.id, getDistanceRateCustomUnit(policy)?.defaultCategory);
        if (draft && category && !draft.category && isDistanceRequest(draft) && action === CONST.IOU.ACTION.CREATE) {
            setMoneyRequestCategory(draft.transactionID, category, policy);
        }
    });
    const policyID = policy?.id;
    // Depends on the ID alone, so a category that the user clears is not put back while the page
    // stays mounted with the same workspace.
    useEffect(() => {
        if (policyID) {
            offerCategory();
        }
    }, [policyID]);

    useEffect(() => {
        if (isActive && draft) {
            saveDraftPrice(draft.transactionID, policy);
        }
    }, [draft, isActive, policy]);
}
