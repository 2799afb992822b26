/*
 * Greets users who have no workspace yet in Dutch, with a button text to create one and three
 * short examples of what it offers, plus wording for when no workspace is found.
 */
import type {TranslationTable} from '../../../types';

export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Je hebt geen werkruimtes',
    subtitle: 'Houd bonnen bij, betaal uitgaven terug, beheer reizen, verstuur facturen en meer.',
    createAWorkspaceCTA: 'Aan de slag',
    features: {
        trackAndCollect: 'Bonnen bijhouden en verzamelen',
        reimbursements: 'Medewerkers terugbetalen',
        companyCards: 'Bedrijfskaarten beheren',
    },
    notFound: 'Geen werkruimte gevonden',
    description: 'In ruimtes kun je goed overleggen en samenwerken met meerdere mensen. Maak een werkruimte of neem deel aan een werkruimte om te beginnen',
};
