/*
 * Saves one custom field of one member: it compares the value with the stored one, changes the
 * member's entry on the device and sends a command that names that member alone.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {tellOfRefusal} from '@/libs/actions/settings/buildFieldUpdates';
import {inMember} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';

/** Changes one of the two fields that a workspace has about each member. Saving what is stored sends nothing. */
export function updateMemberCustomField(policyID: string, login: string, kind: keyof typeof CONST.CUSTOM_FIELD_KEYS, value: string): void {
    const field = CONST.CUSTOM_FIELD_KEYS[kind];
    // A field that isn't stored counts as empty text, so clearing it again sends nothing.
    if (value === (getPolicy(policyID)?.employeeList?.[login]?.[field] ?? '')) {
        return;
    }
    // Both uses carry the new value. They differ in the mark, which is `UPDATE` while the command
    // waits and null once it is accepted.
    const place = (mark: typeof CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE | null) =>
        inMember(policyID, login)({[field]: value, pendingFields: {[field]: mark}});
    const lists = joinUpdateLists(
        takenBack(place(CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE), place(null)),
        tellOfRefusal((errors) => inMember(policyID, login)({}, {errors})),
    );
    // The command names the field by `kind`, the store by `field`.
    write(WRITE_COMMANDS.UPDATE_POLICY_MEMBERS_CUSTOM_FIELDS, {policyID, employees: JSON.stringify([{email: login, [kind]: value}])}, lists);
}
