import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Herabstufen',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `Ab deiner nächsten Rechnung am ${date} kostet ein Monat ${newPrice} statt ${oldPrice} pro ${isPerMember ? 'Mitglied' : 'aktivem Mitglied'}.`,
    newTotal: ({count, total}) => ({
        one: `Das sind ${total} ohne Steuern.`,
        other: `Für deine ${count} Mitglieder sind das ${total} ohne Steuern.`,
    }),
    feeds: {
        title: 'Entferne zuerst einen Karten-Feed',
        prompt: 'Der Tavrin-Tarif umfasst einen Firmenkarten-Feed. Bitte entferne die anderen und wechsle danach den Tarif.',
        show: 'Karten-Feeds anzeigen',
    },
    commonFeatures: {
        title: 'Zum Tavrin-Tarif wechseln',
        note: 'Wenn du wechselst, verlierst du den Zugriff auf diese und weitere Funktionen:',
        benefits: {
            note: 'Einen vollständigen Vergleich unserer Tarife findest du auf unserer',
            pricingPage: 'Preisseite',
            confirm: 'Möchtest du wirklich herabstufen und deine Konfigurationen entfernen?',
            warning: 'Das kann nicht rückgängig gemacht werden.',
            benefit1: 'Buchhaltungsverbindungen (außer QuickBooks Online und Xero)',
            benefit2: 'Smarte Ausgabenregeln',
            benefit3: 'Mehrstufige Genehmigungsworkflows',
            benefit4: 'Erweiterte Sicherheitskontrollen',
            headsUp: 'Achtung!',
            multiWorkspaceNote:
                'Du musst alle deine Workspaces vor deiner ersten Monatszahlung herabstufen, um ein Abonnement zum Tavrin-Preis zu beginnen. Klicke auf',
            selectStep: '> wähle jeden Workspace aus > ändere den Tariftyp zu',
        },
    },
    completed: {
        headline: 'Dein Workspace wurde herabgestuft',
        description: 'Du hast weitere Workspaces im Vorrant-Tarif. Damit der Tavrin-Preis gilt, musst du alle herabstufen.',
        gotIt: 'Verstanden, danke',
    },
};
