/*
 * Holds the texts that ask a person to confirm an account with the code sent to their login.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Confirme sua conta',
    description: 'Antes de continuar, confirme que esta conta é sua.',
    codeSent: ({login}) => `Insira o código mágico que enviamos para ${login}. Ele deve chegar em um ou dois minutos.`,
};
