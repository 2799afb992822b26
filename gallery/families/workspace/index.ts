import type {Family} from '../../types';
import {workspaceRows} from './WorkspaceRows';

export const workspaceFamilies: readonly Family[] = [workspaceRows];
