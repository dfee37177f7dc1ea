using Client.Flows;
using Client.Interface.Navigation;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;
using Engine.Time;
using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;

namespace Client.Services.Ads;

/// <summary>A short film in place of an advertisement. It is no dialog, for nothing may keep it from opening.</summary>
public sealed partial class FilmScreen : SceneSingleton<FilmScreen>, IBackButtonHandler
{
    /// <summary>A film that suits the player shows one of so many vehicles around the player's level.</summary>
    private const int SuitingVehicles = 4;

    public UiRect Whole = null!;
    public Label VehicleName = null!;
    public Label Tip = null!;
    public Label SecondsLeft = null!;
    public Label RewardHint = null!;
    public Slider Progress = null!;

    private GameState _gameState;
    private FilmSet? _set;
    private Action<bool>? _ended;
    private float _length, _played;
    private Parameters.VehicleInfo? _star;

    public bool IsPlaying => _ended is not null;
    public ref GameState GameState => ref _gameState;
    public bool AllowBackNavigation => true;
    public bool InheritGameState => true;

    /// <param name="seconds">Real ones.</param>
    /// <param name="isRewarded">Only then is the player promised anything.</param>
    /// <param name="ended">Hears whether it was watched to its end.</param>
    public void Play(float seconds, bool isRewarded, Action<bool> ended)
    {
        (_length, _played, _ended) = (seconds, 0, ended);
        var vehicle = PickVehicle();
        VehicleName.Say(Term.Of(() => LocalizationHelper.GetLocalizedName(vehicle)));
        Tip.Say(Term.Of(() => Introduce(vehicle)));
        RewardHint.SetActive(isRewarded);
        ShowTime();

        Whole.SetActive(true);
        _set = FilmSet.Create(vehicle);
        Display.Showcase = (_set.Camera, Whole.Canvas!.Root);
        Register();
    }

    public void Close() => End(wasWatched: false);
    public void NavigateBack(bool visualize = true) => Close();

    // The screens below stay as they are, for they are not to be seen.
    public void Register(bool visualize = true) => BackButtonManager.RegisterHandler(this, visualize: false);
    public void Unregister(bool visualize = true) => BackButtonManager.UnregisterHandler(this, visualize: false);

    protected override void OnFrame()
    {
        if (!IsPlaying) return;

        _played += Clock.UnscaledDelta;
        ShowTime();
        if (_played >= _length) End(wasWatched: true);
    }

    /// <summary>The world is unloaded in the middle of it.</summary>
    protected override void OnDisabled() => Close();

    private static string Introduce(Parameters.VehicleInfo vehicle)
    {
        var level = vehicle.LevelInfos[0].UnlockPlayerLevel;
        var words = LocalizationHelper.GetLocalizedDesc(vehicle);
        var isAhead = !vehicle.ExcludeFromShop && level > PlayerData.Client?.LevelInfo.Level;
        return isAhead ? $"{words}\n{Term.Of("General/TOOLTIP_LEVEL_LOCKED_PARAM_0", level).Text}" : words;
    }

    /// <summary>One that the player hasn't got, and never the same twice in a row.</summary>
    private Parameters.VehicleInfo PickVehicle()
    {
        var owned = SandboxData.Client?.VehicleList.Select(vehicle => vehicle.TypeInfo).ToHashSet() ?? [];
        var vehicles = Parameters.Current.VehicleInfos.Values.Where(vehicle => vehicle != _star).ToList();
        if (vehicles.Exists(vehicle => !owned.Contains(vehicle))) vehicles.RemoveAll(owned.Contains);
        if (PlayerData.Client is { ShowTargetedAds: true, LevelInfo.Level: var level })
            vehicles = [.. vehicles.OrderBy(vehicle => Math.Abs(vehicle.LevelInfos[0].UnlockPlayerLevel - level)).Take(SuitingVehicles)];
        return _star = vehicles[Dice.Shared.Range(0, vehicles.Count)];
    }

    private void ShowTime()
    {
        Progress.Value = _played / _length;
        SecondsLeft.Text = LocalizationHelper.FormatInt((int)MathF.Ceiling(MathF.Max(0, _length - _played)));
    }

    private void End(bool wasWatched)
    {
        if (_ended is not { } ended) return;

        (_ended, Display.Showcase) = (null, null);
        if (_set.IsAlive()) _set.Object.Destroy();
        if (Whole.IsAlive()) Whole.SetActive(false);
        Unregister();
        ended(wasWatched);
    }
}
