import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getRoute} from '@/libs/actions/Transaction';
import {getValidWaypoints, hasRoute, isDistanceRequest, isManualDistanceRequest} from '@/libs/model/TransactionUtils';
import type {Maybe, Transaction, ValueOf, WaypointCollection} from '@/types';

/** The stops that were last asked about, as text, and whether the expense has shown that question as under way. */
type Question = {stops: string; hasBegun: boolean};

/**
 * Asks the server for the route while it is missing, and again when the stops change: also when they changed while it was being asked,
 * since that answer is about other stops. A question that failed is repeated on reconnection, or by `retry`.
 */
export function useFetchRoute(
    transaction: Maybe<Transaction>,
    waypoints: Maybe<WaypointCollection>,
    _action: ValueOf<typeof CONST.IOU.ACTION>,
    transactionState: ValueOf<typeof CONST.TRANSACTION.STATE> = CONST.TRANSACTION.STATE.CURRENT,
) {
    const isFocused = useIsScreenFocused();
    const validatedWaypoints = getValidWaypoints(waypoints);
    const stops = JSON.stringify(waypoints ?? {});
    const isAnswered = hasRoute(transaction) || !!transaction?.errorFields?.route;
    const [question, setQuestion] = useState<Question | undefined>(isAnswered ? {stops, hasBegun: true} : undefined);

    // Before this screen has asked, the mark is left over from a visit that ended in the middle of a question.
    const isMarked = !!transaction?.comment?.isLoading;
    const isLoadingRoute = !!question && (isMarked || !question.hasBegun);
    if (question && isMarked && !question.hasBegun) {
        setQuestion({...question, hasBegun: true});
    }
    const needsRoute = isDistanceRequest(transaction) && !isManualDistanceRequest(transaction) && Object.keys(validatedWaypoints).length > 1;
    const shouldFetchRoute = needsRoute && !isLoadingRoute && question?.stops !== stops;
    const hasRouteFailed = needsRoute && !isLoadingRoute && !shouldFetchRoute && !isAnswered;

    const retry = () => setQuestion(undefined);
    const {isOffline} = useNetwork({onReconnect: () => !isAnswered && retry()});
    const ask = useEffectEvent(() => {
        if (transaction) {
            setQuestion({stops, hasBegun: false});
            getRoute(transaction.transactionID, validatedWaypoints, transactionState);
        }
    });
    useEffect(() => {
        if (shouldFetchRoute && isFocused && !isOffline) {
            ask();
        }
    }, [shouldFetchRoute, isFocused, isOffline]);

    return {shouldFetchRoute, validatedWaypoints, isLoadingRoute, hasRouteFailed, retry};
}
