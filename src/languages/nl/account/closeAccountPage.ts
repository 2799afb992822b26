import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Je account voorgoed sluiten?',
    aboutToClose: ({login}) => `Je staat op het punt het account ${login} te sluiten.`,
    closeAccount: 'Account sluiten',
    consequences: 'Dit kan niet ongedaan worden gemaakt. Je verliest je chats, uitgaven en werkruimtes.',
    defaultContactMethod: 'Je e-mailadres of telefoonnummer',
    enterYourDefaultContactMethod: 'Typ je e-mailadres of telefoonnummer zoals het hierboven staat.',
    offline: 'Je kunt een account alleen sluiten als je verbinding hebt.',
    reason: 'Waarom ga je weg? (optioneel)',
};
