/*
 * Holds the French words for moving the wallet's balance to a bank account, slowly and free, or to
 * a debit card, quickly and for a fee. It also covers having nothing to move, no account, or a fee
 * as large as the balance.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: 'Compte',
    arrives: 'Montant reçu',
    empty: 'Il n’y a rien à transférer dans votre portefeuille.',
    fee: 'Frais',
    feeTakesAll: 'Les frais absorberaient tout le solde. Veuillez choisir un compte bancaire.',
    noAccount: 'Il n’y a pas encore de compte vers lequel transférer le solde.',
    sent: 'Votre argent est en route',
    sentToBank: 'Il sera sur votre compte bancaire dans trois jours ouvrés.',
    sentToCard: 'Il sera sur votre carte de débit dans quelques minutes.',
    toBank: 'Vers un compte bancaire',
    toBankHint: 'En trois jours ouvrés, sans frais.',
    toCard: 'Vers une carte de débit',
    // A rate of « 1,5 » and a least fee of « 0,25 $ » give « 1,5 %, au moins 0,25 $ ».
    toCardHint: ({rate, least}) => `En quelques minutes. Les frais sont de ${rate} %, au moins ${least}.`,
    transfer: ({amount}) => `Transférer ${amount}`,
};
