/*
 * Covers the profile tab and what hangs on it: settings, documents, certificates and privileges.
 * Several stops use `act` to wait for a second element or to open a sheet before `shows` is
 * checked. Users and privileges come straight from the data of the sandbox, so the stops follow
 * changes there.
 */
import type { ProfileRouteParams } from '@/features/profile/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';
import { privileges } from '@sandbox/data/privileges';
import { clubMember } from '@sandbox/data/users';

import type { TourTable } from '../stop';

/**
 * The id `certificate-new` appears twice, in the storage key of `Certificates` and in the params
 * of `CertificateActivation`. Both have to change together.
 */
export const profileTour: TourTable<ProfileRouteParams & Pick<TabRouteParams, 'Profile'>> = {
  Profile: [
    { shows: 'VERA2024' },
    { variant: 'club member', user: clubMember, shows: 'TIMUR2027' },
    { variant: 'guest', user: 'guest', shows: ({ common }) => common.notSpecified },
  ],
  ZezBenefit: { shows: ({ zez }) => zez.title },
  UserReferral: {
    params: { code: 'VERA2024' },
    // `exact` is needed because `getByText` otherwise matches parts of longer texts, and a click
    // fails if several elements match.
    act: (page, { referralProgram }) =>
      page
        .getByText(referralProgram.howParticipateReferralProgram.steps.result.title, { exact: true })
        .click(),
    shows: 'VERA2024',
  },
  UserProfileEdit: [
    { shows: '12.04.1988' },
    {
      variant: 'community',
      params: { initialIndex: 1 },
      // The same text is awaited in the `topics` step of `SetupAccount`, so renaming the
      // translation affects both.
      shows: ({ community }) => community.profile.changeCover,
    },
    { variant: 'guest', user: 'guest', shows: { testId: 'SIGN_IN_OFFER' } },
  ],
  SetupAccount: [
    { params: { step: 0 }, shows: '12.04.1988' },
    { variant: 'privacy', params: { step: 1 }, shows: ({ profile }) => profile.lastnameAndName },
    { variant: 'topics', params: { step: 2 }, shows: ({ community }) => community.profile.changeCover },
  ],
  Settings: [
    { shows: ({ profile }) => profile.notificationSettings },
    { variant: 'expired link', user: clubMember, shows: 'LUNARO' },
    { variant: 'guest', user: 'guest', shows: ({ about }) => about.aboutApp },
  ],
  ChangeLanguage: { shows: 'Русский' },
  About: { shows: ({ about }) => about.officialApp },
  Documents: [
    { shows: 'Мои права' },
    {
      variant: 'sheet',
      act: async (page, { common }) => {
        await page.getByText('Свидетельство X12').click();
        // A trial click waits until the button is visible, still and able to receive the click,
        // but does not press it. The sheet has thus settled, and sharing is not started.
        await page.getByRole('button', { name: common.share }).click({ trial: true });
      },
      shows: ({ common }) => common.share,
      isOneScreen: true,
      isIsolated: true,
      backButton: 'none',
    },
  ],
  AddDocument: { shows: { testId: 'FIELD.carId' } },
  Bonuses: { shows: ({ bonuses }) => bonuses.cardLabels.encouragement },
  Certificates: { store: { 'general:certificate-certificate-new': true }, shows: 'CERT-3000' },
  CertificateActivation: { params: { id: 'certificate-new' }, shows: 'XAVX12E47N0000101' },
  QrCode: {
    shows: { testId: 'INVITATION_CODE' },
    // Adds a second condition: the share button has to be visible as well as the code.
    act: (page, { common }) => page.getByRole('button', { name: common.share }).waitFor(),
  },
  ThemeConfig: { shows: ({ system }) => system.effectsTheme.style },
  Privileges: { shows: 'Капучино' },
  PrivilegeCode: {
    params: { privilegeInfo: { ...privileges[0]!, codes: [] } },
    // The privilege is passed with an empty list of codes, so the code cannot come from the
    // params. The stop waits for an image named by exactly twelve digits.
    act: (page) => page.getByRole('img', { name: /^\d{12}$/ }).waitFor(),
    shows: 'Капучино',
  },
};
