import {CONST} from '@/CONST';
import type {DelegateRole} from '@/types';

export type DelegatePageProps = {route: {params: {login: string; role?: string; backTo?: string}}};

const {ALL, SUBMITTER} = CONST.DELEGATE_ROLE;

export const DELEGATE_ROLES = [ALL, SUBMITTER] as const;

/** Addresses are typed by people too. The lesser right is the safe one. */
export const readRole = (role: string | undefined): DelegateRole => (role === ALL ? ALL : SUBMITTER);
