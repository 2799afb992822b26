/*
 * Runs `isBetaEnabled` for one beta with different lists and configurations. A beta that is named
 * counts before the configuration is read, so an exclusion stops it only when it would come
 * through `ALL`.
 */
import {CONST} from '@/CONST';
import {Permissions} from './Permissions';

const {ALL, DEFAULT_ROOMS, ASAP_SUBMIT} = CONST.BETAS;

test.each([
    ['named', [DEFAULT_ROOMS], undefined, true],
    ['not named', [ASAP_SUBMIT], undefined, false],
    ['all betas', [ALL], undefined, true],
    ['all betas but this one only by name', [ALL], {explicitOnly: [DEFAULT_ROOMS]}, false],
    ['all betas without this one', [ALL], {exclusion: [DEFAULT_ROOMS]}, false],
    ['excluded and named', [ALL, DEFAULT_ROOMS], {exclusion: [DEFAULT_ROOMS]}, true],
    ['no list yet', undefined, undefined, false],
])('a beta with %s', (_name, betas, configuration, isEnabled) => {
    expect(Permissions.isBetaEnabled(DEFAULT_ROOMS, betas, configuration)).toBe(isEnabled);
});
