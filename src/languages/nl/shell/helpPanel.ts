/*
 * Dutch texts for a help panel, with a section each for the inbox, reports, workspaces and the
 * account. The sections share one shape: a title, an intro and three tips under first, second and
 * third. The tips are full sentences that name things elsewhere in the app, such as the green and
 * red dots, the plus button, and the settings under Beveiliging and Voorkeuren.
 */
import type {TranslationTable} from '../../types';

/**
 * When a button, menu or status colour changes in the app, the tip that names it has to change
 * too, since the types do not tie these sentences to the interface.
 */
export const helpPanel: TranslationTable['helpPanel'] = {
    title: 'Help',
    openHelp: 'Help openen',
    exploreDocs: 'Helpartikelen bekijken',
    chatWithDovetta: 'Chatten met Dovetta',
    inbox: {
        title: 'Inbox',
        intro: 'Alle chats, uitgaven en taken die jou nodig hebben, komen hier samen.',
        first: 'Een groene stip betekent dat er iets op je wacht. Een rode stip betekent dat er iets moet worden opgelost.',
        second: 'Maak een chat vast om die bovenaan te houden, wat er in de andere ook gebeurt.',
        third: 'Start een chat, uitgave of taak met de plusknop.',
    },
    reports: {
        title: 'Rapporten',
        intro: 'Vind elke uitgave, elk rapport en elke chat die je kunt zien.',
        first: 'Kies aan de zijkant wat je zoekt en verfijn het met filters.',
        second: 'Sla een zoekopdracht op die je vaak nodig hebt. Die blijft in de lijst bij de andere staan.',
        third: 'Selecteer meerdere rijen om ze in één keer goed te keuren, te betalen of te exporteren.',
    },
    workspaces: {
        title: 'Werkruimtes',
        intro: 'Een werkruimte bevat de mensen, regels en het geld van een team.',
        first: 'Nodig leden uit via e-mailadres of telefoonnummer. Ze zien de werkruimte meteen.',
        second: 'Categorieën en tags vertellen je accountant waar elke uitgave voor was.',
        third: 'Schakel meer functies in als je ze nodig hebt. Ze verschijnen in het menu van de werkruimte.',
    },
    account: {
        title: 'Account',
        intro: 'Je profiel, je geld en hoe de app zich gedraagt.',
        first: 'Voeg meer contactmethoden toe, dan komen bonnen die je daarvandaan stuurt ook bij je aan.',
        second: 'Houd je account veilig met tweefactorauthenticatie onder Beveiliging.',
        third: 'Wijzig de taal en het thema onder Voorkeuren.',
    },
};
