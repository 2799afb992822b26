/*
 * Supplies the Brazilian Portuguese wording for booking travel, from the first invitation and the
 * acceptance of terms to the details of a booked trip. Most entries are finished strings, while
 * those that depend on a domain, a route, a place or a count are functions that build their text
 * when called. Several strings are only pieces of a sentence, so their spacing and order matter as
 * much as their words.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The subtitle stops at "Você pode"; bookADemo and toLearnMore read on from it as "agendar uma
 * demonstração para saber mais." The leading space in toLearnMore, as in carRental, is part of the
 * text, and trimming it would run two words together. The terms subtitle reads its URL from CONST
 * while this object is being built, so CONST has to be initialised before this module is
 * evaluated.
 */
export const travel: TranslationTable['travel'] = {
    /** Stands in the middle of a sentence, after the number of days. */
    carRental: ' de aluguel de carro',
    bookADemo: 'agendar uma demonstração',
    errorMessage: 'Não foi possível configurar as viagens. Tente novamente mais tarde.',
    flightTo: 'Voo para',
    header: 'Reservar viagem',
    nightIn: 'noite em',
    nightsIn: 'noites em',
    // The route is a parameter, so the caller decides where the link leads. The anchor covers just
    // the remedy, adding a work e-mail, while the rbr tag encloses the whole sentence.
    phoneError: ({phoneErrorMethodsRoute}) =>
        html`<rbr><a href="${phoneErrorMethodsRoute}">Adicione um e-mail de trabalho à sua conta</a> para reservar viagens.</rbr>`,
    subtitle:
        'Use o Ledgerra Travel para conseguir as melhores ofertas de viagem e gerenciar todas as despesas da sua empresa em um só lugar. Tem perguntas? Você pode',
    termsAndConditions: {
        title: 'Aceite os termos de viagem',
        subtitle: `As viagens são reservadas com o Ledgerra Travel. Primeiro, leia os <a href="${CONST.VETUS_PUBLIC_URLS.TRAVEL_TERMS_URL}">termos e condições</a> dele.`,
        label: 'Aceito os termos e condições do Ledgerra Travel',
        defaultWorkspaceError:
            'Você precisa definir um workspace padrão para ativar o Ledgerra Travel. Vá para Configurações > Workspaces > clique nos três pontos verticais ao lado de um workspace > Definir como workspace padrão e tente novamente!',
    },
    toLearnMore: ' para saber mais.',
    trainTo: 'Trem para',
    verifyCompany: {
        title: 'Vamos verificar sua empresa',
        prompt: 'Precisamos saber um pouco mais antes que sua empresa possa viajar. O Dovetta vai cuidar disso com você.',
        confirm: 'Conversar com Dovetta',
        // Worded as a request to whoever handles the case, not as a notice to the traveller: it
        // reports the failed activation and asks for the domain to be examined and enabled. The
        // domain is the one detail it carries.
        dovettaMessage: ({domain}) => `A ativação de viagens falhou para o domínio ${domain}. Analise e ative as viagens para este domínio.`,
    },
    manageTrips: {
        subtitle: 'Reserve voos, hotéis, carros e trens. Cada viagem ganha uma sala própria, com todas as reservas e despesas.',
        bookTrip: 'Reservar ou gerenciar uma viagem',
        bookDemo: 'Agendar uma demonstração',
    },
    blocked: {title: 'Você ainda não pode reservar viagens aqui', prompt: 'Pergunte ao Dovetta o que você pode fazer.'},
    requested: {title: 'Recebemos sua solicitação', prompt: 'Avisaremos assim que você puder reservar.'},
    site: {
        couldNotOpen: 'Não foi possível abrir o site de viagens. Tente novamente mais tarde.',
        windowBlocked: 'Seu navegador bloqueou a janela do site de viagens. Permita-a e tente novamente.',
    },
    domainSelector: {
        title: 'Domínio da empresa',
        subtitle: 'Para qual domínio você viaja?',
        /** Marks the domain of the person's own address. */
        yours: 'Seu',
    },
    domainPermission: {
        title: 'Peça permissão',
        // The closing "ele" refers back to the domain, so the name cannot simply be dropped from
        // this sentence; the variant below puts the workspace in its place.
        subtitle: ({domain}) => html`Somente um administrador de ${domain} pode configurar viagens para ele.`,
        /** Where no domain is known. */
        subtitleWithoutDomain: 'Somente um administrador do seu workspace pode configurar viagens para ele.',
    },
    publicDomain: {
        title: 'As viagens exigem um e-mail da empresa',
        subtitle: 'Um administrador do seu workspace precisa ter um como forma de contato padrão.',
        addEmail: 'Adicionar um e-mail de trabalho',
    },
    trip: {
        viewTrip: 'Ver viagem',
        // Returns both forms and picks neither; the choice is made outside, by the count. The form
        // for one turns 1 into "Mais 1 reserva", the other turns 4 into "Mais 4 reservas".
        moreBookings: () => ({one: (count) => `Mais ${count} reserva`, other: (count) => `Mais ${count} reservas`}),
        emptyTitle: 'Nada reservado',
        emptySubtitle: 'Esta viagem não tem reservas, ou todas foram canceladas.',
    },
    reservation: {
        // The order carries the direction: from "Recife" and to "Natal" give "Recife a Natal".
        way: ({from, to}) => `${from} a ${to}`,
        /** What is shown, above its details. */
        flight: 'Voo',
        hotel: 'Hotel',
        car: 'Aluguel de carro',
        train: 'Trem',
        other: 'Reserva',
        traveler: 'Viajante',
        confirmationNumber: 'Número de confirmação',
        departure: 'Partida',
        arrival: 'Chegada',
        arrivalGate: 'Portão de chegada',
        layover: 'Conexão',
        /** How long one waits for the next flight, and where. */
        layoverIn: ({duration, place}) => `${duration} em ${place}`,
        duration: 'Duração',
        airline: 'Companhia aérea',
        flightNumber: 'Número do voo',
        cabin: 'Classe',
        seat: 'Assento',
        coach: 'Vagão',
        service: 'Serviço de trem',
        railCompany: 'Companhia ferroviária',
        checkIn: 'Check-in',
        checkOut: 'Check-out',
        address: 'Endereço',
        room: 'Quarto',
        roomCount: () => ({one: (count) => `${count} quarto`, other: (count) => `${count} quartos`}),
        pickUp: 'Retirada',
        dropOff: 'Devolução',
        carModel: 'Carro',
        rentalCompany: 'Locadora',
        cancellation: 'Cancelamento',
        cancelBy: 'Cancelar até',
        changeBooking: 'Alterar esta reserva',
    },
};
