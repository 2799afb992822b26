import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;
export const spreadsheet: TranslationTable['spreadsheet'] = {
    chooseColumns: () => ({
        one: 'El archivo tiene una fila. Comprueba qué contiene cada columna.',
        other: (count) => `El archivo tiene ${count.toLocaleString('es')} filas. Comprueba qué contiene cada columna.`,
    }),
    chooseSpreadsheet: '<muted-text>Elige un archivo con una fila por entrada.</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>Elige un archivo con una columna por nivel. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Mira cómo debe ser</a>.</muted-text>`,
    columnName: ({name}) => `Columna ${name}`,
    columns: {
        amount: 'Importe',
        approvesTo: 'Reenvía a',
        destination: 'Destino',
        enabled: 'Habilitado',
        ignored: 'Ignorar esta columna',
        submitsTo: 'Envía a',
    },
    containsHeader: 'La primera fila contiene los títulos',
    downloadCSV: 'Descargar CSV',
    dragAndDrop: '<muted-text>Suelta aquí un archivo con una fila por entrada o elígelo abajo.</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>Suelta aquí un archivo con una columna por nivel o elígelo abajo. <a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">Mira cómo debe ser</a>.</muted-text>`,
    emptyMappedField: ({fieldName, row}) => `¡Vaya! El campo "${fieldName}" está vacío en la fila ${row}. Rellénalo e inténtalo de nuevo.`,
    emptySheet: 'La primera hoja de este archivo está vacía. Elige un archivo que tenga texto en ella.',
    encoding: '¿Algunas letras se ven mal? Elige dónde se escribió el archivo.',
    encodings: {central: 'Europa central', chinese: 'China', japanese: 'Japón', mac: 'Programas antiguos de Mac', western: 'Europa occidental, América'},
    fieldNotMapped: ({fieldName}) => `¡Vaya! No has asignado un campo obligatorio ("${fieldName}"). Revísalo e inténtalo de nuevo.`,
    formula: ({row}) => `La fila ${row} contiene una fórmula sin resultado. Abre el archivo en un programa de hojas de cálculo, guárdalo y elígelo de nuevo.`,
    import: 'Importar hoja de cálculo',
    importCategoriesSuccessfulDescription: ({categories}) => (categories === 1 ? 'Se ha añadido 1 categoría.' : `Se han añadido ${categories} categorías.`),
    importFailedDescription: 'Comprueba que todos los campos estén bien rellenados e inténtalo de nuevo. Si el problema persiste, escribe a Dovetta.',
    importFailedTitle: 'Error al importar',
    importMultiLevelTagsSuccessfulDescription: 'Se han añadido etiquetas multinivel.',
    importPerDiemRates: 'Importar tasas de per diem',
    importPerDiemRatesSuccessfulDescription: ({rates}) => (rates === 1 ? 'Se ha añadido 1 tasa de per diem.' : `Se han añadido ${rates} tasas de per diem.`),
    importRows: () => ({one: 'Importar 1 fila', other: (count) => `Importar ${count.toLocaleString('es')} filas`}),
    importSpreadsheet: 'Importar hoja de cálculo',
    importSpreadsheetLibraryError: 'No se ha podido cargar el lector de hojas de cálculo. Comprueba tu conexión a internet e inténtalo de nuevo.',
    importSuccessfulTitle: 'Importación completada',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? 'Se ha añadido 1 etiqueta.' : `Se han añadido ${tags} etiquetas.`),
    invalidFileMessage: 'No podemos leer este archivo. Comprueba que sea una hoja de cálculo con contenido e inténtalo de nuevo.',
    longRow: ({row}) => `La fila ${row} tiene más celdas que títulos. Escribe entre comillas los importes con coma decimal, como "28,50".`,
    neededColumns: ({columns}) => `Columnas necesarias: ${columns}.`,
    noAmount: ({amount, row}) => `La fila ${row} contiene "${amount}" como importe, pero no es un número. Escribe los importes así: 12,50.`,
    noCurrency: ({currency, row}) => `La fila ${row} contiene "${currency}" como moneda. Escribe sus tres letras, como en EUR.`,
    noLogin: ({login, row}) => `La fila ${row} contiene "${login}", que no es una dirección de correo ni un número de teléfono con su prefijo de país.`,
    noRole: ({role, row}) => `La fila ${row} contiene "${role}" como rol. Escribe "Administrador", "Auditor" o "Miembro".`,
    noRows: 'No hay nada debajo de los títulos. Elige un archivo con más filas o indica que la primera no contiene títulos.',
    noYesOrNo: ({row, value}) => `La fila ${row} contiene "${value}" donde se activa o desactiva el elemento. Escribe "Sí" o "No".`,
    severalCurrencies: ({currency, destination, row}) =>
        `La fila ${row} indica ${currency} para "${destination}", que más arriba tiene otra moneda. Usa una sola moneda para cada destino.`,
    singleFieldMultipleColumns: ({fieldName}) => `¡Vaya! Has asignado un solo campo ("${fieldName}") a varias columnas. Revísalo e inténtalo de nuevo.`,
    sizeNotMet: 'Este archivo está vacío. Elige otro.',
    textNeeded: 'Las etiquetas de varios niveles se importan de un archivo de texto. Guarda tu hoja de cálculo como CSV y elige ese archivo.',
    tooLarge: 'Este archivo contiene mucho más de lo que necesita una lista. Guarda solo su primera hoja e inténtalo de nuevo.',
    tooManyRows: ({limit}) => `Este archivo tiene más de ${limit.toLocaleString('es')} filas. Divídelo en varios archivos.`,
    unclearAmount: ({amount, row}) =>
        `La fila ${row} contiene "${amount}", que puede significar dos importes distintos. Escríbelo con dos decimales, así: 1234,00.`,
    upload: 'Subir una hoja de cálculo',
    importMemberConfirmation: () => ({
        one: 'Confirma los detalles del nuevo miembro del espacio de trabajo que se añadirá con esta carga. Los miembros existentes no recibirán cambios de rol ni mensajes de invitación.',
        other: (count) =>
            `Confirma los detalles de los ${count} nuevos miembros del espacio de trabajo que se añadirán con esta carga. Los miembros existentes no recibirán cambios de rol ni mensajes de invitación.`,
    }),
    importMembersSuccessfulDescription: ({added, updated}) => {
        if (!added && !updated) {
            return 'No se han añadido ni actualizado miembros.';
        }
        if (added && updated) {
            const [addedEnding, updatedEnding] = [added > 1 ? 's' : '', updated > 1 ? 's' : ''];
            return `${added} miembro${addedEnding} añadido${addedEnding}, ${updated} miembro${updatedEnding} actualizado${updatedEnding}.`;
        }
        if (updated) {
            return updated > 1 ? `${updated} miembros han sido actualizados.` : '1 miembro ha sido actualizado.';
        }
        return added > 1 ? `Se han agregado ${added} miembros` : 'Se ha agregado 1 miembro.';
    },
};
