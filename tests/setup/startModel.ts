import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';

/** What the rules of the model read: a store without records, and the English texts. To be called at the top of a test file. */
export function startModel(): void {
    Korund.init({keys: KORUNDKEYS});
    beforeAll(() => IntlStore.load('en'));
}
