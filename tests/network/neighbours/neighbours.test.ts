/*
 * Plays three sittings in three ways, nine tests in one shared world, and compares what was found
 * with what was expected.
 */
import {setUpTestWorld} from '../testWorld';
import {ACCOUNTING} from './accountingRows';
import type {WithoutRow} from './needsRow';
import {OWN} from './ownRows';
import {loadActions, playRows, type Way} from './playRows';
import {WORKSPACE} from './workspaceRows';

const SITTINGS = {'a workspace': WORKSPACE, 'accounting systems': ACCOUNTING, 'one person': OWN};

/**
 * The final [0][number] takes the commands from a row's first element; they stay literal types as
 * long as the rows are declared const.
 */
type WithRow = (typeof SITTINGS)[keyof typeof SITTINGS]['rows'][number][0][number];

/** Doesn't compile while a command has neither a row nor a reason in `needsRow.ts`. */
({}) satisfies Record<WithoutRow<WithRow>, 'a row'>;

const world = setUpTestWorld(loadActions);

describe.each(Object.entries(SITTINGS))('%s', (_name, sitting) => {
    test.each<Way>(['one offline', 'other offline', 'every second refused'])('a change leaves what somebody else has changed beside it: %s', async (way) => {
        const {found, expected} = await playRows(world, sitting, way);
        expect(found).toEqual(expected);
    });
});
