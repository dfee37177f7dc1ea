/*
 * Opens the real HUD for a sample company at level 21 and checks which parts are visible, how
 * counters roll and what the badges say. Open registers the assets before it builds the screen,
 * then plays a second. Most tests change the player's data or call the HUD, play on for a moment
 * and read labels, badges or alpha values. Where no refresh is called before the check, the HUD
 * has to notice the change by itself.
 */
using Client.Chat;
using Client.Hud;
using Client.Samples;
using Client.Spare;
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Engine.Storage;
using Simulation.Boosters;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.DailyRewards;
using Simulation.Model;
using Simulation.Players;
using Simulation.Shopping;
using State = Client.Hud.HUDDisplayInfo.State;

namespace Client.Tests.Hud;

public sealed class HudTests
{
    private TestHost _host = null!;
    private ResourceUIHandler _hud = null!;

    /// <summary>
    /// Read afresh on each use, because the current player is held in a static that can be replaced
    /// between tests.
    /// </summary>
    private static PlayerData Player => PlayerData.Client!;

    [SetUp]
    public void Open()
    {
        _host = new();
        Resources.Sources.Add(AssetFolder.Find()!);
        _hud = Sample.Screen<ResourceUIHandler>(level: 21);
        Play(1);
    }

    [TearDown]
    public void Close() => _host.Dispose();

    /// <summary>One that has no flag would stay over every window.</summary>
    [Test]
    public void EachPartGoesWhenNothingIsToShow()
    {
        _hud.ToShowHUD(HUDFlags.Nothing, force: true);
        Play(0.5f);
        var keys = _hud.Object.GetBelow<Button>();
        // Without this check a HUD with no buttons would pass the next one.
        Assert.That(keys, Is.Not.Empty);
        // Comparing names rather than a count makes a failure say which buttons are still visible.
        Assert.That(keys.Where(static key => IsSeen(key.Object)).Select(static key => key.Object.Name), Is.Empty, "without CreatePart, or without a row in Parts");

        // Climbs from the button through its parents. A group with an alpha of 0 or less anywhere
        // on the way hides it; reaching the top without one means it can be seen.
        static bool IsSeen(SceneObject? thing) => thing is null || thing.Get<UiGroup>() is not { Alpha: <= 0 } && IsSeen(thing.Parent);
    }

    [Test]
    public void OnlyWhatWasAskedForStays()
    {
        _hud.ToShowHUD(HUDFlags.Nothing, force: true);
        _hud.ToShowHUD(HUDFlags.AllianceSuppliesWithNotes | HUDFlags.Garage, shownState: State.Alliance);
        Play(0.5f);
        // One letter stands for each part in the order given, x for visible and - for hidden, so
        // here only the coins are gone.
        Assert.That(Shown(_hud.ResourcesCoins, _hud.ResourcesNotes, _hud.AlliancePhones, _hud.Garage), Is.EqualTo("-xxx"));
        // With the coins hidden, the notes move up into their place.
        Assert.That(_hud.ResourcesNotes.HUDElement.AnchoredPosition, Is.EqualTo(_hud.ResourcesCoins.ShownPosition));

        // None isn't the same as Nothing: it brings the coins back, while the phones asked for
        // earlier go away.
        _hud.ToShowHUD(HUDFlags.None, force: true);
        _hud.ToHideHUD(HUDFlags.Garage);
        Play(0.5f);
        Assert.That(Shown(_hud.ResourcesCoins, _hud.AlliancePhones, _hud.ResourcesTokens, _hud.Garage), Is.EqualTo("x---"));

        // the guided start keeps everybody else from showing anything
        _hud.IsDisableStandardHUDBehavior = true;
        // Once the standard behaviour is off, an ordinary request has no effect, and only one
        // marked as priority gets through.
        _hud.ToShowHUD(HUDFlags.Tokens);
        _hud.ToShowHUD(HUDFlags.Garage, isPriority: true);
        Play(0.5f);
        Assert.That(Shown(_hud.ResourcesTokens, _hud.Garage), Is.EqualTo("-x"));

        static string Shown(params HUDDisplayInfo[] parts) => string.Concat(parts.Select(part => part.Group.Alpha > 0 ? 'x' : '-'));
    }

    [Test]
    public void ACounterEndsOneRollBeforeTheNext()
    {
        var counter = _hud.HardCurrency;
        counter.SetValue(100);
        counter.UpdateValue(500);
        // The check falls in the middle of the roll, where the value must have left 100 but not
        // yet arrived at 500.
        Play(0.2f);
        Assert.That(counter.CurrentValue, Is.InRange(101, 499));

        counter.UpdateValue(800);
        // A new value during a roll makes the label jump to the old goal of 500 at once, and the
        // roll to 800 starts from there.
        Assert.That(counter.TargetLabel.Text, Is.EqualTo("500"));
        Play(1);
        // The scale is checked too, so that a roll which was cut short doesn't leave the label
        // enlarged.
        Assert.That((counter.TargetLabel.Text, counter.TargetLabel.Object.LocalScale), Is.EqualTo(("800", Vector3.One)));
    }

    [Test]
    public void BoostersShowOnTheirDiscsAndCounters()
    {
        // Fuel gets no amount, because it is unlimited while it lasts; that is why its line in the
        // row has an empty text further down.
        foreach (var booster in (Booster[])[new Booster.Drivers { Amount = 3 }, new Booster.Fuel()])
        {
            booster.Setup(QelTimespan.FromHours(1));
            Player.Boosters.Add(new() { Booster = booster });
        }

        var row = UIBoosterHolder.Create(Canvases.For(ScreenOrder.Hud));
        row.UpdateElements();
        _hud.UpdateData();
        Play(1);

        var discs = _hud.PlayerBoostHolder.Boosts.FindAll(static boost => boost.IsActive);
        // The discs come in the order in which the boosters were added.
        Assert.That(discs.Select(static boost => boost.Type), Is.EqualTo((BoosterType[])[BoosterType.ExtraDrivers, BoosterType.InfinityFuel]));
        Assert.That(discs[0].badgeManager!.CountLabel.Text, Is.EqualTo("3"));
        // The label shows the sum of the player's own drivers and the three extra ones, in green.
        Assert.That(_hud.Drivers.TargetLabel.Text, Does.Contain($"<color=#8EFF8E>{Player.DriverCount + 3}</color>"));
        // Unlimited fuel puts its own text on the counter and takes away the button.
        Assert.That((_hud.FuelInfiniteText.IsActiveAndEnabled, _hud.ResourcesFuel.CustomButton!.IsActiveAndEnabled), Is.EqualTo((true, false)));
        Assert.That(row.Boosters.Where(static line => line.IsActivated).Select(static line => line.ValueText.Text), Is.EqualTo((string[])["+3", ""]));
    }

    [Test]
    public void GiftsAreAnnouncedAnewWhenADayBeginsDuringPlay()
    {
        DailyRewardHandler.OnGameStarted();
        var gifts = _hud.DailyRewardsHUDElement;
        gifts.Refresh();
        Assert.That(gifts.Icon.Badge.Text, Is.EqualTo("!"));
        // A tap counts as having seen the gifts, so the badge is gone after a little play although
        // the day is the same.
        gifts.OnTap();
        Play(1.1f);
        Assert.That(gifts.Icon.Badge.Text, Is.Empty);

        // Taking the day's reward from the shop empties the shop's badge, so that the 1 further
        // down can only come from the new day.
        Player.ShopRewards.GiveReward(SandboxData.Client!, null);
        _hud.UpdateShopBadge();
        Assert.That(_hud.ShopIcon.Badge.Text, Is.Empty);
        // Only the clock moves on. Neither Refresh nor UpdateShopBadge is called again, so both
        // badges must find out about the new day during play.
        Timekeeper.CurrentPhysicsStamp += QelTimespan.FromDays(1);
        Play(1.1f);
        Assert.That((gifts.Icon.Badge.Text, _hud.ShopIcon.Badge.Text), Is.EqualTo(("!", "1")));
    }

    [Test]
    public void TheDoubleOfferTakesAPlaceUntilItsTimeIsOver()
    {
        var column = _hud.DynamicHUD;
        // Three offers run at the same time here. The double offer takes the place that the theme
        // bundle would have had, so the bundle shows up only afterwards.
        Player.StarterBundleOffer = IAPStarterBundleOffer.Create(Parameters.Current.StarterBundles[0], Timestamp.Now);
        Player.ThemeBundleOffers = [new(new() { BundleID = Parameters.Current.ThemeBundles[0].BundleID, EndStamp = Timestamp.Now + QelTimespan.FromDays(1) })];
        Player.Offers.Start(Parameters.OfferType.DoublePurchaseValue);
        column.Refresh();
        Assert.That((column.DoubleOfferElement.IsActiveAndEnabled, column.ThemeBundleElement.IsActiveAndEnabled), Is.EqualTo((true, false)));

        Player.Offers.End(Parameters.OfferType.DoublePurchaseValue);
        // The column isn't refreshed by the test after the offer has ended; it must swap the two
        // within this time.
        Play(1.2f);
        Assert.That((column.DoubleOfferElement.IsActiveAndEnabled, column.ThemeBundleElement.IsActiveAndEnabled), Is.EqualTo((false, true)));
    }

    [Test]
    public void TheChatCountsWhatOthersWroteSinceTheLastLook()
    {
        var (channel, now) = (Player.Chat.Selected = new("en"), Timestamp.Now);
        // Index numbers the authors from 0, so their messages lie one second apart and the first
        // one carries exactly the stamp now.
        foreach (var (second, author) in ((string[])["ann", "bob", "ann", "pest", Player.ID]).Index())
            channel.Messages.Add(new ChatUserMessageData(new(author), "hello") { Timestamp = now + QelTimespan.FromSeconds(second) });
        Player.Social.BlocksOut["pest"] = new("pest");
        Assert.That(Count(), Is.EqualTo("4"));

        Player.Chat.LastSeenMessages["en"] = now;
        // A message with the very stamp of the last look counts as seen, which removes the first.
        // Of the other four, those of the blocked pest and of the player drop out, and bob's and
        // ann's remain.
        Assert.That(Count(), Is.EqualTo("2"));
        UIChatPanel.ChatGeneralMuted.Value = true;
        Assert.That(Count(), Is.Empty);

        // The badge is read right after a message is announced for the same channel, so that it
        // reflects the data just changed.
        string Count()
        {
            UIChatPanel.RaiseMessageReceived("en", "ann");
            return _hud.ChatIcon.Badge.Text;
        }
    }

    private void Play(float seconds) => _host.Run(seconds);
}
