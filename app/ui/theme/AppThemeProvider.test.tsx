/*
 * Runs the theme hooks inside both providers and checks which theme is chosen, what survives a
 * restart and which values keep their identity. The user's choices go through the general storage,
 * which outlives a rendered tree. A test can therefore fill it before rendering, or render a
 * second time to imitate a restart, and it has to be cleared before each test. The light or dark
 * setting of the device comes from a mock.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { AppThemeConfigProvider } from './AppThemeConfigProvider';
import { AppThemeProvider } from './AppThemeProvider';
import { AppThemeEnum } from './appThemes';
import { BrandConfigEnum, EffectsThemeConfigEnum, ThemeConfigEnum } from './themeConfig';
import { useAppTheme } from './useAppTheme';
import { useAppThemeConfig } from './useAppThemeConfig';
import { useEffectsStyles } from './useEffectsStyles';
import { useThemedStyles } from './useThemedStyles';
import { useUIKitTheme } from './useUIKitTheme';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockDeviceScheme: 'light' | 'dark' | null = 'dark';
jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({
  __esModule: true,
  // Reads the variable at each call, so a test can change the scheme after the mock is set up.
  default: () => mockDeviceScheme,
}));

/**
 * The order matters: the inner provider reads the choices that the outer one holds.
 */
const Providers = ({ children }: PropsWithChildren) => (
  <AppThemeConfigProvider>
    <AppThemeProvider>{children}</AppThemeProvider>
  </AppThemeConfigProvider>
);

/**
 * Calls all hooks in one component, so that a result holds values from the same render.
 */
const renderTheme = () =>
  renderHook(
    () => ({
      config: useAppThemeConfig(),
      appTheme: useAppTheme(),
      themedStyles: useThemedStyles(),
      effectsStyles: useEffectsStyles(),
    }),
    { wrapper: Providers },
  );

beforeEach(() => {
  storage.general.clearAll();
  mockDeviceScheme = 'dark';
});

// With nothing stored, the device decides, and a null scheme counts as dark. The unknown mode
// "Sepia" is neither light nor the system's, so it ends in a dark theme even on a light device.
// The unknown brand "OTHER" gets an Arvel theme.
it.each([
  { mode: undefined, brand: undefined, device: null, theme: AppThemeEnum.LunaroDark },
  { mode: undefined, brand: undefined, device: 'light', theme: AppThemeEnum.LunaroLight },
  { mode: 'Light', brand: 'ARVEL', device: 'dark', theme: AppThemeEnum.ArvelLight },
  { mode: 'Dark', brand: 'LUNARO', device: 'light', theme: AppThemeEnum.LunaroDark },
  { mode: 'System', brand: 'TAVRIN', device: 'light', theme: AppThemeEnum.ArvelLight },
  { mode: 'Sepia', brand: 'OTHER', device: 'light', theme: AppThemeEnum.ArvelDark },
] as const)('stored $mode and $brand on a $device device', ({ mode, brand, device, theme }) => {
  if (mode) storage.general.set(GeneralStorageKeysEnum.APP_THEME, mode);
  if (brand) storage.general.set(GeneralStorageKeysEnum.APP_BRAND_THEME, brand);
  mockDeviceScheme = device;
  expect(renderTheme().result.current.appTheme.theme).toBe(theme);
});

it('keeps the identity of all values while the theme stays the same', () => {
  const { result } = renderTheme();
  const before = result.current;

  // The device is dark and nothing is stored, so choosing the dark mode changes the configuration
  // but leads to the same theme.
  act(() => before.config.setTheme(ThemeConfigEnum.Dark));

  const after = result.current;
  expect(after.config).not.toBe(before.config);
  expect(after.config.setTheme).toBe(before.config.setTheme);
  expect(after.appTheme).toBe(before.appTheme);
  expect(after.themedStyles).toBe(before.themedStyles);
  expect(after.effectsStyles).toBe(before.effectsStyles);
});

it("restores the user's choices at the next start", () => {
  const { result } = renderTheme();
  act(() => {
    result.current.config.setTheme(ThemeConfigEnum.Light);
    result.current.config.setBrand(BrandConfigEnum.Arvel);
    result.current.config.setEffectsTheme(EffectsThemeConfigEnum.Neon);
  });
  // This mounts a second tree with a state of its own, so the choices must have outlived the first
  // one.
  const { config, appTheme } = renderTheme().result.current;
  expect([config.currentTheme, config.currentBrand, config.currentEffectsTheme]).toEqual([
    'Light',
    'ARVEL',
    'Neon',
  ]);
  expect(appTheme.theme).toBe(AppThemeEnum.ArvelLight);
});

it('removes the accent, pictures and styles of the effects when they are turned off', () => {
  const { result } = renderTheme();
  act(() => result.current.config.setEffectsTheme(EffectsThemeConfigEnum.Neon));
  expect(result.current.appTheme).toMatchObject({
    noEffects: false,
    activeEffectColor: '#E9EBEF',
    backgroundImage: expect.anything(),
  });
  expect(result.current.effectsStyles.commonTextColor).toEqual({ color: '#E9EBEF' });

  // The theme object has to lose the keys of the effects, so that no component goes on using the
  // old accent or picture.
  act(() => result.current.config.setEffectsTheme(EffectsThemeConfigEnum.Default));
  expect(result.current.appTheme.noEffects).toBe(true);
  expect(result.current.appTheme).not.toHaveProperty('activeEffectColor');
  expect(result.current.appTheme).not.toHaveProperty('backgroundImage');
  expect(result.current.effectsStyles.commonTextColor).toEqual({});
});

// The factory counts its calls. It runs once for the dark Lunaro theme and once for the dark Arvel
// theme. Turning on the effects and returning to Lunaro add no call, and the first table comes
// back as the same object.
it('builds a cached table once per theme, with any effects', () => {
  const factory = jest.fn((theme: { primary400: string }) => ({ color: theme.primary400 }));
  const { result } = renderHook(
    () => ({ config: useAppThemeConfig(), table: useUIKitTheme('test table', factory) }),
    { wrapper: Providers },
  );
  const lunaroTable = result.current.table;

  act(() => result.current.config.setBrand(BrandConfigEnum.Arvel));
  expect(result.current.table).toEqual({ color: '#357AE1' });

  act(() => result.current.config.setEffectsTheme(EffectsThemeConfigEnum.Neon));
  act(() => result.current.config.setBrand(BrandConfigEnum.Lunaro));
  expect(result.current.table).toBe(lunaroTable);
  expect(factory).toHaveBeenCalledTimes(2);
});
