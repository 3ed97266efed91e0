// npm start: the sandbox and the application in a browser, for development.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { connect } from 'node:net';
import { networkInterfaces } from 'node:os';
import { createInterface } from 'node:readline';
import { setTimeout as wait } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import editions from './editions.js';
import { installPackages } from './installPackages.mjs';

const LOCAL = '127.0.0.1';
const children = [];
let isStopping = false;

try {
  await start(readOptions());
} catch (error) {
  console.error(error.message);
  stop(1);
}

function readOptions() {
  const { values } = parseArgs({
    options: {
      edition: { type: 'string', default: 'zelto' },
      phone: { type: 'boolean', default: false },
      port: { type: 'string', default: '8081' },
      'sandbox-port': { type: 'string', default: '4010' },
    },
  });
  if (!editions.EDITIONS.includes(values.edition)) {
    throw new Error(`There is no edition "${values.edition}", only ${editions.EDITIONS.join(', ')}.`);
  }
  return values;
}

async function start({ edition, phone, port, 'sandbox-port': sandboxPort }) {
  installPackages();
  const host = phone ? networkAddress() : LOCAL;
  for (const [option, wanted, place] of [
    ['port', port, 'localhost'],
    ['sandbox-port', sandboxPort, host],
  ]) {
    if (await answers(wanted, place)) {
      throw new Error(
        `Port ${wanted} is in use: stop the program that listens there, or choose another with --${option}.`,
      );
    }
  }
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => stop(0));
  // npm passes a signal on to its shell alone, which leaves this process without a parent.
  const parent = process.ppid;
  setInterval(() => process.ppid === parent || stop(0), 500);

  console.log('Starting the sandbox and the application.');
  const sandbox = run(['--import', 'tsx', 'sandbox/main.ts', '--port', sandboxPort, '--host', host]);
  // The first line is for programs.
  createInterface(sandbox.stdout).on('line', (line) => line.startsWith('{') || console.log(line));
  await once(sandbox.stdout, 'data');

  // Its output is no terminal, so Expo opens no browser and asks nothing.
  // On the network it would serve the sources and build settings to everybody there.
  run(['node_modules/expo/bin/cli', 'start', '--port', port, '--host', phone ? 'lan' : 'localhost'], {
    ...editions.editionSettings(edition, `http://${host}:${sandboxPort}`),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    // Or it fetches a debugger in the background, and that goes on after the end.
    EXPO_UNSTABLE_HEADLESS: '1',
  }).stdout.pipe(process.stdout);
  while (!(await answers(port, 'localhost'))) await wait(200);
  console.log(`\nOpen http://localhost:${port} (edition ${edition}). The first page takes up to a minute.`);
  console.log('Ctrl-C stops everything.\n');
}

function run(args, settings) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...settings },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  child.once('exit', () => stop(1));
  children.push(child);
  return child;
}

async function stop(code) {
  if (isStopping) return;
  isStopping = true;
  const running = children.filter((child) => child.exitCode === null && child.signalCode === null);
  const ends = running.map((child) => once(child, 'exit'));
  for (const child of running) child.kill();
  await Promise.all(ends);
  process.exit(code);
}

function answers(port, host) {
  return new Promise((resolve) => {
    const socket = connect(Number(port), host, () => {
      socket.destroy();
      resolve(true);
    });
    socket.once('error', () => resolve(false));
  });
}

function networkAddress() {
  const address = Object.values(networkInterfaces())
    .flat()
    .find(({ family, internal }) => family === 'IPv4' && !internal)?.address;
  if (!address) throw new Error('This machine is on no network that a phone could share.');
  return address;
}
