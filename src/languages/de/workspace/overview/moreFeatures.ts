import type {TranslationTable} from '../../../types';

export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Weitere Funktionen',
    subtitle: 'Schalte ein, was dein Unternehmen braucht. Jede Funktion hat dann ihre eigene Seite im Menü.',
    spendSection: {title: 'Ausgeben', subtitle: 'Wie deine Mitglieder Geld ausgeben und zurückbekommen.'},
    organizeSection: {title: 'Ordnen', subtitle: 'Was deine Ausgaben in den Büchern unterscheidet.'},
    manageSection: {title: 'Verwalten', subtitle: 'Wer genehmigt und bezahlt und was beanstandet wird.'},
    integrateSection: {title: 'Verbinden', subtitle: 'Dienste, die mit diesem Workspace zusammenarbeiten.'},
    needsPlan: ({plan}) => `${plan}-Tarif`,
    categories: {
        title: 'Kategorien',
        subtitle: 'Ordne Ausgaben nach ihrem Zweck.',
        disablePrompt: 'Alle Kategorien werden deaktiviert. Schaltest du sie wieder ein, sind alle aktiviert, auch die zuvor einzeln deaktivierten.',
    },
    companyCards: {
        title: 'Firmenkarten',
        subtitle: 'Importiere die Umsätze der Karten, die dein Unternehmen schon hat.',
        error: {feedNameRequired: 'Bitte gib einen Namen für den Karten-Feed ein.'},
    },
    connections: {title: 'Buchhaltung', subtitle: 'Halte dein Buchhaltungssystem auf dem neuesten Stand.'},
    distanceRates: {
        title: 'Entfernungssätze',
        subtitle: 'Lege fest, was für jede Meile oder jeden Kilometer gezahlt wird.',
        disablePrompt: 'Nur der erste Satz bleibt aktiviert. Ausgaben mit einem anderen werden beanstandet.',
    },
    invoices: {title: 'Rechnungen', subtitle: 'Sende Rechnungen und lass sie dir bezahlen.'},
    ledgerraCard: {title: 'Ledgerra Card', subtitle: 'Stelle Karten mit eigenen Limits aus.'},
    perDiem: {title: 'Tagespauschale', subtitle: 'Zahle einen festen Betrag für jeden Reisetag.'},
    receiptPartners: {title: 'Belegpartner', subtitle: 'Erhalte Belege von Diensten, die deine Mitglieder nutzen.'},
    reportFields: {title: 'Berichtsfelder', subtitle: 'Frage in jedem Bericht mehr als nur Ausgaben ab.'},
    rules: {
        title: 'Regeln',
        subtitle: 'Lege Limits fest und lass Ausgaben danach prüfen.',
        disablePrompt:
            'Die Limits für Beträge, Belege und das Alter von Ausgaben werden entfernt. Selbstgenehmigung wird erlaubt, neue Barausgaben werden erstattet, und Berichte gehen nicht mehr an die Genehmigenden von Kategorien.',
    },
    tags: {
        title: 'Tags',
        subtitle: 'Ordne Ausgaben Projekten, Kunden oder Orten zu.',
        disablePrompt: 'Alle Tags werden deaktiviert. Wenn du sie wieder brauchst, aktiviere sie auf ihrer Seite.',
    },
    taxes: {title: 'Steuern', subtitle: 'Behalte die Steuern im Blick, die du zurückfordern kannst.'},
    travel: {
        title: 'Reisen',
        subtitle: 'Lass deine Mitglieder ihre Reisen hier buchen.',
        getStarted: {
            title: 'Reisen mit Ledgerra',
            subtitle: 'Erzähl uns ein wenig über dein Unternehmen, dann können deine Mitglieder ihre Reisen hier buchen.',
            ctaText: 'Loslegen',
        },
        reviewingRequest: {
            title: 'Wir haben deine Anfrage',
            subtitle: 'Wir prüfen die Angaben zu deinem Unternehmen und melden uns, sobald du buchen kannst.',
            ctaText: 'Anfrage gesendet',
        },
    },
    workflows: {
        title: 'Workflows',
        subtitle: 'Bestimme, wie Berichte eingereicht, genehmigt und bezahlt werden.',
        disablePrompt: 'Berichte werden nicht mehr automatisch eingereicht und hier weder genehmigt noch bezahlt. Deine Einstellungen dafür werden entfernt.',
    },
    disableTitle: ({feature}) => `${feature} deaktivieren?`,
    disable: 'Deaktivieren',
    locked: {
        title: 'Noch in Verwendung',
        connected: ({connectionName}) => `Dieser Workspace ist mit ${connectionName} verbunden. Trenne zuerst die Verbindung.`,
        imported: ({connectionName}) => `Das wird aus ${connectionName} importiert. Ändere dort, was importiert wird, oder trenne zuerst die Verbindung.`,
        companyCards: 'Dieser Workspace importiert Firmenkarten. Entferne zuerst ihre Feeds.',
        ledgerraCard: 'Es sind Karten in Verwendung. Deaktiviere sie zuerst.',
        receiptPartners: 'Dieser Workspace ist mit einem Belegpartner verbunden. Trenne zuerst die Verbindung.',
        manage: 'Einstellungen verwalten',
    },
};
