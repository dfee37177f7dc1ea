/*
 * Fills the dialog for one of three offers: a reward for tickets, a bunch of tickets for notes, or
 * tickets for a video. Each of the three setters goes through ShowCard first, which puts the card
 * back to its front and ends any wait for a video, and then prepares the key that takes the
 * consent. A confirmed offer sends its request and leaves the key pending. Vehicles alone can turn
 * the card, and the two faces are kept so that one is active at full width and the other inactive
 * and flat.
 */
using Client.Garage;
using Client.Interface.Controls;
using Client.Services.Ads;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Engine.Tweening;
using Simulation.Events;
using Simulation.LiveEvents;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.LiveEvents;

/// <summary>One offer of the ticket shop, to look at and to confirm. The server's answer closes it.</summary>
public sealed partial class UIEventShopRewardDialog : Component
{
    private const float FlipSeconds = 0.4f;
    private const string ConfirmTerm = "General/TAP_TO_CONFIRM";

    /// <summary>
    /// No width but full height: the card seen from its edge, the moment at which the faces can
    /// change places unnoticed.
    /// </summary>
    private static readonly Vector3 Flat = new(0, 1, 1);

    public Label TopicText = null!, NameText = null!, DescText = null!, RewardText = null!;
    public StagePicture Stage = null!;
    public Image FlipImage = null!;
    public LevelMark Level = null!;
    public VehicleBack Figures = null!;

    /// <summary>The two faces of the card.</summary>
    public Button InfoButton = null!, VehicleInfoButton = null!;
    public Key ConfirmKey = null!, VideoKey = null!;

    private Tween? _flip;
    /// <summary>
    /// True while the video offer is open and no video is ready. It keeps news about ads from
    /// touching the other offers.
    /// </summary>
    private bool _waitsForVideo;

    /// <summary>0 for what costs tickets.</summary>
    private int _notesPrice;

    private static PlayerData Player => PlayerData.Client!;
    private static SandboxEventSender Send => SandboxData.Client!.SendEvent;
    private static EventParameters Rules => EventParameters.Current;
    private static EventData DisplayedEvent => UIEventPanel.Instance.DisplayedEvent!;

    public void SetRewardData(Reward reward, int price, Action confirmAction)
    {
        var isSpecial = UIEventShop.IsSpecial(reward);
        ShowCard(reward.GetImage(), isSpecial ? Tone.Gold : Tone.Teal, isSpecial ? "" : reward.GetRewardValue(true));
        TopicText.Say(Term.Of(() => reward is VehicleRewardBase ? EventOffers.GetName(reward) : EventOffers.GetKind(reward)));
        NameText.Say(Term.Of(() => EventOffers.GetName(reward)));
        DescText.Say(Term.Of(() => EventOffers.Describe(reward, price) + EventOffers.DescribeMissing(price)));
        // Has to follow ShowCard, which hides the level and the flip sign and blocks turning for
        // whatever came before.
        if (reward is VehicleRewardBase vehicle) ShowVehicle(vehicle);

        Offer($"<sprite=29> {price}", Tone.Orange, () =>
        {
            confirmAction();
            ConfirmKey.IsPending = true;
        });
        // Offer has just enabled the button, so this comes after it. Too few tickets block the
        // button, while too few notes only mark the key as too dear in OnFrame.
        ConfirmKey.Button.Interactable = Player.CouldPayEventTickets(price);
    }

    public void SetBunchOfEventTickets()
    {
        var (price, amount) = (Rules.EventTicketPurchasePrice, Rules.EventTicketPurchaseAmount);
        // The last text gets what is left of the limit: with a limit of 5 and TicketsPurchased at
        // 2 it says 3.
        ShowTickets(
            amount,
            "Event/EVENT_TICKETS_PURCHASE_NAME",
            Term.Of("Event/EVENT_TICKETS_PURCHASE_DESC_1_PARAMS_0_1", price, amount),
            Term.Of("Event/EVENT_TICKETS_PURCHASE_DESC_2_PARAMS_0", Rules.EventTicketPurchaseLimit - DisplayedEvent.TicketsPurchased));
        Offer($"<sprite=0> {LocalizationHelper.Format(price)}", Tone.Purple, BuyTickets);
        // Offer sets this to 0, so the price is stored after it. The other way round OnFrame would
        // compare the notes with 0 and not mark the key.
        _notesPrice = price;
    }

    public void SetDailyEventTicket()
    {
        ShowTickets(
            Rules.EventTicketAdWatchAmount,
            "Event/EVENT_TICKETS_AD_NAME",
            Term.Of("Event/EVENT_TICKETS_AD_DESC_1_PARAM_0", Rules.EventTicketAdWatchAmount),
            Term.Of("Event/EVENT_TICKETS_AD_DESC_2_PARAM_0", Rules.EventTicketAdWatchLimit - DisplayedEvent.TicketAdsWatched));
        ConfirmKey.SetActive(false);
        VideoKey.SetActive(true);
        VideoKey.Caption.Say(Player.HasNoAdsSubscription ? "General/GET_NOW" : "General/WATCH_AD_TEXT");
        // A subscriber needs no video and so doesn't wait. For others the key is pending until a
        // video is ready. The flag is set after ShowTickets because ShowCard clears it on the way.
        VideoKey.IsPending = _waitsForVideo = !Player.HasNoAdsSubscription && !AdManager.IsRewardedAvailable(RewardedPlacement.EventTickets);
    }

    public void FlipInfo()
    {
        var (front, back) = (InfoButton.Object, VehicleInfoButton.Object);
        // The active face tells the direction, so one handler serves both sides.
        var (shown, hidden) = front.ActiveSelf ? (front, back) : (back, front);
        // Taps stay blocked until the sequence completes, or a second one would scale and swap the
        // same faces against the first.
        SetTurnable(false);
        // Each half takes 0.4 / 2 = 0.2 seconds. The face to come needn't be flattened first, as
        // ShowCard or its own last turn has left it flat.
        _flip = Tweens.Sequence()
            .Append(shown.ScaleTo(Flat, FlipSeconds / 2).SetEase(Ease.InSine))
            .AppendCallback(() => Swap(shown, hidden))
            .Append(hidden.ScaleTo(Vector3.One, FlipSeconds / 2).SetEase(Ease.OutSine))
            .OnComplete(() => SetTurnable(true))
            .SetTarget(Object);
    }

    /// <param name="result">The player's subscription spares the video.</param>
    public void AdsResult(bool result)
    {
        // Both ways lead to the same request: a subscriber's goes out at once, for others it is
        // handed to the ad as its callback.
        if (result) AskForVideoTickets();
        else AdManager.ShowRewarded(RewardedPlacement.EventTickets, AskForVideoTickets);
    }

    public void OnRewardedAdAvailabilityChanged(bool available)
    {
        // The argument isn't read. The setter asks AdManager again and decides anew whether the
        // key still has to wait.
        if (_waitsForVideo) SetDailyEventTicket();
    }

    protected override void OnEnabled() => AdManager.OnRewardedAvailabilityChanged += OnRewardedAdAvailabilityChanged;

    protected override void OnDisabled()
    {
        AdManager.OnRewardedAvailabilityChanged -= OnRewardedAdAvailabilityChanged;
        // A turn must not go on swapping faces once the dialog is hidden. Where it breaks off
        // doesn't matter, since ShowCard resets both scales and the active face for the next
        // offer.
        _flip?.Kill();
    }

    // Whoever has too few notes may buy some over this.
    protected override void OnFrame() => ConfirmKey.IsTooDear = PlayerData.Client?.Notes < _notesPrice;

    /// <summary>
    /// The names tell the state before the call: the first is the face to hide, the second the one
    /// to show.
    /// </summary>
    private static void Swap(SceneObject shown, SceneObject hidden)
    {
        shown.SetActive(false);
        hidden.SetActive(true);
    }

    private void ShowCard(Sprite? picture, Tone tone, string amount)
    {
        Stage.Show(picture, tone);
        (RewardText.Text, _waitsForVideo) = (amount, false);
        FlipImage.SetActive(false);
        Level.SetActive(false);
        SetTurnable(false);
        Swap(VehicleInfoButton.Object, InfoButton.Object);
        (InfoButton.Object.LocalScale, VehicleInfoButton.Object.LocalScale) = (Vector3.One, Flat);
    }

    private void ShowTickets(int amount, Term name, Term what, Term left)
    {
        ShowCard(EventTickets.GetPicture(amount), Tone.Gold, $"+{amount}");
        TopicText.Say("Event/EVENT_TICKETS_NAME");
        NameText.Say(name);
        DescText.Say(Term.Of(() => $"{what}\n\n{left}"));
    }

    private void ShowVehicle(VehicleRewardBase reward)
    {
        var type = EventOffers.GetVehicle(reward);
        Level.Level = reward.Value.Level;
        Level.SetActive(true);
        FlipImage.SetActive(true);
        SetTurnable(true);

        // Levels count from 1 and the list from 0, so level 3 reads LevelInfos[2], and a level
        // below 1 would be out of range.
        Figures.Show(type, type.LevelInfos[reward.Value.Level - 1], amongAll: !VehicleFigures.CarriesPeople(type));
        // Name reads the bar's text back and formats it together with the translated term. So it
        // must run once after each Figures.Show; a second run would wrap a text that has its name
        // already.
        Name(Figures.Load, "General/CAPACITY_TEXT");
        Name(Figures.Tank, "General/VEHICLE_FUEL_TEXT");
        Name(Figures.Speed, "General/MAX_SPEED_TEXT");
        Name(Figures.Loading, "General/LOADING_TEXT");

        static void Name(FigureBar figure, string term) =>
            figure.Value.Text = LocalizationHelper.FormatAttribute(Texts.Translate(term), figure.Value.Text);
    }

    private void SetTurnable(bool isTurnable) => InfoButton.Interactable = VehicleInfoButton.Interactable = isTurnable;

    /// <summary>
    /// Brings the confirm key to a fresh state: enabled, not pending and without a price in notes.
    /// A caller that needs something else sets it afterwards, as SetRewardData does with the button
    /// and SetBunchOfEventTickets with the price.
    /// </summary>
    private void Offer(string price, Tone tone, Action buy)
    {
        VideoKey.SetActive(false);
        ConfirmKey.Get<ConfirmElement>()!.SetElement(buy, ConfirmTerm);
        (ConfirmKey.Text, ConfirmKey.Tone, ConfirmKey.IsPending, _notesPrice) = (price, tone, false, 0);
        ConfirmKey.Button.Interactable = true;
    }

    private void BuyTickets()
    {
        // When the payment fails nothing is sent and the key doesn't become pending, so the offer
        // stays open as it was.
        if (!Player.TryPayNotes(Rules.EventTicketPurchasePrice, "")) return;

        Send.EventTicketPurchase(DisplayedEvent.Info.ID);
        ConfirmKey.IsPending = true;
    }

    private void OnVideoKey() => AdManager.CheckForNoAdsAndResolve(AdsResult);

    private void AskForVideoTickets()
    {
        VideoKey.IsPending = true;
        Send.EventTicketAdWatch(DisplayedEvent.Info.ID, Timekeeper.CurrentPhysicsStamp);
    }
}
