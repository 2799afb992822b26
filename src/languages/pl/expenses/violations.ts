/*
 * Turns rule violations on an expense into Polish messages. Most entries are fixed or insert one
 * value, and many functions accept a call without arguments and then fall back to a general
 * wording. The larger ones at the end choose between sentences according to the kind of violation,
 * the category or the reader's role. In those the order of the checks matters, because the first
 * match returns.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Maps the type keys to Polish names. Typed with plain string keys so that prohibitedExpense can
 * look up a type that is not listed.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'alkohol',
    gambling: 'hazard',
    tobacco: 'tytoń',
    adultEntertainment: 'rozrywka dla dorosłych',
    hotelIncidentals: 'wydatki dodatkowe w hotelu',
};

/**
 * Carries its own leading space and vanishes without a limit, so callers attach it directly to the
 * last word.
 */
const over = (limit?: string) => (limit ? ` powyżej ${limit}` : '');
/**
 * Same rule as over, but adds the bare limit without "powyżej".
 */
const of = (limit?: string) => (limit ? ` ${limit}` : '');

export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Wymagany paragon z powodu zerwanego połączenia z bankiem. Rozwiąż to w <a href="${workspaceCompanyCardRoute}">kartach firmowych</a>.`,
    allTagLevelsRequired: 'Wymagane są wszystkie tagi',
    autoReportedRejectedExpense: 'Ten wydatek został odrzucony.',
    billableExpense: 'Refakturowanie nie jest już dostępne',
    brokenConnection530Error: 'Paragon oczekuje z powodu zerwanego połączenia z bankiem',
    // Called without arguments, this reads "Wymagany paragon"; with a limit of "100 zł" it reads
    // "Wymagany paragon powyżej 100 zł".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Wymagany paragon${over(formattedLimit)}`,
    categoryOutOfPolicy: 'Kategoria nie jest już dostępna',
    companyCardRequired: 'Wymagane zakupy kartą firmową',
    conversionSurcharge: ({surcharge = 0} = {}) => `Naliczono ${surcharge}% dopłaty za przeliczenie`,
    // The rule's message is passed on as it is, so its language is that of whoever wrote it; a
    // missing message gives an empty string.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Stawka nieprawidłowa w tej przestrzeni roboczej',
    duplicatedTransaction: 'Możliwy duplikat',
    fieldRequired: 'Pola raportu są wymagane',
    futureDate: 'Data z przyszłości jest niedozwolona',
    hold: 'Ten wydatek został wstrzymany',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Z narzutem ${invoiceMarkup}%`,
    keepThisOne: 'Zachowaj ten',
    // The advice to enter details by hand is shown unless canEdit is false, as it would not help
    // someone who cannot edit. The second sentence holds the separating space.
    lumireadFailed: ({canEdit = true} = {}) => `Skanowanie paragonu nie powiodło się.${canEdit ? ' Wprowadź szczegóły ręcznie.' : ''}`,
    markAsCashToIgnore: 'Oznacz jako gotówkę, aby zignorować i poprosić o płatność.',
    // Only 1 takes "dzień"; other whole numbers, 0 included, take "dni".
    maxAge: ({maxAge = 0} = {}) => `Data starsza niż ${maxAge} ${maxAge === 1 ? 'dzień' : 'dni'}`,
    memberBrokenConnectionError: 'Wymagany paragon z powodu zerwanego połączenia z bankiem. Poproś administratora przestrzeni roboczej o rozwiązanie problemu.',
    missingCategory: 'Brak kategorii',
    missingComment: 'Wybrana kategoria wymaga opisu',
    // A tag name replaces the general "Brak tagu", so the message points at the particular tag
    // that is missing.
    missingTag: ({tagName} = {}) => (tagName ? `Brak: ${tagName}` : 'Brak tagu'),
    modifiedDate: 'Data różni się od daty na zeskanowanym paragonie',
    nonCorvanaExpense: 'Wydatek spoza Corvana',
    none: 'Brak',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `Wydatek przekracza limit automatycznego zatwierdzania${of(formattedLimit)}`,
    // The "/osobę" suffix sits inside the condition, so it disappears together with the limit.
    overCategoryLimit: ({formattedLimit} = {}) => `Kwota przekracza limit kategorii${formattedLimit ? ` ${formattedLimit}/osobę` : ''}`,
    overLimit: ({formattedLimit} = {}) => `Kwota przekracza limit${formattedLimit ? ` ${formattedLimit}/osobę` : ''}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Kwota przekracza limit${formattedLimit ? ` ${formattedLimit}/osobę` : ''}`,
    // Here the word for the trip is needed in both versions: "limit 500 zł/podróż" with an amount,
    // "limit podróży" without one.
    overTripLimit: ({formattedLimit} = {}) => `Kwota przekracza limit ${formattedLimit ? `${formattedLimit}/podróż` : 'podróży'}`,
    perDayLimit: ({formattedLimit} = {}) => `Kwota przekracza dzienny limit kategorii${formattedLimit ? ` ${formattedLimit}/osobę` : ''}`,
    receiptGeneratedWithAI: 'Paragon mógł zostać wygenerowany przez AI',
    receiptNotLumireaded: 'Paragon czeka na skanowanie',
    resolvedDuplicates: 'rozwiązano problem duplikatu',
    reviewRequired: 'Wymagane sprawdzenie',
    someTagLevelsRequired: ({tagName} = {}) => (tagName ? `Brak: ${tagName}` : 'Brak tagu'),
    // The ?? operator supplies "Tag" when the name is null or undefined.
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'}: wartość nie jest już dostępna`,
    taxAmountChanged: 'Kwota podatku została zmieniona',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Podatek'}: stawka nie jest już dostępna`,
    taxRateChanged: 'Stawka podatku została zmieniona',
    taxRequired: 'Brak stawki podatku',
    // The type of the amount's source picks the sentence, and a type other than distance or card
    // is treated as a scanned receipt.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'Kwota różni się od obliczonego dystansu';
            case 'card':
                return 'Kwota większa niż transakcja kartą';
            default:
                // A missing or zero variance leaves out the percentage, so the text never claims
                // "0%".
                return displayPercentVariance ? `Kwota o ${displayPercentVariance}% wyższa niż zeskanowany paragon` : 'Kwota wyższa niż zeskanowany paragon';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // Accepts a single type, a list or nothing at all, and brings each to an array so that the
        // steps below need just one path.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries are dropped first. A type without a Polish name is shown under its own
        // key, so ["alcohol", "other"] gives "alkohol, other".
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Zabroniony wydatek: ${names.join(', ')}` : 'Zabroniony wydatek:';
    },
    // Limit and category are independent, which makes four messages; the category only matters as
    // present or absent and is not named.
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `Wymagany paragon powyżej limitu kategorii ${formattedLimit}` : `Wymagany paragon powyżej ${formattedLimit}`;
        }
        return category ? 'Wymagany paragon powyżej limitu kategorii' : 'Wymagany paragon';
    },
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Must come before the next check: with brokenBankConnection also set, that one would
        // return the general text about reconnecting.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Nie można automatycznie dopasować paragonu z powodu zerwanego połączenia z bankiem';
        }
        // Either the flag or the violation type is enough. Only an administrator gets the link,
        // while others are told to ask one.
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`Połączenie z bankiem zostało przerwane. <a href="${companyCardPageURL}">Połącz ponownie, aby dopasować paragon</a>`
                : 'Połączenie z bankiem zostało przerwane. Poproś administratora o ponowne połączenie, aby dopasować paragon.';
        }
        // Reached only when neither connection check matched. After seven days there is no
        // message, so callers must be ready for an empty string.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // The member's name appears only in the administrator's version, and the 7 days it
        // mentions are the same limit as in the check above.
        return isAdmin
            ? `Poproś ${member}, aby oznaczył jako gotówkę lub poczekaj 7 dni i spróbuj ponownie`
            : 'Oczekiwanie na połączenie z transakcją z karty.';
    },
};
