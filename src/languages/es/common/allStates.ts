/*
 * Starts from the shared table of states and replaces the entries whose Spanish name is given
 * here; states not listed keep their shared entry.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread has to stay first, because later keys win and the shared names would otherwise
 * overwrite the Spanish ones. Each override replaces the whole entry, so it must repeat stateISO.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    HI: {stateISO: 'HI', stateName: 'Hawái'},
    LA: {stateISO: 'LA', stateName: 'Luisiana'},
    MI: {stateISO: 'MI', stateName: 'Míchigan'},
    MO: {stateISO: 'MO', stateName: 'Misuri'},
    MS: {stateISO: 'MS', stateName: 'Misisipi'},
    NC: {stateISO: 'NC', stateName: 'Carolina del Norte'},
    ND: {stateISO: 'ND', stateName: 'Dakota del Norte'},
    NH: {stateISO: 'NH', stateName: 'Nuevo Hampshire'},
    NJ: {stateISO: 'NJ', stateName: 'Nueva Jersey'},
    NM: {stateISO: 'NM', stateName: 'Nuevo México'},
    NY: {stateISO: 'NY', stateName: 'Nueva York'},
    OR: {stateISO: 'OR', stateName: 'Oregón'},
    PA: {stateISO: 'PA', stateName: 'Pensilvania'},
    SC: {stateISO: 'SC', stateName: 'Carolina del Sur'},
    SD: {stateISO: 'SD', stateName: 'Dakota del Sur'},
    WV: {stateISO: 'WV', stateName: 'Virginia Occidental'},
    DC: {stateISO: 'DC', stateName: 'Distrito de Columbia'},
};
