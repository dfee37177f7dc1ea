using Client.Hud.Prompts;
using Client.Interface.Controls;
using Client.Overlays;
using Client.Routes;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.EntityDialogs;

/// <summary>
/// The common part of the dialogs of all things with levels: a picture on a stage, lines that tell what later levels bring,
/// and a place for the one thing that can be done now. <see cref="PlaqueLayout"/> builds it.
/// </summary>
public abstract class PlaqueDialog<T> : UIDataDialog<T> where T : class, IOverlayData
{
    public Image BackgroundImage = null!;
    public Label TitleText = null!;
    public EffectPlayer Effects = null!;

    // One of these three offers is shown at most.
    public PricedButton UpgradeButton = null!;
    public UIIAPElement UnlockLevelElement = null!;
    public SceneObject MaxReachedButton = null!;

    /// <summary>Beside the unlock: the player's level that brings the next one for nothing.</summary>
    public SceneObject LevelElement = null!;
    public Label LevelUnlockText = null!;

    public Color PriceOkColor = Color.White, PriceInsufficientColor = Palette.TooDear;
    public Sprite BlueBackgroundSprite = new("stage/blue"), YellowBackgroundSprite = new("stage/gold");

    private Func<bool> _canPayUpgrade = static () => true;

    public override bool IsPending => UnlockLevelElement.IsPending;

    protected static PlayerData Player => PlayerData.Client!;

    public override void Show()
    {
        base.Show();
        Effects.Stop();
    }

    public override void Refresh() => SetData(DialogData);

    public override void StopPending() => UnlockLevelElement.IsPending = false;

    /// <summary>Writes one line: the value now, and the first later level that changes it.</summary>
    /// <param name="field">The line.</param>
    /// <param name="name">The name of the value.</param>
    /// <param name="now">As it's to be read.</param>
    /// <param name="levels">All of its kind, and the one that it has.</param>
    /// <param name="read">The value of a level.</param>
    /// <param name="write">A later value as it's to be read.</param>
    protected void ShowAttribute<TLevel, TValue>(
        UpgradeableDataField field, string name, string now, (IReadOnlyList<TLevel> All, TLevel Current) levels,
        Func<TLevel, TValue> read, Func<TValue, string> write)
        where TLevel : Parameters.LevelInfo<TLevel> where TValue : struct
    {
        var isOffered = HasValueChange(levels.All, levels.Current, read, out var level, out var value) && DialogContext == Context.Normal;
        var isNext = level == levels.Current.NextLevel?.Level;
        var later = GetNextText(isNext, write(value), LocalizationHelper.FormatInt(level));
        field.Set(LocalizationHelper.FormatAttribute(name, now), later, isOffered, isOffered && isNext);
    }

    /// <summary>Stars, and the new level in words over the picture.</summary>
    protected void ShowUpgrade(int level)
    {
        Effects.Play(EffectPlayer.Upgrade);
        UIPromptManager.Current?.ShowPrompt(
            Effects.Object.Position, Term.Of("General/LEVEL_VALUE_TEXT_PARAM_0", level).Text, isWorld: false, updatePos: false,
            UIPromptBase.MoveDirection.Up, showDuration: 0.8f, fadeDuration: 0.2f, moveAmount: new(0, 40), fontSize: 34, hashID: 0, useBackground: true);
    }

    /// <summary>After the thing has left the world.</summary>
    protected void FinishRemoval(UIAudioTypes sound)
    {
        AudioManager.Current?.PlayOneShot(sound);
        var overlays = UIOverlayManager.Instance;
        // first, or clearing the selection would only close the dialog
        overlays.HideDialog();
        overlays.ClearSelection();
        overlays.Remove(DialogData);
        // The route creator was opened, empty, with the selection, and would swallow the next step back.
        if (UIRouteCreatorPanel.Current is { IsVisible: true } routes) routes.Hide();
    }

    /// <summary>Wraps the deed that follows when missing coins were bought. By then the dialog may be closed, or show something else.</summary>
    protected Action WhileStillShown(Action upgrade)
    {
        var shown = DialogData;
        return () =>
        {
            if (IsVisible && DialogData == shown && shown.IsAlive()) upgrade();
        };
    }

    protected void ShowUpgradePrice(long coins) => ShowUpgradePrice(LocalizationHelper.FormatLong(coins), () => Player.CouldPayCoins(coins));

    protected void ShowUpgradePrice(string price, Func<bool> canPay)
    {
        UpgradeButton.SetText(price);
        _canPayUpgrade = canPay;
        RefreshUpgradePrice();
    }

    // Coins come in all the time.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (PlayerData.Client is not null) RefreshUpgradePrice();
    }

    /// <param name="isOffered">Otherwise key and shield are hidden.</param>
    /// <param name="unlock">The deed of the second click.</param>
    /// <param name="terms">None at the last level.</param>
    protected void ShowUnlock(bool isOffered, Action unlock, UpgradeTerms? terms)
    {
        UnlockLevelElement.RefreshPending();
        UnlockLevelElement.SetAction(unlock + (static () => Key.PassOverUntilCalm()));
        // coins and tokens stay on one line
        var price = InlinePictures.Space(LocalizationHelper.GetPriceWithIcon(terms?.Price ?? default, terms?.Tokens ?? default)).Replace(' ', '\u00A0');
        UnlockLevelElement.Question = terms?.Price.Amount > 0 ? Term.Of("EntityDialogs/UNLOCK_QUESTION_PARAM_0", price) : null;
        UnlockLevelElement.UpdateCost(terms?.UnlockNotes ?? 0, isOffered);
        LevelUnlockText.Text = $"{terms?.PlayerLevel}";
        LevelElement.SetActive(isOffered);
    }

    private void RefreshUpgradePrice()
    {
        var canPay = _canPayUpgrade();
        UpgradeButton.IsTooDear = !canPay;
        UpgradeButton.PriceText.Color = canPay ? PriceOkColor : PriceInsufficientColor;
    }
}
