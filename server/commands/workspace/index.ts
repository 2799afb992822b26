import {memberCommands} from './members';
import {workspaceCommands} from './workspaces';

export const WORKSPACE_COMMANDS = [...workspaceCommands, ...memberCommands];
