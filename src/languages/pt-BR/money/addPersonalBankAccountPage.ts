/*
 * Holds the Brazilian Portuguese texts for adding a personal bank account, from the country and
 * account questions to the success message. All are fixed strings, and their keys must match the
 * TranslationTable entry of the same name.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Quais são os números da conta?',
    accountHolder: 'De quem é a conta?',
    accountType: 'Que tipo de conta é?',
    bankInformation: 'Qual é o banco?',
    chooseCountry: 'Escolher outro país',
    notSupported: 'Contas neste país ainda não são aceitas.',
    whereIsYourBank: 'Onde fica sua conta bancária?',
    successTitle: 'Conta bancária pessoal adicionada!',
    successMessage: 'Parabéns, sua conta bancária está configurada e pronta para receber reembolsos.',
};
