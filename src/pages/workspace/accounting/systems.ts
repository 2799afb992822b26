import {netsuite} from './netsuite/system';
import {quickbooksDesktop} from './quickbooksDesktop/system';
import {quickbooksOnline} from './quickbooksOnline/system';
import {sageIntacct} from './sageIntacct/system';
import type {AccountingSystem} from './types';
import {xero} from './xero/system';

/** In the order in which they are offered. */
export const SYSTEMS: readonly AccountingSystem[] = [quickbooksOnline, xero, netsuite, sageIntacct, quickbooksDesktop];

/** A link can name any system. */
export const findSystem = (name: string | undefined): AccountingSystem | undefined => SYSTEMS.find((system) => system.name === name);
