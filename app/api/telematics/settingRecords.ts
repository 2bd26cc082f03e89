import type { SendSettingDtoCodeEnum } from './enumerations';

export interface UnitSettingItem<Value> {
  /** Unique within the setting. */
  name: string;
  value?: Value | null;
  /** Only items with true can be changed. */
  supportedInConfiguration?: boolean;
  min?: number | null;
  max?: number | null;
  supportedValues?: number[] | null;
}

/** One setting of a Zavoz unit. Its items are grouped by the type of their values. */
export interface UnitSetting {
  code: SendSettingDtoCodeEnum;
  booleans?: UnitSettingItem<boolean>[] | null;
  /** Integers. */
  longs?: UnitSettingItem<number>[] | null;
  doubles?: UnitSettingItem<number>[] | null;
  strings?: UnitSettingItem<string>[] | null;
}

interface SentItem<Value> {
  name: string;
  value: Value;
}

export interface SendSettingDto {
  unitId: string;
  code: SendSettingDtoCodeEnum;
  booleans?: SentItem<boolean>[];
  longs?: SentItem<number | null>[];
  doubles?: SentItem<number | null>[];
  strings?: SentItem<string>[];
}
