using Client.Overlays;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.EntityDialogs;

/// <summary>A dialog with a second page, on which all things of its kind are raised to a chosen level for one payment.</summary>
public abstract partial class BatchUpgradeDialog<T, TLevel> : PlaqueDialog<T> where T : class, IOverlayData where TLevel : Parameters.LevelInfo<TLevel>
{
    public SceneObject DetailsParent = null!, UpgradeAllParent = null!;
    public Button ViewUpgradeAllButton = null!, ViewDetailsButton = null!;
    public Button DecreaseTargetLevelButton = null!, IncreaseTargetLevelButton = null!;
    public Label UpgradeAllTargetInfoText = null!, TargetLevelValueText = null!, AffectedCountText = null!;

    public abstract List<TLevel> TypeLevels { get; }

    /// <summary>The target may lie one above what the player is allowed, so that he can unlock that there.</summary>
    [NotAuthored]
    public int UpgradeTargetLevel { get; set => field = value < LowestTarget ? LowestTarget : Math.Min(value, HighestTarget); }

    public UpgradeData CurrentUpgradeData => IsSingle ? OfferSingle() : OfferAll(UpgradeTargetLevel);

    /// <summary>The one below that to which the upgrade leads.</summary>
    public TLevel CurrentLevelInfo => TypeLevels[CurrentUpgradeData.Level - 2];

    public TLevel? NextLevelInfo => TypeLevels.ElementAtOrDefault(CurrentUpgradeData.Level - 1);

    protected bool IsSingle => CurrentUpgradeContext == UpgradeContext.Single;

    /// <summary>The level of the thing that is shown.</summary>
    protected abstract int Level { get; }

    protected abstract int LowestTarget { get; }
    protected abstract int HighestTarget { get; }

    /// <summary>The same thing again keeps the chosen level, as far as that is still to be had.</summary>
    public override void SetData(IOverlayData? data)
    {
        var isSame = DialogData == data;
        base.SetData(data);
        if (data is not null) UpgradeTargetLevel = isSame ? UpgradeTargetLevel : Level;
    }

    public override void Show()
    {
        base.Show();
        ShowUpgradeDetails();
        UpgradeTargetLevel = Level;
    }

    public void ShowUpgradeDetails()
    {
        CurrentUpgradeContext = UpgradeContext.Single;
        UpdateUpgradeContextElements();
    }

    public void ShowUpgradeAll()
    {
        CurrentUpgradeContext = UpgradeContext.All;
        UpdateUpgradeAllElements();
        UpdateUpgradeContextElements();
    }

    public void DecreaseTargetLevel() => MoveTargetLevel(-1);
    public void IncreaseTargetLevel() => MoveTargetLevel(1);

    protected abstract UpgradeData OfferSingle();
    protected abstract UpgradeData OfferAll(int target);
    protected abstract (string Headline, string Count) Describe(UpgradeData offer);
    protected abstract void UpdateButtons();

    /// <summary>One above the highest level that the player has by his own level or has unlocked early.</summary>
    protected static int FindHighestTarget(List<TLevel> levels, int unlocked, Func<TLevel, int> playerLevelOf)
    {
        var reached = levels.TakeWhile(level => playerLevelOf(level) <= Player.LevelInfo.Level).LastOrDefault()?.Level ?? 1;
        return Math.Min(levels.Count, Math.Max(unlocked, reached) + 1);
    }

    protected void UpdateUpgradeAllElements()
    {
        UpdateButtons();
        UpdateTargetLevelButtons();
        var offer = CurrentUpgradeData;
        (UpgradeAllTargetInfoText.Text, AffectedCountText.Text) = Describe(offer);
        TargetLevelValueText.Text = $"{offer.Level}";
    }

    protected void ShowUpgradeOffer(bool isShown, UpgradeData offer)
    {
        ShowUpgradePrice(offer.Cost);
        if (NextLevelInfo is null || offer.Count == 0) UpgradeButton.SetText(LocalizedTerms.General.MAX_TEXT);
        UpgradeButton.Button.Interactable = offer.Count > 0;
        UpgradeButton.SetActive(isShown);
    }

    protected override void OnLanguageChanged()
    {
        if (DialogData.IsAlive()) Refresh();
    }

    private void UpdateUpgradeContextElements()
    {
        DetailsParent.SetActive(IsSingle);
        UpgradeAllParent.SetActive(!IsSingle);
        ViewDetailsButton.Object.SetActive(!IsSingle);
        UpdateButtons();
    }

    private void UpdateTargetLevelButtons()
    {
        IncreaseTargetLevelButton.Interactable = UpgradeTargetLevel < HighestTarget;
        DecreaseTargetLevelButton.Interactable = UpgradeTargetLevel > LowestTarget;
    }

    private void MoveTargetLevel(int step)
    {
        UpgradeTargetLevel += step;
        UpdateUpgradeAllElements();
    }
}
