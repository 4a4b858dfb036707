import { useState } from 'react';
import { View } from 'react-native';
import { Progress } from '@/components/Progress';
import { Table } from '@/components/Table';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Tooltip } from '@/components/Tooltip';
import { Row, Section } from './Section';

export const ProgressSection = () => (
  <View style={{ gap: 16, overflow: 'hidden' }}>
    {[0.1, 0.45, 1].map((progress) => (
      <Progress.Bar key={progress} progress={progress} />
    ))}
  </View>
);

export const SwitchSection = () => {
  const [isToggle, setIsToggle] = useState(false);
  return (
    <Section title="ToggleSwitch">
      <ToggleSwitch.Default isToggle={isToggle} setIsToggle={setIsToggle} />
      <ToggleSwitch.Default isToggle={!isToggle} setIsToggle={(isOn) => setIsToggle(!isOn)} jc="flex-start" />
      <Row>
        <ToggleSwitch.Circle isToggle={isToggle} setIsToggle={setIsToggle} />
        <ToggleSwitch.Circle isToggle={!isToggle} setIsToggle={(isOn) => setIsToggle(!isOn)} />
      </Row>
    </Section>
  );
};

export const TableSection = () => (
  <>
    <Section title="Table" />
    <View style={{ height: 400 }}>
      <Table.Default />
    </View>
    <Section title="Tooltip">
      <Tooltip.DefaultTooltip />
    </Section>
  </>
);
