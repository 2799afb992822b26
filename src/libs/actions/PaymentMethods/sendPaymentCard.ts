import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import type {PaymentCardCommand} from '@/libs/network/API';
import type {UpdateLists} from '@/libs/records/updateLists';
import {sendUnqueued} from '../settings/sendUnqueued';

/** The one way for a payment card to leave the device: at once, past the queue, so that its number is never stored. Offline it fails. */
export function sendPaymentCard<Name extends PaymentCardCommand>(
    command: Name,
    parameters: NoInfer<CommandParameters[Name]>,
    lists?: Partial<UpdateLists>,
): Promise<void> {
    return sendUnqueued(command, parameters, lists);
}

/** Adds a card whose bank asks its owner for a second proof. */
export function addPaymentCardSCA(card: CommandParameters[typeof WRITE_COMMANDS.ADD_PAYMENT_CARD], lists?: Partial<UpdateLists>): void {
    sendPaymentCard(WRITE_COMMANDS.ADD_PAYMENT_CARD_SCA, card, lists);
}
