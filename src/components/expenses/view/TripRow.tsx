/*
 * Draws a menu item that opens the trip summary for an expense, with the current route passed
 * along as the one to come back to.
 */
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {isTripRoom} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import type {Transaction} from '@/types';

/** Leads from what was spent on a booking to the whole trip. */
export function TripRow({transaction, tripRoomID}: {transaction: Transaction; tripRoomID: string | undefined}) {
    const {translate} = useLocalize();
    const isOfTrip = useComputed(() => isTripRoom(getReport(tripRoomID)), [tripRoomID]);
    // All three must hold: a room ID, a room that is a trip room, and at least one reservation on
    // the receipt. An empty list has length 0 and hides the row like a missing one.
    if (!tripRoomID || !isOfTrip || !transaction.receipt?.reservationList?.length) {
        return null;
    }
    const open = () => Navigation.navigate(ROUTES.TRAVEL_TRIP_SUMMARY.getRoute(tripRoomID, transaction.transactionID, Navigation.getActiveRoute()));
    return <MenuItem title={translate('travel.trip.viewTrip')} icon="Luggage" shouldShowRightIcon onPress={open} />;
}
