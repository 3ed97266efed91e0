import type { Page } from 'playwright-core';
import type { Sandbox } from '../sandbox/startSandbox';

interface Options {
  edition?: 'zelto' | 'keldra' | 'ombrel';
}

interface Tools {
  /** A phone-sized page. Its locators wait by themselves. */
  page: Page;
  /** This journey's own. */
  sandbox: Sandbox;
  /** Opens the application, at its start or at an address inside it such as "#/comptes". */
  open: (address?: string) => Promise<void>;
  /** Opens the application on another phone, with a memory of its own. */
  openOtherPhone: () => Promise<Page>;
  /** What the page has written to the browser's console as errors. */
  consoleErrors: string[];
}

export interface Journey extends Options {
  name: string;
  run: (tools: Tools) => Promise<void>;
}

export const journeys: Journey[] = [];

/** A way that a user takes through the application. It also fails on an error that the page doesn't catch. */
export function journey(name: string, options: Options, run: Journey['run']): void {
  journeys.push({ name, ...options, run });
}
