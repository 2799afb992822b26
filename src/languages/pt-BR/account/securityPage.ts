/*
 * Brazilian Portuguese title and subtitle for the security settings.
 */
import type {TranslationTable} from '../../types';

export const securityPage: TranslationTable['securityPage'] = {
    title: 'Opções de segurança',
    subtitle: 'Ative a autenticação em duas etapas para manter sua conta segura.',
};
