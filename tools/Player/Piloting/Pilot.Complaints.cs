using System.Text;
using Client.Diagnostics.Checks;

namespace Player.Piloting;

/// <summary>Notes each fault that isn't in the way, and fails the game for it at its end. A fault that is in the way fails it at once.</summary>
public sealed partial class Pilot
{
    /// <summary>Seconds. What looks wrong for less is on its way somewhere.</summary>
    private const float LongestTransition = 2.5f;

    private const int MostComplaintsShown = 30, LongestTrail = 60;

    private static int _picturesTaken;

    private readonly List<string> _complaints = [];
    private readonly HashSet<string> _findings = [];
    private readonly Queue<string> _trail = [];
    private string _lastDeed = "the start";
    private string? _sceneOfFirstComplaint;

    /// <summary>All faults noted so far: errors that either end has logged, flaws of screens, differences between the ends.</summary>
    public IReadOnlyList<string> Complaints
    {
        get
        {
            GatherComplaints();
            return _complaints;
        }
    }

    /// <summary>More is wrong than the looks of some screens.</summary>
    public bool HasGoneAstray => Complaints.Count > _findings.Count;

    /// <summary>The last steps before the game went astray, or else before now.</summary>
    public IEnumerable<string> Trail => _trail;

    /// <summary>Adds a step to the <see cref="Trail"/>.</summary>
    public void Note(string words)
    {
        if (_complaints.Count > _findings.Count) return;
        _trail.Enqueue(FormattableString.Invariant($"{SecondsPlayed,7:F1} {words}"));
        if (_trail.Count > LongestTrail) _trail.Dequeue();
    }

    /// <summary>Drops the complaints that hold a text, for a test that has brought them about. Fails if there is none.</summary>
    public void Expect(string complaint)
    {
        // The server writes its notes a moment later.
        if (!SpinWait.SpinUntil(() => Complaints.Any(noted => noted.Contains(complaint)), TimeSpan.FromSeconds(10)))
            throw Fail($"Nobody has complained of \"{complaint}\"");
        _complaints.RemoveAll(noted => noted.Contains(complaint));
        if (_complaints.Count == 0) _sceneOfFirstComplaint = null;
    }

    /// <summary>Fails unless both ends have the same world and the same player record, and nothing has gone wrong so far.</summary>
    public void Agree()
    {
        CompareEnds();
        if (Complaints.Count > 0) throw Fail("The game has not gone well");
    }

    /// <summary>The last check. The server ends, so that it has said all it has to say.</summary>
    public void Finish()
    {
        _guest?.Finish();
        if (IsOpen && _wire.IsBroken) MendLink();
        CompareEnds();
        OwnServer?.Stop();
        if (Complaints.Count > 0) throw Fail("The game has not gone well");
    }

    /// <summary>Serves those who find something wrong: joins their words, all complaints, and how the screen looks.</summary>
    public PilotException Fail(string words)
    {
        var report = new StringBuilder(words).AppendLine(".");
        foreach (var complaint in Complaints.Take(MostComplaintsShown)) report.AppendLine("! " + complaint);
        if (_complaints.Count > MostComplaintsShown) report.AppendLine($"! and {_complaints.Count - MostComplaintsShown} more");
        if (_sceneOfFirstComplaint is not null) report.AppendLine($"The first flaw of a screen: {_sceneOfFirstComplaint}");
        if (IsOpen) report.AppendLine($"After {_lastDeed}: {TakeEvidence()}").Append(Describe());
        return new(report.ToString());
    }

    private string TakeEvidence()
    {
        var file = Path.Combine(_options.PictureFolder, $"{Environment.ProcessId}-{++_picturesTaken}.png");
        // Whatever has broken the game must not hide behind what it does to the picture.
        try { Shot(file); }
        catch (Exception e) { return $"no picture ({e})"; }
        return file;
    }

    private void Complain(string complaint) => _complaints.Add($"[after {_lastDeed}] {complaint}");

    private void GatherComplaints()
    {
        foreach (var complaint in _match.TakeComplaints().Distinct()) Complain(complaint);
    }

    /// <summary>Notes where they differ.</summary>
    internal void CompareEnds()
    {
        if (!IsOpen || IsLinkCut || !HeadlessClient.IsPlaying) return;
        CatchUpWithServer();
        _match.Exchange();
        if (!HeadlessClient.IsPlaying) return;
        foreach (var difference in _match.FindDifferences()) Complain($"The ends differ in {difference}");
    }

    /// <summary>After each deed.</summary>
    private void LookAround(string deed)
    {
        _lastDeed = deed;
        Note(deed);
        Play(Calm);
        CheckScreen();
        GatherComplaints();
    }

    /// <summary>Notes the flaws of what is open, as happens by itself after each click.</summary>
    public void CheckScreen()
    {
        var lasting = ScreenCheck.Run().FindAll(finding => !_findings.Contains(Identify(finding)));
        for (var waited = 0f; lasting.Count > 0 && waited < LongestTransition; waited += Calm / 2)
        {
            Play(Calm / 2);
            lasting = ScreenCheck.Run().FindAll(finding => lasting.Exists(finding.IsSameAs));
        }
        foreach (var finding in lasting)
            if (_findings.Add(Identify(finding))) Complain($"{finding}");
        if (lasting.Count > 0) _sceneOfFirstComplaint ??= TakeEvidence();

        static string Identify(Finding finding) => $"{finding.Flaw} {PartNames.PathOf(finding.Thing)}";
    }
}
