/*
 * Builds a chain of camera flights over the world's first towns, at most three, where the end of
 * each flight starts the next, and returns it with First set to the flight that begins it.
 */
using Client.Cameras;
using Engine.Scenes;
using Simulation.Model;

namespace Client.Cheats;

/// <summary>Flights from town to town, for films of the game.</summary>
internal static class CameraTour
{
    private const int Towns = 3;
    private const float FlightSeconds = 5, NearZoom = 0.15f, FarZoom = 0.6f;

    public static CameraMovementsForRecording Build(SandboxData world)
    {
        var tour = new SceneObject("camera tour", CameraScript.Instance.Object.Parent).Add<CameraMovementsForRecording>();
        CameraAnimationScript? last = null;
        foreach (var (i, town) in world.Cities.Take(Towns).Index())
        {
            var stop = new SceneObject("stop", tour.Object) { Position = town.Position };
            // Even indexes end near, odd ones far: three towns give 0.15, 0.6 and 0.15.
            var flight = stop.Add(new CameraAnimationScript
            {
                CameraTargetPosition = stop,
                CameraEndZoom = i % 2 == 0 ? NearZoom : FarZoom,
                CameraAnimationTime = FlightSeconds,
                HideTheWholeUI = true,
            });
            last?.OnAnimationDone.Add(flight.Startsequence);
            tour.First ??= flight;
            last = flight;
        }
        // Only the last flight is told to give back the UI and the camera. In a world without
        // towns there is none, and First stays unset.
        if (last is not null) last.EnableUIAfterDone = last.EnableCameraMovementAfterDone = true;
        return tour;
    }
}
