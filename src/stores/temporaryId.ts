import { createRowIds } from '@/database/rowIds';

/**
 * For a message that the server has not named yet. Its time alone would not do: a message that never reached the server
 * keeps this id, and another one, of any user, would replace it when the clock has been put back.
 */
export const createTemporaryId = createRowIds('temp');
