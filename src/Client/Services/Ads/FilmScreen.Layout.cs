/*
 * Lays out the film's screen, hidden at first: title and close key above, the vehicle's name, a
 * tip and the time row below. Create fills the fields that Play and ShowTime write to later. The
 * component sits on the holder while Play and End switch only Whole on and off, so the holder
 * isn't hidden between films.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;

namespace Client.Services.Ads;

public sealed partial class FilmScreen
{
    private const float Width = 1100;

    [Screen(ScreenOrder.Film)]
    public static FilmScreen Create(Spot parent)
    {
        var holder = Part.Box(parent, "film").Filling();
        var whole = Part.Add<Touchable>(holder, "whole").Filling().Hidden();
        // Made before the other parts, since the close key needs its Close method.
        var screen = new FilmScreen { Whole = whole.Rect };

        var title = Part.Panel(whole, "key/gold").At(Alignment.UpperCenter, 0, 56, 760, 96);
        var style = TextStyle.DialogTitle with { Size = 52, EdgeTone = Tone.Gold };
        style.Write(title, "Services/FILM_TITLE", Alignment.MiddleCenter).Filling(30, 30, 0, 10);
        Key.Create(whole, Tone.Red, "Tooltips/CLOSE", "CloseThick").At(Alignment.UpperRight, 32, 32, 190, 56).Calling(screen.Close);

        screen.VehicleName = (TextStyle.DialogTitle with { Size = 48 }).Write(whole, alignment: Alignment.MiddleCenter)
            .At(Alignment.LowerCenter, 0, 232, Width, 66);
        var note = Part.Plate(whole, "speech").At(Alignment.LowerCenter, 0, 122, Width, 92);
        screen.Tip = TextStyle.Sentence.WriteLines(note, alignment: Alignment.MiddleCenter).Filling(32, 32, 8, 8);

        var time = Part.Row(whole, "time", 16).At(Alignment.LowerCenter, 0, 52, Width, 44);
        // Only the caption is kept, for ShowTime writes the seconds from the film's own count.
        screen.SecondsLeft = Countdown.Create(time).Wide(96).Caption;
        // The bar's label becomes the hint, which Play hides when no reward is promised.
        screen.Progress = Bar.Create(time, Tone.Gold, out screen.RewardHint).High(34).Stretching();
        screen.RewardHint.Say("Services/FILM_REWARD_HINT").FontSize = 18;
        return holder.Object.Add(screen);
    }

    [Preview("ad-film")]
    private static void ShowSample() => Sample.Screen<FilmScreen>().Play(seconds: 10, isRewarded: true, static _ => { });
}
