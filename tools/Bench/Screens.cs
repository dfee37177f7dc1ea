using System.Diagnostics;
using Client.Interface.Dialogs;
using Client.Rewards.Flights;
using Client.Samples;
using Client.Widgets;
using Desktop.Previews;
using Desktop.Shell;
using Engine.Interface;
using Engine.Storage;
using Simulation.Shopping;

namespace Bench;

/// <summary>The time that screens and flying rewards add to the frames of a living map, in multiples of its middle frame.</summary>
public sealed class Screens : IDisposable
{
    private const int Repeats = 5;

    private readonly GameHost _host = new(1280, 720, hidden: true);

    public Screens()
    {
        if (AssetFolder.Find() is { } assets) Resources.Sources.Add(assets);
        PreviewList.All["world-near"]();
        Sample.Interface();
        Settle();
    }

    /// <summary>The slowest frame while a wide dialog full of cards opens: for the first time, and later.</summary>
    public (double First, double Later) MeasureOpening()
    {
        var frame = Frame.Wide(Client.Widgets.Canvases.For(ScreenOrder.Dialogs), "Shop", "Store");
        var dialog = frame.Dress(new UIDialog());
        var cards = Part.Add<GridLayout>(frame.Content, "cards").Filling();
        cards.CellSize = new(272, OfferCard.Height);
        for (var i = 0; i < 10; i++) OfferCard.Create(cards).Stage.Picture.Sprite = new($"thing/coin-{i % 3 + 2}");
        return (Open(), Middle([.. Enumerable.Range(0, Repeats).Select(_ => Open())]));

        double Open()
        {
            var usual = Middle(Run(40));
            var slowest = Run(30, () => dialog.Show()).Max();
            Settle();
            dialog.InstantHide();
            return slowest / usual;
        }
    }

    /// <summary>The middle frame while 150 coins cross the screen.</summary>
    public double MeasureFlight()
    {
        var canvas = Client.Widgets.Canvases.For(ScreenOrder.Hud);
        return Middle([.. Enumerable.Range(0, Repeats).Select(_ => Fly())]);

        double Fly()
        {
            Settle();
            var usual = Middle(Run(40));
            Run(25, () => ParticleAttractorGlobal.Instance.SpawnShopCard(canvas, CardType.SC, "VaultofCoins", targetAmount: 0));
            // Now all have appeared, and none has landed.
            return Middle(Run(25)) / usual;
        }
    }

    public void Dispose() => _host.Dispose();

    private static double Middle(double[] times) => times.Order().ElementAt(times.Length / 2);

    private void Settle()
    {
        for (var i = 0; i < 40 || _host.IsWaiting; i++) _host.RunFrame(1 / 60.0);
    }

    /// <summary>Milliseconds of each frame; what starts something counts to the first.</summary>
    private double[] Run(int frames, Action? start = null)
    {
        var times = new double[frames];
        for (var i = 0; i < frames; i++)
        {
            var since = Stopwatch.GetTimestamp();
            if (i == 0) start?.Invoke();
            _host.RunFrame(1 / 60.0);
            _host.Finish();
            times[i] = Stopwatch.GetElapsedTime(since).TotalMilliseconds;
        }
        return times;
    }
}
