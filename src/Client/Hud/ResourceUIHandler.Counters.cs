/*
 * Each Update method reads the client's player and writes one group of counters, bars and labels.
 * UpdateData calls them together for a full redraw without movement, except for the score, which
 * comes through SetScore. Callers that know of a gain or loss pass it as change; this only makes a
 * figure float by the counter, whose value always comes from the player. Experience alone moves
 * its bar over time, and _experienceTweener holds that movement, so a new value must first end the
 * old one.
 */
using Client.Boosters;
using Client.Hud.Counters;
using Client.Hud.Prompts;
using Client.Shopping;
using Client.Widgets;
using Engine.Drawing;
using Engine.Interface;
using Engine.Tweening;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using MoveDirection = Client.Hud.Prompts.UIPromptBase.MoveDirection;

namespace Client.Hud;

// The figures of the company. Before there is a player, all of them keep what they show.
public sealed partial class ResourceUIHandler
{
    /// <summary>
    /// Only the gain gets a sign here; a loss relies on the minus that the formatted number brings
    /// along.
    /// </summary>
    public const string PositiveChangeFormat = "<color=#8EFF8F>+{0}</color>", NegativeChangeFormat = "<color=#FF8E8E>{0}</color>";

    private const float ChangeFadeSeconds = 0.25f, ExperienceSeconds = 1;

    /// <summary>From the level's number. What rises from there ends before it would cover that.</summary>
    private static readonly Vector3 BelowTheShield = new(0, -72, 0);

    public UIResourceTextLong SoftCurrency = null!, Score = null!;
    public UIResourceTextInt HardCurrency = null!, Level = null!, Notebooks = null!, Phones = null!, Laptops = null!;
    public UIResourceTextCustom Fuel = null!, Drivers = null!, Tokens = null!;
    public Label PlayerName = null!, FuelInfiniteText = null!;
    public Slider PlayerLevelProgressImage = null!, PlayerFuelSlider = null!, PlayerVehiclesSlider = null!, PlayerTokensSlider = null!;
    public AnimationCurve TweenCurve = AnimationCurve.EaseInOut(0, 0, 1, 1);

    /// <summary>They ride on the end of the bar.</summary>
    public ParticleSystem ExperienceParticles = null!;

    public PlayerBoostHolder PlayerBoostHolder = null!;
    public Tone LevelColor = Tone.Green, MaxLevelColor = Tone.Teal, GoldColor = Tone.Gold, SilverColor = Tone.Grey, BronzeColor = Tone.Orange;
    public UIResourceLimitWarning CoinsWarning = null!, NotesWarning = null!, FuelWarning = null!, DriversWarning = null!;
    public UIResourceLimitWarning TokensWarning = null!, NotebooksWarning = null!, PhonesWarning = null!, LaptopsWarning = null!;

    /// <summary>
    /// Null while the bar rests; CompleteExperienceTween clears it.
    /// </summary>
    private Tween? _experienceTweener;

    public static string GetChangeString(int change) => Sign(change, LocalizationHelper.FormatInt(change));
    public static string GetChangeString(long change) => Sign(change, UIResourceTextLong.Format(change));

    /// <summary>
    /// False for the first argument gives left or down, true gives right or up.
    /// </summary>
    public static MoveDirection GetMoveDirection(bool grt, bool doHorizontal) =>
        doHorizontal ? grt ? MoveDirection.Right : MoveDirection.Left : grt ? MoveDirection.Up : MoveDirection.Down;

    /// <summary>
    /// Every change stays at its default of 0, so no figures float up, and SetExperience puts the
    /// bar in place at once.
    /// </summary>
    public void UpdateData()
    {
        UpdateBoosters();
        UpdateDrivers();
        UpdatePlayerName();
        UpdateTokens();
        UpdateAllianceCurrencies();
        UpdateBorder();
        SetExperience();
        UpdateFuel();
        UpdateCoins();
        UpdateNotes();
        UpdateLevel();
    }

    public void UpdateCoins(int change = 0)
    {
        if (PlayerData.Client is not { } player) return;

        // What is withheld is left out of the counter: 500 coins with 120 withheld show as 380.
        SoftCurrency.UpdateValue(player.Coins - GetWithheld(Parameters.PlayerRewardType.Coins));
        PromptChange(SoftCurrency.Rect, HUDFlags.Coins, change);
    }

    public void UpdateNotes(int change = 0)
    {
        if (PlayerData.Client is not { } player) return;

        HardCurrency.UpdateValue(player.Notes - GetWithheld(Parameters.PlayerRewardType.Notes));
        PromptChange(HardCurrency.Rect, HUDFlags.Notes, change);
    }

    public void UpdateFuel(int change = 0)
    {
        if (PlayerData.Client is not { } player) return;

        // More may be withheld than is left in the tank: 5 less 8 shows as 0, not as -3.
        var (isInfinite, fuel) = (player.HasInfiniteFuel, Math.Max(0, player.Fuel - GetWithheld(Parameters.PlayerRewardType.Fuel)));
        Fuel.UpdateValue(new(fuel, player.FuelCapacity));
        // Infinite fuel fills the bar and puts its own label in place of the figure, so a change
        // would refer to a number that nobody sees.
        if (!isInfinite) PromptChange(Fuel.Rect, HUDFlags.Fuel, change);
        ResourcesFuel.CustomButton?.SetActive(!isInfinite);
        PlayerFuelSlider.Value = isInfinite ? 1 : Share(fuel, player.FuelCapacity);
        FuelInfiniteText.SetActive(isInfinite);
        Fuel.TargetLabel.SetActive(!isInfinite);
    }

    public void UpdateDrivers()
    {
        if (PlayerData.Client is not { } player || SandboxData.Client is not { } sandbox) return;

        // A vehicle takes up a driver as long as it has a route, whether or not it is under way.
        var (driving, available) = (sandbox.VehicleList.Count(static vehicle => vehicle.Route is not null), player.DriverCountWithExtras);
        Drivers.Colorize = player.DriverCount < available;
        // The label never shows a total below the player's own drivers, while the bar goes by the
        // available ones. With 10 own and 12 available both use 12; with 8 available the label
        // says 10 and the bar is full at 8.
        Drivers.UpdateValue(new(driving, Math.Max(player.DriverCount, available)));
        PlayerVehiclesSlider.Value = Share(driving, available);
    }

    public void UpdateTokens()
    {
        if (PlayerData.Client is not { } player) return;

        // The limit comes from the seaport only if there is exactly one. With none, several or no
        // sandbox, the first level in the parameters supplies it.
        var seaport = SandboxData.Client?.Seaports is [var only] ? only.LevelInfo : Parameters.Current.SeaportInfo.LevelInfos[0];
        var tokens = player.Tokens.GetValueOrDefault(PlayerToken.TokenType.Voyage);
        Tokens.UpdateValue(new(tokens, seaport.PlayerVoyageTokensMaximum));
        PlayerTokensSlider.Value = Share(tokens, seaport.PlayerVoyageTokensMaximum);
    }

    public void SetScore(long amount) => Score.UpdateValue(amount);

    public void UpdateLevel()
    {
        if (PlayerData.Client is { } player) Level.UpdateValue(player.LevelInfo.Level);
    }

    public void SetExperience()
    {
        if (PlayerData.Client is not { } player) return;

        // A bar that is still on its way would go on to the end of the level before.
        _experienceTweener?.Kill();
        PlayerLevelProgressImage.Value = GetLevelProgress(player);
        // Called by hand, as the particles of a movement that was cut off would otherwise play on.
        CompleteExperienceTween();
    }

    public void UpdateExperience(int change)
    {
        if (PlayerData.Client is not { } player) return;

        // Completing the old movement runs CompleteExperienceTween, which clears the field. This
        // must happen before the new one is stored, or the new one would be lost from it.
        _experienceTweener?.Complete();
        _experienceTweener = PlayerLevelProgressImage.ValueTo(GetLevelProgress(player), ExperienceSeconds).SetEase(TweenCurve)
            .OnStart(StartExperienceTween).OnComplete(CompleteExperienceTween);
        // Only a gain floats up, but the bar moves to the current progress in any case.
        if (change > 0) UIPromptManager.Prompt(Level.Object.ToWorld(BelowTheShield), GetChangeString(change));
    }

    public void StartExperienceTween() => ExperienceParticles.Play();

    public void CompleteExperienceTween()
    {
        ExperienceParticles.Stop();
        _experienceTweener = null;
    }

    public void UpdateBorder()
    {
        if (PlayerData.Client is not { } player) return;

        var border = player.Border;
        PlayerName.Gradient = Score.TargetLabel.Gradient = border.ObjectInfo.Gradient;
        // The plain border is the only one whose bar depends on the level: it changes colour once
        // there is no next level. An unknown border leaves the bar as it was and logs an error,
        // though the gradients above are already set.
        Tone? tone = border.Value switch
        {
            ProfileBorder.GoldString => GoldColor,
            ProfileBorder.SilverString => SilverColor,
            ProfileBorder.BronzeString => BronzeColor,
            ProfileBorder.DefaultString => player.LevelInfo.NextLevel is null ? MaxLevelColor : LevelColor,
            _ => null,
        };
        if (tone is null) Logger.LogError("unhandled border type");
        else PlayerLevelProgressImage.Paint(tone.Value);
    }

    public void UpdatePlayerName()
    {
        if (PlayerData.Client is not { } player) return;

        UpdatePlayerName(player.HasGeneratedCompanyName ? player.CompanyName : Texts.Translate("General/TOOLTIP_COMPANY_SCORE"));
    }

    public void UpdatePlayerName(string playerName) => PlayerName.Text = playerName;

    /// <summary>
    /// Draws the fuel and the shop along with the badges, so a caller need not ask for them.
    /// </summary>
    public void UpdateBoosters()
    {
        if (PlayerData.Client is null) return;

        PlayerBoostHolder.UpdateBoosts();
        UpdateFuel();
        UIGameShop.Current?.Refresh();
    }

    /// <summary>
    /// The cast keeps the fraction, so 3 of 12 gives 0.25. Too large a part gives 1, and a whole of
    /// 0 gives 0 instead of a division by zero.
    /// </summary>
    private static float Share(int part, int whole) => whole > 0 ? Maths.Clamp01((float)part / whole) : 0;

    /// <summary>
    /// Enough experience gives a full bar, even where a level asks for 0 and Share would return an
    /// empty one.
    /// </summary>
    private static float GetLevelProgress(PlayerData player) =>
        player.Experience < player.LevelInfo.Experience ? Share(player.Experience, player.LevelInfo.Experience) : 1;

    private static string Sign(long change, string figure) => string.Format(change < 0 ? NegativeChangeFormat : PositiveChangeFormat, figure);

    /// <summary>A gain rises to the counter, a loss sinks from it. Both stay below it, where they cover no figure.</summary>
    private void PromptChange(UiRect counter, HUDFlags flag, int change)
    {
        // Another counter may stand in the place of one that has gone, and the change would seem to be its own.
        if (change == 0 || !HUDState.HasFlag(flag)) return;

        var half = counter.Rect.Height / 2;
        // For an unscaled counter 40 high, half is 20. A gain is placed 60 below the counter's
        // origin and drifts from 80 to 40 below it; a loss is placed 40 below and drifts from 20
        // to 60.
        var place = counter.Object.ToWorld(new(0, (change < 0 ? -2 : -3) * half, 0));
        // The flag serves as the hash, so a new change replaces the last one of the same counter
        // and leaves the others alone. Even with 0 to show, the figure rests for both fades, 0.5
        // seconds.
        UIPromptManager.Prompt(
            place, GetChangeString(change), updatePos: false, GetMoveDirection(change > 0, doHorizontal: false), showDuration: 0,
            ChangeFadeSeconds, new(0, half), UIPromptManager.DefaultFontSize, hashID: (int)flag);
    }
}
