/*
 * Brazilian Portuguese wording for the profile page, split into what everyone sees and what stays
 * private. The display name and the legal name have separate explanations because the second is
 * used for travel bookings and cards.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: 'Público',
    publicSubtitle: 'Todos podem ver isto.',
    private: 'Privado',
    privateSubtitle: 'Só você pode ver isto.',
    displayName: 'Nome de exibição',
    displayNameText: 'Seu nome como todos o veem em chats e despesas.',
    firstName: 'Nome',
    lastName: 'Sobrenome',
    legalName: 'Nome legal',
    legalNameText: 'Seu nome como está no passaporte ou documento de identidade. Reservas de viagem e cartões o usam.',
    pronouns: 'Pronomes',
    pronounsText: 'Eles aparecem ao lado do seu nome. Pressione os marcados para não mostrar nenhum.',
    birthdayInFuture: 'A data de nascimento não pode estar no futuro.',
};
