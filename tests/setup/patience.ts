import {configure} from '@testing-library/react';

// `waitFor` and `findBy` go on as soon as what they wait for is there. On a busy machine that may be after their usual second.
configure({asyncUtilTimeout: 20_000});
