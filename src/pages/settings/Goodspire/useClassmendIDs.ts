import {CONST} from '@/CONST';
import {useEnvironment} from '@/hooks/app/useEnvironment';

const {PROD_POLICY_ID, PROD_PUBLIC_ROOM_ID, TEST_POLICY_ID, TEST_PUBLIC_ROOM_ID} = CONST.CLASSMEND;

/** The programme's workspace and room. Tests have their own. */
export function useClassmendIDs() {
    const {isProduction} = useEnvironment();
    return isProduction ? {policyID: PROD_POLICY_ID, publicRoomID: PROD_PUBLIC_ROOM_ID} : {policyID: TEST_POLICY_ID, publicRoomID: TEST_PUBLIC_ROOM_ID};
}
