/*
 * Words the choice between a single list of tags and several levels, then the warnings and file
 * settings that go with an import.
 */
import type {TranslationTable} from '../../../types';

/**
 * The two warnings differ in timing: the clear texts say that the tags go before a file is chosen,
 * the replace texts that they go once the file has been imported. With GL codes switched on, each
 * level takes two columns, so a file with three levels needs six.
 */
export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: 'Hoe zijn je tags ingedeeld?',
    singleLevel: 'Eén lijst met tags',
    singleLevelDescription: 'Elke rij van het bestand is een tag. Een uitgave krijgt er één van.',
    multiLevel: 'Meerdere niveaus van tags',
    multiLevelDescription: 'Elke kolom van het bestand is een niveau. Een uitgave krijgt van elk niveau een tag.',
    clearTitle: 'De huidige tags verwijderen?',
    clearPrompt: 'Alle tags van deze werkruimte worden nu verwijderd, voordat je een bestand kiest. Misschien wil je ze eerst downloaden.',
    clearConfirm: 'Tags verwijderen en doorgaan',
    replaceTitle: 'De huidige tags vervangen?',
    replacePrompt: 'De niveaus en tags in je bestand vervangen alle huidige zodra het is geïmporteerd. Misschien wil je ze eerst downloaden.',
    download: 'De huidige tags downloaden',
    settingsTitle: 'Tagniveaus',
    containsHeader: 'De eerste rij bevat de namen van de niveaus',
    containsHeaderDescription: 'Zonder namen heten de niveaus Tag 1, Tag 2 enzovoort.',
    isIndependent: 'De niveaus zijn onafhankelijk van elkaar',
    isIndependentDescription: 'Schakel dit uit als de tags van een niveau alleen bij bepaalde tags van het vorige niveau horen.',
    isGLAdjacent: 'Naast elke tag staat een GL-code',
    isGLAdjacentDescription: 'Elk niveau neemt dan twee kolommen van het bestand in.',
};
