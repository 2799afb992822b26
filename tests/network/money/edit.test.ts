/*
 * Runs the ways that listEditWays gives through testConfirmations on one world.
 */
import {setUpTestWorld} from '../testWorld';
import {listEditWays, loadEditActions} from './editWays';
import {testConfirmations} from './testConfirmations';

const world = setUpTestWorld(loadEditActions);

testConfirmations(world, listEditWays(world));
