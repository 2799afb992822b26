/*
 * Tests refusals of three small settings: the chat priority mode, a closed hint and the automatic
 * time zone. Their rows name no errors, just the record that keeps its new value although the
 * server said no.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setUpTestWorld} from '../testWorld';
import {testRefusals} from './testRefusals';

/**
 * Three action modules are merged into one object, loaded when the world calls this function.
 * `requireActual` gets the real modules even where a mock is registered.
 */
const world = setUpTestWorld(() => ({
    ...jest.requireActual<typeof import('@/libs/actions/User/priorityMode')>('@/libs/actions/User/priorityMode'),
    ...jest.requireActual<typeof import('@/libs/actions/ProductTraining')>('@/libs/actions/ProductTraining'),
    ...jest.requireActual<typeof import('@/libs/actions/PersonalDetails')>('@/libs/actions/PersonalDetails'),
}));

testRefusals(world, [
    {
        command: WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE,
        prepare: (device) => () => device.actions.updateChatPriorityMode(CONST.PRIORITY_MODE.GSD, true),
        // Or the app would try again at once.
        stays: [KORUNDKEYS.NVP_TRY_FOCUS_MODE],
    },
    {
        command: WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING,
        prepare: (device) => () => device.actions.dismissProductTraining(CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.ACCOUNT_SWITCHER),
        // A hint that was closed doesn't come back.
        stays: [KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING],
    },
    {
        command: WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE,
        // The account has to be the device's own, since the time zone is kept with that person's
        // details.
        prepare: (device) => () => device.actions.updateAutomaticTimezone({automatic: true, selected: 'Asia/Tokyo'}, device.accountID),
        // The times on this device are right all the same.
        stays: [`${KORUNDKEYS.PERSONAL_DETAILS_LIST}.#.timezone`],
    },
]);
