/*
 * Supplies the fixed Spanish questions and messages for adding a personal bank account, from the
 * country and bank to the success notice. Nothing is computed, and the compiler checks the keys
 * against TranslationTable.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: '¿Cuáles son los números de la cuenta?',
    accountHolder: '¿De quién es la cuenta?',
    accountType: '¿Qué tipo de cuenta es?',
    bankInformation: '¿De qué banco es?',
    chooseCountry: 'Elegir otro país',
    notSupported: 'Todavía no se admiten cuentas de este país.',
    whereIsYourBank: '¿Dónde está tu cuenta bancaria?',
    successTitle: '¡Cuenta bancaria personal añadida!',
    successMessage: '¡Felicidades! Tu cuenta bancaria está configurada y lista para recibir reembolsos.',
};
