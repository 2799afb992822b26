/*
 * Words the confirmations for deleting and leaving a workspace. The consequences of deletion are
 * separate entries, so a caller can show just those that apply.
 */
import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) =>
        `${name} en de bijbehorende instellingen verdwijnen voor alle leden. De chats en rapporten blijven, maar kunnen alleen nog worden gelezen.`,
    // The amount belongs to the one report in the singular and is the total in the plural, so two
    // reports of €40 and €60 need €100.
    openReports: ({count, amount}) => ({
        one: `Eén rapport van ${amount} is nog niet goedgekeurd of betaald. Het gaat terug naar wie het heeft ingediend, en je kunt het hier niet meer betalen.`,
        other: `${count} rapporten van in totaal ${amount} zijn nog niet goedgekeurd of betaald. Ze gaan terug naar wie ze heeft ingediend, en je kunt ze hier niet meer betalen.`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `Eén factuur van ${amount} is nog niet betaald. Zonder deze werkruimte kan niemand die hier nog betalen.`,
        other: `${count} facturen van in totaal ${amount} zijn nog niet betaald. Zonder deze werkruimte kan niemand ze hier nog betalen.`,
    }),
    ledgerraCards: ({count}) => ({one: 'Eén Ledgerra Card wordt gedeactiveerd.', other: `${count} Ledgerra Cards worden gedeactiveerd.`}),
    // Unlike the Ledgerra Cards above, these are only unassigned; blocking them is left to the
    // bank, so the text asks for it.
    bankCards: ({count}) => ({
        one: 'Eén bedrijfskaart is dan niet meer toegewezen. Laat die door de bank blokkeren.',
        other: `${count} bedrijfskaarten zijn dan niet meer toegewezen. Laat die door de bank blokkeren.`,
    }),
    refused: ({name}) => `${name} is niet verwijderd`,
};

/**
 * Leaving has its own object, because the workspace continues for the others.
 */
export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} verlaten`,
};
