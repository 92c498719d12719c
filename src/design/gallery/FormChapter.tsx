import { useState } from "react";
import { showAlert } from "@/platform/system/alert";
import { Button, ButtonClass } from "../components/Button/Button";
import { Checkbox } from "../components/Checkbox/Checkbox";
import { DateInput } from "../components/DateInput/DateInput";
import { DatePickerButton } from "../components/DatePickerButton/DatePickerButton";
import { InputModal } from "../components/InputModal/InputModal";
import { Modalbutton } from "../components/Modalbutton/Modalbutton";
import { NumberInput } from "../components/NumberInput/NumberInput";
import { RadioGroup } from "../components/RadioGroup/RadioGroup";
import { RoundedButton } from "../components/RoundedButton/RoundedButton";
import { StyledText } from "../components/StyledText/StyledText";
import { SwipeableModal } from "../components/SwipeableModal/SwipeableModal";
import { TextInput } from "../components/TextInput/TextInput";
import { Toggle } from "../components/Toggle/Toggle";
import { ValutaInput } from "../components/ValutaInput/ValutaInput";
import { Currency } from "../formats/numbers";
import { i18n } from "../texts/i18n";
import { FontClass } from "../theme/FontClass";
import { Icons } from "../theme/icons";
import { useTheme } from "../theme/useTheme";
import { showToast } from "../toast";
import { Plate, Plates } from "./Plate";
import { Section } from "./Section";

const readExchanges = () =>
  (["brussels", "amsterdam", "paris"] as const).map((value) => ({
    value,
    label: i18n.t(`markets.stockMarketGroups.${value}`),
  }));

export function FormChapter({ number }: { number: number }) {
  const { colorSchemeName } = useTheme();
  const [name, setName] = useState("");
  const [amount, setAmount] = useState<number>();
  const [price, setPrice] = useState(1234.5);
  const [isOn, setOn] = useState(true);
  const [date, setDate] = useState(new Date());
  const [exchanges] = useState(readExchanges);
  const [exchange, setExchange] = useState(exchanges[0]);
  const [openSheet, setOpenSheet] = useState<"exchange" | "sheet">();
  const close = () => setOpenSheet(undefined);

  const askToDelete = () =>
    showAlert({
      title: i18n.t("wallet.deletionAlert.title"),
      message: i18n.t("wallet.deletionAlert.message"),
      colorScheme: colorSchemeName,
      buttons: [
        { text: i18n.t("wallet.deletionAlert.cancel"), style: "cancel" },
        {
          text: i18n.t("wallet.deletionAlert.confirm"),
          style: "destructive",
          onPress: () => showToast(i18n.t("wallet.deletionAlert.confirm")),
        },
      ],
    });

  return (
    <Section
      number={number}
      title="Buttons and forms"
      intro="Everything here works by keyboard: Tab moves, Enter and the space bar act, Escape closes."
    >
      <Plates>
        <Plate name="Button">
          <Button text={i18n.t("general.save")} onPress={() => showToast(i18n.t("general.save"))} />
          <Button text={i18n.t("general.share")} iconName={Icons.ShareAndroid} />
          <Button text={i18n.t("general.save")} isLoading testID="loading_" />
        </Plate>
        <Plate name="Button, outline">
          <Button
            text={i18n.t("general.more")}
            buttonClass={ButtonClass.Outline}
            fontClass={FontClass.UiLabel1}
            testID="outline_"
          />
        </Plate>
        <Plate name="RoundedButton">
          <RoundedButton label={i18n.t("wallet.form.submitNew")} />
          <RoundedButton
            label={i18n.t("wallet.form.submitEdit")}
            disabled
            style={{ marginTop: 12 }}
          />
        </Plate>
        <Plate name="TextInput">
          <TextInput
            label={i18n.t("wallet.form.name.label")}
            value={name}
            onChangeText={setName}
            error={name ? undefined : i18n.t("wallet.form.name.required")}
            touched
          />
        </Plate>
        <Plate name="TextInput, several lines">
          <TextInput label={i18n.t("wallet.form.description.label")} multiline />
        </Plate>
        <Plate name="NumberInput">
          <NumberInput
            label={i18n.t("wallet.transaction.quantity.label")}
            value={amount}
            onChange={setAmount}
          />
        </Plate>
        <Plate name="ValutaInput">
          <ValutaInput
            label={i18n.t("wallet.transaction.price.label")}
            value={price}
            onChange={setPrice}
            currency={Currency.EUR}
          />
        </Plate>
        <Plate name="DateInput">
          <DateInput
            label={i18n.t("wallet.transaction.date.label")}
            value={date}
            onChange={setDate}
            maxDate={new Date()}
          />
        </Plate>
        <Plate name="DatePickerButton">
          <DatePickerButton
            buttonText={i18n.t("wallet.transaction.date.label")}
            onDateChange={showToast}
          />
        </Plate>
        <Plate name="RadioGroup">
          <RadioGroup values={exchanges} initialValue="amsterdam" onChange={() => {}} />
        </Plate>
        <Plate name="Checkbox">
          <Checkbox
            valueKey="keywords"
            value={isOn}
            onValueChange={(_key, value) => setOn(value)}
            label={i18n.t("profile.personalizedNews.filter.keywords.label")}
            subLabel={i18n.t("profile.personalizedNews.filter.keywords.subLabel")}
            iconName={Icons.Settings}
            iconSize={25}
            navigateToKeywords={() => showToast(i18n.t("keywords.title"))}
          />
          <Checkbox
            valueKey="recommended"
            value
            disabled
            onValueChange={() => {}}
            label={i18n.t("profile.personalizedNews.filter.recommended.label")}
            testID="disabled_"
          />
        </Plate>
        <Plate name="Toggle">
          <Toggle
            aria-label={i18n.t("menu.appSettings.darkmode.label")}
            value={isOn}
            onValueChange={setOn}
          />
        </Plate>
        <Plate name="Modalbutton and InputModal">
          <Modalbutton title={exchange.label} onPress={() => setOpenSheet("exchange")} />
          <InputModal
            isVisible={openSheet === "exchange"}
            setVisibleFalse={close}
            title={i18n.t("markets.board.modal.title")}
            saveItem={close}
          >
            <RadioGroup
              values={exchanges}
              initialValue={exchange.value}
              onChange={(value) =>
                setExchange(exchanges.find((one) => one.value === value) ?? exchange)
              }
            />
          </InputModal>
        </Plate>
        <Plate name="SwipeableModal">
          <Button
            text={i18n.t("general.more")}
            onPress={() => setOpenSheet("sheet")}
            testID="sheet_"
          />
          <SwipeableModal
            isVisible={openSheet === "sheet"}
            onClose={close}
            label={i18n.t("general.more")}
            style={{ padding: 24 }}
          >
            <StyledText fontClass={FontClass.UiBody1}>
              {i18n.t("markets.overview.toast.wallet.description")}
            </StyledText>
            <Button text={i18n.t("general.ok")} onPress={close} />
          </SwipeableModal>
        </Plate>
        <Plate name="Alert">
          <Button text={i18n.t("wallet.delete")} onPress={askToDelete} testID="alert_" />
        </Plate>
      </Plates>
    </Section>
  );
}
