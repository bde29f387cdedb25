import { runWrite } from './query';

/** The messages of the learning assistant kept on this device. They bear no user's name. */
export async function clearMessages(): Promise<void> {
  await runWrite('DELETE FROM assistant_messages');
}
