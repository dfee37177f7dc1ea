/*
 * Makes the view of a wreck and keeps its overlay up to date. Create copies the configured
 * template, ties view and data together, fits the tap box and sets the smoke. Afterwards
 * RefreshState repeats every second, and the end of loading triggers GetOverlay.
 */
using Client.Overlays;
using Client.Startup;
using Engine.Cameras;
using Engine.Drawing;
using Engine.Scenes;
using Simulation.Catalog;
using Simulation.Model.Entities;
using Simulation.Vehicles;

namespace Client.Views.Vehicles;

/// <summary>Shows a wreck, which smokes until it has been repaired.</summary>
public sealed partial class BrokenVehicle : DataChildComponent
{
    private const float RefreshSeconds = 1;

    private static readonly Vector3 TapSize = new(3, 2.6f, 6); // metres

    [Optional] public ParticleSystem? SmokeParticleSystem;

    [NotAuthored] public BrokenVehicleData Data { get; private set; } = null!;
    [NotAuthored] public ObjectParams.BrokenVehicleObjectConfiguration ObjectConfiguration { get; private set; } = null!;

    /// <summary>
    /// Null if the wreck has no configuration, which is logged, or if its template doesn't load.
    /// </summary>
    public static BrokenVehicle? Create(BrokenVehicleData wreck)
    {
        var looks = ObjectParams.Current.BrokenVehicleObjectConfigurations.Find(look => look.Name == wreck.Name);
        if (looks is null) Logger.LogError("No object configuration found for Broken Vehicle " + wreck.Name);
        if (looks?.brokenVehicleTemplate?.Load() is not { } template) return null;

        var thing = template.Copy(wreck.Position, wreck.Rotation);
        thing.Name = $"{wreck.Name}_{wreck}";
        var view = thing.GetOrAdd<BrokenVehicle>();
        // An authored particle system is kept; otherwise the first one below is taken, even if
        // inactive.
        view.SmokeParticleSystem ??= thing.GetFirstBelow<ParticleSystem>(evenInactive: true);
        (view.Data, view.ObjectConfiguration) = (wreck, looks);
        view.HearTaps();
        // Data and ObjectConfiguration start as null, so both are set before the wreck receives
        // its view.
        wreck.Show(view);
        // Only a wreck whose repair hasn't started is created smoking.
        view.ToggleSmokeParticleSystem(wreck.State == BrokenVehicleState.NotStarted);
        return view;
    }

    public override SandboxDataChildEntity GetData() => Data;

    public void ToggleSmokeParticleSystem(bool show)
    {
        if (show) SmokeParticleSystem?.Play();
        else SmokeParticleSystem?.Stop();
    }

    public void Remove() => Data.Remove();

    protected override void OnCreated() => GameLoader.OnLoadEnd += GetOverlay;
    protected override void OnStart() => Repeat(RefreshState, 0, RefreshSeconds);

    protected override void OnDestroyed()
    {
        // The event would otherwise keep a destroyed view alive and call it at the next load.
        GameLoader.OnLoadEnd -= GetOverlay;
        base.OnDestroyed();
    }

    /// <summary>Its look is a model and nothing else, of a scale of its own.</summary>
    private void HearTaps()
    {
        var place = Object.GetOrAdd<BoxCollider>();
        // The object's scale multiplies the box, so it is divided out here: at scale 2 a height of
        // 2.6 becomes 1.3 and still covers 2.6 metres. X stands for all axes, so the scale must be
        // uniform.
        place.Size = TapSize / Object.LocalScale.X;
        // Raised by half its height, so that the box stands on the object's origin.
        place.Center = Vector3.Up * (place.Size.Y / 2);
    }

    private void RefreshState() => UIOverlayManager.Current?.DoElementActions(this, true, false, false);
    private void GetOverlay() => OnEntitySpawned(Data.Sandbox);
}
