/*
 * Fills the demo with people who travel: a workspace of architects with one trip ahead and one
 * behind, a second workspace for bridges, and a trip for the festival. `addTrips` is the entry
 * point: it lets three people join, creates both workspaces, writes the architects' trips through
 * Lucia's records and then leaves the festival to `addFestivalTrip`. Workspaces and members come
 * first, since a trip is booked in a policy. `day` and `ago` count back from now, so a negative
 * number of days lies in the future.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {ReportAction, Reservation} from '@/types';
import {bookSampleTrip} from '../../outside/travelSite';
import {createID} from '../../records/builders';
import {addTrip, listTripTransactions} from '../../records/reports/trips';
import {addMembers, createWorkspace, type Person} from '../../records/workspaces/workspace';
import {takeDemoSteps} from '../expenses';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';
import {join} from './coding';

const {POLICY, REPORT} = KORUNDKEYS.COLLECTION;
const {CAR, FLIGHT, HOTEL} = CONST.RESERVATION_TYPE;

export const ARCHITECTS_ID = 'F3E9211100F60718';
/** Travel is switched on there, and nobody has accepted the terms yet. Its admins come from two companies. */
export const BRIDGE_ID = 'F3E9211200F60718';
export const TRIP_PEOPLE = {
    /** Runs both workspaces. */
    amara: 'amara@fernhill.example',
    victor: 'victor@stonebridge.example',
    /** Is on the road most of the time. */
    lucia: 'lucia@fernhill.example',
} as const;

/**
 * Looked up by the merchant of a booked expense; one that is not listed falls back to plain
 * 'Travel' in `addFestivalTrip`.
 */
const CATEGORIES: Readonly<Record<string, string>> = {'Atlantic Air': 'Travel: Flights', 'Harbour View Hotels': 'Travel: Lodging'};

/** Booked before there was a travel site: only the receipts tell of it, and not everything. */
function listOldReservations(day: (daysAgo: number) => string): {merchant: string; amount: number; reservations: Reservation[]}[] {
    // Made once and shared by both flights, which makes them two legs of one reservation, told
    // apart by `legId` 0 and 1. The hotel and the car each get an ID of their own.
    const reservationID = createID();
    const flight = (legId: number, date: string, from: string, to: string): Reservation => ({
        type: FLIGHT,
        legId,
        reservationID,
        start: {date, shortName: from},
        end: {shortName: to},
        confirmations: [{name: 'Confirmation Number', value: 'PL90QX'}],
        company: {longName: 'Prairie Wings'},
    });
    // The flights leave 40 and 38 days ago, each with the offset of its own airport. The hotel has
    // no end and the car no dates at all, so code that shows them must cope without `start` or
    // `end`.
    return [
        {
            merchant: 'Prairie Wings',
            amount: 31_840,
            reservations: [flight(0, `${day(40)}T07:20:00-05:00`, 'JFK', 'ORD'), flight(1, `${day(38)}T19:45:00-06:00`, 'ORD', 'JFK')],
        },
        {
            merchant: 'Lakeshore Inn',
            amount: 27_400,
            reservations: [{type: HOTEL, reservationID: createID(), start: {date: day(40), longName: 'Lakeshore Inn'}}],
        },
        {merchant: 'Tagus Cars', amount: 6200, reservations: [{type: CAR, reservationID: createID(), vendor: 'Tagus Cars'}]},
    ];
}

/** Priya flies to the festival in Lisbon. She has been paid back already, and can see all bookings. */
function addFestivalTrip({ago, day, festival, people: {maya, priya, tomas}, records, services: {store}}: Stage): void {
    const {ACTIONS, NOTIFICATION_PREFERENCE, STATE_NUM, STATUS_NUM} = CONST.REPORT;
    const own = records.as(priya.accountID);
    // Has to come before the booking: `bookSampleTrip` is given the policy from the store, with
    // travel switched on, and takes the stage's `festival` only if the store has none.
    records.merge(memberKey(POLICY, festival.id), {
        isTravelEnabled: true,
        travelSettings: {hasAcceptedTerms: true, spotnanaCompanyID: `company-${festival.id}`},
    });
    const traveler = {accountID: priya.accountID, email: priya.login, given: 'Priya', family: 'Raman'};
    const room = bookSampleTrip(
        own,
        store.getPolicy(festival.id) ?? festival,
        {key: 'lisbon', startDay: day(-8), travelers: [traveler]},
        ago(16 * DAY_MINUTES),
    );
    const step = (by: Person, daysAgo: number, actionName: ReportAction['actionName']) => ({by: by.accountID, at: ago(daysAgo * DAY_MINUTES), actionName});
    // Forwarding leaves a report in this same state; what changes is whom it waits for.
    const submitted = {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
    const quiet = {notificationPreference: NOTIFICATION_PREFERENCE.HIDDEN};
    // The steps run once for each transaction, so a booking needs a report to itself; two on one
    // report would take it through the four steps twice.
    for (const transactionID of listTripTransactions(own, room?.reportID ?? '')) {
        const {merchant = '', reportID = ''} = store.getTransaction(transactionID) ?? {};
        // The tag joins region, city and venue by colons, in the order of the festival's tag
        // lists; the venue's filter `^Europe:Lisbon$` fits the two before it.
        own.mergeExpense(transactionID, {tag: 'Europe:Lisbon:Old Tram Depot', category: CATEGORIES[merchant] ?? 'Travel'});
        // Maya is the manager wherever a step names none. The first step names Tomas, so the
        // report waits for him until he forwards it 14 days ago. The booking, 16 days ago, lies
        // before all of them.
        takeDemoSteps(own, reportID, maya.accountID, [
            {...step(priya, 15, ACTIONS.TYPE.SUBMITTED), ...submitted, managerID: tomas.accountID},
            {...step(tomas, 14, ACTIONS.TYPE.FORWARDED), ...submitted},
            {...step(maya, 13, ACTIONS.TYPE.APPROVED), stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
            {...step(maya, 12, ACTIONS.TYPE.MARKED_REIMBURSED), stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.REIMBURSED},
        ]);
        // Three more rows in the inboxes of those who have approved them would only be in the way.
        records.merge(memberKey(REPORT, reportID), {participants: {[maya.accountID]: quiet, [tomas.accountID]: quiet}});
    }
}

/** Architects who travel: a trip for two that lies ahead, and one that is over. */
export const addTrips: DemoArea = (stage) => {
    const {ago, day, records, services} = stage;
    const amara = join(stage, TRIP_PEOPLE.amara, 'Amara', 'Diallo');
    const victor = join(stage, TRIP_PEOPLE.victor, 'Victor', 'Hale');
    const lucia = join(stage, TRIP_PEOPLE.lucia, 'Lucia', 'Ferro');
    const [own, hers] = [records.as(amara.accountID), records.as(lucia.accountID)];
    // Older than what happens in the workspaces: the past trip is added 45 days ago, and its first
    // flight leaves 40 days ago.
    const created = ago(50 * DAY_MINUTES);
    const address = {addressStreet: '12 Orchard Street\n', city: 'New York', state: 'NY', zipCode: '10002', country: CONST.COUNTRY.US};

    const architects = createWorkspace(own, {policyID: ARCHITECTS_ID, name: 'Fernhill Architects', currency: CONST.CURRENCY.USD, owner: amara}, created);
    addMembers(own, architects, [lucia], created);
    own.merge(memberKey(POLICY, ARCHITECTS_ID), {
        address,
        isTravelEnabled: true,
        travelSettings: {hasAcceptedTerms: true, spotnanaCompanyID: `company-${ARCHITECTS_ID}`},
    });
    const bridge = createWorkspace(own, {policyID: BRIDGE_ID, name: 'River Bridge', currency: CONST.CURRENCY.USD, owner: amara}, created);
    addMembers(own, bridge, [{...victor, role: CONST.POLICY.ROLE.ADMIN}], created);
    own.merge(memberKey(POLICY, BRIDGE_ID), {isTravelEnabled: true});
    for (const [{accountID}, policyID] of [
        [amara, ARCHITECTS_ID],
        [lucia, ARCHITECTS_ID],
        [victor, BRIDGE_ID],
    ] as const) {
        records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, policyID, accountID);
    }

    addTrip(hers, architects, {name: 'Chicago', purchases: listOldReservations(day)}, ago(45 * DAY_MINUTES));
    // The names are read back from the store, so both must have joined by now.
    const travelers = [lucia, amara].map(({accountID, login: email}) => {
        const {firstName = '', lastName = ''} = services.store.getDetails(accountID);
        return {accountID, email, given: firstName, family: lastName};
    });
    bookSampleTrip(hers, architects, {key: 'lisbon', startDay: day(-9), travelers}, ago(3 * DAY_MINUTES));
    addFestivalTrip(stage);
};
