using Client.Diagnostics.Checks;
using Desktop.Previews;
using Engine.Logs;
using Engine.Running;
using Engine.Storage;
using Simulation.Localization;

namespace Player.Piloting;

/// <summary>Runs <see cref="ScreenCheck"/> on a preview in each language that the game is written in, in a wide and in a narrow window.</summary>
public static class PreviewCheck
{
    /// <summary>Seconds after which a screen has opened, and a few more for one that takes its time.</summary>
    private const float Opening = 1, LongestOpening = 4;

    private static readonly string[] Languages = ["en", "de", "ja"];
    private static readonly Vector2[] Windows = [new(1280, 720), new(1024, 768)];

    /// <summary>The desktop program's own previews show land and models.</summary>
    public static IEnumerable<string> Names => PreviewList.Screens;

    /// <returns>Each flaw and each logged error, with where it showed first.</returns>
    public static List<string> Run(string preview) =>
        [.. Languages.SelectMany(language => Run(preview, language)).DistinctBy(found => found.What).Select(found => $"{found.Where}: {found.What}")];

    private static List<(string Where, string What)> Run(string preview, string language)
    {
        using var host = new TestHost { FrameLength = 0.1f };
        using var studio = new Studio((1280, 720));
        var assets = AssetFolder.Find()!;
        Resources.Sources.Add(assets);
        try
        {
            Texts.Language = Texts.GetName(language);
            PreviewList.All[preview]();
            return [.. Windows.SelectMany(window => Check(host, window).Select(what => ($"{language}, {window.X}x{window.Y}", what)))];
        }
        catch (Exception e) { return [(language, $"{e}")]; }
        finally
        {
            Texts.Language = Texts.Languages[0].Name;
            Resources.Sources.Remove(assets);
        }
    }

    private static List<string> Check(TestHost host, Vector2 window)
    {
        Screen.Size = window;
        host.Run(Opening);
        var lasting = ScreenCheck.Run();
        for (var waited = Opening; lasting.Count > 0 && waited < LongestOpening; waited += Opening / 2)
        {
            host.Run(Opening / 2);
            lasting = ScreenCheck.Run().FindAll(finding => lasting.Exists(finding.IsSameAs));
        }
        var errors = host.TakeLines().Where(line => line.Type is LogType.Error or LogType.Exception or LogType.Assert);
        return [.. errors.Select(line => line.Text), .. lasting.Select(finding => $"{finding}")];
    }
}
