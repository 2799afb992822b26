/*
 * Labels forms in Italian and asks for errors to be corrected.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    // Three errors give "Correggi i 3 errori qui sopra".
    fixErrors: () => ({one: "Correggi l'errore qui sopra per continuare.", other: (count) => `Correggi i ${count} errori qui sopra per continuare.`}),
    hidePassword: 'Nascondi ciò che scrivi',
    showPassword: 'Mostra ciò che scrivi',
};
