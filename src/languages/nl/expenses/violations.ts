/*
 * Turns expense violations into Dutch messages. Fixed problems are plain strings; the others are
 * functions that fit a limit, name or percentage into the sentence and leave the phrase out or use
 * a default when the value is missing. The small helpers at the top share the limit phrases, and
 * the longer functions at the end choose between whole sentences by case.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Maps the type keys that prohibitedExpense receives to Dutch names. A key without an entry here
 * is shown unchanged, so a new type needs a line to appear in Dutch.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alcohol',
    gambling: 'gokken',
    tobacco: 'tabak',
    adultEntertainment: 'volwassenenentertainment',
    hotelIncidentals: 'overige hotelkosten',
};

/**
 * Each of these three helpers starts its phrase with a space and returns an empty string without a
 * limit. Callers must therefore put no space before the placeholder.
 */
const over = (limit?: string) => (limit ? ` boven ${limit}` : '');
const of = (limit?: string) => (limit ? ` van ${limit}` : '');
const perPerson = (limit?: string) => (limit ? ` van ${limit} per persoon` : '');

export const violations: TranslationTable['violations'] = {
    // The route becomes the link target, so this message has to be rendered as HTML for the link
    // to work.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Bon vereist vanwege een verbroken bankverbinding. Los dit op bij <a href="${workspaceCompanyCardRoute}">bedrijfskaarten</a>.`,
    allTagLevelsRequired: 'Alle tags vereist',
    autoReportedRejectedExpense: 'Deze uitgave is afgewezen.',
    billableExpense: 'Factureerbaar niet meer geldig',
    brokenConnection530Error: 'Bon in behandeling vanwege een verbroken bankverbinding',
    // The "= {}" here and below lets the function be called with no argument at all. A limit of "€
    // 75" gives "Bon vereist boven € 75", no argument gives "Bon vereist".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Bon vereist${over(formattedLimit)}`,
    categoryOutOfPolicy: 'Categorie niet meer geldig',
    companyCardRequired: 'Aankopen met bedrijfskaart vereist',
    conversionSurcharge: ({surcharge = 0} = {}) => `Omrekentoeslag van ${surcharge}% toegepast`,
    // The message is passed on as it comes, with no Dutch wording added.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Tarief niet geldig voor deze werkruimte',
    duplicatedTransaction: 'Mogelijk duplicaat',
    fieldRequired: 'Rapportvelden zijn verplicht',
    futureDate: 'Datum in de toekomst niet toegestaan',
    hold: 'Deze uitgave staat in de wacht',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Verhoogd met ${invoiceMarkup}%`,
    keepThisOne: 'Deze houden',
    // Unless canEdit is explicitly false, the reader is asked to type in the details.
    lumireadFailed: ({canEdit = true} = {}) => `De bon kon niet worden gescand.${canEdit ? ' Voer de details handmatig in.' : ''}`,
    markAsCashToIgnore: 'Markeer als contant om dit te negeren en betaling te vragen.',
    maxAge: ({maxAge = 0} = {}) => `Datum ouder dan ${maxAge} dagen`,
    memberBrokenConnectionError: 'Bon vereist vanwege een verbroken bankverbinding. Vraag een beheerder van de werkruimte om dit op te lossen.',
    missingCategory: 'Categorie ontbreekt',
    missingComment: 'Beschrijving vereist voor gekozen categorie',
    // Only null or undefined falls back to the general word "Tag".
    missingTag: ({tagName} = {}) => `${tagName ?? 'Tag'} ontbreekt`,
    modifiedDate: 'Datum wijkt af van gescande bon',
    nonCorvanaExpense: 'Uitgave buiten Corvana om',
    none: 'Geen',
    // The limit phrase sits in the middle of this sentence, which must read well with and without
    // it.
    overAutoApprovalLimit: ({formattedLimit} = {}) => `Uitgave boven de limiet${of(formattedLimit)} voor automatische goedkeuring`,
    overCategoryLimit: ({formattedLimit} = {}) => `Bedrag boven de categorielimiet${perPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Bedrag boven de limiet${perPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Bedrag boven de limiet${perPerson(formattedLimit)}`,
    // Spelled out here because the limit counts per trip, while perPerson would end in "per
    // persoon".
    overTripLimit: ({formattedLimit} = {}) => `Bedrag boven de reislimiet${formattedLimit ? ` van ${formattedLimit} per reis` : ''}`,
    perDayLimit: ({formattedLimit} = {}) => `Bedrag boven de dagelijkse categorielimiet${perPerson(formattedLimit)}`,
    receiptGeneratedWithAI: 'Bon is mogelijk met AI gemaakt',
    receiptNotLumireaded: 'Bon moet nog worden gescand',
    resolvedDuplicates: 'heeft het duplicaat opgelost',
    reviewRequired: 'Controle vereist',
    someTagLevelsRequired: ({tagName} = {}) => `${tagName ?? 'Tag'} ontbreekt`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'} niet meer geldig`,
    taxAmountChanged: 'Belastingbedrag is gewijzigd',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Belasting'} niet meer geldig`,
    taxRateChanged: 'Belastingtarief is gewijzigd',
    taxRequired: 'Belastingtarief ontbreekt',
    // Unlike the functions above, this one has no default argument, so it must be given an object.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'Bedrag wijkt af van berekende afstand';
            case 'card':
                return 'Bedrag is groter dan de kaarttransactie';
            default:
                // A variance of 0 counts as missing, so the text then names no percentage; 12
                // gives "Bedrag is 12% hoger dan de gescande bon".
                return displayPercentVariance ? `Bedrag is ${displayPercentVariance}% hoger dan de gescande bon` : 'Bedrag is hoger dan het gescande bonnetje';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // Accepts one type or a list, and treats null or undefined as an empty list, so the steps
        // below always work on an array.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries are dropped first, so they leave no stray commas. For example, alcohol and
        // gambling become "Verboden uitgave: alcohol, gokken".
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Verboden uitgave: ${names.join(', ')}` : 'Verboden uitgave:';
    },
    receiptRequired: ({formattedLimit, category}) => {
        // Limit and category are tested separately, giving four sentences. The category's own name
        // is never printed; it only decides whether the text speaks of a category limit.
        if (formattedLimit) {
            return category ? `Bon vereist boven de categorielimiet van ${formattedLimit}` : `Bon vereist boven ${formattedLimit}`;
        }
        return category ? 'Bon vereist boven de categorielimiet' : 'Bon vereist';
    },
    // The order of the checks sets the priority: a broken connection is reported before age is
    // looked at. Moving the age check up would blank that message for older transactions.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Kan bon niet automatisch koppelen vanwege verbroken bankverbinding';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Bankverbinding verbroken. <a href="${companyCardPageURL}">Opnieuw verbinden om de bon te koppelen</a>`
                : 'Bankverbinding verbroken. Vraag een beheerder om opnieuw te verbinden om de bon te matchen.';
        }
        if (isTransactionOlderThan7Days) {
            // An empty string means there is nothing to show, as the advice below to wait 7 days
            // no longer applies.
            return '';
        }
        return isAdmin
            ? `Vraag ${member} om het als contant te markeren of wacht 7 dagen en probeer het opnieuw`
            : 'In afwachting van samenvoeging met kaarttransactie.';
    },
};
