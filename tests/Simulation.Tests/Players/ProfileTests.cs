/*
 * Checks how company logos, names of friends and profiles are read, completed and written. SetUp
 * gives the logo catalog a small set of parts with known defaults and prices, which the logo tests
 * and the written profile rely on. The logo tests go from a saved form to the live object and
 * back, while the profile test applies a series of updates to one object and compares its final
 * JSON.
 */
using Simulation.Configuration;
using Simulation.Players;

namespace Simulation.Tests.Players;

public sealed class ProfileTests
{
    private TestWorld _world = null!;

    [SetUp]
    public void SetUp()
    {
        _world = new();
        var catalog = Parameters.Current.CompanyLogo;
        // Only crown and shield have a price, which makes them premium; round and both
        // illustrations are free.
        catalog.Backgrounds = [new() { ID = "round" }, new() { ID = "crown", Price = Price.NewNotePrice(50) }, new() { ID = "shield", Price = Price.NewNotePrice(50) }];
        catalog.Illustrations = [new() { ID = "lorry" }, new() { ID = "ship" }];
        (catalog.DefaultBackgroundID, catalog.DefaultIllustrationID) = ("round", "lorry");
    }

    [TearDown]
    public void TearDown() => _world.Dispose();

    [TestCase("crown", "crown", "crown")]
    [TestCase("gone", "round", "round")]
    [TestCase("", null, "round")]
    [TestCase(null, null, "round")]
    public void ALogoAlwaysNamesPartsThatExist(string? saved, string? part, string written)
    {
        // Both saved forms, which differ in the spelling of their members, must lead to the same
        // logo.
        foreach (var logo in new CompanyLogoData[] { new(new CompanyLogoData.Serialized { Background = saved }), new(new CompanyLogoData.Serialized.Sepion { background = saved }) })
        {
            // An unknown ID is replaced by the default on reading, whereas an empty or null one
            // leaves the part null. The default for those appears only on writing, so the written
            // form names a part in each case.
            Assert.That(logo.Background?.ID, Is.EqualTo(part));
            Assert.That((new CompanyLogoData.Serialized(logo).Background, new CompanyLogoData.Serialized.Sepion(logo).background),
                Is.EqualTo((written, written)));
        }
    }

    [TestCase("round", "ship", null)]
    [TestCase("crown", "ship", null)]
    [TestCase("shield", "ship", "shield")]
    public void OnlyPremiumPartsThatNobodyPaidForAreDue(string background, string illustration, string? due)
    {
        // The player owns crown, so of the three backgrounds only shield is both priced and not
        // owned. The ship is not owned either, but has no price and is never due.
        _world.Player.CompanyLogoOwnedParts.Append(new(new CompanyLogoData.Serialized { Background = "crown", Illustration = "lorry" }));

        var parts = CompanyLogoPartsSetData.GetUnownedPremiumPartsFrom(_world.Player, new(new CompanyLogoData.Serialized { Background = background, Illustration = illustration }));

        Assert.That((parts.Background?.ID, parts.Illustration), Is.EqualTo((due, default(Parameters.CompanyLogoInfo.Illustration))));
    }

    [TestCase("FRIEND", "Swift")]
    [TestCase("NAMELESS", "Ein Freund")]
    [TestCase("STRANGER", "Ein Freund")]
    public void AFriendWithoutACompanyIsStillNamedInThePlayersLanguage(string id, string name)
    {
        using var assets = new GameAssets();
        (_world.Record.LocalizationLanguageName, _world.Record.Friends) = ("German", [new() { PlayerID = "FRIEND", CompanyName = "Swift" }, new() { PlayerID = "NAMELESS" }]);

        // NAMELESS is a friend without a company name and STRANGER is no friend at all; both get
        // the same German fallback.
        Assert.That(_world.Player.GetFriendCompanyName(id), Is.EqualTo(name));
    }

    [Test]
    public void AProfileFillsAsNewsArrive()
    {
        var profiles = new ProfileInfoManager(isClient: true);
        var profile = profiles.Get("FRIEND");
        Assert.That((profile.Level, profile.CompanyName, profile.CompanyLogo, profile.Border),
            Is.EqualTo((0, "", CompanyLogoData.Default, ProfileBorder.Default)));

        // A soft update fills a profile that is still blank. The second one must change nothing,
        // so level 5 and "Swift" stay.
        profile.UpdateSoft(5, "Swift", 195);
        profile.UpdateSoft(6, "Slow", 196);
        Assert.That((profile.Level, profile.CompanyName, profile.SimulationVersion), Is.EqualTo((5, "Swift", 195)));

        var news = JSON.From<ProfileInfo.Serialized>("{ ID: 'FRIEND', Border: 'Gold', CompanyLogo: { Background: 'crown' }, CompanyName: 'Swifter', CompanyValue: 9000000000, IsOnline: true, Level: 7, OnlineUpdated: 8 }")!;
        // The update must reach the object handed out earlier, so that whoever holds it sees the
        // news.
        Assert.That(profiles.Update(news), Is.SameAs(profile));
        // Members absent from the news are overwritten too: SimulationVersion goes from 195 back
        // to 0. The missing illustration becomes the default lorry, while the colors stay null
        // because SetUp names no default for them.
        Assert.That(JSON.To(new ProfileInfo.Serialized(profile)), Is.EqualTo(
            """{"Border":"Gold","CompanyLogo":{"Background":"crown","BackgroundColor":null,"ForegroundColor":null,"Illustration":"lorry"},"CompanyName":"Swifter","CompanyValue":9000000000,"ID":"FRIEND","IsOnline":true,"Level":7,"OnlineUpdated":8,"SimulationVersion":0,"UseFacebookImage":false}"""));
    }
}
