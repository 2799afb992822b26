/*
 * Provides the Polish texts for a new user's first steps: the questions asked during setup, the
 * opening chat messages and the tasks that follow. Entries that depend on the user or the
 * workspace are functions, and the rest are strings built once when the module loads. Task texts
 * are written in Markdown and pass through dedent when they span several lines. The accounting
 * task does the most work, since it joins a name helper, a step list and a video looked up by
 * integration. Answers and tasks are keyed by values from CONST, so a caller finds a text with the
 * same constant it uses elsewhere.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * Widens the constant's type so that any string can be used as a key and the result may be
 * undefined. That makes the compiler insist on a check before a path is used, because not every
 * integration has to have a video.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * Chooses the word that stands before the integration in the accounting task's first sentence:
 * „twój” for the catch-all choice and „do” for a named program. A program called „Abc” gives „do
 * Abc”, which the caller places after „Połącz”.
 */
const nameConnection = (integrationName: string) => `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'twój' : 'do'} ${integrationName}`;

/**
 * Several groups mix fixed keys with keys computed from CONST. In employees and purpose the
 * computed keys sit beside title, so no constant may have the value „title”: in an object literal
 * the later key silently replaces the earlier one. The company size labels meet without gaps or
 * overlaps: 10 people belong to the first, 11 to the second, 1000 to the fourth and 1001 to the
 * last. Keep that when a bound changes.
 */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Aby kontynuować, wprowadź swoje imię.',
    },
    errorSelection: 'Wybierz opcję, aby przejść dalej.',
    explanationModal: {
        title: 'Witaj w Ledgerra',
        description: 'Jedna aplikacja na wydatki firmowe i osobiste, w której rozmawiasz o wydatku dokładnie tam, gdzie jest.',
        secondaryDescription: 'Aby wrócić do Ledgerra Classic, naciśnij swoje zdjęcie profilowe i wybierz „Przełącz na Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Podzielenie rachunku jest tak proste jak wysłanie wiadomości. Poniższe zadania pokażą Ci, jak to zrobić.',
        onboardingEmployerOrSubmitMessage:
            'Odzyskanie pieniędzy jest tak proste jak wysłanie wiadomości. Zacznij od poniższych zadań lub zapytaj mnie, o co chcesz.',
        onboardingLookingAroundMessage:
            'Witaj! Ledgerra służy do wydatków, podróży i kart firmowych oraz do rozmów o nich dokładnie tam, gdzie są. Co chcesz zrobić najpierw?',
        onboardingPersonalSpendMessage: 'Zeskanuj paragon lub wpisz kwotę i gotowe. Poniższe zadania pokażą Ci, jak to zrobić.',
        onboardingTestDriveReceiverMessage: '*Ktoś chce przesyłać Ci swoje wydatki przez Ledgerra.* Oto jak zacząć.',
        onboardingTrackWorkspaceMessage:
            '# Twoja przestrzeń robocza jest gotowa\n👋 Trzyma razem Twoje paragony i wydatki. Dzięki tym krokom dopasujesz ją do siebie.',
        // Both defaults are needed: the outer one lets the message be requested with no argument
        // at all, the inner one covers an object without the flag. In either case the text says
        // that the user already has a workspace. The line breaks inside the interpolation are code
        // and not part of the template, so the chosen sentence follows the greeting on the same
        // line.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # Twój bezpłatny okres próbny się rozpoczął! Skonfigurujmy wszystko.
                👋 Cześć, pomogę Ci skonfigurować Ledgerra. ${
                    isOnboardingFlow
                        ? 'Mamy już przestrzeń roboczą, w której możesz zarządzać paragonami i wydatkami swojego zespołu. Aby w pełni wykorzystać 30-dniowy bezpłatny okres próbny, wykonaj pozostałe kroki poniżej!'
                        : 'Masz już przestrzeń roboczą, więc w pełni wykorzystaj 30-dniowy bezpłatny okres próbny i wykonaj poniższe kroki!'
                }
            `),
    },
    skip: 'Pomiń',
    referralBanner: 'Znasz kogoś, komu by się to spodobało? <strong>Opowiedz o tym</strong>',
    workEmail: {
        title: 'Jaki jest Twój służbowy e-mail?',
        text: 'Dzięki niemu dołączysz do współpracowników i zarezerwujesz podróże.',
        label: 'Służbowy e-mail',
        blockedTitle: 'Nie udało się dodać tego adresu e-mail',
        blockedText: 'Możesz go dodać później w swoim profilu, w sekcji Metody kontaktu.',
    },
    workEmailValidation: {
        title: 'Sprawdź pocztę',
        // Shows the address the code was sent to, so a user can spot a typing mistake before
        // waiting for the message.
        text: ({email}) => `Wprowadź magiczny kod, który wysłaliśmy na ${email}.`,
    },
    personalDetails: {
        title: 'Jak masz na imię?',
        text: 'Aby inni wiedzieli, kto pisze.',
    },
    privateDomain: {
        title: 'Znajdź współpracowników',
        // Names both the domain and the address, because the code sent to the address is what
        // reveals the workspaces linked to the domain.
        text: ({domain, email}) => `Być może ktoś z ${domain} ma tu przestrzeń roboczą. Wprowadź magiczny kod, który wysłaliśmy na ${email}, aby ją zobaczyć.`,
        looking: ({domain}) => `Szukanie przestrzeni roboczych w ${domain}`,
    },
    joinWorkspaces: {
        title: 'Dołącz do przestrzeni roboczej',
        // „Te” points at the workspaces, so the sentence needs their list beside it to make sense.
        text: ({domain}) => `Te są otwarte dla osób z ${domain}.`,
        members: ({owner}) => ({one: `1 członek •\u00a0${owner}`, other: (count) => `${count} członków •\u00a0${owner}`}),
        nothingFound: 'Obecnie nie ma przestrzeni roboczych, do których można dołączyć.',
    },
    employees: {
        title: 'Ile osób z Tobą pracuje?',
        text: 'Dopasujemy Twoją przestrzeń roboczą do wielkości zespołu.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: 'Od 1 do 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: 'Od 11 do 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: 'Od 51 do 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: 'Od 101 do 1000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Ponad 1000',
    },
    accounting: {
        title: 'Używasz oprogramowania księgowego?',
        text: 'Twoje wydatki mogą trafiać tam automatycznie.',
        other: 'Coś innego',
        none: 'Żadnego',
        software: 'program księgowy',
    },
    interestedFeatures: {
        title: 'Z czego chcesz korzystać?',
        text: 'Możesz to później zmienić w swojej przestrzeni roboczej.',
    },
    workspace: {
        optionalTitle: 'Chcesz mieć przestrzeń roboczą?',
        optionalText: 'Trzyma razem paragony i wydatki, uporządkowane i gotowe do eksportu.',
        create: 'Utwórz przestrzeń roboczą',
        notNow: 'Nie teraz',
        title: 'Nazwij swoją przestrzeń roboczą',
        text: 'Trafią do niej Twoje paragony i wydatki. Możesz to później zmienić.',
    },
    invite: {
        title: 'Zaproś osoby',
        text: 'Wszystkich, którzy mają przesyłać lub nadzorować wydatki razem z Tobą. Możesz to też zrobić później.',
        // count is shown in brackets as it is, so 3 gives „Zaproś (3)” and 0 gives „Zaproś (0)”.
        invite: ({count}) => `Zaproś (${count})`,
    },
    purpose: {
        errorBackButton: 'Dokończ konfigurację, aby zacząć korzystać z aplikacji.',
        title: 'Co chcesz dzisiaj zrobić?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Uzyskać zwrot wydatków od pracodawcy',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Zarządzać wydatkami mojego zespołu',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Rejestrować wydatki i pilnować budżetu',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Rejestrować moje wydatki osobiste',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Czatować i dzielić wydatki ze znajomymi',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Coś innego',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // The catch-all choice isn't a product name, so the title swaps it for the general
            // term „oprogramowanie księgowe”. Any other integration appears under its own name.
            // Either way the words become the visible part of a Markdown link to the workspace's
            // accounting page.
            title: ({integrationName, workspaceAccountingLink}) =>
                `Połącz [${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'oprogramowanie księgowe' : integrationName}](${workspaceAccountingLink})`,
            // Has a block body, unlike the other descriptions, because it works in two stages: it
            // builds the written steps first and then decides whether a video can follow them. The
            // steps are complete in themselves, so they can be returned alone.
            description: ({integrationName, workspaceAccountingLink}) => {
                // dedent runs on the steps alone, before the video is added. The blank line and
                // the image joined on later carry no source indentation, so they don't need it.
                const steps = dedent(`
                    Połącz ${nameConnection(integrationName)}, aby wydatki były automatycznie kodowane i synchronizowane, a zamknięcie miesiąca stało się proste.

                    1. Kliknij *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Księgowość* (*Accounting*).
                    4. Znajdź ${integrationName}.
                    5. Kliknij *Połącz* (*Connect*).

                    [Przejdź do księgowości](${workspaceAccountingLink}).
                `);
                // integrationName serves as the lookup key as well as the displayed name, so it
                // has to match a key of the constant exactly. A name that differs even in case
                // finds nothing.
                const video = integrationVideos[integrationName];
                // Without this check a missing path would be written into the link as the word
                // „undefined”. With a path, two line breaks end the numbered list and start a new
                // paragraph, and the image syntax points at the CloudFront address, a slash and
                // the path. The paths therefore shouldn't begin with a slash of their own.
                return video ? `${steps}\n\n![Połącz z ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Połącz karty firmowe',
            // corporateCardLink is used only in the closing link; the numbered steps describe the
            // same way by hand, so the text still helps a user who doesn't follow the link.
            description: ({corporateCardLink}) =>
                dedent(`
                    Połącz karty, które już masz, aby automatycznie importować transakcje, dopasowywać paragony i uzgadniać wydatki.

                    1. Kliknij *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Karty firmowe* (*Company cards*).
                    4. Postępuj zgodnie ze wskazówkami, aby połączyć karty.

                    [Przejdź do Company cards](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Utwórz przestrzeń roboczą',
            // The closing line says that the workspace is ready, so workspaceSettingsLink must
            // lead to one that already exists when this text is built.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Utwórz przestrzeń roboczą*, aby rejestrować wydatki, skanować paragony, czatować i nie tylko.

                    1. Kliknij *Przestrzenie robocze* > *Nowa przestrzeń robocza*.

                    *Twoja nowa przestrzeń robocza jest gotowa!* [Zobacz ją](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Zaproś osobę prowadzącą księgowość',
            // Asks for one person's e-mail address, in contrast to the team task below, which
            // takes several addresses or phone numbers. Both receive the members page as their
            // link.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Zaproś osobę prowadzącą księgowość*, aby współpracować w przestrzeni roboczej i zarządzać wydatkami firmowymi.

                    1. Kliknij *Obszary robocze*.
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Członkowie*.
                    4. Kliknij *Zaproś członka*.
                    5. Wprowadź adres e-mail tej osoby.

                    [Wyślij zaproszenie teraz](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Zaproś swój zespół',
            // The video path is written out here, because it is the same for every workspace; only
            // the members link changes from call to call.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Zaproś swój zespół* do Ledgerra, aby już dziś zaczął rejestrować wydatki.

                    1. Kliknij *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Członkowie* > *Zaproś członka* (*Members* > *Invite member*).
                    4. Wprowadź adresy e-mail lub numery telefonów.
                    5. Jeśli chcesz, dodaj własną wiadomość z zaproszeniem!

                    [Przejdź do członków przestrzeni roboczej](${workspaceMembersLink}).

                    ![Zaproś swój zespół](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Sprawdź ustawienia przestrzeni roboczej',
            // Here the link follows the last step directly, with no blank line between them,
            // whereas the longer tasks set it apart as a paragraph.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Oto jak sprawdzić i zaktualizować ustawienia przestrzeni roboczej:
                    1. Kliknij Workspaces.
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Sprawdź i zaktualizuj ustawienia.
                    [Przejdź do swojej przestrzeni roboczej.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Skonfiguruj kategorie',
            // Tells the user to switch off unwanted categories before adding new ones, so the list
            // to look through is shorter by then. The link leads to the categories page and the
            // walkthrough video follows it.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Skonfiguruj kategorie*, aby Twój zespół mógł przypisywać wydatki i łatwo je raportować.

                    1. Kliknij *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swój workspace.
                    3. Kliknij *Kategorie* (*Categories*).
                    4. Wyłącz kategorie, których nie potrzebujesz.
                    5. Dodaj własne kategorie w prawym górnym rogu.

                    [Przejdź do ustawień kategorii przestrzeni roboczej](${workspaceCategoriesLink}).

                    ![Skonfiguruj kategorie](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Skonfiguruj kategorie i tagi',
            // Needs two links because there are two ways to the same result: the accounting page
            // for an automatic import and the categories page for manual setup. Mixing them up
            // would compile, as both are inserted in the same manner, so check the names when
            // editing.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Skonfiguruj kategorie i tagi*, aby Twój zespół mógł przypisywać wydatki i łatwo je raportować.

                    Zaimportuj je automatycznie, [łącząc oprogramowanie księgowe](${workspaceAccountingLink}), lub skonfiguruj je ręcznie w [ustawieniach przestrzeni roboczej](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Skonfiguruj tagi',
            // The order of the steps matters: tags are switched on under more features in step 4,
            // and step 5 then opens the tags section. This is also why the link goes to the more
            // features page and not to the tags.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Używaj tagów, aby dodawać szczegóły, takie jak projekty, klienci, lokalizacje i działy. Jeśli potrzebujesz kilku poziomów tagów, możesz przejść na plan Vorrant.

                    1. Kliknij *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Więcej funkcji* (*More features*).
                    4. Włącz *Tagi* (*Tags*).
                    5. Przejdź do *Tagi* (*Tags*) w edytorze przestrzeni roboczej.
                    6. Kliknij *Dodaj tag* (*+ Add tag*), aby utworzyć własny.

                    [Przejdź do more features](${workspaceMoreFeaturesLink}).

                    ![Skonfiguruj tagi](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Dodaj zatwierdzanie wydatków',
            // Follows the same pattern as the tags task: workflows are switched on first, then
            // opened, and only there can approvals be added. The last item is a result and not an
            // action: the user approves expenses until they hand that over to an administrator.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Dodaj zatwierdzanie wydatków*, aby sprawdzać wydatki zespołu i mieć je pod kontrolą.

                    Oto jak to zrobić:

                    1. Przejdź do *Przestrzenie robocze* (*Workspaces*).
                    2. Wybierz swoją przestrzeń roboczą.
                    3. Kliknij *Więcej funkcji* (*More features*).
                    4. Włącz *Przepływy pracy* (*Workflows*).
                    5. Przejdź do *Przepływy pracy* (*Workflows*) w edytorze przestrzeni roboczej.
                    6. Włącz *Dodaj zatwierdzanie* (*Add approvals*).
                    7. Wydatki będziesz zatwierdzać Ty. Gdy zaprosisz zespół, możesz przekazać to dowolnemu administratorowi.

                    [Przejdź do more features](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Podziel wydatek',
            description: dedent(`
                *Podziel wydatek* z jedną lub kilkoma osobami.

                1. Kliknij przycisk *+*.
                2. Wybierz *Podziel wydatek*.
                3. Wprowadź kwotę lub zeskanuj paragon.
                4. Wybierz osoby, z którymi go dzielisz.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Rozpocznij czat',
            description: dedent(`
                *Rozpocznij czat* z kimkolwiek, używając adresu e-mail lub numeru telefonu.

                1. Kliknij przycisk *+*.
                2. Wybierz *Rozpocznij czat*.
                3. Wprowadź adres e-mail lub numer telefonu.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Prześlij wydatek',
            description: dedent(`
                *Prześlij wydatek*, wprowadzając kwotę lub skanując paragon.

                1. Kliknij przycisk *+*.
                2. Wybierz *Utwórz wydatek*.
                3. Wprowadź kwotę lub zeskanuj paragon.
                4. Wybierz swoją przestrzeń roboczą albo wprowadź e-mail lub numer telefonu szefa.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Zarejestruj wydatek',
            description: dedent(`
                *Zarejestruj wydatek* w dowolnej walucie, z paragonem lub bez.

                1. Kliknij przycisk *+*.
                2. Wybierz *Utwórz wydatek*.
                3. Wprowadź kwotę lub zeskanuj paragon.
                4. Wybierz siebie.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Wypróbuj 2-minutowe demo',
            // A single line has no source indentation to remove, so it skips dedent. The address
            // comes from the caller, while the two tasks just above take no values and are plain
            // strings; code that reads a description has to handle both forms.
            description: ({testDriveURL}) => `[Zobacz krótką prezentację](${testDriveURL}), aby sprawdzić, jak działa Ledgerra.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Mój paragon z wersji demo',
    },
    workEmailValidationError: {
        offline: 'Wygląda na to, że jesteś offline, więc nie możemy dodać Twojego służbowego adresu e-mail. Spróbuj ponownie, gdy wrócisz do trybu online.',
        publicEmail: 'Wprowadź prawidłowy służbowy e-mail w domenie firmowej, np. maria@firma.pl.',
    },
};
