import {PersonalAddress} from '@/pages/settings/Profile/PersonalAddressPage';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {OwnCardRoute} from './useOwnCard';

/** Changes the address to which bills for a card are sent: that of its holder. */
export function CardAddressPage({route}: OwnCardRoute) {
    const isInChat = route.name === SCREENS.DOMAIN_CARD.DOMAIN_CARD_UPDATE_ADDRESS;
    return <PersonalAddress backTo={(isInChat ? ROUTES.SETTINGS_DOMAIN_CARD_DETAIL : ROUTES.SETTINGS_WALLET_DOMAIN_CARD).getRoute(route.params.cardID)} />;
}
