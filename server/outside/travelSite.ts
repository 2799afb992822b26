/*
 * Plays the travel site on which a member of a workspace books, delays and cancels sample trips. A
 * sealed token names the workspace and the account; it arrives in the address, goes along in each
 * form as a hidden field, and is read anew on every request. Opening the page shows a trip that
 * the account can see, or else the booking form. A sent form ends up in answer, which makes its
 * changes through the visit's change function. Every change rebuilds the trip's whole payload, so
 * that totals and bookings agree.
 */
import {getReservationsFromTripReport} from '@/libs/model/TripReservationUtils/facts/reservations';
import type {Policy, Report, SpotnanaPNR, SpotnanaTripPayload} from '@/types';
import {cancelPurchase} from '../commands/travel/cancelPurchase';
import {buildPage} from '../dev/page';
import {createID, escapeHTML} from '../records/builders';
import type {Records} from '../records/Records';
import {addTrip, changeTrip, type TripPurchase} from '../records/reports/trips';
import type {Services} from '../Services';
import {readWorkspaceVisit, sealWorkspaceVisit} from './addressTokens';
import {buildPayload, getFare, SAMPLE_TRIPS, type SampleTraveler} from './sampleTrips';
import {type OutsideSystem, readSent, type Visit} from './system';

const PATH = '/dev/travel/auth/code';
const DAY_MS = 24 * 60 * 60 * 1000;
const DAYS_AHEAD = 14;
/**
 * The button and the message to the room say "two hours" in words, so they have to change along
 * with this.
 */
const DELAY_MS = 2 * 60 * 60 * 1000;

/** Signs somebody in on the travel site for a workspace. It may stand in an address. */
export const createTravelToken = (services: Services, policyID: string, accountID: number): string =>
    sealWorkspaceVisit(services, 'travel', policyID, accountID);

/**
 * The word 'travel' has to be the same as in createTravelToken, since it tells what a token was
 * sealed for.
 */
const readToken = (services: Services, token: string) => readWorkspaceVisit(services, 'travel', token);

const STYLE = `fieldset { border: 1px solid var(--line); border-radius: 16px; background: var(--card); margin: 16px 0; padding: 16px; display: grid; gap: 12px; }
legend { font-weight: 700; } label { display: flex; gap: 10px; align-items: baseline; } small { color: var(--soft); display: block; }
input[type=date] { font: inherit; color: inherit; background: var(--ground); border: 1px solid var(--line); border-radius: 8px; padding: 6px 10px; }
button { padding: 10px 18px; border: 1px solid var(--line); border-radius: 20px; background: var(--button); }
button.main { background: var(--main); color: var(--on-main); font-weight: 700; border: 0; width: 100%; padding: 14px 20px; }
.row { display: flex; gap: 8px; flex-wrap: wrap; }`;

/**
 * The day in UTC, which can differ from the day where the visitor is.
 */
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);
const hide = (name: string, value: string) => `<input type="hidden" name="${name}" value="${escapeHTML(value)}">`;
const buildSitePage = (body: string) => ({html: buildPage('Ledgerra Travel', body, STYLE)});

function buildBookingPage(services: Services, token: string): string {
    const choices = Object.entries(SAMPLE_TRIPS).map(
        ([key, {name, offer}], index) =>
            `<label><input type="radio" name="trip" value="${key}" ${index === 0 ? 'checked' : ''}><span>${name}<small>${offer}</small></span></label>`,
    );
    // Days before today cannot be picked, and the form suggests one two weeks ahead: on 2027-03-01
    // that is 2027-03-15.
    const today = services.clock.now();
    return `<h1>Where to?</h1><p class="soft">A stand-in of the local server. You are signed in already.</p>
        <form method="post">${hide('authCode', token)}
        <fieldset><legend>Trip</legend>${choices.join('')}</fieldset>
        <fieldset><legend>First day</legend><input type="date" name="startDay" aria-label="First day" min="${toDay(today)}" value="${toDay(today + DAYS_AHEAD * DAY_MS)}" required></fieldset>
        <button class="main" name="do" value="book">Book trip</button></form>`;
}

/** What a booking is called on a bill. */
function nameSeller({data}: SpotnanaPNR): string {
    // The first name found wins. A stay goes by its chain, 'Harbour View Hotels', and not by the
    // single hotel. The airline comes last because its name stands in the general metadata and not
    // in the flight booking itself.
    const {additionalMetadata, carPnr, hotelPnr, railPnr} = data ?? {};
    return (
        hotelPnr?.hotelInfo?.chainName ??
        carPnr?.carInfo?.vendor?.name ??
        railPnr?.legInfos?.[0]?.vendorName ??
        additionalMetadata?.airlineInfo?.[0]?.airlineName ??
        'Ledgerra Travel'
    );
}

/**
 * Makes one purchase for each booking, in the order of the payload.
 */
export function listPurchases(payload: SpotnanaTripPayload): TripPurchase[] {
    // Reservations are read from the whole payload at once and sorted to their bookings below, by
    // a reservationID equal to the booking's pnrId. The reportID is empty because the trip may
    // have no room yet.
    const reservations = getReservationsFromTripReport({reportID: '', tripData: {payload}}).map(({reservation}) => reservation);
    // Amounts become whole cents here, and rounding removes what adding fractions leaves over: a
    // car for 64 + 14.7 is 7870.
    return (payload.pnrs ?? []).map((pnr) => ({
        merchant: nameSeller(pnr),
        amount: Math.round(getFare(pnr) * 100),
        reservations: reservations.filter(({reservationID}) => reservationID === pnr.pnrId),
    }));
}

/** Books one of the sample trips. */
export function bookSampleTrip(
    records: Records,
    policy: Policy,
    trip: {key: keyof typeof SAMPLE_TRIPS; startDay: string; travelers: SampleTraveler[]},
    now: string,
): Report | undefined {
    const {build, dayCount, name} = SAMPLE_TRIPS[trip.key];
    // The trip is passed on as it is, since it holds the travelers and first day that a builder
    // needs. Without an output currency, buildPayload falls back to US dollars.
    const payload = buildPayload(build(trip), policy.outputCurrency);
    // The first day counts as one of the days, hence the - 1: five days from 2027-03-15 end on
    // 2027-03-19.
    const endDate = toDay(Date.parse(trip.startDay) + (dayCount - 1) * DAY_MS);
    const tripData = {startDate: trip.startDay, endDate, tripID: createID(), payload};
    return addTrip(records, policy, {name, tripData, purchases: listPurchases(payload)}, now);
}

/**
 * Finds only a room of this workspace in which the account is a member, so knowing a trip's ID is
 * not enough. An empty ID finds nothing.
 */
function findTrip(records: Records, policyID: string, tripID: string): Report | undefined {
    return records.store
        .listReportsOfPolicy(policyID)
        .find(({reportID, tripData}) => !!tripID && tripData?.tripID === tripID && records.store.isReportMember(reportID, records.accountID));
}

/**
 * Each booking has a form of its own, so a button sends the ID of just that booking. The delay is
 * offered only for flights, the one kind that delayFirstLeg can change.
 */
function buildTripPage(token: string, {reportName = '', tripData}: Report): string {
    const bookings = (tripData?.payload?.pnrs ?? []).map(
        (pnr) => `<form method="post">${hide('authCode', token)}${hide('tripID', tripData?.tripID ?? '')}${hide('bookingID', pnr.pnrId ?? '')}
            <fieldset><legend>${escapeHTML(nameSeller(pnr))}</legend><div class="row">
            ${pnr.data?.airPnr ? '<button name="do" value="delay">Leave two hours later</button>' : ''}<button name="do" value="cancel">Cancel booking</button></div></fieldset></form>`,
    );
    return `<h1>${escapeHTML(reportName)}</h1><p class="soft">${bookings.length > 0 ? 'Change or cancel what you have booked.' : 'Nothing is booked any more.'}</p>${bookings.join('')}`;
}

/** The same clock at the same place, two hours on. */
function delay(time: {iso8601?: string} | undefined): {iso8601: string} | undefined {
    // The first 19 characters are the local clock and the rest is its offset. The clock is read as
    // if it were UTC and gets its old offset back afterwards, so '2027-03-15T18:35:00-04:00'
    // becomes '2027-03-15T20:35:00-04:00'.
    const [, clock, zone = 'Z'] = /^(.{19})(.*)$/.exec(time?.iso8601 ?? '') ?? [];
    // A missing time, or one too short to hold a full clock, gives undefined.
    return clock ? {iso8601: new Date(Date.parse(`${clock}Z`) + DELAY_MS).toISOString().slice(0, 19) + zone} : undefined;
}

/** All flights of the first way leave later. */
function delayFirstLeg(pnr: SpotnanaPNR): SpotnanaPNR {
    const {airPnr} = pnr.data ?? {};
    // Departures and arrivals move together, so connections and durations stay the same. On the
    // way to Lisbon both flights by way of Madrid shift, while the flight home is returned
    // untouched.
    const legs = airPnr?.legs?.map((leg, index) =>
        index > 0
            ? leg
            : {
                  flights: leg.flights?.map((flight) => ({
                      ...flight,
                      departureDateTime: delay(flight.departureDateTime),
                      arrivalDateTime: delay(flight.arrivalDateTime),
                  })),
              },
    );
    return {...pnr, data: {...pnr.data, airPnr: {...airPnr, legs}}};
}

function changeBooking(records: Records, room: Report, bookingID: string, isCancelled: boolean, now: string): void {
    const bookings = room.tripData?.payload?.pnrs ?? [];
    const booking = bookings.find(({pnrId}) => pnrId === bookingID);
    // Happens when an old page is sent again after the booking was cancelled. Nothing is changed
    // then.
    if (!booking) {
        return;
    }
    const seller = nameSeller(booking);
    // Taken from the present total, so that the rebuilt payload stays in the trip's currency.
    const currency = room.tripData?.payload?.tripPaymentInfo?.totalFare?.currencyCode;
    if (isCancelled) {
        const words = `The booking with ${seller} has been canceled.`;
        // The payload is rebuilt without the booking, which also lowers the total. Afterwards
        // cancelPurchase deals with what was bought, under the same ID and with the same words.
        changeTrip(
            records,
            room,
            buildPayload(
                bookings.filter((one) => one !== booking),
                currency,
            ),
            words,
            now,
        );
        cancelPurchase(records, room, bookingID, words, now);
    } else {
        // Only the chosen booking is replaced, and the others keep their places in the list.
        const changed = bookings.map((one) => (one === booking ? delayFirstLeg(one) : one));
        changeTrip(records, room, buildPayload(changed, currency), `Your flights with ${seller} leave two hours later.`, now);
    }
}

/**
 * Carries out what a form orders and replies with the next page. The token is checked before
 * anything is read or changed, and it alone decides for whom and in which workspace this happens.
 */
function answer(visit: Visit) {
    const {services} = visit;
    const token = readSent(visit, 'authCode');
    const purpose = readToken(services, token);
    if (!purpose) {
        return undefined;
    }
    const {accountID, policyID} = purpose;
    const order = readSent(visit, 'do');
    // Filled in by the work below and read right after it, which relies on change having done the
    // work by the time it returns.
    let page = '';
    visit.change((recordsOf, now) => {
        const records = recordsOf(accountID);
        const policy = records.policy(policyID);
        if (order === 'book') {
            // Anything but 'boston', a missing choice included, books Lisbon, so the key is sure
            // to be in SAMPLE_TRIPS.
            const key = readSent(visit, 'trip') === 'boston' ? 'boston' : 'lisbon';
            // A text that does not look like '2027-03-15' is replaced by the day that the form
            // suggests.
            const startDay = /^\d{4}-\d\d-\d\d$/.exec(readSent(visit, 'startDay'))?.[0] ?? toDay(services.clock.now() + DAYS_AHEAD * DAY_MS);
            // An account without details still gets a traveler: the first name falls back to the
            // display name and then to the login, and the family name may stay empty.
            const {firstName = '', lastName = '', displayName = ''} = records.store.getDetails(accountID) ?? {};
            const email = services.accounts.get(accountID).login;
            bookSampleTrip(records, policy, {key, startDay, travelers: [{accountID, email, given: firstName || displayName || email, family: lastName}]}, now);
            page = '<h1>Booked</h1><p>Your trip is in the app now, with all its bookings. You can close this window.</p>';
            // Leaves only this work and not answer itself, so the page set above is still sent.
            return;
        }
        // The other orders concern a trip that exists already. If the account has no such trip
        // here, page stays empty.
        const room = findTrip(records, policyID, readSent(visit, 'tripID'));
        if (room) {
            changeBooking(records, room, readSent(visit, 'bookingID'), order === 'cancel', now);
            // The room is read again because the one found above may still hold the trip as it was
            // before the change.
            page = buildTripPage(token, records.store.getReport(room.reportID) ?? room);
        }
    });
    // An empty page means that nothing was found to act on, and the reply is then that there is no
    // such page.
    return page ? buildSitePage(page) : undefined;
}

/** Where trips are booked, changed and cancelled. Each trip arrives in the app as a room. */
export const travelSite: OutsideSystem<'needsVerification'> = {
    name: 'travelSite',
    /** A company has to be looked at by people first. */
    troubles: ['needsVerification'],
    pages: [
        {
            path: PATH,
            open: ({change, services, url}) => {
                const token = url.searchParams.get('authCode') ?? '';
                const purpose = readToken(services, token);
                if (!purpose) {
                    return undefined;
                }
                // '/trips/4711' gives '4711'. Any other address, or none, leaves the ID empty, so
                // no room is found and the booking form is shown.
                const [, tripID = ''] = /^\/trips\/(\w+)$/.exec(url.searchParams.get('redirectUrl') ?? '') ?? [];
                let room: Report | undefined;
                // Needed only to get at the account's records; nothing is changed by it.
                change((recordsOf) => {
                    room = findTrip(recordsOf(purpose.accountID), purpose.policyID, tripID);
                });
                return buildSitePage(room ? buildTripPage(token, room) : buildBookingPage(services, token));
            },
            answer,
        },
    ],
};
