/*
 * Builds the Italian state table by copying the shared one and replacing some entries with Italian
 * names. The spread has to come first because later keys win; placed last, it would bring the
 * shared names back. Each replacement is a whole object, so it repeats stateISO as well.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    DC: {stateISO: 'DC', stateName: 'Distretto di Columbia'},
    NC: {stateISO: 'NC', stateName: 'Carolina del Nord'},
    ND: {stateISO: 'ND', stateName: 'Dakota del Nord'},
    NM: {stateISO: 'NM', stateName: 'Nuovo Messico'},
    PR: {stateISO: 'PR', stateName: 'Porto Rico'},
    SC: {stateISO: 'SC', stateName: 'Carolina del Sud'},
    SD: {stateISO: 'SD', stateName: 'Dakota del Sud'},
    WV: {stateISO: 'WV', stateName: 'Virginia Occidentale'},
};
