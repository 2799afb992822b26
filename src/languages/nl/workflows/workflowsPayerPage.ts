/*
 * Dutch texts for choosing the admin who pays approved reports, and the error when that change
 * fails.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'De bevoegde betaler kon niet worden gewijzigd. Probeer het opnieuw.',
    title: 'Bevoegde betaler',
    subtitle: 'Deze beheerder betaalt goedgekeurde rapporten vanaf de bankrekening van de werkruimte.',
};
