/*
 * Takes the shared list of states and replaces the entries whose Dutch name differs.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread has to come first, because later keys win; placed last, it would restore the shared
 * names.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    CA: {stateISO: 'CA', stateName: 'Californië'},
    HI: {stateISO: 'HI', stateName: 'Hawaï'},
    NC: {stateISO: 'NC', stateName: 'Noord-Carolina'},
    ND: {stateISO: 'ND', stateName: 'Noord-Dakota'},
    SC: {stateISO: 'SC', stateName: 'Zuid-Carolina'},
    SD: {stateISO: 'SD', stateName: 'Zuid-Dakota'},
};
