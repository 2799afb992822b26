/*
 * Collects the Spanish texts for company cards, from adding a feed and connecting a bank to
 * assigning cards and changing feed settings. Each stage is a constant of its own, and the
 * exported object at the end joins them with the texts that belong to no single stage. Texts with
 * a name, day or number in them are functions that insert the value as given. Those that depend on
 * a quantity return a singular and a plural sentence and leave the choice to the caller.
 */
import type {TranslationTable} from '../../../types';

/**
 * Indexing this type by section lets each constant be checked on its own, so a missing or
 * misspelled key is reported in its section and not at the final object. It also gives the
 * parameters of the arrow functions below their types.
 */
type CompanyCards = TranslationTable['workspace']['companyCards'];

/** Adding a feed: a question on each page. */
const addNewCard: CompanyCards['addNewCard'] = {
    title: 'Añadir tarjetas de empresa',
    chooseOne: 'Elige una opción para continuar.',
    country: '¿Dónde se emitieron tus tarjetas?',
    bank: '¿Quién emitió tus tarjetas?',
    otherBank: 'Otro banco',
    feedType: {
        title: '¿Cómo deben llegar tus gastos?',
        direct: 'Iniciar sesión en tu banco',
        directDescription: 'Se conecta en un minuto. Inicias sesión en la página de tu banco y los gastos llegan todos los días.',
        commercial: 'Fuente comercial',
        commercialDescription:
            'El emisor de tus tarjetas envía los gastos. Es lo mejor para muchas tarjetas: tarda unos días en configurarse y no hay que volver a iniciar sesión.',
    },
    amex: {
        title: '¿A qué programa pertenecen tus tarjetas?',
        corporate: 'Tu empresa recibe la factura de todas las tarjetas. Los gastos llegan por una fuente comercial.',
        business: 'Tarjetas de una pequeña empresa. Inicias sesión en American Express.',
        personal: 'Tu propia tarjeta. Inicias sesión en American Express.',
    },
    cardType: '¿Qué tipo de tarjetas tienes?',
    cardProviders: {
        cdf: 'Tarjetas comerciales de Mastercard',
        gl1025: 'Tarjetas corporativas de American Express',
        vcf: 'Tarjetas comerciales de Visa',
    },
    cardProviderDescriptions: {
        cdf: 'Se envían en un archivo Common Data Format',
        gl1025: 'Se envían en un archivo GL1025',
        vcf: 'Se envían en un archivo Visa Commercial Format',
    },
    enableFeed: {
        heading: 'Activa tu fuente de tarjetas',
        mastercard: 'Activa tu fuente de Mastercard',
        visa: 'Activa tu fuente de Visa',
    },
    instructions: {
        mastercard: {
            first: 'Llama a tu banco y pregunta por el equipo que se encarga de las tarjetas comerciales.',
            second: 'Pídeles que envíen a Ledgerra una fuente Common Data Format (CDF3) de tu empresa.',
            third: 'Anota el ID de distribución que te den. La página siguiente te lo pedirá.',
        },
        visa: {
            first: 'Llama a tu banco y pregunta por el equipo que se encarga de las tarjetas comerciales.',
            second: 'Pídeles que envíen a Ledgerra una fuente Visa Commercial Format (VCF4) de tu empresa.',
            third: 'Anota el ID del procesador, el del banco y el de la empresa. La página siguiente te pedirá los tres.',
        },
        amex: {
            first: 'Llama a American Express y pregunta por el equipo que se encarga de las cuentas corporativas.',
            second: 'Pídeles que envíen a Ledgerra una fuente GL1025 de tu empresa.',
            third: 'Anota el nombre del archivo de entrega. La página siguiente te lo pedirá.',
        },
        stripe: {
            first: 'Inicia sesión en tu panel de Stripe y abre Configuración y después Integraciones.',
            second: 'Elige Ledgerra y permítele leer los gastos de tus tarjetas.',
            third: 'Vuelve aquí. Tus tarjetas aparecerán en cuanto Stripe las haya enviado.',
        },
    },
    cardName: {title: '¿Cómo deben llamarse estas tarjetas?', label: 'Nombre de las tarjetas', hint: 'Basta con el nombre del banco que las emitió.'},
    details: {
        title: '¿Qué te ha dicho el emisor de tus tarjetas?',
        processorID: 'ID del procesador',
        bankID: 'ID del banco',
        companyID: 'ID de la empresa',
        distributionID: 'ID de distribución',
        deliveryFileName: 'Nombre del archivo de entrega',
    },
};

/**
 * Texts for the time while the bank is open in its own window and afterwards. Endings without new
 * cards are kept apart because the user has to react differently: newFeedFailed means the bank
 * connected but its cards could not be read, alreadyConnected that the link exists, and refused
 * that no card was shared.
 */
const connection: CompanyCards['connection'] = {
    title: 'Conecta tu banco',
    openBank: 'Iniciar sesión en tu banco',
    inWindow: 'Tu banco se abre en una ventana aparte. Vuelve aquí cuando hayas terminado: esta página continúa sola.',
    reading: 'Leyendo tus tarjetas...',
    slowTitle: 'Tu banco necesita un poco más de tiempo',
    slow: 'Puedes seguir con otra cosa. Tus tarjetas aparecerán solas en cuanto tu banco las haya enviado.',
    toCards: 'Ir a tarjetas de empresa',
    notAvailable: 'Aquí todavía no se pueden vincular bancos.',
    newFeedFailed: 'Tu banco se ha conectado, pero no se han podido leer sus tarjetas.',
    alreadyConnected: 'Este banco ya está conectado',
    refusedTitle: 'Tu banco no ha compartido ninguna tarjeta',
    refused: 'Inicia sesión de nuevo y permite que se lean tus tarjetas, o vuelve atrás y elige otro banco.',
    removeFeed: 'Quitar esta conexión',
};

/** Giving a card to a member. */
const assignment: CompanyCards['assignment'] = {
    chooseAssignee: '¿Quién recibe esta tarjeta?',
    findMember: 'Nombre, correo o teléfono',
    chooseCard: '¿Qué tarjeta?',
    // Here name is the source of the cards, not a person: "Visa" gives "Estas son las tarjetas de
    // Visa que todavía no tiene nadie."
    chooseCardText: ({name}) => `Estas son las tarjetas de ${name} que todavía no tiene nadie.`,
    noFreeCards: 'Todas las tarjetas están asignadas',
    noFreeCardsText: 'Cuando tu banco emita una tarjeta nueva, aparecerá aquí.',
    chooseCardError: 'Elige una tarjeta.',
    startDate: 'Inicio de la importación',
    startDateText: 'Los gastos anteriores quedan fuera.',
    fromBeginning: 'Desde el principio',
    fromBeginningDescription: 'Hasta donde permita tu banco, unos 90 días.',
    fromDate: 'Desde una fecha',
    fromNow: 'A partir de ahora',
    date: 'Fecha de inicio',
    confirmTitle: 'Vamos a comprobarlo',
    confirmText: 'Los gastos nuevos llegarán solos al chat en el que el miembro presenta los suyos.',
    assignee: 'Titular de la tarjeta',
};

/**
 * Texts about a single card. Those that mention the accounting connection take its name as
 * connectionName, so they work for whichever system the workspace uses.
 */
const card: CompanyCards['card'] = {
    title: 'Tarjeta de empresa',
    number: 'Número de la tarjeta',
    lastUpdated: 'Última actualización',
    never: 'Todavía no',
    updateNow: 'Actualizar ahora',
    exportAccount: 'Cuenta de exportación',
    // With "Xero" as connectionName the sentence ends in "a esta cuenta de Xero". The name must
    // come without an article, because "de" stands directly before it.
    exportAccountText: ({connectionName}) => `Los gastos de esta tarjeta se exportan a esta cuenta de ${connectionName}.`,
    exportSettings: ({connectionName}) => `Ajustes de exportación de ${connectionName}`,
    defaultAccount: 'Cuenta predeterminada',
    noAccounts: 'No se han encontrado cuentas',
    noAccountsText: ({connectionName}) => `Añade una cuenta en ${connectionName} y sincroniza de nuevo la conexión.`,
    expenses: 'Gastos de esta tarjeta',
    unassign: 'Quitar asignación',
    // In this text name is the member who holds the card, unlike in chooseCardText. The wording
    // promises that only future expenses stop and that those already imported stay, so it has to
    // change if unassigning ever does more.
    unassignPrompt: ({name}) => `A ${name} no le llegarán más gastos de esta tarjeta. Los que ya están se quedan.`,
};

/**
 * Texts for the settings of a whole feed, so the closing date and the liability choice are worded
 * for all its cards together. The last day and the last business day have fixed texts because
 * their number differs from month to month.
 */
const settings: CompanyCards['settings'] = {
    title: 'Configuración de la fuente',
    feedName: 'Nombre de la fuente',
    feedNameHint: 'Solo los administradores ven este nombre.',
    closeDate: 'Fecha de cierre del extracto',
    closeDateText: 'El día en que se cierra el extracto de estas tarjetas.',
    lastDayOfMonth: 'Último día del mes',
    lastBusinessDayOfMonth: 'Último día hábil del mes',
    // Spanish uses the bare number here, so 1 and 15 fit the same pattern ("Día 15 del mes") and
    // no ordinal forms are needed. The day is not checked for range.
    dayOfMonth: ({day}) => `Día ${day} del mes`,
    customDay: 'Otro día del mes',
    customDayError: 'Elige un día.',
    liability: 'Los miembros pueden eliminar estos gastos',
    liabilityText: 'Desactívalo si la empresa responde de todo lo que se paga con estas tarjetas.',
    remove: 'Quitar fuente de tarjetas',
    removeTitle: ({name}) => `¿Quitar ${name}?`,
    // Both forms are returned and the caller picks one by count. For one card the sentence spells
    // out "Una tarjeta", and for 3 it reads "3 tarjetas dejarán de estar asignadas". A feed
    // without assigned cards has removeEmptyPrompt, which avoids a sentence about 0 cards.
    removePrompt: ({count}) => ({
        one: 'Una tarjeta dejará de estar asignada y sus gastos ya no llegarán.',
        other: `${count} tarjetas dejarán de estar asignadas y sus gastos ya no llegarán.`,
    }),
    removeEmptyPrompt: 'No llegarán más gastos de esta fuente.',
};

/**
 * Joins the sections above with the general texts. The key cardName exists twice with different
 * shapes: here it is a plain label, while in addNewCard it is an object with title, label and
 * hint.
 */
export const companyCards: CompanyCards = {
    defaultCardName: ({owner}) => `Tarjeta de ${owner}`,
    addNewCard,
    connection,
    assignment,
    card,
    settings,
    addCards: 'Añadir tarjetas de empresa',
    assign: 'Asignar',
    assignCard: 'Asignar tarjeta',
    assignCardFailedError: 'No se ha podido asignar esta tarjeta. Inténtalo de nuevo.',
    // Starts in lower case because it continues a line that begins with whoever made the
    // assignment. The article "una" is fixed, so companyCard must be a feminine phrase, as the
    // companyCard text below is: "una tarjeta de empresa". The arguments are positional, and
    // swapping them would put the card where the member belongs.
    assignedCard: (assignee, companyCard) => `asignó a ${assignee} una ${companyCard}. Las transacciones importadas aparecerán en el chat con sus gastos.`,
    assigned: 'Asignada',
    brokenConnection: 'La conexión con tu banco está interrumpida, así que no llegan gastos.',
    cardAlreadyAssignedError: 'Esta tarjeta ya está asignada a alguien.',
    cardName: 'Nombre de la tarjeta',
    companyCard: 'tarjeta de empresa',
    // Two whole sentences are needed because the verb changes along with the noun: "se ha podido"
    // for one card, "se han podido" for 4.
    failedAssignments: ({count}) => ({one: 'No se ha podido asignar una tarjeta.', other: `No se han podido asignar ${count} tarjetas.`}),
    feed: 'Fuente de tarjetas',
    findCard: 'Buscar tarjeta',
    noFeedSubtitle: 'Conecta las tarjetas que tu empresa ya tiene. Cada gasto llega solo, al miembro correcto.',
    noFeedPoints: {anyBank: 'Tarjetas de cualquier banco', receipts: 'Gastos que encuentran sus recibos', control: 'Ves quién gasta qué, todos los días'},
    noCards: 'Tu banco todavía no ha informado de ninguna tarjeta de esta fuente.',
    offlineTitle: 'No tienes conexión',
    offlinePrompt: 'Solo se puede asignar una tarjeta con conexión.',
    pendingFeed: 'Se está configurando tu fuente de tarjetas',
    pendingFeedText: 'El emisor de tus tarjetas necesita unos días. Dovetta te escribirá en cuanto puedas asignar tus tarjetas.',
    promotion: {
        title: '¿Necesitas tarjetas nuevas?',
        subtitle: 'La tarjeta Ledgerra tiene un límite para cada miembro y sus gastos llegan al momento.',
        button: 'Obtener tarjetas Ledgerra',
    },
    reconnect: 'Volver a conectar',
    selectFeed: 'Fuentes de tarjetas',
    unassigned: 'Sin asignar',
};
