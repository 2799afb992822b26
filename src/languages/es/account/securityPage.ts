/*
 * Titles the security options in Spanish and recommends two-factor authentication.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Opciones de seguridad',
    subtitle: 'Activa la autenticación de dos factores para proteger tu cuenta.',
};
