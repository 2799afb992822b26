/*
 * Holds the Spanish texts of onboarding, from the first questions to the tasks handed out at the
 * end. Small helpers at the top choose the wording for an accounting integration, and the task
 * that connects one uses them in its title and description. Company sizes, purposes and tasks are
 * keyed by `CONST` values, so a caller finds a text with the same constant it uses elsewhere. Task
 * descriptions that need a link are functions, while the rest are strings prepared once when the
 * module loads.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import type {TranslationTable} from '../../types';

/**
 * The wider type lets any integration name be looked up and makes `undefined` a possible result,
 * so the compiler makes users of it deal with a name that has no video.
 */
const integrationVideos: Readonly<Record<string, string | undefined>> = CONST.connectionsVideoPaths;

/**
 * The "other" choice is not a product name, so it is replaced by the general words "software
 * contable"; every other name passes through unchanged. The result has no article or preposition,
 * which lets it also stand alone after "Busca" in the steps.
 */
const nameSoftware = (integrationName: string) => (integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'software contable' : integrationName);

/**
 * The verb has to agree with the words `nameConnection` puts after it. "Conecta" takes a direct
 * object, as in "Conecta tu software contable", while "Conéctate" needs "a", as in "Conéctate a
 * Abc".
 */
const connect = (integrationName: string) => (integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Conecta' : 'Conéctate');
/**
 * Adds "tu" or "a" by the same test that `connect` uses. The two must change together, or the
 * halves of the sentence no longer fit: mixing the branches would give "Conecta a Abc".
 */
const nameConnection = (integrationName: string) =>
    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'tu' : 'a'} ${nameSoftware(integrationName)}`;

/** Texts of the guided set-up. They become chat messages and task descriptions, so they are written in the chat's markdown. */
export const onboarding: TranslationTable['onboarding'] = {
    error: {
        requiredFirstName: 'Introduce tu nombre para continuar.',
    },
    errorSelection: 'Selecciona una opción para continuar.',
    explanationModal: {
        title: 'Te damos la bienvenida a Ledgerra',
        description: 'Una sola aplicación para tus gastos personales y de empresa, donde hablas de cada gasto en el propio gasto.',
        secondaryDescription: 'Para volver a Ledgerra Classic, pulsa tu foto de perfil y elige “Cambiar a Ledgerra Classic”.',
    },
    messages: {
        onboardingChatSplitMessage: 'Dividir una cuenta es tan fácil como enviar un mensaje. Las tareas de abajo te muestran cómo.',
        onboardingEmployerOrSubmitMessage:
            'Recibir un reembolso es tan fácil como enviar un mensaje. Empieza con las tareas de abajo o pregúntame lo que quieras.',
        onboardingLookingAroundMessage:
            '¡Te damos la bienvenida! Ledgerra sirve para gastos, viajes y tarjetas de empresa, y para hablar de ellos donde están. ¿Qué te gustaría hacer primero?',
        onboardingPersonalSpendMessage: 'Escanea un recibo o escribe un importe y quedará registrado. Las tareas de abajo te muestran cómo.',
        onboardingTestDriveReceiverMessage: '*Alguien quiere enviarte sus gastos con Ledgerra.* Así puedes empezar.',
        onboardingTrackWorkspaceMessage: '# Tu espacio de trabajo está listo\n👋 Reúne tus recibos y gastos en un solo lugar. Con estos pasos lo harás tuyo.',
        // The default `{}` lets this be called with no argument at all, and the flag then counts
        // as false. True says the workspace was created for the member; false says the member
        // created it. Both branches are single-line strings, so the line breaks around the choice
        // belong to the expression and do not enter the text. The 30-day trial is written into
        // both and must be edited twice.
        onboardingManageTeamMessage: ({isOnboardingFlow = false} = {}) =>
            dedent(`
                # ¡Tu prueba gratuita ha comenzado! Vamos a configurarlo todo.
                👋 Hola, soy tu especialista en configuración de Ledgerra. ${
                    isOnboardingFlow
                        ? 'Ya he creado un espacio de trabajo para ayudarte a gestionar los recibos y gastos de tu equipo. Para aprovechar al máximo tu prueba gratuita de 30 días, ¡solo tienes que seguir los pasos de configuración que quedan abajo!'
                        : 'Ahora que has creado un espacio de trabajo, ¡aprovecha al máximo tu prueba gratuita de 30 días siguiendo los pasos de abajo!'
                }
            `),
    },
    skip: 'Omitir',
    referralBanner: '¿Conoces a alguien a quien le gustaría esto? <strong>Cuéntaselo</strong>',
    workEmail: {
        title: '¿Cuál es tu correo del trabajo?',
        text: 'Con él podrás unirte a tus colegas y reservar viajes.',
        label: 'Correo del trabajo',
        blockedTitle: 'No hemos podido añadir este correo',
        blockedText: 'Puedes añadirlo más tarde en tu perfil, en Métodos de contacto.',
    },
    workEmailValidation: {
        title: 'Revisa tu correo',
        // The address is followed directly by a full stop, so pass it bare, with no name or
        // brackets around it.
        text: ({email}) => `Introduce el código mágico que hemos enviado a ${email}.`,
    },
    personalDetails: {
        title: '¿Cómo te llamas?',
        text: 'Para que la gente sepa quién escribe.',
    },
    privateDomain: {
        title: 'Encuentra a tus colegas',
        // Both values are needed because they do different work: the domain names the colleagues'
        // organization, and the email tells the member which inbox holds the code. They should
        // belong together, or the sentence would point to the wrong inbox.
        text: ({domain, email}) =>
            `Puede que alguien de ${domain} tenga un espacio de trabajo aquí. Introduce el código mágico que hemos enviado a ${email} para verlo.`,
        // Has no closing punctuation, unlike the sentences around it, as it reports a search in
        // progress.
        looking: ({domain}) => `Buscando espacios de trabajo en ${domain}`,
    },
    joinWorkspaces: {
        title: 'Únete a un espacio de trabajo',
        // Names the same domain as the search text, so pass both the same form, such as
        // "company.com" without the "@".
        text: ({domain}) => `Estos están abiertos a las personas de ${domain}.`,
        // Returns a pair of plural forms instead of finished text, leaving the count to whoever
        // picks the form. `one` is a fixed string for a single member, and `other` is called with
        // the number: 5 gives "5 miembros •" and then the owner. The no-break space after the
        // bullet keeps it on the same line as the owner, so a line can wrap before the bullet but
        // not after it.
        members: ({owner}) => ({one: `1 miembro •\u00a0${owner}`, other: (count) => `${count} miembros •\u00a0${owner}`}),
        nothingFound: 'Ahora mismo no hay espacios de trabajo a los que unirse.',
    },
    employees: {
        title: '¿Cuántas personas trabajan contigo?',
        text: 'Tu espacio de trabajo se adaptará al tamaño de tu equipo.',
        [CONST.ONBOARDING_COMPANY_SIZE.MICRO]: 'De 1 a 10',
        [CONST.ONBOARDING_COMPANY_SIZE.SMALL]: 'De 11 a 50',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM_SMALL]: 'De 51 a 100',
        [CONST.ONBOARDING_COMPANY_SIZE.MEDIUM]: 'De 101 a 1000',
        [CONST.ONBOARDING_COMPANY_SIZE.LARGE]: 'Más de 1000',
    },
    accounting: {
        title: '¿Usas software contable?',
        text: 'Tus gastos pueden llegar allí solos.',
        other: 'Otro',
        none: 'Ninguno',
        software: 'software contable',
    },
    interestedFeatures: {
        title: '¿Qué te gustaría usar?',
        text: 'Puedes cambiarlo más tarde en tu espacio de trabajo.',
    },
    workspace: {
        optionalTitle: '¿Quieres un espacio de trabajo?',
        optionalText: 'Reúne recibos y gastos, ordenados y listos para exportar.',
        create: 'Crear un espacio de trabajo',
        notNow: 'Ahora no',
        title: 'Ponle nombre a tu espacio de trabajo',
        text: 'Ahí irán tus recibos y gastos. Puedes cambiarlo más tarde.',
    },
    invite: {
        title: 'Invita a otras personas',
        text: 'A quienes vayan a enviar o gestionar gastos contigo. También puedes hacerlo más tarde.',
        // Putting the number in brackets avoids a plural form, so the same text serves 0, 1 or
        // more: 3 gives "Invitar (3)".
        invite: ({count}) => `Invitar (${count})`,
    },
    purpose: {
        errorBackButton: 'Termina la configuración para empezar a usar la aplicación.',
        title: '¿Qué quieres hacer hoy?',
        [CONST.ONBOARDING_CHOICES.EMPLOYER]: 'Recibir reembolsos de mi empresa',
        [CONST.ONBOARDING_CHOICES.MANAGE_TEAM]: 'Gestionar los gastos de mi equipo',
        [CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE]: 'Registrar gastos y hacer presupuestos',
        [CONST.ONBOARDING_CHOICES.PERSONAL_SPEND]: 'Registrar mis gastos personales',
        [CONST.ONBOARDING_CHOICES.CHAT_SPLIT]: 'Chatear y dividir gastos con amigos',
        [CONST.ONBOARDING_CHOICES.LOOKING_AROUND]: 'Otra cosa',
    },
    tasks: {
        [CONST.ONBOARDING_TASK_TYPE.ADD_ACCOUNTING_INTEGRATION]: {
            // Only the name part goes inside the markdown link, and the verb stays outside. For
            // "other" this gives "Conecta [tu software contable](…)", and for a named product
            // "Conéctate a" becomes "Conéctate [a Abc](…)".
            title: ({integrationName, workspaceAccountingLink}) =>
                `${connect(integrationName)} [${nameConnection(integrationName)}](${workspaceAccountingLink})`,
            // Works in two stages: the steps are built and dedented first, then a video is added
            // if the integration has one. The name appears in two grammatical forms, with its
            // preposition in the opening sentence and bare in step 4, which is why both helpers
            // are used.
            description: ({integrationName, workspaceAccountingLink}) => {
                const steps = dedent(`
                    ${connect(integrationName)} ${nameConnection(integrationName)} para que los gastos se clasifiquen y sincronicen automáticamente, y el cierre de mes sea pan comido.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Contabilidad*.
                    4. Busca ${nameSoftware(integrationName)}.
                    5. Haz clic en *Conectar*.

                    [Llévame a contabilidad](${workspaceAccountingLink}).
                `);
                // The lookup uses the raw integration name, not the wording from `nameSoftware`,
                // so the name must match a key of the video table exactly.
                const video = integrationVideos[integrationName];
                // Without a video the steps are returned alone, which avoids an image link ending
                // in "undefined". The video is joined on after `dedent` has run, so its line needs
                // no indentation, and the two line breaks set it apart as its own paragraph. The
                // slash is added here, so the stored path should not begin with one.
                return video ? `${steps}\n\n![Conéctate a ${integrationName}](${CONST.CLOUDFRONT_URL}/${video})` : steps;
            },
        },
        [CONST.ONBOARDING_TASK_TYPE.CONNECT_CORPORATE_CARD]: {
            title: 'Conecta las tarjetas de empresa',
            // The closing link leads to the page that steps 1 to 3 reach by hand, so a member can
            // use it and go straight to step 4.
            description: ({corporateCardLink}) =>
                dedent(`
                    Conecta las tarjetas que ya tienes para importar transacciones, emparejar recibos y conciliar automáticamente.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Tarjetas de empresa*.
                    4. Sigue las instrucciones para conectar tus tarjetas.

                    [Llévame a las tarjetas de empresa](${corporateCardLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.CREATE_WORKSPACE]: {
            title: 'Crea un espacio de trabajo',
            // The last line says the workspace is ready and links to it, so the caller needs the
            // settings link of a workspace that already exists, even though the step above
            // explains how to create one.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    *Crea un espacio de trabajo* para registrar gastos, escanear recibos, chatear y más.

                    1. Haz clic en *Espacios de trabajo* > *Nuevo espacio de trabajo*.

                    *¡Tu nuevo espacio de trabajo está listo!* [Échale un vistazo](${workspaceSettingsLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_ACCOUNTANT]: {
            title: 'Invita a tu contador',
            // Takes the same kind of members link as the team invitation below, since both tasks
            // are done on the members page. The steps here ask for an email only, whereas the team
            // task also accepts phone numbers.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invita a tu contador* a colaborar en tu espacio de trabajo y a gestionar los gastos de tu empresa.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Miembros*.
                    4. Haz clic en *Invitar miembro*.
                    5. Introduce el correo electrónico de tu contador.

                    [Invita a tu contador ahora](${workspaceMembersLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.INVITE_TEAM]: {
            title: 'Invita a tu equipo',
            // Ends with a video whose path is written into the text, with only the host taken from
            // `CONST`. A renamed or replaced video therefore has to be changed here as well. The
            // members link and the video are separate paragraphs, kept apart by the blank line.
            description: ({workspaceMembersLink}) =>
                dedent(`
                    *Invita a tu equipo* a Ledgerra para que empiece a registrar gastos hoy mismo.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Miembros* > *Invitar miembro*.
                    4. Introduce correos electrónicos o números de teléfono.
                    5. ¡Añade un mensaje de invitación personalizado si quieres!

                    [Llévame a los miembros del espacio de trabajo](${workspaceMembersLink}).

                    ![Invita a tu equipo](${CONST.CLOUDFRONT_URL}/videos/walkthrough-invite_members-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.REVIEW_WORKSPACE_SETTINGS]: {
            title: 'Revisa la configuración de tu espacio de trabajo',
            // This one is set more tightly than its neighbours: no blank lines separate the
            // introduction, the steps and the link, and the menu names are not bold. The full stop
            // is inside the link text, so it is part of what can be clicked.
            description: ({workspaceSettingsLink}) =>
                dedent(`
                    Así puedes revisar y actualizar la configuración de tu espacio de trabajo:
                    1. Haz clic en Espacios de trabajo.
                    2. Selecciona tu espacio de trabajo.
                    3. Revisa y actualiza la configuración.
                    [Ve a tu espacio de trabajo.](${workspaceSettingsLink})
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES]: {
            title: 'Configura las categorías',
            // The link opens the categories page itself, reached by steps 1 to 3. What is left to
            // do there is to turn off unneeded categories and add new ones. The labels between
            // asterisks should match the Spanish menu names used elsewhere, or the steps become
            // hard to follow.
            description: ({workspaceCategoriesLink}) =>
                dedent(`
                    *Configura las categorías* para que tu equipo clasifique los gastos y los informes sean más fáciles.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Categorías*.
                    4. Deshabilita las categorías que no necesites.
                    5. Añade tus propias categorías en la esquina superior derecha.

                    [Llévame a la configuración de categorías del espacio de trabajo](${workspaceCategoriesLink}).

                    ![Configura las categorías](${CONST.CLOUDFRONT_URL}/videos/walkthrough-categories-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES_AND_TAGS]: {
            title: 'Configura las categorías y etiquetas',
            // Needs two links because it offers two ways to do the task: importing through the
            // accounting connection, or setting things up by hand. The manual link goes to the
            // categories page, although the task also covers tags. Both arguments are strings of
            // the same type, so swapping them would send members to the wrong page without a type
            // error.
            description: ({workspaceAccountingLink, workspaceCategoriesLink}) =>
                dedent(`
                    *Configura las categorías y etiquetas* para que tu equipo clasifique los gastos y los informes sean más fáciles.

                    Impórtalas automáticamente [conectando tu software contable](${workspaceAccountingLink}) o configúralas manualmente en la [configuración de tu espacio de trabajo](${workspaceCategoriesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_TAGS]: {
            title: 'Configura las etiquetas',
            // The order of the steps matters: tags are switched on in step 4, and only then does
            // step 5 open their section. The link therefore goes to the page where features are
            // switched on, not to the tags page.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    Usa las etiquetas para añadir detalles como proyectos, clientes, lugares y departamentos. Si necesitas varios niveles de etiquetas, puedes pasar al plan Avanzado.

                    1. Haz clic en *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Más funciones*.
                    4. Activa *Etiquetas*.
                    5. Ve a *Etiquetas* en el editor del espacio de trabajo.
                    6. Haz clic en *+ Añadir etiqueta* para crear las tuyas.

                    [Llévame a más funciones](${workspaceMoreFeaturesLink}).

                    ![Configura las etiquetas](${CONST.CLOUDFRONT_URL}/videos/walkthrough-tags-v2.mp4)
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SETUP_WORKSPACE_RULES]: {
            title: 'Añade aprobaciones de gastos',
            // Follows the same pattern as the tags task, with a feature to enable before its
            // section is opened. Here a second switch comes after it: workflows are turned on in
            // step 4 and approvals within them in step 6. The link covers only the way to step 4,
            // so the later steps still have to be followed by hand.
            description: ({workspaceMoreFeaturesLink}) =>
                dedent(`
                    *Añade aprobaciones de gastos* para revisar los gastos de tu equipo y mantenerlos bajo control.

                    Así se hace:

                    1. Ve a *Espacios de trabajo*.
                    2. Selecciona tu espacio de trabajo.
                    3. Haz clic en *Más funciones*.
                    4. Activa *Flujos de trabajo*.
                    5. Ve a *Flujos de trabajo* en el editor del espacio de trabajo.
                    6. Activa *Añadir aprobaciones*.
                    7. Tú serás quien apruebe los gastos. Podrás cambiarlo a cualquier administrador cuando invites a tu equipo.

                    [Llévame a más funciones](${workspaceMoreFeaturesLink}).
                `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SPLIT_EXPENSE]: {
            title: 'Divide un gasto',
            description: dedent(`
                *Divide un gasto* con una o más personas.

                1. Haz clic en el botón *+*.
                2. Elige *Dividir gasto*.
                3. Introduce un importe o escanea un recibo.
                4. Elige a las personas que lo comparten.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.START_CHAT]: {
            title: 'Inicia un chat',
            description: dedent(`
                *Inicia un chat* con cualquier persona usando su correo electrónico o número de teléfono.

                1. Haz clic en el botón *+*.
                2. Elige *Iniciar chat*.
                3. Introduce un correo electrónico o un número de teléfono.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.SUBMIT_EXPENSE]: {
            title: 'Envía un gasto',
            description: dedent(`
                *Envía un gasto* introduciendo un importe o escaneando un recibo.

                1. Haz clic en el botón *+*.
                2. Elige *Crear gasto*.
                3. Introduce un importe o escanea un recibo.
                4. Elige tu espacio de trabajo o introduce el correo electrónico o número de teléfono de tu jefe.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.TRACK_EXPENSE]: {
            title: 'Registra un gasto',
            description: dedent(`
                *Registra un gasto* en cualquier moneda, con recibo o sin él.

                1. Haz clic en el botón *+*.
                2. Elige *Crear gasto*.
                3. Introduce un importe o escanea un recibo.
                4. Elígete a ti.
            `),
        },
        [CONST.ONBOARDING_TASK_TYPE.VIEW_TOUR]: {
            title: 'Haz una prueba de 2 minutos',
            // A single line, so it has no indentation to remove and does without `dedent`. The
            // address is an argument, which makes this a function, unlike the fixed descriptions
            // of the expense and chat tasks just above.
            description: ({testDriveURL}) => `[Haz un recorrido rápido](${testDriveURL}) para ver cómo funciona Ledgerra.`,
        },
    },
    testDrive: {
        fakeReceiptDescription: 'Mi recibo de prueba',
    },
    workEmailValidationError: {
        offline: 'Parece que no tienes conexión, así que no podemos añadir tu correo del trabajo. Inténtalo de nuevo cuando vuelvas a estar en línea.',
        publicEmail: 'Introduce un correo del trabajo válido de un dominio privado, p. ej., mary@company.com.',
    },
};
