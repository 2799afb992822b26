/*
 * Phrases the events in a report's history in Brazilian Portuguese. Most entries are verb phrases
 * in lower case without a subject, so they can continue a sentence that begins with a name. Those
 * that take values build the phrase when called, and two small helpers cover the recurring
 * optional parts: a former value and an amount. Room and workspace events sit in their own groups
 * but share the same helper for former values.
 */
import type {TranslationTable} from '../../types';

/**
 * Returns the former value with its own leading space, or nothing when it is undefined or empty,
 * so callers append it directly. "Viagem" gives ` (anteriormente "Viagem")`.
 */
const quoted = (value: string | undefined) => (value ? ` (anteriormente "${value}")` : '');
/**
 * Takes the verb first and returns the function that the table stores. withAmount('enviou') turns
 * "R$ 50" into "enviou R$ 50" and an empty amount into "enviou este relatório". It runs while the
 * table is being built, so it must be defined above it.
 */
const withAmount = (verb: string) => (amount: string) => (amount ? `${verb} ${amount}` : `${verb} este relatório`);

/** Events in the history of a report. Most follow the name of the person who did it. */
export const reportEvents: TranslationTable['reportEvents'] = {
    unknown: 'Atualize o app para ver esta mensagem',
    updatedReport: 'atualizou este relatório',
    updatedRoom: 'atualizou esta sala',
    updatedWorkspace: 'atualizou o workspace',
    needsAnswer: 'tem uma pergunta para você',
    wroteMessage: 'Mensagem',

    created: 'iniciou este chat',
    createdReport: 'criou este relatório',
    renamedReport: ({newName, oldName}) => `renomeou este relatório para "${newName}"${quoted(oldName)}`,
    submitted: withAmount('enviou'),
    approved: withAmount('aprovou'),
    approvedByRules: 'aprovado pelas regras do workspace',
    // The preposition belongs to the chosen part, since "de" merges with "este" into "deste" when
    // there is no amount.
    unapproved: (amount) => `cancelou a aprovação ${amount ? `de ${amount}` : 'deste relatório'}`,
    rejected: 'rejeitou este relatório',
    retracted: 'retirou o relatório',
    reopened: 'reabriu o relatório',
    closed: 'fechou este relatório',
    changedType: 'alterou o tipo deste relatório',
    editedTask: 'editou esta tarefa',

    changed: 'alterou',
    set: 'definiu',
    removed: 'removeu',
    taxAmount: 'Valor do imposto',
    taxRate: 'Taxa de imposto',
    markedAsCash: 'marcou este recibo como dinheiro',
    dismissedViolation: 'dispensou uma violação',

    reimbursed: 'pagou este relatório',
    requestedReimbursement: 'pediu reembolso',
    setUpReimbursement: 'configurou o reembolso',
    requestedReimbursementSetup: 'pediu a configuração do reembolso',
    donated: 'fez uma doação',
    deletedAccount: 'excluiu a própria conta',
    // The optional part carries its own leading space, so leaving out the digits does not leave a
    // double space.
    directorInformationRequired: (lastFour) =>
        `A conta bancária${lastFour ? ` com final ${lastFour}` : ''} precisa dos dados de um diretor da empresa antes de poder pagar.`,
    directorInformationGiven: 'Os dados de um diretor da empresa foram adicionados.',
    addPaymentCard: 'Adicione um cartão de pagamento para continuar usando seu workspace.',
    // An empty feed name also falls back to the general wording, which is why this uses || and not
    // ??.
    cardConnectionBroken: (feedName) =>
        `A conexão com ${feedName || 'um feed de cartões'} foi interrompida. Entre no seu banco para voltar a importar despesas.`,
    trip: 'reservou uma viagem',
    travelUpdate: 'atualizou uma reserva',

    values: {
        billable: 'faturável',
        nonBillable: 'não faturável',
        reimbursable: 'reembolsável',
        nonReimbursable: 'não reembolsável',
        perDay: 'por dia',
        perExpense: 'por despesa',
    },
    units: {distance: 'distância', perDiem: 'diária', rate: 'o valor'},
    room: {
        renamed: ({newName, oldName}) => `renomeou esta sala para "${newName}"${quoted(oldName)}`,
        joined: 'entrou no chat',
        left: 'saiu do chat',
        changedAvatar: 'alterou a imagem da sala',
        removedAvatar: 'removeu a imagem da sala',
        setDescription: 'definiu a descrição da sala como:',
        clearedDescription: 'apagou a descrição da sala',
        // The names arrive as one finished string, so the number cannot be counted here and
        // areSeveral picks the verb: "Ana e Bia não são membros", "Ana não é membro".
        notMembers: ({people, areSeveral}) => `Atenção: ${people} não ${areSeveral ? 'são membros' : 'é membro'} desta sala.`,
    },
    workspace: {
        upgraded: 'fez upgrade do plano deste workspace',
        downgraded: 'fez downgrade do plano deste workspace',
        // The new currency is the first argument. Swapping the two would reverse the meaning of
        // the entry.
        changedCurrency: (newCurrency, oldCurrency) => `alterou a moeda padrão para "${newCurrency}"${quoted(oldCurrency)}`,
        addedCategory: (name) => `adicionou a categoria "${name}"`,
        removedCategory: (name) => `removeu a categoria "${name}"`,
        toggledCategory: (name, isEnabled) => `${isEnabled ? 'ativou' : 'desativou'} a categoria "${name}"`,
        renamedCategory: ({newName, oldName}) => `renomeou uma categoria para "${newName}"${quoted(oldName)}`,
        renamedTagList: ({newName, oldName}) => `renomeou uma lista de tags para "${newName}"${quoted(oldName)}`,
        addedRate: ({customUnitName, rateName}) => `adicionou a tarifa "${rateName}" de ${customUnitName}`,
        removedRate: ({customUnitName, rateName}) => `removeu a tarifa "${rateName}" de ${customUnitName}`,
        unknownSubmitter: 'Remetente desconhecido',
    },
};
