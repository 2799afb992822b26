/*
 * Provides the Brazilian Portuguese texts asking for access to contacts, including the assurance
 * that importing them invites nobody by itself.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: 'Encontre pessoas que você conhece',
    prompt: 'O Ledgerra pode mostrar as pessoas da sua agenda quando você procura alguém. Ninguém é convidado até que você escolha.',
    allow: 'Importar contatos',
    notNow: 'Agora não',
};
