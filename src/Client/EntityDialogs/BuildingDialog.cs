using Client.Cameras;
using Client.Interface.Controls;
using Client.Overlays;
using Client.Routes;
using Client.Sounds;
using Client.Views;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.EntityDialogs;

/// <summary>The dialog of a building that the player has put up: he upgrades it, unlocks its next level early, or removes it.</summary>
public abstract partial class BuildingDialog<T, TLevel> : PlaqueDialog<T> where T : DataChildComponent where TLevel : Parameters.LevelInfo<TLevel>
{
    private static readonly Vector2 BesideTheDialog = new(0.3f, 0);

    public Button RemoveButton = null!;

    /// <summary>Under the lines: what it's good for, or what its removal pays.</summary>
    public Label NoteText = null!;

    /// <summary>Where the top level is told, if that is done at a removal too.</summary>
    [Optional] public UiRect? MainPlace, StagePlace;

    public Color IconImageNormalColor = Color.White, IconImageRemoveColor = Palette.TooDear;

    public abstract List<TLevel> TypeLevels { get; }

    protected abstract TLevel LevelInfo { get; }

    /// <summary>The highest that the player has paid to have early.</summary>
    protected abstract int UnlockedLevel { get; }
    protected abstract int RefundValue { get; }
    protected abstract string Description { get; }

    protected SandboxEventSender Send => DialogData.GetData().Sandbox.SendEvent;
    protected Color IconImageColor => DialogContext == Context.Remove ? IconImageRemoveColor : IconImageNormalColor;

    public override void SetContext(Context context)
    {
        base.SetContext(context);
        UpdateContextElements();
    }

    public override void SetData(IOverlayData? data)
    {
        base.SetData(data);
        Redraw();
    }

    public override void Show()
    {
        base.Show();
        CameraScript.Current?.StartFollowVehicle(DialogData.Object, LocalPosition.X < 0 ? -BesideTheDialog : BesideTheDialog);
    }

    public override void Hide(bool visualize)
    {
        base.Hide(visualize);
        if (DialogData.IsAlive() && UIOverlayManager.Current?.Get(DialogData) is { IsSelected: true }) ReturnToSelection();
        CameraScript.Current?.StopFollowVehicle();
    }

    public bool CanUpgrade(TLevel? nextLevel) =>
        nextLevel is not null && (UnlockedLevel >= nextLevel.Level || Player.LevelInfo.Level >= GetTerms(nextLevel).PlayerLevel);

    public void UnlockNextLevel()
    {
        if (LevelInfo.NextLevel is not { } next || IsPending) return;

        var notes = GetTerms(next).UnlockNotes;
        if (Player.TryPayNotes(notes, ""))
        {
            UnlockLevelElement.IsPending = true;
            SendUnlock(next.Level, notes);
            SetLevelInfos(LevelInfo);
            AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
        }
        UnlockLevelElement.ResetElement();
    }

    protected abstract UpgradeTerms GetTerms(TLevel level);
    protected abstract string GetTopicText(Context context);

    /// <summary>Picture, star and lines.</summary>
    protected abstract void SetLevelInfos(TLevel levelInfo);
    protected abstract void SendUnlock(int level, int notes);

    /// <summary>The dialog is gone, and the building still selected.</summary>
    protected virtual void ReturnToSelection()
    {
        if (UIRouteCreatorPanel.Current is not { } routes) return;
        routes.RouteInfoElement.Show();
        routes.Register();
    }

    protected void ShowAttribute<TValue>(UpgradeableDataField field, string name, string now, Func<TLevel, TValue> read, Func<TValue, string> write)
        where TValue : struct => ShowAttribute(field, name, now, (TypeLevels, LevelInfo), read, write);

    /// <summary>Pays for the next level, if it's on offer.</summary>
    /// <param name="raise">Gets the price; tells the server and raises the building.</param>
    /// <param name="sound">The sound of this kind of building.</param>
    protected void Upgrade(Action<int> raise, UIAudioTypes sound)
    {
        // with too few coins it's tried again after a purchase, and the building may be gone by then
        if (!DialogData.IsAlive() || LevelInfo.NextLevel is not { } next || !CanUpgrade(next)) return;

        var (building, coins) = (DialogData, (int)GetTerms(next).Price.Amount);
        if (!Player.TryPayCoins(coins, UpgradeAfterPurchase)) return;

        raise(coins);
        ShowUpgrade(next.Level);
        AudioManager.Current?.PlayOneShot(sound);
        Redraw();

        void UpgradeAfterPurchase()
        {
            if (DialogData == building) Upgrade(raise, sound);
        }
    }

    protected virtual void UpdateContextElements()
    {
        UpdateTextContent();
        UpdateFonts();
        BackgroundImage.Sprite = DialogContext == Context.Remove ? YellowBackgroundSprite : BlueBackgroundSprite;
        RemoveButton.SetActive(DialogContext == Context.Remove);
    }

    /// <summary>What the player gets back, and what he doesn't.</summary>
    protected virtual string DescribeRemoval() =>
        Texts.Format("EntityDialogs/REFUND_PARAM_0", LocalizationHelper.GetPriceWithIcon(Price.NewCoinPrice(RefundValue)));

    protected virtual void UpdateTextContent() => TitleText.Text = GetTopicText(DialogContext);

    protected void SetButtons(TLevel? nextLevel)
    {
        var terms = nextLevel is null ? (UpgradeTerms?)null : GetTerms(nextLevel);
        var (isNormal, isUpgradable) = (DialogContext == Context.Normal, CanUpgrade(nextLevel));
        ShowUpgradePrice(terms?.Price.Amount ?? 0);
        UpgradeButton.SetActive(isNormal && isUpgradable);
        ShowUnlock(isNormal && nextLevel is not null && !isUpgradable, UnlockNextLevel, terms);
        MaxReachedButton.SetActive(nextLevel is null && (isNormal || StagePlace is not null));
        if ((DialogContext == Context.Remove ? StagePlace : MainPlace) is { } place) MaxReachedButton.SetParent(place.Object, keepWorld: false);
    }

    protected override void OnLanguageChanged()
    {
        if (DialogData.IsAlive()) Redraw();
    }

    private void Redraw()
    {
        SetLevelInfos(LevelInfo);
        SetButtons(LevelInfo.NextLevel);
        UpdateTextContent();
        NoteText.Text = DialogContext == Context.Remove ? DescribeRemoval() : Description;
        UpdateFonts();
    }
}
