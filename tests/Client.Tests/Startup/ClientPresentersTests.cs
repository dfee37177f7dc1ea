using Client.Startup;
using Client.Tests.Widgets;
using Simulation;

namespace Client.Tests.Startup;

public class ClientPresentersTests : WidgetTest
{
    /// <summary>The model's side is silent by default, so a forgotten or misspelt answer still builds, and the player just sees nothing.</summary>
    [Test]
    public void EverythingThatTheModelTellsHasAnAnswer()
    {
        ClientPresenters.Install();

        var unanswered =
            from presenter in typeof(Presenters).GetProperties()
            from method in presenter.GetValue(null)!.GetType().GetInterfaceMap(presenter.PropertyType).TargetMethods
            where method.DeclaringType!.IsInterface
            select $"{presenter.Name}.{method.Name}";
        Assert.That(string.Join(", ", unanswered), Is.Empty);
    }
}
