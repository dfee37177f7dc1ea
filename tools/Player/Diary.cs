using System.Globalization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Vehicles;

namespace Player;

/// <summary>What a game was like: how long each level took, what it earned, and what there was too little of.</summary>
public sealed class Diary(TextWriter output, bool tellsAll)
{
    private readonly Dictionary<string, double> _lacks = [];
    private readonly Dictionary<string, long> _spent = [];
    private double _begun;
    private long _earned;
    private double _endOfLongestPause;
    private double _pause;
    private double _standstill;
    private int _requests;

    /// <summary>Seconds since the beginning.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds after which each level was reached.</summary>
    public Dictionary<int, double> Levels { get; } = new() { [1] = 0 };

    /// <summary>The longest time, in seconds, in which there was nothing to do but to watch.</summary>
    public double LongestPause { get; private set; }

    /// <summary>The longest time, in seconds, in which nobody drove either.</summary>
    public double LongestStandstill { get; private set; }

    public AimsDiary Aims => field ??= new(this);

    private static PlayerData Owner => SandboxData.Client!.Player!;

    public void Begin() => output.WriteLine(" level  minutes    reached  coins/min      coins  notes   fuel   on the road  requests  what ran short");

    public void Say(string what)
    {
        if (tellsAll) output.WriteLine(Invariant($"   {Now / 60,6:F1}  {what}"));
    }

    public void Send(Haul haul, List<VehicleData> team) =>
        Say($"{team.Count} x {team.FirstOrDefault()?.TypeName}: {haul.Cargo.Type} from {haul.Source.TypeName} to {haul.Target.TypeName}, {haul.Units} wanted");

    /// <summary>Something was done. Whatever was in the way before is over.</summary>
    public void Work(double seconds)
    {
        _pause = 0;
        Pass(seconds);
    }

    public void Wait(double seconds, string lack)
    {
        _pause += seconds;
        if (_pause > LongestPause) (LongestPause, _endOfLongestPause) = (_pause, Now);
        _lacks[lack] = _lacks.GetValueOrDefault(lack) + seconds;
        Pass(seconds);
    }

    /// <summary>A request is done.</summary>
    public void Earn(long coins)
    {
        _earned += coins;
        _requests++;
    }

    public void Spend(long coins, string what) => _spent[what] = _spent.GetValueOrDefault(what) + coins;

    /// <summary>Closes the account of the level before.</summary>
    public void Reach(int level)
    {
        var minutes = Math.Max(0.01, (Now - _begun) / 60);
        var lacks = _lacks.Where(lack => lack.Value > 0.05 * 60 * minutes).OrderByDescending(lack => lack.Value).Select(lack => Invariant($"{lack.Key} {lack.Value / 60 / minutes:P0}"));
        var busy = SandboxData.Client!.VehicleList.Count(vehicle => vehicle.Route is not null);
        output.WriteLine(Invariant(
            $"{level - 1,6}  {minutes,7:F1}  {Describe(_begun),9}  {_earned / minutes,9:N0}  {Owner.Coins,9:N0}  {Owner.Notes,5}  {Owner.Fuel,5}  {busy,3} of {SandboxData.Client.VehicleList.Count,2} ({Owner.DriverCountWithExtras,2})  {_requests,8}  {string.Join(", ", lacks)}"));
        Levels[level] = Now;
        (_begun, _earned, _requests) = (Now, 0, 0);
        _lacks.Clear();
    }

    public void End()
    {
        Reach(Owner.LevelInfo.Level + 1);
        output.WriteLine(Invariant($"The longest time with nothing to do but to watch: {LongestPause:F0} s, until minute {_endOfLongestPause / 60:F0}; with nobody on the road: {LongestStandstill:F0} s"));
        output.WriteLine("Coins went to " + string.Join(", ", _spent.OrderByDescending(entry => entry.Value).Select(entry => Invariant($"{entry.Key} {entry.Value:N0}"))));
        Aims.WriteTo(output);
    }

    private static string Describe(double seconds) => seconds < 6000 ? Invariant($"{seconds / 60:F0} min") : Invariant($"{seconds / 3600:F1} h");
    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    private void Pass(double seconds)
    {
        Now += seconds;
        _standstill = SandboxData.Client!.VehicleList.Exists(vehicle => vehicle.Route is not null) ? 0 : _standstill + seconds;
        LongestStandstill = Math.Max(LongestStandstill, _standstill);
    }
}
