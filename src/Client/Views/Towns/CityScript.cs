/*
 * Builds the view of one town and rebuilds it as the town changes. Create sets the view up, and
 * UpdateBuildings does the main work: it removes the old houses, lays rings of new ones, then fits
 * ground, roundabout and greenery to them. LevelUp and road changes run it again with animation.
 * The layout comes from a Dice seeded by the town's data, so the order of draws decides which
 * house stands where. Buildings and _runningTweens carry houses and animations from one rebuild to
 * the next.
 */
using Client.Cameras;
using Client.Country;
using Client.Flows;
using Client.Hud.Prompts;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Sounds;
using Client.Views.Buildings;
using Client.Widgets;
using Engine.Drawing;
using Engine.Pointing;
using Engine.Running;
using Engine.Scenes;
using Engine.Tweening;
using Simulation;
using Simulation.Catalog;
using Simulation.Collision;
using Simulation.Configuration;
using Simulation.Places;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Views.Towns;

/// <summary>Shows a town: rings of houses around its square, larger ones at each level, none of them on a road.</summary>
public sealed class CityScript : Building<CityData>
{
    private const float FirstRing = 10, RingWidth = 6, HouseWidth = 10, Sunk = 0.6f; // metres
    private const int CheatTaps = 4;
    private const float CheatSeconds = 2;

    /// <summary>
    /// Holds the tweens of houses that grow and of removed ones that shrink, until the next rebuild
    /// completes them.
    /// </summary>
    private readonly List<Tween> _runningTweens = [];
    private readonly TownGreenery _greenery = new();
    private int _debugClickCounter;
    private Routine? _debugClickCounterRoutine;
    private SmartAudioSource? _smartAudio;

    [Optional] public SceneObject? BuildingsParent;
    public Renderer AreaBoundsIndicatorRenderer = null!;
    public TownSquare Square = null!;

    /// <summary>Seconds.</summary>
    public float AnimationTime { get; set; } = 0.25f;
    public Ease AnimationEasing { get; set; } = Ease.InOutCubic;

    [NotAuthored] public CityVisualData? Visuals { get; set; }
    [NotAuthored] public List<SceneObject> Buildings { get; } = [];

    public static CityScript Create(CityData city)
    {
        var view = Create<CityScript>(ObjectParams.Current.CityTemplate, city, ClientGlobalSceneObjects.Cities, city.Name);
        // Must come before UpdateBuildings, which reads its rows from Visuals and only logs an
        // error while that is null.
        view.Visuals = ObjectParams.Current.CityVisuals.Find(visuals => visuals.Label == city.Visuals);
        view.Square.Decorate(city.Visuals);
        view.UpdateBuildings(animate: false);
        view.UpdateSound();
        // A city without an area is hidden too, just like one whose area is locked.
        if (city.Area is { Unlocked: true }) view.Enable();
        else view.Disable();
        return view;
    }

    /// <summary>Its area is open.</summary>
    public void Enable()
    {
        Object.SetActive(true);
        ResetRenderers();
    }

    public void Disable() => Object.SetActive(false);

    /// <summary>Lays all houses out anew. The same town at the same level, with the same roads, always gets the same ones.</summary>
    public void UpdateBuildings(bool animate)
    {
        var dice = new Dice(Data.RandomSeed);
        // Levels count from 1 and the list from 0. Without rows the method leaves before anything
        // is removed, so the present houses stay.
        if (Visuals?.Levels[Data.Level - 1].Rows is not { Count: > 0 } rows)
        {
            Logger.LogError("This city level has no building rows set!");
            return;
        }

        BuildingsParent ??= Object.Find("Buildings") ?? new SceneObject("Buildings", Object);
        RemoveOldBuildings();
        for (var row = 0; row < rows.Count; row++) BuildRing(row, rows[row].Blocks, dice, animate);
        // The outer edge of the last ring: three rows give 10 + 6 * 2 + 5 = 27 metres. The street
        // passed to Cover lies at 10 + 3 = 13, halfway between the first two rings.
        var radius = FirstRing + RingWidth * (rows.Count - 1) + HouseWidth / 2;
        Square.Cover(radius, FirstRing + RingWidth / 2, Data.Level);
        Pave();
        // Needs the finished Buildings list, because greenery must keep off the new plots. The
        // road test turns a border into a box of that half width and depth, with the usual block
        // height.
        var gaps = new TownGaps(Object.Position, Buildings,
            (offset, border) => IsFree(offset, new(border, Parameters.Current.CityBlockColliderHalfSize.Y, border)));
        _greenery.Plant(Object, Data.Visuals.ToLowerInvariant(), Data.RandomSeed, Data.Level, radius, gaps, animate);
        ResetRenderers();
    }

    public override void Pave() => Square.Roundabout.LayRoundabout(Data, TownSquare.RingRadius);

    /// <summary>
    /// The clip comes through a callback, which may run after the view is destroyed, hence the test
    /// before the audio source is touched.
    /// </summary>
    public void UpdateSound() => AudioAssetManager.Instance.GetCityAudioClip(Data.Level, clip =>
    {
        if (IsDestroyed) return;
        _smartAudio ??= Get<SmartAudioSource>();
        _smartAudio?.Audio = clip;
    }, static () => { });

    /// <summary>
    /// Data.Level must already hold the new level, since houses and sound are both chosen by it.
    /// </summary>
    public void LevelUp()
    {
        Presenters.Sounds.Play(UIAudioTypes.CityLevelUp);
        UIOverlayManager.Current?.DoElementActions(this, true, false, false);
        LevelUpEffect.Play(Object.Position);
        UpdateBuildings(animate: true);
        UpdateSound();
        AnalyticsManager.CityLevelUp(Data);
    }

    /// <summary>How near a road may come.</summary>
    public void ShowAreaBoundsIndicator(bool show) => AreaBoundsIndicatorRenderer.Object.SetActive(show);

    public void ResetRenderers() => GrayoutHelper.ResetRenderers();

    /// <summary>The icons over a town select it, not its houses.</summary>
    public override void PointerSelect() => throw new NotSupportedException("A town can't be selected by its houses");

    public override void OnPointerClick(PointerEvent e)
    {
        if (IsBlocked(RaycastFlags.City) || HideUI.SafeResume()) return;
        // A vehicle over the town takes the click, which then doesn't count as a tap on the town.
        if (Building.CheckVehicleOverlap(e) is { } vehicle)
        {
            vehicle.OnPointerClick(e);
            return;
        }
        if (Data.RoadConnections.Count == 0) UIPromptManager.Hint(Term.Of("General/ROAD_MISSING_DESC", Data.GetLocalizedName()));

        _debugClickCounter++;
        // The time runs from the first tap and isn't extended by later ones: all four must fall
        // within two seconds.
        if (_debugClickCounter == 1) _debugClickCounterRoutine = StartRoutine(ForgetTaps());
        if (_debugClickCounter < CheatTaps) return;
        // Left running, the routine would reset the count in the middle of a new series of taps.
        _debugClickCounterRoutine?.Stop();
        _debugClickCounter = 0;
        if (PlayerData.CheatsEnabled) CheatLevelUp();
    }

    /// <summary>
    /// Shuffles a copy, because the spawning code removes entries from the list it gets and the
    /// level's own blocks must stay whole. Each entry costs one draw from the dice, so another
    /// number of blocks shifts all later draws.
    /// </summary>
    private static List<Template> GetRandomizedListOfBuildingsForLevelRow(List<Template> blocks, Dice dice)
    {
        List<Template> shuffled = [.. blocks];
        for (var i = 0; i < shuffled.Count; i++)
        {
            var other = dice.Range(0, shuffled.Count);
            (shuffled[i], shuffled[other]) = (shuffled[other], shuffled[i]);
        }
        return shuffled;
    }

    private void BuildRing(int row, List<Template> blocks, Dice dice, bool animate)
    {
        var candidates = GetRandomizedListOfBuildingsForLevelRow(blocks, dice);
        var radius = RingWidth * row + FirstRing;
        // As many houses as fit the circumference at 10 metres each, rounded down: radius 10 gives
        // 62.8 / 10, so 6 spots 60 degrees apart; radius 16 gives 10 spots.
        var spots = (int)(radius * MathF.Tau / HouseWidth);
        for (var i = 0; i < spots; i++)
        {
            var offset = Quaternion.AngleAxis(360f * i / spots, Vector3.Up) * Vector3.Right * radius;
            // A spot on a road uses up no candidate; the next free spot gets it.
            if (!CanSpawnOnThisSpot(offset)) continue;
            // A new shuffle starts only when the last one is used up, so an entry isn't repeated
            // before the others had their turn.
            if (candidates.Count == 0) candidates = GetRandomizedListOfBuildingsForLevelRow(blocks, dice);
            // Caught for each spot, so that a house that fails leaves a gap and the ring goes on.
            try { SpawnRandomBuilding(offset, candidates, animate); }
            catch (Exception e) { Logger.LogException(e); }
        }
    }

    private bool CanSpawnOnThisSpot(Vector3 offset) => IsFree(offset, Parameters.Current.CityBlockColliderHalfSize);

    private bool IsFree(Vector3 offset, Vector3 halfSize)
    {
        var plot = new Box { Position = Data.Position + offset, HalfSize = halfSize };
        return !Data.Sandbox.Colliders.Collides(plot, ColliderDataLayer.Roads, null);
    }

    private void SpawnRandomBuilding(Vector3 offset, List<Template> candidates, bool animate)
    {
        if (candidates.Count == 0) throw new InvalidOperationException("No buildings in the buildings list");
        // Blocks that don't load are dropped from the shuffled copy, which may empty it; hence the
        // second check.
        candidates.RemoveAll(static block => block?.Load() is null);
        if (candidates.Count == 0) throw new InvalidOperationException("No buildings left to spawn");
        var block = candidates[^1];
        candidates.RemoveAt(candidates.Count - 1);
        SpawnBuilding(offset, block?.Load()!, animate);
    }

    private void SpawnBuilding(Vector3 offset, SceneObject block, bool animate)
    {
        var house = block.Copy(Object.Position + offset, Quaternion.Identity, BuildingsParent);
        house.LookAt(Object.Position);
        // Sunk after the turn, so that LookAt aims between two points of equal height.
        house.LocalPosition -= Vector3.Up * Sunk;
        Buildings.Add(house);
        house.LocalScale = animate ? Vector3.Zero : Vector3.One;
        if (!animate) return;
        // not from the town's own dice: its houses must stay the same however often it grows
        var delay = AnimationTime + Dice.Shared.Range(0f, 1f);
        _runningTweens.Add(house.ScaleTo(1, AnimationTime).SetEase(AnimationEasing).SetDelay(delay));
    }

    private void RemoveOldBuildings()
    {
        // Earlier animations are completed first, or a house still growing would be scaled by two
        // tweens at once.
        foreach (var tween in _runningTweens) tween.Complete();
        _runningTweens.Clear();
        foreach (var house in Buildings)
        {
            // Old houses shrink even when the new ones appear without animation, and each is
            // destroyed at the end of its tween.
            if (house.IsAlive()) _runningTweens.Add(house.ScaleTo(0, AnimationTime).SetEase(AnimationEasing).OnComplete(house.Destroy));
        }
        // Emptied at once, though the old houses are still shrinking: from here on the list means
        // the new layout only.
        Buildings.Clear();
    }

    private IEnumerator<Wait?> ForgetTaps()
    {
        yield return Wait.RealSeconds(CheatSeconds);
        _debugClickCounter = 0;
    }

    private void CheatLevelUp()
    {
        // There is nothing to add at the highest level.
        if (Data.LevelInfo.NextLevel is not { } next) return;
        // Taken before Experience is overwritten: with 320 of 500 points the event reports 180.
        var missing = next.RequiredXP - Data.Experience;
        Data.Experience = next.RequiredXP;
        Data.Sandbox.SendEvent.CityExperienceCheat(Data, missing);
    }
}
