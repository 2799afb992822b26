import {CONST} from '@/CONST';

/** What the plan of a workspace of this type is called. */
export function getPlanTranslationKey(type: string | undefined) {
    return `workspace.planTypePage.planTypes.${type === CONST.POLICY.TYPE.CORPORATE ? 'corporate' : 'team'}.label` as const;
}
