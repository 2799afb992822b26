/*
 * Shows one reservation of a trip as a menu row with its time, a title, an optional traveler and a
 * second line with code or detail. Flights and trains are titled by their way from start to end,
 * other kinds by the reservation's name. The same strings feed the visible lines and the label for
 * a screen reader. A press opens the details page, addressed by trip room, transaction and
 * position.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {
    formatAirportInfo,
    formatPlaceTime,
    getReservationDetailText,
    getReservationName,
    getTravelerTitle,
    getTripReservationCode,
    getTripReservationIcon,
} from '@/libs/model/TripReservationUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Reservation} from '@/types';

const {FLIGHT, TRAIN} = CONST.RESERVATION_TYPE;
/**
 * One list serves both components below: the arrow is for WayTitle, the others are for the icon of
 * the row.
 */
const ICONS = ['ArrowRightLong', 'Bed', 'CarWithKey', 'Luggage', 'Plane', 'Train'] as const;

/** The line under the name of what was booked: the code, and whose it is or where. */
function getSecondLine(reservation: Reservation): string {
    // With both code and detail, the formatted code comes first and the detail is appended
    // directly, so nothing is put between them here. With just one of them, that one is shown
    // bare: a value of 'ABC123' without detail gives 'ABC123'. With neither the result is an empty
    // string and the row leaves the line out.
    const [code = '', detail] = [reservation.confirmations?.[0]?.value, getReservationDetailText(reservation)];
    return code && detail ? getTripReservationCode(reservation) + detail : code || detail;
}

/** From where to where, with an arrow between them on a wide window. */
function WayTitle({start, end}: {start: string; end: string}) {
    // Both names may shrink, so long ones give way inside the row and leave the arrow its place.
    const styles = useThemeStyles();
    const theme = useTheme();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <Text style={[styles.textStrong, styles.flexShrink1]}>{start}</Text>
            <Icon small src={icons.ArrowRightLong} fill={theme.icon} />
            <Text style={[styles.textStrong, styles.flexShrink1]}>{end}</Text>
        </View>
    );
}

type ReservationViewProps = {
    reservation: Reservation;
    transactionID: string;
    /**
     * May be missing. The route then gets an empty string in its place.
     */
    tripRoomReportID: string | undefined;
    /**
     * Tells reservations of one transaction apart, and goes into the route as text.
     */
    sequenceIndex: number;
    /** Tells that the row opens something. */
    shouldShowArrowIcon?: boolean;
    /** The icon stands in the middle of the lines, not beside the first. */
    shouldCenterIcon?: boolean;
    /** Others have the same flight. */
    shouldShowTraveler?: boolean;
};

/** One thing that was booked. It opens its details. */
export function ReservationView({
    reservation,
    transactionID,
    tripRoomReportID,
    sequenceIndex,
    shouldShowArrowIcon = true,
    shouldCenterIcon = false,
    shouldShowTraveler = false,
}: ReservationViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {end, start, type} = reservation;
    // Decides three things below: how the row is titled, whether the title may wrap, and whether
    // the second line carries the test ID for an address.
    const isWay = type === FLIGHT || type === TRAIN;
    // Trimmed, so a place that formats to mere spaces counts as missing in the next line.
    const [from, to] = [start, end].map((place) => formatAirportInfo(place).trim());
    // With 'Rome' and 'Oslo' the translated phrase joins both. With one end known, that place
    // stands alone, and with none the title is empty.
    const way = from && to ? translate('travel.reservation.way', {from, to}) : from || to;
    const name = isWay ? way : getReservationName(reservation);
    const [time, secondLine] = [formatPlaceTime(start?.date), getSecondLine(reservation)];
    // Stays empty unless the caller asks for it. An empty traveler disappears from both the lines
    // and the spoken label.
    const traveler = useComputed(() => (shouldShowTraveler ? getTravelerTitle(reservation) : ''), [shouldShowTraveler, reservation]);
    // The current route goes along as the last argument and is read at the press, so it names the
    // page the user is on at that moment.
    const open = () =>
        Navigation.navigate(ROUTES.TRAVEL_TRIP_DETAILS.getRoute(tripRoomReportID ?? '', transactionID, String(sequenceIndex), Navigation.getActiveRoute()));

    // The label always uses the joined name, even when WayTitle draws the two ends with an arrow,
    // because an icon between two texts says nothing to a screen reader. WayTitle needs both ends
    // and a wide layout; otherwise the name is a single text. A way may wrap over several lines,
    // while other names are cut after one. An uncentered icon is aligned with the top of the
    // lines.
    return (
        <MenuItemWithTopDescription
            accessibilityLabel={[name, time, traveler, secondLine].filter(Boolean).join(', ')}
            description={time}
            titleComponent={
                <View style={styles.gap0Half}>
                    {isWay && from && to && !shouldUseNarrowLayout ? (
                        <WayTitle start={from} end={to} />
                    ) : (
                        <Text numberOfLines={isWay ? undefined : 1} style={styles.textStrong}>
                            {name}
                        </Text>
                    )}
                    {!!traveler && <Text style={styles.textLabelSupporting}>{traveler}</Text>}
                    {!!secondLine && (
                        <Text testID={isWay ? undefined : CONST.RESERVATION_ADDRESS_TEST_ID} style={styles.textLabelSupporting}>
                            {secondLine}
                        </Text>
                    )}
                </View>
            }
            icon={getTripReservationIcon(icons, type)}
            iconStyles={!shouldCenterIcon && styles.alignSelfStart}
            shouldShowRightIcon={shouldShowArrowIcon}
            onPress={open}
            onSecondaryInteraction={() => {}}
        />
    );
}
