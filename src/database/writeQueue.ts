import { createQueue } from '@/async';

/**
 * Every write of learning data is a task of this one queue. A task that hands in another one and waits for it waits
 * for ever: inside a task, use the connection itself.
 */
export const runSerialWrite = createQueue();
