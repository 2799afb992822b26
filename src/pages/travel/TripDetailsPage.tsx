/*
 * Shows one booking of a trip: a heading, the traveler, rows of details and a button to the travel
 * site. The transaction and the index in the route pick an entry from the trip's reservations.
 * Once one is found, the page follows a sign made of the booking's own fields, so that a new
 * numbering doesn't swap the booking under the reader. Entries with the same reservation ID and
 * traveler then supply the title, the reservation and the one before it. Without a matching entry
 * the layout gets isAllowed false and nothing is rendered inside.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useTravelSite, useTripTransactions} from '@/components/travel';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {getBookingTitle, getReservationDetailsFromSequence, getReservationsFromTripReport, type ReservationListEntry} from '@/libs/model/TripReservationUtils';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import type {ScreenRoute} from '@/libs/Navigation';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import type {SCREENS} from '@/SCREENS';
import {LedgerraIcons} from '@/styles';
import type {Reservation} from '@/types';
import {listReservationRows} from './reservationRows';

/**
 * The list lives outside the component, so the hook gets the same array on each render, and "as
 * const" keeps the names as literal types.
 */
const ICONS = ['Bed', 'CarWithKey', 'Luggage', 'NewWindow', 'Plane', 'Train'] as const;

/** What an entry keeps when others are canceled or moved. Its number changes then. */
const getSign = ({reservation: {legId, reservationID, travelerPersonalInfo, type}, reservationIndex}: ReservationListEntry) =>
    [reservationID, type, legId, reservationIndex, travelerPersonalInfo?.email].join(' ');

/** The traveler's own part of a booking: what comes before a flight is not a colleague's. */
const isOfSameTraveler = (one: Reservation, other: Reservation | undefined) =>
    one.reservationID === other?.reservationID && one.travelerPersonalInfo?.email === other?.travelerPersonalInfo?.email;

function Traveler({reservation: {travelerPersonalInfo: traveler}}: {reservation: Reservation}) {
    const {translate} = useLocalize();
    // Without an email there is nothing to look up by. The person is then undefined, and the name
    // and the picture fall back on the booking and the default avatar.
    const person = useComputed(() => (traveler?.email ? getPersonalDetailByLogin(traveler.email) : undefined), [traveler?.email]);
    // With || an empty display name is passed over too, which ?? would keep. If all three are
    // missing, the "!!" below turns the result into false, because React Native fails on a bare
    // empty string outside a Text.
    const name = person?.displayName || traveler?.name || traveler?.email;
    return (
        !!name && (
            <MenuItem
                title={name}
                description={translate('travel.reservation.traveler')}
                icon={person ? getAvatar({avatarSource: person.avatar, accountID: person.accountID}) : LedgerraIcons.FallbackAvatar}
                iconType={CONST.ICON_TYPE_AVATAR}
                avatarID={person?.accountID}
                interactive={false}
            />
        )
    );
}

/** One flight, stay, car or ride. */
export function TripDetailsPage({route}: {route: ScreenRoute<typeof SCREENS.TRAVEL.TRIP_DETAILS>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {problem, openSite} = useTravelSite();
    const {backTo, reportID, reservationIndex, transactionID = ''} = route.params;
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(reportID)));
    const transactions = useTripTransactions(reportID);
    // Numbers are unique within a transaction.
    const numbered = getReservationsFromTripReport(report, transactions).filter((entry) => entry.transactionID === transactionID);
    // The index may arrive as text, and "0" has to become 0 before === can match it. Text that is
    // no number becomes NaN, which equals nothing, so no entry is opened.
    const opened = numbered.find(({sequenceIndex}) => sequenceIndex === Number(reservationIndex));
    // useState takes its argument only at the first render. Later renumbering therefore leaves the
    // sign as it was.
    const [sign, setSign] = useState(opened && getSign(opened));
    // The report may still be loading at the first render, so the sign is caught up on here.
    // Setting state while rendering makes React render again at once, and the check for undefined
    // keeps that from looping, since getSign returns a string.
    if (sign === undefined && opened) {
        setSign(getSign(opened));
    }
    // As soon as there is a sign, the number in the route no longer counts. If number 1 is open
    // and number 0 is canceled, the open one becomes number 0: "opened" is now undefined, but the
    // sign still finds it. If the open booking itself goes, the result is undefined and not its
    // neighbour.
    const shown = sign === undefined ? opened : numbered.find((entry) => getSign(entry) === sign);
    const entries = numbered.filter((entry) => isOfSameTraveler(entry.reservation, shown?.reservation));
    // The check on "shown" matters: with nothing shown, an entry lacking both ID and email would
    // pass the filter above, as undefined equals undefined. Entries keep their sequenceIndex
    // through that filter, so the number passed here isn't a position in the shortened list.
    const {prevReservation, reservation, reservationIcon} = getReservationDetailsFromSequence(icons, shown ? entries : [], shown?.sequenceIndex ?? 0);

    return (
        <ConnectionLayout
            testID="TripDetailsPage"
            title={translate(`travel.reservation.${reservation?.type ?? 'other'}`)}
            backTo={backTo}
            isAllowed={!!reservation}
        >
            {!!reservation && (
                <>
                    <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.ph5, styles.pb3]}>
                        {getBookingTitle(entries)}
                    </Text>
                    <Traveler reservation={reservation} />
                    {listReservationRows(reservation, prevReservation).map(({label, value, isCopyable}) => (
                        <MenuItemWithTopDescription
                            key={label}
                            description={translate(`travel.reservation.${label}`)}
                            title={value}
                            numberOfLinesTitle={0}
                            interactive={false}
                            copyable={isCopyable}
                            copyValue={isCopyable ? value : undefined}
                        />
                    ))}
                    <MenuItem
                        title={translate('travel.reservation.changeBooking')}
                        icon={reservationIcon}
                        iconRight={icons.NewWindow}
                        shouldShowRightIcon
                        onPress={() => openSite(report?.policyID, `/trips/${report?.tripData?.tripID ?? ''}`)}
                    />
                    <View style={styles.ph5}>
                        <FormHelpMessage message={problem && translate(problem)} />
                    </View>
                </>
            )}
        </ConnectionLayout>
    );
}
