/*
 * Runs PreviewCheck once for each listed name; the flaws found become the failure message.
 */
namespace Play.Tests.Screens;

public sealed class PreviewTests
{
    private static IEnumerable<string> Names => PreviewCheck.Names;

    [TestCaseSource(nameof(Names))]
    public void APreviewHasNoFlawInAnyLanguageOrWindow(string name) => Assert.That(string.Join('\n', PreviewCheck.Run(name)), Is.Empty);
}
