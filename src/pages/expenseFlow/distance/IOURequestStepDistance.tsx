/*
 * Shows the stops of a trip as a draggable list, has their route fetched, and leads on once stops
 * and route are in order. A draft goes on to its next step, while a saved expense collects its
 * changes in a route copy that is sent on submit. The shown step therefore comes from
 * useChangedStops, and changes go through prepareStopsChange. The copy lives only as long as the
 * page, so it has to be sent before the page is left.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {DraggableList} from '@/components/kit/lists/DraggableList';
import {useFetchRoute} from '@/hooks/expenses/useFetchRoute';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {forgetLeftRouteCopy, removeRouteCopy, updateWaypoints} from '@/libs/actions/Transaction';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {leaveStep, type StepProps, StepScreen, withStep} from '../frame';
import {DistanceRequestFooter} from './DistanceRequestFooter';
import {DistanceRequestRenderItem} from './DistanceRequestRenderItem';
import {getDistanceButtonKey, goOnFromDistanceStep} from './goOn';
import {prepareStopsChange, sendStops, useChangedStops} from './saveStops';
import {findRepeatedStops, findStopsProblem, listStops, type StopRow, toWaypoints} from './stops';
import {useDistanceUnit} from './useDistanceUnit';

const {BACKUP, CURRENT, DRAFT} = CONST.TRANSACTION.STATE;

function DistanceStep({step: givenStep}: StepProps) {
    // This is the given step itself, or another object once the stops have been changed beside a
    // saved expense. The identity check further down relies on that: the same object fetches the
    // route for CURRENT, another one for BACKUP.
    const step = useChangedStops(givenStep);
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {action, iouType, transactionID, reportID, transaction, place} = step;
    const isSaved = place === 'saved';
    const waypoints = transaction?.comment?.waypoints;
    // The row of a split cannot change its stops here. It gets the not-found page, and no
    // transaction is handed to the route fetch.
    const hasStops = !!waypoints && place !== 'splitDraft';
    const unit = useDistanceUnit(step);
    const buttonKey = useComputed(() => getDistanceButtonKey(step), [step]);
    const {shouldFetchRoute, isLoadingRoute, hasRouteFailed, retry} = useFetchRoute(
        hasStops ? transaction : undefined,
        waypoints,
        action,
        isSaved ? (step === givenStep ? CURRENT : BACKUP) : DRAFT,
    );
    const [hasTriedNext, setHasTriedNext] = useState(false);
    const [announcement, setAnnouncement] = useState('');

    useEffect(() => {
        // Only a saved expense has a copy to look after. One left over from an earlier visit is
        // dealt with on arrival, and the cleanup removes the present one, so abandoned changes do
        // not outlive the page. A new transactionID runs both again.
        if (!isSaved) {
            return undefined;
        }
        void forgetLeftRouteCopy(transactionID);
        return () => removeRouteCopy(transactionID);
    }, [isSaved, transactionID]);

    const stopsProblem = findStopsProblem(waypoints);
    // Entries that are not strings are passed over, and the last string in key order wins: {a:
    // 'x', b: null} gives 'x'.
    const routeError = Object.values(transaction?.errorFields?.route ?? {}).findLast((message) => typeof message === 'string');
    // A stored error comes before a failed fetch. Offline, the failed fetch is not counted as a
    // problem, so it does not hold up submit.
    const routeProblem = routeError ?? (hasRouteFailed && !isOffline ? translate('distance.error.routeFailed') : undefined);
    const repeatedStops = findRepeatedStops(waypoints);
    // Offline there is no waiting for a route, and with a problem in the stops there is none
    // either, so the button can still be pressed to show what is missing.
    const isWaiting = !isOffline && !stopsProblem && (shouldFetchRoute || isLoadingRoute);

    const editStop = (index: number) => {
        // Coming back from the stop's page starts afresh: missing stops are not mentioned until
        // the next press of the button.
        setHasTriedNext(false);
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_WAYPOINT.getRoute(action, iouType, transactionID, reportID, String(index), Navigation.getActiveRoute()));
    };
    // The rows arrive in their new order and are turned back into numbered waypoints. The index in
    // "to" starts at 0, so a row dropped at the top of three is announced as place 1 of 3.
    const reorder = ({data, to}: {data: StopRow[]; to: number}) => {
        updateWaypoints(transactionID, toWaypoints(data), prepareStopsChange(step));
        const {name, address} = data[to]?.waypoint ?? {};
        setAnnouncement(
            translate('distance.moved', {name: name || address || translate('distance.waypointDescription.stop'), place: to + 1, count: data.length}),
        );
    };
    const submit = () => {
        // Set before the checks, since the message about missing stops appears only after a try.
        setHasTriedNext(true);
        if (stopsProblem || routeError) {
            return;
        }
        // A stored route error has already ended the submit above, so what remains here is a
        // failed fetch, and the press tries it again instead of going on.
        if (routeProblem) {
            retry();
        } else if (isSaved) {
            // Sending comes first: leaving the page can run the cleanup above, which removes the
            // copy with the changed stops.
            sendStops(step);
            leaveStep(step);
        } else {
            goOnFromDistanceStep(step);
        }
    };

    return (
        <StepScreen step={step} headerTitle={translate('common.distance')} testID="IOURequestStepDistance" shouldShowNotFoundPage={!hasStops}>
            <DraggableList
                data={listStops(waypoints)}
                keyExtractor={({key}) => key}
                onDragEnd={reorder}
                renderItem={({getIndex, drag, isActive}) => (
                    <DistanceRequestRenderItem
                        waypoints={waypoints ?? {}}
                        getIndex={getIndex}
                        isActive={isActive}
                        errorText={repeatedStops.includes(`waypoint${getIndex()}`) ? translate('distance.error.duplicateWaypoints') : undefined}
                        onPress={editStop}
                        onSecondaryInteraction={drag}
                    />
                )}
                ListFooterComponent={<DistanceRequestFooter transaction={transaction} unit={unit} navigateToWaypointEditPage={editStop} />}
            />
            <Text aria-live="polite" style={styles.forScreenReaderOnly}>
                {announcement || translate('distance.moveHint')}
            </Text>
            <View style={[styles.p5, styles.gap3]}>
                {/* Nobody is told of missing stops while they are still entering them. */}
                <FormHelpMessage message={stopsProblem && hasTriedNext ? translate(stopsProblem) : routeProblem} style={styles.mt0} />
                <Button success large pressOnEnter text={translate(buttonKey)} isLoading={isWaiting} onPress={submit} />
            </View>
        </StepScreen>
    );
}

export const IOURequestStepDistance = withStep(DistanceStep);
