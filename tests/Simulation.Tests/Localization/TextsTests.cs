using System.Globalization;
using Simulation.Configuration;
using Simulation.Localization;

namespace Simulation.Tests.Localization;

public sealed class TextsTests
{
    [Test]
    public void AnotherLanguageIsHeardAtOnceAndRemembered()
    {
        using var assets = new GameAssets();
        var heard = new List<string>();
        void Hear() => heard.Add(LocalizedTerms.General.YES_TEXT);
        Texts.Changed += Hear;

        Texts.Language = "German";
        Texts.Language = "German";
        Texts.Changed -= Hear;

        Assert.That(heard, Is.EqualTo(new[] { "Ja" }));
        Assert.That((Texts.SavedLanguage, Texts.LanguageCode), Is.EqualTo(("German", "de")));
    }

    [TestCase("ja-JP", "Japanese")]
    [TestCase("ko-KR", "English")]
    [TestCase("fr-FR", "English")]
    public void ADeviceChoosesOnlyWhatThePlayerCouldChooseToo(string device, string language)
    {
        using var assets = new GameAssets();
        var before = CultureInfo.CurrentUICulture;
        CultureInfo.CurrentUICulture = new(device);
        try { Assert.That(Texts.DeviceLanguage, Is.EqualTo(language)); }
        finally { CultureInfo.CurrentUICulture = before; }

        var menu = Parameters.Current.Languages.Where(static language => language.IsTranslation).Select(static language => language.ID);
        Assert.That(Texts.Languages.Where(static language => language.IsOffered).Select(static language => language.Code), Is.EquivalentTo(menu));
    }

    [Test]
    public void AnUnknownLanguageChangesNothing()
    {
        using var assets = new GameAssets("German");

        Texts.Language = "Klingon";

        Assert.That(Texts.Language, Is.EqualTo("German"));
        Assert.That(assets.Lines, Has.Exactly(1).Contains("Klingon"));
    }

    [Test]
    public void AMissingTermIsEmpty()
    {
        using var assets = new GameAssets();

        Assert.That(Texts.Translate("General/NO_SUCH_TEXT") + Texts.Translate("General/NO_SUCH_TEXT"), Is.Empty);
#if DEBUG
        Assert.That(assets.Lines, Has.Exactly(1).Contains("General/NO_SUCH_TEXT"));
#endif
    }

    [Test]
    public void AnUnfinishedLanguageBorrowsFromEnglish()
    {
        using var assets = new GameAssets("Korean");

        Assert.That(LocalizedTerms.General.YES_TEXT, Is.EqualTo("예"));
        Assert.That(Texts.Translate("General/TUTORIAL_SKIP_TEXT"), Is.EqualTo("Skip"));
    }

    [Test]
    public void ABrokenFileIsNamed()
    {
        using var assets = new GameAssets();
        using var files = new DataFiles { ["texts/en"] = """{ "General": { "YES_TEXT": "Yes", "NO_TEXT" "No" } }""" };

        Texts.Reload();

        Assert.That(Texts.Translate("General/YES_TEXT"), Is.Empty);
        Assert.That(files.Errors, Has.Some.StartsWith("texts/en: "));
    }
}
