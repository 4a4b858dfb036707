import { Typography } from '@/components/Typography';

export const Heading = ({ title }: { title: string }) => <Typography.Heading rank="card" title={title} />;
