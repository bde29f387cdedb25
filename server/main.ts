import { createServer } from './createServer';
import { loadDictionary } from './dictionary';
import type { LanguageModelSettings } from './mind';

/**
 * PORT (4000), HOST (this machine only), WEB_DIR (the exported web build; "dist" when it is there),
 * APP_ORIGINS (where else the application's pages lie, with commas between),
 * STATE_FOLDER (keeps users and their data between runs; ".state", and nothing when it is empty), NODE_ENV=production (no fixed code 123456),
 * LANGUAGE_MODEL_URL, LANGUAGE_MODEL and LANGUAGE_MODEL_KEY (a language model that
 * holds the conversations),
 * RULED_HEARING=1 (for tests: invents what was said where nothing can recognise speech).
 */
async function main(): Promise<void> {
  // Now rather than at the first look-up, which would hold up everybody's requests for a second.
  loadDictionary();
  const server = await createServer({
    port: Number(process.env.PORT ?? 4000),
    host: process.env.HOST,
    webDir: process.env.WEB_DIR ?? 'dist',
    appOrigins: process.env.APP_ORIGINS?.split(','),
    stateFolder: process.env.STATE_FOLDER ?? '.state',
    languageModel: readLanguageModel(),
    ruledHearing: process.env.RULED_HEARING === '1',
    inventedPeople: true,
    production: process.env.NODE_ENV === 'production',
    log: (line) => process.stdout.write(`[server] ${line}\n`),
  });
  process.stdout.write(`[server] Listening on ${server.url}\n`);
  const stop = (): void => void server.close().then(() => process.exit(0));
  process.once('SIGINT', stop).once('SIGTERM', stop);
}

function readLanguageModel(): LanguageModelSettings | undefined {
  const url = process.env.LANGUAGE_MODEL_URL;
  const model = process.env.LANGUAGE_MODEL;
  return url && model ? { url, model, key: process.env.LANGUAGE_MODEL_KEY } : undefined;
}

main().catch((error: unknown) => {
  process.stderr.write(`[server] ${error instanceof Error ? error.message : String(error)}\n`);
  process.exit(1);
});
