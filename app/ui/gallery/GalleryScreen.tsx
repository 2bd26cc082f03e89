/*
 * Lists the gallery's sections as an accordion below three switches for brand, theme and effects.
 * The switches write to the app's theme configuration and read their current values from the same
 * hook, so the sections can be seen in each combination. The open sections are remembered by
 * title, and a section is mounted only while it is open.
 */
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { BrandConfigEnum, EffectsThemeConfigEnum, ThemeConfigEnum } from '@/ui/theme/themeConfig';
import { useAppThemeConfig } from '@/ui/theme/useAppThemeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GalleryChoice } from './GalleryChoice';
import { gallerySections } from './gallerySections';

/**
 * Brands and effects are listed by hand, so a new enum member appears here only after it is added.
 * The modes follow their enum.
 */
const brands = [BrandConfigEnum.Arvel, BrandConfigEnum.Lunaro];
const modes = Object.values(ThemeConfigEnum);
const effects = [EffectsThemeConfigEnum.Default, EffectsThemeConfigEnum.Neon];

/**
 * All components of the UI kit in their states, only for developers. So its texts are plain English and not in the
 * text tables.
 */
export function GalleryScreen() {
  const themedStyles = useThemedStyles();
  const { currentTheme, setTheme, currentBrand, setBrand, currentEffectsTheme, setEffectsTheme } =
    useAppThemeConfig();
  // Titles identify the sections here and serve as their keys, so two sections must not share one.
  // Several can be open at once, and none is at the start.
  const [openTitles, setOpenTitles] = useState<readonly string[]>([]);

  // Builds on the list React passes in, so quick taps do not undo each other, and returns a new
  // array, since React ignores an unchanged one. With A and B open, toggling A leaves [B], and
  // toggling it again gives [B, A]; the order does not affect the screen.
  const toggle = (title: string) =>
    setOpenTitles((titles) =>
      titles.includes(title) ? titles.filter((other) => other !== title) : [...titles, title],
    );

  return (
    <FullScreenBackLayout
      title="UI kit"
      useScrollView
      contentContainerStyle={useSafeAreaStyles().paddingBottom}
      testID="GALLERY"
    >
      <View style={[sharedLayoutStyles.paddingHorizontal, sharedLayoutStyles.gap8, sharedLayoutStyles.mb16]}>
        <GalleryChoice label="Brand" options={brands} value={currentBrand} onChange={setBrand} />
        <GalleryChoice label="Theme" options={modes} value={currentTheme} onChange={setTheme} />
        <GalleryChoice
          label="Effects"
          options={effects}
          value={currentEffectsTheme}
          onChange={setEffectsTheme}
        />
      </View>
      {gallerySections.map(({ title, Section }) => {
        // Closing a section unmounts it, so the state inside is lost and it starts afresh when
        // opened again.
        const isOpen = openTitles.includes(title);
        // Each section has its own Suspense, so one that is still loading shows a spinner in its
        // place while the headers and other sections stay. The inner test ID lies within that
        // boundary, so it appears only when the section can render.
        return (
          <View key={title} style={[styles.section, themedStyles.secondary300BC]}>
            <StyledTouchableOpacity
              aria-expanded={isOpen}
              style={[sharedLayoutStyles.rowCenterBetween, styles.header]}
              onPress={() => toggle(title)}
            >
              <Typography fontWeight={600}>{title}</Typography>
              <Typography
                icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown}
                size={24}
                colorVariant="secondary500"
              />
            </StyledTouchableOpacity>
            {isOpen && (
              <View style={styles.content}>
                <Suspense fallback={<ActivityIndicator colorVariant="primary400" />}>
                  <View testID="GALLERY_SECTION">
                    <Section />
                  </View>
                </Suspense>
              </View>
            )}
          </View>
        );
      })}
    </FullScreenBackLayout>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: StyleSheet.hairlineWidth },
  header: { minHeight: 56, paddingHorizontal: 16 },
  content: { paddingHorizontal: 16, paddingTop: 8 },
});
