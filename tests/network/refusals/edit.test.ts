/*
 * Runs the refusal table over the listed ways to edit, without those lacking `errors`.
 */
import {listEditWays, loadEditActions} from '../money/editWays';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(loadEditActions);

testRefusals(
    world,
    listEditWays(world).filter(({errors}) => errors),
);
