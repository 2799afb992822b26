/*
 * Italian title and subtitle for the security options, both fixed strings.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Opzioni di sicurezza',
    subtitle: "Attiva l'autenticazione a due fattori per tenere al sicuro il tuo account.",
};
