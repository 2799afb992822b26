/*
 * Shows the parts of the distance and split expense pages with made-up data. Stops turns a list of
 * places into a waypoint collection and draws a row for each, TRIP feeds the footer beneath such a
 * list, and Parts runs the split list by amount or by percentage. Only Parts keeps state, so
 * typing there changes its rows, while the other handlers do nothing.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DistanceRequestFooter} from '@/pages/expenseFlow/distance/DistanceRequestFooter';
import {DistanceRequestRenderItem} from '@/pages/expenseFlow/distance/DistanceRequestRenderItem';
import {SplitAmountList, SplitPercentageList} from '@/pages/expenseFlow/splitExpense/SplitList';
import type {SplitRow} from '@/pages/expenseFlow/splitExpense/types';
import type {Waypoint, WaypointCollection} from '@/types';
import {anExpense} from '../../tests/builders';
import type {Family} from '../types';

const nothing = () => {};

/**
 * Keys come from the position, so stops(STUDIO, PARK) gives waypoint0 and waypoint1. The same
 * place given twice therefore stays two entries, which the example with a repeated stop relies on.
 */
const stops = (...places: Waypoint[]): WaypointCollection => Object.fromEntries(places.map((place, index) => [`waypoint${index}`, place]));

const STUDIO = {name: 'Larkspur Studio', address: '12 Canal Street, New York, NY, USA', lat: 40.7174, lng: -73.9996};
const PARK = {name: 'Central Park', address: '830 Fifth Avenue, New York, NY, USA', lat: 40.7678, lng: -73.9718};
/**
 * This place has an address but no name and no coordinates, unlike the two above.
 */
const TYPED = {address: 'The old harbour office behind the fish market, Pier Nine, San Francisco, CA, USA'};

/**
 * takenUp and repeated are positions in places, counted from 0: repeated={1} marks the second
 * stop.
 */
type StopsProps = {places: Waypoint[]; takenUp?: number; repeated?: number};

/**
 * Object.keys returns these keys in the order they were added, so index matches the position in
 * places. When takenUp or repeated is left out, no index equals undefined and no row is marked.
 */
function Stops({places, takenUp, repeated}: StopsProps) {
    const waypoints = stops(...places);
    return (
        <View style={{marginHorizontal: -20}}>
            {Object.keys(waypoints).map((key, index) => (
                <DistanceRequestRenderItem
                    key={key}
                    waypoints={waypoints}
                    getIndex={() => index}
                    onPress={nothing}
                    isActive={index === takenUp}
                    errorText={index === repeated ? 'Please remove duplicate waypoints.' : undefined}
                />
            ))}
        </View>
    );
}

/**
 * Builds one row of a split. The figures belong together: 5000 is 25 percent of 20000. The place
 * also becomes both keys, so each part in a list needs its own number. The given fields come last
 * and replace the defaults.
 */
const part = (place: number, fields: Partial<SplitRow> = {}): SplitRow => ({
    transactionID: `${place}`,
    keyForList: `${place}`,
    place,
    created: '2026-03-01',
    headerText: 'Mar 1 • Cash',
    merchant: 'Hotel Tejo',
    detailsText: 'Travel',
    amount: 5000,
    originalAmount: 20_000,
    percentage: 25,
    currency: 'USD',
    isSelected: false,
    isEditable: true,
    statusNum: 0,
    reportID: '1',
    ...fields,
});

/**
 * One plain row, one selected with long texts, one that can't be edited and one in error. The last
 * has an amount of 0, which is what the message in Parts speaks of.
 */
const PARTS = [
    part(1),
    part(2, {isSelected: true, headerText: 'Mar 2 • Cash', detailsText: 'Breakfast for the whole crew, and the room • Travel: Lodging • Lisbon'}),
    part(3, {isEditable: false, headerText: 'Mar 3 • Cash • Approved'}),
    part(4, {amount: 0, percentage: 0, merchant: '', detailsText: '', hasError: true}),
];

function Parts({isByPercentage = false}) {
    // The capital letter matters: JSX would read a lowercase name as a built-in element instead of
    // this variable.
    const List = isByPercentage ? SplitPercentageList : SplitAmountList;
    // Both examples start from the same PARTS. Changes go into new arrays and row objects, so
    // neither example alters the shared constant.
    const [rows, setRows] = useState(PARTS);
    // Amounts are stored in hundredths and percentages as typed: "75" becomes 7500 in the list by
    // amount and 75 in the list by percentage. Only the row with the matching ID is replaced, and
    // only that one figure in it.
    const type = (rowID: string, text: string) =>
        setRows(
            rows.map((row) => (row.transactionID === rowID ? {...row, ...(isByPercentage ? {percentage: Number(text)} : {amount: Number(text) * 100})} : row)),
        );
    return (
        <View style={{height: 440, marginHorizontal: -20}}>
            <List
                rows={rows}
                onSelectRow={nothing}
                onSplitExpenseValueChange={type}
                listFooterContent={null}
                message={{text: 'Each split needs an amount other than zero.', isError: true}}
                onSave={nothing}
            />
        </View>
    );
}

/**
 * The coordinates list longitude before latitude, the reverse of the order in STUDIO and PARK.
 * Swapping them would move the points to another part of the world. The waypoints and the route
 * describe the same two places, so change them together.
 */
const TRIP = anExpense(undefined, {
    comment: {waypoints: stops(STUDIO, PARK)},
    routes: {
        route0: {
            distance: 6070,
            geometry: {
                coordinates: [
                    [STUDIO.lng, STUDIO.lat],
                    [PARK.lng, PARK.lat],
                ],
            },
        },
    },
});

export const tripsAndSplits: Family = {
    name: 'TripsAndSplits',
    examples: [
        {name: 'Stops that are still open', render: () => <Stops places={[{}, {}]} />},
        {name: 'Stops, one taken up', render: () => <Stops places={[STUDIO, PARK, TYPED]} takenUp={1} />},
        {name: 'A stop twice', render: () => <Stops places={[STUDIO, STUDIO, PARK]} repeated={1} />},
        {
            name: 'Beneath the stops',
            // The footer gets a fixed height to fill, as it stands here without the page around
            // it.
            render: () => (
                <View style={{height: 400, marginHorizontal: -20}}>
                    <DistanceRequestFooter transaction={TRIP} unit={CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES} navigateToWaypointEditPage={nothing} />
                </View>
            ),
        },
        {name: 'Parts by amount', render: () => <Parts />},
        {name: 'Parts by percentage', render: () => <Parts isByPercentage />},
    ],
};
