/*
 * Holds the Brazilian Portuguese wording for bringing NetSuite data into a workspace, as one
 * object checked against TranslationTable. Fixed texts are built once when the module loads; the
 * entries that are functions build their sentence on each call from values the caller passes. The
 * two field errors run their label through inSentence, because the labels under fields start with
 * a capital and would look wrong mid-sentence. Each helpText starts with a space so that it can
 * follow helpLinkText directly. The multi-line help texts continue at the left margin, since
 * indentation inside a template literal would become part of the text.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** Labels begin with a capital letter. */
const inSentence = (label: string) => (/^ID\b/.test(label) ? label : `${label.charAt(0).toLowerCase()}${label.slice(1)}`);

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Departamentos',
    classes: 'Classes',
    locations: 'Locais',
    // Lowers the whole field name, not just its first letter as inSentence does: "Departamentos"
    // gives "Escolha como lidar com departamentos do NetSuite no Ledgerra." An abbreviation passed
    // here would lose its capitals too, so "ID interno" would become "id interno". The names it
    // suits are plain plurals such as departments, classes and locations above, which need no
    // article after "com".
    mappingDescription: ({field}) => `Escolha como lidar com ${field.toLowerCase()} do NetSuite no Ledgerra.`,
    customersAndProjects: 'Clientes e projetos',
    customersAndProjectsDescription: 'Escolha como lidar com clientes e projetos do NetSuite no Ledgerra.',
    importCustomers: 'Importar clientes',
    importJobs: 'Importar projetos',
    crossSubsidiaryCustomers: 'Clientes de todas as subsidiárias',
    crossSubsidiaryCustomersDescription: 'Importar também os clientes de outras subsidiárias.',
    taxesDescription: 'Importar grupos de impostos do NetSuite.',
    customersOrJobs: {
        customers: 'clientes',
        jobs: 'projetos',
        // Joins the chosen fields with " e " and puts the import type after a comma. With
        // ["clientes", "projetos"] and "Tags" the result is "clientes e projetos, Tags"; a single
        // field gets no " e ". The customers and jobs words above are in lower case so that they
        // fit inside such a list. An empty list would leave the text starting with the comma.
        label: ({importFields, importType}) => `${importFields.join(' e ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Tags', description: 'Nível de item de linha'},
        REPORT_FIELD: {label: 'Campos de relatório', description: 'Nível de relatório'},
        NETSUITE_DEFAULT: {label: 'Padrão do funcionário no NetSuite', description: 'Não importado para o Ledgerra, aplicado na exportação'},
    },
    importCustomFields: {
        // One type gives "Importado como Tags", and two give "Importado como Tags e Campos de
        // relatório". The separator is repeated between neighbours, so three types would read "A e
        // B e C" without commas. The types are inserted exactly as passed, capitals included.
        label: ({importedTypes}) => `Importado como ${importedTypes.join(' e ')}`,
        chooseOptionBelow: 'Escolha uma opção abaixo:',
        confirmTitle: 'Vamos conferir',
        // The label lands in the middle of the sentence, so inSentence lowers its first letter:
        // "Nome" gives "Preencha o campo nome". A label whose first word is "ID" is kept whole, so
        // "ID do script" gives "Preencha o campo ID do script". The word boundary in the pattern
        // matters: a label that merely begins with those two letters, as part of a longer word, is
        // still lowered.
        requiredFieldError: ({fieldName}) => `Preencha o campo ${inSentence(fieldName)}`,
        customSegments: {
            title: 'Segmentos/registros personalizados',
            addText: 'Adicionar segmento/registro personalizado',
            recordTitle: 'Segmento/registro personalizado',
            emptyTitle: 'Nenhum segmento ou registro personalizado',
            emptySubtitle: 'Adicione um, e os valores dele chegam ao seu workspace na próxima sincronização.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Ver instruções detalhadas',
            helpText: ' sobre como importar segmentos e registros personalizados.',
            removeTitle: 'Remover segmento/registro personalizado',
            removePrompt: 'Tem certeza de que deseja remover este segmento/registro personalizado? Os valores dele não serão mais importados.',
            fields: {segmentName: 'Nome', internalID: 'ID interno', scriptID: 'ID do script', mapping: 'Exibido como'},
            addForm: {
                segmentRecordType: 'Você quer adicionar um segmento personalizado ou um registro personalizado?',
                segmentType: 'Tipo',
                segmentTitle: 'Segmento personalizado',
                recordTitle: 'Registro personalizado',
                customSegmentNameTitle: 'Qual é o nome do segmento personalizado?',
                customRecordNameTitle: 'Qual é o nome do registro personalizado?',
                customSegmentNameHelp: 'No NetSuite, ele fica em *Customizations > Links, Records & Fields > Custom Segments*.',
                customRecordNameHelp: 'Para encontrá-lo, digite *Transaction Column Field* na pesquisa global do NetSuite.',
                customSegmentInternalIDTitle: 'Qual é o ID interno?',
                customRecordInternalIDTitle: 'Qual é o ID interno?',
                customSegmentInternalIDHelp:
                    'Ative os IDs internos no NetSuite em *Home > Set Preferences > Show Internal ID*. O ID aparecerá então na lista de segmentos personalizados.',
                customRecordInternalIDHelp:
                    'Digite "Transaction Line Fields" na pesquisa global do NetSuite e abra o registro personalizado. O ID interno fica à esquerda.',
                customSegmentScriptIDTitle: 'Qual é o ID do script?',
                customRecordScriptIDTitle: 'Qual é o ID da coluna de transação?',
                customSegmentScriptIDHelp: `Abra o segmento personalizado no NetSuite.

Para *tags*, use o *Field ID* em *Application and Sourcing > Transaction Columns*. Para *campos de relatório*, use o que está em *Transactions*.`,
                customRecordScriptIDHelp: 'Abra o registro personalizado no NetSuite em *Transaction Line Fields*. O ID dele começa com "custcol".',
                customSegmentMappingTitle: 'Como este segmento personalizado deve ser exibido no Ledgerra?',
                customRecordMappingTitle: 'Como este registro personalizado deve ser exibido no Ledgerra?',
            },
            errors: {
                // Uses the same lowering as requiredFieldError: "Nome" ends the sentence as "com
                // este nome", while "ID interno" stays "com este ID interno". The fixed word
                // "este" is masculine, which agrees with the name and ID labels in fields above. A
                // feminine label would need the sentence to be worded differently.
                uniqueFieldError: ({fieldName}) => `Já existe um segmento ou registro personalizado com este ${inSentence(fieldName)}`,
            },
        },
        customLists: {
            title: 'Listas personalizadas',
            addText: 'Adicionar lista personalizada',
            recordTitle: 'Lista personalizada',
            emptyTitle: 'Nenhuma lista personalizada',
            emptySubtitle: 'Adicione uma, e os valores dela chegam ao seu workspace na próxima sincronização.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Ver instruções detalhadas',
            helpText: ' sobre como importar listas personalizadas.',
            removeTitle: 'Remover lista personalizada',
            removePrompt: 'Tem certeza de que deseja remover esta lista personalizada? Os valores dela não serão mais importados.',
            fields: {listName: 'Nome', internalID: 'ID interno', transactionFieldID: 'ID do campo de transação', mapping: 'Exibido como'},
            addForm: {
                listNameTitle: 'Escolha uma lista personalizada',
                noListsFound: 'Nenhuma lista personalizada encontrada',
                noListsFoundDescription: 'Adicione a lista no NetSuite e sincronize a conexão novamente.',
                transactionFieldIDTitle: 'Qual é o ID do campo de transação?',
                transactionFieldIDHelp: `Digite "Transaction Line Fields" na pesquisa global do NetSuite e abra o campo que usa a lista.

O ID dele fica à esquerda e começa com "custcol".`,
                mappingTitle: 'Como esta lista personalizada deve ser exibida no Ledgerra?',
            },
        },
    },
};
