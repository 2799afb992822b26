/*
 * Serves the transfer of a wallet balance to a bank account or debit card, from the choice of
 * target to the confirmation. Times and fees repeat what termsStep says, so both must change
 * together.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Conta',
    arrives: 'Valor a receber',
    empty: 'Não há nada na sua carteira para transferir.',
    fee: 'Taxa',
    feeTakesAll: 'A taxa consumiria todo o saldo. Escolha uma conta bancária.',
    noAccount: 'Ainda não há uma conta para onde o saldo possa ir.',
    sent: 'Seu dinheiro está a caminho',
    sentToBank: 'Ele estará na sua conta bancária em três dias úteis.',
    sentToCard: 'Ele estará no seu cartão de débito em minutos.',
    toBank: 'Para uma conta bancária',
    toBankHint: 'Após três dias úteis, sem taxa.',
    toCard: 'Para um cartão de débito',
    // The percent sign is added here, but least must bring its own currency.
    toCardHint: ({rate, least}) => `Em minutos. A taxa é de ${rate}%, no mínimo ${least}.`,
    // Button text that repeats the amount to be sent.
    transfer: ({amount}) => `Transferir ${amount}`,
};
