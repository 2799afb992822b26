/*
 * Supplies the Spanish texts for setting up Sage Intacct, choosing what to import from it and
 * managing user-defined dimensions. Each mapping constant has two wordings: mappingNames holds
 * capitalized labels that stand alone, and mappingTitle returns lowercase names for use inside a
 * sentence. toggleImportTitle is written for the lowercase form, because it picks the Spanish
 * article from the first word of the title it receives.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Configuración de Sage Intacct',
    prerequisitesTitle: 'Antes de conectar...',
    downloadLedgerraPackage: 'Descarga el paquete de Ledgerra para Sage Intacct',
    followSteps: 'Sigue los pasos de nuestra guía para conectar con Sage Intacct',
    enterCredentials: 'Introduce tus credenciales de Sage Intacct',
    entity: 'Entidad',
    entityDescription: 'Elige la entidad con cuya contabilidad trabaja tu espacio de trabajo.',
    mappingNames: {
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS]: 'Departamentos',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES]: 'Clases',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS]: 'Lugares',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS]: 'Clientes',
        [CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS]: 'Proyectos (empleos)',
    },
    noTaxSolutions: 'No se han encontrado soluciones fiscales',
    noTaxSolutionsDescription: 'Añade una solución fiscal en Sage Intacct y sincroniza de nuevo la conexión.',
    noDimensionsDescription: 'Las dimensiones que tu empresa ha definido en Sage Intacct se pueden seleccionar en gastos e informes.',
    employeeDefault: 'Valor predeterminado del empleado en Sage Intacct',
    employeeDefaultDescription: 'Si el empleado tiene un departamento predeterminado en Sage Intacct, se aplicará a sus gastos.',
    displayedAsTagDescription: 'El departamento se podrá seleccionar en cada gasto del informe de un empleado.',
    displayedAsReportFieldDescription: 'El departamento seleccionado se aplicará a todos los gastos del informe de un empleado.',
    // The pattern is anchored and case-sensitive, and it lists the feminine titles that
    // mappingTitle can return. "clases" gives "las clases", while "departamentos" doesn't match
    // and gives "los departamentos". The capitalized "Clases" from mappingNames wouldn't match
    // either and would get the wrong article, so pass the lowercase form. A new feminine title has
    // to be added to the pattern as well.
    toggleImportTitle: ({mappingTitle}) =>
        html`Elige cómo gestionar ${/^(clases|asignaciones)/.test(mappingTitle) ? 'las' : 'los'} <strong>${mappingTitle}</strong> de Sage Intacct en Ledgerra.`,
    expenseTypes: 'Tipos de gastos',
    expenseTypesDescription: 'Tus tipos de gastos de Sage Intacct se importarán a Ledgerra como categorías.',
    accountTypesDescription: 'Tu plan de cuentas de Sage Intacct se importará a Ledgerra como categorías.',
    importTaxDescription: 'Importa la tasa del impuesto sobre compras de Sage Intacct.',
    userDefinedDimensions: 'Dimensiones definidas por el usuario',
    addUserDefinedDimension: 'Añadir dimensión definida por el usuario',
    integrationName: 'Nombre de la integración',
    dimensionExists: 'Ya existe una dimensión con este nombre.',
    removeDimension: 'Quitar dimensión definida por el usuario',
    removeDimensionPrompt: '¿Seguro que quieres quitar esta dimensión definida por el usuario?',
    userDefinedDimension: 'Dimensión definida por el usuario',
    addAUserDefinedDimension: 'Añadir una dimensión definida por el usuario',
    detailedInstructionsLink: 'Ver instrucciones detalladas',
    detailedInstructionsRestOfSentence: ' para añadir dimensiones definidas por el usuario.',
    // Returns a set of plural forms instead of a finished text. The form for one is a fixed string
    // with its number written in, and the other form is a function that receives the count.
    userDimensionsAdded: () => ({one: '1 UDD añadido', other: (count) => `${count} UDDs añadido`}),
    // A mapping without a case of its own becomes "asignaciones", a feminine noun, which is why
    // the pattern in toggleImportTitle names it next to "clases". Change the two together, or the
    // article no longer agrees.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.DEPARTMENTS:
                return 'departamentos';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CLASSES:
                return 'clases';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.LOCATIONS:
                return 'lugares';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.CUSTOMERS:
                return 'clientes';
            case CONST.SAGE_INTACCT_CONFIG.MAPPINGS.PROJECTS:
                return 'proyectos (empleos)';
            default:
                return 'asignaciones';
        }
    },
};
