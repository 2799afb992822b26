/*
 * Spanish texts for confirming that an account belongs to the user by means of a code sent to
 * their login.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Confirma tu cuenta',
    description: 'Antes de continuar, confirma que esta cuenta es tuya.',
    codeSent: ({login}) => `Introduce el código mágico que hemos enviado a ${login}. Debería llegar en uno o dos minutos.`,
};
