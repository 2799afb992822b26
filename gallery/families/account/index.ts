/*
 * Gathers the profile, subscription and trip families of this folder into one read-only list.
 */
import type {Family} from '../../types';
import {profileParts} from './ProfileParts';
import {subscriptionParts} from './SubscriptionParts';
import {trips} from './Trips';

export const accountFamilies: readonly Family[] = [profileParts, subscriptionParts, trips];
