/*
 * Holds what the ship and seaport dialogs share: the layout with its stage and level star, a price
 * in money and tokens, and the responses to an upgrade or an unlock. A derived dialog calls
 * CreateLayout while it is built, ShowUpgradePrice whenever its data is set, and Celebrate or
 * AwaitUnlock after its request was accepted.
 */
using Client.EntityDialogs;
using Client.Hud;
using Client.Overlays;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Harbour;

/// <summary>The dialog of a ship or the seaport, whose levels cost voyage tokens as well as money.</summary>
public abstract class HarbourDialog<T> : PlaqueDialog<T> where T : class, IOverlayData
{
    public StagePicture Stage = null!;
    public Label LevelText = null!;

    protected PlaqueLayout CreateLayout(string sign, Action upgrade, float zoom)
    {
        var layout = PlaqueLayout.Create(this, sign, upgrade, zoom);
        (Stage, LevelText, GameUIState.VisibleUI) = (layout.Stage, layout.Star.Number, HUDFlags.ResourcesWithTokens);
        // the price brings its own pictures
        UpgradeButton.Button.Get<Key>()!.ShowSign("");
        return layout;
    }

    /// <summary>
    /// The check is passed as a function, so it looks at the player's means when it is called and
    /// not when the price is written.
    /// </summary>
    protected void ShowUpgradePrice(Price price, PlayerToken tokens) => ShowUpgradePrice(
        InlinePictures.Space(LocalizationHelper.GetPriceWithIcon(price, tokens)), () => Player.CouldPayCompound(price, tokens));

    protected void Celebrate(UIAudioTypes sound)
    {
        AudioManager.Current?.PlayOneShot(sound);
        Effects.Play(EffectPlayer.Upgrade);
        // The figures are renewed before Action1 runs, so its receiver finds the dialog up to
        // date.
        Refresh();
        Action1?.Invoke();
    }

    protected void AwaitUnlock()
    {
        AudioManager.Current?.PlayOneShot(UIAudioTypes.PurchaseUnlockLevel);
        UnlockLevelElement.IsPending = true;
    }

    protected override void OnLanguageChanged()
    {
        // Texts already written don't follow the language, so they are set again, but only while
        // there is living data to read.
        if (DialogData.IsAlive()) Refresh();
    }
}
