/*
 * Gives the German wording for splitting one expense into parts, as fixed strings and small
 * functions that put a place, an amount or a merchant into a sentence.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Teil hinzufügen',
    amountOf: ({place}) => `Betrag von Teil ${place}`,
    datesExplanation: 'Die Ausgabe wird gleichmäßig aufgeteilt, mit einem Teil pro Tag. Diese ersetzen die jetzigen Teile.',
    edit: ({place}) => `Teil ${place} bearbeiten`,
    makeEven: 'Gleichmäßig aufteilen',
    percentageOf: ({place}) => `Prozentsatz von Teil ${place}`,
    remove: 'Teil entfernen',
    scanning: 'Der Beleg wird gelesen. Du kannst warten oder die Details selbst eingeben.',
    scanningForOthers: 'Der Beleg wird gelesen. Danach erscheinen die Anteile.',
    // Without a merchant the amount stands alone, so the line never ends in a bare "bei".
    subtitle: ({amount, merchant}) => (merchant ? `${amount} bei ${merchant}` : amount),
    waitingForPayer: 'Der Beleg konnte nicht gelesen werden. Die Anteile erscheinen, sobald die zahlende Person die Details eingegeben hat.',
};
