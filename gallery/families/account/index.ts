import type {Family} from '../../types';
import {profileParts} from './ProfileParts';
import {subscriptionParts} from './SubscriptionParts';

export const accountFamilies: readonly Family[] = [profileParts, subscriptionParts];
