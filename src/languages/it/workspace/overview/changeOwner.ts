/*
 * Supplies the Italian texts for taking over a workspace together with its billing. Many come as a
 * Title, a ButtonText and a Text with the same prefix, one set for each obstacle on the way: a
 * balance owed by the user or by the owner, a subscription to merge or a duplicate one, an overdue
 * card settlement, a balance that could not be paid. Then come the texts for starting, confirming
 * the card, success and failure.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The texts need two kinds of display. Those wrapped in muted-text or muted-text-micro carry tags
 * and links and have to go through a renderer that knows these tags. Others, such as
 * amountOwedText, separate their paragraphs with two line breaks and need a display that keeps
 * them.
 */
export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Trasferisci titolarità',
    addPaymentCardTitle: 'Inserisci la tua carta di pagamento per trasferire la titolarità',
    addPaymentCardButtonText: 'Accetta i termini e aggiungi carta',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Leggi e accetta i <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">termini</a> e l'informativa sulla <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacy</a> per aggiungere la tua carta.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'Conforme a PCI-DSS',
    addPaymentCardBankLevelEncrypt: 'Crittografia di livello bancario',
    addPaymentCardRedundant: 'Infrastruttura ridondante',
    addPaymentCardLearnMore: `<muted-text>Scopri di più sulla nostra <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">sicurezza</a>.</muted-text>`,
    amountOwedTitle: 'Saldo da pagare',
    amountOwedButtonText: 'OK',
    amountOwedText: 'Questo account ha un saldo da pagare di un mese precedente.\n\nVuoi saldarlo e farti carico della fatturazione di questo workspace?',
    ownerOwesAmountTitle: 'Saldo da pagare',
    ownerOwesAmountButtonText: 'Trasferisci saldo',
    // Differs from amountOwedText in whose debt it is: there the user's own, here that of the
    // present owner, named by email. The amount is inserted as passed, so it has to arrive already
    // formatted with its currency.
    ownerOwesAmountText: ({email, amount}) =>
        `L'account titolare di questo workspace (${email}) ha un saldo da pagare di un mese precedente.\n\nVuoi trasferire questo importo (${amount}) per farti carico della fatturazione di questo workspace? L'addebito sulla tua carta di pagamento sarà immediato.`,
    subscriptionTitle: "Subentra nell'abbonamento annuale",
    subscriptionButtonText: 'Trasferisci abbonamento',
    // Nothing is added up here: usersCount is the increase and finalCount the total after the
    // merge. If 5 members join a subscription of 10, the caller passes 5 and 15. The arguments are
    // positional, so swapping them would yield a plausible but false sentence.
    subscriptionText: (usersCount, finalCount) =>
        `Se subentri in questo workspace, il suo abbonamento annuale si unirà al tuo abbonamento attuale. Il tuo abbonamento crescerà di ${usersCount} membri, per un totale di ${finalCount}. Vuoi continuare?`,
    duplicateSubscriptionTitle: 'Avviso di abbonamento duplicato',
    duplicateSubscriptionButtonText: 'Continua',
    // The defaults keep the word "undefined" out of the text when an argument is left out; null
    // would still be printed. The array holds one paragraph per entry, and join puts a blank line
    // between them. The second paragraph quotes the button "Continua", so it has to change
    // together with duplicateSubscriptionButtonText.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Sembra che tu voglia farti carico della fatturazione dei workspace di ${email}, ma per farlo devi prima essere amministratore di tutti i suoi workspace.`,
            `Fai clic su "Continua" se vuoi farti carico solo della fatturazione del workspace ${workspaceName}.`,
            "Se vuoi farti carico della fatturazione dell'intero abbonamento, chiedi prima al titolare di aggiungerti come amministratore a tutti i suoi workspace.",
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Impossibile trasferire la titolarità',
    hasFailedSettlementsButtonText: 'Ho capito',
    // Here email is the person with the overdue charge, whom the user should ask to write to the
    // contact address from CONST.
    hasFailedSettlementsText: (email = '') =>
        `Non puoi farti carico della fatturazione perché ${email} ha un addebito scaduto della carta Ledgerra. Chiedi a questa persona di scrivere a ${CONST.EMAIL.DOVETTA} per risolvere il problema. Poi potrai farti carico della fatturazione di questo workspace.`,
    failedToClearBalanceTitle: 'Pagamento del saldo non riuscito',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: "Non siamo riusciti a saldare l'importo dovuto. Riprova più tardi.",
    // Takes an object, unlike the positional functions above: a workspaceName of "Studio" gives
    // "Subentra in Studio".
    beginTitle: ({workspaceName}) => `Subentra in ${workspaceName}`,
    beginText: 'Ne diventi titolare, e da ora in poi gli addebiti vanno sulla tua carta di pagamento.',
    confirmCardTitle: 'Conferma la tua carta',
    confirmCardText: 'La tua banca chiede di confermare la nuova carta prima di poterla usare. Continua qui quando lo avrai fatto.',
    confirmCardButtonText: "L'ho confermata",
    tryAgain: 'Riprova',
    successTitle: 'Evviva! Tutto fatto.',
    successDescription: 'Ora sei titolare di questo workspace.',
    errorTitle: 'Titolarità non trasferita',
    errorDescription:
        '<muted-text><centered-text>Si è verificato un problema durante il trasferimento della titolarità di questo workspace. Riprova, oppure <dovetta-link>contatta Dovetta</dovetta-link> per ricevere aiuto.</centered-text></muted-text>',
};
