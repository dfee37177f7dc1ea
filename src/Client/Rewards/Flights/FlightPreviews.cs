/*
 * Stages a looping preview of coins flying from a key to a counter. Key and timer share Collect,
 * first after 0.1 seconds and then every 2. The total rises only in the callback at the end of a
 * flight, so the counter never runs ahead of the coins.
 */
using Client.Samples;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Simulation.Localization;
using Simulation.Shopping;

namespace Client.Rewards.Flights;

internal static class FlightPreviews
{
    /// <summary>
    /// Added once per finished flight: 384,250 becomes 409,250, then 434,250.
    /// </summary>
    private const long Gain = 25_000;

    [Preview("flying-coins")]
    public static void ShowCoins()
    {
        var flights = Sample.Screen<ParticleAttractorGlobal>();
        var canvas = Canvases.For(ScreenOrder.Dialogs);
        var counter = Counter.Create(canvas, "thing/coin", withMore: false).At(Alignment.UpperRight, 300, 220);
        counter.Picture.Object.Add(new FlightTarget { Part = HudTarget.Coins });
        var key = Key.Create(canvas, Tone.Green, "General/CLAIM_TEXT").At(Alignment.MiddleCenter, -200, 200, 280, 56);
        var coins = 384_250L;
        counter.Show(LocalizationHelper.FormatLong(coins));
        key.Calling(Collect);
        flights.Repeat(Collect, first: 0.1f, every: 2);

        void Collect()
        {
            flights.SpawnShopCard(key.Object, CardType.SC, "StackofCoins", targetAmount: 0);
            flights.RunOnParticleDone(() => counter.Show(LocalizationHelper.FormatLong(coins += Gain)));
        }
    }
}
