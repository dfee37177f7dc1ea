/*
 * Checks how text assets, sprite resources and web requests behave at their edges. TestAssets
 * supplies texts by name, and TestHost collects the log lines that TakeTexts hands over. Both are
 * disposed at the end of a test, so that nothing is left for the next one.
 */
using Engine.Running;
using Newtonsoft.Json;

namespace QELLib.Tests.Assets;

public class AssetsTests
{
    [TestCase(null, 0)]
    [TestCase("", 0)]
    [TestCase("7", 7)]
    public void MissingAndEmptyTextsReadAsNothing(string? text, int expected)
    {
        using var assets = new TestAssets();
        if (text is not null) assets.Texts["number"] = text;

        Assert.That(ResourcesHelper.LoadAssetJson<int>("number"), Is.EqualTo(expected));
    }

    [Test]
    public void BrokenJsonReachesTheCaller()
    {
        // The lone brace is an unfinished object: the parser's exception must come through, and
        // not the default that a missing text gives.
        using var assets = new TestAssets { Texts = { ["broken"] = "{" } };

        Assert.Throws<JsonSerializationException>(() => ResourcesHelper.LoadAssetJson<BuildManifest>("broken"));
    }

    [Test]
    public void ALostAssetIsLoggedWithItsPath()
    {
        using var host = new TestHost();
        using var assets = new TestAssets();

        Assert.That(new SpriteResource().Resource, Is.Null);
        // The resource without path and GUID also gives null, but the single expected log line
        // belongs to this one.
        Assert.That(new SpriteResource { Path = "signs/none", Guid = "a1" }.Resource, Is.Null);
        Assert.That(host.TakeTexts(), Is.EqualTo((string[])["ERROR AppResource unable to load resource signs/none GUID a1"]));
    }

    [Test]
    public void QueriesAreEncodedLikeForms()
    {
        // A space becomes +, and ä becomes its two UTF-8 bytes in lower-case hex.
        Assert.That(WebRequestHelper.ToQueryString([new("a", "1"), new("b c", "2&ä")]), Is.EqualTo("?a=1&b+c=2%26%c3%a4"));
        Assert.That(WebRequestHelper.ToQueryString([]), Is.Empty);
    }

    [Test]
    public async Task RequestsCarryJson()
    {
        using var request = WebRequestHelper.PostJson("https://example.org/x", new { A = 1 });

        Assert.That((request.Method, request.Content!.Headers.ContentType!.ToString()), Is.EqualTo((HttpMethod.Post, "application/json")));
        Assert.That(await request.Content.ReadAsStringAsync(), Is.EqualTo("""{"A":1}"""));
    }
}
