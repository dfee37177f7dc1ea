/*
 * Builds the screen on which a finished order is celebrated, and offers a preview of it. Create
 * lays out title, cargo and the row of gains, and stores in the panel's fields the parts that the
 * run later moves, counts and fades. Moving parts rest at anchor zero inside a box that holds
 * their place, because the run hides them by an offset and brings them back to zero.
 */
using Client.Interface.Controls;
using Client.Rewards;
using Client.Samples;
using Client.Sequences.Returning;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Running;

namespace Client.Sequences;

public sealed partial class RequestCompletedSequence
{
    [Screen(ScreenOrder.Celebrations)]
    public static RequestCompletedSequence Create(Spot parent)
    {
        var frame = Frame.Show(parent);
        var body = Part.Box(frame.Content, "body").Centered(1920, 1080);
        var panel = new RequestCompletedSequence { ParentObject = frame.Object, ParentRect = body, BackgroundButton = frame.Beside! };
        // The background and the main key share one handler: a tap hurries a running count, and
        // the main key closes the screen once the count is over.
        frame.Beside!.Clicked.Bind(panel.OnSequenceTapped);

        var title = TextStyle.Large with { Size = 72 };
        // The outer box fixes the height on the screen and the title sits centred in it, so
        // sliding to anchor zero brings it home.
        panel.TitleTextParent = title.Write(Part.Box(body, "title").Across(Edge.Top, 150, 110), "Sequences/ORDER_DONE", Alignment.MiddleCenter)
            .Edged(Tone.Gold).Centered(900, 110).Rect;
        panel.AddCargo(Part.Box(body, "cargo").Across(Edge.Top, 290, 340));

        var details = Part.Row(body, "details", 24, Alignment.MiddleCenter).Across(Edge.Top, 690, 160);
        // One group over the whole row lets a single alpha hide the three gains until the cargo
        // has been counted.
        panel.DetailsGroup = details.Object.Add<UiGroup>();
        panel.PlayerXpElement = RequestGain.Create(details, PayFigures.PlayerXpPicture);
        panel.SoftCurrencyElement = RequestGain.Create(details, PayFigures.CoinsPicture);
        panel.CityXpElement = RequestGain.Create(details, PayFigures.CityXpPicture);

        (panel.AdButton, panel.AdBannerText, panel.ContinueButton) = RewardBoostKey.CreateBesideMainKey(frame, "Sequences/CONTINUE");
        panel.AdButton.Calling(panel.OnAdButtonTapped);
        panel.ContinueButton.Calling(panel.OnSequenceTapped);
        // The panel is added last, with its parts in place, since its handler for ad availability
        // writes to AdButton.
        return frame.Holder.Add(panel);
    }

    /// <summary>
    /// Show starts a run and Hide, finding it unfinished, completes it instead of closing. The
    /// picture therefore shows the final figures.
    /// </summary>
    [Preview("request-completed")]
    private static void ShowCounted()
    {
        // First throws if the samples hold no unclaimed order.
        var request = Sample.FinishedOrders().SelectMany(city => city.Requests).First(request => request.UnClaimed);
        var panel = Sample.Screen<RequestCompletedSequence>();
        panel.Show(request);
        panel.Hide();
    }

    private void AddCargo(Spot line)
    {
        ResourceParent = Part.Box(line, "block").Centered(340, 340);
        Part.Picture(ResourceParent, "rays").Centered(700, 700).Tinted(Palette.Sunshine).Turning(12);
        ResourceFillImage = Part.Picture(ResourceParent, "dial/gold").Filling();
        ResourceFillImage.FillMethod = FillMethod.Clockwise;
        // The star sits at the top edge of a box as large as the dial, so turning the box carries
        // the star round the ring.
        var hand = Part.Box(ResourceParent, "spark").Filling();
        Part.Picture(hand, "solid/Star/gold").At(Alignment.UpperCenter, 0, -14, 56, 56);
        EffectRotator = hand.Object.Add<RotationByDelta>();
        ResourceIcon = Part.Slot(Part.Picture(ResourceParent, "disc").Covering(0.82f)).Covering(0.74f);
        ResourceCount = (TextStyle.Large with { Size = 52 }).Write(ResourceParent, alignment: Alignment.MiddleCenter).Edged().Across(Edge.Bottom, -20, 76);
        // No picture yet: InitSequence gives the emitter the icon of the order's cargo.
        ResourceEmitter = RequestGain.CreateEmitter(ResourceParent, null);
    }
}
