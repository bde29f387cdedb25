import { measureDatabase } from './database';
import { print } from './report';

// What learners feel, each figure as a ratio to a plain reference of the same run.

async function main() {
  const database = await measureDatabase();
  print(database.figures);
}

void main();
