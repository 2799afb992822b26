/*
 * Tests the travel pages against a prepared store. Most cases are rows in tables for testPages: a
 * name, the page, the steps to take and what is expected afterwards. The tables spread "common"
 * first and then override what differs, such as the records, the route's parameters or the stored
 * values. The last test renders a page by hand instead, because it has to change the store while
 * the page is open.
 */
import {act, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy, Report, ReservationType} from '@/types';
import {aWorkspace, signInWith, WORKSPACE_ID} from '../../../tests/builders';
import {ADA, BEN} from '../../../tests/builders/people';
import {testPages} from '../../../tests/pages/testPages';
import {renderInApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {DomainSelectorPage, TravelTerms, TravelUpgrade, TripDetailsPage, TripSummaryPage, WorkspaceAddressForTravelPage, WorkspaceTravelPage} from '.';

const {ERROR_ADDITIONAL_VERIFICATION_REQUIRED, ERROR_PERMISSION_DENIED} = CONST.TRAVEL.PROVISIONING;
const {ACCOUNT, COLLECTION, DOVETTA_REPORT_ID, NVP_TRAVEL_SETTINGS, REIMBURSEMENT_ACCOUNT, TRAVEL_PROVISIONING} = KORUNDKEYS;
const {FLIGHT, HOTEL} = CONST.RESERVATION_TYPE;
const DOMAIN = 'mill.example';
const ROOM_ID = '500';

/**
 * textContent joins neighbouring elements without a space. That is why the trip cases below expect
 * a name and "Traveler" in one piece.
 */
const read = () => ({text: document.body.textContent});
const showing = (text: string) => ({text: expect.stringContaining(text)});
/**
 * The given fields come last and win over the defaults. The spread is shallow, so a case that
 * passes an employeeList replaces the whole list, as the one with the role "user" does.
 */
const workspace = (fields: Partial<Policy> = {}) =>
    aWorkspace({isTravelEnabled: true, owner: `ada@${DOMAIN}`, employeeList: {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN}}, ...fields});
/**
 * The records come from a function, so each call builds new objects and no case can change those
 * of another.
 */
const common = {records: () => ({workspaces: [workspace()], people: [ADA, BEN]}), read, params: {domain: DOMAIN}};
const validated = {[ACCOUNT]: {validated: true, primaryLogin: ADA.login}};

describe('what a set-up has come to', () => {
    testPages({...common, others: {[TRAVEL_PROVISIONING]: {spotnanaToken: 'token'}}}, [['done', TravelTerms, [], [], /dismiss/]]);
    testPages({...common, others: {[TRAVEL_PROVISIONING]: {error: ERROR_PERMISSION_DENIED, errors: {1: 'travel.errorMessage'}}}}, [
        ['not allowed', TravelTerms, [], [], /domain-permission\/mill.example/],
    ]);
    // The stored chat ID, 77, has to come back at the end of the address. The "$" makes sure that
    // it ends there, so 770 wouldn't do.
    testPages({...common, others: {...validated, [DOVETTA_REPORT_ID]: '77', [TRAVEL_PROVISIONING]: {error: ERROR_ADDITIONAL_VERIFICATION_REQUIRED}}}, [
        ['to be verified', TravelTerms, ['button Chat with Dovetta'], ['AddComment'], /r\/77$/],
    ]);
});

describe('the workspace', () => {
    testPages({...common, others: validated}, [
        ['begins with travel', WorkspaceTravelPage, ['button Get started'], ['TravelSignupRequest'], ''],
        ['is there already', TravelUpgrade, ['button Got it, thanks'], [], /^back/],
        ['chooses a domain and has no address yet', DomainSelectorPage, [`option ${DOMAIN}`, 'button Continue'], [], /mill.example\/workspace-address/],
    ]);
    // The time of the request is all that differs from "begins with travel" above, so the other
    // text can only come from it.
    testPages({...common, others: {...validated, [NVP_TRAVEL_SETTINGS]: {lastTravelSignupRequestTime: 1}}}, [
        ['waits for our people', WorkspaceTravelPage, [], [], '', showing('Request sent')],
    ]);
    const corpay = {companyStreetAddress: 'Keizersgracht 1', companyCity: 'Amsterdam', companyPostalCode: '1015 CC', companyCountryCode: 'NL'};
    // The bank data carries the ID of the very workspace on the page. The empty street box
    // expected below therefore can't be put down to data of another workspace.
    const told = {...validated, [REIMBURSEMENT_ACCOUNT]: {achData: {policyID: WORKSPACE_ID, corpay}}};
    testPages({...common, params: {domain: DOMAIN, policyID: WORKSPACE_ID}, others: told}, [
        [
            'is asked for its address, also when its bank knows one',
            WorkspaceAddressForTravelPage,
            [() => expect(screen.getByRole('textbox', {name: 'Street address'})).toHaveProperty('value', ''), 'button Save'],
            [],
            '',
        ],
    ]);
    // Ada is the only member and no admin here. She gets the notice instead of the form.
    testPages({...common, records: () => ({workspaces: [workspace({employeeList: {[ADA.login]: {email: ADA.login, role: 'user'}}})], people: [ADA]})}, [
        ['has its address from an admin alone', WorkspaceAddressForTravelPage, [], [], '', showing('Only an admin of mill.example')],
    ]);
});

describe('a trip that only its receipts tell of', () => {
    // The room has no tripData, which leaves the receipts as the only source of bookings.
    const room = {reportID: ROOM_ID, type: 'chat', chatType: CONST.REPORT.CHAT_TYPE.TRIP_ROOM, reportName: 'Chicago', policyID: WORKSPACE_ID} as Report;
    // This links the two ends: the expenses carry reportID 501, and report 501 names the room as
    // its chat. Without it the transactions couldn't be traced to the trip.
    const report = {reportID: '501', type: 'expense', chatReportID: ROOM_ID, policyID: WORKSPACE_ID} as Report;
    const expense = (transactionID: string, type: ReservationType, longName: string, email: string) => ({
        transactionID,
        reportID: '501',
        amount: -100,
        currency: 'USD',
        created: '2026-05-01',
        merchant: longName,
        receipt: {reservationList: [{type, start: {longName, date: '2026-05-09T23:30:00+09:00'}, travelerPersonalInfo: {email}}]},
    });
    const others = {
        [memberKey(COLLECTION.REPORT, ROOM_ID)]: room,
        [memberKey(COLLECTION.REPORT, '501')]: report,
        [memberKey(COLLECTION.TRANSACTION, '1')]: expense('1', HOTEL, 'PARK INN', ADA.login),
        [memberKey(COLLECTION.TRANSACTION, '2')]: expense('2', FLIGHT, 'Haneda', BEN.login),
    };
    // Each receipt holds one reservation and numbers start again at 0 for each transaction, so the
    // index is "0" for the hotel as well as for the flight.
    const open = (transactionID: string) => ({...common, others, params: {reportID: ROOM_ID, transactionID, reservationIndex: '0'}});
    testPages(open('1'), [
        ['shows both', TripSummaryPage, [], [], '', showing('Park Inn')],
        ['opens one', TripSummaryPage, ['button Park Inn'], [], /trip\/1\/0/],
        ['shows the stay', TripDetailsPage, [], [], '', showing(`${ADA.displayName}Traveler`)],
    ]);
    testPages(open('2'), [['shows the flight of somebody else', TripDetailsPage, [], [], '', showing(`${BEN.displayName}Traveler`)]]);
    // No expense has the ID 3. The filter by transaction leaves no entries, and the page isn't
    // allowed.
    testPages(open('3'), [['has nothing else', TripDetailsPage, [], [], '', showing("can't find this page")]]);
});

test('a booking that is open stays open when the one before it is canceled', async () => {
    const stay = (pnrId: string, name: string) => ({pnrId, data: {hotelPnr: {hotelInfo: {name}, checkInDateTime: {iso8601: '2026-05-10T15:00:00+09:00'}}}});
    const [first, second] = [stay('1', 'PARK INN'), stay('2', 'LAKE INN')];
    const key = memberKey(COLLECTION.REPORT, ROOM_ID);
    await signInWith({workspaces: [workspace()], people: [ADA]}, ADA);
    await Korund.set(key, {reportID: ROOM_ID, tripData: {payload: {pnrs: [first, second]}}} as Report);
    // Index "1" means the second stay, as counting starts at 0. The cast lets a plain object stand
    // for a full route.
    const route = {name: 'TravelTripDetails', key: '', params: {reportID: ROOM_ID, transactionID: '0', reservationIndex: '1'}} as never;
    const {unmount} = await renderInApp(<TripDetailsPage route={route} />);
    expect(screen.getByRole('heading', {name: /Lake Inn/})).toBeTruthy();
    // The second stay is now alone in the list and drops from number 1 to 0, while the route still
    // says 1. A search by number would find nothing, so the heading stays only because of the
    // sign.
    await act(() => Korund.merge(key, {tripData: {payload: {pnrs: [second]}}}));
    await settle();
    expect(screen.getByRole('heading', {name: /Lake Inn/})).toBeTruthy();
    // Now the open stay is gone and the other one is back as number 0. The page must not show that
    // one in its place.
    await act(() => Korund.merge(key, {tripData: {payload: {pnrs: [first]}}}));
    await settle();
    // The pattern fits both names, so this rules out the canceled stay and its neighbour alike.
    // queryByRole returns null when nothing fits, where getByRole would throw.
    expect(screen.queryByRole('heading', {name: /Inn/})).toBeNull();
    act(unmount);
});
