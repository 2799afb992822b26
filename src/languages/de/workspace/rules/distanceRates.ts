import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Was deine Mitglieder für die Strecken erhalten, die sie für dich fahren.',
    findRate: 'Satz suchen',
    empty: 'Es gibt noch keine Entfernungssätze',
    addRate: 'Satz hinzufügen',
    enableRate: 'Satz aktivieren',
    enableRates: ({count}) => (count === 1 ? 'Satz aktivieren' : 'Sätze aktivieren'),
    disableRates: ({count}) => (count === 1 ? 'Satz deaktivieren' : 'Sätze deaktivieren'),
    deleteRates: ({count}) => (count === 1 ? 'Satz löschen' : 'Sätze löschen'),
    deletePrompt: ({count}) =>
        `Ausgaben in offenen und eingereichten Berichten, die ${count === 1 ? 'diesen Satz' : 'diese Sätze'} verwenden, verstoßen dann gegen die Richtlinien, bis jemand einen anderen auswählt.`,
    oneRateNeeded: 'Ein Satz muss bleiben',
    oneRateNeededPrompt:
        'Strecken werden nach einem aktivierten Satz berechnet. Um auf diesen zu verzichten, aktiviere zuerst einen anderen oder füge einen hinzu.',
    nameExists: 'Ein Satz mit diesem Namen existiert bereits',
    unit: 'Einheit',
    ratesKept: {
        title: 'Prüfe deine Entfernungssätze',
        prompt: ({price}) => `Ihre Zahlen sind gleich geblieben: Du zahlst jetzt ${price}.`,
        show: 'Sätze ansehen',
        later: 'Später',
    },
    defaultCategory: 'Standardkategorie',
    trackTax: 'Steuer erfassen',
    trackTaxSubtitle: 'Lege für jeden Satz den Anteil fest, auf den Steuer erstattet werden kann.',
    taxReclaimableOn: 'Steuer erstattungsfähig auf',
    taxReclaimableOnDescription: 'Steuer wird nur auf diesen Teil des Satzes erstattet.',
};
