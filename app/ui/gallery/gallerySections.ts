/*
 * Builds the ordered table of gallery sections, pairing a title with a component whose module is
 * imported on demand. A small helper wraps each loader in React's lazy, so evaluating this table
 * starts no import by itself; the import begins when React first renders that component. Whatever
 * renders an entry needs a Suspense boundary above it to cover the wait.
 */
import { type ComponentType, lazy } from 'react';

/**
 * Section takes no props, so a section has to get its state and styles from its own hooks.
 */
interface GallerySection {
  title: string;
  Section: ComponentType;
}

/**
 * React's lazy expects a module with a default export, while the loaders resolve to a named
 * component, so the result is rewrapped as { default: component }. Callers pass a function instead
 * of a path because bundlers need a literal string inside import() to find the module.
 */
const section = (title: string, load: () => Promise<ComponentType>): GallerySection => ({
  title,
  Section: lazy(async () => ({ default: await load() })),
});

/**
 * Built once at module level, which keeps each lazy component's identity stable; creating them
 * during a render would remount the section and drop its state. Two entries load the same maps
 * module and pick different exports from it.
 */
export const gallerySections: readonly GallerySection[] = [
  section('Colours', async () => (await import('./sections/ColorsSection')).ColorsSection),
  section('Typography', async () => (await import('./sections/TypographySection')).TypographySection),
  section('Buttons', async () => (await import('./sections/ButtonsSection')).ButtonsSection),
  section(
    'Icon buttons and tiles',
    async () => (await import('./sections/IconButtonsSection')).IconButtonsSection,
  ),
  section('Screen layout', async () => (await import('./sections/LayoutSection')).LayoutSection),
  section('Text fields', async () => (await import('./sections/TextFieldsSection')).TextFieldsSection),
  section('Choices', async () => (await import('./sections/ChoicesSection')).ChoicesSection),
  section(
    'Entry and safe buttons',
    async () => (await import('./sections/EntryButtonsSection')).EntryButtonsSection,
  ),
  section('Headers and menus', async () => (await import('./sections/HeadersSection')).HeadersSection),
  section('Dropdown and accordion', async () => (await import('./sections/DropdownSection')).DropdownSection),
  section('Pickers', async () => (await import('./sections/PickersSection')).PickersSection),
  section('Toasts', async () => (await import('./sections/ToastsSection')).ToastsSection),
  section('Dialogs', async () => (await import('./sections/DialogsSection')).DialogsSection),
  section('Texts and links', async () => (await import('./sections/TextLinksSection')).TextLinksSection),
  section('Content', async () => (await import('./sections/ContentSection')).ContentSection),
  section('Cards and tags', async () => (await import('./sections/CardsSection')).CardsSection),
  section('Tabs and brands', async () => (await import('./sections/TabsSection')).TabsSection),
  section('Long list', async () => (await import('./sections/LongListSection')).LongListSection),
  section('List states', async () => (await import('./sections/ListStatesSection')).ListStatesSection),
  section('Requests and notices', async () => (await import('./sections/RequestsSection')).RequestsSection),
  section('Pictures and viewer', async () => (await import('./sections/PicturesSection')).PicturesSection),
  section('Carousel', async () => (await import('./sections/CarouselSection')).CarouselSection),
  section('Uploads and file picker', async () => (await import('./sections/UploadsSection')).UploadsSection),
  section('Sheets with snap points', async () => (await import('./sections/SheetsSection')).SheetsSection),
  section('Clustered map', async () => (await import('./sections/MapsSection')).ClusteredMapSection),
  section('Shapes on maps', async () => (await import('./sections/MapsSection')).MapShapesSection),
  section('Codes', async () => (await import('./sections/CodesSection')).CodesSection),
];
