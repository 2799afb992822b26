/*
 * Describes in Dutch each feature that a workspace can switch on, grouped under section headings.
 * Each feature has a title and a subtitle, and where switching it off has effects worth a warning,
 * a disablePrompt says what is lost or changed. When a feature can't be switched off yet, the
 * locked texts give the reason and what to do first. All of it is fixed text except for a plan, a
 * feature or a connection named by the caller.
 */
import type {TranslationTable} from '../../../types';

/** The switches of what a workspace can do. */
export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Meer functies',
    subtitle: 'Schakel in wat je bedrijf nodig heeft. Elke functie krijgt dan een eigen pagina in het menu.',
    spendSection: {title: 'Uitgeven', subtitle: 'Manieren waarop je leden geld uitgeven en terugkrijgen.'},
    organizeSection: {title: 'Ordenen', subtitle: 'Wat je uitgaven in de boekhouding van elkaar onderscheidt.'},
    manageSection: {title: 'Beheren', subtitle: 'Wie goedkeurt en betaalt, en wat wordt gecontroleerd.'},
    integrateSection: {title: 'Koppelen', subtitle: 'Diensten die met deze werkruimte samenwerken.'},
    // The hyphen ties the plan's name to the noun as one Dutch compound, so "Plus" gives
    // "Plus-abonnement".
    needsPlan: ({plan}) => `${plan}-abonnement`,
    categories: {
        title: 'Categorieën',
        subtitle: 'Orden uitgaven op waar ze voor waren.',
        disablePrompt: 'Alle categorieën worden uitgeschakeld. Schakel je ze weer in, dan staan ze allemaal aan, ook die je afzonderlijk had uitgeschakeld.',
    },
    companyCards: {
        title: 'Bedrijfskaarten',
        subtitle: 'Importeer betalingen van kaarten die je bedrijf al heeft.',
        error: {feedNameRequired: 'Voer een naam in voor de kaartfeed.'},
    },
    connections: {title: 'Boekhouding', subtitle: 'Houd je boekhoudsysteem actueel.'},
    distanceRates: {
        title: 'Afstandstarieven',
        subtitle: 'Stel in wat er per mijl of kilometer wordt betaald.',
        disablePrompt: 'Alleen het eerste tarief blijft ingeschakeld. Uitgaven met een ander tarief worden gemarkeerd.',
    },
    invoices: {title: 'Facturen', subtitle: 'Verstuur facturen en word ervoor betaald.'},
    ledgerraCard: {title: 'Ledgerra Card', subtitle: 'Geef kaarten uit met elk een eigen limiet.'},
    perDiem: {title: 'Dagvergoedingen', subtitle: 'Betaal een vast bedrag voor elke reisdag.'},
    receiptPartners: {title: 'Bonpartners', subtitle: 'Ontvang bonnen van diensten die je leden gebruiken.'},
    reportFields: {title: 'Rapportvelden', subtitle: 'Vraag in elk rapport om extra gegevens.'},
    rules: {
        title: 'Regels',
        subtitle: 'Stel limieten in en laat uitgaven daarop controleren.',
        disablePrompt:
            'De limieten voor bedragen, bonnen en de leeftijd van uitgaven worden verwijderd. Zelfgoedkeuring wordt toegestaan, nieuwe contante uitgaven worden terugbetaald en rapporten gaan niet meer naar de goedkeurders van categorieën.',
    },
    tags: {
        title: 'Tags',
        subtitle: 'Wijs uitgaven toe aan projecten, klanten of plaatsen.',
        disablePrompt: 'Alle tags worden uitgeschakeld. Heb je ze weer nodig, schakel ze dan in op hun pagina.',
    },
    taxes: {title: 'Belastingen', subtitle: 'Houd de belastingen bij die je kunt terugvorderen.'},
    travel: {
        title: 'Reizen',
        subtitle: 'Laat je leden hier hun reizen boeken.',
        getStarted: {
            title: 'Reizen met Ledgerra',
            subtitle: 'Vertel ons iets over je bedrijf, dan kunnen je leden hier hun reizen boeken.',
            ctaText: 'Aan de slag',
        },
        reviewingRequest: {
            title: 'We hebben je verzoek ontvangen',
            subtitle: 'We controleren de gegevens van je bedrijf en laten het je weten zodra je kunt boeken.',
            ctaText: 'Verzoek verstuurd',
        },
    },
    workflows: {
        title: 'Workflows',
        subtitle: 'Bepaal hoe rapporten worden ingediend, goedgekeurd en betaald.',
        disablePrompt: 'Rapporten worden hier niet meer automatisch ingediend, goedgekeurd of betaald. Je instellingen daarvoor worden verwijderd.',
    },
    // Made to take one of the feature titles above: "Tags" gives "Tags uitschakelen?". The name
    // opens the question, so it should keep its capital. The warning itself is in the feature's
    // disablePrompt, which not every feature has, so a caller can't count on finding one.
    disableTitle: ({feature}) => `${feature} uitschakelen?`,
    disable: 'Uitschakelen',
    locked: {
        title: 'Nog in gebruik',
        // Used when the connection itself keeps the feature on, so the only way out named here is
        // to disconnect.
        connected: ({connectionName}) => `Deze werkruimte is verbonden met ${connectionName}. Verbreek die verbinding eerst.`,
        // "Deze" refers to the items of the feature being switched off, so this sentence depends
        // on the page around it. It offers two ways out where the text above has one: change what
        // is imported in the accounting system, or disconnect first.
        imported: ({connectionName}) => `Deze worden geïmporteerd uit ${connectionName}. Wijzig daar wat wordt geïmporteerd, of verbreek eerst de verbinding.`,
        companyCards: 'Deze werkruimte importeert bedrijfskaarten. Verwijder eerst de kaartfeeds.',
        ledgerraCard: 'Er zijn kaarten in gebruik. Deactiveer ze eerst.',
        receiptPartners: 'Deze werkruimte is verbonden met een bonpartner. Verbreek die verbinding eerst.',
        manage: 'Instellingen beheren',
    },
};
