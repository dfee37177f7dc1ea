/*
 * Furnishes small dialogs, some with a deliberate flaw and some that merely look suspicious, and
 * compares what ScreenCheck reports with what is expected. A case pairs a flaw, or null for none,
 * with a delegate that fills an 800 by 600 plate in a host and studio of its own. Write, AddKey
 * and CreateScroll build parts that are sound by default, so that a case shows just the flaw it
 * brings in. The language test changes a static setting and has to put it back.
 */
using Client.Diagnostics.Checks;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Localization;

namespace Play.Tests.Screens;

public sealed class ScreenCheckTests
{
    /// <summary>
    /// Its width matters: it fits the usual 400, but has to shrink at 190 and is cut at 100 when it
    /// may end in dots.
    /// </summary>
    private const string Long = "A lorry full of the finest apples";

    private static IEnumerable<TestCaseData> Cases =>
    [
        Case("dots at the end", Flaw.CutText, plate => Write(plate, Long, width: 100).Overflow = Overflow.Ellipsis),
        Case("under the edge of a mask", Flaw.CutText, plate => Write(Part.Add<RectMask>(plate, "mask").Centered(100, 100), Long)),
        Case("too wide for its list", Flaw.CutText, plate => Write(CreateScroll(plate), Long)),
        Case("two texts in one place", Flaw.OverlappingText, plate => _ = (Write(plate, Long), Write(plate, "Eggs", y: 6))),
        Case("letters that touch those of the next line", Flaw.OverlappingText, plate => _ = (Write(plate, Long), Write(plate, Long, y: 16))),
        Case("shrunk to fit", Flaw.ShrunkText, plate => Write(plate, Long, width: 190)),
        Case("text beyond the edge", Flaw.OutsideWindow, plate => Write(plate, Long, y: 540)),
        Case("key of an open screen outside", Flaw.OutsideWindow, plate => AddKey(plate, "", y: 700).ShowSign("Truck")),
        Case("blank key", Flaw.EmptyCaption, plate => AddKey(plate, "")),
        Case("dialog without a title", Flaw.EmptyCaption, plate => DialogFrame.Create(plate, "", "Truck").Filling().CloseKey.Clicked.Add(() => { })),
        Case("unfilled gap", Flaw.UnfilledPlaceholder, plate => Write(plate, "{0} left")),
        Case("name of a term", Flaw.MissingTerm, plate => Write(plate, "General/NO_SUCH_TEXT")),
        Case("unknown picture", Flaw.MissingPicture, plate => Part.Picture(plate, "thing/unicorn").Centered(50, 50)),
        Case("key that nobody hears", Flaw.DeadControl, plate => AddKey(plate, "Go").Clicked.Clear()),
        Case("key under a plate", Flaw.CoveredControl, plate => _ = (AddKey(plate, "Go"), Part.Plate(plate, "card").Centered(300, 100))),
        Case("key under a key", Flaw.CoveredControl, plate => _ = (AddKey(plate, "Go"), AddKey(plate, "Stop"))),
        Case("key that another one touches", Flaw.CoveredControl, plate => _ = (AddKey(plate, "Go"), AddKey(plate, "Stop", y: 40))),

        Case("key under the mist of a page that waits", null, plate =>
        {
            // The key is covered on purpose; the mist of a pending page must not count as a
            // covering control.
            AddKey(plate, "Go");
            Pending.Create(plate).SetActive(true);
        }),
        Case("keys whose edges meet", null, plate => _ = (AddKey(plate, "Go"), AddKey(plate, "Stop", y: 54))),
        Case("company with the longest name", null, plate => CompanyRow.Create(plate).Show(new('W', 30), 60, "", "189 698")),
        Case("lines close together", null, plate => _ = (Write(plate, Long), Write(plate, Long, y: 20))),
        Case("rows scrolled half and wholly out", null, plate =>
        {
            // The window is 200 high and reaches 100 from its centre, so the row at -100 is cut in
            // half by the edge and those at -700 and -900 lie wholly outside.
            var content = CreateScroll(plate);
            _ = (Write(content, "Eggs", 80, y: -100), Write(content, "Milk", 80, y: -900), AddKey(content, "Go", y: -700));
        }),
        Case("a screen under another", null, plate =>
        {
            _ = (AddKey(plate, "Go"), Write(plate, "{0}"));
            // Added beside the first plate and after it, this one covers the centre, where the key
            // and the unfilled text lie. Neither may be reported from underneath.
            AddKey(Part.Plate(plate.Object.Parent!, "dialog").Centered(500, 300), "Stop");
        }),
        Case("a screen that waits outside", null, plate => AddKey(plate.At(Alignment.MiddleCenter, 0, 2000), "Go")),
        Case("a key that is off", null, plate => Key.Create(plate, Tone.Green, "Go").Centered(200, 56).Button.Interactable = false),
        Case("what a player has written", null, plate => Write(plate, "{0} " + Long, width: 100).ForPlayerText()),
        Case("meant so", null, plate => Write(plate, Long, width: 190).Object.Add(new MeantSo { Flaws = Flaw.ShrunkText })),
    ];

    [TestCaseSource(nameof(Cases))]
    public void ItFindsJustWhatIsWrong(Flaw? flaw, Action<Image> furnish)
    {
        using var host = new TestHost();
        using var studio = new Studio((1280, 720));
        furnish(Part.Plate(Canvases.For(ScreenOrder.Dialogs), "dialog").Centered(800, 600));
        host.Frame(2);

        // The whole list is compared, so a second finding fails a case just as a missing one does.
        Assert.That(ScreenCheck.Run().Select(finding => finding.Flaw), Is.EqualTo(flaw is null ? [] : new[] { flaw }));
    }

    /// <summary>These screens have no texts. The next game in this process must read its own.</summary>
    [OneTimeTearDown]
    public void ForgetTexts() => Texts.Reload();

    [TestCase("English", "2.5 km", false)]
    [TestCase("German", "2.5 km", true)]
    [TestCase("German", "2,5 km am 24.12.", false)]
    public void ADecimalPointBelongsToItsLanguages(string language, string text, bool isFlaw)
    {
        using var host = new TestHost();
        using var studio = new Studio((1280, 720));
        Texts.Language = language;
        // The language is static and outlives the case, so it is set back to the first one even if
        // an assertion throws.
        try
        {
            Write(Part.Plate(Canvases.For(ScreenOrder.Dialogs), "dialog").Centered(800, 600), text);
            host.Frame(2);

            // Looks for this one flaw and ignores others. The German date passes although it has
            // points between digits.
            Assert.That(ScreenCheck.Run().Exists(finding => finding.Flaw == Flaw.ForeignDecimal), Is.EqualTo(isFlaw));
        }
        finally { Texts.Language = Texts.Languages[0].Name; }
    }

    /// <summary>
    /// Shows the sentence as the name of the case in place of its arguments.
    /// </summary>
    private static TestCaseData Case(string name, Flaw? flaw, Action<Image> furnish) => new TestCaseData(flaw, furnish).SetArgDisplayNames(name);

    private static Label Write(Spot parent, string text, float width = 400, float y = 0)
    {
        var label = TextStyle.Body.Write(parent, alignment: Alignment.MiddleCenter).At(Alignment.MiddleCenter, 0, y, width, 30);
        label.Text = text;
        return label;
    }

    /// <summary>
    /// The empty handler makes the key count as heard; without it, ordinary keys would be reported
    /// as dead. The case for dead keys clears it again.
    /// </summary>
    private static Key AddKey(Spot parent, string text, float y = 0)
    {
        var key = Key.Create(parent, Tone.Green, text).At(Alignment.MiddleCenter, 0, y, 200, 56);
        key.Clicked.Add(() => { });
        return key;
    }

    /// <summary>
    /// Returns the content, which fills a masked window of 200 by 200; a text of the usual width of
    /// 400 is therefore cut there.
    /// </summary>
    private static SceneObject CreateScroll(Spot parent)
    {
        var window = Part.Add<RectMask>(parent, "window").Centered(200, 200);
        return window.Object.Add(new ScrollView { Content = Part.Box(window, "content").Filling() }).Content.Object;
    }
}
