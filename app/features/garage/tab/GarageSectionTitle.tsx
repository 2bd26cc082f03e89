import { SectionHeading } from '@/ui/kit/headers/SectionHeading';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

export function GarageSectionTitle({ children }: { children: string }) {
  return (
    <SectionHeading size={24} style={sharedLayoutStyles.mt32}>
      {children}
    </SectionHeading>
  );
}
