/*
 * Provides the Italian help panel: its general labels and a short guide for each of four areas,
 * namely the inbox, reports, workspaces and the account. The four guides have the same shape, a
 * title, an intro and three tips called first, second and third, so one layout can show whichever
 * area is open.
 */
import type {TranslationTable} from '../../types';

/**
 * The tips have names instead of sitting in a list, so a fourth one needs a new key in the
 * TranslationTable type as well. Several tips mention places in the app, such as Sicurezza and
 * Preferenze, and need to change when those labels do.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Aiuto',
    openHelp: 'Apri aiuto',
    exploreDocs: 'Consulta le guide',
    chatWithDovetta: 'Chatta con Dovetta',
    inbox: {
        title: 'Inbox',
        intro: 'Qui si riuniscono tutte le chat, le spese e le attività che hanno bisogno di te.',
        first: 'Un punto verde significa che qualcosa ti aspetta. Un punto rosso significa che qualcosa va corretto.',
        second: 'Fissa una chat per tenerla in alto, qualunque cosa succeda nelle altre.',
        third: "Inizia una chat, una spesa o un'attività con il pulsante più.",
    },
    reports: {
        title: 'Report',
        intro: 'Trova qualsiasi spesa, report o chat che puoi vedere.',
        first: 'Scegli di lato che cosa cerchi, poi restringi con i filtri.',
        second: "Salva una ricerca che ti serve spesso. Resta nell'elenco con le altre.",
        third: 'Seleziona più righe per approvarle, pagarle o esportarle in una volta sola.',
    },
    workspaces: {
        title: 'Workspace',
        intro: 'Un workspace raccoglie le persone, le regole e il denaro di un team.',
        first: 'Invita membri tramite email o numero di telefono. Vedono subito il workspace.',
        second: 'Categorie e tag dicono al tuo commercialista a che cosa è servita ogni spesa.',
        third: 'Attiva altre funzioni quando ti servono. Compaiono nel menu del workspace.',
    },
    account: {
        title: 'Account',
        intro: "Il tuo profilo, il tuo denaro e il comportamento dell'app.",
        first: 'Aggiungi altri metodi di contatto: ti arriveranno anche le ricevute che invii da lì.',
        second: "Tieni al sicuro il tuo account con l'autenticazione a due fattori in Sicurezza.",
        third: 'Cambia la lingua e il tema in Preferenze.',
    },
};
