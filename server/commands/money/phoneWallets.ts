import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createToken} from '../../storage/Secrets';
import {command} from '../command';
import {number, oneOf, optional, text} from '../parameters';
import {Refusal} from '../Refusal';

export const phoneWalletCommands = [
    /** What a phone's wallet needs to take a card in. Here the sealed parts hold nothing. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.CREATE_DIGITAL_WALLET,
        isForOwnerOnly: true,
        parameters: {platform: oneOf('android', 'ios'), appVersion: text, cardID: optional(number)},
        run: ({account, accountID, store}, {cardID, platform}) => {
            if (platform === 'ios') {
                return {encryptedPassData: createToken(), activationData: createToken(), ephemeralPublicKey: createToken()};
            }
            const card = store.getOwn(accountID, KORUNDKEYS.CARD_LIST)?.[cardID ?? 0];
            if (!card) {
                throw Refusal.notFound('card', cardID ?? 0);
            }
            const {addresses: [address] = [], phoneNumber: phone} = store.getOwn(accountID, KORUNDKEYS.PRIVATE_PERSONAL_DETAILS) ?? {};
            const {street: address1, street2: address2, city, state, country, zip: postal_code} = address ?? {};
            return {
                network: 'VISA',
                opaquePaymentCard: createToken(),
                lastDigits: card.lastFourPAN,
                userAddress: {name: store.getDetails(accountID).displayName ?? account.login, address1, address2, city, state, country, postal_code, phone},
            };
        },
    }),
];
