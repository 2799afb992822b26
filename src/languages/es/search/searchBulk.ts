/*
 * Spanish texts for acting on many search results at once: exporting, deleting and paying them,
 * and arranging the table's columns. Counts and positions come from the caller; nothing here works
 * them out.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: 'Esto necesita conexión. Tu selección se conserva, así que puedes intentarlo de nuevo cuando vuelvas a estar en línea.',
    exportAllTitle: 'Exportar todos los elementos coincidentes',
    exportAllPrompt: 'Es más de lo que se puede descargar aquí. Dovetta puede enviarte el archivo por chat.',
    exportAllConfirm: 'Enviarme el archivo',
    // Returns both plural forms and leaves the choice to the caller. The count is already written
    // into the second form: 4 gives "estos 4 gastos", while the singular says "este gasto" without
    // a number.
    deleteConfirmation: ({count}) => ({
        one: '¿Seguro que quieres eliminar este gasto?',
        other: `¿Seguro que quieres eliminar estos ${count} gastos?`,
    }),
    payApart: {
        title: 'Paga estos informes espacio por espacio',
        prompt: 'Pertenecen a espacios de trabajo diferentes y aún no has pagado en cada uno de ellos. Selecciona los informes de uno y elige cómo pagar. Después podrás pagarlos todos juntos.',
    },
    payWays: {
        elsewhere: 'Marcar como pagado',
        businessAccount: 'Cuenta bancaria de empresa',
        personalAccount: 'Cuenta personal',
    },
    columns: {
        explanation: 'Elige qué muestra la tabla. Arrastra una columna, o pulsa Alt y una flecha, para moverla.',
        reset: 'Restablecer las columnas habituales',
        required: 'Siempre visible',
        avatar: 'Foto',
        // Tells where a column stands after a move. The position is printed as passed, so it has
        // to count from 1: the second of five reads "es ahora la columna 2 de 5".
        moved: ({column, position, total}) => `${column} es ahora la columna ${position} de ${total}`,
    },
};
