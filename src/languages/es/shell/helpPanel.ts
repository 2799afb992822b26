/*
 * Spanish texts for the help panel: its general labels and a short guide to each main area of the
 * app. The four areas share one shape, a title, an intro and three tips named first, second and
 * third, so a change to that shape has to be made in all of them.
 */
import type {TranslationTable} from '../../types';

/**
 * The tips quote things seen elsewhere on screen, such as the green and red dots, the + button and
 * the names Seguridad and Preferencias. If one of those changes, the tip that mentions it must
 * change too, since it is ordinary text with no link to the label.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Ayuda',
    openHelp: 'Abrir la ayuda',
    exploreDocs: 'Explorar la ayuda',
    chatWithDovetta: 'Chatear con Dovetta',
    inbox: {
        title: 'Recibidos',
        intro: 'Aquí se reúnen todos los chats, gastos y tareas que te necesitan.',
        first: 'Un punto verde significa que algo te espera. Un punto rojo significa que hay algo que corregir.',
        second: 'Fija un chat para tenerlo siempre arriba, pase lo que pase en los demás.',
        third: 'Empieza un chat, un gasto o una tarea con el botón +.',
    },
    reports: {
        title: 'Informes',
        intro: 'Encuentra cualquier gasto, informe o chat que puedas ver.',
        first: 'Elige a un lado lo que buscas y después acótalo con filtros.',
        second: 'Guarda una búsqueda que necesites a menudo. Se queda en la lista con las demás.',
        third: 'Selecciona varias filas para aprobarlas, pagarlas o exportarlas de una vez.',
    },
    workspaces: {
        title: 'Espacios de trabajo',
        intro: 'Un espacio de trabajo reúne a las personas, las reglas y el dinero de un equipo.',
        first: 'Invita a miembros por correo electrónico o teléfono. Verán el espacio de trabajo al momento.',
        second: 'Las categorías y etiquetas le dicen a tu contador para qué fue cada gasto.',
        third: 'Activa más funciones cuando las necesites. Aparecerán en el menú del espacio de trabajo.',
    },
    account: {
        title: 'Cuenta',
        intro: 'Tu perfil, tu dinero y el comportamiento de la aplicación.',
        first: 'Añade más métodos de contacto y también te llegarán los recibos que envíes desde ellos.',
        second: 'Protege tu cuenta con la autenticación de dos factores en Seguridad.',
        third: 'Cambia el idioma y el tema en Preferencias.',
    },
};
