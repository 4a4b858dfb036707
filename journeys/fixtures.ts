import { test as base } from '@playwright/test';
import { startSandbox, type Sandbox, type ScenarioName } from '../sandbox';

export interface JourneyOptions {
  /** The person and the moment that the journey starts with: `test.use({ scenario: 'adult' })`. */
  scenario: ScenarioName;
}

interface Journey {
  /** The back ends of this journey alone. */
  sandbox: Sandbox;
}

/** Each journey has its own sandbox, and a device that the scenario has set up. `page.goto('/')` starts the app. */
export const test = base.extend<JourneyOptions & Journey>({
  scenario: ['signed-out', { option: true }],

  sandbox: async ({ scenario }, run) => {
    const sandbox = await startSandbox({ scenario, app: process.env.VITARO_APP ?? 'dist/web' });
    await run(sandbox);
    await sandbox.close();
  },

  baseURL: async ({ sandbox }, run) => run(sandbox.url),

  page: async ({ page }, run) => {
    // Against the bundler, code that loads late would otherwise reload the page again and again.
    await page.routeWebSocket(/\/(hot|message)/, () => undefined);
    await page.goto('/sandbox/start?next=');
    await page.getByText('Ready').waitFor();
    await run(page);
  },
});

export { expect } from '@playwright/test';
