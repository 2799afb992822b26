import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils';
import type {Maybe, Policy, PolicyRole} from '@/types';

const {ADMIN, AUDITOR, USER} = CONST.POLICY.ROLE;

type RoleChoice = {value: PolicyRole; label: string; description: string};

/** The roles that members of a workspace can have. Auditors come with the upper plan; one who is there already keeps the role. */
export function listRoleChoices(translate: Translate, policy: Maybe<Policy>, presentRole?: PolicyRole): RoleChoice[] {
    const choices: RoleChoice[] = [
        {value: ADMIN, label: translate('common.admin'), description: translate('workspace.people.roleDescription.admin')},
        {value: AUDITOR, label: translate('common.auditor'), description: translate('workspace.people.roleDescription.auditor')},
        {value: USER, label: translate('common.member'), description: translate('workspace.people.roleDescription.user')},
    ];
    return choices.filter(({value}) => value !== AUDITOR || presentRole === AUDITOR || isVorrantPolicy(policy));
}
