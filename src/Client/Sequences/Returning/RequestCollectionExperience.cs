using Client.Cameras;
using Client.Interface.Dialogs;
using Client.Overlays;
using Client.Services.Analytics;
using Client.Views;
using Client.Widgets;
using Simulation.Places;

namespace Client.Sequences.Returning;

/// <summary>Shows the orders that were finished while the player was away, over the first town that has one.</summary>
public sealed class RequestCollectionExperience : BaseReturnExperienceElement
{
    private readonly List<CityData> _citiesWithCompletedRequests = [];

    private static UIRequestCollectionPanel Panel => UIRequestCollectionPanel.Instance;

    public override bool IsSequenceValid() => GetCompletedRequests() > 0;

    /// <summary>The lorries drive on behind the panel, and what it shows must be what it pays.</summary>
    public override void DoSequence()
    {
        if (RequestCompletedSequence.IsActive || Panel.IsCollecting) return;

        var count = GetCompletedRequests();
        if (count == 0) EndSequence();
        else if (count != Panel.RequestCount || Panel.Summary.IsDoubled != Player.HasRequestRewardsDoubler)
            Panel.SetData(count, () => _citiesWithCompletedRequests);
    }

    public override void Refresh() => Panel.Refresh();
    public override void SetPending() => MarkPending(true);
    public override void ReleasePending() => MarkPending(false);

    protected override void Play(bool filterRequests, bool disableCameraDragging)
    {
        var count = GetCompletedRequests();
        if (count == 0)
        {
            EndSequence();
            return;
        }

        if (disableCameraDragging) CameraScript.Current?.DisableDragging = true;
        if (filterRequests) UIOverlayManager.Current?.BlockSelection = true;
        MoveCameraToNextAvailableRequest();
        UIDialog.FinishAnyShow();
        Panel.SetData(count, () => _citiesWithCompletedRequests);
        Panel.Show();
        Object.SetActive(true);
        AnalyticsManager.ReturnExperienceRequestCollectionBegin(count);
    }

    protected override void Leave()
    {
        UIOverlayManager.Current?.BlockSelection = false;
        UIOverlayManager.Current?.ClearSelection();
        Panel.FinishShow();
        Panel.Hide();
        AnalyticsManager.ReturnExperienceRequestCollectionEnd();
    }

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

    private void MoveCameraToNextAvailableRequest()
    {
        if (_citiesWithCompletedRequests[0].ClientScript is not { } town) return;

        CameraScript.Current?.SetPosition(town.FocusWorldPosition);
        UIOverlayManager.Current?.Select(town, byPassBlock: true);
    }
}
