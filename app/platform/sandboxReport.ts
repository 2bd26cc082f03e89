import { readBuildSetting } from './buildConfig';

export type SandboxReportKind = 'analytics' | 'attribution' | 'marketing' | 'crash';

/**
 * In the browser, reports that a phone sends to third-party services go to the local sandbox. Never rejects,
 * because they are only for development.
 */
export async function reportToSandbox(kind: SandboxReportKind, report: object): Promise<void> {
  const address = readBuildSetting('SANDBOX_URL');
  if (!address) return;
  try {
    await fetch(`${address}/sandbox/reports/${kind}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(report),
      keepalive: true,
    });
  } catch {
    // The sandbox is not running.
  }
}
