/*
 * Words the form for a workspace's name and currency in Dutch, including why the currency may be
 * fixed: a linked business bank account blocks any change, and connecting one requires a currency
 * that supports it.
 */
import type {TranslationTable} from '../../../types';

export const editor: TranslationTable['workspace']['editor'] = {
    currencyNote: 'Alle uitgaven van deze werkruimte worden naar deze valuta omgerekend. De afstandstarieven volgen de valuta.',
    currencyLocked: 'Aan deze werkruimte is een zakelijke bankrekening gekoppeld. Zolang die er is, kan de valuta niet worden gewijzigd.',
    currencyForced: 'Kies een valuta waarin een bankrekening kan worden gekoppeld.',
    genericFailureMessage: 'Er is een fout opgetreden bij het bijwerken van de werkruimte. Probeer het opnieuw.',
    initialValueInputLabel: 'Beginwaarde',
    nameInputLabel: 'Naam',
    nameIsRequiredError: 'Je moet je werkruimte een naam geven.',
    save: 'Opslaan',
};
