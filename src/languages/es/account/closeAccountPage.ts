import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: '¿Cerrar tu cuenta para siempre?',
    aboutToClose: ({login}) => `Estás a punto de cerrar la cuenta ${login}.`,
    closeAccount: 'Cerrar cuenta',
    consequences: 'Esto no se puede deshacer. Perderás tus chats, gastos y espacios de trabajo.',
    defaultContactMethod: 'Tu método de contacto predeterminado',
    enterYourDefaultContactMethod: 'Introduce tu método de contacto predeterminado para cerrar la cuenta.',
    offline: 'Solo se puede cerrar una cuenta con conexión.',
    reason: '¿Por qué te vas? (opcional)',
};
