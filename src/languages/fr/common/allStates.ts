/*
 * Builds the table of states with French names by starting from the shared list and replacing the
 * entries whose name differs in French.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread must stay first, because later keys win; placed last, it would bring the shared names
 * back. Each override replaces a whole entry, which is why stateISO is repeated.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    CA: {stateISO: 'CA', stateName: 'Californie'},
    DC: {stateISO: 'DC', stateName: 'District de Columbia'},
    FL: {stateISO: 'FL', stateName: 'Floride'},
    GA: {stateISO: 'GA', stateName: 'Géorgie'},
    HI: {stateISO: 'HI', stateName: 'Hawaï'},
    LA: {stateISO: 'LA', stateName: 'Louisiane'},
    NC: {stateISO: 'NC', stateName: 'Caroline du Nord'},
    ND: {stateISO: 'ND', stateName: 'Dakota du Nord'},
    NM: {stateISO: 'NM', stateName: 'Nouveau-Mexique'},
    PA: {stateISO: 'PA', stateName: 'Pennsylvanie'},
    PR: {stateISO: 'PR', stateName: 'Porto Rico'},
    SC: {stateISO: 'SC', stateName: 'Caroline du Sud'},
    SD: {stateISO: 'SD', stateName: 'Dakota du Sud'},
    VA: {stateISO: 'VA', stateName: 'Virginie'},
    WV: {stateISO: 'WV', stateName: 'Virginie-Occidentale'},
};
