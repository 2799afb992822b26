import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'per lid per maand.';
const PER_ACTIVE_MEMBER = 'per actief lid per maand.';

/** Says which plan has a feature, and what it costs. */
const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Dagvergoeding',
        description:
            'Met dagvergoedingen blijven je dagelijkse kosten voorspelbaar en volgens de regels wanneer je medewerkers reizen. Je krijgt eigen tarieven, standaardcategorieën en meer details, zoals bestemmingen en subtarieven.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Dagvergoedingen zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    travel: {
        title: 'Reizen',
        description: 'Ledgerra Travel is een nieuw platform voor zakenreizen waarop leden accommodatie, vluchten, vervoer en meer kunnen boeken en beheren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Reizen is beschikbaar in het Tavrin-abonnement, vanaf'),
    },
    categories: {
        title: 'Categorieën',
        description: 'Categorieën laten zien waar je geld naartoe gaat. Gebruik de categorieën die bij een werkruimte horen, of voeg je eigen toe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Categorieën zijn beschikbaar in het Tavrin-abonnement, vanaf'),
    },
    reports: {
        title: 'Rapporten',
        description: 'In rapporten groepeer je uitgaven, zodat je ze makkelijker kunt volgen en ordenen.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Rapporten zijn beschikbaar in het Tavrin-abonnement, vanaf'),
    },
    multiLevelTags: {
        title: 'Tags met meerdere niveaus',
        description:
            'Met tags met meerdere niveaus houd je uitgaven preciezer bij. Wijs meerdere tags toe aan elke regel, zoals afdeling, klant of kostenplaats, om de volledige context van elke uitgave vast te leggen. Zo krijg je gedetailleerdere rapporten, goedkeuringsworkflows en boekhoudexports.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Tags met meerdere niveaus zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    distanceRates: {
        title: 'Afstandstarieven',
        description: 'Maak en beheer je eigen tarieven, reken in mijlen of kilometers en stel standaardcategorieën in voor afstandsuitgaven.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Afstandstarieven zijn beschikbaar in het Tavrin-abonnement, vanaf'),
    },
    auditor: {
        title: 'Auditor',
        description: 'Auditors kunnen alle rapporten lezen, voor volledig inzicht en toezicht op de regels.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Auditors zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Meerdere goedkeuringsniveaus',
        description:
            'Meerdere goedkeuringsniveaus zijn er voor bedrijven waar meer dan één persoon een rapport moet goedkeuren voordat het kan worden terugbetaald.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Meerdere goedkeuringsniveaus zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    reportFields: {
        title: 'Rapportvelden',
        description:
            'Met rapportvelden leg je details vast voor het hele rapport, anders dan tags, die bij afzonderlijke uitgaven horen. Denk aan projectnamen, zakenreizen, locaties en meer.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Rapportvelden zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Vergrendelde rapporttitels',
        description: 'Houd rapporttitels in de vorm die jij instelt, zodat leden ze niet kunnen wijzigen.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Vergrendelde rapporttitels zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    preventSelfApproval: {
        title: 'Geen zelfgoedkeuring',
        description: 'Zorg dat iemand anders naar elk rapport kijkt voordat het wordt betaald.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Zelfgoedkeuring voorkomen is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    autoApproveCompliantReports: {
        title: 'Automatische goedkeuring',
        description: 'Keur rapporten die aan alle regels voldoen automatisch goed, tot een bedrag dat je kiest.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatische goedkeuring is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    autoPayApprovedReports: {
        title: 'Automatische betaling',
        description: 'Betaal goedgekeurde rapporten automatisch, tot een bedrag dat je kiest.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatische betaling is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    rules: {
        title: 'Regels',
        description: 'Regels werken op de achtergrond en houden je uitgaven in de hand, zodat jij je niet met kleinigheden hoeft bezig te houden.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Regels zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    approvals: {
        title: 'Goedkeuringen',
        description:
            'Wil je een extra goedkeuring toevoegen, of er gewoon voor zorgen dat iemand nog eens naar de grootste uitgaven kijkt? Dan zijn goedkeuringen iets voor jou.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Goedkeuringen zijn alleen beschikbaar in het Tavrin-abonnement, vanaf'),
    },
    glCodes: {
        title: 'GL-codes',
        description: 'Voeg GL-codes toe aan je categorieën en tags om uitgaven makkelijk naar je boekhoud- en salarissystemen te exporteren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('GL-codes zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    glAndPayrollCodes: {
        title: 'GL- en looncodes',
        description: 'Voeg GL- en looncodes toe aan je categorieën om uitgaven makkelijk naar je boekhoud- en salarissystemen te exporteren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('GL- en looncodes zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    taxCodes: {
        title: 'Belastingcodes',
        description: 'Voeg belastingcodes toe aan je belastingen om uitgaven makkelijk naar je boekhoud- en salarissystemen te exporteren.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Belastingcodes zijn alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    companyCards: {
        title: 'Onbeperkt bedrijfskaarten',
        description: 'Meer kaartfeeds nodig? Krijg onbeperkt bedrijfskaarten en synchroniseer transacties van alle grote kaartuitgevers.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Onbeperkt bedrijfskaarten is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Synchroniseer automatisch en voer minder met de hand in dankzij de integratie met QuickBooks Desktop.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Synchroniseer automatisch en voer minder met de hand in dankzij de integratie met NetSuite. Krijg direct diep inzicht in je financiën, ook per project en klant.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Synchroniseer automatisch en voer minder met de hand in dankzij de integratie met Sage Intacct. Krijg direct diep inzicht in je financiën, met je eigen dimensies.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct is alleen beschikbaar in het Vorrant-abonnement, vanaf'),
    },
    completed: {
        headline: 'Je hebt je werkruimte geüpgraded!',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>Je hebt ${policyName} geüpgraded naar het Vorrant-abonnement! <a href="${subscriptionLink}">Bekijk je abonnement</a> voor meer details.</centered-text>`,
        categorizeMessage: 'Je hebt nu het Tavrin-abonnement. Vanaf nu kun je je uitgaven categoriseren!',
        travelMessage: 'Je hebt nu het Tavrin-abonnement. Vanaf nu kun je reizen boeken en beheren!',
        distanceRateMessage: 'Je hebt nu het Tavrin-abonnement. Vanaf nu kun je het afstandstarief wijzigen!',
        gotIt: 'Begrepen, bedankt',
        createdWorkspace: 'Je hebt een werkruimte gemaakt!',
    },
    commonFeatures: {
        title: 'Upgraden naar het Vorrant-abonnement',
        note: 'Krijg onze krachtigste functies, waaronder:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Het Vorrant-abonnement begint bij <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Meer informatie</a> over onze abonnementen en prijzen.</muted-text>`,
            benefit1: 'Geavanceerde boekhoudkoppelingen (NetSuite, Sage Intacct en meer)',
            benefit2: 'Slimme regels voor uitgaven',
            benefit3: 'Goedkeuringsworkflows met meerdere niveaus',
            benefit4: 'Extra beveiligingsopties',
            toUpgrade: 'Klik om te upgraden op',
            selectWorkspace: 'en wijzig het soort abonnement van een werkruimte in',
        },
        upgradeWorkspaceWarning: 'Kan werkruimte niet upgraden',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: 'Je bedrijf heeft het maken van werkruimtes beperkt. Vraag een beheerder om hulp.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Upgrade om deze functie te gebruiken, of <a href="${subscriptionLink}">lees meer</a> over onze abonnementen en prijzen.</muted-text>`,
    upgradeToUnlock: 'Deze functie vrijgeven',
    nextBill: (date) => `De nieuwe prijs geldt vanaf je volgende rekening op ${date}.`,
};
