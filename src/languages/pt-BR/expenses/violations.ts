/*
 * Explains what is wrong with an expense, as short notices. Entries without details are plain
 * strings; the others are functions, many of which default their whole argument to an empty
 * object, so they can be called with no details and still give a full sentence. Limits arrive as
 * formatted text and are inserted as they are. The longer entries at the end choose between
 * sentences by testing their details in a fixed order.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Looked up by prohibitedExpense; a type without an entry here is shown by its key.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'álcool',
    gambling: 'jogos de azar',
    tobacco: 'tabaco',
    adultEntertainment: 'entretenimento adulto',
    hotelIncidentals: 'despesas extras de hotel',
};

/**
 * Ending shared by several limit notices, with its own leading space: "50" gives " de 50/pessoa",
 * and no limit gives nothing.
 */
const perPerson = (limit?: string) => (limit ? ` de ${limit}/pessoa` : '');

export const violations: TranslationTable['violations'] = {
    // Has no default argument, since the sentence needs the route for its link.
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`Recibo obrigatório devido a uma conexão bancária interrompida. Resolva isso em <a href="${workspaceCompanyCardRoute}">cartões corporativos</a>.`,
    allTagLevelsRequired: 'Todas as tags são obrigatórias',
    autoReportedRejectedExpense: 'Esta despesa foi rejeitada.',
    billableExpense: 'A opção Faturável não é mais válida',
    brokenConnection530Error: 'Recibo pendente devido a uma conexão bancária interrompida',
    // With a limit of "R$ 100" it reads "Recibo obrigatório acima de R$ 100"; without one it stops
    // after "obrigatório".
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => `Recibo obrigatório${formattedLimit ? ` acima de ${formattedLimit}` : ''}`,
    categoryOutOfPolicy: 'A categoria não é mais válida',
    companyCardRequired: 'Compras com cartão corporativo são obrigatórias',
    conversionSurcharge: ({surcharge = 0} = {}) => `Sobretaxa de conversão de ${surcharge}% aplicada`,
    // Shows the rule's own message unchanged, or an empty string when there is none.
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'Tarifa não válida para este workspace',
    duplicatedTransaction: 'Possível duplicata',
    fieldRequired: 'Os campos do relatório são obrigatórios',
    futureDate: 'Data futura não permitida',
    hold: 'Esta despesa foi retida',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `Acréscimo de ${invoiceMarkup}%`,
    keepThisOne: 'Manter esta',
    // Unless told otherwise it assumes the reader can edit; passing false drops the advice to
    // enter the details.
    lumireadFailed: ({canEdit = true} = {}) => `A leitura do recibo falhou.${canEdit ? ' Insira os detalhes manualmente.' : ''}`,
    markAsCashToIgnore: 'Marque como dinheiro para ignorar e solicitar o pagamento.',
    maxAge: ({maxAge = 0} = {}) => `Data de mais de ${maxAge} dias atrás`,
    memberBrokenConnectionError: 'Recibo obrigatório devido a uma conexão bancária interrompida. Peça a um administrador do workspace para resolver isso.',
    missingCategory: 'Categoria ausente',
    missingComment: 'Descrição obrigatória para a categoria selecionada',
    // A named tag level replaces the general word: "Projeto" gives "Projeto ausente".
    missingTag: ({tagName} = {}) => `${tagName ?? 'Tag'} ausente`,
    modifiedDate: 'A data difere da do recibo escaneado',
    nonCorvanaExpense: 'Despesa fora do Corvana',
    none: 'Nenhuma',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `A despesa excede o limite de aprovação automática${formattedLimit ? ` de ${formattedLimit}` : ''}`,
    overCategoryLimit: ({formattedLimit} = {}) => `Valor acima do limite da categoria${perPerson(formattedLimit)}`,
    overLimit: ({formattedLimit} = {}) => `Valor acima do limite${perPerson(formattedLimit)}`,
    overLimitAttendee: ({formattedLimit} = {}) => `Valor acima do limite${perPerson(formattedLimit)}`,
    // Doesn't use perPerson because the limit is per trip, and the wording without a limit differs
    // too.
    overTripLimit: ({formattedLimit} = {}) => (formattedLimit ? `Valor acima do limite de ${formattedLimit}/viagem` : 'Valor acima do limite da viagem'),
    perDayLimit: ({formattedLimit} = {}) => `Valor acima do limite diário da categoria${perPerson(formattedLimit)}`,
    receiptGeneratedWithAI: 'O recibo pode ter sido gerado com IA',
    receiptNotLumireaded: 'Leitura do recibo pendente',
    resolvedDuplicates: 'resolveu a duplicata',
    reviewRequired: 'Revisão necessária',
    someTagLevelsRequired: ({tagName} = {}) => `${tagName ?? 'Tag'} ausente`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'Tag'} não vale mais`,
    taxAmountChanged: 'O valor do imposto foi modificado',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? 'Imposto'} não vale mais`,
    taxRateChanged: 'A taxa de imposto foi modificada',
    taxRequired: 'Taxa de imposto ausente',
    // The cause decides the sentence. The percentage is used for a scanned receipt alone; distance
    // and card ignore it.
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return 'O valor difere da distância calculada';
            case 'card':
                return 'Valor maior que a transação do cartão';
            // A variance of 0 counts as none and gives the sentence without a figure; 12 gives
            // "Valor 12% maior que o recibo escaneado".
            default:
                return displayPercentVariance ? `Valor ${displayPercentVariance}% maior que o recibo escaneado` : 'Valor maior que o do recibo escaneado';
        }
    },
    // Accepts one type, a list or nothing.
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // A lone string is wrapped first, as otherwise the list methods below would not exist on
        // it; null and undefined become an empty list.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        // Empty entries are dropped before the lookup, so they leave no stray commas. ['alcohol',
        // '', 'pets'] gives "álcool, pets", the unknown type keeping its key.
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `Despesa proibida: ${names.join(', ')}` : 'Despesa proibida:';
    },
    // Two optional details give four sentences. The limit is tested first because its figure goes
    // into the text; the category then decides whether it is called a category limit.
    receiptRequired: ({formattedLimit, category}) => {
        if (formattedLimit) {
            return category ? `Recibo obrigatório acima do limite de categoria de ${formattedLimit}` : `Recibo obrigatório acima de ${formattedLimit}`;
        }
        return category ? 'Recibo obrigatório acima do limite da categoria' : 'Recibo obrigatório';
    },
    // Explains why a receipt has no card transaction yet. The tests run from the most specific
    // cause to the plain wait, and the first that fits wins.
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Must come before the general broken-connection test, which would otherwise take this
        // case whenever brokenBankConnection is also set.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return 'Não é possível corresponder o recibo automaticamente devido a uma conexão bancária com problemas';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            // An administrator gets the link to reconnect; others are told to ask one.
            return isAdmin
                ? html`Conexão com o banco interrompida. <a href="${companyCardPageURL}">Reconectar para corresponder ao recibo</a>`
                : 'Conexão bancária interrompida. Peça a um administrador para reconectar e corresponder o recibo.';
        }
        // Past 7 days the advice to wait no longer applies, so the text is empty and callers must
        // cope with that.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        // Member is used in the administrator's sentence alone; other readers are simply told that
        // the match is pending.
        return isAdmin
            ? `Peça para ${member} marcar como dinheiro em espécie ou aguarde 7 dias e tente novamente`
            : 'Aguardando combinação com a transação do cartão.';
    },
};
