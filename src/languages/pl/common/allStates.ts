/*
 * Builds the Polish list of US states by laying translated entries over the shared list from the
 * constants. States whose Polish name differs are spelled out here, and the rest come through
 * unchanged.
 */
import {COMMON_CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The spread must stay first, because the later of two equal keys wins: NY ends as 'Nowy Jork',
 * while moving the spread down would restore the shared entry.
 */
export const allStates: TranslationTable['allStates'] = {
    ...COMMON_CONST.STATES,
    CA: {stateISO: 'CA', stateName: 'Kalifornia'},
    CO: {stateISO: 'CO', stateName: 'Kolorado'},
    DC: {stateISO: 'DC', stateName: 'Dystrykt Kolumbii'},
    FL: {stateISO: 'FL', stateName: 'Floryda'},
    HI: {stateISO: 'HI', stateName: 'Hawaje'},
    LA: {stateISO: 'LA', stateName: 'Luizjana'},
    NC: {stateISO: 'NC', stateName: 'Karolina Północna'},
    ND: {stateISO: 'ND', stateName: 'Dakota Północna'},
    NM: {stateISO: 'NM', stateName: 'Nowy Meksyk'},
    NY: {stateISO: 'NY', stateName: 'Nowy Jork'},
    PA: {stateISO: 'PA', stateName: 'Pensylwania'},
    PR: {stateISO: 'PR', stateName: 'Portoryko'},
    SC: {stateISO: 'SC', stateName: 'Karolina Południowa'},
    SD: {stateISO: 'SD', stateName: 'Dakota Południowa'},
    TX: {stateISO: 'TX', stateName: 'Teksas'},
    VA: {stateISO: 'VA', stateName: 'Wirginia'},
    WA: {stateISO: 'WA', stateName: 'Waszyngton'},
    WV: {stateISO: 'WV', stateName: 'Wirginia Zachodnia'},
};
