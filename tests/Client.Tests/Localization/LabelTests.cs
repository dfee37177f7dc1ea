/*
 * Checks that labels show the text of their sheet and key in the current language, with values and
 * tags filled in. The fixture itself is the resource source that serves two small JSON files, so
 * it has to be in the source list before the texts are reloaded, and leave it before they are
 * reloaded again. Setup builds an inactive row whose label the tests read through Shown.
 */
using System.Text;
using Client.Localization;
using Client.Spare;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Localization;

namespace Client.Tests.Localization;

public sealed class LabelTests : IResourceSource
{
    private static readonly Dictionary<string, string> Files = new()
    {
        ["texts/en"] = """{ "Hall": { "HELLO": "Hello, [b][NAME][b]", "BYE": "Bye", "EMPTY": "" } }""",
        ["texts/de"] = """{ "Hall": { "HELLO": "Hallo, [b][NAME][b]", "BYE": "Tschüss" } }""",
    };

    private TestHost _host = null!;
    private Label_Lxt _text = null!;

    private string Shown => _text.label!.Text;

    public object? Load(string path, Type type) =>
        type == typeof(TextAsset) && Files.TryGetValue(path, out var text) ? new TextAsset(path, Encoding.UTF8.GetBytes(text)) : null;

    [SetUp]
    public void SetUp()
    {
        _host = new();
        Resources.Sources.Insert(0, this);
        Texts.Language = "English";
        Texts.Reload();

        var row = new SceneObject("Row");
        var label = row.Add<Label>();
        // The row is switched off before the component is added, so label, sheet and key are in
        // place by the time a test switches it on.
        row.SetActive(false);
        _text = row.Add<Label_Lxt>();
        (_text.label, _text.sheet, _text.key) = (label, "Hall", "BYE");
    }

    [TearDown]
    public void TearDown()
    {
        Texts.Language = "English";
        Resources.Sources.Remove(this);
        _host.Dispose();
        Texts.Reload();
    }

    [Test]
    public void FollowsTheLanguageWhileItIsSeen()
    {
        _text.Object.SetActive(true);
        Assert.That(Shown, Is.EqualTo("Bye"));

        Texts.Language = "German";
        Assert.That(Shown, Is.EqualTo("Tschüss"));

        // While the row is off the language change passes it by: the German text stays until the
        // row is switched on again.
        _text.Object.SetActive(false);
        Texts.Language = "English";
        Assert.That(Shown, Is.EqualTo("Tschüss"));

        _text.Object.SetActive(true);
        Assert.That(Shown, Is.EqualTo("Bye"));
    }

    [Test]
    public void ValuesAreShownAsTheyAre()
    {
        Dictionary<string, string> values = new() { ["NAME"] = "[i]Amy" };
        _text.SetDynamicLabel("Hall", "HELLO", values);
        Assert.That(Shown, Is.EqualTo("Hello, <b>[i]Amy</b>"));

        // Changing the dictionary after the call has no effect even on a reload, so new values
        // have to be passed in a new call.
        values["NAME"] = "Ben";
        _text.ReloadLabelText();
        Assert.That(Shown, Is.EqualTo("Hello, <b>[i]Amy</b>"));

        _text.SetDynamicLabel("Hall", "HELLO", [new("NAME", "<size=900%>Amy")]);
        // If the tag were obeyed, its 11 characters would not count and 10 would remain instead of
        // at least 21.
        Assert.That(_text.label!.CharacterCount, Is.GreaterThanOrEqualTo("Hello, <size=900%>Amy".Length), "a value's tag is shown, not obeyed");

        _text.DisableDynamicTextReplace();
        _text.ReloadLabelText();
        Assert.That(Shown, Is.EqualTo("Hello, <b>[NAME]</b>"));
    }

    /// <summary>
    /// EMPTY exists with an empty text and NOWHERE does not exist; both end in the same visible
    /// message and a log line with the term.
    /// </summary>
    [TestCase("EMPTY")]
    [TestCase("NOWHERE")]
    public void AMissingTextNamesItsTerm(string key)
    {
        _text.SetLabel("Hall", key);
        Assert.That(Shown, Is.EqualTo($"No Lxt found [Hall/{key}]"));
        Assert.That(_host.TakeLines().Select(line => line.Text), Has.Some.Contains($"Hall/{key}"));
    }

    [Test]
    public void ATappedRowTellsItsLanguage()
    {
        // The row borrows the shared label, so Shown reads what Set writes. With an empty language
        // name a tap does not reach the callback.
        var row = new SceneObject("Language").Add<LanguageSelectorElement>();
        row.LanguageName = _text.label!;
        string? chosen = null;

        row.Set("", "", language => chosen = language);
        row.OnElementTapped();
        Assert.That(chosen, Is.Null);

        row.Set("German", "Deutsch", language => chosen = language);
        row.OnElementTapped();
        Assert.That((chosen, Shown), Is.EqualTo(("German", "Deutsch")));
    }
}
