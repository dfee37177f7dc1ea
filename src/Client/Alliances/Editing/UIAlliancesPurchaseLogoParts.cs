/*
 * Prices the parts of a chosen logo that the alliance doesn't own, and puts the logo into the form
 * once they are dealt with. SetData stores the logo and its target, fills the four tiles and sets
 * the confirm key by the form's mode. When editing, the confirmed purchase is sent from here; when
 * founding, nothing is sent and the price goes into the form's CreationCostNotes. SetData must run
 * before the sheet is used, since the key's actions read the stored fields. IsTooDear is state as
 * well: while it is set, OnFrame looks out for enough notes.
 */
using Client.Flows;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;

namespace Client.Alliances.Editing;

/// <summary>The price of a logo's premium parts: a founder pays them in notes with the founding, an alliance from its supplies.</summary>
public sealed class UIAlliancesPurchaseLogoParts : AllianceSheet
{
    public LogoPartReference FramePart = null!;
    public LogoPartReference IllustrationPart = null!;
    public LogoPartReference BackgroundColorPart = null!;
    public LogoPartReference ForegroundColorPart = null!;
    public Key InfoButton = null!;
    public Key ConfirmButton = null!;

    private UIAlliancesLogoElement _targetLogoElement = null!;
    private AllianceLogoData _logo = new();

    /// <summary>
    /// With a base price of 100 and missing parts for 30 this is 130. It is worked out at each
    /// read, so it follows _logo.
    /// </summary>
    private int FoundingPrice => Rules.AllianceGeneral.CreationCostNotes + GetPartsToBuy(_logo).GetCostNotes();

    /// <summary>
    /// A player without an alliance is measured against a blank AllianceData.
    /// </summary>
    public static AllianceLogoData GetPartsToBuy(AllianceLogoData logo) => logo.GetUnownedPremiumParts(AllianceData.Client ?? new());

    public UIAlliancesPurchaseLogoParts SetData(UIAlliancesLogoElement targetLogoElement, AllianceLogoData logo)
    {
        (_targetLogoElement, _logo) = (targetLogoElement, logo);
        var parts = GetPartsToBuy(logo);
        FramePart.Show(parts.Frame?.Price, parts.Frame?.ObjectParam?.Foreground, Color.White);
        IllustrationPart.Show(parts.Illustration?.Price, parts.Illustration?.ObjectParam?.Sprite, Color.White);
        BackgroundColorPart.ShowColor(parts.BackgroundColor);
        ForegroundColorPart.ShowColor(parts.ForegroundColor);

        if (UIAlliancesCreateAndEdit.Mode == UIAlliancesCreateAndEdit.Modes.Edit) UpdateConfirmButtonInEditMode();
        else OfferWithFounding();
        return this;
    }

    public void UpdateConfirmButtonInEditMode()
    {
        ConfirmButton.Caption.Say("General/BUY_TEXT");
        // Keeps OnFrame from turning this key into the founding offer, which is paid in notes.
        ConfirmButton.IsTooDear = false;
        // Without an alliance the left side is null, which isn't true, so the key goes grey.
        if (AllianceData.Client?.CanPay(GetPartsToBuy(_logo).GetPrice()) == true) Offer(ConfirmButton, () => AskToConfirm(ConfirmButton, Buy));
        else Offer(ConfirmButton, TellOfMissingSupplies, Tone.Grey);
    }

    public static UIAlliancesPurchaseLogoParts Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesPurchaseLogoParts(), "Alliance/PURCHASE_LOGO_COMPONENTS_TEXT", "Palette");
        sheet.ShowsSupplies = true;
        var tiles = Part.Row(sheet, "parts", Frame.Gap, Alignment.MiddleCenter).High(270);
        sheet.FramePart = LogoPartReference.Create(tiles, "Alliance/FRAME_TEXT");
        sheet.IllustrationPart = LogoPartReference.Create(tiles, "Alliance/ILLUSTRATION_TEXT");
        sheet.BackgroundColorPart = LogoPartReference.Create(tiles, "General/COLORS_TEXT");
        sheet.ForegroundColorPart = LogoPartReference.Create(tiles, "General/COLORS_TEXT");

        sheet.InfoButton = Key.CreateSquare(sheet.Foot, Tone.Blue, "Help").Sized(52, 50).Calling(sheet.OnInfoClicked);
        Part.Gap(sheet.Foot);
        sheet.AddKey(Frame.CancelTone, "General/CANCEL_TEXT").Calling(ReturnToSelector);
        // Has no caption yet; SetData has it written, as it depends on the mode.
        sheet.ConfirmButton = sheet.AddKey(Tone.Green);
        return sheet;
    }

    protected override void OnCreated() => AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;

    protected override void OnDestroyed() => AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;

    // The shop opens over the sheet, and brings what was missing.
    protected override void OnFrame()
    {
        // Looks only while the key is too dear. OfferWithFounding clears that mark once the notes
        // suffice, which ends the checking.
        if (ConfirmButton.IsTooDear && PlayerData.Client?.CouldPayNotes(FoundingPrice) == true) OfferWithFounding();
    }

    private static void OfferNotes() => UIManager.Current?.DoMissingHardCurrency("LogoPartsPurchase");

    private static void ReturnToSelector()
    {
        // Has to be set before the selector opens, as its OnEnabled reads it to decide whether to
        // reload the target's logo.
        Dialog.LogoSelector.KeepSelections = true;
        Dialog.Show(Dialog.LogoSelector);
    }

    private void OfferWithFounding()
    {
        // The key names the cost of the parts alone, but the check below covers the whole
        // founding: with 100 for founding and 30 for parts it says 30 and asks for 130.
        ConfirmButton.Text = $"{Texts.Translate("General/ADD_TEXT")} <sprite=0>{GetPartsToBuy(_logo).GetCostNotes()}";
        ConfirmButton.IsTooDear = !PlayerData.Client!.CouldPayNotes(FoundingPrice);
        Offer(ConfirmButton, ConfirmButton.IsTooDear ? OfferNotes : AddToFounding, Tone.Purple);
    }

    private void AddToFounding()
    {
        _targetLogoElement.SetLogoData(_logo);
        // Stores the whole sum and not an increase, so choosing parts twice doesn't count them
        // twice.
        Panel.CreateEditView.CreationCostNotes = FoundingPrice;
        Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
        CloseDialog();
    }

    private void Buy()
    {
        // Sends the whole logo, not just the missing parts. The form shows it at once, before the
        // answer comes.
        Send.AllianceLogoPurchase(_logo);
        _targetLogoElement.SetLogoData(_logo);
        CloseDialog();
        Panel.CreateEditView.AwaitAnswer();
        Panel.CreateEditView.UpdateConfirmButton(highlightFields: false);
    }

    private void TellOfMissingSupplies()
    {
        UIManager.DoMissingAllianceCurrencies();
        Explain(ConfirmButton, Texts.Translate("Alliance/NOT_ENOUGH_SUPPLIES_TOOLTIP"));
    }

    private void OnInfoClicked()
    {
        Term what = "Alliance/PURCHASE_LOGO_COMPONENTS_TOOLTIP_1", forHowLong = "Alliance/PURCHASE_LOGO_COMPONENTS_TOOLTIP_2";
        Explain(InfoButton, $"{what}\n\n{forHowLong}", UIPivot.Left);
    }

    private void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount)
    {
        if (IsActiveAndEnabled) UpdateConfirmButtonInEditMode();
    }
}
