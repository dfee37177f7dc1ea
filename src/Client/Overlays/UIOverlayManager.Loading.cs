/*
 * Gives the things of a loaded world their overlays. CreateSandboxOverlays first lets Init connect
 * the canvas, the click receivers and the boosters, then spawns kind after kind with a frame
 * between them. SortLoaded orders the result once, in a load step of its own.
 */
using Client.Cameras;
using Client.Startup;
using Client.Tutorial;
using Client.Views;
using Engine.Running;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Client.Overlays;

public sealed partial class UIOverlayManager
{
    /// <summary>The camera comes with the country, after the interface.</summary>
    public void Init()
    {
        if (CameraScript.Current is { } view) (Canvas.Camera, Canvas.Object.Rotation) = (view.OverlayCamera, view.CurrentRotation);
        // Except leaves out receivers that are already known, so a second Init adds none twice.
        // The list is complete before AddRange changes what Except reads.
        TutorialTrigger.Raycasters.AddRange(Raycasters.Except(TutorialTrigger.Raycasters).ToList());
        foreach (var booster in Boosters) booster.AssignToEntityDb();
    }

    /// <summary>The things of one kind in each frame, so that the loading screen stays alive.</summary>
    [WorldReady(LoadStep.Overlays)]
    private static IEnumerator<Wait?> CreateSandboxOverlays()
    {
        if (Current is not { } overlays || SandboxData.Client is not { } sandbox) yield break;

        overlays.Init();
        // Copies, so a list of the sandbox may change between two frames without breaking the
        // loop. What is added later isn't visited here.
        SandboxDataChildEntity?[][] kinds =
        [
            [.. sandbox.Roads], [.. sandbox.Cities], [.. sandbox.FacilityList], [.. sandbox.BusStops], [.. sandbox.GasStations],
            [.. sandbox.Warehouses], [.. sandbox.VehicleList],
            [.. sandbox.PlaceableBuildingList, .. sandbox.Seaports, .. sandbox.ShipList, .. sandbox.EntityContainers, sandbox.AllianceOffice],
        ];
        foreach (var kind in kinds)
        {
            // The alliance office may be null, and a thing without a placed view gets no overlay
            // here.
            foreach (var entity in kind)
                if (entity?.GetClientScript() is { IsPlaced: true } view) Spawn(view, sandbox);
            yield return null;
        }
    }

    [WorldReady(LoadStep.OverlayOrder)]
    private static void SortLoaded() => Current?.Sort();

    /// <summary>One overlay that fails must not keep the player out of the world.</summary>
    private static void Spawn(DataChildComponent view, SandboxData sandbox)
    {
        try
        {
            view.OnEntitySpawned(sandbox);
            view.UpdateAnimation();
        }
        catch (Exception e) { Logger.LogException(e, nameof(UIOverlayManager), "has no overlay for", view); }
    }
}
