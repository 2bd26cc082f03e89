export const getCarStickerOrdersQueryKey = () => ['shop', 'orders', 'car-stickers'] as const;
