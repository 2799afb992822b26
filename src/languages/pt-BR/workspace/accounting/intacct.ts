/*
 * Supplies the wording specific to Sage Intacct: preparing the connection, choosing an entity,
 * importing its data and managing user-defined dimensions. The mapping constants from CONST tie
 * the texts together, since they key the standalone names in one map and select the wording for
 * running text in a function. That wording fits the slot in the import heading, so a caller can
 * first resolve a mapping to its title and then pass the title on. Texts shared with other
 * accounting systems, such as those about export dates, live in connection.ts.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Configuração do Sage Intacct',
    prerequisitesTitle: 'Antes de conectar...',
    downloadLedgerraPackage: 'Baixe o pacote do Ledgerra para o Sage Intacct',
    followSteps: 'Siga os passos das nossas instruções “Como conectar ao Sage Intacct”',
    enterCredentials: 'Insira suas credenciais do Sage Intacct',
    entity: 'Entidade',
    entityDescription: 'Escolha a entidade cuja contabilidade seu workspace usa.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Departamentos',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Classes',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Locais',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Clientes',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Projetos (trabalhos)',
    },
    noTaxSolutions: 'Nenhuma solução de impostos encontrada',
    noTaxSolutionsDescription: 'Adicione uma solução de impostos no Sage Intacct e sincronize a conexão novamente.',
    noDimensionsDescription: 'As dimensões que sua empresa definiu no Sage Intacct podem ser selecionadas em despesas e relatórios.',
    employeeDefault: 'Padrão do funcionário no Sage Intacct',
    employeeDefaultDescription: 'O departamento padrão do funcionário será aplicado às despesas dele no Sage Intacct, se houver um.',
    displayedAsTagDescription: 'O departamento poderá ser selecionado para cada despesa no relatório de um funcionário.',
    displayedAsReportFieldDescription: 'A seleção do departamento será aplicada a todas as despesas no relatório de um funcionário.',
    // Expects the finished wording, not a mapping key, because nothing is looked up here. For the
    // departments mapping, mappingTitle returns "departamentos", which then stands in bold after
    // "Sage Intacct".
    toggleImportTitle: ({mappingTitle}) => html`Escolha como lidar com Sage Intacct <strong>${mappingTitle}</strong> no Ledgerra.`,
    expenseTypes: 'Tipos de despesa',
    expenseTypesDescription: 'Seus tipos de despesa do Sage Intacct serão importados para o Ledgerra como categorias.',
    accountTypesDescription: 'Seu plano de contas do Sage Intacct será importado para o Ledgerra como categorias.',
    importTaxDescription: 'Importar a taxa de imposto de compra do Sage Intacct.',
    userDefinedDimensions: 'Dimensões definidas pelo usuário',
    addUserDefinedDimension: 'Adicionar dimensão definida pelo usuário',
    integrationName: 'Nome da integração',
    dimensionExists: 'Já existe uma dimensão com esse nome.',
    removeDimension: 'Remover dimensão definida pelo usuário',
    removeDimensionPrompt: 'Tem certeza de que deseja remover esta dimensão definida pelo usuário?',
    userDefinedDimension: 'Dimensão definida pelo usuário',
    addAUserDefinedDimension: 'Adicionar uma dimensão definida pelo usuário',
    detailedInstructionsLink: 'Ver instruções detalhadas',
    detailedInstructionsRestOfSentence: ' sobre como adicionar dimensões definidas pelo usuário.',
    userDimensionsAdded: () => ({one: (count) => `${count} UDD adicionada`, other: (count) => `${count} UDDs adicionados`}),
    // Serves running text, whereas mappingNames holds the names that stand alone, so a new mapping
    // needs wording in both. The cases compare against the same constants that key mappingNames,
    // which keeps the two in step if a constant's value changes.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'departamentos';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'classes';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'Locais';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'clientes';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'projetos (trabalhos)';
            // A mapping without its own case still yields a readable word, "mapeamentos", so the
            // surrounding sentence stays complete instead of showing undefined.
            default:
                return 'mapeamentos';
        }
    },
};
