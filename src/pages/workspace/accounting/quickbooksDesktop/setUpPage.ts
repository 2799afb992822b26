import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';

const {ACCESS_VARIANTS, MORE_FEATURES} = CONST.POLICY;

/** A page for admins who want to connect QuickBooks Desktop. It needs no connection yet. */
export const setUpPage = (Page: ComponentType<WorkspacePageProps>) =>
    withWorkspace(Page, {access: [ACCESS_VARIANTS.VORRANT, ACCESS_VARIANTS.ADMIN], feature: MORE_FEATURES.ARE_CONNECTIONS_ENABLED});
