/*
 * Draws the list of logins in one card: contacts first, then social accounts. Pressing a contact
 * remembers its row and opens a sheet with the possible actions, while pressing an account goes
 * straight to the hook. The hook owns the data and the changes; this screen holds only which
 * contact was pressed and whether the sheet is open. Someone who comes with `fromVt2` gets no back
 * button and leaves through the button at the bottom.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { LoginOptions } from './LoginOptions';
import type { ContactRow, SocialRow } from './loginRows';
import { useConnectAccount } from './useConnectAccount';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const LOGO = 32;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 68,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  texts: { flex: 1 },
  /** On a narrow phone it takes two lines before the name of the account breaks. */
  action: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  actionText: { flexShrink: 1, textAlign: 'right' },
  account: { flex: 1, minWidth: 70 },
});

/**
 * Leaving out `isFirst` counts as not being first. The account rows rely on this: they follow the
 * contacts and so need the dividing line.
 */
interface RowProps {
  isFirst?: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Row = ({ isFirst, onPress, children }: RowProps) => (
  <Press onPress={onPress} style={[styles.row, !isFirst && styles.divided]}>
    {children}
  </Press>
);

/**
 * An empty `value` means that no such contact is linked, and a dash then fills its line.
 */
const Contact = ({ row: { title, value } }: { row: ContactRow }) => (
  <>
    <View style={styles.texts}>
      <Typography.Default title={title} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default title={value || '-'} size={SIZE.S22} color={GRAY.DARK_SHADE} />
    </View>
    <Onward />
  </>
);

/**
 * The keys have to cover those of `SocialRow`, since the lookup below has no fallback.
 */
const LOGOS = { apple: Icons.AppleCircle, google: Icons.GoogleCircle };

/**
 * The whole row is the button, so the text on the right only names what a press will do:
 * disconnect a linked account or connect one that is not linked.
 */
const Account = ({ row: { key, title, isConnect } }: { row: SocialRow }) => {
  const Logo = LOGOS[key];
  return (
    <>
      <Logo width={LOGO} height={LOGO} />
      <Typography.Default title={title} size={SIZE.S22} color={GRAY.DARK_SHADE} customStyle={styles.account} />
      <View style={styles.action}>
        <Typography.Default
          title={isConnect ? 'myProfile.disConnect' : 'myProfile.connect'}
          size={SIZE.S20}
          fontFamily={FAMILY.MEDIUM}
          color={isConnect ? GRAY.MATTERHORN : BLUE.CERULEAN}
          customStyle={styles.actionText}
        />
        <Icons.Connect width={20} height={20} />
      </View>
    </>
  );
};

/** The ways in which the person can sign in. */
const ConnectAccount = () => {
  // `isLoaded` and `hasFailed` are separate: once a list is there it stays in sight, even if a
  // later load fails. The failure with its retry takes the place of the card only while there is
  // no list.
  const screen = useConnectAccount();
  const { fromVt2, contacts, accounts } = screen;
  // The contact rows exist even before the logins are loaded, with empty values, so the sheet has
  // a row from the first render on.
  const [pressed, setPressed] = useState(contacts[0]);
  const [isAsking, setAsking] = useState(false);

  return (
    <>
      {fromVt2 && <AndroidBackControl do_nothing />}
      <Page isBack={!fromVt2} title="setting.connectedAccounts" ground={STYLES.WHITE.GHOST} gap={24}>
        {screen.isLoaded && (
          <Cards.Default borderRadius={16}>
            {contacts.map((row, index) => (
              <Row
                key={row.key}
                isFirst={!index}
                onPress={() => {
                  // The row is kept apart from the open state, so closing the sheet does not take
                  // away the row that its texts and its delayed action need.
                  setPressed(row);
                  setAsking(true);
                }}
              >
                <Contact row={row} />
              </Row>
            ))}
            {accounts.map((row) => (
              <Row key={row.key} onPress={() => screen.pressAccount(row)}>
                <Account row={row} />
              </Row>
            ))}
          </Cards.Default>
        )}
        {!screen.isLoaded && screen.hasFailed && (
          <Middle>
            <LoadFailed onRetry={screen.load} />
          </Middle>
        )}
        {fromVt2 && <Buttons.DefaultButton title="common.welcomeVt3" onPress={screen.goHome} />}
      </Page>
      <LoginOptions
        row={pressed}
        isOpen={isAsking}
        onClose={() => setAsking(false)}
        onEdit={screen.editContact}
        onRemove={screen.removeContact}
      />
    </>
  );
};

export default ConnectAccount;
