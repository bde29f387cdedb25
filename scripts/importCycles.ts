import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

import ts from 'typescript';

// Fails when files import each other in a circle: then one of them runs before what it needs is there.
// Imports of types alone vanish from the code, and a later `import()` finds everything in place.

const FOLDERS = ['src', 'server', 'scripts', 'test', 'e2e', 'tools'];
const ENDINGS = ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];

const files = new Set(
  FOLDERS.flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((name) => /(?<!\.d)\.tsx?$/.test(name))
      .map((name) => path.join(folder, name)),
  ).filter((file) => statSync(file).isFile()),
);

/** What a statement loads when its file starts, if anything. */
function moduleOf(statement: ts.Statement): string | undefined {
  const isTypeOnly = ts.isImportDeclaration(statement)
    ? statement.importClause?.isTypeOnly
    : !ts.isExportDeclaration(statement) || statement.isTypeOnly;
  const name = isTypeOnly ? undefined : (statement as ts.ImportDeclaration).moduleSpecifier;
  return name && ts.isStringLiteral(name) ? name.text : undefined;
}

/** The project's files behind a name: several where the devices differ. */
function resolve(name: string, from: string): string[] {
  if (!/^(\.|@\/)/.test(name)) return [];
  const base = name.startsWith('@/')
    ? path.join('src', name.slice(2))
    : path.join(path.dirname(from), name);
  return ['', ...ENDINGS].map((ending) => base + ending).filter((file) => files.has(file));
}

function importsOf(file: string): string[] {
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
  return source.statements.flatMap((statement) => {
    const name = moduleOf(statement);
    return name === undefined ? [] : resolve(name, file);
  });
}

const isDone = new Map<string, boolean>();
const open: string[] = [];
const cycles: string[][] = [];

function visit(file: string): void {
  if (isDone.get(file) === false) cycles.push([...open.slice(open.indexOf(file)), file]);
  if (isDone.has(file)) return;
  isDone.set(file, false);
  open.push(file);
  importsOf(file).forEach(visit);
  open.pop();
  isDone.set(file, true);
}

files.forEach(visit);
for (const cycle of cycles) console.error(`Import cycle:\n  ${cycle.join('\n  ')}`);
process.exitCode = cycles.length ? 1 : 0;
