/*
 * Provides the English texts for booking travel, from accepting the terms and verifying a company
 * to the details of a trip. Some are whole sentences, some are fragments for the caller to join,
 * and some carry markup with links.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';

/**
 * The spaces in the fragments matter. carRental and toLearnMore bring their own leading space,
 * while flightTo, trainTo, nightIn and nightsIn have none at the end, so whoever joins them to a
 * place must add it. The top subtitle stops at "You can" and is completed by bookADemo and
 * toLearnMore: "You can book a demo to learn more." Changing one of these three means reading the
 * whole sentence again.
 */
export const travel = {
    /** Stands in the middle of a sentence, after the number of days. */
    carRental: ' car rental',
    bookADemo: 'book a demo',
    errorMessage: 'Travel could not be set up. Please try again later.',
    flightTo: 'Flight to',
    header: 'Book travel',
    nightIn: 'night in',
    nightsIn: 'nights in',
    // Holds tags, so it has to go through something that renders them; shown as plain text, the
    // tags would be visible. The route is the target of the link.
    phoneError: ({phoneErrorMethodsRoute}: {phoneErrorMethodsRoute: string}) =>
        html`<rbr>Please <a href="${phoneErrorMethodsRoute}">add a work email to your account</a> to book travel.</rbr>`,
    subtitle: 'Use Ledgerra Travel to get the best travel offers and manage all your business expenses in one place. Have questions? You can',
    termsAndConditions: {
        title: 'Accept the travel terms',
        subtitle: `Trips are booked with Ledgerra Travel. Please read its <a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">terms and conditions</a> first.`,
        label: 'I accept the terms and conditions of Ledgerra Travel',
        defaultWorkspaceError:
            'You need to set a default workspace to enable Ledgerra Travel. Go to Settings > Workspaces > click the three vertical dots next to a workspace > Set as default workspace, then try again!',
    },
    toLearnMore: ' to learn more.',
    trainTo: 'Train to',
    verifyCompany: {
        title: "Let's verify your company",
        prompt: 'We need to know a little more before your company can travel. Dovetta will look at it with you.',
        confirm: 'Chat with Dovetta',
        // Written from the company's side to Dovetta, unlike the texts around it, which address
        // the user. "example.com" gives "Travel enablement failed for domain example.com."
        dovettaMessage: ({domain}: {domain: string}) => `Travel enablement failed for domain ${domain}. Please review and enable travel for this domain.`,
    },
    manageTrips: {
        subtitle: 'Book flights, hotels, cars and trains. Each trip gets a room of its own, with all its bookings and expenses.',
        bookTrip: 'Book or manage a trip',
        bookDemo: 'Book a demo',
    },
    blocked: {title: "You can't book travel here yet", prompt: 'Ask Dovetta what you can do.'},
    requested: {title: 'We have your request', prompt: "We'll tell you as soon as you can book."},
    site: {
        couldNotOpen: "The travel site couldn't be opened. Please try again later.",
        windowBlocked: 'Your browser has blocked the window of the travel site. Allow it, and try again.',
    },
    domainSelector: {
        title: 'Company domain',
        subtitle: 'Which domain do you travel for?',
        /** Marks the domain of the person's own address. */
        yours: 'Yours',
    },
    domainPermission: {
        title: 'Ask for permission',
        // Needs a known domain, as a missing one would be printed as "undefined". The variant
        // below it avoids that.
        subtitle: ({domain}: {domain: string}) => html`Only an admin of ${domain} can set up travel for it.`,
        /** Where no domain is known. */
        subtitleWithoutDomain: 'Only an admin of your workspace can set up travel for it.',
    },
    publicDomain: {
        title: 'Travel needs a company email',
        subtitle: 'An admin of your workspace has to have one as their default contact method.',
        addEmail: 'Add a work email',
    },
    trip: {
        viewTrip: 'View trip',
        // Returns both forms without taking the count itself. The caller chooses, and hands the
        // number to `other`: 3 gives "3 more bookings".
        moreBookings: () => ({one: '1 more booking', other: (count: number) => `${count} more bookings`}),
        emptyTitle: 'Nothing is booked',
        emptySubtitle: 'This trip has no bookings, or they have all been canceled.',
    },
    reservation: {
        // Direction counts: from "Oslo" to "Rome" reads "Oslo to Rome".
        way: ({from, to}: {from: string; to: string}) => `${from} to ${to}`,
        /** What is shown, above its details. */
        flight: 'Flight',
        hotel: 'Hotel',
        car: 'Car rental',
        train: 'Train',
        other: 'Booking',
        traveler: 'Traveler',
        confirmationNumber: 'Confirmation number',
        departure: 'Departure',
        arrival: 'Arrival',
        arrivalGate: 'Arrival gate',
        layover: 'Layover',
        /** How long one waits for the next flight, and where. */
        layoverIn: ({duration, place}: {duration: string; place: string}) => `${duration} in ${place}`,
        duration: 'Duration',
        airline: 'Airline',
        flightNumber: 'Flight number',
        cabin: 'Cabin',
        seat: 'Seat',
        coach: 'Coach',
        service: 'Train service',
        railCompany: 'Railway company',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        address: 'Address',
        room: 'Room',
        // Built like moreBookings: `one` is a string, `other` a function, so the two can't be used
        // in the same way.
        roomCount: () => ({one: '1 room', other: (count: number) => `${count} rooms`}),
        pickUp: 'Pick-up',
        dropOff: 'Drop-off',
        carModel: 'Car',
        rentalCompany: 'Rental company',
        cancellation: 'Cancellation',
        cancelBy: 'Cancel by',
        changeBooking: 'Change this booking',
    },
};
