namespace Simulation.Configuration;

/// <summary>A mistake in a data file, told to the person who edits it.</summary>
/// <param name="File">The file's name.</param>
/// <param name="Path">The way to the place inside the file, such as "VehicleInfos.Dora.LevelInfos[2].Speed".</param>
/// <param name="Wrong">The value that is there.</param>
/// <param name="Expected">The values that belong there.</param>
/// <param name="Line">0 when it isn't known.</param>
public sealed record DataProblem(string File, string Path, string Wrong, string Expected, int Line = 0)
{
    public override string ToString() =>
        $"{File}{(Line > 0 ? $" line {Line}" : "")}{(Path.Length > 0 ? $", {Path}" : "")}: {Wrong}; expected {Expected}";
}
