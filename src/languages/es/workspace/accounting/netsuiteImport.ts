/*
 * Supplies the Spanish texts for importing data from NetSuite: departments, classes, locations,
 * customers, projects, taxes, and custom segments and lists. The small functions build sentences
 * from labels the caller passes in, so they depend on the case and gender of those labels. Custom
 * segments and custom lists follow the same pattern of list page, field names and a form that asks
 * one question at a time, with a help text that says where in NetSuite to find the answer.
 * Segments and records share one page but have separate questions, because their IDs are found in
 * different places.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: 'Departamentos',
    classes: 'Clases',
    locations: 'Lugares',
    // Chooses the article from the start of the field name, then lowercases the name for use
    // inside the sentence. "Clases" gives "las clases" and "Departamentos" gives "los
    // departamentos". The pattern ignores case because it tests the name before it is lowercased,
    // so the capitalized labels above can be passed directly. Any other feminine field name would
    // need to be added to the pattern.
    mappingDescription: ({field}) => `Elige cómo gestionar ${/^clases/i.test(field) ? 'las' : 'los'} ${field.toLowerCase()} de NetSuite en Ledgerra.`,
    customersAndProjects: 'Clientes y proyectos',
    customersAndProjectsDescription: 'Elige cómo gestionar los clientes y proyectos de NetSuite en Ledgerra.',
    importCustomers: 'Importar clientes',
    importJobs: 'Importar proyectos',
    crossSubsidiaryCustomers: 'Clientes de todas las filiales',
    crossSubsidiaryCustomersDescription: 'Importar también los clientes de otras filiales.',
    taxesDescription: 'Importar grupos de impuestos de NetSuite.',
    customersOrJobs: {
        customers: 'clientes',
        jobs: 'proyectos',
        // Joins the imported fields and adds how they are shown. With the fields "clientes" and
        // "proyectos" and the type "etiquetas" it gives "clientes y proyectos, etiquetas"; a
        // single field appears without "y". The array has to hold at least one field, or the text
        // starts with the comma. The customers and jobs words above are lowercase so that they fit
        // here.
        label: ({importFields, importType}) => `${importFields.join(' y ')}, ${importType}`,
    },
    importTypes: {
        TAG: {label: 'Etiquetas', description: 'Por cada gasto'},
        REPORT_FIELD: {label: 'Campos de informe', description: 'Por cada informe'},
        NETSUITE_DEFAULT: {label: 'Valor predeterminado del empleado en NetSuite', description: 'No se importa a Ledgerra, se aplica al exportar'},
    },
    importCustomFields: {
        // Joins the types in the order given: "etiquetas" and "campos de informe" become
        // "Importado como etiquetas y campos de informe". The types are inserted unchanged, so
        // pass them in lowercase, unlike the capitalized labels of importTypes. An empty array
        // would leave the sentence without an ending.
        label: ({importedTypes}) => `Importado como ${importedTypes.join(' y ')}`,
        chooseOptionBelow: 'Elige una opción:',
        confirmTitle: 'Vamos a comprobarlo',
        // The field label stands in quotes, so it keeps its capital and needs no article that
        // agrees with it. "ID interno" gives: Rellena el campo "ID interno". This way one text
        // serves the fields of segments and lists alike.
        requiredFieldError: ({fieldName}) => `Rellena el campo "${fieldName}"`,
        customSegments: {
            title: 'Segmentos/registros personalizados',
            addText: 'Añadir segmento/registro personalizado',
            recordTitle: 'Segmento/registro personalizado',
            emptyTitle: 'No hay segmentos ni registros personalizados',
            emptySubtitle: 'Añade uno y sus valores llegarán a tu espacio de trabajo en la próxima sincronización.',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: 'Ver instrucciones detalladas',
            helpText: ' para importar segmentos y registros personalizados.',
            removeTitle: 'Quitar segmento/registro personalizado',
            removePrompt: '¿Seguro que quieres quitar este segmento/registro personalizado? Sus valores dejarán de importarse.',
            fields: {segmentName: 'Nombre', internalID: 'ID interno', scriptID: 'ID del script', mapping: 'Se muestra como'},
            addForm: {
                segmentRecordType: '¿Quieres añadir un segmento personalizado o un registro personalizado?',
                segmentType: 'Tipo',
                segmentTitle: 'Segmento personalizado',
                recordTitle: 'Registro personalizado',
                customSegmentNameTitle: '¿Cómo se llama el segmento personalizado?',
                customRecordNameTitle: '¿Cómo se llama el registro personalizado?',
                customSegmentNameHelp: 'Lo encuentras en NetSuite en *Personalización > Enlaces, registros y campos > Segmentos personalizados*.',
                customRecordNameHelp: 'Lo encuentras introduciendo *Transaction Column Field* en la búsqueda global de NetSuite.',
                customSegmentInternalIDTitle: '¿Cuál es el ID interno?',
                customRecordInternalIDTitle: '¿Cuál es el ID interno?',
                customSegmentInternalIDHelp:
                    'Activa los ID internos en NetSuite en *Inicio > Establecer preferencias > Mostrar ID interno*. Después, el ID aparece en la lista de segmentos personalizados.',
                customRecordInternalIDHelp:
                    'Introduce "Transaction Line Fields" en la búsqueda global de NetSuite y abre el registro personalizado. Su ID interno está a la izquierda.',
                customSegmentScriptIDTitle: '¿Cuál es el ID del script?',
                customRecordScriptIDTitle: '¿Cuál es el ID de la columna de transacción?',
                customSegmentScriptIDHelp: `Abre el segmento personalizado en NetSuite.

Para *etiquetas*, usa el *ID de campo* de *Aplicación y origen > Columnas de transacción*. Para *campos de informe*, usa el de *Transacciones*.`,
                customRecordScriptIDHelp: 'Abre el registro personalizado en NetSuite en *Transaction Line Fields*. Su ID empieza por "custcol".',
                customSegmentMappingTitle: '¿Cómo debe mostrarse este segmento personalizado en Ledgerra?',
                customRecordMappingTitle: '¿Cómo debe mostrarse este registro personalizado en Ledgerra?',
            },
            errors: {
                // Segments and records are named together, because they share one list and a value
                // has to be unique across both. fieldName should be the visible label, such as "ID
                // del script", so that the user can tell which answer to change.
                uniqueFieldError: ({fieldName}) => `Ya existe un segmento o registro personalizado con el mismo valor en "${fieldName}"`,
            },
        },
        customLists: {
            title: 'Listas personalizadas',
            addText: 'Añadir lista personalizada',
            recordTitle: 'Lista personalizada',
            emptyTitle: 'No hay listas personalizadas',
            emptySubtitle: 'Añade una y sus valores llegarán a tu espacio de trabajo en la próxima sincronización.',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: 'Ver instrucciones detalladas',
            helpText: ' para importar listas personalizadas.',
            removeTitle: 'Quitar lista personalizada',
            removePrompt: '¿Seguro que quieres quitar esta lista personalizada? Sus valores dejarán de importarse.',
            fields: {listName: 'Nombre', internalID: 'ID interno', transactionFieldID: 'ID del campo de transacción', mapping: 'Se muestra como'},
            addForm: {
                listNameTitle: 'Elige una lista personalizada',
                noListsFound: 'No se han encontrado listas personalizadas',
                noListsFoundDescription: 'Añade la lista en NetSuite y sincroniza de nuevo la conexión.',
                transactionFieldIDTitle: '¿Cuál es el ID del campo de transacción?',
                transactionFieldIDHelp: `Introduce "Transaction Line Fields" en la búsqueda global de NetSuite y abre el campo que usa la lista.

Su ID está a la izquierda y empieza por "custcol".`,
                mappingTitle: '¿Cómo debe mostrarse esta lista personalizada en Ledgerra?',
            },
        },
    },
};
