/*
 * Supplies Polish form texts, including the password visibility labels.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    // Bracketing the count avoids noun agreement, so 2 and 5 share one sentence.
    fixErrors: () => ({one: 'Popraw powyższy błąd, aby kontynuować.', other: (count) => `Popraw powyższe błędy (${count}), aby kontynuować.`}),
    hidePassword: 'Ukryj wpisywany tekst',
    showPassword: 'Pokaż wpisywany tekst',
};
