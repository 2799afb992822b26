/*
 * Words in Polish the transfer of a wallet balance, either to a bank account in three working days
 * without a fee or to a debit card within minutes for a fee.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Konto',
    arrives: 'Otrzymasz',
    empty: 'W Twoim portfelu nie ma nic do przelania.',
    fee: 'Opłata',
    feeTakesAll: 'Opłata pochłonęłaby całe saldo. Wybierz konto bankowe.',
    noAccount: 'Nie ma jeszcze konta, na które można przelać saldo.',
    sent: 'Twoje pieniądze są w drodze',
    sentToBank: 'Będą na Twoim koncie bankowym za trzy dni robocze.',
    sentToCard: 'Będą na Twojej karcie debetowej w ciągu kilku minut.',
    toBank: 'Na konto bankowe',
    toBankHint: 'Po trzech dniach roboczych, bez opłaty.',
    toCard: 'Na kartę debetową',
    // The minimum matters for small sums: with rate 1.5 and a least of 0.25, a transfer of 10
    // would cost 0.15 by rate, so 0.25 applies.
    toCardHint: ({rate, least}) => `W ciągu kilku minut. Opłata wynosi ${rate}%, co najmniej ${least}.`,
    transfer: ({amount}) => `Przelej ${amount}`,
};
