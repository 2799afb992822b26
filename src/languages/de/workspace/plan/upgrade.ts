import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'pro Mitglied und Monat.';
const PER_ACTIVE_MEMBER = 'pro aktivem Mitglied pro Monat.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Tagespauschale',
        description:
            'Mit Tagespauschalen bleiben deine täglichen Kosten regelkonform und planbar, wenn deine Mitarbeitenden reisen. Nutze eigene Sätze, Standardkategorien und genauere Angaben wie Reiseziele und Teilpauschalen.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Tagespauschalen sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    travel: {
        title: 'Reisen',
        description:
            'Ledgerra Travel ist eine neue Plattform zum Buchen und Verwalten von Geschäftsreisen, auf der Mitglieder Unterkünfte, Flüge, Transport und mehr buchen können.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Reisen sind im Tavrin-Tarif verfügbar, ab'),
    },
    categories: {
        title: 'Kategorien',
        description: 'Kategorien zeigen, wohin dein Geld fließt. Nutze die vorhandenen des Workspaces oder füge eigene hinzu.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Kategorien sind im Tavrin-Tarif verfügbar, ab'),
    },
    reports: {
        title: 'Berichte',
        description: 'Mit Berichten kannst du Ausgaben zusammenfassen, um sie leichter zu verfolgen und zu ordnen.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Berichte sind im Tavrin-Tarif verfügbar, ab'),
    },
    multiLevelTags: {
        title: 'Tags mit mehreren Ebenen',
        description:
            'Tags mit mehreren Ebenen helfen dir, Ausgaben genauer zu erfassen. Gib jeder Ausgabe mehrere Tags, zum Beispiel Abteilung, Kunde oder Kostenstelle, um ihren ganzen Zusammenhang festzuhalten. Das ermöglicht detailliertere Berichte, Genehmigungsworkflows und Buchhaltungsexporte.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Tags mit mehreren Ebenen sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    distanceRates: {
        title: 'Entfernungssätze',
        description: 'Erstelle und verwalte eigene Sätze, erfasse Meilen oder Kilometer und lege Standardkategorien für Fahrten fest.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Entfernungssätze sind im Tavrin-Tarif verfügbar, ab'),
    },
    auditor: {
        title: 'Prüfer',
        description: 'Prüfer erhalten Lesezugriff auf alle Berichte, für vollen Überblick und die Einhaltung der Regeln.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Prüfer sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Mehrere Genehmigungsstufen',
        description:
            'Mehrere Genehmigungsstufen sind für Unternehmen gedacht, in denen mehr als eine Person einen Bericht genehmigen muss, bevor er erstattet werden kann.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Mehrere Genehmigungsstufen sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    reportFields: {
        title: 'Berichtsfelder',
        description:
            'Mit Berichtsfeldern kannst du Angaben zum ganzen Bericht festhalten, anders als bei Tags, die zu einzelnen Ausgaben gehören. Das können Projektnamen, Geschäftsreisen, Standorte und mehr sein.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Berichtsfelder sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Gesperrte Berichtstitel',
        description: 'Berichtstitel behalten die von dir festgelegte Form, sodass Mitglieder sie nicht ändern können.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Gesperrte Berichtstitel sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    preventSelfApproval: {
        title: 'Keine Selbstgenehmigung',
        description: 'Stelle sicher, dass sich jemand anderes jeden Bericht ansieht, bevor er bezahlt wird.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Das Verhindern der Selbstgenehmigung ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    autoApproveCompliantReports: {
        title: 'Automatische Genehmigung',
        description: 'Genehmige Berichte, die alle Regeln einhalten, ganz automatisch bis zu einem Betrag deiner Wahl.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Die automatische Genehmigung ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    autoPayApprovedReports: {
        title: 'Automatische Zahlung',
        description: 'Bezahle genehmigte Berichte ganz automatisch bis zu einem Betrag deiner Wahl.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Die automatische Zahlung ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    rules: {
        title: 'Regeln',
        description: 'Regeln laufen im Hintergrund und halten deine Ausgaben im Rahmen, damit du dich nicht um Kleinigkeiten kümmern musst.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Regeln sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    approvals: {
        title: 'Genehmigungen',
        description:
            'Ob du eine zusätzliche Genehmigungsstufe einführen oder nur die größten Ausgaben noch einmal prüfen lassen möchtest: Genehmigungen machen es möglich.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Genehmigungen sind nur im Tavrin-Tarif verfügbar, ab'),
    },
    glCodes: {
        title: 'Sachkonten',
        description: 'Füge deinen Kategorien und Tags Sachkonten hinzu, um Ausgaben einfach in deine Buchhaltungs- und Lohnsysteme zu exportieren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sachkonten sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    glAndPayrollCodes: {
        title: 'Hauptbuch- und Lohnabrechnungscodes',
        description:
            'Füge deinen Kategorien Hauptbuch- und Lohnabrechnungscodes hinzu, um Ausgaben einfach in deine Buchhaltungs- und Lohnsysteme zu exportieren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Hauptbuch- und Lohnabrechnungscodes sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    taxCodes: {
        title: 'Steuerschlüssel',
        description: 'Füge deinen Steuern Steuerschlüssel hinzu, um Ausgaben einfach in deine Buchhaltungs- und Lohnsysteme zu exportieren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Steuerschlüssel sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    companyCards: {
        title: 'Unbegrenzt viele Firmenkarten',
        description:
            'Brauchst du weitere Karten-Feeds? Schalte unbegrenzt viele Firmenkarten frei, um Transaktionen aller großen Kartenaussteller zu synchronisieren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Unbegrenzt viele Firmenkarten sind nur im Vorrant-Tarif verfügbar, ab'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Profitiere mit der QuickBooks Desktop-Integration von automatischer Synchronisierung und weniger Handarbeit.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Profitiere mit der NetSuite-Integration von automatischer Synchronisierung und weniger Handarbeit. Erhalte in Echtzeit tiefe Einblicke in deine Finanzen, auch nach Projekten und Kunden.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Profitiere mit der Sage Intacct-Integration von automatischer Synchronisierung und weniger Handarbeit. Erhalte in Echtzeit tiefe Einblicke in deine Finanzen, mit eigenen Dimensionen.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct ist nur im Vorrant-Tarif verfügbar, ab'),
    },
    completed: {
        headline: 'Das Upgrade deines Workspaces ist abgeschlossen!',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>${policyName} hat jetzt den Vorrant-Tarif! <a href="${subscriptionLink}">Sieh dir dein Abonnement an</a>, um mehr zu erfahren.</centered-text>`,
        categorizeMessage: 'Dein Upgrade auf den Tavrin-Tarif war erfolgreich. Jetzt kannst du deine Ausgaben kategorisieren!',
        travelMessage: 'Dein Upgrade auf den Tavrin-Tarif war erfolgreich. Jetzt kannst du Reisen buchen und verwalten!',
        distanceRateMessage: 'Dein Upgrade auf den Tavrin-Tarif war erfolgreich. Jetzt kannst du den Entfernungssatz ändern!',
        gotIt: 'Verstanden, danke',
        createdWorkspace: 'Du hast einen Workspace erstellt!',
    },
    commonFeatures: {
        title: 'Upgrade auf den Vorrant-Tarif',
        note: 'Schalte unsere leistungsstärksten Funktionen frei, darunter:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Der Vorrant-Tarif beginnt bei <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Erfahre mehr</a> über unsere Tarife und Preise.</muted-text>`,
            benefit1: 'Erweiterte Buchhaltungsverbindungen (NetSuite, Sage Intacct und mehr)',
            benefit2: 'Smarte Ausgabenregeln',
            benefit3: 'Mehrstufige Genehmigungsworkflows',
            benefit4: 'Erweiterte Sicherheitskontrollen',
            toUpgrade: 'Für das Upgrade klicke auf',
            selectWorkspace: 'wähle einen Workspace aus und ändere den Tariftyp zu',
        },
        upgradeWorkspaceWarning: 'Upgrade des Workspaces nicht möglich',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt:
            'Dein Unternehmen hat das Erstellen von Workspaces eingeschränkt. Bitte wende dich an einen Admin.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Mach ein Upgrade, um diese Funktion zu nutzen, oder <a href="${subscriptionLink}">erfahre mehr</a> über unsere Tarife und Preise.</muted-text>`,
    upgradeToUnlock: 'Diese Funktion freischalten',
    nextBill: (date) => `Der neue Preis gilt ab deiner nächsten Rechnung am ${date}.`,
};
