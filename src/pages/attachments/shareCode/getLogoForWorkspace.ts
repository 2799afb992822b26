/*
 * Chooses the image that stands for a chat: the round logo unless the report is a chat of a known
 * workspace, then that workspace's own picture, or undefined without one.
 */
import type {ImageSourcePropType} from 'react-native';
import {CONST} from '@/CONST';
import type {Maybe, Policy, Report} from '@/types';

export const ROUND_LOGO = require('../../../../assets/images/ledgerra-logo-round-transparent.png') as ImageSourcePropType;

/** Nothing for the chat of a workspace that has no picture. */
export function getLogoForWorkspace(report: Maybe<Report>, policy: Maybe<Policy>): ImageSourcePropType | undefined {
    if (!policy?.id || report?.type !== CONST.REPORT.TYPE.CHAT) {
        return ROUND_LOGO;
    }
    return policy.avatarURL ? {uri: policy.avatarURL} : undefined;
}
