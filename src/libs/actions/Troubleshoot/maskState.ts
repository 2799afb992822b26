import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Whether an exported state is without what people have written. It is, unless this says no. */
export function setShouldMaskKorundState(shouldMask: boolean): Promise<void> {
    return Korund.set(KORUNDKEYS.SHOULD_MASK_KORUND_STATE, shouldMask);
}
