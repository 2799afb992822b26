/*
 * Italian texts for paying for a subscription: the payment card, failed or overdue charges, plan
 * comparison, annual or pay-per-use terms and early cancellation. Fixed strings stand beside
 * functions that put values such as dates, amounts and owners into a sentence. Those functions
 * keep no state and format nothing, so callers pass values that are ready to show. Where singular
 * and plural differ, both forms are returned together, and texts with links carry their markup
 * inside the string.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Typed against the shared table, so the compiler checks the names and the function parameters
 * here against the shape that the table declares.
 */
export const subscription: TranslationTable['subscription'] = {
    mobileReducedFunctionalityMessage: "Nell'app per telefono non puoi cambiare la tua carta di pagamento.",
    billingBanner: {
        /** The date and the amount of the charge that failed, when they are known. */
        subtitle: (date, amount) =>
            date && amount
                ? `Il tuo addebito di ${amount} del ${date} non è andato a buon fine. Aggiungi una carta di pagamento per saldare l'importo dovuto.`
                : "Aggiungi una carta di pagamento per saldare l'importo dovuto.",
    },
    cardSection: {
        // The article and the full stop belong to the sentence, so the date is passed without
        // them: "15 giugno" gives "Il prossimo pagamento è previsto per il 15 giugno."
        cardNextPayment: (nextPaymentDate) => `Il prossimo pagamento è previsto per il ${nextPaymentDate}.`,
        cardNotFound: 'Nessuna carta di pagamento aggiunta',
        onlyShown: 'Qui puoi vedere la tua carta di pagamento, ma non aggiungerla né modificarla.',
        paidByCompany: 'La tua azienda paga questo abbonamento.',
        title: 'Pagamento',
        // Nothing is cut or masked here. The caller must pass just the last digits, as "4242" for
        // "Carta che termina con 4242", because a full number would be shown in full.
        card: (lastFour) => `Carta che termina con ${lastFour}`,
        // Takes the expiry as ready text, for example "06/30" for "Scadenza: 06/30".
        expires: (month) => `Scadenza: ${month}`,
        history: 'Cronologia pagamenti',
        requestTaxExempt: 'Richiedi esenzione fiscale',
        taxExempt: 'Le tue fatture sono senza imposta sulle vendite.',
        pending: 'Proviamo di nuovo la tua carta...',
    },
    /** Something that a workspace can't take until it is paid for. */
    restricted: {
        // Names the person to write to, while ownerButton is the fixed counterpart for the owner,
        // leading to the subscription instead.
        button: (owner) => `Scrivi a ${owner}`,
        ownerButton: "Vai all'abbonamento",
        ownerTitle: 'Il tuo abbonamento richiede attenzione',
        // Sends the reader to the owner, since ownerTitle speaks to the owner about the
        // subscription itself.
        text: (owner) => `Chiedi a ${owner}.`,
        // The workspace name is the subject of the sentence, so an empty name would leave it
        // without one.
        title: (workspace) => `Al momento ${workspace} non può accettarlo`,
    },
    /** What is up with the payment. */
    status: {
        // The amount must bring its own currency, as in "20 €", because none is added here.
        amountOwed: (amount) => `Devi pagare ${amount}`,
        openInvoice: 'Hai una fattura da pagare',
        // The feminine ending of "Pagala" agrees with "fattura" in openInvoice. If that noun
        // changes, this verb and the participle in wasDue have to change with it.
        payBy: (date) => `Pagala entro il ${date}.`,
        // Speaks of a due date in the past and payBy of one still ahead. The choice between them
        // lies with the caller, as no date is compared here.
        wasDue: (date) => `È scaduta il ${date}.`,
        disputed: 'Hai contestato un addebito',
        disputedText: 'Aspettiamo la tua banca.',
        authentication: 'La tua banca vuole che confermi un pagamento',
        authenticationText: 'Fino ad allora non può andare a buon fine.',
        failed: 'Il tuo pagamento non è andato a buon fine',
        failedText: 'Chiedi alla tua banca, poi riprova.',
        cardExpired: 'La tua carta è scaduta',
        cardExpiresSoon: 'La tua carta scade a breve',
        // Worded for a payment still to come, unlike wasDue, which uses the past tense.
        nextPayment: (date) => `Il prossimo pagamento scade il ${date}.`,
        successful: 'Il tuo pagamento è andato a buon fine',
        thankYou: 'Grazie!',
        payNow: 'Paga ora',
        tryAgain: 'Riprova',
        ask: 'Chiedi a Dovetta',
    },
    subscriptionSize: {
        youCantDowngrade: "Non puoi passare a un piano inferiore durante l'abbonamento annuale.",
        // The date appears twice, as the end of the commitment and as the first day on which
        // pay-per-use is possible, so both always agree.
        youAlreadyCommitted: ({size, date}) =>
            `Hai già un impegno annuale per ${size} membri attivi al mese fino al ${date}. Puoi passare a un abbonamento a consumo il ${date} disattivando il rinnovo automatico.`,
    },
    yourPlan: {
        heading: 'Il tuo piano',
        isCurrent: 'Il tuo piano attuale',
        compare: 'Confronta i piani',
        compareText: 'Scegli il piano adatto ai tuoi workspace. Il nuovo prezzo vale dalla prossima fattura.',
        upgrade: 'Passa a questo piano',
        downgrade: 'Passa a questo piano',
        settings: "Impostazioni dell'abbonamento",
        addMembers: 'Aggiungi membri',
        saveWithLedgerra: 'Scopri quanto puoi risparmiare',
        // Shows a starting price, so it takes the lowest one. The unit is part of the text: "5 €"
        // gives "a partire da 5 € per membro attivo/mese".
        asLowAs: ({price}) => `a partire da ${price} per membro attivo/mese`,
        customPricing: 'Prezzo personalizzato',
        perMemberMonth: 'per membro/mese',
        // States the price as exact, without the "a partire da" of asLowAs.
        pricePerMemberMonth: ({price}) => `${price} per membro/mese`,
        tavrin: {
            title: 'Tavrin',
            description: 'Per piccole imprese che vogliono una gestione delle spese semplice.',
            benefit1: 'Scansione delle ricevute',
            benefit2: 'Rimborsi',
            benefit3: 'Gestione delle carte aziendali',
            benefit4: 'Approvazione di spese e viaggi',
            benefit5: 'Prenotazione e regole di viaggio',
            benefit6: 'Integrazioni con QuickBooks e Xero',
            benefit7: 'Chat su spese, report e stanze',
            benefit8: 'Aiuto da Dovetta e da persone',
        },
        vorrant: {
            title: 'Vorrant',
            description: 'Per aziende con esigenze complesse di spesa e approvazione.',
            benefit1: 'Tutto ciò che offre il piano Tavrin',
            benefit2: 'Flussi di approvazione a più livelli',
            benefit3: 'Regole di spesa personalizzate',
            benefit4: 'Contabilità con NetSuite, Sage Intacct e Oracle',
            benefit5: 'Integrazioni HR',
            benefit6: 'Accesso unico SAML',
            benefit7: 'Analisi e resoconti personalizzati',
            benefit8: 'Budget',
        },
    },
    details: {
        type: 'Tipo di abbonamento',
        annual: 'Annuale',
        payPerUse: 'A consumo',
        invoicing: 'Con fattura',
        // The price is per member and month even though the commitment lasts a year. Passing a
        // yearly total would make the sentence wrong.
        annualPrice: (price) => `Annuale: ${price} per membro al mese, con un impegno di un anno.`,
        // Same unit as annualPrice, so the two prices can be compared directly.
        payPerUsePrice: (price) => `A consumo: ${price} per membro al mese, per tutto il tempo che vuoi.`,
        invoicingText: 'Il tuo abbonamento si paga con fattura. Se vuoi cambiarlo, chiedi a Dovetta.',
        // The switch depends on automatic renewal being turned off, and the sentence names that
        // condition along with the date.
        payPerUseFrom: (date) => `Puoi passare all'abbonamento a consumo il ${date}, se disattivi il rinnovo automatico.`,
        size: "Dimensione dell'abbonamento",
        // Returns both forms and leaves the choice to the caller. With a count of 12, other reads
        // "12 membri attivi al mese", while one has its number written out.
        sizeValue: ({count}) => ({one: '1 membro attivo al mese', other: `${count} membri attivi al mese`}),
        autoRenew: 'Rinnova automaticamente',
        // Fits a subscription with automatic renewal on; endsOn is the wording for one that runs
        // out.
        renewsOn: (date) => `Il tuo abbonamento si rinnova il ${date}.`,
        // Names the annual subscription explicitly, because what ends is the commitment.
        endsOn: (date) => `Il tuo abbonamento annuale finisce il ${date}.`,
        addMembers: 'Aggiungi automaticamente i nuovi membri',
        addMembersText: "Il tuo abbonamento cresce quando ci sono più persone attive di quelle per cui hai preso l'impegno.",
        stopRenewal: 'Disattivare il rinnovo automatico?',
        // Tells the cost of confirming before it happens: from that date on, pay-per-use applies
        // at a higher price per member.
        stopRenewalText: (date) => `Il tuo abbonamento annuale finisce il ${date}. Da allora paghi a consumo, che costa di più per ogni membro.`,
        stopRenewalConfirm: 'Disattiva',
        commit: 'Vuoi impegnarti per un anno?',
        // The current member count becomes the minimum to pay for until the date, so the text must
        // be read before commitConfirm.
        commitText: (date) => `Fino al ${date} paghi ogni mese almeno per i membri che hai ora e non puoi passare a un piano inferiore.`,
        commitConfirm: 'Conferma impegno',
        // The room is linked only when hasAdminsRoom is true; otherwise the same words appear as
        // plain text, so there is no link that leads nowhere. This is an ordinary template string
        // with its tags written in, not one made with the html tag.
        learnMore: ({hasAdminsRoom}) =>
            `<muted-text>Scopri di più nella <a href="${CONST.PRICING}">pagina dei prezzi</a> o chatta con il nostro team nella tua ${hasAdminsRoom ? '<a href="adminsRoom">stanza #admins.</a>' : 'stanza #admins.'}</muted-text>`,
    },
    requestEarlyCancellation: {
        // The route becomes the link target, so it must be usable as an href. The warning about
        // outstanding charges stays in the same text, because deleting the workspaces triggers
        // them.
        preventFutureActivity: ({workspacesListRoute}) =>
            html`Se vuoi evitare attività e addebiti futuri, devi <a href="${workspacesListRoute}">eliminare i tuoi workspace</a>. Tieni presente che, quando li elimini, ti verranno addebitate tutte le attività in sospeso del mese in corso.`,
    },
};
