/*
 * Draws the lower part of the distance step from the transaction it is given, keeping no state of
 * its own. Adding a stop is left to the page, through navigateToWaypointEditPage, and the new stop
 * comes back as a changed transaction.
 */
import {View} from 'react-native';
import {DistanceMapView} from '@/components/expenses/maps/DistanceMapView';
import {getMapStops} from '@/components/expenses/maps/getMapStops';
import {ExplainedPendingMapView} from '@/components/expenses/maps/PendingMapView';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {hasRoute} from '@/libs/model/TransactionUtils';
import {LedgerraIcons} from '@/styles';
import type {DistanceUnit, Maybe, Transaction} from '@/types';
import {MAX_WAYPOINTS} from './stops';

type DistanceRequestFooterProps = {transaction: Maybe<Transaction>; unit: DistanceUnit; navigateToWaypointEditPage: (index: number) => void};

/** Beneath the stops: room for one more, and the map. */
export function DistanceRequestFooter({transaction, unit, navigateToWaypointEditPage}: DistanceRequestFooterProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const waypoints = transaction?.comment?.waypoints;
    // Also serves as the index of the next stop: with two stops, 0 and 1, the button asks for 2.
    // At MAX_WAYPOINTS the button disappears.
    const count = Object.keys(waypoints ?? {}).length;
    // Before there is a route, the map gets undefined for its line and distance.
    const route = transaction?.routes?.route0;

    // The placeholder needs both conditions: a route that is already there is still drawn offline.
    return (
        <View style={[styles.flex1, styles.ph5, styles.pt2, styles.gap4]}>
            {count < MAX_WAYPOINTS && (
                <View style={styles.alignItemsCenter}>
                    <Button small icon={LedgerraIcons.Plus} text={translate('distance.addStop')} onPress={() => navigateToWaypointEditPage(count)} />
                </View>
            )}
            <View style={styles.mapEditView}>
                {isOffline && !hasRoute(transaction) ? (
                    <ExplainedPendingMapView />
                ) : (
                    <DistanceMapView
                        waypoints={getMapStops(waypoints)}
                        directionCoordinates={route?.geometry?.coordinates ?? undefined}
                        distanceInMeters={route?.distance ?? undefined}
                        unit={unit}
                    />
                )}
            </View>
        </View>
    );
}
