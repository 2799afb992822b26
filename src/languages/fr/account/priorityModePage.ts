/*
 * French texts for the priority mode, which decides whether the inbox shows all chats, newest
 * first, or a reduced list sorted by name. The notice explains why a user with many chats now sees
 * fewer. Its menu path repeats the priorityMode label, so the two must change together.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: 'Mode de priorité',
    explainerText: 'Choisissez si votre boîte de réception affiche toutes les discussions ou seulement celles qui vous attendent.',
    priorityModes: {
        default: {label: 'Plus récentes', description: 'Toutes les discussions, les plus récentes d’abord'},
        gsd: {label: 'Concentration', description: 'Seulement les discussions non lues et épinglées, par nom'},
    },
    notice: {
        title: 'Bienvenue dans le mode Concentration',
        prompt: 'Vous avez beaucoup de discussions : votre boîte de réception n’affiche donc plus que celles qui sont non lues, épinglées ou en attente de votre part. Vous pouvez changer cela à tout moment dans Compte > Préférences > Mode de priorité.',
    },
};
