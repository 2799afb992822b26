import type {TranslationTable} from '../../../types';

export const moreFeatures: TranslationTable['workspace']['moreFeatures'] = {
    title: 'Więcej funkcji',
    subtitle: 'Włącz to, czego potrzebuje Twoja firma. Każda funkcja ma potem własną stronę w menu.',
    spendSection: {title: 'Wydatki', subtitle: 'Jak Twoi członkowie wydają pieniądze i otrzymują zwroty.'},
    organizeSection: {title: 'Porządkowanie', subtitle: 'Co odróżnia Twoje wydatki w księgach.'},
    manageSection: {title: 'Zarządzanie', subtitle: 'Kto zatwierdza i płaci oraz co jest sprawdzane.'},
    integrateSection: {title: 'Połączenia', subtitle: 'Usługi, które współpracują z tą przestrzenią roboczą.'},
    needsPlan: ({plan}) => `Plan ${plan}`,
    categories: {
        title: 'Kategorie',
        subtitle: 'Porządkuj wydatki według przeznaczenia.',
        disablePrompt:
            'Wszystkie kategorie zostaną wyłączone. Gdy włączysz je ponownie, będą włączone wszystkie, także te, które wcześniej wyłączono pojedynczo.',
    },
    companyCards: {
        title: 'Karty firmowe',
        subtitle: 'Importuj obciążenia kart, które Twoja firma już ma.',
        error: {feedNameRequired: 'Wprowadź nazwę kanału kart.'},
    },
    connections: {title: 'Księgowość', subtitle: 'Utrzymuj swój system księgowy na bieżąco.'},
    distanceRates: {
        title: 'Stawki za dystans',
        subtitle: 'Ustaw, ile płacisz za każdą milę lub kilometr.',
        disablePrompt: 'Włączona pozostanie tylko pierwsza stawka. Wydatki z inną stawką zostaną oznaczone do sprawdzenia.',
    },
    invoices: {title: 'Faktury', subtitle: 'Wysyłaj faktury i otrzymuj za nie płatności.'},
    ledgerraCard: {title: 'Karta Ledgerra', subtitle: 'Wydawaj karty z osobnymi limitami.'},
    perDiem: {title: 'Diety', subtitle: 'Płać stałą kwotę za każdy dzień podróży.'},
    receiptPartners: {title: 'Partnerzy paragonów', subtitle: 'Otrzymuj paragony z usług, z których korzystają Twoi członkowie.'},
    reportFields: {title: 'Pola raportu', subtitle: 'Zbieraj w każdym raporcie więcej niż same wydatki.'},
    rules: {
        title: 'Reguły',
        subtitle: 'Ustaw limity i sprawdzaj według nich wydatki.',
        disablePrompt:
            'Limity kwot, paragonów i wieku wydatków zostaną usunięte. Samodzielne zatwierdzanie będzie dozwolone, nowe wydatki gotówkowe będą zwracane, a raporty nie będą już trafiać do osób zatwierdzających przypisanych do kategorii.',
    },
    tags: {
        title: 'Tagi',
        subtitle: 'Przypisuj wydatki do projektów, klientów lub miejsc.',
        disablePrompt: 'Wszystkie tagi zostaną wyłączone. Gdy znów będą potrzebne, włącz je na ich stronie.',
    },
    taxes: {title: 'Podatki', subtitle: 'Śledź podatki, które możesz odzyskać.'},
    travel: {
        title: 'Podróże',
        subtitle: 'Pozwól członkom rezerwować tu podróże.',
        getStarted: {
            title: 'Podróżuj z Ledgerra',
            subtitle: 'Powiedz nam trochę o swojej firmie, a Twoi członkowie będą mogli rezerwować tu podróże.',
            ctaText: 'Rozpocznij',
        },
        reviewingRequest: {
            title: 'Mamy Twoją prośbę',
            subtitle: 'Sprawdzamy dane Twojej firmy i damy Ci znać, gdy tylko rezerwacja będzie możliwa.',
            ctaText: 'Prośba wysłana',
        },
    },
    workflows: {
        title: 'Przepływy pracy',
        subtitle: 'Decyduj, jak raporty są przesyłane, zatwierdzane i opłacane.',
        disablePrompt:
            'Raporty nie będą już automatycznie przesyłane, zatwierdzane ani opłacane w tym miejscu. Twoje ustawienia w tym zakresie zostaną usunięte.',
    },
    disableTitle: ({feature}) => `Wyłączyć: ${feature}?`,
    disable: 'Wyłącz',

    locked: {
        title: 'Nadal w użyciu',
        connected: ({connectionName}) => `Ta przestrzeń robocza jest połączona z ${connectionName}. Najpierw ją odłącz.`,
        imported: ({connectionName}) => `Te dane są importowane z ${connectionName}. Zmień tam, co jest importowane, lub najpierw odłącz połączenie.`,
        companyCards: 'Ta przestrzeń robocza importuje karty firmowe. Najpierw usuń ich kanały.',
        ledgerraCard: 'Niektóre karty są w użyciu. Najpierw je dezaktywuj.',
        receiptPartners: 'Ta przestrzeń robocza jest połączona z partnerem paragonów. Najpierw ją odłącz.',
        manage: 'Zarządzaj ustawieniami',
    },
};
