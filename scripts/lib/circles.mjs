import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { root } from './setUp.mjs';

const code = /\.(tsx?|mts|mjs|js)$/;

const filesIn = (folder) =>
  readdirSync(join(root, folder), { recursive: true })
    .map((name) => `${folder}/${name}`)
    .filter((path) => code.test(path));

/**
 * The names of the modules that a file imports, types included. An `import()` or `require()` inside a function is left
 * out: it runs later, when both files are loaded, so it causes no circle.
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

/** The files that an imported name stands for: two if the module has a twin for the browser, otherwise one. */
function filesOf(name, from, files) {
  if (!/^[.~]/.test(name)) return [];
  const path = name.startsWith('~') ? name.replace('~', 'src') : relative('', join(dirname(from), name));
  const ends = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts', '/index.tsx'];
  return ends.map((end) => path + end).filter((file) => files.has(file));
}

/** The shortest circle of imports that contains this file. */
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
/** All files, each with the files that it imports. Read only once for both checks below. */
const imports = () => (graph ??= readImports());

async function report(findLines) {
  const started = Date.now();
  const lines = findLines(await imports());
  return { ok: lines.length === 0, output: lines.join('\n'), seconds: (Date.now() - started) / 1000 };
}

/** Finds files that import each other in a circle. Reports for each file only the shortest circle. */
export const findCircles = () =>
  report((graph) => {
    const circles = new Map();
    for (const file of graph.keys()) {
      const circle = circleOf(file, graph);
      if (circle) circles.set([...circle].sort().join(), circle);
    }
    return [...circles.values()].map((circle) => [...circle, circle[0]].join(' → '));
  });

/** Finds files in `src/blocks` that only one area uses, directly or through other blocks. */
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
