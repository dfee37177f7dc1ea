/*
 * Builds the loading screen in code and returns it hidden. Create adds the sky, the illustration,
 * the texts and the bar in that order and fills the fields that the rest of the class works with.
 * The component sits on the outer box, while ParentGo is the inner one that Show and OnFrame
 * switch, so hiding the picture does not switch off the component itself.
 */
using Client.Interface.Controls.Fitting;
using Client.Widgets;
using Engine.Interface;

namespace Client.Startup;

public sealed partial class UILoadingScreen
{
    private const float BarWidth = 900, BarHeight = 34;

    internal static readonly Vector2 IllustrationSize = new(1920, 1080);

    public static UILoadingScreen Create(Spot parent)
    {
        var screen = new UILoadingScreen();
        var outside = Part.Box(parent, "loading").Filling();
        var all = Part.Add<Touchable>(outside, "screen").Filling();
        (screen.ParentGo, screen.CanvasGroup) = (all.Object, all.Object.Add<UiGroup>());
        var sky = Part.Picture(all, "white").Filling();
        (sky.KeepsAspect, sky.Color) = (false, Palette.Sky);
        screen.BackgroundImage = Part.Add<Image>(all, "illustration").At(Alignment.MiddleCenter, 0, 0, IllustrationSize.X, IllustrationSize.Y);
        screen.BackgroundImage.TakesHits = false;
        // The parent must already hang below a canvas, because the scaler is given that canvas.
        var canvas = all.Object.GetAbove<UiCanvas>()!;
        screen.BackgroundImage.Object.Add(new LoadingScreenImageScaler { ParentCanvas = canvas, ImageSize = IllustrationSize });

        screen.ProgressDescText = TextStyle.Heading.Write(all, alignment: Alignment.MiddleCenter).At(Alignment.LowerCenter, 0, 168, BarWidth, 36);
        (screen.ProgressDescText.Color, screen.ProgressDescText.EdgeWidth, screen.ProgressDescText.EdgeColor) = (Color.White, 2.5f, Palette.EdgeOn(Tone.Navy));
        screen.AddBar(all);
        // Needs AddBar first, for it writes to the Progressbar made there.
        screen.AddTip(all);
        screen.PlayerIDText = TextStyle.Note.Write(all, alignment: Alignment.LowerLeft).At(Alignment.LowerLeft, 22, 14, 300, 20);
        screen.VersionText = TextStyle.Note.Write(all, alignment: Alignment.LowerRight).At(Alignment.LowerRight, 22, 14, 300, 20);
        foreach (var label in (Label[])[screen.PlayerIDText, screen.VersionText])
            (label.Color, label.EdgeWidth, label.EdgeColor) = (Color.White, 1.4f, Palette.EdgeOn(Tone.Navy));
        all.Object.SetActive(false);
        // Attached only now that the fields are set, because OnEnabled goes straight to
        // LoadingTipText and ProgressDescText.
        outside.Object.Add(screen);
        return screen;
    }

    private void AddBar(Spot all)
    {
        var slider = Bar.Create(all, Tone.Gold, out var percent).At(Alignment.LowerCenter, 0, 124, BarWidth, BarHeight);
        Progressbar = new() { LevelSlider = slider, ProgressValue = percent };
        percent.FontSize = 19;
    }

    private void AddTip(Spot all)
    {
        var plate = Part.Plate(all, "note").At(Alignment.LowerCenter, 0, 52, BarWidth, 52);
        LoadingTipText = TextStyle.Body.Write(plate, alignment: Alignment.MiddleCenter).Filling(24, 24);
        LoadingTipText.Color = Color.White;
        Progressbar.TipText = LoadingTipText;
        // The script goes on the slider's object, so ToggleLoadingBar hides the bar but leaves the
        // tip, whose plate hangs from the screen. TipText is set before this, since the script's
        // OnEnabled writes to it.
        Progressbar.LevelSlider.Object.Add(Progressbar);
    }
}
