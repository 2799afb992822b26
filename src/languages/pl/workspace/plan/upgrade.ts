import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

type Price = {formattedPrice: string; hasTeam2025Pricing?: boolean};

const PER_MEMBER = 'za członka za miesiąc.';
const PER_ACTIVE_MEMBER = 'za aktywnego członka za miesiąc.';

const onlyAvailableOnPlan = (sentenceHead: string) => {
    return ({formattedPrice, hasTeam2025Pricing}: Price) =>
        html`<muted-text>${sentenceHead} <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER}</muted-text>`;
};

export const upgrade: TranslationTable['workspace']['upgrade'] = {
    perDiem: {
        title: 'Diety',
        description:
            'Diety to świetny sposób, aby dzienne koszty podczas podróży pracowników były zgodne z zasadami i przewidywalne. Korzystaj z własnych stawek, domyślnych kategorii oraz szczegółów, takich jak miejsca docelowe i stawki składowe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Diety są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    travel: {
        title: 'Podróże',
        description:
            'Ledgerra Travel to nowa platforma do rezerwowania podróży służbowych i zarządzania nimi, na której członkowie mogą rezerwować noclegi, loty, transport i nie tylko.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Podróże są dostępne w planie Tavrin, zaczynającym się od'),
    },
    categories: {
        title: 'Kategorie',
        description: 'Kategorie pokazują, na co idą Twoje pieniądze. Użyj tych, które ma każda przestrzeń robocza, lub dodaj własne.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Kategorie są dostępne w planie Tavrin, zaczynającym się od'),
    },
    reports: {
        title: 'Raporty',
        description: 'Raporty pozwalają grupować wydatki, aby łatwiej je śledzić i porządkować.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Raporty są dostępne w planie Tavrin, zaczynającym się od'),
    },
    multiLevelTags: {
        title: 'Tagi wielopoziomowe',
        description:
            'Tagi wielopoziomowe pomagają dokładniej śledzić wydatki. Przypisz do każdej pozycji kilka tagów, takich jak dział, klient lub centrum kosztów, aby uchwycić pełny kontekst wydatku. Umożliwia to bardziej szczegółowe raporty, procesy zatwierdzania i eksporty księgowe.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Tagi wielopoziomowe są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    distanceRates: {
        title: 'Stawki za dystans',
        description: 'Twórz własne stawki i zarządzaj nimi, licz w milach lub kilometrach i ustawiaj domyślne kategorie wydatków za dystans.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Stawki za dystans są dostępne w planie Tavrin, zaczynającym się od'),
    },
    auditor: {
        title: 'Audytor',
        description: 'Audytorzy mają dostęp tylko do odczytu do wszystkich raportów, co daje pełną przejrzystość i kontrolę zgodności.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Audytorzy są dostępni tylko w planie Vorrant, zaczynającym się od'),
    },
    [CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels.id]: {
        title: 'Wiele poziomów zatwierdzania',
        description:
            'Wiele poziomów zatwierdzania to narzędzie dla firm, w których raport musi zatwierdzić więcej niż jedna osoba, zanim nastąpi zwrot kosztów.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Wiele poziomów zatwierdzania jest dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    reportFields: {
        title: 'Pola raportu',
        description:
            'Pola raportu pozwalają określić szczegóły na poziomie nagłówka, w odróżnieniu od tagów, które dotyczą pojedynczych wydatków. Mogą to być nazwy projektów, podróże służbowe, lokalizacje i nie tylko.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Pola raportu są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    policyPreventMemberChangingTitle: {
        title: 'Zablokowane tytuły raportów',
        description: 'Zachowaj tytuły raportów w ustawionej przez Ciebie postaci, aby członkowie nie mogli ich zmieniać.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Zablokowane tytuły raportów są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    preventSelfApproval: {
        title: 'Bez samodzielnego zatwierdzania',
        description: 'Zadbaj o to, aby każdy raport obejrzał ktoś inny, zanim zostanie opłacony.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Zapobieganie samodzielnemu zatwierdzaniu jest dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    autoApproveCompliantReports: {
        title: 'Automatyczne zatwierdzanie',
        description: 'Zatwierdzaj bez kiwnięcia palcem raporty zgodne ze wszystkimi regułami, do wybranej przez Ciebie kwoty.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatyczne zatwierdzanie jest dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    autoPayApprovedReports: {
        title: 'Automatyczna płatność',
        description: 'Opłacaj bez kiwnięcia palcem zatwierdzone raporty, do wybranej przez Ciebie kwoty.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Automatyczna płatność jest dostępna tylko w planie Vorrant, zaczynającym się od'),
    },
    rules: {
        title: 'Reguły',
        description: 'Reguły działają w tle i trzymają wydatki pod kontrolą, więc drobiazgi możesz zostawić im.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Reguły są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    approvals: {
        title: 'Zatwierdzanie',
        description:
            'Jeśli chcesz dodać kolejny etap zatwierdzania lub po prostu mieć pewność, że największe wydatki obejrzy ktoś jeszcze, zatwierdzanie jest właśnie dla Ciebie.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Zatwierdzanie jest dostępne tylko w planie Tavrin, zaczynającym się od'),
    },
    glCodes: {
        title: 'Kody GL',
        description: 'Dodaj kody GL do kategorii i tagów, aby łatwo eksportować wydatki do systemów księgowych i płacowych.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Kody GL są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    glAndPayrollCodes: {
        title: 'Kody GL i listy płac',
        description: 'Dodaj kody GL i listy płac do kategorii, aby łatwo eksportować wydatki do systemów księgowych i płacowych.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Kody GL i listy płac są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    taxCodes: {
        title: 'Kody podatkowe',
        description: 'Dodaj kody podatkowe do podatków, aby łatwo eksportować wydatki do systemów księgowych i płacowych.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Kody podatkowe są dostępne tylko w planie Vorrant, zaczynającym się od'),
    },
    companyCards: {
        title: 'Nieograniczona liczba kart firmowych',
        description:
            'Potrzebujesz więcej kanałów kart? Odblokuj nieograniczoną liczbę kart firmowych, aby synchronizować transakcje od wszystkich głównych wydawców.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Nieograniczona liczba kart firmowych jest dostępna tylko w planie Vorrant, zaczynającym się od'),
    },
    quickbooksDesktop: {
        title: 'QuickBooks Desktop',
        description: 'Ciesz się automatyczną synchronizacją i mniejszą liczbą ręcznych wpisów dzięki integracji z QuickBooks Desktop.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('QuickBooks Desktop jest dostępny tylko w planie Vorrant, zaczynającym się od'),
    },
    netsuite: {
        title: 'NetSuite',
        description:
            'Ciesz się automatyczną synchronizacją i mniejszą liczbą ręcznych wpisów dzięki integracji z NetSuite. Zyskaj szczegółowy wgląd w finanse w czasie rzeczywistym, w tym w projekty i klientów.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('NetSuite jest dostępny tylko w planie Vorrant, zaczynającym się od'),
    },
    intacct: {
        title: 'Sage Intacct',
        description:
            'Ciesz się automatyczną synchronizacją i mniejszą liczbą ręcznych wpisów dzięki integracji z Sage Intacct. Zyskaj szczegółowy wgląd w finanse w czasie rzeczywistym dzięki własnym wymiarom.',
        onlyAvailableOnPlan: onlyAvailableOnPlan('Sage Intacct jest dostępny tylko w planie Vorrant, zaczynającym się od'),
    },
    completed: {
        headline: 'Plan Twojej przestrzeni roboczej został ulepszony!',
        successMessage: ({policyName, subscriptionLink}) =>
            html`<centered-text>Przestrzeń robocza ${policyName} ma już plan Vorrant! <a href="${subscriptionLink}">Zobacz swoją subskrypcję</a>, aby poznać szczegóły.</centered-text>`,
        categorizeMessage: 'Masz już plan Tavrin. Teraz możesz kategoryzować swoje wydatki!',
        travelMessage: 'Masz już plan Tavrin. Teraz możesz rezerwować podróże i nimi zarządzać!',
        distanceRateMessage: 'Masz już plan Tavrin. Teraz możesz zmienić stawkę za dystans!',
        gotIt: 'Rozumiem, dziękuję',
        createdWorkspace: 'Przestrzeń robocza utworzona!',
    },
    commonFeatures: {
        title: 'Przejdź na plan Vorrant',
        note: 'Odblokuj nasze najpotężniejsze funkcje, w tym:',
        benefits: {
            startsAtFull: ({formattedPrice, hasTeam2025Pricing, learnMoreMethodsRoute}) =>
                html`<muted-text>Plan Vorrant zaczyna się od <strong>${formattedPrice}</strong> ${hasTeam2025Pricing ? PER_MEMBER : PER_ACTIVE_MEMBER} <a href="${learnMoreMethodsRoute}">Dowiedz się więcej</a> o naszych planach i cenach.</muted-text>`,
            benefit1: 'Zaawansowane połączenia księgowe (NetSuite, Sage Intacct i inne)',
            benefit2: 'Inteligentne reguły wydatków',
            benefit3: 'Wielopoziomowe procesy zatwierdzania',
            benefit4: 'Rozszerzone zabezpieczenia',
            toUpgrade: 'Aby ulepszyć plan, kliknij',
            selectWorkspace: 'wybierz przestrzeń roboczą i zmień typ planu na',
        },
        upgradeWorkspaceWarning: 'Nie można ulepszyć planu przestrzeni roboczej',
        upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt: 'Twoja firma ograniczyła tworzenie przestrzeni roboczych. Poproś administratora o pomoc.',
    },
    pricing: {
        perActiveMember: PER_ACTIVE_MEMBER,
        perMember: PER_MEMBER,
    },
    note: ({subscriptionLink}) =>
        html`<muted-text>Ulepsz plan, aby korzystać z tej funkcji, lub <a href="${subscriptionLink}">dowiedz się więcej</a> o naszych planach i cenach.</muted-text>`,
    upgradeToUnlock: 'Odblokuj tę funkcję',
    nextBill: (date) => `Nowa cena obowiązuje od następnego rachunku (${date}).`,
};
