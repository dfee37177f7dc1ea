/*
 * Shows one milestone of the solo track as taken, to come or ready, and passes on the tap that
 * claims it. The three setters differ only in the state and the claim that they give to Show,
 * which writes the whole tile, so an element can be set again at any time.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.LiveEvents;
using Simulation.Localization;

namespace Client.LiveEvents;

/// <summary>One target: the points that it takes and the tickets that it pays.</summary>
public sealed class UIEventSoloRewardElement : Component
{
    public Milestone Milestone = null!;
    public Button RewardButton = null!;

    /// <summary>The picture of the tickets.</summary>
    public TicketDance EventTicketParent = null!;

    private Action? _claim;

    public static UIEventSoloRewardElement Create(Milestone milestone)
    {
        var tile = milestone.Tile!;
        var element = new UIEventSoloRewardElement { Milestone = milestone, EventTicketParent = tile.Stage.Picture.Object.Add<TicketDance>() };
        element.RewardButton = tile.Clickable(element.OnTap);
        return milestone.Object.Add(element);
    }

    public void SetClaimed(EventTargetInfo target) => Show(target, RewardState.Taken, null);
    public void SetUnclaimable(EventTargetInfo target) => Show(target, RewardState.ToCome, null);
    public void SetClaimable(EventTargetInfo target, Action claim) => Show(target, RewardState.Ready, claim);

    private void Show(EventTargetInfo target, RewardState state, Action? claim)
    {
        Milestone.Tile!.Show(EventTickets.GetPicture(target.Tickets), $"+{target.Tickets}");
        (Milestone.Points.Text, Milestone.State) = (LocalizationHelper.FormatBig(target.Points), state);
        (_claim, EventTicketParent.IsOn) = (claim, claim is not null);
        // A taken target keeps its button enabled, but its claim is null and a tap does nothing.
        RewardButton.Interactable = state != RewardState.ToCome;
    }

    /// <summary>
    /// The claim leaves the field before it is called, so a second tap finds null and can't ask the
    /// server again until SetClaimable gives a new one.
    /// </summary>
    private void OnTap()
    {
        (var claim, _claim) = (_claim, null);
        claim?.Invoke();
    }
}
