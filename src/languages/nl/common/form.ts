/*
 * Supplies Dutch form texts: labels for hiding and showing typed text, and an error summary that
 * counts.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    fixErrors: () => ({
        one: 'Herstel de fout hierboven om door te gaan.',
        other: (count: number) => `Herstel de ${count} fouten hierboven om door te gaan.`,
    }),
    hidePassword: 'Ingevoerde tekst verbergen',
    showPassword: 'Ingevoerde tekst tonen',
};
