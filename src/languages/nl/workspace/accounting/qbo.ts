/*
 * Holds the Dutch texts for exporting to QuickBooks Online, including the messages for accounts
 * that are missing or not valid. Labels, descriptions and errors are found through keys made from
 * the `CONST` account types, so the selected export type leads straight to its texts. Sentences
 * that also suit other QuickBooks connections are imported, while those naming QuickBooks Online
 * are written here. Out-of-pocket descriptions have their own lookup, so the vendor bill text is
 * reachable both there and in `accounts`.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {
    CHECK,
    CHECK_LOCATIONS_ERROR,
    CREDIT_CARD_MATCHING,
    JOURNAL_ENTRY,
    JOURNAL_ENTRY_TAX_ERROR,
    VENDOR_ACCOUNT,
    VENDOR_BILL,
    VENDOR_BILL_LOCATIONS_ERROR,
} from './quickbooks';

/**
 * Export types for out-of-pocket expenses. Besides part of `accounts`, they key three lookups that
 * each cover vendor bill, journal entry and check under the bare value, without a suffix. A new
 * type needs an entry in all of these, or its lookup yields undefined.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Export types for company cards. Debit and credit card each have a label, a "Description" and an
 * "AccountDescription" in `accounts`, but no "Error" entry; those exist only for the reimbursable
 * types. Because both sets share one flat object, a card value equal to a reimbursable value would
 * make the later entry replace the earlier one.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Rekening',
    accountsPayable: 'Crediteuren',
    bankAccount: 'Bankrekening',
    creditCardAccount: 'Creditcardrekening',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online ondersteunt geen belastingen bij het exporteren van journaalposten. Omdat belastingen in je werkruimte zijn ingeschakeld, is deze exportoptie niet beschikbaar.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Debitcard',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Creditcard',
        [REIMBURSABLE.VENDOR_BILL]: 'Leveranciersfactuur',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Journaalpost',
        [REIMBURSABLE.CHECK]: 'Controleren',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'We koppelen de naam van de verkoper op de debitcardtransactie automatisch aan bijbehorende leveranciers in QuickBooks. Als er geen leverancier bestaat, maken we de leverancier ‘Debit Card Misc.’ om aan te koppelen.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Kies waar u debetkaarttransacties wilt exporteren.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Kies waar je creditcardtransacties wilt exporteren.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: JOURNAL_ENTRY,
        [REIMBURSABLE.CHECK]: CHECK,
    },
    exportInvoices: 'Facturen exporteren naar',
    exportInvoicesDescription: 'Kies de rekening waarop geëxporteerde facturen worden geboekt.',
    locationsLineItemsRestriction:
        'Locaties kunnen alleen als rapportvelden worden geïmporteerd. Wil je ze als tags, exporteer dan uitgaven uit eigen zak als journaalposten en bedrijfskaarten als creditcardposten.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Kies een geldig account voor export van leveranciersfacturen',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Kies een geldig account voor de export van journaalposten',
        [REIMBURSABLE.CHECK]: 'Kies een geldig rekeningnummer voor cheque-export',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Om de export van leveranciersfacturen te gebruiken, stel een crediteurenrekening in QuickBooks Online in',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Om journaalpostexport te gebruiken, stel een journaalrekening in in QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'Om cheque-export te gebruiken, stel een bankrekening in in QuickBooks Online',
    },
    noAccountsFound: 'Geen accounts gevonden',
    noAccountsFoundDescription: 'Voeg de rekening toe in QuickBooks Online en synchroniseer de verbinding opnieuw.',
    accountingMethods,
};
