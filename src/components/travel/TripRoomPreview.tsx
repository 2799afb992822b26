/*
 * Draws a trip as a card in a chat, with its name, dates, a few reservations, the total and a
 * button to its room. Reservations come from the stored report and the trip's transactions, are
 * reduced to one per shared booking, and are narrowed to those still ahead. The total is taken
 * from the trip's payload if it has one and summed from the transactions otherwise. Pressing the
 * card's ground or the button runs the same open function.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {openReportFromMessage} from '@/libs/actions/Report';
import {toMemberID} from '@/libs/base/toMemberID';
import {getReportName} from '@/libs/model/ReportUtils';
import {
    formatAirportInfo,
    formatPlaceTime,
    getInstant,
    getReservationName,
    getReservationsFromTripReport,
    getTripDates,
    getTripReservationIcon,
    getTripTotal,
    type ReservationListEntry,
} from '@/libs/model/TripReservationUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import type {ReportAction, Reservation} from '@/types';
import {useTripTransactions} from './useTripTransactions';

const {FLIGHT, TRAIN} = CONST.RESERVATION_TYPE;
const ICONS = ['Bed', 'CarWithKey', 'Luggage', 'Plane', 'Train'] as const;
/**
 * Limits the rows on the card. What is left over appears as a count below them.
 */
const MOST_ROWS = 3;
/** A trip's rows are lower than those of a report. */
const CARD = {minHeight: 0};

/**
 * A smaller relative of ReservationView: single lines, no traveler or code, and nothing to press,
 * since the card around it handles that.
 */
function CompactReservation({reservation}: {reservation: Reservation}) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {end, start, type} = reservation;
    // The short name wins because there is one line to fit in. An empty short name falls back to
    // the formatted place too, as does a missing one.
    const [from, to] = [start, end].map((place) => place?.shortName || formatAirportInfo(place).trim());
    const way = from && to ? translate('travel.reservation.way', {from, to}) : from || to;
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <Icon src={getTripReservationIcon(icons, type)} fill={theme.icon} />
            <View style={styles.flex1}>
                <Text numberOfLines={1} style={styles.textStrong}>
                    {type === FLIGHT || type === TRAIN ? way : getReservationName(reservation)}
                </Text>
                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                    {formatPlaceTime(start?.date)}
                </Text>
            </View>
        </View>
    );
}

/** Whoever travels together has the same flights. One of each is enough for a card. */
function withoutCompanions(entries: readonly ReservationListEntry[]): ReservationListEntry[] {
    // Keeps the first entry of each kind and the order of the rest, so the rows follow the order
    // of the list passed in.
    const seen = new Set<string>();
    return entries.filter(({reservation: {reservationID, route, start, type}}) => {
        // Two entries count as the same if ID, type, start date and airline code all agree; the
        // traveler is left out on purpose of the comparison. Two people on one flight thus give
        // one row, while the return flight on another date stays. Missing values join as empty
        // text, so entries without an ID are still compared by the other three.
        const sign = [reservationID, type, start?.date, route?.airlineCode].join(' ');
        const isNew = !seen.has(sign);
        seen.add(sign);
        return isNew;
    });
}

/** The card of a trip in a chat: what comes next, and the way to its room. */
export function TripRoomPreview({action}: {action: ReportAction}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    // React calls Date.now once, at the first render. The moment then stays fixed, so rows don't
    // drop off the card on a later render while somebody is looking at it.
    const [openedAt] = useState(Date.now);
    const reportID = action.childReportID;
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    const transactions = useTripTransactions(reportID);
    const name = useComputed(() => getReportName(report), [report]);
    // A payload settles the matter: if its total is zero, the card shows no total and the
    // transactions are not consulted. An empty string hides the total's label as well.
    const total = useComputed(() => {
        if (report?.tripData?.payload) {
            const {currency, totalDisplaySpend} = getTripTotal(report);
            return totalDisplaySpend ? convertToDisplayString(totalDisplaySpend, currency) : '';
        }
        // Amounts are added without their sign, so -12000 and 5000 in one currency give 17000, not
        // -7000. Without transactions first is undefined and the result is an empty string, as it
        // is for mixed currencies.
        const [first] = transactions;
        // Amounts of several currencies have no sum.
        return first && transactions.every(({currency}) => currency === first.currency)
            ? convertToDisplayString(
                  transactions.reduce((sum, {amount}) => sum + Math.abs(amount), 0),
                  first.currency,
              )
            : '';
    }, [report, transactions]);

    // Companions are removed before anything is counted, so the number of further bookings doesn't
    // include the same flight once per traveler.
    const entries = withoutCompanions(getReservationsFromTripReport(report, transactions));
    // The end date counts before the start date, so a hotel stay that began yesterday and ends
    // tomorrow is still ahead. An entry whose date gives no finite instant is left out here, but
    // remains in entries.
    const ahead = entries.filter(({reservation: {end, start}}) => {
        const instant = getInstant(end?.date || start?.date);
        return Number.isFinite(instant) && instant >= openedAt;
    });
    // When nothing is ahead, the card falls back to the whole list, so a past trip still shows its
    // first bookings.
    const shown = (ahead.length > 0 ? ahead : entries).slice(0, MOST_ROWS);
    // Measured against all entries, past ones included. Of 5 entries with 2 ahead, 2 are shown and
    // 3 counted as more; with 4 ahead, 3 are shown and 2 counted.
    const hiddenCount = entries.length - shown.length;
    // Does nothing without a report ID, or while the message menu is opening, so a long press on
    // the card doesn't also open the room.
    const open = () => {
        if (reportID && !contextMenuRef.current?.isContextMenuOpening) {
            openReportFromMessage(reportID);
        }
    };

    // The layers depend on their order. The pressable fills the card and lies beneath the rest;
    // the texts above it let the pointer through, and in the foot only the button takes it.
    // Without those pointerEvents settings a press on a text would not reach the ground. The
    // report's pending action is passed on only while the message has none of its own.
    return (
        <OfflineWithFeedback pendingAction={action.pendingAction ? undefined : report?.pendingAction} shouldHideOnDelete={false}>
            <View testID="TripRoomPreview" style={[styles.reportCard, CARD]}>
                {/* The card's ground takes the pointer. Keyboard and screen reader have the button for that. */}
                <PressableWithoutFeedback accessible={false} aria-hidden style={StyleSheet.absoluteFill} onPress={open} onLongPress={showMenu} />
                <View pointerEvents="none" style={styles.gap3}>
                    <View>
                        <Text numberOfLines={2} style={styles.textHeadline}>
                            {name}
                        </Text>
                        <Text style={styles.textLabelSupporting}>{getTripDates(report, entries)}</Text>
                    </View>
                    {shown.map(({reservation, sequenceIndex, transactionID}) => (
                        <CompactReservation key={`${transactionID}-${sequenceIndex}`} reservation={reservation} />
                    ))}
                    {entries.length === 0 && <Text style={styles.textLabelSupporting}>{translate('travel.trip.emptyTitle')}</Text>}
                    {hiddenCount > 0 && <Text style={styles.textLabelSupporting}>{translate('travel.trip.moreBookings', {count: hiddenCount})}</Text>}
                </View>
                <View pointerEvents="box-none" style={styles.reportCardFoot}>
                    <View pointerEvents="none">
                        {!!total && (
                            <>
                                <Text style={styles.textLabelSupporting}>{translate('common.total')}</Text>
                                <Text style={[styles.textStrong, styles.textTabular]}>{total}</Text>
                            </>
                        )}
                    </View>
                    <Button small success text={translate('travel.trip.viewTrip')} onPress={open} />
                </View>
            </View>
        </OfflineWithFeedback>
    );
}
