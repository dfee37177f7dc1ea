using Client.Widgets;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Alliances;
using Simulation.Alliances.Boosts;
using Simulation.Sounds;

namespace Client.Alliances.Boosts;

/// <summary>The start of a booster is paid with any mix of supplies that fills its bar.</summary>
public sealed class UIAlliancesBoosterActivation : AllianceSheet
{
    private const float BarSeconds = 0.25f;

    public Banner Banner = null!;
    public Image BoosterImage = null!;
    public List<SupplySlider> Sliders = [];
    public Slider BoosterBarSlider = null!;
    public Label BoosterBarText = null!;
    public Key ActivationButton = null!;

    private IAllianceBooster? _booster;
    private AllianceBoosterLevelInfo? _levelInfo;
    private int _requiredPriceAmount;
    private Tween? _tween;

    /// <summary>What the chosen supplies are worth, in notes.</summary>
    public int InputPriceAmount => Sliders.Sum(static slider => slider.NotesValue);

    public static UIAlliancesBoosterActivation Create(Spot parent)
    {
        var sheet = CreateSheet(parent, new UIAlliancesBoosterActivation(), "Alliance/BOOSTER_ACTIVATE_TITLE", "RocketLaunch");
        sheet.ShowsSupplies = true;
        sheet.Banner = Banner.Create(sheet, Tone.Green);
        sheet.BoosterImage = Part.Slot(sheet.Banner.Logo).Filling();
        sheet.Sliders = SupplySlider.CreateAll(sheet);
        foreach (var slider in sheet.Sliders) slider.PriceText.Hidden();
        sheet.BoosterBarSlider = Bar.Create(sheet, Tone.Gold, out sheet.BoosterBarText).High(36);
        sheet.BoosterBarText.FontSize = TextStyle.Value.Size;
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
        foreach (var slider in Sliders) slider.Reset(Math.Min(slider.Stock, CountPieces(_requiredPriceAmount, slider.Supply)));
    }

    public void UpdateActivationSlider()
    {
        var percent = _requiredPriceAmount > 0 ? Math.Min(100, InputPriceAmount * 100 / _requiredPriceAmount) : 0;
        BoosterBarText.Text = $"{percent}/100";
        BoosterBarSlider.Paint(percent == 100 ? Tone.Green : Tone.Gold);
        _tween?.Kill();
        _tween = Tweens.To(BoosterBarSlider, static bar => bar.Value, static (bar, value) => bar.Value = value, percent / 100f, BarSeconds);
        UpdateActivationButton();
    }

    public void UpdateActivationButton()
    {
        if (InputPriceAmount < _requiredPriceAmount) Refuse(ActivationButton, "Alliance/BOOSTER_BAR_NOT_FULL_ERROR");
        else Offer(ActivationButton, () => AskToConfirm(ActivationButton, Activate));
    }

    public void OnAllianceCurrenciesChanged(string profileID, AlliancePriceTriple amount)
    {
        if (!Object.ActiveInHierarchy) return;

        // A confirmation that is open was about the amounts before.
        ContextMenu.Hide();
        Empty();
    }

    protected override void OnCreated()
    {
        AllianceEventHandling.AllianceCurrenciesChanged += OnAllianceCurrenciesChanged;
        foreach (var slider in Sliders) slider.Row.Slider.ValueChanged.Add(_ => ChangeValue(slider));
    }

    protected override void OnDestroyed() => AllianceEventHandling.AllianceCurrenciesChanged -= OnAllianceCurrenciesChanged;

    protected override void OnEnabled()
    {
        BoosterBarSlider.Value = 0;
        Empty();
    }

    protected override void OnDisabled() => _tween?.Kill();

    /// <summary>The fewest that are worth so many notes.</summary>
    private static int CountPieces(int notes, AllianceCurrency supply) => Math.Max(0, (int)MathF.Ceiling((float)notes / supply.GetNotesValue()));

    private void Empty()
    {
        UpdateMaxCurrencies();
        UpdateActivationSlider();
    }

    /// <summary>A slider goes no further than the price needs.</summary>
    private void ChangeValue(SupplySlider slider)
    {
        var needed = CountPieces(_requiredPriceAmount - (InputPriceAmount - slider.NotesValue), slider.Supply);
        if (slider.Amount > needed)
        {
            // That calls this again.
            slider.Amount = needed;
            return;
        }

        Play(UIAudioTypes.SliderTick);
        UpdateActivationSlider();
    }

    private void Activate()
    {
        Send.AllianceBoosterActivate(_booster!, _levelInfo!, SupplySlider.GetAmounts(Sliders));
        Panel.BoostersView.IsPending = true;
        CloseDialog();
    }
}
