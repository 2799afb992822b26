import {setUpTestWorld} from '../testWorld';
import {testConfirmations} from './testConfirmations';
import {loadWorkflowActions} from './workflowActions';
import {listWorkflowWays} from './workflowWays';

const world = setUpTestWorld(loadWorkflowActions);

testConfirmations(world, listWorkflowWays(world));
