import type {TranslationTable} from '../../types';

export const reportActionCompose: TranslationTable['reportActionCompose'] = {
    addAttachment: 'Bijlage toevoegen',
    addReceipt: 'Bon toevoegen',
    dropToAttach: 'Neerzetten om bij te voegen',
    replaceReceipt: 'Bon vervangen',
    edited: '(bewerkt)',
    emoji: 'Emoji',
    localTime: ({user, time}) => `Het is ${time} voor ${user}`,
    sendAttachment: 'Bijlage versturen',
};
