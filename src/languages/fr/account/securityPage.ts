/*
 * Supplies the French title and subtitle of the security options.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Options de sécurité',
    subtitle: 'Activez la double authentification pour protéger votre compte.',
};
