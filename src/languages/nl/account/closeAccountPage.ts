/*
 * Supplies the Dutch texts for closing an account: the warning, the confirmation by typing the
 * login, and the reasons why it can't be closed yet. The reasons about money take an amount that
 * must already be formatted.
 */
import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'Je account voorgoed sluiten?',
    // Shows login unchanged, because enterYourDefaultContactMethod asks the user to type it just
    // as it stands here.
    aboutToClose: ({login}) => `Je staat op het punt het account ${login} te sluiten.`,
    closeAccount: 'Account sluiten',
    consequences: 'Dit kan niet ongedaan worden gemaakt. Je verliest je chats, uitgaven en werkruimtes.',
    defaultContactMethod: 'Je e-mailadres of telefoonnummer',
    enterYourDefaultContactMethod: 'Typ je e-mailadres of telefoonnummer zoals het hierboven staat.',
    offline: 'Je kunt een account alleen sluiten als je verbinding hebt.',
    reason: 'Waarom ga je weg? (optioneel)',
    inWallet: ({amount}) => `Er staat nog ${amount} in je wallet. Maak dat eerst over naar je bankrekening.`,
    // Here name is the workspace that would be left without an admin.
    onlyYouRun: ({name}) => `Niemand anders kan ${name} beheren. Maak daar eerst iemand anders beheerder of verwijder de werkruimte.`,
    owedByYou: ({amount}) => `Je moet nog ${amount} betalen.`,
    owedToYou: ({amount}) => `Je hebt ${amount} nog niet ontvangen.`,
    // Differs from owedByYou in naming the subscription as the source of the debt.
    unpaidBill: ({amount}) => `Je moet nog ${amount} betalen voor je abonnement.`,
    waitingForYou: ({amount}) => `Er staat ${amount} voor je klaar. Voeg eerst een bankrekening toe of schakel je wallet in om het te ontvangen.`,
};
