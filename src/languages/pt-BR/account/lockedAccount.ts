/*
 * Brazilian Portuguese notice that an action is refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Conta bloqueada',
    description: 'Você não pode realizar esta ação porque sua conta está bloqueada. Entre em contato com o Dovetta para saber os próximos passos.',
};
