import { readBuildSetting } from './buildConfig';

export type SandboxReportKind = 'analytics' | 'attribution' | 'marketing' | 'crash';

/**
 * In the browser the local sandbox listens where the phone's SDKs would talk to an outside service.
 * Never fails: what is lost here is a development aid.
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
