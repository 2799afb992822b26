/*
 * Supplies the German wording for taking over a workspace and its billing, from the payment card
 * form to the success or error page. Between those lie the obstacles that can come up: an owed
 * balance, a subscription to merge, other workspaces of the same owner, or an overdue card
 * settlement. Each obstacle has a title, a text and a button label, and the texts that mention
 * people, amounts or counts are functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Markup strings here are ordinary template literals, and the only values inserted into them are
 * addresses from CONST. Longer plain texts separate their paragraphs with two newlines instead of
 * tags.
 */
export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Inhaberschaft übertragen',
    addPaymentCardTitle: 'Gib deine Zahlungskarte ein, um die Inhaberschaft zu übertragen',
    addPaymentCardButtonText: 'Bedingungen akzeptieren & Zahlungskarte hinzufügen',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Lies und akzeptiere die <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">Nutzungsbedingungen</a> und die <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">Datenschutzerklärung</a>, um deine Karte hinzuzufügen.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'PCI-DSS-konform',
    addPaymentCardBankLevelEncrypt: 'Verschlüsselung auf Bankniveau',
    addPaymentCardRedundant: 'Redundante Infrastruktur',
    addPaymentCardLearnMore: `<muted-text>Erfahre mehr über unsere <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">Sicherheit</a>.</muted-text>`,
    amountOwedTitle: 'Offener Betrag',
    amountOwedButtonText: 'OK',
    amountOwedText:
        'Dieses Konto hat einen offenen Betrag aus einem früheren Monat.\n\nMöchtest du ihn begleichen und die Abrechnung dieses Workspaces übernehmen?',
    ownerOwesAmountTitle: 'Offener Betrag',
    ownerOwesAmountButtonText: 'Betrag übernehmen',
    // The amount is printed as passed in, so currency and number format must already be applied by
    // the caller.
    ownerOwesAmountText: ({email, amount}) =>
        `Das Konto, dem dieser Workspace gehört (${email}), hat einen offenen Betrag aus einem früheren Monat.\n\nMöchtest du diesen Betrag (${amount}) übernehmen, um die Abrechnung dieses Workspaces zu übernehmen? Deine Zahlungskarte wird sofort belastet.`,
    subscriptionTitle: 'Jahresabonnement übernehmen',
    subscriptionButtonText: 'Abonnement übertragen',
    // The order of the arguments matters, since both are counts: first the growth, then the
    // resulting total. Growing from 7 by 3 needs the call (3, 10); nothing is added up here.
    subscriptionText: (usersCount, finalCount) =>
        `Wenn du diesen Workspace übernimmst, wird sein Jahresabonnement mit deinem aktuellen Abonnement zusammengeführt. Dein Abonnement wächst dadurch um ${usersCount} Mitglieder auf insgesamt ${finalCount}. Möchtest du fortfahren?`,
    duplicateSubscriptionTitle: 'Hinweis auf doppeltes Abonnement',
    duplicateSubscriptionButtonText: 'Weiter',
    // Joins three paragraphs with a blank line between them. The defaults replace only undefined,
    // leaving a gap in the sentence instead of the word "undefined". The second paragraph quotes
    // the button label "Weiter", so the two must be changed together.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Anscheinend möchtest du die Abrechnung für die Workspaces von ${email} übernehmen. Dafür musst du aber zuerst in allen diesen Workspaces Admin sein.`,
            `Klicke auf „Weiter“, wenn du nur die Abrechnung für den Workspace ${workspaceName} übernehmen möchtest.`,
            'Wenn du die Abrechnung für das gesamte Abonnement übernehmen möchtest, lass dich bitte zuerst in allen Workspaces als Admin hinzufügen.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Inhaberschaft kann nicht übertragen werden',
    hasFailedSettlementsButtonText: 'Verstanden',
    // The email names the account with the overdue settlement, while the contact address comes
    // from CONST.
    hasFailedSettlementsText: (email = '') =>
        `Du kannst die Abrechnung nicht übernehmen, weil für ${email} eine überfällige Ledgerra Card-Abrechnung besteht. Bitte die Person, sich an ${CONST.EMAIL.DOVETTA} zu wenden, um das Problem zu lösen. Danach kannst du die Abrechnung dieses Workspaces übernehmen.`,
    failedToClearBalanceTitle: 'Betrag konnte nicht beglichen werden',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'Wir konnten den offenen Betrag nicht begleichen. Bitte versuche es später erneut.',
    // The name comes first, as German puts the infinitive last: "Team" gives "Team übernehmen".
    beginTitle: ({workspaceName}) => `${workspaceName} übernehmen`,
    beginText: 'Der Workspace gehört dann dir, und deine Zahlungskarte wird ab jetzt dafür belastet.',
    confirmCardTitle: 'Bestätige deine Karte',
    confirmCardText: 'Deine Bank bittet dich, die neue Karte zu bestätigen, bevor sie belastet werden kann. Mach danach hier weiter.',
    confirmCardButtonText: 'Ich habe sie bestätigt',
    tryAgain: 'Erneut versuchen',
    successTitle: 'Juhu! Alles erledigt.',
    successDescription: 'Dieser Workspace gehört jetzt dir.',
    errorTitle: 'Inhaberschaft nicht übertragen',
    errorDescription:
        '<muted-text><centered-text>Beim Übertragen der Inhaberschaft dieses Workspaces ist ein Problem aufgetreten. Versuche es erneut oder <dovetta-link>wende dich für Hilfe an Dovetta</dovetta-link>.</centered-text></muted-text>',
};
