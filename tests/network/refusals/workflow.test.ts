/*
 * Runs each listed workflow action through the refusal checks, on a world loaded with those
 * actions.
 */
import {loadWorkflowActions} from '../money/workflowActions';
import {listWorkflowWays} from '../money/workflowWays';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

const world = setUpTestWorld(loadWorkflowActions);

testRefusals(world, listWorkflowWays(world));
