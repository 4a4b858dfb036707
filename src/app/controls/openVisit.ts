import { isUnclear } from '@/services/isRefusal';
import { ombrixService } from '@/services/ombrixService';
import { ofSession } from '@/services/session';
import type { Id } from '@/services/types/core';
import type { ClinicSession, NewVisitBody, SiteConfig, VisitSession } from '@/services/types/teleconsultation';
import { getDeviceCode } from '@/utils/getDeviceCode';
import type { VisitRequest } from './followVisit';

interface Notices {
  onSiteConfig: (config: SiteConfig) => void;
  onSession: (session: VisitSession) => void;
}

/** The platform's password for this device; the code itself never goes over the web address. */
export const passwordHash = async (deviceCode: string): Promise<string> => {
  const [{ sha256 }, { bytesToHex, utf8ToBytes }] = await Promise.all([
    import('@noble/hashes/sha2.js'),
    import('@noble/hashes/utils.js'),
  ]);
  return bytesToHex(sha256(utf8ToBytes(deviceCode)));
};

export const loadSiteConfig = async (accountId: Id, { onSiteConfig }: Pick<Notices, 'onSiteConfig'>) => {
  const reply = await ombrixService.GET_ACCOUNT_SITE_SETTING(accountId);
  if (reply.success) onSiteConfig(reply.data);
  else console.warn('The configuration of the hospital did not load.');
  return reply;
};

interface Place {
  success: true;
  data: ClinicSession;
  device_code: string;
}

/**
 * The patient's places at clinics that may hold a visit whose answer was lost. The next try keeps the place: whichever
 * of the two visits the doctor opens, the call arrives.
 */
const unanswered = ofSession(() => new Map<Id, Place>());

const createSession = async (clinicId: Id) => {
  const kept = unanswered().get(clinicId);
  if (kept) return kept;
  const code = await getDeviceCode();
  if (!code.success) return { success: false as const };
  const reply = await ombrixService.POST_CLINICS_SESSION(clinicId, {
    password_hash: await passwordHash(code.device_code),
  });
  return reply.success ? { success: true as const, data: reply.data, device_code: code.device_code } : reply;
};

const visitBody = (request: VisitRequest, clientId?: string): NewVisitBody => ({
  client_id: clientId,
  type: 'vdo',
  ...(request.patient_symptom && { patient_symptom: request.patient_symptom }),
  ...(request.symptom_id && { symptom_id: request.symptom_id }),
  ...(request.photos && { photos: request.photos }),
  ...(request.doctor_id && { specific_provider_id: request.doctor_id }),
  source_application: 'vitaro',
});

/** Opens a visit at a clinic. What has loaded by then stays told when a later step fails. */
export const openVisit = async (request: VisitRequest, notices: Notices) => {
  const { account_id, clinic_data } = request;
  const [site, opened] = await Promise.all([loadSiteConfig(account_id, notices), createSession(clinic_data.id)]);
  if (!site.success) return site;
  if (!opened.success) return opened;

  const session: VisitSession = {
    ...opened.data,
    clinic: clinic_data,
    device_id: opened.device_code,
    mqtt: { ...opened.data.mqtt, url: site.data.endpoints?.mqtt_uri },
  };
  notices.onSession(session);

  unanswered().set(clinic_data.id, opened);
  const reply = await ombrixService.POST_NEW_VISIT(clinic_data.id, visitBody(request, session.mqtt?.client_id));
  if (!isUnclear(reply)) unanswered().delete(clinic_data.id);
  return reply.success
    ? { success: true as const, place: { currentSession: session, currentVisit: reply.data, openedAt: Date.now() } }
    : reply;
};
