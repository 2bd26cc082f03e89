/*
 * Lists the contacts of the two brands from the build configuration and ends with a button to the
 * question form. Small helpers turn a configured value into a text and a link, which are spread
 * into Contact. Contact renders a pressable link if it has a URL and plain text otherwise, and
 * presses go through `open`.
 */
import { View } from 'react-native';

import { ContactLink } from '@/features/dealers/contacts/ContactLink';
import { toPhoneLink, tryToOpenLink } from '@/navigation/openLink';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

const phone = (number: string) => ({ text: number, url: toPhoneLink(number) });
/**
 * Shows only the host and keeps the full address as the link. The pattern drops the scheme and
 * everything from the first slash, question mark or hash after the host. A value without http or
 * https does not match and is shown whole.
 */
const site = (url: string) => ({ text: url.replace(/^https?:\/\/([^/?#]+).*$/, '$1'), url });
const mail = (address: string) => ({ text: address, url: `mailto:${address}` });

/** Always shows the contacts of both brands. */
export function Contacts() {
  const { arvel, contacts } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const navigation = useAppNavigation();

  // The postal address is the one row without a URL, so it takes the plain text branch of Contact.
  return (
    <FullScreenBackLayout
      useScrollView
      title={arvel.ourContacts}
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.gap16]}
    >
      <Heading text="ARVEL" />
      <Contact label={contacts.address} text={buildConfig.REACT_ARVEL_ADDRESS} />
      <Contact label={contacts.phone} {...phone(buildConfig.REACT_ARVEL_PHONE)} />
      <Contact label={contacts.officialSite} {...site(buildConfig.REACT_ARVEL_SITE_URL)} />
      <Contact label={contacts.email} {...mail(buildConfig.REACT_ARVEL_EMAIL)} />
      <Heading text="LUNARO" />
      <Contact label={contacts.phone} {...phone(buildConfig.REACT_LUNARO_PHONE)} />
      <Contact label={contacts.officialSite} {...site(buildConfig.REACT_LUNARO_SITE_URL)} />
      <Spacer />
      <ButtonWithText text={arvel.askQuestionArvel} onPress={() => navigation.navigate('AskQuestion')} />
    </FullScreenBackLayout>
  );
}

/**
 * The header role lets screen reader users jump between the brands.
 */
function Heading({ text }: { text: string }) {
  return (
    <Typography
      size={20}
      fontWeight={700}
      textAlign="center"
      accessibilityRole="header"
      style={sharedLayoutStyles.mt16}
    >
      {text}
    </Typography>
  );
}

/**
 * Neither call is awaited: the event is reported first, but the link opens without waiting for it.
 */
function open(url: string): void {
  void trackAnalyticsEvent('press_ContactsLink', { url });
  void tryToOpenLink(url);
}

/**
 * `url` decides the form of the row. Without it the text is made selectable, so that the user can
 * still copy it.
 */
function Contact({ label, text, url }: { label: string; text: string; url?: string }) {
  return (
    <View>
      <Typography fontWeight={700}>{label}</Typography>
      {url ? (
        <ContactLink text={text} onPress={() => open(url)} />
      ) : (
        <Typography selectable style={sharedLayoutStyles.mt8}>
          {text}
        </Typography>
      )}
    </View>
  );
}
