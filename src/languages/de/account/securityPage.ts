/*
 * Holds the German title and subtitle for the security options.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Sicherheitsoptionen',
    subtitle: 'Aktiviere die Zwei-Faktor-Authentifizierung, um dein Konto zu schützen.',
};
