using Client.Diagnostics.Checks;
using Client.Widgets;
using Engine.Interface.Surveys;

namespace Play.Tests.Tutorial;

internal static class BrightKeys
{
    /// <summary>Looks at the keys of a pupil at each step: those that a lesson keeps him from clicking are grey.</summary>
    public static void Work(string module, int step)
    {
        var survey = new ScreenSurvey();
        var dead = survey.Sights.Where(sight =>
            (sight.Object.Get<Key>() is { } key && !key.Face.Sprite!.Name.StartsWith($"key/{Tone.Grey}", StringComparison.Ordinal)
                || sight.Object.Get<Tab>() is { IsChosen: false } tab && tab.Caption.Color.A == 1)
            && survey.IsInView(sight) && Reach.FindPixel(sight.Object, sight.Unmasked) is null);
        Assert.That(dead.Select(static sight => PartNames.PathOf(sight.Object)), Is.Empty, $"{module} {step}");
    }
}
