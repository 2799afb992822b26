import type {CONST} from '@/CONST';
import type {ValueOf} from './utils';

export type ReservationType = ValueOf<typeof CONST.RESERVATION_TYPE>;

export type ReservationTimeAndPlace = {
    /** ISO 8601, as the clock shows it at the place. */
    date?: string;
    timezoneOffset?: string;
    /** The code of an airport, a station or a hotel chain. */
    shortName?: string;
    longName?: string;
    cityName?: string;
    /** Of a hotel. */
    address?: string;
    /** Where a car is picked up or left. */
    location?: string;
};

/** One thing that was booked: a flight, a stay, a car or a ride on a train. Any field can be missing. */
export type Reservation = {
    type: ReservationType;
    /** The booking that it belongs to. */
    reservationID?: string;
    start?: ReservationTimeAndPlace;
    end?: ReservationTimeAndPlace;
    company?: {shortName?: string; phone?: string; longName?: string};
    route?: {number?: string; airlineCode?: string; class?: string; name?: string};
    /** The way that the flight or ride is a part of: there, or back. */
    legId?: number;
    confirmations?: Array<{name?: string; value?: string}>;
    arrivalGate?: string;
    seatNumber?: string;
    coachNumber?: string;
    /** In seconds; 0 when nobody knows. */
    duration?: number;
    vendor?: string;
    carInfo?: {name?: string; engine?: string};
    numberOfRooms?: number;
    roomClass?: string;
    cancellationPolicy?: string | null;
    cancellationDeadline?: string | null;
    travelerPersonalInfo?: {name?: string; email?: string};
    /** The traveler pays there, not when booking. */
    isPaidAtEnd?: boolean;
};

type ISOText = {iso8601?: string};
type UserID = {id?: string};
type Cancellation = {policy?: string; deadline?: ISOText};

export type SpotnanaAddress = {addressLines?: string[]; postalCode?: string; locality?: string; administrativeArea?: string; regionCode?: string};

export type SpotnanaPersonalInfo = {email?: string; name?: {family1?: string; family2?: string; middle?: string; given?: string}};

export type SpotnanaTraveler = {userId?: UserID; personalInfo?: SpotnanaPersonalInfo};

export type SpotnanaAirTravelerInfo = {
    userId?: UserID;
    tickets?: Array<{flightCoupons?: Array<{legIdx: number; flightIdx: number}>}>;
    booking?: {seats?: Array<{legIdx: number; flightIdx: number; number?: string}>};
};

export type SpotnanaFlight = {
    marketing?: {airlineCode?: string; num?: string};
    origin?: string;
    destination?: string;
    departureDateTime?: ISOText;
    arrivalDateTime?: ISOText;
    cabin?: string;
    vendorConfirmationNumber?: string;
    arrivalGate?: string;
    duration?: ISOText;
};

type RailStation = {name?: string; code?: string; cityName?: string};

export type SpotnanaRailLeg = {
    departAt?: ISOText;
    arriveAt?: ISOText;
    originInfo?: RailStation;
    destinationInfo?: RailStation;
    vehicle?: {carrierName?: string; timetableId?: string};
    duration?: ISOText;
    ticketNumber?: string;
    vendorName?: string;
    allocatedSpaces?: Array<{coachNumber?: string; seatNumber?: string}>;
};

/** A booking at the provider. Amounts are in whole units. */
export type SpotnanaPNR = {
    pnrId?: string;
    data?: {
        pnrTravelers?: SpotnanaTraveler[];
        totalFareAmount?: {base?: {amount?: number; currencyCode?: string}; tax?: {amount?: number}};
        additionalMetadata?: {
            airlineInfo?: Array<{airlineCode?: string; airlineName?: string}>;
            airportInfo?: Array<{airportCode?: string; airportName?: string; cityName?: string; stateCode?: string; countryName?: string}>;
        };
        airPnr?: {travelerInfos?: SpotnanaAirTravelerInfo[]; legs?: Array<{flights?: SpotnanaFlight[]}>};
        hotelPnr?: {
            vendorConfirmationNumber?: string;
            travelerInfos?: Array<{userId?: UserID}>;
            checkInDateTime?: ISOText;
            checkOutDateTime?: ISOText;
            hotelInfo?: {address?: SpotnanaAddress; name?: string; chainCode?: string; chainName?: string};
            numberOfRooms?: number;
            room?: {roomName?: string; cancellationPolicy?: Cancellation};
        };
        carPnr?: {
            vendorConfirmationNumber?: string;
            pickupDateTime?: ISOText;
            dropOffDateTime?: ISOText;
            cancellationPolicy?: Cancellation;
            carInfo?: {
                pickupLocation?: {address?: SpotnanaAddress};
                dropOffLocation?: {address?: SpotnanaAddress};
                vendor?: {name?: string};
                carSpec?: {displayName?: string; engineType?: string};
            };
        };
        railPnr?: {
            /** `legs` and `passengerRefs` are places in the two lists below. */
            tickets?: Array<{legs?: number[]; passengerRefs?: number[]}>;
            legInfos?: SpotnanaRailLeg[];
            passengerInfos?: Array<{userOrgId?: {userId?: UserID}}>;
        };
    };
};

/** A trip as the booking provider has it. */
export type SpotnanaTripPayload = {
    pnrs?: SpotnanaPNR[];
    tripPaymentInfo?: {totalFare?: {amount?: number; currencyCode?: string}};
};
