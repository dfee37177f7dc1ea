using System.Globalization;
using Client.Placement;
using Client.Placement.Products;
using Simulation.Model;

namespace Play.Tests.Placement;

/// <summary>A played test that builds, in a company that has the land south of Tansy Green to itself.</summary>
public abstract class BuildingSiteTest : PlayedTest
{
    protected Pilot Pilot { get; set; } = null!;

    protected static UIPlacementPanel Strip => UIPlacementPanel.Instance;

    /// <summary>Lorries on their way earn coins while the test counts them.</summary>
    protected void StartWithParkedLorries(Action<SandboxData>? arrange = null) => Pilot = Start(new PilotOptions
    {
        Company = 20,
        Arrange = world =>
        {
            foreach (var route in world.Routes.ToArray()) route.Delete();
            arrange?.Invoke(world);
        },
    });

    protected static Vector3 At(float x, float z) => new(x, 0, z);

    /// <summary>In the build menu.</summary>
    protected void Choose(BuildProduct product) => Pilot.Choose(product);

    /// <summary>A product for notes takes two clicks.</summary>
    protected void Buy(BuildProduct product)
    {
        Pilot.OpenPageOf(product);
        for (var i = 0; i < 2; i++) Pilot.Click($"{product.Name} > ConfirmElement");
    }

    /// <summary>The building costs what the key says.</summary>
    protected void Confirm()
    {
        Assert.That(Strip.ConfirmButton.Button.Interactable, Strip.InfoLabel.Text);
        var price = int.Parse("0" + string.Concat(Strip.CostLabel.Text.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);
        var coins = Pilot.Owner.Coins;

        Pilot.Click(Strip.ConfirmButton);

        Assert.That(Pilot.Owner.Coins, Is.EqualTo(coins - price));
        Pilot.Agree();
    }

    protected void IsRefused(string sentence)
    {
        Pilot.Sees(sentence);
        Assert.That(Strip.ConfirmButton.Button.Interactable, Is.False, sentence);
    }

    protected void CloseEverything() => Pilot.CloseEverything();
}
