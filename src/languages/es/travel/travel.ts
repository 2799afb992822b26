/*
 * Spanish texts for business travel: accepting the terms, getting a company or domain approved,
 * opening the booking site, and showing trips with their reservations. Some entries are whole
 * sentences and others are pieces to be joined with a value or with each other, so their spaces
 * and capitals matter. Messages about setup tell apart the reasons a person cannot book yet, such
 * as a missing work address, a missing default workspace or a lack of permission.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Mind the pieces here. subtitle stops at "Puedes", bookADemo starts in lower case and toLearnMore
 * starts with a space, so together they read as one sentence. carRental has its leading space for
 * the same reason. flightTo, trainTo, nightIn and nightsIn end on a preposition and expect a place
 * after them.
 */
export const travel: TranslationTable['travel'] = {
    /** Stands in the middle of a sentence, after the number of days. */
    carRental: ' de alquiler de auto',
    bookADemo: 'reservar una demostración',
    errorMessage: 'No se han podido configurar los viajes. Inténtalo de nuevo más tarde.',
    flightTo: 'Vuelo a',
    header: 'Reservar viaje',
    nightIn: 'noche en',
    nightsIn: 'noches en',
    // Expects a route, not a label: it becomes the href of the link on which the user adds a work
    // address.
    phoneError: ({phoneErrorMethodsRoute}) =>
        html`<rbr>Para reservar viajes, <a href="${phoneErrorMethodsRoute}">añade un correo del trabajo a tu cuenta</a>.</rbr>`,
    subtitle:
        'Usa Ledgerra Travel para conseguir las mejores ofertas de viaje y gestionar todos los gastos de tu empresa en un solo lugar. ¿Tienes preguntas? Puedes',
    termsAndConditions: {
        title: 'Acepta los términos de viaje',
        subtitle: `Los viajes se reservan con Ledgerra Travel. Lee primero sus <a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">términos y condiciones</a>.`,
        label: 'Acepto los términos y condiciones de Ledgerra Travel',
        defaultWorkspaceError:
            'Necesitas un espacio de trabajo predeterminado para activar Ledgerra Travel. Ve a Configuración > Espacios de trabajo > haz clic en los tres puntos verticales junto a un espacio de trabajo > Establecer como predeterminado, ¡e inténtalo de nuevo!',
    },
    toLearnMore: ' para obtener más información.',
    trainTo: 'Tren a',
    verifyCompany: {
        title: 'Verifiquemos tu empresa',
        prompt: 'Necesitamos saber un poco más antes de que tu empresa pueda viajar. Dovetta lo revisará contigo.',
        confirm: 'Chatear con Dovetta',
        // Addressed to whoever handles the request rather than to the traveler: it reports the
        // domain that failed and asks for travel to be reviewed and turned on there.
        dovettaMessage: ({domain}) => `No se pudieron activar los viajes para el dominio ${domain}. Revisa y activa los viajes para este dominio.`,
    },
    manageTrips: {
        subtitle: 'Reserva vuelos, hoteles, autos y trenes. Cada viaje tiene su propia sala, con todas sus reservas y gastos.',
        bookTrip: 'Reservar o gestionar un viaje',
        bookDemo: 'Reservar una demostración',
    },
    blocked: {title: 'Todavía no puedes reservar viajes aquí', prompt: 'Pregunta a Dovetta qué puedes hacer.'},
    requested: {title: 'Hemos recibido tu solicitud', prompt: 'Te avisaremos en cuanto puedas reservar.'},
    site: {
        couldNotOpen: 'No se ha podido abrir el sitio de viajes. Inténtalo de nuevo más tarde.',
        windowBlocked: 'Tu navegador ha bloqueado la ventana del sitio de viajes. Permítela e inténtalo de nuevo.',
    },
    domainSelector: {
        title: 'Dominio de la empresa',
        subtitle: '¿Para qué dominio viajas?',
        /** Marks the domain of the person's own address. */
        yours: 'El tuyo',
    },
    domainPermission: {
        title: 'Pide permiso',
        // Needs a known domain, since the sentence is built around it. Without one,
        // subtitleWithoutDomain names the workspace's administrator instead.
        subtitle: ({domain}) => html`Solo un administrador de ${domain} puede configurar los viajes.`,
        /** Where no domain is known. */
        subtitleWithoutDomain: 'Solo un administrador de tu espacio de trabajo puede configurar los viajes.',
    },
    publicDomain: {
        title: 'Para viajar hace falta un correo de empresa',
        subtitle: 'Un administrador de tu espacio de trabajo tiene que tener uno como método de contacto predeterminado.',
        addEmail: 'Añadir un correo del trabajo',
    },
    trip: {
        viewTrip: 'Ver viaje',
        // The outer function takes nothing; the count goes to the plural form instead, so 3 gives
        // "3 reservas más". This differs from texts that receive the count up front and return
        // finished strings.
        moreBookings: () => ({one: '1 reserva más', other: (count) => `${count} reservas más`}),
        emptyTitle: 'No hay nada reservado',
        emptySubtitle: 'Este viaje no tiene reservas o se han cancelado todas.',
    },
    reservation: {
        // Works for any kind of trip because it names just the two ends: "De Madrid a Sevilla".
        way: ({from, to}) => `De ${from} a ${to}`,
        /** What is shown, above its details. */
        flight: 'Vuelo',
        hotel: 'Hotel',
        car: 'Alquiler de auto',
        train: 'Tren',
        other: 'Reserva',
        traveler: 'Viajero',
        confirmationNumber: 'Número de confirmación',
        departure: 'Salida',
        arrival: 'Llegada',
        arrivalGate: 'Puerta de llegada',
        layover: 'Escala',
        /** How long one waits for the next flight, and where. */
        layoverIn: ({duration, place}) => `${duration} en ${place}`,
        duration: 'Duración',
        airline: 'Aerolínea',
        flightNumber: 'Número de vuelo',
        cabin: 'Cabina',
        seat: 'Asiento',
        coach: 'Vagón',
        service: 'Servicio de tren',
        railCompany: 'Compañía ferroviaria',
        checkIn: 'Entrada',
        checkOut: 'Salida',
        address: 'Dirección',
        room: 'Habitación',
        // Same shape as moreBookings: the singular is a finished string and the plural is a
        // function of the count, so 2 gives "2 habitaciones".
        roomCount: () => ({one: '1 habitación', other: (count) => `${count} habitaciones`}),
        pickUp: 'Recogida',
        dropOff: 'Devolución',
        carModel: 'Auto',
        rentalCompany: 'Empresa de alquiler',
        cancellation: 'Cancelación',
        cancelBy: 'Cancelar antes de',
        changeBooking: 'Cambiar esta reserva',
    },
};
