import type {Command} from '../command';
import {domainSettingCommands} from './settings';
import {verificationCommands} from './verification';

export const DOMAINS_COMMANDS: readonly Command[] = [...verificationCommands, ...domainSettingCommands];
