/*
 * Leads the player through towns with unclaimed orders while the collection panel is open. Play
 * counts the orders, moves the camera and fills the panel; DoSequence then recounts in every frame
 * and goes to the next town, or ends, when the number has changed. The town list is shared state:
 * counting rebuilds it, and the search for the next order drops finished towns from its front.
 */
using Client.Cameras;
using Client.Hud;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Views;
using Client.Views.Towns;
using Simulation.Places;

namespace Client.Sequences.Returning;

/// <summary>Shows the orders that were finished while the player was away, beside the next town that has one.</summary>
public sealed class RequestCollectionExperience : BaseReturnExperienceElement
{
    /// <summary>
    /// Valid only after a count. The summary copies it, so later removals don't touch the rows.
    /// </summary>
    private readonly List<CityData> _citiesWithCompletedRequests = [];

    private static UIRequestCollectionPanel Panel => UIRequestCollectionPanel.Instance;

    /// <summary>
    /// Asking also rebuilds the town list.
    /// </summary>
    public override bool IsSequenceValid() => GetCompletedRequests() > 0;

    /// <summary>The lorries drive on behind the panel, and what it shows must be what it pays.</summary>
    public override void DoSequence()
    {
        // Once collecting has begun the figures must stand still: a recount would find the paid
        // orders gone and end this before the pay has flown.
        if (RequestCompletedSequence.IsActive || Panel.IsCollecting) return;
        // An unchanged number means no order was finished or collected, so the camera is left to
        // the player.
        if (!UpdateRequestCount()) return;

        if (GetNextAvailableRequest().Town is null) EndSequence();
        else MoveCameraToNextAvailableRequest();
    }

    public override void Refresh() => Panel.Refresh();
    public override void SetPending() => MarkPending(true);
    public override void ReleasePending() => MarkPending(false);

    protected override void Play(bool filterRequests, bool disableCameraDragging)
    {
        // Counted again because a debug start skips the validity check, and the list must be fresh
        // for the camera.
        var count = GetCompletedRequests();
        if (count == 0)
        {
            EndSequence();
            return;
        }

        if (disableCameraDragging) CameraScript.Current?.DisableDragging = true;
        if (filterRequests) UIOverlayManager.Current?.BlockSelection = true;
        ResourceUIHandler.Current?.ToDeactivateBtnHUD(HUDFlags.PlayerInfo);
        MoveCameraToNextAvailableRequest();
        UIDialog.FinishAnyShow();
        Panel.SetData(count, () => _citiesWithCompletedRequests);
        Panel.Show();
        // From here on EndSequence calls Leave, which it skips for an inactive object.
        Object.SetActive(true);
        AnalyticsManager.ReturnExperienceRequestCollectionBegin(count);
    }

    protected override void Leave()
    {
        ResourceUIHandler.Current?.ToActivateBtnHUD(HUDFlags.PlayerInfo);
        UIOverlayManager.Current?.BlockSelection = false;
        UIOverlayManager.Current?.ClearSelection();
        // The panel may still be opening when the player leaves, so the opening is finished before
        // it hides.
        Panel.FinishShow();
        Panel.Hide();
    }

    protected override void OnEnded() => AnalyticsManager.ReturnExperienceRequestCollectionEnd();

    /// <summary>
    /// While pending, the panel is busy and refuses to collect.
    /// </summary>
    private static void MarkPending(bool isPending)
    {
        Panel.RewardsProduct.ConfirmElement.IsPending = isPending;
        Panel.Refresh();
    }

    private int GetCompletedRequests()
    {
        _citiesWithCompletedRequests.Clear();
        var count = 0;
        foreach (var city in World.Cities)
        {
            var completed = city.Requests.Count(static request => request.UnClaimed);
            if (completed > 0) _citiesWithCompletedRequests.Add(city);
            count += completed;
        }

        return count;
    }

    /// <returns>Whether the panel has shown another number until now.</returns>
    private bool UpdateRequestCount()
    {
        var count = GetCompletedRequests();
        var hasChanged = count != Panel.RequestCount;
        // A doubler bought or run out changes the pay but not the number: the panel is filled
        // again, yet the result stays false and the camera doesn't move.
        if (hasChanged || Panel.Summary.IsDoubled != Player.HasRequestRewardsDoubler) Panel.SetData(count, () => _citiesWithCompletedRequests);
        return hasChanged;
    }

    private (TransportableRequest? Request, CityScript? Town) GetNextAvailableRequest()
    {
        // With towns A (none left) and B (two left), A is dropped and B's first order returned. An
        // empty list gives two nulls.
        while (_citiesWithCompletedRequests is [var city, ..])
        {
            if (city.Requests.FirstOrDefault(static request => request.UnClaimed) is { } request) return (request, city.ClientScript);
            _citiesWithCompletedRequests.RemoveAt(0);
        }

        return default;
    }

    private void MoveCameraToNextAvailableRequest()
    {
        if (GetNextAvailableRequest().Town is not { } town) return;

        if (CameraScript.Current is { } view)
        {
            // The offset keeps the town in the part of the view that the docked panel leaves free.
            var place = view.GetWorldPositionWithViewportOffset(town.FocusWorldPosition, FreeView.LeftOfPlaceBesideDock);
            PlayerView.Current?.Visit(() => view.SetPosition(place));
        }
        // Play may have blocked selection for the player; this one must pass.
        UIOverlayManager.Current?.Select(town, byPassBlock: true);
    }
}
