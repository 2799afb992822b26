/*
 * Runs the four setters of the subscription record through the shared writer tests, pairing each
 * command with the call that sends it and the store path of its field error.
 */
import '../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {testWriters, type Writer} from '../../../tests/network/refusals/testWriters';
import {updateSubscriptionAddNewUsersAutomatically, updateSubscriptionAutoRenew, updateSubscriptionSize, updateSubscriptionType} from './Subscription';

const {INVOICING, PAY_PER_USE} = CONST.SUBSCRIPTION.TYPE;

const change = (command: Writer[0], act: Writer[1], field: string): Writer => [command, act, `nvp_private_subscription.errorFields.${field}`];

// The size call asks for 20 and names 15 as the count before, which is also the stored one, so
// either way back ends at 15. The type moves from INVOICING to PAY_PER_USE, so a change that
// wrongly stayed would differ from the start.
testWriters(
    // None of these is what a refusal could bring back by guessing.
    () => Korund.set(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {type: INVOICING, userCount: 15}),
    [
        change(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_TYPE, () => updateSubscriptionType(PAY_PER_USE), 'type'),
        change(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_AUTO_RENEW, () => updateSubscriptionAutoRenew(false), 'autoRenew'),
        change(
            WRITE_COMMANDS.UPDATE_SUBSCRIPTION_ADD_NEW_USERS_AUTOMATICALLY,
            () => updateSubscriptionAddNewUsersAutomatically(true),
            'addNewUsersAutomatically',
        ),
        change(WRITE_COMMANDS.UPDATE_SUBSCRIPTION_SIZE, () => updateSubscriptionSize(20, 15), 'userCount'),
    ],
);
