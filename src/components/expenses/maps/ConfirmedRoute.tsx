/*
 * Chooses between a map and a placeholder for a distance expense. The waypoints become map stops,
 * and the first route supplies the line and its length. Where neither a route nor usable stops can
 * be shown, one of two placeholders takes the map's place.
 */
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getWaypoints, hasRoute} from '@/libs/model/TransactionUtils';
import type {Maybe, Transaction} from '@/types';
import {DistanceMapView} from './DistanceMapView';
import {getMapStops} from './getMapStops';
import {ExplainedPendingMapView, PendingMapView} from './PendingMapView';

type ConfirmedRouteProps = {
    transaction: Maybe<Transaction>;
    /**
     * Besides shrinking the icon, this picks the placeholder without an explanation.
     */
    isSmallerIcon?: boolean;
    shouldHaveBorderRadius?: boolean;
    /** The stops alone are not shown, and the wait is not explained. */
    requireRouteToDisplayMap?: boolean;
    interactive?: boolean;
};

/** The way of a distance expense. It fills its parent. */
export function ConfirmedRoute({
    transaction,
    isSmallerIcon,
    shouldHaveBorderRadius = true,
    requireRouteToDisplayMap,
    interactive = false,
}: ConfirmedRouteProps) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    const stops = getMapStops(getWaypoints(transaction));
    const route = transaction?.routes?.route0;
    const style = !shouldHaveBorderRadius && styles.br0;

    // A known route is shown even offline. Without one, stops alone will do if the user is online
    // and the route isn't required: two stops then appear without a line, but offline the same two
    // give the placeholder.
    if (!hasRoute(transaction) && (requireRouteToDisplayMap || isOffline || stops.length === 0)) {
        return requireRouteToDisplayMap || isSmallerIcon ? (
            <PendingMapView isSmallerIcon={isSmallerIcon} style={style} />
        ) : (
            <ExplainedPendingMapView style={style} />
        );
    }
    return (
        <DistanceMapView
            style={style}
            interactive={interactive}
            requireRouteToDisplayMap={requireRouteToDisplayMap}
            waypoints={stops}
            directionCoordinates={route?.geometry?.coordinates ?? undefined}
            distanceInMeters={route?.distance ?? undefined}
            unit={transaction?.comment?.customUnit?.distanceUnit}
        />
    );
}
