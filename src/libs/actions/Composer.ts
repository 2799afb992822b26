import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** The composer of a chat makes room while a message of it is being edited on a phone. */
export function setShouldShowComposeInput(shouldShow: boolean): void {
    Korund.set(KORUNDKEYS.SHOULD_SHOW_COMPOSE_INPUT, shouldShow);
}
