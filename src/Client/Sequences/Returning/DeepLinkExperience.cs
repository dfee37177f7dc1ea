/*
 * Runs the action registered for the link that started the game, then ends within the same call,
 * so the next element isn't held up. The one action here moves the camera to a facility with an
 * unclaimed request.
 */
using Client.Cameras;
using Client.Startup;
using Engine.Logs;

namespace Client.Sequences.Returning;

/// <summary>Leads to what the notification that opened the game was about.</summary>
public sealed class DeepLinkExperience : BaseReturnExperienceElement
{
    /// <summary>
    /// Keys must match the link exactly; an unknown link does nothing.
    /// </summary>
    private static readonly Dictionary<string, Action> Methods = new() { ["FacilityUpgradeReady"] = ShowReadyFacility };

    public override bool IsSequenceValid() => !string.IsNullOrEmpty(GameLoader.DeepLink);

    protected override void Play(bool filterRequests, bool disableCameraDragging)
    {
        if (GameLoader.DeepLink is { } link)
        {
            Logger.Log("GameLoader.DeepLink:", link);
            Methods.GetValueOrDefault(link)?.Invoke();
        }
        else Log.Warning("GameLoader.DeepLink returned null! DeepLinkExperience was skipped!");

        EndSequence();
    }

    private static void ShowReadyFacility()
    {
        Logger.Log("FacilityUpgradeReady deeplink");
        // Of several such facilities the last in the list wins; with none the camera stays where
        // it is.
        if (World.FacilityList.LastOrDefault(facility => facility.Requests.Any(request => request.UnClaimed)) is not { Position: var place }) return;

        Logger.Log("FacilityUpgradeReady set camera to position", place.X, place.Y, place.Z);
        CameraScript.Current?.SetPosition(place);
    }
}
