/*
 * Sells supplies to the alliance for the player's own notes. Opening the sheet resets the sliders,
 * and each move rewrites the prices and the purchase key. Purchase pays the notes, sends the
 * amounts and sets IsPending, which lasts until AllianceCurrenciesChanged arrives for this player.
 * If that event carries an amount of some worth, the success dialog opens; if not, a sheet that is
 * still visible is reset and explains the refusal.
 */
using Client.Flows;
using Client.Interface.Tooltips;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances.Boosts;

/// <summary>A member buys supplies for the alliance, with notes of his own.</summary>
public sealed class UIAlliancesResupply : SupplySheet
{
    public Key PurchaseButton = null!, InfoButton = null!;
    public Image PendingObject = null!;

    [NotAuthored] public bool IsPending { get => PendingObject.Object.ActiveSelf; set => PendingObject.SetActive(value); }

    public static UIAlliancesResupply Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesResupply(), "Alliance/DONATE_TO_ALLIANCE_TEXT", "HandHeart");
        sheet.ShowsSupplies = true;
        TextStyle.Sentence.WriteLines(sheet, "Alliance/DONATE_TOOLTIP_DESC_1", Alignment.MiddleCenter);
        sheet.Sliders = SupplySlider.CreateAll(sheet);
        sheet.InfoButton = Key.CreateSquare(sheet.Foot, Tone.Blue, "Help").Sized(56, 56).Calling(sheet.ShowInformation);
        Part.Gap(sheet.Foot);
        sheet.AddCancelKey();
        sheet.PurchaseButton = sheet.AddKey(Tone.Purple, sign: "thing/notes");
        sheet.PendingObject = Pending.Create(sheet);
        return sheet;
    }

    public void UpdatePurchaseButton()
    {
        // While an answer is awaited the key has to stay refused, even if a slider is moved.
        if (IsPending || PlayerData.Client is not { } player) return;

        var price = Amounts.GetNotesValue();
        // Nothing chosen counts as payable, so that an empty choice does not look too dear. This
        // precedes the lines below because they read IsTooDear.
        PurchaseButton.ShowPrice("notes", LocalizationHelper.FormatInt(price), canPay: price == 0 || player.CouldPayNotes(price));
        if (price == 0) Refuse(PurchaseButton);
        else Offer(PurchaseButton, PurchaseButton.IsTooDear ? OfferNotes : () => AskToConfirm(PurchaseButton, Purchase), Tone.Purple);
    }

    public override void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount)
    {
        // The event can concern other members too, so only the player's own profile ends the wait.
        if (!IsPending || profileID != PlayerData.Client?.ID) return;

        IsPending = false;
        if (amount.GetNotesValue() > 0) Dialog.Show(Dialog.DonationSuccess.SetData(amount.Notebooks, amount.Phones, amount.Laptops));
        else if (Object.ActiveInHierarchy) ShowRefusal();
    }

    protected override void ChangeValue(SupplySlider slider, int pieces)
    {
        WritePrices(slider);
        Play(UIAudioTypes.SliderTick);
        UpdatePurchaseButton();
    }

    protected override void OnEnabled() => ResetSliders();

    // The shop opens over the sheet, and brings what was missing.
    protected override void OnFrame()
    {
        // Looks each frame, but updates just once: after the update the price is no longer too
        // dear.
        if (PurchaseButton.IsTooDear && PlayerData.Client?.CouldPayNotes(Amounts.GetNotesValue()) == true) UpdatePurchaseButton();
    }

    private static void OfferNotes() => UIManager.Instance.DoMissingHardCurrency("AllianceResupply");

    private static void WritePrices(SupplySlider slider) => slider.PriceText.Text =
        $"{Texts.Translate("Alliance/PRICE_FOR_ONE_TEXT")}<sprite=0>{slider.Supply.GetNotesValue()}    "
        + $"{Texts.Translate("Alliance/PRICE_TOTAL_TEXT")}<sprite=0>{slider.NotesValue}";

    private void ResetSliders()
    {
        foreach (var slider in Sliders)
        {
            var limits = slider.Supply.Info;
            // The free room in the store, held between 0 and the limit of one purchase. With a
            // maximum of 500, a stock of 450 and a limit of 100 the slider ends at 50; a store
            // that is over its maximum gives 0.
            slider.Reset(Math.Clamp(limits.MaxAmount - slider.Stock, 0, limits.MaxPurchase));
            WritePrices(slider);
        }
        UpdatePurchaseButton();
    }

    private void Purchase()
    {
        // TryPayNotes takes the notes as part of the test, so it has to come last: without an
        // alliance nothing may be paid.
        if (AllianceData.Client is null || !PlayerData.Client!.TryPayNotes(Amounts.GetNotesValue(), fromSource: "")) return;

        Send.AllianceCurrencyPurchase(Amounts);
        IsPending = true;
        // Refused directly, because UpdatePurchaseButton does nothing while IsPending is set.
        Refuse(PurchaseButton);
    }

    /// <summary>Somebody else has filled the stores in the meantime.</summary>
    private void ShowRefusal()
    {
        // The stock has changed, so the limits are computed afresh before the player chooses
        // again.
        ResetSliders();
        Explain(PurchaseButton, Texts.Translate("Projects/DONATION_REFUSED"));
    }

    private void ShowInformation() => Explain(
        InfoButton, $"{Texts.Translate("Alliance/DONATE_TOOLTIP_DESC_1")}\n\n{Texts.Translate("Alliance/DONATE_TOOLTIP_DESC_2")}", UIPivot.Left);
}
