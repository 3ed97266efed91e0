/*
 * Starts the sandbox from the command line: main builds the server, waits until it listens, and
 * then prints the address, as JSON first, and the users to sign in with. If a step rejects, the
 * process ends with status 1.
 */
import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { users } from './personas';
import { createServer } from './server';

const LOCAL = '127.0.0.1';

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: { port: { type: 'string', default: '4010' }, host: { type: 'string', default: LOCAL } },
  });
  const server = await createServer();
  await server.listen({ port: Number(values.port), host: values.host });
  // The port is read back after listen, since --port 0 lets the system choose one: the option
  // would then still say 0.
  const url = `http://${values.host}:${(server.server.address() as AddressInfo).port}`;

  // The first line is for programs.
  console.log(JSON.stringify({ url }));
  console.log(`Control page: ${url}`);
  if (values.host !== LOCAL) console.log('Every device on this network can reach the sandbox.');
  console.log('Users:');
  for (const { email, password, description } of users()) {
    console.log(`  ${email}  ${password}  ${description}`);
  }
}

// A program that started the sandbox takes it along when it ends.
process.on('disconnect', () => process.exit());

main().catch((error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? 'The sandbox finds its port in use: stop the program that listens there, or choose another with --port.'
      : error.message,
  );
  process.exit(1);
});
