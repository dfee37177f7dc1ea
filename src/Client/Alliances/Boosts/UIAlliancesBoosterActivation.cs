/*
 * Lets the player pay for the start of a booster by moving supply sliders until their worth in
 * notes reaches the price. SetData must come before the sheet is shown, because OnEnabled takes
 * the slider limits from that price. A move goes through ChangeValue, which caps it and then
 * updates the bar and the key. Once the price is met, the key asks for confirmation, and Activate
 * sends the choice and closes the sheet.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Sounds;

namespace Client.Alliances.Boosts;

/// <summary>The start of a booster is paid with any mix of supplies that fills its bar.</summary>
public sealed class UIAlliancesBoosterActivation : SupplySheet
{
    private const float BarSeconds = 0.25f, FlashSeconds = 0.4f;

    public Banner Banner = null!;
    public Image BoosterImage = null!;
    public Slider BoosterBarSlider = null!;
    public Image BoosterBarFlash = null!;
    public Label BoosterBarText = null!;
    public Key ActivationButton = null!;

    private IAllianceBooster? _booster;
    private AllianceBoosterLevelInfo? _levelInfo;
    private int _requiredPriceAmount;
    private Sequence? _tweenSequence;

    /// <summary>The worth of the chosen supplies, in notes.</summary>
    public int InputPriceAmount => Sliders.Sum(static slider => slider.NotesValue);

    public static UIAlliancesBoosterActivation Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesBoosterActivation(), "Alliance/BOOSTER_ACTIVATE_TITLE", "RocketLaunch");
        sheet.ShowsSupplies = true;
        sheet.Banner = Banner.Create(sheet, Tone.Green);
        sheet.BoosterImage = Part.Slot(sheet.Banner.Logo).Filling();
        sheet.Sliders = SupplySlider.CreateAll(sheet);
        // The pieces have no price line here; the bar shows what they are worth together.
        foreach (var slider in sheet.Sliders) slider.PriceText.Hidden();
        sheet.BoosterBarSlider = Bar.Create(sheet, Tone.Gold, out sheet.BoosterBarText).High(36);
        sheet.BoosterBarText.FontSize = TextStyle.Value.Size;
        sheet.BoosterBarFlash = Part.Plate(sheet.BoosterBarSlider.Fill!, "mist").Filling();
        sheet.BoosterBarFlash.TakesHits = false;
        sheet.AddCancelKey();
        sheet.ActivationButton = sheet.AddKey(Tone.Green, "General/ACTIVATE_TEXT", "RocketLaunch");
        return sheet;
    }

    public UIAlliancesBoosterActivation SetData(IAllianceBooster booster, AllianceBoosterLevelInfo levelInfo)
    {
        (_booster, _levelInfo, _requiredPriceAmount) = (booster, levelInfo, levelInfo.PriceActivationNotesValue);
        BoosterImage.Sprite = booster.GetSprite();
        Banner.Name.Say(Term.Of(booster.BoosterBaseInfo.NameLocalization, levelInfo.Level));
        Banner.Sentence.Say(Term.Of(levelInfo.GetDescriptionTranslation));
        return this;
    }

    public void UpdateMaxCurrencies()
    {
        // The limit is the smaller of the stock and the pieces that would pay the whole price
        // alone: if 10 would pay it and 7 are in stock, the slider ends at 7.
        foreach (var slider in Sliders) slider.Reset(Math.Min(slider.Stock, CountPieces(_requiredPriceAmount, slider.Supply)));
    }

    public void UpdateActivationSlider()
    {
        // Integer division rounds down, so 999 of 1000 notes give 99, and 100 appears only when
        // the price is met. Whole pieces can overshoot it, hence the cap.
        var percent = _requiredPriceAmount > 0 ? Math.Min(100, InputPriceAmount * 100 / _requiredPriceAmount) : 0;
        BoosterBarText.Text = $"{percent}/100";
        BoosterBarSlider.Paint(percent == 100 ? Tone.Green : Tone.Gold);
        // On a full bar the flash starts opaque and fades to 0 in the sequence below; otherwise it
        // is 0 from the start.
        BoosterBarFlash.Alpha = percent == 100 ? 1 : 0;
        // The earlier sequence has to stop first, or both would write to the same bar and flash.
        _tweenSequence?.Kill();
        _tweenSequence = Tweens.Sequence();
        _tweenSequence.Join(
            Tweens.To(BoosterBarSlider, static bar => bar.Value, static (bar, value) => bar.Value = value, percent / 100f, BarSeconds));
        _tweenSequence.Join(Tweens.To(BoosterBarFlash, static flash => flash.Alpha, static (flash, alpha) => flash.Alpha = alpha, 0f, FlashSeconds));
        UpdateActivationButton();
    }

    public void UpdateActivationButton()
    {
        if (InputPriceAmount < _requiredPriceAmount) Refuse(ActivationButton, "Alliance/BOOSTER_BAR_NOT_FULL_ERROR");
        else Offer(ActivationButton, () => AskToConfirm(ActivationButton, Activate));
    }

    public override void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount)
    {
        // A hidden sheet can skip this, because OnEnabled empties it when it is shown.
        if (!Object.ActiveInHierarchy) return;

        // A confirmation that is open was about the amounts before.
        ContextMenu.Hide();
        Empty();
    }

    /// <summary>A slider goes no further than the price needs.</summary>
    protected override void ChangeValue(SupplySlider slider, int pieces)
    {
        // The sum already counts this slider, so its own worth is taken out to find what the
        // others leave open. With a price of 100, 60 from the others and pieces worth 15, 40 notes
        // are open and 3 pieces are allowed.
        var needed = CountPieces(_requiredPriceAmount - (InputPriceAmount - slider.NotesValue), slider.Supply);
        if (pieces > needed)
        {
            // That calls this again.
            slider.Amount = needed;
            // The nested call has played the tick and updated the bar; going on would do both
            // twice.
            return;
        }

        Play(UIAudioTypes.SliderTick);
        UpdateActivationSlider();
    }

    protected override void OnEnabled()
    {
        // Set directly, so that the bar does not slide down from where it stood at the last
        // closing.
        BoosterBarSlider.Value = 0;
        Empty();
    }

    protected override void OnDisabled() => _tweenSequence?.Kill();

    /// <summary>The fewest that are worth so many notes.</summary>
    private static int CountPieces(int notes, AllianceCurrency supply) => Math.Max(0, (int)MathF.Ceiling((float)notes / supply.GetNotesValue()));

    private void Empty()
    {
        // The limits come first, since resetting the sliders changes the amounts from which the
        // bar is computed.
        UpdateMaxCurrencies();
        UpdateActivationSlider();
    }

    private void Activate()
    {
        Send.AllianceBoosterActivate(_booster!, _levelInfo!, Amounts);
        // The boosters page lifts this when BoostersChanged reaches it.
        Panel.BoostersView.IsPending = true;
        CloseDialog();
    }
}
