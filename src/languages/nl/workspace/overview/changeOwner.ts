/*
 * Words the transfer of a workspace's ownership in Dutch, from the first question through adding
 * and confirming a payment card to success or failure. In between come the obstacles: an open
 * balance, a subscription to merge or already present, and an unpaid card settlement. Each
 * obstacle has a title, a button and a text under the same prefix, so the three can be looked up
 * together. Links and the support address are read from CONST as the module loads.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * Some strings carry tags such as muted-text and an anchor. These have to reach a renderer that
 * understands them, and a translation must keep every opening tag paired with its closing one.
 */
export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Eigenaar overdragen',
    addPaymentCardTitle: 'Voer je betaalkaart in om het eigenaarschap over te dragen',
    addPaymentCardButtonText: 'Voorwaarden accepteren en betaalkaart toevoegen',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Lees en accepteer de <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">voorwaarden</a> en het <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">privacybeleid</a> om je kaart toe te voegen.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'PCI-DSS-conform',
    addPaymentCardBankLevelEncrypt: 'Versleuteling op bankniveau',
    addPaymentCardRedundant: 'Redundante infrastructuur',
    addPaymentCardLearnMore: `<muted-text>Meer informatie over onze <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">beveiliging</a>.</muted-text>`,
    amountOwedTitle: 'Openstaand saldo',
    amountOwedButtonText: 'OK',
    amountOwedText:
        'Deze rekening heeft een openstaand saldo van een vorige maand.\n\nWil je het saldo vereffenen en de facturering van deze werkruimte overnemen?',
    ownerOwesAmountTitle: 'Openstaand saldo',
    ownerOwesAmountButtonText: 'Saldo overboeken',
    // The amount is printed between brackets just as it is passed, so currency and formatting must
    // already be in it. This text is about a debt of the current owner, whereas amountOwedText
    // names no person or sum.
    ownerOwesAmountText: ({email, amount}) =>
        `De account die eigenaar is van deze workspace (${email}) heeft een openstaand saldo van een vorige maand.\n\nWil je dit bedrag (${amount}) overmaken om de facturering voor deze workspace over te nemen? Je betaalkaart wordt onmiddellijk belast.`,
    subscriptionTitle: 'Jaarabonnement overnemen',
    subscriptionButtonText: 'Abonnement overdragen',
    // The first number is the growth and the second the resulting size; nothing is added up here.
    // Taking over 3 members with a subscription of 5 calls for the arguments 3 and 8, in that
    // order.
    subscriptionText: (usersCount, finalCount) =>
        `Door deze workspace over te nemen, wordt het jaarlijkse abonnement samengevoegd met je huidige abonnement. Hierdoor neemt de grootte van je abonnement toe met ${usersCount} leden en wordt de nieuwe abonnementsomvang ${finalCount}. Wil je doorgaan?`,
    duplicateSubscriptionTitle: 'Melding over dubbel abonnement',
    duplicateSubscriptionButtonText: 'Doorgaan',
    // Builds three paragraphs and joins them with a blank line: what is blocking the takeover, how
    // to go on with this one workspace, and how to take over the whole subscription. The empty
    // defaults step in when an argument is undefined, which keeps that word out of the text; null
    // would still be printed.
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Het lijkt erop dat je mogelijk probeert de facturering over te nemen voor de werkruimtes van ${email}, maar om dat te doen, moet je eerst beheerder zijn van al hun werkruimtes.`,
            `Klik op "Doorgaan" als je alleen de facturering wilt overnemen voor de werkruimte ${workspaceName}.`,
            'Als je de facturering voor hun volledige abonnement wilt overnemen, vraag hen dan om je eerst als beheerder toe te voegen aan al hun werkruimtes voordat je de facturering overneemt.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Kan eigenaarschap niet overdragen',
    hasFailedSettlementsButtonText: 'Begrepen',
    // Names the person whose settlement is overdue and the support address to contact, because the
    // user can't clear this obstacle alone.
    hasFailedSettlementsText: (email = '') =>
        `Je kunt de facturering niet overnemen omdat ${email} een achterstallige Ledgerra Card-afrekening heeft. Vraag hen contact op te nemen met ${CONST.EMAIL.DOVETTA} om het probleem op te lossen. Daarna kun je de facturering voor deze workspace overnemen.`,
    failedToClearBalanceTitle: 'Saldo vereffenen mislukt',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'We konden het saldo niet wissen. Probeer het later opnieuw.',
    // Heading for the start of the transfer; "Noord" gives "Noord overnemen".
    beginTitle: ({workspaceName}) => `${workspaceName} overnemen`,
    beginText: 'Je wordt de eigenaar, en je betaalkaart wordt er vanaf nu voor belast.',
    confirmCardTitle: 'Bevestig je kaart',
    confirmCardText: 'Je bank vraagt je de nieuwe kaart te bevestigen voordat die kan worden belast. Ga hier verder als je dat hebt gedaan.',
    confirmCardButtonText: 'Ik heb de kaart bevestigd',
    tryAgain: 'Opnieuw proberen',
    successTitle: 'Joepie! Alles klaar.',
    successDescription: 'Je bent nu de eigenaar van deze werkruimte.',
    errorTitle: 'Eigenaarschap niet overgedragen',
    errorDescription:
        '<muted-text><centered-text>Er is een probleem opgetreden bij het overdragen van het eigenaarschap van deze workspace. Probeer het opnieuw, of <dovetta-link>neem contact op met Dovetta</dovetta-link> voor hulp.</centered-text></muted-text>',
};
