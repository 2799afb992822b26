/*
 * Labels the profile in Spanish, split into a public part and a part for its owner alone. The two
 * name texts explain their difference: the display name appears in chats and expenses, while the
 * legal name follows an identity document and serves travel bookings and cards.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: 'Público',
    publicSubtitle: 'Todo el mundo puede ver esto.',
    private: 'Privado',
    privateSubtitle: 'Solo tú puedes ver esto.',
    displayName: 'Nombre visible',
    displayNameText: 'Tu nombre tal como lo ve todo el mundo en los chats y en los gastos.',
    firstName: 'Nombre',
    lastName: 'Apellidos',
    legalName: 'Nombre legal',
    legalNameText: 'Tu nombre tal como aparece en tu pasaporte o documento de identidad. Se usa en las reservas de viajes y en las tarjetas.',
    pronouns: 'Pronombres',
    pronounsText: 'Aparecen junto a tu nombre. Pulsa los marcados para no mostrar ninguno.',
    birthdayInFuture: 'La fecha de nacimiento no puede ser futura.',
};
