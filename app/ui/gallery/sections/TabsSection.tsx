/*
 * Shows two tab rows and three brand pickers side by side in the gallery. Presses in either row
 * write to one state, which only the sample's title reads. The three pickers get the same value
 * and setter, so a choice in one reaches the others and the caption below them.
 */
import { useState } from 'react';

import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TabsWithAnimatedLine } from '@/ui/kit/tabs/TabsWithAnimatedLine';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { GallerySample } from '../GallerySample';

const manyTabs = ['Публикации', 'Люди', 'Мероприятия', 'Обслуживание автомобиля', 'Настройки'];

export function TabsSection() {
  // Holds the index last pressed in either row and is not passed back to the rows. The title
  // therefore starts at 0, although the second row starts on tab 2.
  const [tab, setTab] = useState(0);
  // `null` means that no brand is chosen, and the caption then reads "none".
  const [brand, setBrand] = useState<BrandConfigEnum | null>(BrandConfigEnum.Arvel);
  return (
    <>
      <GallerySample title={`Tabs, number ${tab} is active`} style={sharedLayoutStyles.gap16}>
        <TabsWithAnimatedLine tabs={['Личные данные', 'Сообщество']} onTabPress={setTab} />
        <TabsWithAnimatedLine tabs={manyTabs} initialActiveTab={2} onTabPress={setTab} />
      </GallerySample>
      <GallerySample
        title="Brands: free choice, all three with one always chosen, disabled"
        style={sharedLayoutStyles.gap16}
      >
        <BrandPicker value={brand} setValue={setBrand} />
        <BrandPicker value={brand} setValue={setBrand} showTavrin isNotNullable />
        <BrandPicker value={brand} setValue={setBrand} disabled />
        <Typography size={14} aria-live="polite">
          Chosen: {brand ?? 'none'}
        </Typography>
      </GallerySample>
    </>
  );
}
