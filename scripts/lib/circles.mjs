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

async function readImports() {
  const { default: ts } = await import('typescript');
  const files = new Set(['src', 'sandbox', 'journeys', 'bench', 'scripts'].flatMap(filesIn));
  const neededBy = (file) => needs(ts, file).flatMap((name) => filesOf(name, file, files));
  return new Map([...files].map((file) => [file, neededBy(file)]));
}

let graph;
/** Every file with those that it needs, read once for both questions below. */
const imports = () => (graph ??= readImports());

async function report(findLines) {
  const started = Date.now();
  const lines = findLines(await imports());
  return { ok: lines.length === 0, output: lines.join('\n'), seconds: (Date.now() - started) / 1000 };
}

/** Files that cannot be read without each other: one circle for each of them, the shortest. */
export const findCircles = () =>
  report((graph) => {
    const circles = new Map();
    for (const file of graph.keys()) {
      const circle = circleOf(file, graph);
      if (circle) circles.set([...circle].sort().join(), circle);
    }
    return [...circles.values()].map((circle) => [...circle, circle[0]].join(' → '));
  });

/** What lies in `src/blocks` though one area alone uses it, be it by way of another block. */
export const findBlocksOfOneArea = () =>
  report((graph) => {
    const areasOf = new Map();
    const mark = (file, area) => {
      for (const block of graph.get(file).filter((needed) => needed.startsWith('src/blocks/'))) {
        const areas = areasOf.get(block) ?? new Set();
        areasOf.set(block, areas);
        if (areas.has(area)) continue;
        areas.add(area);
        mark(block, area);
      }
    };
    for (const file of graph.keys()) {
      const [area] = file.match(/^src\/(features\/\w+|app)(?=\/)/) ?? [];
      if (area && !file.includes('.test.')) mark(file, area);
    }
    return [...areasOf]
      .filter(([, areas]) => areas.size === 1)
      .map(
        ([block, [area]]) => `${block} serves ${area} alone: move it there, beside its page or into "shared"`,
      );
  });
