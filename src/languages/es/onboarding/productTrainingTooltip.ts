/*
 * Spanish texts for the hint bubbles that point people at parts of the app. The sentences carry
 * their own markup, a tooltip tag around the whole and strong around the key words, and some hold
 * a \n that fixes where the line breaks. The short tryItOut label is plain text and takes no tags.
 */
import type {TranslationTable} from '../../types';

export const productTrainingTooltip: TranslationTable['productTrainingTooltip'] = {
    dovettaLHNGBR: '<tooltip>¡Empieza <strong>aquí!</strong></tooltip>',
    saveSearchTooltip: '<tooltip>¡<strong>Cambia aquí el nombre</strong> de tus búsquedas guardadas!</tooltip>',
    accountSwitcher: '<tooltip>Accede aquí a tus <strong>cuentas como copiloto</strong></tooltip>',
    scanTestTooltip: {
        main: '<tooltip>¡<strong>Escanea nuestro recibo de prueba</strong> para ver cómo funciona!</tooltip>',
        manager: '<tooltip>¡Elige a nuestro <strong>gerente de prueba</strong> para probarlo!</tooltip>',
        confirmation: '<tooltip>Ahora, <strong>envía tu gasto</strong> y mira\ncómo ocurre la magia.</tooltip>',
        tryItOut: 'Pruébalo',
    },
    outstandingFilter: '<tooltip>Filtra los gastos que\n<strong>necesitan aprobación</strong></tooltip>',
    scanTestDriveTooltip: '<tooltip>Envía este recibo para\n<strong>completar la prueba.</strong></tooltip>',
};
