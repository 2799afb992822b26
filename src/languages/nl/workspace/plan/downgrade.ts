import type {TranslationTable} from '../../../types';

export const downgrade: TranslationTable['workspace']['downgrade'] = {
    downgrade: 'Downgraden',
    newPrice: ({newPrice, oldPrice, isPerMember, date}) =>
        `Vanaf je volgende rekening op ${date} kost een maand ${newPrice} in plaats van ${oldPrice} per ${isPerMember ? 'lid' : 'actief lid'}.`,
    newTotal: ({count, total}) => ({
        one: `Dat is ${total} vóór belasting.`,
        other: `Voor je ${count} leden is dat ${total} vóór belasting.`,
    }),
    feeds: {
        title: 'Verwijder eerst een kaartfeed',
        prompt: 'Het Tavrin-abonnement heeft één feed voor bedrijfskaarten. Verwijder de andere en downgrade daarna.',
        show: 'Kaartfeeds tonen',
    },
    commonFeatures: {
        title: 'Downgraden naar het Tavrin-abonnement',
        note: 'Als je downgradet, verlies je onder meer toegang tot deze functies:',
        benefits: {
            note: 'Bekijk een volledige vergelijking van onze abonnementen op onze',
            pricingPage: 'prijspagina',
            confirm: 'Weet je zeker dat je wilt downgraden en je instellingen wilt verwijderen?',
            warning: 'Dit kan niet ongedaan worden gemaakt.',
            benefit1: 'Boekhoudkoppelingen (behalve QuickBooks Online en Xero)',
            benefit2: 'Slimme regels voor uitgaven',
            benefit3: 'Goedkeuringsworkflows met meerdere niveaus',
            benefit4: 'Extra beveiligingsopties',
            headsUp: 'Let op!',
            multiWorkspaceNote:
                'Je moet al je werkruimtes vóór je eerste maandelijkse betaling downgraden om een abonnement tegen het Tavrin-tarief te beginnen. Klik op',
            selectStep: '> selecteer elke werkruimte > wijzig het soort abonnement in',
        },
    },
    completed: {
        headline: 'Je werkruimte is gedowngraded',
        description: 'Je hebt nog andere werkruimtes met het Vorrant-abonnement. Om het Tavrin-tarief te betalen moet je ze allemaal downgraden.',
        gotIt: 'Begrepen, bedankt',
    },
};
