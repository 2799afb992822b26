/*
 * Turns kinds of expense violation into German text. Fixed wording is a plain string, while
 * wording that depends on a limit, tag, tax or receipt state is a function that builds it at call
 * time. The per-person limits share perPerson, and prohibited expense types are looked up in
 * PROHIBITED_EXPENSES. Nothing here decides whether a violation exists; the caller picks the entry
 * and passes the values.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The string-keyed Record lets prohibitedExpense ask for keys that are not listed; it then falls
 * back to the key itself.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'Alkohol',
    gambling: 'Glücksspiel',
    tobacco: 'Tabak',
    adultEntertainment: 'Unterhaltung für Erwachsene',
    hotelIncidentals: 'Nebenkosten im Hotel',
};

/**
 * The result brings its own leading space, so callers append it directly to the noun. With "50 €"
 * overLimit gives "Betrag über dem Limit von 50 €/Person"; with no limit it ends at "Limit".
 */
const perPerson = (limit?: string) => (limit ? ` von ${limit}/Person` : '');

export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Beleg wegen einer unterbrochenen Bankverbindung erforderlich. Bitte behebe das unter <a href="${workspaceCompanyCardRoute}">Firmenkarten</a>.`,
    allTagLevelsRequired: 'Aus jeder Tag-Liste ist ein Tag erforderlich',
    autoReportedRejectedExpense: 'Diese Ausgabe wurde abgelehnt.',
    billableExpense: 'Nicht mehr verrechenbar',
    brokenConnection530Error: 'Beleg wegen einer unterbrochenen Bankverbindung ausstehend',
    // The empty-object default lets this be called with no argument at all, where destructuring
    // undefined would throw. The other functions with the same default rely on it too.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => (formattedLimit ? `Beleg über ${formattedLimit} erforderlich` : 'Beleg erforderlich'),
    categoryOutOfPolicy: 'Kategorie nicht mehr gültig',
    companyCardRequired: 'Kauf mit Firmenkarte erforderlich',
    conversionSurcharge: ({surcharge = 0} = {}) => `${surcharge}% Umrechnungsaufschlag angewendet`,
    // The rule's own message is passed through untranslated, and a missing one gives an empty
    // string.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Satz für diesen Workspace nicht gültig',
    duplicatedTransaction: 'Mögliches Duplikat',
    fieldRequired: 'Berichtsfelder sind erforderlich',
    futureDate: 'Datum in der Zukunft nicht erlaubt',
    hold: 'Diese Ausgabe wurde zurückgestellt',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Mit ${invoiceMarkup}% Aufschlag`,
    keepThisOne: 'Diese behalten',
    // canEdit defaults to true, so a call without arguments also asks for manual entry. The added
    // sentence brings its own leading space.
    lumireadFailed: ({canEdit = true} = {}) => `Der Beleg konnte nicht gescannt werden.${canEdit ? ' Gib die Details selbst ein.' : ''}`,
    markAsCashToIgnore: 'Als Barzahlung markieren, um das zu ignorieren und die Zahlung anzufordern.',
    maxAge: ({maxAge = 0} = {}) => `Datum älter als ${maxAge} Tage`,
    memberBrokenConnectionError: 'Beleg wegen einer unterbrochenen Bankverbindung erforderlich. Bitte einen Workspace-Admin, das zu beheben.',
    missingCategory: 'Kategorie fehlt',
    missingComment: 'Beschreibung für gewählte Kategorie erforderlich',
    // Null and undefined fall back to the generic word "Tag"; an empty string does not.
    missingTag: ({tagName} = {}) => `${tagName ?? 'Tag'} fehlt`,
    modifiedDate: 'Datum weicht vom gescannten Beleg ab',
    nonCorvanaExpense: 'Keine Corvana-Ausgabe',
    none: 'Keine',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `Ausgabe über dem Limit für automatische Genehmigung${formattedLimit ? ` von ${formattedLimit}` : ''}`,
    overCategoryLimit: ({formattedLimit} = {}) => `Betrag über dem Kategorielimit${perPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Betrag über dem Limit${perPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Betrag über dem Limit${perPerson(formattedLimit)}`,
    // This limit counts per trip, so it spells out "/Reise" itself instead of using perPerson.
    overTripLimit: ({formattedLimit} = {}) => `Betrag über dem Reiselimit${formattedLimit ? ` von ${formattedLimit}/Reise` : ''}`,
    perDayLimit: ({formattedLimit} = {}) => `Betrag über dem täglichen Kategorielimit${perPerson(formattedLimit)}`,
    receiptGeneratedWithAI: 'Beleg wurde möglicherweise mit KI erstellt',
    receiptNotLumireaded: 'Beleg noch nicht gescannt',
    resolvedDuplicates: 'hat das Duplikat aufgelöst',
    reviewRequired: 'Prüfung erforderlich',
    someTagLevelsRequired: ({tagName} = {}) => `${tagName ?? 'Tag'} fehlt`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'} nicht mehr gültig`,
    taxAmountChanged: 'Steuerbetrag wurde geändert',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Steuer'} nicht mehr gültig`,
    taxRateChanged: 'Steuersatz wurde geändert',
    taxRequired: 'Steuersatz fehlt',
    // Distance and card have fixed sentences and ignore the variance; any other type, undefined
    // included, is worded as a mismatch with the scanned receipt.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'Betrag weicht von berechneter Entfernung ab';
            case 'card':
                return 'Betrag ist höher als die Kartentransaktion';
            default:
                // A variance of 20 gives "um 20% höher"; a numeric 0 or a missing value drops the
                // figure from the sentence.
                return displayPercentVariance
                    ? `Betrag ist um ${displayPercentVariance}% höher als der gescannte Beleg`
                    : 'Betrag ist höher als der gescannte Beleg';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // A single string is wrapped in a list so that filter and map can run on it, and null or
        // undefined becomes an empty list.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries are dropped before the lookup. A list of "alcohol", "" and "xyz" ends as
        // "Alkohol, xyz", since a key without a German name is shown as it is.
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Unzulässige Ausgabe: ${names.join(', ')}` : 'Unzulässige Ausgabe:';
    },
    // The limit is tested first and category serves only as a flag; its name is not printed. "75
    // €" with a category names the category limit, "75 €" alone just the amount, and a category
    // alone gives the wording without a figure.
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `Beleg erforderlich über ${formattedLimit} Kategorielimit` : `Beleg über ${formattedLimit} erforderlich`;
        }
        return category ? 'Beleg bei Überschreitung des Kategorienlimits erforderlich' : 'Beleg erforderlich';
    },
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested before the general broken-connection branch, because brokenBankConnection may be
        // set as well and would then hide this wording.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Beleg kann aufgrund einer unterbrochenen Bankverbindung nicht automatisch zugeordnet werden';
        }
        // Either the flag or the violation type is enough to get here. Admins get a link to
        // reconnect, so their callers have to supply companyCardPageURL; others are told to ask an
        // admin.
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Bankverbindung unterbrochen. <a href="${companyCardPageURL}">Erneut verbinden, um Beleg abzugleichen</a>`
                : 'Bankverbindung unterbrochen. Bitte einen Admin bitten, die Verbindung wiederherzustellen, um den Beleg abzugleichen.';
        }
        // Past seven days the advice to wait no longer fits, so the result is an empty string and
        // callers must cope with a message that has no text. A broken connection is still reported
        // at any age, because it is tested earlier.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // member is printed only for admins, who are told whom to ask.
        return isAdmin
            ? `Bitte ${member} bitten, es als Barzahlung zu markieren, oder warte 7 Tage und versuche es erneut`
            : 'Ausstehende Zusammenführung mit Kartenumsatz.';
    },
};
