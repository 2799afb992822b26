/*
 * Holds Dutch titles, button labels and warnings for checking an expense before it is created,
 * submitted, shared, split or invoiced. Amounts arrive as ready-made text and are placed in the
 * sentence unchanged. Where an amount may be absent, the label falls back to a general wording, so
 * a button keeps a readable name.
 */
import type {TranslationTable} from '../../types';

/** The last page of a new expense, and the steps that only it leads to. */
export const confirmation: TranslationTable['confirmation'] = {
    title: 'Details bevestigen',
    categorizeTitle: 'Uitgave categoriseren',
    shareTitle: 'Uitgave delen',
    submitTitle: 'Uitgave indienen',
    // Nothing is added to place, so the caller counts from 1: place 2 and total 5 give "2 van 5".
    position: ({place, total}) => `${place} van ${total}`,
    previousReceipt: 'Vorige bon',
    nextReceipt: 'Volgende bon',
    chooseReceiver: 'Kies naar wie het gaat',

    // Any empty amount drops the whole "van" phrase, leaving "Uitgave maken".
    create: ({amount}) => (amount ? `Uitgave van ${amount} maken` : 'Uitgave maken'),
    createSeveral: ({total}) => `${total} uitgaven maken`,
    // The amount takes the place of the noun: "€ 12,00 indienen", or "Uitgave indienen" when it is
    // null or undefined. The labels for categorising, sharing and splitting work alike.
    submit: ({amount}) => `${amount ?? 'Uitgave'} indienen`,
    categorize: ({amount}) => `${amount ?? 'Uitgave'} categoriseren`,
    share: ({amount}) => `${amount ?? 'Uitgave'} delen`,
    split: ({amount}) => `${amount ?? 'Uitgave'} splitsen`,
    splitSeveral: ({total}) => `${total} uitgaven splitsen`,
    sendInvoice: ({amount}) => (amount ? `Factuur van ${amount} versturen` : 'Factuur versturen'),
    removeExpenseTitle: 'Uitgave verwijderen',
    removeExpensePrompt: 'Wil je deze bon verwijderen? De andere blijven staan.',

    shares: 'Aandelen',
    shareOf: ({name}) => `Aandeel van ${name}`,
    // The amount is the difference, not the sum: shares of 110 against a total of 100 need 10
    // here.
    sharesOver: ({amount}) => `De aandelen zijn samen ${amount} hoger dan het totaal.`,
    // The word "lager" already gives the direction, so the difference is passed without a minus
    // sign.
    sharesUnder: ({amount}) => `De aandelen zijn samen ${amount} lager dan het totaal.`,
    workspaceShare: 'De werkruimte is je de helft van het totaal verschuldigd.',

    addReceipt: 'Bon toevoegen',
    lostReceipt: 'Het bonbestand staat niet meer op dit apparaat. Voeg het opnieuw toe.',
    // Unlike the single lostReceipt text, which asks for the file again, these report that
    // receipts were skipped.
    lostReceipts: () => ({
        one: 'Eén bonbestand staat niet meer op dit apparaat en is overgeslagen.',
        other: (count: number) => `${count} bonbestanden staan niet meer op dit apparaat en zijn overgeslagen.`,
    }),
    unreadablePDF: 'Deze pdf kan niet worden getoond. Misschien is het bestand beschadigd of heeft het een wachtwoord.',
    flaggedWithout: 'Zolang die ontbreekt, wordt de uitgave gemarkeerd.',
    taxAmount: 'Belastingbedrag',
    destination: 'Bestemming',
    time: 'Tijd',
    perPerson: ({amount}) => `${amount} per persoon`,

    report: 'Rapport',
    createReport: 'Rapport maken',
    removeFromReport: 'Uit rapport verwijderen',
    removeFromReportHint: 'Bewaren in je persoonlijke ruimte',
    noReports: 'Er is geen open rapport om te kiezen.',

    companyInfo: 'Bedrijfsgegevens',
    companyInfoDescription: 'Je klanten zien deze gegevens op deze factuur en op alle volgende.',

    attendeeRequired: 'Kies minstens één deelnemer.',

    workspaceTitle: 'Werkruimte bevestigen',
    workspaceDescription: 'Een werkruimte houdt bonnen, categorieën, tarieven en rapporten bij elkaar.',
    workspaceName: 'Naam van werkruimte',
    workspaceCurrency: 'Standaardvaluta',
    upgrade: 'Upgraden',
    reportsUnlocked: 'Je hebt nu het Tavrin-abonnement. Vanaf nu kun je je uitgaven in rapporten zetten!',
};
