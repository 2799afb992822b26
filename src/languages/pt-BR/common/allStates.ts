/*
 * Builds the table of states from the shared constants and replaces the names that differ in
 * Portuguese. States without an entry here keep their shared name. A replaced key keeps its place
 * from the shared table, so the order does not follow the Portuguese names.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread must come first, because later keys win. An entry replaces the whole object, which is
 * why the code is repeated beside the name.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    AK: {stateISO: 'AK', stateName: 'Alasca'},
    CA: {stateISO: 'CA', stateName: 'Califórnia'},
    DC: {stateISO: 'DC', stateName: 'Distrito de Colúmbia'},
    FL: {stateISO: 'FL', stateName: 'Flórida'},
    GA: {stateISO: 'GA', stateName: 'Geórgia'},
    HI: {stateISO: 'HI', stateName: 'Havaí'},
    LA: {stateISO: 'LA', stateName: 'Luisiana'},
    NC: {stateISO: 'NC', stateName: 'Carolina do Norte'},
    ND: {stateISO: 'ND', stateName: 'Dakota do Norte'},
    NJ: {stateISO: 'NJ', stateName: 'Nova Jersey'},
    NM: {stateISO: 'NM', stateName: 'Novo México'},
    NY: {stateISO: 'NY', stateName: 'Nova York'},
    PA: {stateISO: 'PA', stateName: 'Pensilvânia'},
    PR: {stateISO: 'PR', stateName: 'Porto Rico'},
    SC: {stateISO: 'SC', stateName: 'Carolina do Sul'},
    SD: {stateISO: 'SD', stateName: 'Dakota do Sul'},
    VA: {stateISO: 'VA', stateName: 'Virgínia'},
    WV: {stateISO: 'WV', stateName: 'Virgínia Ocidental'},
};
