/*
 * Checks behaviour that widgets share: texts that follow the language, templates that survive
 * copying, the Enter key, sheet heights, milestone progress and the cleaning of typed text. The
 * tests run on the Host of the base class and mostly place their widgets on the dialog canvas.
 * CountClicksOfEnter plays a whole press of Enter for two of the tests, while Holder and Unmarked
 * exist to provoke a template fault.
 */
using Client.Spare;
using Client.Widgets;
using Engine.Interface;
using Engine.Pointing;
using Engine.Scenes;
using Engine.Typing;
using Simulation.Localization;

namespace Client.Tests.Widgets;

public class ToolkitTests : WidgetTest
{
    private static SceneObject Canvas => Canvases.For(ScreenOrder.Dialogs);

    [Test]
    public void WordsFollowTheLanguageUntilSomebodyWritesOthers()
    {
        var template = Templates.Build(static () => Key.Create(Part.Root("root"), Tone.Red, "General/REMOVE_TEXT").Object.Root);
        // All three are copied while the language is English. The hidden one has to catch up when
        // it is shown, and the priced one must keep the "12" written over its term.
        Key open = Copy(), closed = Copy().Hidden(), priced = Copy();
        priced.Caption.Text = "12";

        Texts.Language = "German";
        closed.SetActive(true);

        Assert.That(new[] { open.Text, closed.Text, Copy().Text, priced.Text }, Is.EqualTo(new[] { "Entfernen", "Entfernen", "Entfernen", "12" }));

        Key Copy() => template.Copy(Canvas).GetFirstBelow<Key>()!;
    }

    [Test]
    public void NoScreenIsBuiltWithWordsOfOneLanguage()
    {
        var english = ReadFixedWords();
        Texts.Language = "German";

        // A label that took its text from a term while being built reads differently in the second
        // run, so it is missing from the English list and remains here.
        Assert.That(ReadFixedWords().Except(english), Is.Empty, "give the builder the term's name, not its text");

        // Lists labels without a term or with a fixed one. Labels whose term isn't fixed, and
        // those with a Label_Lxt, are left out.
        static List<string> ReadFixedWords() =>
        [
            .. ScreenBook.BuildAsTemplates().Concat(TemplateBook.BuildAll()).SelectMany(root => root.GetBelow<Label>(evenInactive: true)
                .Where(label => label.Get<TermLabel>()?.Term?.IsFixed != false && label.Get<Label_Lxt>() is null).Select(label => $"{root}: {label.Text}")),
        ];
    }

    [Test]
    public void AKeyKeepsWhatIsDoneToItsLabelAndHasNoListenerOfItsOwn()
    {
        var key = Key.Create(Canvas, Tone.Green).Centered(200, 50);
        (key.Caption.Text, key.Caption.Color) = ("250", Palette.Urgent);

        // Hovering, hiding and showing are moments when a key might restyle its label, so the text
        // and colour set above have to outlast them.
        Host.MoveTo(Host.PointOf(key.Object));
        key.Hidden().SetActive(true);
        Host.Frame();

        Assert.That((key.Caption.Text, key.Caption.Color, key.Caption.Rect.Width > 0), Is.EqualTo(("250", Palette.Urgent, true)));
        Assert.That(key.Button.Clicked.Bound, Is.Empty);
    }

    [Test]
    public void WhatACopyWouldLoseIsReported()
    {
        var template = Templates.Build(static () =>
        {
            var key = Key.Create(Part.Root("root"), Tone.Green);
            key.Clicked.Add(static () => { });
            // Pair reaches the button through a class that isn't marked, so a copy loses it. Buy
            // refers to the key directly and isn't among the expected faults.
            return key.Object.Root.Add(new Holder { Pair = new() { Button = key.Button }, Buy = key }).Object;
        });

        Assert.That(Templates.FindFaults("t", template), Is.EquivalentTo(new[]
        {
            "t: root Holder.Pair is lost in a copy: mark Unmarked [Authored]",
            "t: root/Buy Button.Clicked has a listener that copies lose: use Bind, not Add",
        }));
    }

    /// <summary>
    /// The sign is what the main key shows as its price: with "thing/coin" Enter does nothing, and
    /// neither does it while a sheet on the message canvas covers the question.
    /// </summary>
    [TestCase("", false, 1)]
    [TestCase("thing/coin", false, 0)]
    [TestCase("", true, 0)]
    public void EnterPressesTheMainKeyUnlessItPaysOrIsCovered(string sign, bool isCovered, int expected)
    {
        Assert.That(CountClicksOfEnter(sign, isCovered), Is.EqualTo(expected));
    }

    [Test]
    public void TwoGamesInOneProcessTakeEnterInTheSameFrame()
    {
        var clicks = CountClicksOfEnter();
        // Swaps the host in the middle of the test; the regular teardown then ends the second one.
        // Both games reach Enter after equally many frames, so a press remembered across games by
        // frame number would cost the second click.
        End();
        Start();
        clicks += CountClicksOfEnter();

        Assert.That(clicks, Is.EqualTo(2));
    }

    /// <summary>
    /// With 100 of content the rest of the sheet adds 204, which makes 304; 2000 of content runs
    /// into the limit of 800.
    /// </summary>
    [TestCase(100, 304)]
    [TestCase(2000, 800)]
    public void ASheetIsAsHighAsItsContentUpToALimit(float content, float expected)
    {
        var frame = Frame.Sheet(Canvas, null, "Help");
        Part.Box(ScrollArea.Create(frame.Content).Content.Padded(0, 0), "content").High(content);
        frame.AddMainKey().High(60);
        frame.Foot.High(60);
        frame.SetActive(true);

        Host.Frame(2);

        Assert.That(frame.Window!.Get<UiRect>()!.Height, Is.EqualTo(expected).Within(0.1));
    }

    /// <summary>
    /// Each of the five knots is worth a fifth of the bar, whatever its points. 50 is halfway to
    /// 100, so 0.5 / 5 = 0.1; 200 is halfway from 100 to 300, so 1.5 / 5 = 0.3; 9000 lies beyond
    /// the last knot and stays at 1.
    /// </summary>
    [TestCase(0, 0)]
    [TestCase(50, 0.1f)]
    [TestCase(200, 0.3f)]
    [TestCase(9000, 1)]
    public void ATrackFillsKnotByKnot(long points, float share)
    {
        var track = MilestoneTrack.Create(Canvas, null);

        track.ShowProgress(points, [100, 300, 1000, 2000, 5000]);

        Assert.That(track.Bar.Value, Is.EqualTo(share).Within(1e-4));
    }

    [Test]
    public void WhatAPlayerWroteIsCleanedInEveryField()
    {
        var template = Templates.Build(static () => Field.Create(Part.Root("root")).Object.Root);
        // A copy is used, so the cleaning has to survive copying as well; the text is read only
        // after the selection has left the field.
        var field = template.Copy(Canvas).GetFirstBelow<TextField>()!;
        Selection.Set(field.Object);
        field.Text = " Red ";
        Selection.Clear();
        Assert.That(field.Text, Is.EqualTo("Red"));
    }

    private int CountClicksOfEnter(string sign = "", bool isCovered = false)
    {
        var clicks = 0;
        var frame = Frame.Question(Canvas, null, "Help");
        frame.AddMainKey("General/OK_TEXT", sign).Calling(() => clicks++);
        frame.SetActive(true);
        // The sheet is created in either case, and isCovered decides only whether it is active.
        Frame.Sheet(Canvases.For(ScreenOrder.Messages), null, "Help").SetActive(isCovered);
        Host.Frame(2);

        Host.Type(KeyboardKey.Enter);
        Host.Frame();
        return clicks;
    }

    private sealed class Unmarked
    {
        public Button? Button;
    }

    private sealed class Holder : Component
    {
        public Unmarked? Pair;
        public Key Buy = null!;
    }
}
