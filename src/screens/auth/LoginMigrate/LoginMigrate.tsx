import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Logo, PictureGround } from '@/screens/shared/forms';
import { PreViewVitaro3 } from './PreViewVitaro3';
import { TestSheet } from './TestSheet';
import { useLoginMigrate } from './useLoginMigrate';

const HOLD_MS = 3000;

const LoginMigrate = () => {
  const { isWaiting, test, ...welcome } = useLoginMigrate();
  return (
    <>
      {isWaiting ? (
        <PictureGround>
          <AndroidBackControl exit />
          {test ? (
            <Press dim={1} delayLongPress={HOLD_MS} onLongPress={test.show} aria-label="Vitaro">
              <Logo />
            </Press>
          ) : (
            <Logo />
          )}
        </PictureGround>
      ) : (
        <PreViewVitaro3 {...welcome} />
      )}
      {test && <TestSheet {...test} />}
    </>
  );
};

export default LoginMigrate;
