import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

export interface CommunityLink {
  label: string;
  icon: IconGlyph;
  address: string;
}

export const brandCommunities: Record<'arvel' | 'lunaro', CommunityLink[]> = {
  arvel: [
    { label: 'Telegram', icon: IconEnum.Telegram, address: 'https://social.arvel.example/telegram' },
    { label: 'VK', icon: IconEnum.Vk, address: 'https://social.arvel.example/vk' },
    { label: 'YouTube', icon: IconEnum.Youtube, address: 'https://social.arvel.example/youtube' },
    { label: 'ARVEL CLUB', icon: IconEnum.Telegram, address: 'https://social.arvel.example/club' },
  ],
  lunaro: [
    { label: 'Telegram', icon: IconEnum.Telegram, address: 'https://social.lunaro.example/telegram' },
    { label: 'VK', icon: IconEnum.Vk, address: 'https://social.lunaro.example/vk' },
    { label: 'YouTube', icon: IconEnum.Youtube, address: 'https://social.lunaro.example/youtube' },
    { label: 'Dzen', icon: IconEnum.ViewCards, address: 'https://social.lunaro.example/dzen' },
    { label: 'LUNARO CLUB', icon: IconEnum.Telegram, address: 'https://social.lunaro.example/club' },
  ],
};
