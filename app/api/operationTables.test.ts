/*
 * Checks, for each service folder, that the argument names written in the `op<[…]>` types agree
 * with the call order computed at run time. The types exist only in the source text, so that half
 * is parsed with the TypeScript compiler, while the other half comes from loading the same files
 * and reading each `definition`. A difference in name, order or optionality fails the test of that
 * service.
 */
import { existsSync, readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';

import { basePaths } from './client/basePaths';
import type { ApiDefinition } from './client/defineApi';

/** The argument names in every `op<[…]>` of a file. Optional ones end with "?". */
function declaredArguments(file: string): [operation: string, names: string[]][] {
  const found: [string, string[]][] = [];
  const visit = (node: ts.Node) => {
    // Matches the literal text `op`, so an operation is compared only if it calls the function
    // under that name.
    if (
      ts.isPropertyAssignment(node) &&
      ts.isCallExpression(node.initializer) &&
      node.initializer.expression.getText() === 'op'
    ) {
      const tuple = node.initializer.typeArguments?.[0];
      // No type arguments give an empty list, as for an operation without parameters. Unnamed
      // tuple members are dropped, so every argument needs a label.
      const members = tuple && ts.isTupleTypeNode(tuple) ? tuple.elements.filter(ts.isNamedTupleMember) : [];
      found.push([
        node.name.getText(),
        members.map(({ name, questionToken }) => name.text + (questionToken ? '?' : '')),
      ]);
    }
    ts.forEachChild(node, visit);
  };
  // The last argument sets the parent links, which `getText()` follows to reach the source text.
  visit(ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true));
  return found;
}

const isApi = (value: unknown): value is { name: string; definition: ApiDefinition } =>
  typeof value === 'function' && 'definition' in value;

const services = Object.keys(basePaths).filter((service) => existsSync(join(__dirname, service)));

// TypeScript cannot check that the arguments of a call match the order of the parameters.
test.each(services)('%s: the arguments of each operation match its parameters', (service) => {
  const folder = join(__dirname, service);
  const files = readdirSync(folder).filter((file) => /^(?!.*\.test\.).*\.ts$/.test(file));
  const apis = files.flatMap((file) => Object.values(require(join(folder, file)))).filter(isApi);
  // If groups share an operation name, the last definition wins. That is harmless for the
  // prepayment operation, which two payment groups spread from one object.
  const operations = Object.assign({}, ...apis.map(({ definition }) => definition.operations));
  expect(apis.map(({ definition }) => definition.group)).toEqual(apis.map(({ name }) => name));

  const declared = files.flatMap((file) => declaredArguments(join(folder, file)));
  // For example, the parameters `id` and required `updShopCartProductDto` must yield
  // `['updShopCartProductDto', 'id?']`. An operation that no loaded class defines yields
  // `undefined` and fails the comparison.
  const derived = declared.map(([operation]) => [
    operation,
    operations[operation]?.callOrder.map(
      ({ name, required }: { name: string; required: boolean }) => name + (required ? '' : '?'),
    ),
  ]);
  expect(declared).toEqual(derived);
});
