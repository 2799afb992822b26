/*
 * Gathers the six command lists for chats into one array, in the order in which they are spread
 * here.
 */
import {commentCommands} from './comments';
import {reportCommands} from './reports';
import {roomMemberCommands} from './roomMembers';
import {roomCommands} from './rooms';
import {taskCommands} from './tasks';
import {whisperCommands} from './whispers';

export const CHAT_COMMANDS = [...reportCommands, ...commentCommands, ...whisperCommands, ...roomCommands, ...roomMemberCommands, ...taskCommands];
