/*
 * Shows the kit's cards, tags, filter chips, menu and dividers with sample data. Big cards,
 * category cards, one tag and one menu item feed a shared press counter, while the chips keep a
 * separate list of active filters. Both pieces of state live in the component, so they start
 * afresh when it is mounted again.
 */
import { useState } from 'react';

import { Typography } from '@/ui/kit/basics/Typography';
import { Badge } from '@/ui/kit/cards/Badge';
import { BigCard } from '@/ui/kit/cards/BigCard';
import { CarCategoryCard } from '@/ui/kit/cards/CarCategoryCard';
import { Divider } from '@/ui/kit/cards/Divider';
import { ListMenu, type ListMenuItem } from '@/ui/kit/cards/ListMenu';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { Row } from '@/ui/kit/cards/Row';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';

/**
 * Holds the entries that need nothing from the component: one with a path and one marked hidden.
 * The entry that counts presses is appended during render, because its handler exists only there.
 */
const menu: ListMenuItem[] = [
  { title: 'Запись на тест-драйв', icon: IconEnum.Car, path: 'ScheduleTestdrive' },
  { title: 'Скрыто', isHidden: true },
];
/**
 * Each string serves as the chip's key, its label and its value in the active list, so duplicates
 * would clash as keys and toggle together.
 */
const filters = ['Все', 'Новости', 'Акции'];

export function CardsSection() {
  // Disabled cards receive the same handler as enabled ones, so a count that moves after pressing
  // one shows that the press got through.
  const [pressCount, setPressCount] = useState(0);
  // Starts with the first chip active. The list may become empty, and its order is the order of
  // pressing, which has no effect here since it is read with includes.
  const [activeFilters, setActiveFilters] = useState<readonly string[]>(['Все']);
  // The updater form works from the latest count, so quick presses in one batch are all counted.
  const press = () => setPressCount((count) => count + 1);
  // Removes the filter if it is present and appends it otherwise, returning a new array each time
  // so that React sees a change. The first chip has no special role: from ['Все'], pressing
  // 'Новости' gives ['Все', 'Новости'], and pressing 'Все' then leaves ['Новости'].
  const toggle = (filter: string) =>
    setActiveFilters((current) =>
      current.includes(filter) ? current.filter((other) => other !== filter) : [...current, filter],
    );

  return (
    <>
      <Typography size={14} style={sharedLayoutStyles.mb16} aria-live="polite">
        Presses: {pressCount}
      </Typography>
      <GallerySample title="Big cards" style={sharedLayoutStyles.gap12}>
        <Row style={sharedLayoutStyles.rowBetween}>
          <BigCard size="s" color="white" icon={IconEnum.QRCode} onClick={press}>
            QR-код
          </BigCard>
          <BigCard
            size="s"
            color="blue"
            renderImg={<Typography icon={IconEnum.Car} size={80} colorVariant="white" />}
            onClick={press}
          >
            Мои подарки
          </BigCard>
        </Row>
        <BigCard onClick={press}>Карта дилеров, у которых можно пройти обслуживание</BigCard>
        <BigCard size="l" color="gray_translucent" onClick={press}>
          Календарь событий
        </BigCard>
        <BigCard color="white" withIcon={false} renderContent="right" onClick={press}>
          В один ряд
        </BigCard>
        <BigCard color="blue" isDisabled onClick={press}>
          Недоступно
        </BigCard>
      </GallerySample>
      <GallerySample title="Category cards" style={sharedLayoutStyles.gap12}>
        <CarCategoryCard
          count="12 автомобилей"
          icon={<Typography icon={IconEnum.CarSideView} size={120} colorVariant="white" />}
          onClick={press}
        >
          Сервис
        </CarCategoryCard>
        <CarCategoryCard isDisabled onClick={press}>
          Недоступно
        </CarCategoryCard>
      </GallerySample>
      <GallerySample
        title="Tags"
        style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8, { flexWrap: 'wrap' }]}
      >
        <Tag text="В сети" fontSize={14} colorVariant="altBackground" isEnabled onPress={press} />
        <Tag
          text="Не в сети"
          fontSize={14}
          colorVariant="altBackground"
          isEnabled
          dotBackgroundVariant="secondary500BG"
        />
        <Tag text="Загрузка" fontSize={14} colorVariant="altBackground" isLoading loadingSize={16} />
        <Tag
          text="Тест-драйв"
          colorVariant="primary100BG"
          icon={IconEnum.Car}
          iconColorVariant="primary400"
        />
      </GallerySample>
      <GallerySample title="Filter chips" style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
        {filters.map((filter) => (
          <Badge key={filter} isActive={activeFilters.includes(filter)} onPress={() => toggle(filter)}>
            {filter}
          </Badge>
        ))}
      </GallerySample>
      <GallerySample title="Menu">
        <ListMenu items={[...menu, { title: 'С действием', icon: IconEnum.Settings, onPress: press }]} />
      </GallerySample>
      <GallerySample title="Dividers, with spacing and without">
        <Typography>Заголовок</Typography>
        <Divider />
        <PlainDivider />
      </GallerySample>
    </>
  );
}
