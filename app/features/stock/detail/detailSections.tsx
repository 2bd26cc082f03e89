import type { PropsWithChildren, ReactNode } from 'react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CarFeatureResponse } from '@/api/content/carRecords';
import type { StockVehicle } from '@/api/stock/vehicleRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { capitalize } from '@/ui/text/formats';

export const CarDetailBenefitCard = ({ name, description, image }: Omit<CarFeatureResponse, 'id'>) => (
  <View style={sharedLayoutStyles.mt16}>
    {!!image && <ResizableImage file={image} contentFit="cover" style={styles.benefit} />}
    <SectionHeading>{name}</SectionHeading>
    <Typography size={14}>{description}</Typography>
  </View>
);

export const DetailSection = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={sharedLayoutStyles.mt24}>
    <Typography size={24} fontWeight={300} accessibilityRole="header">
      {title}
    </Typography>
    <Divider style={sharedLayoutStyles.mb8} />
    <View style={sharedLayoutStyles.gap4}>{children}</View>
  </View>
);

const Lines = ({ children }: { children: ReactNode[] }) =>
  children.map((line, index) => (
    <Fragment key={index}>
      {index > 0 && <PlainDivider style={sharedLayoutStyles.mv8} />}
      {line}
    </Fragment>
  ));

export function Equipment({
  groups,
  versionName = '',
}: {
  groups: StockVehicle['baseOptions'];
  versionName?: string;
}) {
  const { carStock, formatString } = useLocale().translations;
  if (!groups?.length) return null;
  return (
    <DetailSection title={formatString(carStock.equipment, versionName)}>
      {groups.map((group, groupIndex) => (
        <Accordion key={groupIndex} label={group.name}>
          <Lines>
            {(group.options ?? []).map(({ name }, index) => (
              <Typography key={index} size={14} colorVariant="SecondaryText">
                {name}
              </Typography>
            ))}
          </Lines>
        </Accordion>
      ))}
    </DetailSection>
  );
}

export function Characteristics({ groups }: { groups: StockVehicle['specifications'] }) {
  const { carStock } = useLocale().translations;
  if (!groups?.length) return null;
  return (
    <DetailSection title={carStock.characteristics}>
      {groups.map((group, groupIndex) => (
        <Accordion key={groupIndex} label={capitalize(group.name)}>
          <Lines>
            {(group.options ?? []).map(({ name, value }, index) => (
              <View key={index}>
                <Typography size={12} colorVariant="SecondaryText">
                  {name}
                </Typography>
                <Typography>{value}</Typography>
              </View>
            ))}
          </Lines>
        </Accordion>
      ))}
    </DetailSection>
  );
}

const styles = StyleSheet.create({ benefit: { height: 210, marginBottom: 16, borderRadius: 12 } });
