/*
 * Joins the command lists of the neighbouring modules into a single flat list, so that whoever
 * registers the workspace commands needs one import. It holds no logic or state of its own.
 */
import {categoryCommands} from './categories';
import {deletionCommands} from './deletion';
import {duplicationCommands} from './duplication';
import {featureCommands} from './features';
import {joinableCommands} from './joinable';
import {joiningCommands} from './joining';
import {memberSheetCommands} from './memberSheets';
import {memberCommands} from './members';
import {ownershipCommands} from './ownership';
import {partnerCommands} from './partners';
import {planCommands} from './plans';
import {profileCommands} from './profile';
import {rateCommands} from './rates';
import {reportFieldCommands} from './reportFields';
import {ruleCommands} from './rules';
import {tagCommands} from './tags';
import {taxDefaultCommands} from './taxDefaults';
import {taxCommands} from './taxes';
import {workflowCommands} from './workflows';
import {workspaceCommands} from './workspaces';

/**
 * Spreading keeps the list flat and lets its type cover the commands of each module. A command
 * added to one of these lists is included by itself, while a new module has to be imported and
 * spread here.
 */
export const WORKSPACE_COMMANDS = [
    ...workspaceCommands,
    ...profileCommands,
    ...duplicationCommands,
    ...deletionCommands,
    ...joinableCommands,
    ...joiningCommands,
    ...memberCommands,
    ...planCommands,
    ...ownershipCommands,
    ...memberSheetCommands,
    ...featureCommands,
    ...ruleCommands,
    ...workflowCommands,
    ...reportFieldCommands,
    ...rateCommands,
    ...partnerCommands,
    ...taxDefaultCommands,
    ...categoryCommands,
    ...tagCommands,
    ...taxCommands,
];
