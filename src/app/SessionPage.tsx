import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import { getSubscription } from "../core/state/subscription";
import { selectUserDetails, selectUserIsLoggedIn } from "../core/state/user";
import { useAuthentication } from "../core/useAuthentication";
import { Button } from "../design/components/Button/Button";
import { StyledText } from "../design/components/StyledText/StyledText";
import { FontClass } from "../design/theme/FontClass";
import { consent } from "../platform/consent";

/** Stands where the navigator will: who reads, and the way in and out. */
export function SessionPage() {
  const { login, logout, isLoading } = useAuthentication();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { firstName, email } = useSelector(selectUserDetails);
  const subscription = useSelector(getSubscription);
  return (
    <ScrollView>
      <StyledText fontClass={FontClass.UiH1b} testID="reader">
        {isLoggedIn ? `${firstName} ${email}` : "-"}
      </StyledText>
      <StyledText fontClass={FontClass.UiCell1}>{subscription?.name}</StyledText>
      {isLoggedIn ? (
        <Button text="Logout" onPress={logout} />
      ) : (
        <Button text="Login" isLoading={isLoading} onPress={() => login()} />
      )}
      <Button text="Consent" onPress={consent.showPreferences} />
    </ScrollView>
  );
}
