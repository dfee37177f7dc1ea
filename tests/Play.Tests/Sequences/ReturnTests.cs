using System.Globalization;
using Client.Sequences.Returning;
using Engine.Interface;
using Player.Piloting;
using Simulation.Model;

namespace Play.Tests.Sequences;

public sealed class ReturnTests : PlayedTest
{
    private static UIRequestCollectionPanel Panel => UIRequestCollectionPanel.Instance;

    [TestCase(false)]
    [TestCase(true)]
    public void AfterANightAwayCollectingAllPaysWhatItShows(bool buysDoubler)
    {
        var pilot = ComeBack();
        var (regular, doubled) = (Read(Panel.Summary.Regular), Read(Panel.Summary.Double));
        Assert.That(doubled, Is.EqualTo(regular.Doubled));
        if (buysDoubler)
        {
            pilot.Click(Panel.RewardsProduct.ConfirmElement);
            pilot.Click(Panel.RewardsProduct.ConfirmElement);
            pilot.Sees("InfoGo");
            Assert.That(Read(Panel.Summary.Double), Is.EqualTo(doubled));
        }

        var (coins, experience, shown) = (pilot.Owner.Coins, pilot.Owner.Experience, buysDoubler ? doubled : regular);
        var fuel = pilot.Owner.Fuel + pilot.Owner.OfflineFuelGained;
        Assert.That(new[] { shown.Coins, pilot.Owner.OfflineFuelGained }, Is.All.Positive);
        pilot.DoubleClick(pilot.Locate("CollectAllButton"));
        Assert.That((pilot.Owner.Coins - coins, pilot.Owner.Experience - experience), Is.EqualTo((shown.Coins, shown.PlayerXp)));

        // Escape ends the panel, and so does its animation a moment later.
        pilot.Press("Escape");
        pilot.ClickThrough();
        pilot.Play(3);
        Assert.That(pilot.Owner.Fuel, Is.GreaterThanOrEqualTo(fuel));
        pilot.Restart();
        pilot.Play(1);
        pilot.SeesNo("CollectAllButton");
        Assert.That(pilot.Owner.OfflineFuelGained, Is.Zero);
    }

    [Test]
    public void AnInterruptedWelcomeLosesNothing()
    {
        var pilot = ComeBack(world => world.Player!.OfferwallCompletions = [10, 20]);
        var (orders, fuel, notes) = (Panel.RequestCount, pilot.Owner.OfflineFuelGained, pilot.Owner.Notes);

        Interruption.Reload(pilot);
        pilot.Click("Sequences/LATER");
        pilot.Sees("General/OFFER_COMPLETE_TITLE");
        pilot.Quit();
        pilot.Open();
        pilot.Sees("CollectAllButton");
        Assert.That((Panel.RequestCount, pilot.Owner.OfflineFuelGained), Is.EqualTo((orders, fuel)));

        pilot.CutLink();
        pilot.Click("CollectAllButton");
        pilot.Click("General/CLAIM_TEXT");
        pilot.MendLink();
        Assert.That(pilot.Owner.Notes, Is.GreaterThanOrEqualTo(notes + 30));
        pilot.ClickThrough();
        pilot.Restart();
        Assert.That(pilot.Owner.OfferwallCompletions, Is.Empty);
    }

    private static RequestPay Read(PayTotal total)
    {
        return new(Number(total.Figures.PlayerXpCount), Number(total.Figures.CoinsCount), Number(total.Figures.CityXpCount));

        static int Number(Label label) => int.Parse(string.Concat(label.Text.Where(char.IsDigit)), CultureInfo.InvariantCulture);
    }

    private Pilot ComeBack(Action<SandboxData>? arrange = null)
    {
        var pilot = Start(new PilotOptions { Company = 20, KeepsWelcome = true, Arrange = arrange + (world => world.Player!.Fuel = 1) });
        pilot.ClickThrough();
        pilot.Restart(TimeSpan.FromHours(8));
        pilot.Sees("CollectAllButton");
        pilot.Play(0.5);
        return pilot;
    }
}
