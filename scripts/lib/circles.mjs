import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { root } from './setUp.mjs';

const code = /\.(tsx?|mts|mjs|js)$/;

const filesIn = (folder) =>
  readdirSync(join(root, folder), { recursive: true })
    .map((name) => `${folder}/${name}`)
    .filter((path) => code.test(path));

/**
 * What a file names to be read with it, types included. What stands inside a function, `import()` and `require()`, is
 * read later, when both files are there: that closes no circle.
 */
function needs(ts, path) {
  const source = ts.createSourceFile(path, readFileSync(join(root, path), 'utf8'), ts.ScriptTarget.Latest);
  const found = [];
  const look = (node) => {
    if (ts.isFunctionLike(node)) return;
    const named = node.moduleSpecifier ?? (node.expression?.text === 'require' && node.arguments?.[0]);
    if (named?.text) found.push(named.text);
    ts.forEachChild(node, look);
  };
  look(source);
  return found;
}

/** The files that a name leads to: one, or a facility of the phone with its twin for the browser. */
function filesOf(name, from, files) {
  if (!/^[.~]/.test(name)) return [];
  const path = name.startsWith('~') ? name.replace('~', 'src') : relative('', join(dirname(from), name));
  const ends = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];
  return ends.map((end) => path + end).filter((file) => files.has(file));
}

/** The shortest way from a file back to itself. */
function circleOf(start, graph) {
  const cameFrom = new Map();
  const queue = [start];
  for (const file of queue) {
    for (const next of graph.get(file)) {
      if (next === start) {
        const way = [file];
        while (way[0] !== start) way.unshift(cameFrom.get(way[0]));
        return way;
      }
      if (!cameFrom.has(next)) {
        cameFrom.set(next, file);
        queue.push(next);
      }
    }
  }
}

/** Files that cannot be read without each other: one circle for each of them, the shortest. */
export async function findCircles() {
  const started = Date.now();
  const { default: ts } = await import('typescript');
  const files = new Set(['src', 'sandbox', 'journeys', 'bench', 'scripts'].flatMap(filesIn));
  const neededBy = (file) => needs(ts, file).flatMap((name) => filesOf(name, file, files));
  const graph = new Map([...files].map((file) => [file, neededBy(file)]));

  const circles = new Map();
  for (const file of files) {
    const circle = circleOf(file, graph);
    if (circle) circles.set([...circle].sort().join(), circle);
  }
  const lines = [...circles.values()].map((circle) => [...circle, circle[0]].join(' → '));
  return { ok: lines.length === 0, output: lines.join('\n'), seconds: (Date.now() - started) / 1000 };
}
